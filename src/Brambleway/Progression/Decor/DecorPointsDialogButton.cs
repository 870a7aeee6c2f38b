using Art;
using Engine;
using Vesk.Localize;
using Vesk.UI;

namespace Brambleway;

/// <summary>Opens the ladder, and blinks while a rung can be claimed. It stays while the player arranges the park.</summary>
public sealed class DecorPointsDialogButton() : BlinkingButton(Honours.Cup, Language.Id.PicnicDecorPoints)
{
    [Inject] private readonly DecorLadder ladder = null!;
    [Inject] private readonly DecorPoints.TopRecordPersistence topRecord = null!;
    [Inject] private readonly DecorPointsDialog dialog = null!;

    protected override bool IsRewardable => ladder.IsRewardableExist();

    protected override void Open() => dialog.Show();

    protected override bool? IsShownAfter(object happened) => happened switch
    {
        BaseEditor.TransitSubject.Event => null,
        Overlay.ShowSubject.Event { Obj: not (Album or Shop or CostumeShop) } => null,
        Overlay.HideSubject.Event { Obj: Album } => true,
        _ => base.IsShownAfter(happened),
    };

    protected override void Created()
    {
        base.Created();
        Own(topRecord.ValueChangeAsObservable.Subscribe(_ => UpdateView()));
    }
}
