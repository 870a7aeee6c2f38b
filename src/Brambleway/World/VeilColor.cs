using Engine;
using SkiaSharp;
using Vesk.UI;

namespace Brambleway;

/// <summary>Chooses the colour that dims the game: one for the open air, another for pages and the kitchen.</summary>
public sealed class VeilColor : Component
{
    [Inject] private readonly Overlay.ShowSubject showSubject = null!;
    [Inject] private readonly OverlayList overlays = null!;
    [Inject] private readonly SubScene subScene = null!;

    /// <summary>For the map, notices and pages of the platform.</summary>
    public SKColor Current => overlays.IsWindowOpen ? Theme.Veil : BehindWindows;

    private SKColor BehindWindows => subScene.Current == SubScene.Scene.Kitchen ? Theme.Veil : Theme.ParkVeil;

    protected override void Created() => Own(showSubject.Stream.Subscribe(shown => Dye(shown.Obj)));

    /// <summary>A window dims the park while it slides in.</summary>
    private void Dye(Overlay overlay)
    {
        if (overlay is ModalOverlay modal)
            modal.Veil = modal is not Window && overlays.IsWindowOpen ? Theme.PageVeil : BehindWindows;
    }
}
