using Engine;
using Vesk.Android;
using Vesk.UI;

namespace Brambleway;

/// <summary>Messages, effects and everything that windows of all subsystems share.</summary>
public sealed class UiInstaller : PlayInstaller
{
    public override IEnumerable<Element> Dialogs =>
    [
        Place(new AndroidUIStacker()),
        Place(new SingleOptionDialog()),
        Place(new DoubleOptionDialog()),
        Place(new Notice(version: "1")),
        Place(new AndroidQuitDialog()),
    ];

    public override IEnumerable<Element> Messages =>
    [
        Place(new NPCMessageBox()),
        Place(new GetItemNotifier()),
        new Layers("ToastPool"),
        new Layers("ToastSorting"),
    ];

    public override void Bind(PlayBindings play) => play
        .Found<AndroidUIStacker>()
        .Single<OverlayList>()
        .Single<Overlay.ShowSubject>()
        .Single<Overlay.HideSubject>()
        .Single<Window.CoverSubject>()
        .Found<SingleOptionDialog>()
        .Found<DoubleOptionDialog>()
        .Found<NPCMessageBox>()
        .Found<GetItemNotifier>()
        .Place("ToastPool")
        .Place("ToastSorting")
        .Single<ToastPool>()
        .Single<Toaster>();
}
