using System.Numerics;
using Engine;

namespace Brambleway;

/// <summary>
/// For a layer that fills the screen and needs the height of a phone. A low landscape window shows fewer design units, so there the
/// layer is drawn smaller.
/// </summary>
public sealed class PhoneHeight : Component
{
    /// <summary>Design units from the top to the bottom of the shortest phone. A low landscape window shows a sixth less.</summary>
    public const float Shortest = 1998;

    /// <summary>Whether the layer also grows in a high landscape window, as a picture does that fills the screen.</summary>
    public bool FillsHeight { get; init; }

    protected override void Created()
    {
        FitToWindow(Fit);
    }

    private void Fit()
    {
        var screen = ((Element)Canvas.Over(Object)!.Object).Size;
        var scale = screen.Y / Shortest;
        if (!FillsHeight || !Stage.View.IsWiderThanPhone)
            scale = MathF.Min(1, scale);
        var beyond = (screen / scale - screen) / 2;
        var layer = (Element)Object;
        layer.Scale = new Vector2(scale);
        layer.Inset = new(-beyond.X, -beyond.Y);
    }
}
