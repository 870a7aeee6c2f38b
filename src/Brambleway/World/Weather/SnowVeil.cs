using Engine;
using SkiaSharp;
using Vesk.UI;

namespace Brambleway;

/// <summary>Chooses the colour that dims the game: another one while it shows a park in snow.</summary>
public sealed class SnowVeil : Component
{
    [Inject] private readonly Overlay.ShowSubject showSubject = null!;
    [Inject] private readonly OverlayList overlays = null!;
    [Inject] private readonly SnowingPlayer snow = null!;
    [Inject] private readonly SubScene subScene = null!;

    /// <summary>For the map and for what surrounds the target of a tutorial.</summary>
    public SKColor Color => overlays.IsWindowOpen ? Theme.Veil : ColorOverPark;

    private SKColor ColorOverPark => snow.IsWinter && subScene.Current != SubScene.Scene.Kitchen ? Theme.SnowVeil : Theme.Veil;

    protected override void Created() => Own(showSubject.Stream.Subscribe(shown => Dye(shown.Obj)));

    /// <summary>A window dims the park while it slides in.</summary>
    private void Dye(Overlay overlay)
    {
        if (overlay is ModalOverlay modal)
            modal.Veil = modal is not Window && overlays.IsWindowOpen ? Theme.PageVeil : ColorOverPark;
    }
}
