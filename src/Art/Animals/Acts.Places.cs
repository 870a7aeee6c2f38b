using static Art.Posture;

namespace Art;

/// <summary>The acts that belong to one piece of furniture or one spot in the wild.</summary>
internal static partial class Acts
{
    private static Act? OnFurniture(Pose pose) => pose switch
    {
        Pose.Tap => new(Upright, 1.2f)
        {
            Far = [-44, -52, -42, -42], Near = [-10, -36, -12, -42], Lean = [-7], Tilt = [3, 8], Gaze = [-1, -.3f, -1, .4f],
            Eyes = [Eyes.Shining], Mouth = [Mouth.Lick], ShowsPads = true,
        },
        Pose.PlayBall => Playful(1.2f) with
        {
            Shift = [0, 0, 3, -2], Far = [-58, -8, -60, -18], Mouth = [Mouth.Open], Tail = [-16, 16, -16, 16],
            Things = [new(Props.Ball, Bone.Ground, -76, -11, -78, -40) { Turn = [0, 90] }],
        },
        Pose.Reach => new(Upright, 1.4f)
        {
            Far = [-46, -58, -46, -46], Near = [38, -28], Shift = [-3, -4, 0, 0], Lean = [-9, -4], Stretch = [.1f, 0], Tilt = [24, 18],
            NearFoot = [30, -17, 18, -5], Gaze = [-1, -1], Mouth = [Mouth.Round], ShowsPads = true,
        },
        Pose.Snuggle => Asleep(Curled) with { Eyes = [Eyes.Happy], Tilt = [0, 7], Things = [Hearts] },
        Pose.PopOut => new(Leaning, 3)
        {
            Shift = [0, -9, 0, -7, 0, 0, 0, 9, 0, 9], Near = [43, -32, 44, -26, 24, 0, 22, 2, 22, 2],
            Far = [-44, -32, -45, -26, -26, 0, -24, 2, -24, 2],
            Eyes = [Eyes.Happy, Eyes.Happy, Eyes.Open, Eyes.Open, Eyes.Open],
            Mouth = [Mouth.Open, Mouth.Open, Mouth.Smile, Mouth.Smile, Mouth.Smile],
            Ears = [-10, 0, 0, 18, 18],
        },
        Pose.Pamper => new(Teddy, 3)
        {
            Tilt = [7, 2], Eyes = [Eyes.Shut], Mouth = [Mouth.Smile], Fidget = .2f,
            Things = [new(Props.Towel, Bone.Head, -2, -30), Rising(Props.Bubble, Bone.Head, 62, 10, 74, -46)],
        },
        Pose.Lounge => new(Reclining, 6)
        {
            Near = [15, -19], NearFoot = [26, 9, 30, 3, 26, 9, 30, 3],
            Eyes = [Eyes.Shut, Eyes.Wink], Mouth = [Mouth.Smile],
        },
        Pose.Knead => new(Sitting, .9f)
        {
            Near = [-4, -5, -8, -14], Far = [-24, -16, -20, -7], Lean = [-5, -2], Tilt = [3, -3], Eyes = [Eyes.Happy],
            Mouth = [Mouth.Smile],
        },
        Pose.Toast => new(Teddy, 2.4f)
        {
            Far = [-44, -46, -45, -50, -38, -32], Tilt = [7, 9, 0], Eyes = [Eyes.Happy, Eyes.Happy, Eyes.Open], Mouth = [Mouth.Open],
            Things = [new(Props.Cup, Bone.FarHand, -13, -4) { Turn = [-8, -14, 0], Size = [1.2f] }],
        },
        Pose.Pounce => new(Standing, 2)
        {
            // Stalk, wiggle, wind up, launch, fly, dive, land, look, step back
            Lean = [-17, -12, -8, 20, 6, -20, -16, -6, -6], Stretch = [0, -.04f, -.18f, .14f, .2f, .1f, -.14f, 0, 0],
            Shift = [4, 9, 6, 11, 12, 12, -2, -12, -10, -32, -16, -20, -14, 7, -9, 2, -2, 5],
            Tilt = [16, 8, 4, -6, 0, 2, 6, -8, 4], Tail = [0, 34, 44, 50, 40, -8, -20, 0, 20], Wind = [0, 0, 10, 22, 16, -10, -16, 0, 0],
            Near = [-28, -5, -26, -5, -12, -5, -30, -40, -54, -52, -44, -16, -36, -5, -28, -5, -22, -10],
            Far = [-44, -8, -42, -8, -26, -8, -42, -52, -62, -62, -56, -22, -50, -8, -42, -8, -38, -8],
            NearFoot = [35, -5, 35, -5, 35, -5, 46, -5, 54, -44, 40, -46, 16, -6, 22, -5, 30, -5],
            FarFoot = [21, -8, 23, -10, 22, -8, 34, -8, 44, -50, 28, -42, 4, -8, 8, -8, 14, -11],
            Gaze = [-1, .5f], Fidget = .2f,
            Eyes = [Eyes.Open, Eyes.Open, Eyes.Lidded, Eyes.Shining, Eyes.Shining, Eyes.Shining, Eyes.Shut, Eyes.Happy, Eyes.Open],
            Mouth = [Mouth.Smile, Mouth.Lick, Mouth.Smile, Mouth.Open, Mouth.Open, Mouth.Round, Mouth.Smile, Mouth.Open, Mouth.Smile],
        },
        Pose.Roll => new(Supine, 1.3f)
        {
            Lean = [-6, 6], Near = [38, -30, 34, -20], Far = [-3, -24, -9, -21], NearFoot = [36, 2, 28, 13], FarFoot = [6, 21, -3, 19],
            Tail = [-14, 14], Eyes = [Eyes.Happy], Mouth = [Mouth.Open], ShowsPads = true,
        },
        Pose.Dizzy => new(Leaning, 1.6f)
        {
            Lean = [-9, 9], Tilt = [-5, 5], Eyes = [Eyes.Dizzy], Mouth = [Mouth.Lick], Fidget = 0,
            Things =
            [
                new(Props.Star, Bone.Head, -34, -52, 34, -58) { Turn = [0, 140] },
                new(Props.Star, Bone.Head, 30, -50, -30, -60) { Size = [.7f] },
            ],
        },
        Pose.Drive => new(Teddy, .9f)
        {
            Near = [-9, -30, -9, -35], Far = [-36, -33, -36, -38], Shift = [0, 0, 0, -2], Wind = [8, 16], Mouth = [Mouth.Open],
            Things = [new(Props.Reins, Bone.NearHand) { Turn = [0, -4] }, new(Props.Reins, Bone.FarHand) { Turn = [0, -4] }],
        },
        Pose.Pat => new(Teddy, .7f)
        {
            Near = [-2, -24, 0, -30], Far = [-39, -33, -39, -26], Tilt = [-6], Gaze = [-.6f, 1],
            Things = [new(Props.Snowball, Bone.Body, -22, -24)],
        },
        Pose.Ride => new(Teddy, 1.4f)
        {
            Far = [-43, -52, -45, -42, -43, -52, -45, -42], Lean = [-3, 4], Wind = [6, 14], Mouth = [Mouth.Open], ShowsPads = true,
            Eyes = [Eyes.Happy],
        },
        Pose.Paint => new(Upright, 1.6f)
        {
            Far = [-42, -50, -43, -38, -40, -48, -36, -34], Near = [30, -26], Lean = [-7, -3, -6, 4], Tilt = [2, -3, 2, 9], Gaze = [-1, 0],
            Mouth = [Mouth.Lick],
            Things =
            [
                new(Props.Brush, Bone.FarHand) { Turn = [35, 5, 30, 20], Size = [1.4f] },
                new(Props.Palette, Bone.NearHand, 8, -2) { Turn = [160], Size = [1.15f] },
            ],
        },
        Pose.Selfie => new(Upright, 3)
        {
            Far = [-42, -38], Near = [40, -50], Lean = [7, 9, 2], FarFoot = [-22, -11], Tilt = [4, 6, 2],
            Eyes = [Eyes.Wink, Eyes.Happy, Eyes.Open], Mouth = [Mouth.Open], ShowsPads = true,
            Things =
            [
                new(Props.Camera, Bone.FarHand) { Turn = [-8] },
                new(Props.Star, Bone.FarHand, -12, -62) { Size = [1.2f, 0, 0, 0, 0, 0] },
            ],
        },
        Pose.Wash => Hugging(Props.Apple, .6f) with
        {
            Near = [-3, -23, -3, -30], Far = [-37, -31, -37, -24], Tilt = [-7], Gaze = [-.6f, 1],
            Things =
            [
                new(Props.Apple, Bone.Body, -21, -27) { Turn = [-10, 10] },
                Rising(Props.Bubble, Bone.Ground, -40, -34, -60, -66) with { Copies = 2 },
            ],
        },
        Pose.Swing => new(Perched, 2)
        {
            Lean = [9, -7], Near = [37, -42], Far = [-39, -42], NearFoot = [-8, 1, 6, 7], FarFoot = [-32, -6, -20, 4], Wind = [14, -12],
            Eyes = [Eyes.Happy], Mouth = [Mouth.Open],
        },
        Pose.Soak => new(Leaning, 4)
        {
            Tilt = [7, 3], Head = [0, 4], Near = [33, 0], Far = [-35, 0], Eyes = [Eyes.Shut], Mouth = [Mouth.Smile],
            Ears = [14], Fidget = .2f,
            Things = [Rising(Props.Bubble, Bone.Ground, 48, -6, 62, -66)],
        },
        _ => null,
    };

    private static Act? InTheWild(Pose pose) => pose switch
    {
        Pose.Breeze => new(Sitting, 2.8f)
        {
            Tilt = [10, 7], Lean = [2, 0], Wind = [30, 16, 34, 20, 28, 6, 10, 20], Eyes = [Eyes.Happy], Fidget = .3f,
            Things =
            [
                Rising(Props.Petal, Bone.Ground, -86, -100, 76, -128) with { Copies = 2, Arch = 14, Turn = [0, 120], Depth = Depth.Behind },
            ],
        },
        Pose.FlyKite => new(Upright, 3)
        {
            Far = [-50, -36, -48, -31], Near = [38, -30], Lean = [10, 14], FarFoot = [-24, -9],
            Tilt = [6], Gaze = [-1, -1], Wind = [10, 18, 8, 16],
            Mouth = [Mouth.Open], Fidget = .3f,
            Things = [new(Props.Kite, Bone.FarHand) { Turn = [-12, -2, -9, -18] }],
        },
        Pose.TossCoin => Throwing(Props.Coin, [-74, -82, -80, -116, -96, -60, -46, -48, -44, -48, -42, -44]),
        Pose.SkimStone => Throwing(Props.Stone, [-76, -52, -102, -6, -140, -12, -46, -46, -44, -46, -42, -44]),
        Pose.BiteJet => new(Upright, .9f)
        {
            Lean = [-15, -5], Tilt = [28, 14], Shift = [-3, -5, 0, 0], Near = [38, -30], Far = [-40, -30], Eyes = [Eyes.Happy],
            NearFoot = [31, -17, 16, -5],
            Mouth = [Mouth.Yawn, Mouth.Smile], Things = [Rising(Props.Drop, Bone.Head, -50, 26, -84, 50) with { Arch = 22 }],
        },
        Pose.ShakeDry => new(Standing, .36f)
        {
            Lean = [-5, 5], Stretch = [-.06f, .04f], Tilt = [26, -20], Wind = [-28, 28], Tail = [20, -20],
            Eyes = [Eyes.Shut], Mouth = [Mouth.Lick], Fidget = 0,
            Things =
            [
                Rising(Props.Drop, Bone.Ground, -62, -70, -92, -64) with { Arch = 14, Copies = 2 },
                Rising(Props.Drop, Bone.Ground, 8, -66, 30, -104) with { Arch = 6 },
            ],
        },
        Pose.Guitar => Playing(Teddy) with
        {
            Near = [9, -30, 8, -21, 9, -30, 8, -21], Far = [-41, -32, -36, -31], Eyes = [Eyes.Happy],
            Things = [new(Props.Guitar, Bone.Body, -5, -23) { Turn = [14], Size = [1.1f] }, Notes],
        },
        Pose.Drum => Playing(Teddy) with
        {
            Near = [9, -38, 6, -27, 9, -38, 6, -27], Far = [-36, -29, -38, -42, -36, -29, -38, -42], Mouth = [Mouth.Open],
            Things =
            [
                new(Props.Drum, Bone.Ground, -16, -6),
                new(Props.Stick, Bone.NearHand) { Turn = [20, -22, 20, -22] },
                new(Props.Stick, Bone.FarHand) { Turn = [208, 160, 208, 160] },
            ],
        },
        Pose.Trumpet => Playing(Upright) with
        {
            Lean = [9, 0], Tilt = [1], Near = [36, -27], Far = [-37, -49], FarFoot = [-22, -12, -18, -7], IsAtMouth = true,
            Eyes = [Eyes.Shut], Mouth = [Mouth.Round], Fidget = 0,
            Things = [new(Props.Trumpet, Bone.Lips, -16, 27) { Turn = [-6], Size = [1.2f] }, Notes with { At = [-92, 0, -104, -46] }],
        },
        Pose.Sing => Playing(Upright) with
        {
            IsAtMouth = true, Far = [-33, -32], Near = [43, -48, 41, -34], Lean = [9, -2], Tilt = [4, 3], Eyes = [Eyes.Shut],
            Mouth = [Mouth.Yawn, Mouth.Open, Mouth.Round],
            Things = [new(Props.Microphone, Bone.FarHand) { Turn = [-4], Size = [1.3f] }, Notes],
        },
        Pose.Sway => Playing(Teddy) with { Seconds = 2.4f, Lean = [-7, 7], Tilt = [-6, 6], Eyes = [Eyes.Happy], Things = [Notes] },
        Pose.Offer => new(Upright, 2.4f)
        {
            Near = [36, -26], Far = [-48, -36, -41, -32], Lean = [-5, 0], Tilt = [12, 6], Gaze = [-1, -1], Eyes = [Eyes.Shining],
            Things = [new(Props.Bone, Bone.FarHand, -4, -11) { Turn = [62], Size = [1.35f] }],
        },
        Pose.Sketch => new(Teddy, 3.2f)
        {
            Near = [8, -29, 4, -25, 9, -26, 4, -30, 8, -25, 10, -28, 10, -28, 10, -28], Far = [-41, -25], Tilt = [-8, -8, -6, 9],
            Gaze = [-.4f, 1, -.4f, 1, -.4f, 1, -1, -1], Mouth = [Mouth.Lick], Fidget = .2f,
            Things =
            [
                new(Props.Pad, Bone.Body, -21, -25) { Turn = [-10], Size = [1.15f] },
                new(Props.Brush, Bone.NearHand) { Turn = [-14], Size = [.75f] },
            ],
        },
        Pose.PourTea => new(Upright, 3.6f)
        {
            Far = [-38, -42, -38, -42, -36, -32], Near = [-4, -32], Tilt = [-7, -7, 2], Gaze = [-1, .7f], Mouth = [Mouth.Smile],
            Things =
            [
                new(Props.Teapot, Bone.FarHand) { Turn = [-30, -34, 0], Size = [1.2f] },
                Rising(Props.Drop, Bone.FarHand, -47, 21, -49, 42) with { Rate = 6, Size = [.7f, .7f, .7f, 0, 0, 0] },
            ],
        },
        Pose.Steal => new(Upright, 3)
        {
            Far = [-43, -38, -43, -38, -30, -36], Near = [34, -30], Lean = [-14, -14, 0], Tilt = [10, 10, 0],
            NearFoot = [31, -18, 31, -18, 14, -5], Gaze = [1, 0, -1, 0, 1, 0], Ears = [14],
            Eyes = [Eyes.Open, Eyes.Lidded, Eyes.Happy], Mouth = [Mouth.Lick], Things = [new(Props.Cake, Bone.FarHand, -6, -11)],
        },
        Pose.Fish => new(Perched, 4)
        {
            Near = [-12, -25], Far = [-30, -33], NearFoot = [3, 7, -5, 4, 3, 7, -5, 4], Gaze = [-1, .8f],
            Mouth = [Mouth.Smile], Fidget = .5f,
            Things = [new(Props.Rod, Bone.FarHand, 4, 3) { Turn = [0, -1, 0, -1, 4, -2] }],
        },
        Pose.Row => new(Teddy, 2.2f)
        {
            Lean = [-8, 8], Near = [0, -26, 14, -22], Far = [-24, -24, -14, -22],
            Things = [new(Props.Oar, Bone.NearHand) { Turn = [-20, -50] }],
        },
        Pose.Paddle => new(Leaning, .8f)
        {
            Shift = [0, 0, 0, 3], Lean = [-5], Tilt = [9], Near = [-2, -10, 4, -2], Far = [-34, -2, -40, -12], Mouth = [Mouth.Open],
            Things =
            [
                Waterline with { Depth = Depth.InFront },
                Rising(Props.Drop, Bone.Ground, -42, -4, -66, -2) with { Arch = 20, Copies = 2 },
            ],
        },
        Pose.Watch => new(Leaning, 5)
        {
            Head = [-3, 5], Tilt = [-10, -2], Gaze = [-1, 1, .2f, 1], Near = [13, 2], Far = [-20, 2], Fidget = .4f,
        },
        Pose.Crouch => Playful(.8f) with { Lean = [-2, 2], Head = [-3, 5], Tilt = [-2, -5], Tail = [-8, 16], Mouth = [Mouth.Round] },
        Pose.Shelter => new(Teddy, 4)
        {
            Far = [-38, -34], Tilt = [5, 1], Gaze = [-.4f, -.8f, 0, 0], Fidget = .4f,
            Things =
            [
                new(Props.Umbrella, Bone.FarHand) { Turn = [-3, 1] },
                Rising(Props.Drop, Bone.Ground, 58, -118, 60, -20) with { Copies = 1, Rate = 3 },
            ],
        },
        _ => null,
    };

    private static Act Playful(float seconds) => new(Bowing, seconds) { Tilt = [4], Gaze = [-1, .4f], Fidget = .4f };

    private static Act Playing(Posture posture) => new(posture, 1.2f) { Lean = [-3, 3], Tilt = [-3, 3], IsOnBeat = true, Fidget = .3f };

    /// <summary>The thing leaves the paw at the first key, vanishes at the third and is back at the fifth.</summary>
    private static Act Throwing(Piece thing, float[] flight) => new(Upright, 2.6f)
    {
        Far = [-43, -52, -42, -46, -38, -32, -36, -28, -38, -30, -38, -26], Lean = [-13, -6, 0, 0, 4, 12], Tilt = [18, 14, 2, 0, 0, -4],
        Near = [38, -32, 34, -26, 20, -20, 20, -20, 16, -22, 8, -26], NearFoot = [32, -19, 24, -10, 14, -5, 14, -5, 14, -5, 14, -5],
        Gaze = [-1, -.4f], Mouth = [Mouth.Open, Mouth.Round, Mouth.Open, Mouth.Smile, Mouth.Smile, Mouth.Smile],
        Things = [new(thing, Bone.Ground, flight) { Size = [1.3f, 1.3f, 0, 0, 1.3f, 1.3f], Turn = [0, 180, 360, 0, 0, 0] }],
    };
}
