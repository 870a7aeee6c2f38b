using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>A breed's favourite furniture, locked below its level until the player has had one.</summary>
public sealed class FavoriteButton(Furniture.Id id) : ThingButton($"{id}Favorite")
{
    [Inject] private readonly Items items = null!;
    [Inject] private readonly FurnitureScriptableDictionary furnitureDic = null!;
    [Inject] private readonly EditableInfoPopUp editableInfoPopUp = null!;
    [Inject("catalog_element_silhouette_lock")] private readonly SKColor silhouetteLockColor = default;
    [Inject("catalog_element_silhouette_question")] private readonly SKColor silhouetteQuestionColor = default;

    public override Ownership Ownership => items.OwnershipOf(id);

    protected override Element BuildPicture(float size)
    {
        var value = furnitureDic.Get(id);
        return new Photo($"Favorite/{value.Key}/{size}", scale =>
            Finish.Fit(zoom => Goods.Render(value.Drawing, zoom, hasShadow: false), scale * size));
    }

    protected override void ShowOwnership(Layers picture, Ownership ownership)
    {
        picture.Silhouette = ownership == Ownership.Locked ? silhouetteLockColor : default;
        foreach (var part in picture.Children.Cast<Element>())
            part.Tint = ownership == Ownership.Unknown ? silhouetteQuestionColor : SKColors.White;
    }

    protected override void ShowInfo() => editableInfoPopUp.SetFurniture(id, Ownership).Show();
}
