namespace Art;

/// <summary>Where an animal rests on a thing: the point below it in cells, and how it looks there.</summary>
public sealed record Seat(Point3 At, Pose Pose = Pose.Sit, bool LooksRight = false, float Turn = 0)
{
    /// <summary>How far an animal sinks into a cushion, in cells.</summary>
    private const float Sink = .07f;

    /// <summary>The animal sits in a hollow.</summary>
    public bool IsSoft { get; private init; }

    /// <summary>False for a seat whose animal is drawn over the front of the thing instead of being cut by it.</summary>
    public bool IsMasked { get; init; } = true;

    /// <summary>A seat on a cushion whose top is at the point.</summary>
    public static Seat Soft(Point3 top, Pose pose = Pose.Sit, bool looksRight = false, float turn = 0) =>
        new(new(top.X, top.Y, top.Z - Sink), pose, looksRight, turn) { IsSoft = true };

    public Seat Flip() => this with { At = new(At.Y, At.X, At.Z), LooksRight = !LooksRight, Turn = -Turn };
}
