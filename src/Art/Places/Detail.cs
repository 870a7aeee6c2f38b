namespace Art;

/// <summary>A cutout at a point of a place.</summary>
public sealed record Detail(Cutout Cutout, float X, float Y, Movement? Movement = null)
{
    public float Size { get; init; } = 1;

    /// <summary>Degrees, clockwise.</summary>
    public float Turn { get; init; }

    public bool IsMirrored { get; init; }

    /// <summary>Reaches in from the edge of a phone's view, and would hang in the air in a wide one.</summary>
    public bool IsNarrowOnly { get; init; }

    /// <summary>
    /// What sits on a part of <see cref="Place.Painted"/> and moves with it. Like all others, they are placed in the scene; the part itself has
    /// its usual size, and is not turned.
    /// </summary>
    public IReadOnlyList<Detail> Carried { get; init; } = [];

    internal void DrawStill(Brush brush)
    {
        var shift = Movement?.Invoke(0) ?? new Shift(0, 0);
        var size = Size * shift.Size;
        if (shift.Opacity > .7f)
        {
            brush.At(X + shift.X, Y + shift.Y, Turn + shift.Turn, IsMirrored ? -size : size, size, () =>
                Cutout.Draw(brush.Fresh()));
        }
    }
}
