using System.Numerics;
using Engine;

namespace Vesk.Util;

/// <summary>Provides random positions inside a circle.</summary>
public class RandomPositionInCircle(float radius) : Component
{
    [Inject] private readonly Random random = null!;

    /// <summary>A uniformly distributed world position in the circle.</summary>
    public virtual Vector2 GetPosition()
    {
        var (sin, cos) = MathF.SinCos(random.NextSingle() * MathF.Tau);
        return Object.WorldPosition + new Vector2(cos, sin) * radius * MathF.Sqrt(random.NextSingle());
    }
}
