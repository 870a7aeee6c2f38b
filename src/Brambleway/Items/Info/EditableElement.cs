/*
 * Fills a square card with the picture of one item and opens the shared pop-up when it is tapped.
 * The enum type of the id decides which model is asked about ownership, which dictionary supplies
 * the picture and which setter of the pop-up is called. Created attaches the card and the tap
 * handler once; UpdateView can run repeatedly and brings picture and background in line with the
 * current ownership.
 */
using Art;
using Engine;
using SkiaSharp;
using Vesk.Animation;
using Vesk.UI;

namespace Brambleway;

/// <summary>
/// A catalog or album cell for furniture, a fence or a tile: a silhouette until the player has owned one. A tap opens its info
/// pop-up.
/// </summary>
public sealed class EditableElement(Enum id) : UpdatableUIView
{
    private const float Size = 220;

    [Inject] private readonly Furniture furniture = null!;
    [Inject] private readonly Fence fence = null!;
    [Inject] private readonly Tile tile = null!;
    [Inject] private readonly FurnitureScriptableDictionary furnitureDic = null!;
    [Inject] private readonly FenceScriptableDictionary fenceDic = null!;
    [Inject] private readonly TileScriptableDictionary tileDic = null!;
    [Inject] private readonly EditableInfoPopUp editableInfoPopUp = null!;
    [Inject] private readonly AnimationPreset animPreset = null!;
    [Inject("editable_element_bg_own")] private readonly SKColor bgOwnColor = default;
    [Inject("editable_element_bg_not_own")] private readonly SKColor bgNotOwnColor = default;
    [Inject("editable_element_silhouette_question")] private readonly SKColor silhouetteQuestionColor = default;

    private readonly Card card = new() { Wide = true, Tall = true };
    private Goods? goods;

    /// <summary>
    /// The host has to be a Touchable, because Created casts Object to one in order to receive the
    /// tap.
    /// </summary>
    public static Touchable Build(Enum id) => new($"{id}Element") { Width = Size, Height = Size, Components = [new EditableElement(id)] };

    /// <summary>Also true if the player has recycled it.</summary>
    public bool IsOwn() => id switch
    {
        Furniture.Id its => furniture.IsOwn(its),
        Fence.Id its => fence.IsOwn(its),
        Tile.Id its => tile.IsOwn(its),
        _ => false,
    };

    public override void UpdateView()
    {
        var isOwn = IsOwn();
        // Without this, each update would stack another picture on the card. On the first update
        // there is none yet.
        goods?.Destroy();
        goods = Picture(isOwn);
        card.Color = isOwn ? bgOwnColor : bgNotOwnColor;
        card.Add(goods);
        base.UpdateView();
    }

    /// <summary>Draws the eye to it.</summary>
    public Tween Focus() => animPreset.ShakeLocalRotationZLongly(Object);

    protected override void Created()
    {
        Object.Add(card);
        ((Touchable)Object).Clicked = OnClick;
    }

    /// <summary>
    /// Each setter returns the pop-up itself, so Show follows in the same expression, after the
    /// content is set.
    /// </summary>
    private void OnClick() => (id switch
    {
        Furniture.Id its => editableInfoPopUp.SetFurniture(its),
        Fence.Id its => editableInfoPopUp.SetFence(its),
        Tile.Id its => editableInfoPopUp.SetTile(its),
        _ => editableInfoPopUp,
    }).Show();

    /// <summary>Rare furniture has its colour, and a light that sweeps over it.</summary>
    private Goods Picture(bool isOwn)
    {
        // Stricter than IsOwn, which answers false for an id of another type: here it throws.
        IItemValue value = id switch
        {
            Furniture.Id its => furnitureDic.Get(its),
            Fence.Id its => fenceDic.Get(its),
            Tile.Id its => tileDic.Get(its),
            _ => throw new InvalidOperationException($"{id} is nothing for the park."),
        };
        // A null colour leaves the drawing as it is; an item not owned gets the silhouette colour.
        // The height is 220 - 32 = 188.
        var picture = new Goods(value.Key, value.Drawing, isOwn ? null : silhouetteQuestionColor) { Wide = true, Height = Size - 32 };
        // Ownership plays no part here, so a rare silhouette is coloured and glints too. Fences
        // and tiles are left out whatever their grade.
        if (id is Furniture.Id && value.Grade != Grade.Normal)
        {
            picture.Color = value.Grade.Color.Light(.45f);
            picture.Add(new Glint(Size));
        }
        return picture;
    }
}
