using Engine;

namespace Brambleway;

/// <summary>How a <see cref="PointingHand"/> lies, and what it covers.</summary>
/// <param name="Turn">Degrees from the steepest arm towards the side.</param>
/// <param name="Paw">Like the arm's, its edges are distances from the touched point towards the sleeve.</param>
public sealed record HandPose(float Turn, Area Paw, Area Arm)
{
    public static readonly HandPose Steep = new(0, new(18, 20, 137, 138), new(87, 87, 212, 202));

    /// <summary>For a button above something that a steep arm would hide.</summary>
    public static readonly HandPose Flat = new(35, new(38, -38, 165, 88), new(118, -17, 249, 111));

    public IReadOnlyList<Area> Parts { get; } = [Paw, Arm];
}
