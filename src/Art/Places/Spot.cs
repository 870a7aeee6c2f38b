using SkiaSharp;

namespace Art;

/// <summary>Where an animal is in a place, and what it does there.</summary>
public sealed record Spot(float X, float Y, Pose Pose, Facing Facing = Facing.Left)
{
    /// <summary>It leans on something, or sits in a boat or in the water, and cannot get up to order.</summary>
    public bool KeepsPose { get; init; }

    /// <summary>What it does instead while snow lies.</summary>
    public Pose? InSnow { get; init; }

    public Movement? Movement { get; init; }

    /// <summary>Where it is instead, in a window that shows this place at the side.</summary>
    public SideSpot? Side { get; init; }

    /// <summary>The colour of the light there, by which the animal's colours are multiplied.</summary>
    public SKColor Light { get; init; } = SKColors.White;

    /// <summary>How far a balloon is moved up, to clear what the animal holds over its head.</summary>
    public float BalloonLift { get; init; }

    /// <summary>Degrees by which a balloon leans to the left, away from what is beside the head.</summary>
    public float BalloonLean { get; init; }
}
