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
        Place(new AndroidQuitDialog()),
    ];

    public override void Bind(PlayBindings play) => play
        .Found<AndroidUIStacker>()
        .Single<OverlayList>()
        .Single<Overlay.ShowSubject>()
        .Single<Overlay.HideSubject>()
        .Single<Window.CoverSubject>()
        .Found<SingleOptionDialog>()
        .Found<DoubleOptionDialog>();
}
