using Engine;

namespace Vesk.Effect;

/// <summary>For what shows itself for a moment: it is there at once, stays, and goes gently.</summary>
public static class Fading
{
    public static readonly Curve InAndOut = new(new(0, 0, 12), new(.14f, 1), new(.66f, 1), new(1, 0, -2));
}
