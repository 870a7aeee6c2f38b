using Engine;
using Vesk.Renderer;

namespace Brambleway;

/// <summary>Tweens the width of the line on its object, and of its caps.</summary>
public sealed class LineScaleAnimTest(Curve curve, float endValue, float duration) : Component
{
    public void Test()
    {
        var caps = Object.Get<LineCapRenderer>();
        Object.Get<Line>().WidthTo(endValue, duration).By(curve);
        if (Object.TryGet<LineTaper>() is { } taper)
            Object.Animate("EndWidth", duration, () => Object.Get<Line>().Width, endValue, width => taper.EndWidth = width).By(curve);
        Object.Animate("CapWidth", duration, () => caps.StartWidth, endValue, width => caps.StartWidth = caps.EndWidth = width).By(curve);
    }
}
