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
        Hind = HindLegs.Folded, NearLeg = new(20, -16, 19, -4), FarLeg = new(6, -18, 2, -6), GrowsWithLegs = true,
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
        Near = new(6, -34, 7, -5), Far = new(-17, -35, -20, -7), NearLeg = new(21, -16, 25, -5),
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
        Head = new(-15, -76), Neck = new(-12, -50), Spine = (6, -31, -14), Tail = (29, -10, 14),
        Near = new(3, -33, 0, -5), Far = new(-11, -33, -14, -7), NearLeg = new(22, -16, 21, -4), GrowsWithLegs = false, ArmLength = 38,
    };

    /// <summary>Propped on both forelegs and leaning away from the hind leg at its ear.</summary>
    public static readonly Posture Scratching = Hunched with
    {
        Name = "Scratching", Outline = [-22, -62, -5, -56, 10, -42, 27, -30, 32, -12, 20, -1, -2, -3, -20, -15, -32, -34, -32, -52],
        Head = new(-26, -76), Neck = new(-22, -50), Spine = (-1, -28, -36), Tail = (27, -8, 34),
        Near = new(-13, -31, -14, -5), Far = new(-23, -35, -34, -7), Hind = HindLegs.Kicking, NearLeg = new(17, -16, 26, -52),
        Shadow = (-2, 44),
    };

    /// <summary>On its rump like a teddy bear, with both forepaws free.</summary>
    public static readonly Posture Teddy = new(
        "Teddy", [-3, -62, 13, -56, 22, -39, 30, -18, 24, -3, 2, 0, -18, -3, -25, -18, -23, -38, -17, -55])
    {
        Head = new(-4, -79), Neck = new(-4, -51), Spine = (1, -31, -3), Tail = (23, -10, 0),
        Near = new(12, -38, 3, -24), Far = new(-15, -38, -25, -26), HasFreeHands = true,
        Hind = HindLegs.Soles, NearLeg = new(18, -13, 5, -7), FarLeg = new(-11, -13, -30, -11),
    };

    /// <summary>On its rump with a round back, bent over what it holds.</summary>
    public static readonly Posture Huddled = Teddy with
    {
        Name = "Huddled", Outline = [-10, -61, 9, -59, 25, -44, 33, -21, 27, -3, 3, 0, -16, -3, -22, -17, -24, -36, -23, -53],
        Head = new(-16, -77), Neck = new(-12, -50), Spine = (3, -30, -16), Tail = (27, -10, 8), Tilt = -4,
        Near = new(8, -36, -6, -24), Far = new(-15, -36, -29, -27), NearLeg = new(20, -13, 6, -6), FarLeg = new(-9, -12, -29, -9),
    };

    /// <summary>On its rump and leaning back, with the far foot in the air.</summary>
    public static readonly Posture Lolling = Teddy with
    {
        Name = "Lolling", Outline = [9, -61, 24, -52, 29, -34, 29, -15, 19, -2, -3, 0, -21, -5, -25, -20, -17, -38, -7, -54],
        Head = new(8, -77), Neck = new(7, -50), Spine = (4, -30, 15), Tail = (22, -8, 20), Tilt = 6,
        Near = new(19, -36, 10, -21), Far = new(-8, -37, -22, -30), NearLeg = new(14, -13, -1, -7), FarLeg = new(-11, -13, -33, -17),
    };

    public static readonly Posture Perched = Teddy with
    {
        Near = new(12, -38, 5, -18), Far = new(-15, -38, -17, -17),
        Hind = HindLegs.Dangling, NearLeg = new(15, -12, 0, 6), FarLeg = new(-10, -13, -26, 1), Tail = (22, -9, 25),
    };

    /// <summary>On its hind legs, with the chest forward and the rump back.</summary>
    public static readonly Posture Upright = Teddy with
    {
        Name = "Upright",
        Outline = [-3, -62, 9, -56, 14, -42, 21, -28, 24, -14, 16, -5, 0, -6, -17, -6, -23, -15, -22, -29, -19, -43, -14, -56],
        Near = new(6, -41, 3, -24), Far = new(-14, -40, -25, -26), Offset = new(0, -14), Tail = (19, -13, 14),
        Hind = HindLegs.Standing, NearLeg = new(12, -13, 14, -5), FarLeg = new(-11, -13, -13, -7),
    };

    /// <summary>Upright with square shoulders, which leave the chest in view.</summary>
    public static readonly Posture Presenting = Upright with
    {
        Name = "Presenting",
        Outline = [0, -62, 11, -56, 16, -42, 22, -28, 25, -14, 17, -6, 0, -10, -17, -6, -25, -14, -22, -28, -16, -42, -11, -56],
        Head = new(-1, -79), Neck = new(-1, -51), Spine = (0, -31, 0), Tail = (12, -13, 24),
        Near = new(12, -40, 28, -22), Far = new(-12, -40, -28, -22), NearLeg = new(12, -13, 14, -5), FarLeg = new(-12, -13, -13, -6),
    };

    /// <summary>Thrown forward over the far leg, with a hollow back and the near leg trailing.</summary>
    public static readonly Posture Lunging = Upright with
    {
        Name = "Lunging",
        Outline = [-19, -60, -5, -56, 5, -43, 17, -32, 26, -17, 19, -6, 3, -6, -13, -7, -21, -17, -26, -32, -29, -46, -28, -56],
        Head = new(-22, -76), Neck = new(-18, -49), Spine = (-3, -30, -26), Tail = (20, -23, 16), Shadow = (0, 42),
        Near = new(-3, -40, -14, -25), Far = new(-23, -38, -42, -34), NearLeg = new(14, -14, 35, -9), FarLeg = new(-6, -13, -13, -6),
    };

    /// <summary>Bent back with its belly out, on the near leg; the far one is set forward.</summary>
    public static readonly Posture Arched = Upright with
    {
        Name = "Arched",
        Outline = [10, -62, 20, -54, 21, -41, 21, -27, 21, -13, 13, -5, -3, -6, -19, -8, -26, -18, -22, -33, -13, -46, -3, -56],
        Head = new(10, -79), Neck = new(8, -51), Spine = (0, -31, 16), Tail = (14, -12, 30), Tilt = 7,
        Near = new(16, -40, 28, -24), Far = new(-7, -41, -30, -36), ArmLength = 30, NearLeg = new(10, -13, 15, -5), FarLeg = new(-14, -14, -28, -9),
    };

    /// <summary>Stretched up as far as it goes, with the head thrown back.</summary>
    public static readonly Posture Tiptoe = Upright with
    {
        Name = "Tiptoe",
        Outline = [-7, -68, 6, -62, 9, -47, 17, -31, 21, -15, 14, -6, -1, -6, -15, -7, -21, -17, -22, -32, -23, -47, -19, -61],
        Head = new(-1, -84), Neck = new(-5, -56), Spine = (-2, -34, -8), Offset = new(0, -16), Tilt = 12, Tail = (17, -15, 26),
        Near = new(4, -44, -8, -32), Far = new(-17, -46, -38, -56), NearLeg = new(10, -13, 24, -11), FarLeg = new(-9, -13, -6, -6),
    };

    /// <summary>On its curved back with its knees drawn up. It is given upright and leans over to the left.</summary>
    public static readonly Posture Supine = new(
        "Supine", [-3, -66, 12, -58, 19, -41, 25, -21, 22, -1, 8, 11, -10, 7, -21, -11, -22, -37, -18, -58])
    {
        IsBellyUp = true, Offset = new(22, -2), Lean = -88, Tilt = 58, Shadow = (0, 60), HeadSize = .76f,
        Head = new(-13, -79), Neck = new(-8, -55), Spine = (0, -27, 0), Tail = (-9, 5, 112),
        Near = new(-8, -36, 9, -29), Far = new(11, -37, 30, -31), HasFreeHands = true, ArmLength = 20,
        Hind = HindLegs.Dangling, NearLeg = new(-4, -2, 17, 16), FarLeg = new(12, -6, 34, 0),
    };

    /// <summary>Sagging in a hammock, which has its own shadow.</summary>
    public static readonly Posture Slung = Supine with
    {
        Offset = new(20, -3), Lean = -76, Tilt = 56, Tail = (-4, 6, 92), Shadow = default,
        Near = new(-9, -37, 6, -25), Far = new(9, -38, 22, -27), NearLeg = new(-3, -2, 18, 17), FarLeg = new(11, -5, 33, 3),
    };

    /// <summary>With its back to the player and its tail out to the side.</summary>
    public static readonly Posture Behind = new(
        "Behind",
        [-4, -64, 12, -58, 20, -44, 23, -32, 33, -21, 31, -5, 12, 0, -14, 0, -31, -6, -33, -21, -23, -32, -21, -44, -18, -58])
    {
        IsFromBehind = true, Head = new(-4, -78), Neck = new(-3, -52), Spine = (0, -31, 0), Tail = (4, -7, 24),
        Hind = HindLegs.Folded, NearLeg = new(17, -14, 31, -7), FarLeg = new(-17, -14, -31, -7),
    };

    public static readonly Posture Standing = new(
        "Standing", [-32, -41, -22, -58, 2, -53, 26, -56, 42, -46, 39, -29, 17, -25, -8, -19, -27, -25])
    {
        IsLevel = true, Head = new(-31, -74), Neck = new(-25, -49), Spine = (6, -37, -90), Belly = (-25, -30, 12, 17, -15),
        Tail = (35, -47, -20), Pivot = new(6, -32), Shadow = (4, 48), HeadSize = .75f,
        Near = new(-9, -32, -9, -5), Far = new(-20, -32, -25, -7),
        Hind = HindLegs.Standing, NearLeg = new(29, -38, 36, -5), FarLeg = new(22, -37, 20, -7),
    };

    /// <summary>On all fours with a round back, ready to spring.</summary>
    public static readonly Posture Springing = Standing with
    {
        Name = "Springing", Outline = [-31, -39, -21, -57, 2, -63, 26, -61, 41, -46, 38, -28, 16, -26, -6, -23, -25, -24],
        Spine = (6, -41, -90),
    };

    /// <summary>The chest is on the ground, the back hollow and the rump high.</summary>
    public static readonly Posture Bowing = Standing with
    {
        Name = "Bowing", Outline = [-28, -20, -18, -36, 2, -41, 18, -55, 33, -68, 48, -62, 51, -45, 35, -30, 14, -14, -8, -5, -23, -8],
        Head = new(-28, -48), Neck = new(-20, -24), Spine = (13, -35, -126), Belly = (-14, -10, 17, 9, -10), Tail = (41, -61, -38),
        Near = new(-2, -17, -43, -4), Far = new(-16, -18, -60, -8), RestsOnElbows = true, ArmLength = 44,
        NearLeg = new(37, -48, 42, -5), FarLeg = new(31, -45, 26, -8), Shadow = (-4, 58),
    };

    /// <summary>A compact bean with its chest on the ground, for animals with short legs.</summary>
    public static readonly Posture Crouching = Bowing with
    {
        Name = "Crouching", Outline = [-28, -20, -18, -38, 0, -51, 20, -57, 36, -51, 43, -36, 38, -19, 16, -8, -8, -4, -23, -8],
        Spine = (6, -32, -100), Tail = (36, -46, -28), NearLeg = new(29, -28, 33, -5), FarLeg = new(22, -27, 18, -8), Shadow = (-4, 50),
        Near = new(-2, -17, -34, -4), Far = new(-16, -18, -50, -8), ArmLength = 34,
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
        IsBehindEdge = true, Head = new(-2, -54), Neck = new(-2, -24), Spine = (0, -6, 0),
        Pivot = new(0, 0), Shadow = default, Near = new(20, -17, 19, 2), Far = new(-20, -17, -21, 2),
        ArmLength = 22,
    };

    /// <summary>Looks over a board that hides the rest of the body. The forelegs stand out on both sides of it.</summary>
    public static readonly Posture Peeking = Leaning with
    {
        Name = "Peeking", Outline = [0, -42, 18, -36, 25, -18, 24, 4, 22, 24, -22, 24, -24, 4, -25, -18, -18, -36], DepthBelowEdge = 12,
        Near = new(20, -17, 19, -2), Far = new(-20, -17, -21, -2),
    };

    public static readonly Posture AtWindow = Leaning with
    {
        Name = "AtWindow", Outline = [0, -54, 19, -46, 29, -27, 33, 2, 0, 16, -33, 2, -29, -27, -19, -46],
        Head = new(0, -67), Neck = new(0, -34), Spine = (0, -16, 0), HeadSize = .94f,
        Near = new(21, -13, 17, 0), Far = new(-21, -13, -17, 0), IsAtWindow = true,
    };

    /// <summary>The near elbow is at the sill, so that the paw can prop up the cheek.</summary>
    public static readonly Posture OnOneElbow = AtWindow with { Name = "OnOneElbow", Near = new(36, -5, 26, -31) };

    public static readonly Posture OnBothElbows = OnOneElbow with { Name = "OnBothElbows", Far = new(-36, -5, -26, -31) };

    /// <summary>The near elbow is out at the side, so that the paw can wave.</summary>
    public static readonly Posture WithPawUp = AtWindow with { Name = "WithPawUp", Near = new(36, -10, 47, -38) };

    public static readonly Posture WithPawsUp = WithPawUp with { Name = "WithPawsUp", Far = new(-36, -10, -47, -38) };

    public Vector2 Head { get; init; }
    public Vector2 Neck { get; init; }
    public float HeadSize { get; init; } = .8f;

    /// <summary>The length of a foreleg along its elbow.</summary>
    public float ArmLength { get; init; } = 34;

    /// <summary>The middle and the angle of the frame in which markings and cloth are drawn.</summary>
    public (float X, float Y, float Turn) Spine { get; init; }

    /// <summary>The pale patch on the underside of a level body.</summary>
    public (float X, float Y, float Width, float Height, float Turn) Belly { get; init; }

    public (float X, float Y, float Turn) Tail { get; init; }
    public (float X, float Width) Shadow { get; init; } = (2, 39);

    /// <summary>The near arm or foreleg.</summary>
    public Limb Near { get; init; }

    /// <summary>The far arm or foreleg.</summary>
    public Limb Far { get; init; }

    public Limb NearLeg { get; init; }
    public Limb FarLeg { get; init; }
    public HindLegs Hind { get; init; }

    /// <summary>The point around which the body leans.</summary>
    public Vector2 Pivot { get; init; } = new(0, -18);

    /// <summary>How far the whole body is moved.</summary>
    public Vector2 Offset { get; init; }

    public float Lean { get; init; }

    /// <summary>The angle of the head.</summary>
    public float Tilt { get; init; }

    /// <summary>The forepaws move with the body; otherwise they keep their place on the ground.</summary>
    public bool HasFreeHands { get; init; }

    /// <summary>The spine is horizontal.</summary>
    public bool IsLevel { get; init; }

    /// <summary>Long legs make the whole figure taller; otherwise they add little, so that paws and props still meet.</summary>
    public bool GrowsWithLegs { get; init; }

    public bool RestsOnElbows { get; init; }
    public bool IsBellyUp { get; init; }

    /// <summary>The body stands behind an edge at y = 0, which cuts it off.</summary>
    public bool IsBehindEdge { get; init; }

    /// <summary>How much of a body behind an edge is drawn below it.</summary>
    public float DepthBelowEdge { get; init; } = .5f;

    public bool IsFromBehind { get; init; }
    public bool WrapsTail { get; init; }

    /// <summary>The head hides most of the neck.</summary>
    public bool IsHeadLow => IsLevel && Neck.Y > -28;

    /// <summary>The chest lies on the ground.</summary>
    public bool HidesChest => IsHeadLow && (RestsOnElbows || !IsOnAllFours);

    /// <summary>Its hind legs unfold when it hops.</summary>
    public bool CanSpringUp => GrowsWithLegs;

    public bool IsAtWindow { get; init; }

    public bool IsOnHindLegs => !IsLevel && Hind == HindLegs.Standing;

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
            Build.Slim when HasFreeHands => breed.Plump * .92f,
            Build.Pear => (1 + breed.Plump) / 2,
            _ => breed.Plump,
        };
        var hips = breed.Build == Build.Barrel ? (1 + breed.Plump) / 2 : breed.Plump;
        var width = float.Lerp(hips, chest, Math.Clamp((-point.Y - 14) / 30, 0, 1));
        if (IsBehindEdge)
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
