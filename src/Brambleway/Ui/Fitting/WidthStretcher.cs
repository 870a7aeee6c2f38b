using System.Numerics;
using Engine;
using Vesk.Test;

namespace Vesk.UI;

/// <summary>
/// Lets its element become narrower with the canvas, and stand in proportion. It has the size and the place that it was given
/// where the canvas is as wide as it can be.
/// </summary>
public class WidthStretcher : Component
{
    private Vector2 fullSize;
    private float fullX;

    protected override void Created()
    {
        var element = (Element)Object;
        (fullSize, fullX) = (element.Size, element.Position.X);
        Own(Stage.View.Resized.Subscribe(_ => Stretch()));
    }

    protected override void FirstFrame() => Stretch();

    protected virtual Vector2 SizeFor(Vector2 full, float share) => full with { X = full.X * share };

    /// <summary>A canvas that keeps its width has nothing to stretch by.</summary>
    private void Stretch()
    {
        if (Canvas.Over(Object) is not { Match: 1 } canvas)
        {
            Logger.Error("Image Stretcher is only works for canvas scaler match height", "");
            return;
        }
        var element = (Element)Object;
        element.SizeDelta = SizeFor(fullSize, canvas.WidthShare);
        element.Position = element.Position with { X = fullX * canvas.WidthShare };
    }
}
