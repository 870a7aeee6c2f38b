using System.Numerics;
using Engine;

namespace Vesk.Util;

/// <summary>A place of which nobody knows exactly where it is.</summary>
public class RandomPositionInCircle(float radius) : Component
{
    [Inject] private readonly Random random = null!;

    /// <summary>A point of the world in the circle, each as likely as any other.</summary>
    public virtual Vector2 GetPosition()
    {
        var (sin, cos) = MathF.SinCos(random.NextSingle() * MathF.Tau);
        return Object.WorldPosition + new Vector2(cos, sin) * radius * MathF.Sqrt(random.NextSingle());
    }
}
