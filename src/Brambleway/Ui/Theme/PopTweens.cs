using Engine;

namespace Brambleway;

/// <summary>The standard interface tweens, which overshoot slightly and settle.</summary>
public static class PopTweens
{
    public static readonly Curve Curve = new(new(0, 0, 3.4f), new(.58f, 1.08f), new(1, 1));

    /// <summary>Lets something that opens grow into place.</summary>
    public static Tween PopUp(this Element element, float seconds = .25f, float size = 1)
    {
        element.Scale = new(.8f * size);
        return element.ScaleTo(size, seconds).By(Curve).InRealTime();
    }
}
