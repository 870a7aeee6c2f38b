/*
 * Supplies ThingButton with a piece of furniture: its ownership comes from Items, its picture from
 * the furniture table.
 */
using Art;
using Engine;

namespace Brambleway;

/// <summary>A breed's favourite furniture, locked below its level until the player has had one.</summary>
public sealed class FavoriteButton(Furniture.Id id) : ThingButton($"{id}Favorite")
{
    [Inject] private readonly Items items = null!;
    [Inject] private readonly FurnitureScriptableDictionary furnitureDic = null!;
    [Inject] private readonly EditableInfoPopUp editableInfoPopUp = null!;

    public override Ownership Ownership => items.OwnershipOf(id);

    protected override Element BuildPicture(float size)
    {
        var value = furnitureDic.Get(id);
        // Fit receives a function instead of a finished picture, so that the furniture is drawn at
        // the zoom that Fit asks for.
        return new Photo($"Favorite/{value.Key}/{size}", scale =>
            Finish.Fit(zoom => Goods.Render(value.Drawing, zoom, hasShadow: false), scale * size));
    }

    /// <summary>
    /// Ownership is read again at the tap, so the pop-up gets the current state.
    /// </summary>
    protected override void ShowInfo() => editableInfoPopUp.SetFurniture(id, Ownership).Show();
}
