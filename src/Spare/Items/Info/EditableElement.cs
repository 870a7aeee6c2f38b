using Art;
using Engine;
using SkiaSharp;
using Vesk.Animation;
using Vesk.Localize;
using Vesk.UI;

namespace Brambleway;

/// <summary>
/// A catalog or album cell for furniture, a fence or a tile: a silhouette until the player has owned one. A tap opens its info
/// pop-up.
/// </summary>
public sealed class EditableElement(Enum id) : UpdatableUIView
{
    private const float Size = 220;
    private const float NameHeight = 76;

    [Inject] private readonly Items items = null!;
    [Inject] private readonly EditableInfoPopUp editableInfoPopUp = null!;
    [Inject] private readonly AnimationPreset animPreset = null!;
    [Inject("editable_element_bg_own")] private readonly SKColor bgOwnColor = default;
    [Inject("editable_element_bg_not_own")] private readonly SKColor bgNotOwnColor = default;
    [Inject("editable_element_silhouette_question")] private readonly SKColor silhouetteQuestionColor = default;

    private readonly Card card = new() { Width = Size, Height = Size, Pin = Pin.Top };
    private Goods? goods;

    public static Touchable Build(Enum id) => new($"{id}Element") { Width = Size, Height = Size + NameHeight, Components = [new EditableElement(id)] };

    public bool IsOwn() => items.IsOwn(id);

    public override void UpdateView()
    {
        var isOwn = IsOwn();
        goods?.Destroy();
        goods = Picture(isOwn);
        card.Color = isOwn ? bgOwnColor : bgNotOwnColor;
        card.Add(goods);
        base.UpdateView();
    }

    /// <summary>Shakes it to draw attention.</summary>
    public Tween Focus() => animPreset.ShakeLocalRotationZLongly(Object);

    protected override void Created()
    {
        Object.Add(card);
        Object.Add(new Label("Name", items.Get(id).Name.Text(), FontSize.Small) { Pin = Pin.Bottom, Width = Size, Height = NameHeight, LineHeight = 1 });
        ((Touchable)Object).Clicked = OnClick;
    }

    private void OnClick() => editableInfoPopUp.Set(id).Show();

    /// <summary>Rare furniture has its colour, and a light that sweeps over it.</summary>
    private Goods Picture(bool isOwn)
    {
        var value = items.Get(id);
        var picture = new Goods(value.Key, value.Drawing, isOwn ? null : silhouetteQuestionColor) { Wide = true, Height = Size - 32 };
        if (id is Furniture.Id && value.Grade != Grade.Normal)
        {
            picture.Color = value.Grade.Color.Light(.45f);
            picture.Add(new Glint(Size));
        }
        return picture;
    }
}
