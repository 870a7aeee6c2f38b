using Engine;
using Vesk.UI;

namespace Brambleway;

/// <summary>Fades its element out while a dialog or pop-up is open: dimmed but sharp, it would look like a disabled control.</summary>
public sealed class HiddenBehindDialogs : Component
{
    [Inject] private readonly OverlayList overlays = null!;
    [Inject] private readonly Overlay.ShowSubject showSubject = null!;
    [Inject] private readonly Overlay.HideSubject hideSubject = null!;

    protected override void Created()
    {
        Own(showSubject.Stream.Subscribe(_ => Fade()));
        Own(hideSubject.Stream.Subscribe(_ => Fade()));
        overlays.CoverChanged += Fade;
    }

    protected override void Destroyed() => overlays.CoverChanged -= Fade;

    private void Fade() => ((Element)Object).FadeTo(overlays.IsDialogOpen ? 0 : 1, Dimmer.FadeSeconds).InRealTime();
}
