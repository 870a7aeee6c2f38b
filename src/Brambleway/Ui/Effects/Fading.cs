using Engine;

namespace Vesk.Effect;

/// <summary>A brief effect that appears at once, holds, and fades out.</summary>
public static class Fading
{
    public static readonly Curve InAndOut = new(new(0, 0, 12), new(.14f, 1), new(.66f, 1), new(1, 0, -2));
}
