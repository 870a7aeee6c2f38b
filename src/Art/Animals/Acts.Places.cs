/*
 * Builds the looping acts for the poses tied to furniture or to a spot outdoors, as tables of
 * keyframes. Of asks OnFurniture first and InTheWild after it, once its earlier lookups have found
 * nothing; both answer null for a pose they don't list, which passes the search on or, after the
 * last one, makes Of throw. Each match builds a fresh Act, directly or by changing the result of a
 * helper through a with expression. Of then adapts that act to breed, costumes, prop and mood, so
 * the values here are a starting point, and the first entry of Things is the one a prop replaces.
 */
using static Art.Posture;

namespace Art;

/// <summary>The acts that belong to one piece of furniture or one spot in the wild.</summary>
internal static partial class Acts
{
    /// <summary>
    /// Six keys, to match the six keys of the flight that Thrown builds, so mouth and throw stay in
    /// step. In a loop of 2.6 seconds a key lasts about 0.43 seconds: the mouth is open as the
    /// thing leaves the paw, open again at the third key where the thing has vanished, and smiles
    /// from the fourth key on. TossCoin and SkimStone share this one array, so writing into it
    /// would change both; a seventh entry would shift each mouth against the paws and the flight.
    /// </summary>
    private static readonly Mouth[] ThrowingMouths = [Mouth.Open, Mouth.Round, Mouth.Open, Mouth.Smile, Mouth.Smile, Mouth.Smile];

    /// <summary>
    /// Arrays in one act may differ in length, since each spreads over the loop by itself; moves
    /// that belong together need equal key counts. Pounce has nine keys in 2 seconds, about 0.22
    /// seconds apart, so its paw and shift arrays hold 18 numbers. At its fourth key, the launch at
    /// 0.67 seconds, lean 20, stretch .06, shift (-2, -12) and tail 50 coincide. A size of 0 hides
    /// a thing: the star in Selfie has its size at one key of six. Pamper's towel must stay first,
    /// because Of drops the first thing when the animal wears a hat.
    /// </summary>
    private static Act? OnFurniture(Pose pose) => pose switch
    {
        Pose.Tap => new(Lunging, 1.2f)
        {
            Far = [-51, -39, -47, -31], Near = [17, -21, 18, -23], Lean = [6], Shift = [6, 0], Tilt = [8, 13], NearFoot = [29, -6],
            FarFoot = [-3, -7], Gaze = [-1, -.3f, -1, .4f], Eyes = [Eyes.Shining], Mouth = [Mouth.Lick], ShowsPads = true,
        },
        Pose.PlayBall => Playful(1.2f) with
        {
            Shift = [0, 0, 3, -2], Far = [-58, -8, -60, -18], Mouth = [Mouth.Open], Tail = [-16, 16, -16, 16],
            Things = [new(Props.Ball, Bone.Ground, -76, -11, -78, -40) { Turn = [0, 90] }],
        },
        Pose.Reach => new(Tiptoe, 1.4f)
        {
            Far = [-38, -62, -39, -50], Near = [-11, -38, -9, -33], Shift = [-3, -3, 0, 0], Lean = [-8, -3], Tilt = [16, 10],
            NearFoot = [28, -17, 18, -6], Tail = [16, 26], Gaze = [-1, -1], Mouth = [Mouth.Round], ShowsPads = true,
        },
        Pose.Snuggle => Asleep(Curled) with
        {
            Eyes = [Eyes.Happy], Tilt = [0, 7], Things = [Hearts with { At = [64, -44, 76, -84], Rate = 2 }],
        },
        Pose.PopOut => new(Leaning, 3)
        {
            Shift = [0, -9, 0, -7, 0, 0, 0, 9, 0, 9], Near = [36, -31, 38, -26, 24, 0, 22, 2, 22, 2],
            Far = [-38, -31, -39, -26, -26, 0, -24, 2, -24, 2],
            Eyes = [Eyes.Happy, Eyes.Happy, Eyes.Open, Eyes.Open, Eyes.Open],
            Mouth = [Mouth.Open, Mouth.Open, Mouth.Smile, Mouth.Smile, Mouth.Smile],
            Ears = [-10, 0, 0, 18, 18], Tilt = [8, 4, 0, 0, 0], ShowsPads = true,
        },
        Pose.Pamper => new(Lolling, 3)
        {
            Tilt = [7, 2], Eyes = [Eyes.Shut], Mouth = [Mouth.Smile],
            Things = [new(Props.Towel, Bone.Head, -2, -30), Rising(Props.Bubble, Bone.Head, 62, 10, 74, -46)],
        },
        Pose.Lounge => new(Lolling, 6)
        {
            Lean = [17, 14], Shift = [0, 2], Tilt = [-8, -12], Near = [9, -21], Far = [-17, -29], NearFoot = [0, -4],
            FarFoot = [-32, -12, -33, -18, -32, -12, -33, -18], Tail = [-24], Eyes = [Eyes.Shut, Eyes.Wink], Mouth = [Mouth.Smile],
        },
        Pose.Knead => new(Sitting, .9f)
        {
            Near = [-4, -5, -8, -14], Far = [-24, -16, -20, -7], Lean = [-5, -2], Tilt = [3, -3], Eyes = [Eyes.Happy],
            Mouth = [Mouth.Smile],
        },
        Pose.Toast => new(Lolling, 2.4f)
        {
            Far = [-32, -46, -32, -51, -29, -36], Tilt = [2, 5, -4], Eyes = [Eyes.Happy, Eyes.Happy, Eyes.Open], Mouth = [Mouth.Open],
            Things = [new(Props.Cup, Bone.FarHand, -16, -4) { Turn = [-8, -14, 0], Size = [1.35f] }],
        },
        Pose.Pounce => new(Springing, 2)
        {
            // Stalk, wiggle, wind up, launch, fly, dive, land, look, step back
            Lean = [-17, -12, -8, 20, 6, -20, -16, -6, -6], Stretch = [0, -.04f, -.18f, .06f, .02f, 0, -.14f, 0, 0],
            Shift = [4, 9, 6, 11, 12, 12, -2, -12, -10, -32, -16, -20, -14, 7, -9, 2, -2, 5],
            Tilt = [16, 8, 4, -6, 0, 2, 6, -8, 4], Tail = [0, 34, 44, 50, 40, -8, -20, 0, 20], Wind = [0, 0, 10, 22, 16, -10, -16, 0, 0],
            Near = [-13, -5, -12, -5, -8, -5, -30, -40, -42, -46, -40, -16, -36, -5, -28, -5, -22, -10],
            Far = [-38, -8, -37, -8, -26, -8, -42, -52, -56, -58, -54, -22, -50, -8, -42, -8, -38, -8],
            NearFoot = [35, -5, 35, -5, 35, -5, 46, -5, 48, -38, 36, -42, 16, -6, 22, -5, 30, -5],
            FarFoot = [21, -8, 23, -10, 22, -8, 34, -8, 30, -36, 22, -38, 4, -8, 8, -8, 14, -11],
            Gaze = [-1, .5f],
            Eyes = [Eyes.Open, Eyes.Open, Eyes.Lidded, Eyes.Shining, Eyes.Shining, Eyes.Shining, Eyes.Shut, Eyes.Happy, Eyes.Open],
            Mouth = [Mouth.Smile, Mouth.Lick, Mouth.Smile, Mouth.Open, Mouth.Open, Mouth.Round, Mouth.Smile, Mouth.Open, Mouth.Smile],
        },
        Pose.Roll => new(Supine, 1.3f)
        {
            Lean = [-3, 7], Near = [10, -27, 9, -33], Far = [32, -29, 32, -35], NearFoot = [17, 16, 21, 10], FarFoot = [35, -3, 33, 3],
            Tail = [-14, 14], Eyes = [Eyes.Happy], Mouth = [Mouth.Open], ShowsPads = true,
        },
        Pose.Dizzy => new(Leaning, 1.6f)
        {
            Lean = [-9, 9], Tilt = [-5, 5], Eyes = [Eyes.Dizzy], Mouth = [Mouth.Lick],
            Things =
            [
                new(Props.Star, Bone.Head, -34, -52, 34, -58) { Turn = [0, 140] },
                new(Props.Star, Bone.Head, 30, -50, -30, -60) { Size = [.7f] },
            ],
        },
        Pose.Drive => new(Lolling, .9f)
        {
            Near = [-2, -29, -2, -34], Far = [-30, -34, -30, -39], Shift = [0, 0, 0, -2], Wind = [8, 16], Mouth = [Mouth.Open],
            Things = [new(Props.Reins, Bone.NearHand) { Turn = [0, -4] }, new(Props.Reins, Bone.FarHand) { Turn = [0, -4] }],
        },
        Pose.Pat => new(Huddled, .7f)
        {
            Near = [-11, -29, -8, -34], Far = [-44, -29, -45, -22], Tilt = [-7], Gaze = [-.6f, 1],
            Things = [new(Props.Snowball, Bone.Body, -28, -19) { Size = [1.3f] }],
        },
        Pose.Ride => new(Lolling, 1.4f)
        {
            Far = [-32, -52, -34, -43, -32, -52, -34, -43], Lean = [-3, 4], Wind = [6, 14], Mouth = [Mouth.Open], ShowsPads = true,
            Eyes = [Eyes.Happy],
        },
        Pose.Paint => new(Lunging, 1.6f)
        {
            Far = [-49, -35, -47, -27, -47, -33, -42, -26], Near = [12, -22], Lean = [5, 8, 6, 14], Shift = [8, 0], Tilt = [4, -3, 2, 6],
            NearFoot = [30, -6], FarFoot = [-5, -7], Gaze = [-1, 0], Mouth = [Mouth.Lick],
            Things =
            [
                new(Props.Brush, Bone.FarHand) { Turn = [24, 0, 20, 12], Size = [1.5f] },
                new(Props.Palette, Bone.NearHand, 12, 0) { Turn = [160], Size = [1.25f] },
            ],
        },
        Pose.Selfie => new(Arched, 3)
        {
            Far = [-33, -38], Near = [40, -42], Lean = [0, 2, -4], Tilt = [4, 6, 2],
            Eyes = [Eyes.Wink, Eyes.Happy, Eyes.Open], Mouth = [Mouth.Open], ShowsPads = true,
            Things =
            [
                new(Props.Camera, Bone.FarHand) { Turn = [-8] },
                new(Props.Star, Bone.FarHand, -12, -62) { Size = [1.2f, 0, 0, 0, 0, 0] },
            ],
        },
        Pose.Wash => Hugging(Props.Apple, .6f) with
        {
            Posture = Huddled, Near = [-10, -22, -10, -29], Far = [-43, -30, -43, -23], Tilt = [-7], Gaze = [-.6f, 1],
            Things =
            [
                new(Props.Apple, Bone.Body, -27, -24) { Turn = [-10, 10], Size = [1.25f] },
                Rising(Props.Bubble, Bone.Ground, -58, -22, -78, -56) with { Copies = 2 },
            ],
        },
        Pose.Swing => new(Perched, 2)
        {
            Lean = [3, -3], Tilt = [10, -6], Near = [35, -38], Far = [-37, -38], NearFoot = [-8, 1, 6, 7],
            FarFoot = [-32, -6, -20, 4], Wind = [14, -12],
            Eyes = [Eyes.Happy], Mouth = [Mouth.Open],
        },
        Pose.Soak => new(Leaning, 8)
        {
            Tilt = [7, 3, 7, 3], Head = [0, 4], Near = [33, 0], Far = [-35, 0], Eyes = [Eyes.Shut, Eyes.Shut, Eyes.Happy, Eyes.Open],
            Mouth = [Mouth.Smile], Ears = [14],
            Things = [Rising(Props.Bubble, Bone.Ground, 48, -6, 62, -66) with { Rate = 2 }],
        },
        _ => null,
    };

    /// <summary>
    /// Zero sizes time what is seen. PourTea's drops reach size 0 at the fourth of six keys, 1.8
    /// seconds into 3.6, before the pot is level at its third key, 2.4 seconds. In TossCoin the
    /// coin has size 0 at the third and fourth keys, so its jump from (-96, -60) back to (-40, -52)
    /// and its turn from 360 to 0 go unseen. Of swaps the posture of acts that use Sitting: Breeze
    /// and Sway have no far paw keys and get the breed's own for any build, while Offer and Shelter
    /// keep Sitting for long and pear builds.
    /// </summary>
    private static Act? InTheWild(Pose pose) => pose switch
    {
        Pose.Breeze => new(Sitting, 2.8f)
        {
            Tilt = [10, 7], Lean = [2, 0], Wind = [30, 16, 34, 20, 28, 6, 10, 20], IsInBreeze = true, Eyes = [Eyes.Happy],
            Things =
            [
                Rising(Props.DryLeaf, Bone.Ground, -96, -126, 76, -146) with { Copies = 2, Arch = 14, Turn = [0, 120], Depth = Depth.Behind },
            ],
        },
        Pose.FlyKite => new(Arched, 3)
        {
            Far = [-33, -46, -32, -40], Near = [36, -20, 38, -25], Lean = [5, 10], FarFoot = [-30, -13, -28, -9], Tilt = [6],
            Gaze = [-1, -1],
            Wind = [10, 18, 8, 16], Mouth = [Mouth.Open],
            Things = [new(Props.Kite, Bone.FarHand) { Turn = [-18, -12, -15, -20] }],
        },
        Pose.TossCoin => new(Tiptoe, 2.6f)
        {
            Far = [-39, -58, -39, -50, -34, -36, -32, -30, -34, -32, -33, -28], Near = [27, -22], Lean = [-9, -4, 0, 0, 4, 10],
            Tilt = [14, 10, -8, -12, -14, -18], NearFoot = [29, -19, 22, -10, 13, -5, 13, -5, 13, -5, 13, -5], Gaze = [-1, -.6f],
            Mouth = ThrowingMouths, Things = [Thrown(Props.Coin, -68, -100, -80, -122, -96, -60, -40, -52, -38, -52, -36, -46)],
        },
        Pose.SkimStone => new(Lunging, 2.6f)
        {
            Far = [-47, -32, -45, -36, -40, -28, -38, -24, -40, -28, -36, -22],
            Near = [26, -14, 26, -14, 24, -12, 20, -12, 16, -14, 14, -18],
            Lean = [-8, -2, 10, 12, 16, 24], Tilt = [12, 8, -4, -6, -10, -16],
            NearFoot = [39, -22, 35, -11, 28, -5, 28, -5, 28, -5, 28, -5],
            Gaze = [-1, 0], Eyes = [Eyes.Wink, Eyes.Open, Eyes.Happy, Eyes.Open, Eyes.Open, Eyes.Open], Mouth = ThrowingMouths,
            Things = [Thrown(Props.Stone, -78, -34, -102, -6, -140, -12, -44, -52, -42, -54, -36, -52)],
        },
        Pose.BiteJet => new(Tiptoe, .9f)
        {
            Lean = [-16, -5], Tilt = [20, 8], Shift = [-3, -7, 0, 0], Near = [28, -24, 26, -20], Far = [-35, -39], NearFoot = [30, -21, 16, -5],
            FarFoot = [2, -11, -6, -6], Eyes = [Eyes.Happy], Mouth = [Mouth.Yawn, Mouth.Smile],
            Things = [Rising(Props.Drop, Bone.Head, -54, 26, -92, 60) with { Arch = 26, Size = [1.3f] }],
        },
        Pose.ShakeDry => new(Standing, .36f)
        {
            Lean = [-5, 5], Stretch = [-.06f, .04f], Tilt = [26, -20], Wind = [-28, 28], Tail = [20, -20],
            Eyes = [Eyes.Shut], Mouth = [Mouth.Lick],
            Things =
            [
                Rising(Props.Drop, Bone.Ground, -58, -72, -102, -38) with { Arch = 26, Size = [1.5f] },
                Rising(Props.Drop, Bone.Ground, 14, -76, 72, -50) with { Arch = 34, Copies = 4, Size = [1.5f] },
            ],
        },
        Pose.Guitar => Playing(Lolling) with
        {
            Near = [12, -29, 11, -20, 12, -29, 11, -20], Far = [-37, -37, -32, -35], Eyes = [Eyes.Happy],
            Things = [new(Props.Guitar, Bone.Body, -1, -23) { Turn = [20], Size = [1.2f] }, Notes],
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
        Pose.Trumpet => Playing(Arched) with
        {
            Lean = [4, -4], Tilt = [4], Near = [29, -15], Far = [-30, -50], FarFoot = [-29, -15, -26, -8], IsAtMouth = true,
            Eyes = [Eyes.Shut], Mouth = [Mouth.Round], NodShare = .3f,
            Things = [new(Props.Trumpet, Bone.Lips, -16, 27) { Turn = [-6], Size = [1.2f] }, Notes with { At = [-92, 0, -104, -46] }],
        },
        Pose.Sing => Playing(Arched) with
        {
            IsAtMouth = true, Far = [-28, -35], Near = [41, -38, 37, -28], Lean = [2, -6], ShowsPads = true, Tilt = [4, 3],
            Eyes = [Eyes.Shut],
            Mouth = [Mouth.Yawn, Mouth.Open, Mouth.Round],
            Things = [new(Props.Microphone, Bone.FarHand) { Turn = [-4], Size = [1.3f] }, Notes],
        },
        Pose.Sway => Playing(Sitting) with { Seconds = 2.4f, Lean = [-7, 7], Tilt = [-8, 8], Eyes = [Eyes.Happy], Things = [Notes] },
        Pose.Offer => new(Sitting, 2.4f)
        {
            Far = [-41, -34, -37, -29], Lean = [-3, 1], Tilt = [16, 9], Gaze = [-1, -1], Eyes = [Eyes.Shining], Tail = [-12, 14, -12, 14],
            Things = [new(Props.Bone, Bone.FarHand, -7, -8) { Turn = [58], Size = [1.35f] }],
        },
        Pose.Sketch => new(Huddled, 3.2f)
        {
            Near = [-4, -27, -8, -23, -3, -24, -8, -28, -4, -23, -2, -26, -2, -26, -2, -26], Far = [-48, -25], Tilt = [-6, -6, -4, 13],
            Gaze = [-.4f, 1, -.4f, 1, -.4f, 1, -1, -1], Mouth = [Mouth.Lick],
            Things =
            [
                new(Props.Pad, Bone.Body, -29, -22) { Turn = [10], Size = [1.25f] },
                new(Props.Brush, Bone.NearHand) { Turn = [-14], Size = [.85f] },
            ],
        },
        Pose.PourTea => new(Lunging, 3.6f)
        {
            Far = [-51, -36, -51, -36, -45, -28], Near = [15, -20], Lean = [14, 14, 18], Shift = [4, 0], Tilt = [-12, -12, -8],
            NearFoot = [32, -8], FarFoot = [-3, -7], Gaze = [-1, .7f], Mouth = [Mouth.Smile],
            Things =
            [
                new(Props.Teapot, Bone.FarHand) { Turn = [-30, -34, 0], Size = [1.2f] },
                Rising(Props.TeaDrop, Bone.FarHand, -47, 21, -49, 42) with { Rate = 6, Size = [.7f, .7f, .7f, 0, 0, 0] },
            ],
        },
        Pose.Steal => new(Lunging, 3)
        {
            Far = [-48, -28, -48, -28, -42, -26], Near = [-33, -23], Lean = [0, 0, 12], Shift = [4, 0], Tilt = [8, 8, -6],
            NearFoot = [37, -17, 37, -17, 28, -5], Gaze = [1, 0, -1, 0, 1, 0], Ears = [14],
            Eyes = [Eyes.Open, Eyes.Lidded, Eyes.Happy], Mouth = [Mouth.Lick],
            Things = [new(Props.Cake, Bone.FarHand, -12, -12) { Size = [1.3f] }],
        },
        Pose.Fish => new(Perched, 4)
        {
            Near = [-12, -25], Far = [-30, -33], NearFoot = [3, 7, -5, 4, 3, 7, -5, 4], Gaze = [-1, .8f],
            Mouth = [Mouth.Smile],
            Things = [new(Props.Rod, Bone.FarHand, 4, 3) { Turn = [0, -1, 0, -1, 4, -2] }],
        },
        Pose.Row => new(Lolling, 2.2f)
        {
            Lean = [2, -14], Near = [6, -24, 2, -22], Far = [-11, -36, -15, -33],
            Things = [new(Props.Oar, Bone.NearHand) { Turn = [-52, -30], Size = [1.25f] }],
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
            Head = [-3, 5], Tilt = [-10, -2], Gaze = [-1, 1, .2f, 1], Near = [13, 2], Far = [-20, 2],
        },
        Pose.Crouch => Playful(.8f) with { Lean = [-2, 2], Head = [-3, 5], Tilt = [-2, -5], Tail = [-8, 16], Mouth = [Mouth.Round] },
        Pose.Shelter => new(Sitting, 4)
        {
            Far = [-38, -34], Tilt = [5, 1], Gaze = [-.4f, -.8f, 0, 0],
            Things =
            [
                new(Props.Umbrella, Bone.FarHand) { Turn = [-3, 1] },
                Rising(Props.Drop, Bone.Ground, 58, -118, 60, -20) with { Copies = 1, Rate = 3 },
            ],
        },
        Pose.ShelterFromSnow => new(Sitting, 4)
        {
            Far = [-38, -34], Tilt = [5, 1], Gaze = [-.4f, -.8f, 0, 0], Things = [new(Props.SnowyUmbrella, Bone.FarHand) { Turn = [-3, 1] }],
        },
        _ => null,
    };

    /// <summary>
    /// A base for PlayBall and Crouch, which add their own keys through with expressions. A with
    /// expression replaces an array whole, so PlayBall keeps the tilt of 4 while Crouch puts its
    /// two tilts in place of it; both keep the gaze. Of swaps Bowing for Crouching in these two
    /// poses when the breed has a nibbler's snout or no tail, and it tests the pose, not the
    /// posture: another pose built on this helper would keep Bowing for such breeds until it is
    /// added to that test.
    /// </summary>
    private static Act Playful(float seconds) => new(Bowing, seconds) { Tilt = [4], Gaze = [-1, .4f] };

    /// <summary>
    /// The base of the acts that make or follow music. IsOnBeat ties the loop to the shared beat,
    /// so lengths should stay in a simple ratio to 1.2 seconds: Sway takes 2.4, exactly two of
    /// these loops, and Dance, built elsewhere, also takes 1.2. Guitar and Drum keep the sway of 3
    /// degrees each way given here. Drum has four paw keys, 0.3 seconds apart, with the paws in
    /// opposite phase: the near one is at -38 while the far one is at -29, then they swap, so each
    /// stick strikes twice in a loop.
    /// </summary>
    private static Act Playing(Posture posture) => new(posture, 1.2f) { Lean = [-3, 3], Tilt = [-3, 3], IsOnBeat = true };

    /// <summary>The thing leaves the paw at the first key, vanishes at the third and is back at the fifth.</summary>
    private static Thing Thrown(Piece thing, params float[] flight) => new(thing, Bone.Ground, flight)
    {
        Size = [1.3f, 1.3f, 0, 0, 1.3f, 1.3f], Turn = [0, 180, 360, 0, 0, 0],
    };
}
