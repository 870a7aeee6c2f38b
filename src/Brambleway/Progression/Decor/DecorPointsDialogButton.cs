using Engine;
using Vesk.Localize;

namespace Brambleway;

/// <summary>Opens the ladder, and blinks while a rung can be claimed. It stays while the player arranges the park.</summary>
public sealed class DecorPointsDialogButton() : BlinkingButton(HelperFace.Penny, Language.Id.PicnicDecorPoints, HelperFace.PleasedPenny)
{
    [Inject] private readonly DecorLadder ladder = null!;
    [Inject] private readonly DecorPoints.TopRecordPersistence topRecord = null!;
    [Inject] private readonly DecorPointsDialog dialog = null!;

    protected override bool IsRewardable => ladder.IsRewardableExist();

    protected override bool StaysInEditor => true;

    protected override void Open() => dialog.Show();

    protected override void Created()
    {
        base.Created();
        Own(topRecord.ValueChangeAsObservable.Subscribe(_ => UpdateView()));
    }
}
