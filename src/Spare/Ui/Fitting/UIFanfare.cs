using System.Numerics;
using Engine;

namespace Vesk.UI;

/// <summary>The x and y curves of a fanfare entrance. Currently unused.</summary>
public sealed class UIFanfare : Component
{
    public Vector2 StartX { get; init; }

    public Vector2 EndX { get; init; }

    public Curve? XCurve { get; init; }

    public Vector2 StartY { get; init; }

    public Vector2 EndY { get; init; }

    public Curve? YCurve { get; init; }
}
