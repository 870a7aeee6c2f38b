using Engine;
using Vesk.Tutorial;

namespace Brambleway;

public sealed class FurnitureTab : InventoryTab<Furniture.Id, Furniture.Data, FurnitureGameObject>
{
    [Inject] private readonly Furniture furniture = null!;
    [Inject] private readonly FurnitureScriptableDictionary furnitureDic = null!;
    [Inject] private readonly Pools pools = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;

    protected override ItemModel<Furniture.Id, Furniture.Data, FurnitureGameObject> Model => furniture;

    /// <summary>In the first tutorial everything is new, and a mark would hide what its caption points at.</summary>
    protected override bool MarksNews => tutorialManager.IsDoneTutorialSequence(TutorialManager.Sequence.Welcome);

    /// <summary>Most kinds have one piece: whole pages would be empty.</summary>
    protected override bool KeepsPlaces => false;

    protected override IItemValue ValueOf(Furniture.Id id) => furnitureDic.Get(id);

    protected override FurnitureGameObject? Spawn(Furniture.Id id) => pools.Spawn(id);

    protected override bool IsAllowed(Furniture.Id id) =>
        id == Furniture.Id.GreenMat || tutorialManager.CurrentTutorial != TutorialManager.Tutorial.ClickGreenMat;

    /// <summary>The delivery begins when a piece first leaves the inventory. The first tutorial doesn't wait for it.</summary>
    protected override void Prepare(Furniture.Data record)
    {
        if (!record.IsManufact)
        {
            record.IsManufact = true;
            record.ManufacturingDate = Stage.Clocks.Now;
        }
        record.IsDelivered |= !tutorialManager.IsDoneTutorialSequence(TutorialManager.Sequence.Welcome);
        furniture.Save(record);
    }
}
