using Engine;

namespace Brambleway;

/// <summary>One of a breed's costumes.</summary>
public sealed class CostumeButton(Costume.Id id) : ThingButton($"{id}Costume")
{
    [Inject] private readonly Costume costume = null!;
    [Inject] private readonly CostumeScriptableDictionary costumeDic = null!;
    [Inject] private readonly CostumeInfoPopUp costumeInfoPopUp = null!;

    public override Ownership Ownership => costume.IsOwn(id) ? Ownership.Own : Ownership.Unknown;

    protected override Element BuildPicture() => CostumePictures.Alone(costumeDic.Get(id), detail: 1.3f);

    protected override void ShowInfo() => costumeInfoPopUp.SetCostume(id).Show();
}
