/*
 * Supplies ThingButton with a costume's ownership, picture and info pop-up.
 */
using Engine;

namespace Brambleway;

/// <summary>One of a breed's costumes.</summary>
public sealed class CostumeButton(Costume.Id id) : ThingButton($"{id}Costume")
{
    [Inject] private readonly Costume costume = null!;
    [Inject] private readonly CostumeScriptableDictionary costumeDic = null!;
    [Inject] private readonly CostumeInfoPopUp costumeInfoPopUp = null!;

    /// <summary>
    /// Yields just Own or Unknown, so a costume shows a question mark when missing, but no padlock.
    /// </summary>
    public override Ownership Ownership => costume.IsOwn(id) ? Ownership.Own : Ownership.Unknown;

    /// <summary>
    /// The size comes from ThingButton and is already reduced by the sticker's margin.
    /// </summary>
    protected override Element BuildPicture(float size) => CostumePictures.Alone(costumeDic.Get(id), size);

    protected override void ShowInfo() => costumeInfoPopUp.SetCostume(id).Show();
}
