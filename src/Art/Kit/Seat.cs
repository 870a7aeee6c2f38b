namespace Art;

/// <summary>Where an animal rests on a thing: the point below it in cells, and how it looks there.</summary>
public sealed record Seat(Point3 At, Pose Pose = Pose.Sit, bool LooksRight = false, float Turn = 0)
{
    /// <summary>False for a seat whose animal is drawn over the front of the thing instead of being cut by it.</summary>
    public bool IsMasked { get; init; } = true;

    public Seat Flip() => this with { At = new(At.Y, At.X, At.Z), LooksRight = !LooksRight, Turn = -Turn };
}
