using System.Numerics;
using Engine;

namespace Vesk.UI;

/// <summary>
/// Scales its element's width and position with the canvas width. The given size and position apply to the widest canvas.
/// </summary>
public class WidthStretcher : Component
{
    private Vector2 fullSize;
    private float fullX;

    /// <summary>Its width as a share of the canvas's; 0 keeps the share that it has on the widest canvas.</summary>
    public float MatchWidth { get; init; }

    protected override void Created()
    {
        var element = (Element)Object;
        fullSize = element.Size;
        fullX = element.Position.X;
        Own(Stage.View.Resized.Subscribe(_ => Stretch()));
    }

    protected override void FirstFrame() => Stretch();

    protected virtual Vector2 SizeFor(Vector2 full, float canvasWidth, float share) =>
        full with { X = MatchWidth > 0 ? MatchWidth * canvasWidth : full.X * share };

    /// <summary>Does nothing for a canvas of fixed width.</summary>
    private void Stretch()
    {
        if (Canvas.Over(Object) is not { Match: 1 } canvas)
        {
            Logger.Error("Image Stretcher is only works for canvas scaler match height", "");
            return;
        }
        var element = (Element)Object;
        var size = element.SizeDelta = SizeFor(fullSize, ((Element)canvas.Object).Width, canvas.WidthShare);
        element.Position = element.Position with { X = fullSize.X > 0 ? fullX / fullSize.X * size.X : fullX };
    }
}
