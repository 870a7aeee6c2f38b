namespace Art;

/// <summary>Where an animal is in a place, and what it does there.</summary>
public sealed record Spot(float X, float Y, Pose Pose, Facing Facing = Facing.Left)
{
    /// <summary>It leans on something, or sits in a boat or in the water, and cannot get up to order.</summary>
    public bool KeepsPose { get; init; }

    public Movement? Movement { get; init; }
}
