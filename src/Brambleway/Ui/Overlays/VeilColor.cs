using SkiaSharp;
using Vesk.UI;

namespace Brambleway;

/// <summary>The colour that dims the game behind an overlay and around what a tutorial points at.</summary>
public sealed class VeilColor(SnowingPlayer snow, SubScene subScene, OverlayList overlays)
{
    private bool IsSnowInSight => snow.IsWinter
        && subScene.Current != SubScene.Scene.Kitchen
        && !overlays.IsWindowOpen;

    public SKColor Current => IsSnowInSight ? Theme.SnowVeil : Theme.Veil;
}
