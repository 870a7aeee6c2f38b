using Engine;

namespace Brambleway;

/// <content>While a piece is selected in the editor, a mark over each seat shows who may sit there.</content>
public partial class AttachableFurnitureGameObject
{
    [Inject] private readonly AttachableMarks attachableMarks = null!;

    protected override void OnSelectThis()
    {
        base.OnSelectThis();
        if (SubScene.Current == SubScene.Scene.BaseEditor)
            ShowAttachableMark();
    }

    protected override void OnDeselectThis()
    {
        base.OnDeselectThis();
        HideAttachableMark();
    }

    protected override void OnTransitWorld()
    {
        base.OnTransitWorld();
        HideAttachableMark();
    }

    private void RefreshAttachableMark()
    {
        HideAttachableMark();
        ShowAttachableMark();
    }

    /// <summary>The marks keep the places of the empty furniture.</summary>
    private void ShowAttachableMark()
    {
        for (var i = 0; i < slots.Length; i++)
        {
            var shift = Sprites.Look.PlaceOf(Sprites.Look.Seats[i]) - slots[i].SlotTrans.Position;
            slots[i].Mark ??= attachableMarks.Spawn(slots[i].SlotTrans, shift, Value, i);
        }
    }

    private void HideAttachableMark()
    {
        foreach (var slot in slots)
        {
            if (slot.Mark is { } mark)
                attachableMarks.Despawn(mark);
            slot.Mark = null;
        }
    }
}
