using System.Numerics;

namespace Art;

internal enum HindLegs { None, Folded, Soles, Standing, Dangling }

/// <summary>
/// The outline of a body that faces left, and where head, tail and limbs join it. Near is the side towards the player. Many
/// acts share a posture.
/// </summary>
internal sealed record Posture(string Name, float[] Outline)
{
    public static readonly Posture Sitting = new(
        "Sitting", [-7, -62, 10, -57, 21, -42, 30, -23, 29, -6, 10, -2, -13, -4, -23, -15, -25, -36, -20, -54])
    {
        Head = new(-7, -79), Neck = new(-6, -50), Spine = (3, -31, -8), Tail = (24, -11, 4),
        Near = new(1, -29, -1, -5), Far = new(-15, -30, -16, -7),
        Hind = HindLegs.Folded, NearLeg = new(20, -16, 19, -4),
    };

    /// <summary>On its rump like a teddy bear, with both forepaws free.</summary>
    public static readonly Posture Teddy = new(
        "Teddy", [0, -62, 16, -55, 25, -37, 29, -17, 21, -3, 0, 0, -20, -3, -28, -17, -24, -37, -16, -55])
    {
        Head = new(-3, -81), Neck = new(-3, -52), Spine = (0, -31, 0), Belly = (-6, -24, 17, 21, 0), Tail = (22, -10, 0),
        Near = new(17, -37, 9, -23), Far = new(-18, -37, -24, -25), HasFreeHands = true,
        Hind = HindLegs.Soles, NearLeg = new(18, -13, 12, -7), FarLeg = new(-18, -13, -27, -10),
    };

    public static readonly Posture Perched = Teddy with
    {
        Hind = HindLegs.Dangling, NearLeg = new(13, -11, 1, 6), FarLeg = new(-12, -12, -25, 1), Tail = (22, -9, 25),
    };

    public static readonly Posture Upright = Teddy with
    {
        Offset = new(0, -11), Hind = HindLegs.Standing, NearLeg = new(14, -12, 13, -5), FarLeg = new(-13, -12, -14, -7),
    };

    /// <summary>On its back with all four paws in the air. It is given upright and leans over, so that its belly is on the right.</summary>
    public static readonly Posture Supine = new(
        "Supine", [-6, -58, 10, -50, 20, -32, 24, -12, 17, 6, 0, 13, -17, 6, -23, -14, -22, -40])
    {
        IsBellyUp = true, Offset = new(25, -3), Lean = -86, Tilt = 56, Shadow = (-2, 68),
        Head = new(-14, -74), Neck = new(-4, -48), Spine = (0, -22, 0), Belly = (11, -17, 15, 25, 0), Tail = (-11, 7, 112),
        Near = new(5, -27, 31, -24), Far = new(14, -33, 42, -37), HasFreeHands = true,
        Hind = HindLegs.Dangling, NearLeg = new(4, 0, 33, 12), FarLeg = new(14, -6, 42, -5),
    };

    public static readonly Posture Reclining = Teddy with
    {
        Offset = new(12, -3), Lean = -42, Tilt = 32, Tail = (-8, -6, 88), Shadow = (0, 52),
        Near = new(17, -36, 33, -33), Far = new(-16, -36, -6, -26), NearLeg = new(15, -12, 25, 2), FarLeg = new(-12, -10, -2, 8),
    };

    public static readonly Posture Behind = Teddy with
    {
        Name = "Behind", Belly = default, IsFromBehind = true, Head = new(2, -78), Neck = new(1, -52), Tail = (4, -11, 28),
        Hind = HindLegs.Folded, NearLeg = new(25, -15, 35, -6), FarLeg = new(-25, -15, -35, -6),
    };

    public static readonly Posture Standing = new(
        "Standing", [-29, -36, -17, -51, 6, -48, 27, -51, 40, -38, 36, -19, 14, -13, -13, -11, -27, -19])
    {
        IsLevel = true, Head = new(-26, -68), Neck = new(-22, -41), Spine = (6, -33, -90), Belly = (-21, -26, 13, 17, -15),
        Tail = (32, -41, -14), Pivot = new(6, -30), Shadow = (4, 46),
        Near = new(-7, -26, -8, -4), Far = new(-19, -26, -23, -7),
        Hind = HindLegs.Standing, NearLeg = new(27, -29, 30, -6), FarLeg = new(17, -28, 15, -9),
    };

    public static readonly Posture Lying = new(
        "Lying", [-30, -24, -12, -42, 17, -49, 41, -42, 51, -22, 43, -4, 6, 0, -25, -3])
    {
        IsLevel = true, Head = new(-25, -44), Neck = new(-19, -18), Spine = (12, -24, -90), Belly = (-18, -10, 16, 12, 0),
        Tail = (44, -16, -14), Pivot = new(0, 0), Shadow = (2, 54),
        Near = new(4, -14, -12, -3), Far = new(-20, -14, -39, -6),
        Hind = HindLegs.Folded, NearLeg = new(35, -16, 29, -4),
    };

    public static readonly Posture Curled = Lying with
    {
        Name = "Curled", Outline = [-38, -22, -26, -45, 0, -57, 28, -54, 46, -37, 48, -14, 28, -1, -12, 0, -33, -5],
        Head = new(-21, -34), Neck = new(-12, -12), Tilt = -12, Tail = (42, -15, 0), WrapsTail = true, Shadow = (0, 50),
        Near = new(0, -12, -16, -3), Far = new(-22, -12, -36, -5), NearLeg = new(31, -22, 24, -11),
    };

    /// <summary>Behind an edge at y = 0, below which nothing of the body is drawn.</summary>
    public static readonly Posture Leaning = new("Leaning", [0, -42, 18, -36, 28, -18, 31, 4, 0, 14, -31, 4, -28, -18, -18, -36])
    {
        IsCut = true, Head = new(-2, -54), Neck = new(-2, -24), Spine = (0, -6, 0), Belly = (-2, -6, 15, 19, 0),
        Tail = (19, -15, -14), Pivot = new(0, 0), Shadow = default, Near = new(20, -13, 20, 2), Far = new(-20, -13, -22, 2),
    };

    public static readonly Posture AtWindow = Leaning with
    {
        Name = "AtWindow", Outline = [0, -62, 19, -54, 29, -32, 34, 2, 0, 16, -34, 2, -29, -32, -19, -54],
        Head = new(0, -76), Neck = new(0, -43), Spine = (0, -22, 0), Belly = (0, -17, 18, 25, 0), HeadSize = .94f,
        Near = new(22, -25, 18, 1), Far = new(-22, -25, -18, 1),
    };

    public Vector2 Head { get; init; }
    public Vector2 Neck { get; init; }
    public float HeadSize { get; init; } = .83f;

    /// <summary>The middle and the angle of the frame in which markings and cloth are drawn.</summary>
    public (float X, float Y, float Turn) Spine { get; init; }

    public (float X, float Y, float Width, float Height, float Turn) Belly { get; init; }
    public (float X, float Y, float Turn) Tail { get; init; }
    public (float X, float Width) Shadow { get; init; } = (2, 39);
    public Limb Near { get; init; }
    public Limb Far { get; init; }
    public Limb NearLeg { get; init; }
    public Limb FarLeg { get; init; }
    public HindLegs Hind { get; init; }

    /// <summary>The point around which the body leans.</summary>
    public Vector2 Pivot { get; init; } = new(0, -18);

    public Vector2 Offset { get; init; }
    public float Lean { get; init; }
    public float Tilt { get; init; }

    /// <summary>The forepaws move with the body; otherwise they keep their place on the ground.</summary>
    public bool HasFreeHands { get; init; }

    /// <summary>The spine is horizontal.</summary>
    public bool IsLevel { get; init; }

    public bool IsBellyUp { get; init; }
    public bool IsCut { get; init; }
    public bool IsFromBehind { get; init; }
    public bool WrapsTail { get; init; }

    public bool IsOnAllFours => IsLevel && Hind == HindLegs.Standing;

    /// <summary>Moves a point of the usual body to where it is on a breed's.</summary>
    public Vector2 Fit(Breed breed, Vector2 point)
    {
        var (chest, hips) = breed.Build switch
        {
            Build.Slim => (breed.Plump * .96f, breed.Plump),
            Build.Barrel => (breed.Plump * 1.1f, breed.Plump * .98f),
            Build.Pear => (1, breed.Plump * 1.04f),
            _ => (1f, 1f),
        };
        if (!IsLevel)
        {
            var width = float.Lerp(hips, chest, Math.Clamp((-point.Y - 14) / 30, 0, 1));
            return new(point.X * (IsCut ? MathF.Min(width, 1.15f) : width), point.Y * (IsCut ? 1 : .84f + .16f * breed.Legs));
        }
        var x = point.X > 0 ? point.X * (1 + (breed.Long - 1) * .8f) : point.X;
        if (!IsOnAllFours)
            return new(x, point.Y * (1 + (hips - 1) * .5f));
        var drop = (1 - breed.Legs) * 12 + (point.Y + 34) * (hips - 1) * .6f * (point.Y > -52 ? 1 : 0);
        return new(x, point.Y + (point.Y < -10.5f ? drop : 0));
    }

    /// <summary>The joint on the body, and where the middle of the paw rests.</summary>
    public readonly record struct Limb(float X, float Y, float PawX, float PawY)
    {
        public Vector2 Joint => new(X, Y);

        public Vector2 Paw => new(PawX, PawY);
    }
}
