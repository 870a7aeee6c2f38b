using System.Numerics;
using Engine;

namespace Brambleway;

/// <summary>The point over a pet's head. It chooses the side to which a balloon leans so that it covers no neighbour.</summary>
public sealed class BalloonAnchor : Component
{
    /// <summary>From the middle of a head up to the anchor.</summary>
    public const float HeadRadius = .5f;

    /// <summary>From the middle of a head to the middle of its balloon.</summary>
    private const float Reach = 1.2f;

    /// <summary>A balloon whose middle is this far from a head or another balloon does not touch it.</summary>
    private const float Clearance = 1.05f;

    /// <summary>Of two free sides the more upright one is taken.</summary>
    private const float CostPerDegree = .0004f;

    private static readonly float[] Leans = [0, 25, -25, 50, -50, 75, -75];

    [Inject] private readonly PetAttacher petAttacher = null!;

    /// <summary>In degrees, counterclockwise.</summary>
    public float Lean { get; private set; }

    /// <summary>How many balloons float over it.</summary>
    public int Balloons { get; set; }

    /// <summary>The middle of the head.</summary>
    public Vector2 Head => Object.WorldPosition - new Vector2(0, HeadRadius);

    public static Vector2 Direction(float lean) => new(-MathF.Sin(float.DegreesToRadians(lean)), MathF.Cos(float.DegreesToRadians(lean)));

    public void ChooseLean()
    {
        var least = float.MaxValue;
        foreach (var lean in Leans)
        {
            var cost = Covered(Head + Direction(lean) * Reach) + MathF.Abs(lean) * CostPerDegree;
            if (cost < least)
            {
                least = cost;
                Lean = lean;
            }
        }
    }

    private static float Overlap(Vector2 one, Vector2 other)
    {
        var depth = MathF.Max(0, Clearance - Vector2.Distance(one, other));
        return depth * depth;
    }

    private float Covered(Vector2 balloon)
    {
        var covered = 0f;
        for (var i = 0; i < petAttacher.Attached.Count; i++)
        {
            var other = petAttacher.Attached[i].BalloonAnchor;
            if (other == this)
                continue;
            var head = other.Head;
            covered += Overlap(balloon, head) + Overlap(balloon, head - new Vector2(0, HeadRadius)) / 2;
            if (other.Balloons > 0)
                covered += Overlap(balloon, head + Direction(other.Lean) * Reach);
        }
        return covered;
    }
}
