using System.Numerics;

namespace Art;

internal enum HindLegs { None, Folded, Soles, Standing, Dangling, Trailing, Kicking }

/// <summary>
/// The outline of a body that faces left, and where head, tail and limbs join it. Near is the side towards the player. Many
/// acts share a posture.
/// </summary>
internal sealed record Posture(string Name, float[] Outline)
{
    public static readonly Posture Sitting = new(
        "Sitting", [-7, -64, 9, -58, 19, -43, 31, -26, 32, -8, 14, -1, -8, -6, -20, -19, -26, -38, -21, -56])
    {
        Head = new(-8, -79), Neck = new(-7, -52), Spine = (3, -31, -8), Tail = (26, -11, 4),
        Near = new(0, -33, -1, -5), Far = new(-15, -34, -16, -7),
        Hind = HindLegs.Folded, NearLeg = new(20, -16, 19, -4), GrowsWithLegs = true,
    };

    /// <summary>A long neck, a deep chest and a hollow back.</summary>
    private static readonly Posture SittingTall = Sitting with
    {
        Outline = [-8, -68, 5, -61, 10, -47, 21, -33, 33, -19, 30, -3, 10, -2, 0, -13, -16, -24, -26, -40, -21, -58],
        Head = new(-9, -83), Neck = new(-8, -55), Near = new(-2, -37, -2, -4.5f), Far = new(-16, -37, -16, -6),
        NearLeg = new(21, -14, 19, -3.5f),
    };

    /// <summary>Broad shoulders, with the forelegs set wide apart.</summary>
    private static readonly Posture SittingStout = Sitting with
    {
        Outline = [-5, -64, 13, -57, 22, -41, 30, -23, 30, -7, 12, -1, -9, -5, -22, -17, -27, -37, -21, -55],
        Near = new(6, -34, 7, -5), Far = new(-17, -35, -20, -7), NearLeg = new(21, -16, 25, -5), Belly = (-6, -24, 8, 20, 0),
    };

    /// <summary>Round like a bun, with short forelegs close together.</summary>
    private static readonly Posture SittingRound = Sitting with
    {
        Outline = [-5, -63, 13, -57, 26, -41, 33, -22, 28, -5, 6, -1, -17, -4, -28, -18, -28, -38, -20, -55],
        Head = new(-6, -76), Neck = new(-5, -50), Near = new(-1, -22, -1, -5), Far = new(-14, -23, -15, -6),
    };

    /// <summary>A long, sloping back.</summary>
    private static readonly Posture SittingLong = Sitting with
    {
        Name = "SittingLong",
        Outline = [-16, -66, 0, -56, 14, -45, 29, -36, 36, -19, 31, -3, 10, -3, -14, -8, -31, -22, -34, -43, -29, -59],
        Head = new(-19, -82), Neck = new(-17, -54), Spine = (4, -28, -48), Tail = (32, -15, -4), Shadow = (6, 40),
        Near = new(-9, -27, -10, -6), Far = new(-23, -29, -25, -8), NearLeg = new(25, -19, 22, -5),
    };

    /// <summary>Bent over a raised forepaw.</summary>
    public static readonly Posture Hunched = Sitting with
    {
        Name = "Hunched", Outline = [-10, -62, 10, -63, 26, -50, 35, -29, 32, -8, 14, -1, -8, -5, -17, -19, -22, -36, -21, -52],
        Head = new(-15, -76), Neck = new(-12, -50), Spine = (6, -31, -14), Belly = (-11, -28, 11, 20, 0), Tail = (29, -10, 14),
        Near = new(3, -33, 0, -5), Far = new(-11, -33, -14, -7), NearLeg = new(22, -16, 21, -4), GrowsWithLegs = false, ArmLength = 38,
    };

    /// <summary>Propped on both forelegs and leaning away from the hind leg at its ear.</summary>
    public static readonly Posture Scratching = Hunched with
    {
        Name = "Scratching", Outline = [-22, -62, -5, -56, 10, -42, 27, -30, 32, -12, 20, -1, -2, -3, -20, -15, -32, -34, -32, -52],
        Head = new(-26, -76), Neck = new(-22, -50), Spine = (-1, -28, -36), Belly = (-12, -24, 11, 21, -34), Tail = (27, -8, 34),
        Near = new(-13, -31, -14, -5), Far = new(-23, -35, -34, -7), Hind = HindLegs.Kicking, NearLeg = new(17, -16, 26, -52),
        Shadow = (-2, 44),
    };

    /// <summary>On its rump like a teddy bear, with both forepaws free.</summary>
    public static readonly Posture Teddy = new(
        "Teddy", [0, -62, 16, -55, 25, -37, 29, -17, 21, -3, 0, 0, -20, -3, -28, -17, -24, -37, -16, -55])
    {
        Head = new(-3, -80), Neck = new(-3, -52), Spine = (0, -31, 0), Belly = (-6, -22, 15, 19, 0), Tail = (22, -10, 0),
        Near = new(15, -40, 9, -22), Far = new(-17, -40, -27, -24), HasFreeHands = true,
        Hind = HindLegs.Soles, NearLeg = new(18, -13, 12, -7), FarLeg = new(-18, -13, -27, -10),
    };

    public static readonly Posture Perched = Teddy with
    {
        Hind = HindLegs.Dangling, NearLeg = new(15, -11, 3, 6), FarLeg = new(-12, -12, -25, 1), Tail = (22, -9, 25),
    };

    public static readonly Posture Upright = Teddy with
    {
        Name = "Upright", Outline = [0, -62, 15, -55, 21, -38, 27, -19, 21, -4, 0, -1, -19, -5, -27, -20, -24, -38, -16, -55],
        Offset = new(0, -13), Hind = HindLegs.Standing, NearLeg = new(13, -14, 14, -5), FarLeg = new(-12, -14, -14, -7),
    };

    /// <summary>On its back, with its belly towards the player. It is given upright and leans over to the left.</summary>
    public static readonly Posture Supine = new(
        "Supine", [0, -62, 14, -55, 21, -38, 26, -16, 21, 3, 0, 11, -18, 3, -23, -16, -20, -38, -14, -55])
    {
        IsBellyUp = true, Offset = new(18, -3), Lean = -86, Tilt = 58, Shadow = (0, 64), HeadSize = .76f,
        Head = new(-4, -77), Neck = new(-2, -52), Spine = (0, -27, 0), Belly = (3, -16, 16, 22, 0), Tail = (-9, 5, 106),
        Near = new(13, -33, 36, -27), Far = new(-12, -38, -9, -23), HasFreeHands = true, ArmLength = 0,
        Hind = HindLegs.Dangling, NearLeg = new(12, -5, 31, 9), FarLeg = new(-6, -2, -3, 19),
    };

    public static readonly Posture Reclining = Supine with
    {
        Offset = new(14, -5), Lean = -66, Tilt = 48, Tail = (4, 0, 62), Shadow = (0, 52),
        NearLeg = new(12, -6, 26, 9), FarLeg = new(-6, -4, -4, 14),
    };

    /// <summary>With its back to the player, looking over its shoulder.</summary>
    public static readonly Posture Behind = new(
        "Behind",
        [-4, -64, 12, -58, 20, -44, 23, -32, 33, -21, 31, -5, 12, 0, -14, 0, -31, -6, -33, -21, -23, -32, -21, -44, -18, -58])
    {
        IsFromBehind = true, Head = new(-9, -78), Neck = new(-3, -52), Spine = (0, -31, 0), Tail = (3, -11, 30),
        Hind = HindLegs.Folded, NearLeg = new(17, -14, 31, -7), FarLeg = new(-17, -14, -31, -7),
    };

    public static readonly Posture Standing = new(
        "Standing", [-32, -41, -22, -58, 2, -53, 26, -56, 42, -46, 39, -29, 17, -25, -8, -19, -27, -25])
    {
        IsLevel = true, Head = new(-31, -74), Neck = new(-25, -49), Spine = (6, -37, -90), Belly = (-25, -30, 12, 17, -15),
        Tail = (35, -47, -20), Pivot = new(6, -32), Shadow = (4, 48), HeadSize = .75f,
        Near = new(-10, -32, -11, -5), Far = new(-19, -32, -24, -7),
        Hind = HindLegs.Standing, NearLeg = new(28, -38, 33, -5), FarLeg = new(24, -37, 21, -7),
    };

    /// <summary>The chest is on the ground, the back hollow and the rump high.</summary>
    public static readonly Posture Bowing = Standing with
    {
        Name = "Bowing", Outline = [-28, -20, -18, -36, 2, -41, 18, -55, 33, -68, 48, -62, 51, -45, 35, -30, 14, -14, -8, -5, -23, -8],
        Head = new(-28, -48), Neck = new(-20, -24), Spine = (13, -35, -126), Belly = (-14, -10, 17, 9, -10), Tail = (41, -61, -38),
        Near = new(-2, -17, -43, -4), Far = new(-16, -18, -60, -8), RestsOnElbows = true, ArmLength = 44,
        NearLeg = new(37, -48, 42, -5), FarLeg = new(31, -45, 26, -8), Shadow = (-4, 58),
    };

    /// <summary>The head is at the ground and the back arches up to the rump.</summary>
    public static readonly Posture Stooping = Standing with
    {
        Name = "Stooping", Outline = [-30, -30, -18, -47, 4, -56, 26, -61, 42, -51, 40, -31, 18, -23, -6, -15, -24, -16],
        Head = new(-38, -50), Neck = new(-28, -27), Spine = (6, -37, -104), Belly = (-18, -18, 14, 10, 0), Tail = (35, -53, -34),
        Near = new(-5, -28, -7, -5), Far = new(-16, -27, -22, -8), NearLeg = new(28, -43, 34, -5), FarLeg = new(22, -40, 19, -8),
    };

    public static readonly Posture Lying = new(
        "Lying", [-30, -22, -16, -39, 8, -39, 32, -44, 49, -31, 49, -9, 34, -1, 4, -1, -25, -3])
    {
        IsLevel = true, Head = new(-26, -44), Neck = new(-20, -20), Spine = (12, -22, -90), Belly = (-18, -10, 16, 12, 0),
        Tail = (44, -14, 0), Pivot = new(0, 0), Shadow = (2, 56), HeadSize = .76f,
        Near = new(1, -16, -22, -4), Far = new(-20, -15, -44, -6), RestsOnElbows = true, ArmLength = 30,
        Hind = HindLegs.Folded, NearLeg = new(35, -17, 27, -4),
    };

    /// <summary>Flat on its belly, with a hind leg stretched out behind.</summary>
    public static readonly Posture Sprawling = Lying with
    {
        Name = "Sprawling", Outline = [-30, -18, -14, -33, 8, -32, 30, -35, 46, -25, 46, -8, 30, -1, 4, 0, -25, -2],
        Spine = (10, -17, -90), Tail = (40, -24, 4), Hind = HindLegs.Trailing, NearLeg = new(33, -14, 59, -7),
    };

    public static readonly Posture Curled = Lying with
    {
        Name = "Curled", Outline = [-38, -22, -26, -45, 0, -57, 28, -54, 46, -37, 48, -14, 28, -1, -12, 0, -33, -5],
        Head = new(-21, -33), Neck = new(-12, -12), Tilt = -12, Tail = (42, -15, 0), WrapsTail = true, Shadow = (0, 50),
        Near = new(0, -12, -16, -3), Far = new(-22, -12, -36, -5), NearLeg = new(31, -22, 24, -11), ArmLength = 0,
    };

    /// <summary>A round bun with its paws tucked in and its head up.</summary>
    public static readonly Posture Loafing = Curled with
    {
        Name = "Loafing", Outline = [-34, -22, -24, -42, 2, -46, 28, -48, 44, -34, 46, -12, 28, -1, -10, 0, -29, -4],
        Head = new(-19, -54), Neck = new(-16, -29), Tilt = 0, Near = new(-1, -11, -13, -5), Far = new(-16, -12, -28, -6),
        NearLeg = new(29, -20, 24, -9),
    };

    /// <summary>Behind an edge at y = 0, below which nothing of the body is drawn.</summary>
    public static readonly Posture Leaning = new("Leaning", [0, -42, 18, -36, 28, -18, 31, 4, 0, 14, -31, 4, -28, -18, -18, -36])
    {
        IsCut = true, Head = new(-2, -54), Neck = new(-2, -24), Spine = (0, -6, 0), Belly = (-2, -6, 15, 19, 0),
        Tail = (19, -15, -14), Pivot = new(0, 0), Shadow = default, Near = new(20, -17, 19, 2), Far = new(-20, -17, -21, 2),
        ArmLength = 22,
    };

    public static readonly Posture AtWindow = Leaning with
    {
        Name = "AtWindow", Outline = [0, -60, 18, -52, 28, -32, 31, 2, 0, 16, -31, 2, -28, -32, -18, -52],
        Head = new(0, -74), Neck = new(0, -41), Spine = (0, -22, 0), Belly = (0, -17, 18, 25, 0), HeadSize = .94f,
        Near = new(21, -29, 12, -1), Far = new(-21, -29, -12, -1), ArmLength = 39,
    };

    /// <summary>The near elbow is on the sill, so that the paw can prop up the cheek.</summary>
    public static readonly Posture OnOneElbow = AtWindow with { Near = new(24, -8, 17, -36), ArmLength = 32 };

    public static readonly Posture OnBothElbows = OnOneElbow with { Far = new(-24, -8, -17, -36) };

    public Vector2 Head { get; init; }
    public Vector2 Neck { get; init; }
    public float HeadSize { get; init; } = .8f;

    /// <summary>The length of a foreleg along its elbow.</summary>
    public float ArmLength { get; init; } = 23;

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

    /// <summary>Long legs make the whole figure taller; otherwise they add little, so that paws and props still meet.</summary>
    public bool GrowsWithLegs { get; init; }

    public bool RestsOnElbows { get; init; }
    public bool IsBellyUp { get; init; }
    public bool IsCut { get; init; }
    public bool IsFromBehind { get; init; }
    public bool WrapsTail { get; init; }

    /// <summary>The head hides the chest, so collars and bows move to the shoulders.</summary>
    public bool IsHeadLow => IsLevel && Neck.Y > -28;

    public bool IsOnAllFours => IsLevel && Hind == HindLegs.Standing;

    public static Posture SittingOf(Breed breed) => breed.Build switch
    {
        Build.Slim => SittingTall,
        Build.Barrel => SittingStout,
        Build.Pear when breed is { Snout: Snout.Cat, Plump: > 1.2f } => SittingRound with { WrapsTail = true, Tail = (28, -19, -4) },
        Build.Pear => SittingRound,
        Build.Long => SittingLong,
        _ => Sitting,
    };

    /// <summary>Moves a point of the usual body to where it is on a breed's.</summary>
    public Vector2 Fit(Breed breed, Vector2 point) => IsLevel ? FitLevel(breed, point) : FitUpright(breed, point);

    private Vector2 FitUpright(Breed breed, Vector2 point)
    {
        var chest = breed.Build switch
        {
            Build.Barrel => breed.Plump * 1.03f,
            Build.Pear => (1 + breed.Plump) / 2,
            _ => breed.Plump,
        };
        var hips = breed.Build == Build.Barrel ? (1 + breed.Plump) / 2 : breed.Plump;
        var width = float.Lerp(hips, chest, Math.Clamp((-point.Y - 14) / 30, 0, 1));
        if (IsCut)
            return new(point.X * Math.Clamp(width, .9f, 1.15f), point.Y);
        if (GrowsWithLegs && point.X > 0)
            width *= (1 + breed.Long) / 2;
        return new(point.X * width, point.Y * (1 + (breed.Legs - 1) * (GrowsWithLegs ? .27f : .14f)));
    }

    private Vector2 FitLevel(Breed breed, Vector2 point)
    {
        var x = point.X > 0 ? point.X * (1 + (breed.Long - 1) * .7f) : point.X;
        if (!IsOnAllFours)
            return new(x, point.Y * (1 + (breed.Plump - 1) * .5f));
        if (point.Y >= -10.5f)
            return new(x, point.Y);
        var onLegs = RestsOnElbows ? Math.Clamp((point.X + 6) / 36, 0, 1) : 1;
        var belly = MathF.Max(point.Y + 44, 0) * (breed.Plump - 1) * .5f;
        return new(x, MathF.Min(point.Y + ((1 - breed.Legs) * 12 + belly) * onLegs, -8));
    }

    /// <summary>The joint on the body, and where the middle of the paw rests.</summary>
    public readonly record struct Limb(float X, float Y, float PawX, float PawY)
    {
        public Vector2 Joint => new(X, Y);

        public Vector2 Paw => new(PawX, PawY);
    }
}
