namespace Art;

/// <summary>Where an animal rests on a thing: the point below it in cells, and how it looks there.</summary>
public sealed record Seat(Point3 At, Pose Pose = Pose.Sit, bool LooksRight = false, float Turn = 0)
{
    public Seat Flip() => this with { At = new(At.Y, At.X, At.Z), LooksRight = !LooksRight, Turn = -Turn };
}
