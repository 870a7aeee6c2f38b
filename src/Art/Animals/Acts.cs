using static Art.Posture;

namespace Art;

/// <summary>The act of each pose, and what props and moods change in it.</summary>
internal static partial class Acts
{
    private static readonly Thing Snores = Rising(Props.Snore, Bone.Ground, 24, -58, 40, -96) with { Copies = 2 };
    private static readonly Thing Notes = Rising(Props.Note, Bone.Head, -66, 4, -84, -50) with { Copies = 2, Turn = [-14, 14] };
    private static readonly Thing Hearts = Rising(Props.Heart, Bone.Head, 52, -22, 66, -66) with { Copies = 2, Size = [.9f] };
    private static readonly Thing Waterline = new(Props.Water, Bone.Shadow) { Size = [1, 1.06f] };

    public static Act Of(Breed breed, Pose pose, Prop prop, Mood mood, bool showsBelly)
    {
        var act = Resting(pose) ?? Everyday(pose) ?? WithProp(pose) ?? OnFurniture(pose) ?? InTheWild(pose)
            ?? throw new ArgumentOutOfRangeException(nameof(pose), pose, "The pose has no act.");
        if (showsBelly && pose is Pose.Sit or Pose.Proud)
            act = act with { Posture = Teddy, Near = [31, -23], Far = [-33, -25] };
        else if (pose == Pose.Sit && (breed.Snout == Snout.Nibbler || breed.Tail == Tail.None))
            act = act with { Posture = Teddy, Near = [4, -27], Far = [-13, -25] };
        act = Holding(act, prop);
        return InMood(pose is Pose.Window or Pose.WindowReaching ? AtTheWindow(act, mood) : act, mood);
    }

    private static Act Holding(Act act, Prop prop) => (prop, act.Things) switch
    {
        (Prop.Usual, _) or (_, []) => act,
        (Prop.None, [_, .. var rest]) => act with { Things = rest },
        (_, [var held, .. var rest]) => act with { Things = [held with { Piece = Props.Of(prop)! }, .. rest] },
    };

    private static Act InMood(Act act, Mood mood) => mood switch
    {
        Mood.Happy => act with { Eyes = [Eyes.Happy, Eyes.Open, Eyes.Open], Mouth = [Mouth.Open] },
        Mood.Eager => act with { Eyes = [Eyes.Shining], Mouth = [Mouth.Open, Mouth.Open, Mouth.Lick], Ears = [-8] },
        Mood.Love => act with { Eyes = [Eyes.Hearts], Mouth = [Mouth.Open], Things = [.. act.Things, Hearts] },
        Mood.Impatient => act with { Eyes = [Eyes.Lidded], Mouth = [Mouth.Flat], Ears = [10] },
        Mood.Upset => act with { Eyes = [Eyes.Sad], Mouth = [Mouth.Frown], Ears = [30], Fidget = .2f },
        Mood.Angry => act with
        {
            Eyes = [Eyes.Angry], Mouth = [Mouth.Frown], Ears = [20], Fidget = .3f,
            Things = [.. act.Things, new(Props.Anger, Bone.Head, 26, -22) { Size = [1.1f, .8f, 1.1f, .8f], Depth = Depth.InFront }],
        },
        Mood.Shocked => act with
        {
            Eyes = [Eyes.Wide], Mouth = [Mouth.Round], Ears = [-14], Fidget = 0,
            Things = [.. act.Things, new(Props.Drop, Bone.Head, 38, -16, 39, -10) { Size = [1.4f], Depth = Depth.InFront }],
        },
        _ => act,
    };

    private static Act AtTheWindow(Act act, Mood mood) => mood switch
    {
        Mood.Happy => act with
        {
            Seconds = 1.8f, Lean = [-4, 4], Tilt = [-4, 4], Near = [48, -42, 50, -33, 48, -42, 50, -33], ShowsPads = true,
        },
        Mood.Eager => act with { Seconds = 1.2f, Shift = [0, -3, 0, 0, 0, -3, 0, 0], Near = [9, -27], Far = [-9, -27] },
        Mood.Love => act with { Tilt = [-7, 7], Near = [31, -45], Far = [-31, -45] },
        Mood.Impatient => act with
        {
            Seconds = .5f, Tilt = [10], Head = [2, 4], Near = [31, -43], Far = [-20, 1, -21, -6], Fidget = .3f,
        },
        Mood.Upset => act with { Head = [0, 7], Tilt = [-4, -2], Near = [10, -30], Far = [-10, -30] },
        Mood.Angry => act with { Seconds = .6f, Head = [0, 4], Near = [24, 1, 34, -16], Far = [-34, -16, -24, 1], Tilt = [-3, 3] },
        Mood.Shocked => act with { Shift = [0, -4], Near = [46, -41], Far = [-46, -41], ShowsPads = true },
        _ => act,
    };

    private static Act? Resting(Pose pose) => pose switch
    {
        Pose.Sit => new(Sitting, 5) { Tilt = [-3, 3] },
        Pose.Stand => new(Standing),
        Pose.Beg => new(Upright, 1.4f) { Near = [3, -31, 3, -27], Far = [-12, -25, -11, -28], Tilt = [6], Lean = [-2, 2] },
        Pose.Sleep => Asleep(Lying) with { Head = [-2, 9], Tilt = [-9], Tail = [22] },
        Pose.Curl => Asleep(Curled),
        Pose.Sun => new(Supine, 3) { Eyes = [Eyes.Happy], NearFoot = [33, 12, 36, 6], Fidget = .3f },
        Pose.Hammock => Asleep(Supine with { Lean = -74, Tilt = 48, Offset = new(18, -6), Tail = (-8, 6, 72), Shadow = default }) with
        {
            Near = [16, -18], NearFoot = [20, 20], FarFoot = [32, 8], Lean = [-2, 2],
            Things = [Snores with { At = [30, -82, 46, -114] }],
        },
        Pose.Lean => new(Leaning, 4) { Tilt = [-4, 4] },
        Pose.Window => new(AtWindow),
        Pose.WindowReaching => new(AtWindow) { HidesNearArm = true },
        Pose.Chair => new(Perched, 1.6f) { NearFoot = [3, 7, -5, 4], FarFoot = [-29, -2, -23, 3] },
        Pose.Back => new(Behind, 5) { Tilt = [-5, 6] },
        Pose.Loaf => new(Lying, 8)
        {
            Eyes = [Eyes.Open, Eyes.Open, Eyes.Shut], Mouth = [Mouth.Smile], Near = [-9, -4], Far = [-32, -5],
        },
        Pose.Lie => new(Lying, 1.5f) { Tilt = [7], Near = [-17, -2], Far = [-45, -6], Gaze = [-.5f, -.5f], Tail = [-12, 14] },
        Pose.Sprawl => Asleep(Lying) with
        {
            Head = [-3, 11], Tilt = [6], Near = [-14, -1], Far = [-60, -6], NearFoot = [60, -4], Mouth = [Mouth.Round, Mouth.Smile],
        },
        _ => null,
    };

    private static Act? Everyday(Pose pose) => pose switch
    {
        Pose.Walk => Gait(.7f, stride: 7, lift: 5) with { Shift = [0, 1, 0, -3, 0, 1, 0, -3], Tilt = [-4, 4] },
        Pose.Run => new(Standing, .42f)
        {
            Near = [-26, -14, -8, -4, 6, -9], Far = [-40, -18, -26, -8, -10, -9], NearFoot = [48, -16, 34, -12, 18, -5],
            FarFoot = [38, -20, 22, -14, 6, -8], Shift = [0, -6, 0, -2, 0, 1], Lean = [3, -4, 1], Wind = [20, 8, 14],
            Mouth = [Mouth.Open],
        },
        Pose.Groom => new(Sitting, 2.6f)
        {
            Far = [-27, -52, -26, -46, -27, -52, -26, -46, -37, -62, -33, -56], Tilt = [-11, -8, -11, -8, -16, -12], Head = [0, 3],
            Eyes = [Eyes.Shut], Mouth = [Mouth.Lick, Mouth.Smile, Mouth.Lick, Mouth.Smile, Mouth.Smile, Mouth.Smile], Fidget = .3f,
        },
        Pose.Stretch => new(Standing, 5)
        {
            Lean = [-22, -24, -2, 0], Shift = [3, 3, 5, 3, 0, 0, 0, 0], Tilt = [24, 28, 0, 0],
            Near = [-30, -3, -32, -3, -12, -4, -12, -4],
            Far = [-46, -7, -48, -7, -26, -7, -26, -7], Eyes = [Eyes.Shut, Eyes.Shut, Eyes.Open, Eyes.Open],
            Mouth = [Mouth.Yawn, Mouth.Smile, Mouth.Smile, Mouth.Smile],
        },
        Pose.Scratch => new(Sitting, .32f)
        {
            NearFoot = [31, -60, 37, -50], Tilt = [24, 27], Lean = [-9], Head = [-3, 2], Eyes = [Eyes.Happy], Mouth = [Mouth.Lick],
            Ears = [4, 14], Fidget = 0,
            Things = [new(Props.Itch, Bone.Ground, 50, -68) { Size = [1.1f, .8f], Depth = Depth.InFront }],
        },
        Pose.Yawn => new(Teddy, 6)
        {
            Near = [41, -52, 42, -54, 22, -18, 22, -18, 22, -18], Far = [-43, -52, -44, -54, -27, -21, -27, -21, -27, -21],
            Tilt = [8, 10, -2, -5, 0], Ears = [18, 22, 0, 0, 0], Eyes = [Eyes.Shut, Eyes.Shut, Eyes.Lidded, Eyes.Open, Eyes.Open],
            Mouth = [Mouth.Yawn, Mouth.Yawn, Mouth.Smile, Mouth.Smile, Mouth.Smile], ShowsPads = true,
        },
        Pose.Sniff => Nosing(2.4f) with { Head = [-9, 9, -12, 11, -9, 9, -4, 11, -7, 9, 0, 0], Mouth = [Mouth.Smile] },
        Pose.Dig => Nosing(.4f) with
        {
            Lean = [-17, -15], Head = [-2, 2], Tilt = [10], Near = [-30, -6, -8, -3], Far = [-22, -5, -44, -10], Mouth = [Mouth.Open],
            Things =
            [
                new(Props.Mound, Bone.Shadow, -42, 1),
                Rising(Props.Crumb, Bone.Ground, 10, -8, 78, -10) with { Copies = 4, Arch = 30, Depth = Depth.Behind },
            ],
        },
        Pose.Bat => new(Sitting, 1.6f)
        {
            Far = [-44, -42, -41, -20, -34, -30, -38, -44], Lean = [-3, -7, -3, 0], Tilt = [-8], Gaze = [-1, .8f], ShowsPads = true,
            Things =
            [
                new(Props.Yarn, Bone.Ground, -52, -12, -52, -12, -64, -12, -57, -12) { Turn = [0, 0, -55, -22], Depth = Depth.UnderHead },
            ],
        },
        Pose.Chat => new(Teddy, 3)
        {
            Far = [-40, -40, -38, -31, -41, -42, -30, -24, -30, -24, -30, -24], Tilt = [4, -2, 5, -6, -2, -6], Gaze = [-1, 0],
            Mouth = [Mouth.Open, Mouth.Smile, Mouth.Open, Mouth.Round, Mouth.Open, Mouth.Smile, Mouth.Smile, Mouth.Smile, Mouth.Smile],
            Eyes = [Eyes.Open, Eyes.Open, Eyes.Happy],
            Things = [new(Props.Talk, Bone.Ground, -62, -112) { Size = [1, 1, 1, 0, 0, 0], Depth = Depth.InFront }],
        },
        Pose.Wave => new(Upright, .7f)
        {
            Far = [-44, -54, -46, -42], Tilt = [7], Lean = [3, 1], Mouth = [Mouth.Open], ShowsPads = true,
        },
        Pose.Cheer => HandsUp(.6f) with { Shift = [0, -5, 0, 2], Ears = [10, -8], Eyes = [Eyes.Happy] },
        Pose.Dance => HandsUp(1.2f) with
        {
            Lean = [-9, 9], Near = [40, -56, 38, -30], Far = [-40, -30, -42, -56], NearFoot = [24, -13, 12, -5],
            FarFoot = [-13, -7, -25, -15],
            Eyes = [Eyes.Happy], IsOnBeat = true, Things = [Notes],
        },
        Pose.Order => new(Upright, .6f)
        {
            Near = [16, -53], Far = [-34, -52], Shift = [0, 0, 0, -3], Tilt = [6], Eyes = [Eyes.Shining],
            Mouth = [Mouth.Open], Tail = [-14, 20],
        },
        Pose.Proud => new(Sitting, 6)
        {
            Lean = [4], Tilt = [10, 10, 4], Head = [0, -3], Eyes = [Eyes.Shut, Eyes.Shut, Eyes.Wink],
            Mouth = [Mouth.Smile], Fidget = .2f,
            Things = [new(Props.Star, Bone.Head, -58, -22) { Size = [1, .6f, 1, .6f, 1, .6f], Turn = [0, 40], Depth = Depth.InFront }],
        },
        _ => null,
    };

    private static Act? WithProp(Pose pose) => pose switch
    {
        Pose.Hold => Hugging(Props.Gift, 3) with { Tilt = [-5, 5] },
        Pose.Lick => new(Teddy, 1.1f)
        {
            Far = [-38, -28, -39, -24], Tilt = [-3, 3], Head = [-2, 2, 0, 0], Eyes = [Eyes.Happy],
            Mouth = [Mouth.Lick, Mouth.Smile], Fidget = .3f,
            Things = [new(Props.Cone, Bone.FarHand, 0, -6) { Turn = [10, 2], Size = [1.1f] }],
        },
        Pose.Nibble => Hugging(Props.Cookie, .5f) with
        {
            Near = [5, -32], Far = [-31, -33], Head = [0, 3, 0, 1], Tilt = [-3], Eyes = [Eyes.Happy],
            Mouth = [Mouth.Smile, Mouth.Round],
        },
        Pose.Drink => new(Teddy, 5)
        {
            Near = [5, -27, 5, -27, 2, -40, 2, -40], Far = [-29, -28, -29, -28, -32, -41, -32, -41], Tilt = [-3, 0, 5, 8],
            Eyes = [Eyes.Open, Eyes.Happy, Eyes.Shut, Eyes.Shut], Mouth = [Mouth.Smile], Fidget = .3f,
            Things = [new(Props.Cup, Bone.NearHand, -17, -3) { Turn = [0, 0, 8, 14], Size = [1.1f] }],
        },
        Pose.Read => Hugging(Props.Book, 4) with
        {
            Near = [16, -24], Far = [-36, -26], Head = [0, 3], Tilt = [-7, -3],
            Gaze = [-.8f, 1, .3f, 1, -.8f, 1, .3f, 1], Mouth = [Mouth.Smile],
            Things = [new(Props.Book, Bone.NearHand, -26, -4) { Turn = [2], Size = [1.1f] }],
        },
        Pose.Eat => Nosing(.6f) with { Head = [-9, 13, -9, 9], Eyes = [Eyes.Happy], Mouth = [Mouth.Lick, Mouth.Smile],
            Tail = [-10, 14] },
        _ => null,
    };

    private static Act Asleep(Posture posture) => new(posture, 3.6f)
    {
        Eyes = [Eyes.Shut], Mouth = [Mouth.Smile], Fidget = .1f, Things = [Snores],
    };

    private static Act Nosing(float seconds) => new(Standing, seconds)
    {
        Lean = [-10], Shift = [0, 1], Tilt = [-4], Gaze = [-.5f, 1], Fidget = .5f,
    };

    private static Act HandsUp(float seconds) => new(Upright, seconds)
    {
        Near = [41, -56, 42, -48], Far = [-43, -56, -44, -48], Mouth = [Mouth.Open], ShowsPads = true,
    };

    private static Act Hugging(Piece prop, float seconds) => new(Teddy, seconds)
    {
        Near = [8, -25], Far = [-28, -26], Fidget = .4f, Things = [new(prop, Bone.NearHand, -18, -3) { Size = [1.15f] }],
    };

    /// <summary>Diagonal legs move together.</summary>
    private static Act Gait(float seconds, float stride, float lift)
    {
        float[] Steps(Limb leg, int way) =>
        [
            leg.PawX - stride * way, leg.PawY, leg.PawX, leg.PawY - (way < 0 ? lift : 0),
            leg.PawX + stride * way, leg.PawY, leg.PawX, leg.PawY - (way > 0 ? lift : 0),
        ];
        return new(Standing, seconds)
        {
            Near = Steps(Standing.Near, 1), Far = Steps(Standing.Far, -1), NearFoot = Steps(Standing.NearLeg, -1),
            FarFoot = Steps(Standing.FarLeg, 1),
        };
    }

    private static Thing Rising(Piece piece, Bone bone, params float[] fromTo) => new(piece, bone, fromTo)
    {
        Copies = 3, Depth = Depth.InFront,
    };
}
