/*
 * Turns a pose into the act that gets drawn, fitted to breed, costumes, prop and mood. Of is the
 * way in: it takes the first act that the five lookups yield, then fits posture, manner, prop,
 * window behaviour and mood, in that order. The prop must come before the mood, because Holding
 * treats the first thing as the prop and InMood appends things: a heart added to an act without
 * things would otherwise be swapped for the prop. Steps return copies made by with expressions,
 * but arrays and the static things are shared between acts, so their contents must not be written
 * to.
 */
using static Art.Posture;

namespace Art;

/// <summary>The act of each pose, and what props and moods change in it.</summary>
internal static partial class Acts
{
    /// <summary>
    /// Two copies instead of the three Rising gives. They climb 40 units, from -60 to -100, since y
    /// shrinks upwards. Asleep puts this into its acts; Hammock keeps all but the path, which it
    /// starts higher.
    /// </summary>
    private static readonly Thing Snores = Rising(Props.Snore, Bone.Ground, 20, -60, 28, -100) with { Copies = 2, Rate = 2 };
    /// <summary>
    /// Guitar and Sing list it after the instrument, so a prop leaves it alone. In Dance and Sway
    /// it is the first thing, so Holding swaps it for a prop or drops it for Prop.None.
    /// </summary>
    private static readonly Thing Notes = Rising(Props.Note, Bone.Head, -66, 4, -84, -50) with { Copies = 2, Turn = [-14, 14] };
    /// <summary>
    /// Serves both Snuggle, which gives it another path and rate, and the loving mood, which
    /// appends it unchanged. A snuggling animal in love therefore shows two streams of hearts.
    /// </summary>
    private static readonly Thing Hearts = Rising(Props.Heart, Bone.Head, 52, -22, 66, -66) with { Copies = 2, Size = [.9f] };
    /// <summary>
    /// Two size keys make the water swell by 6 percent and shrink again in each loop. It isn't
    /// built by Rising, so Paddle has to ask for the front depth itself.
    /// </summary>
    private static readonly Thing Waterline = new(Props.Water, Bone.Shadow) { Size = [1, 1.06f] };

    /// <summary>
    /// Costumes may be an empty list but not null, since the hat test goes through it for every
    /// pose that has an act. A pose without an act throws.
    /// </summary>
    public static Act Of(Breed breed, Pose pose, Prop prop, Mood mood, IReadOnlyList<Costume> costumes)
    {
        // The first lookup that knows the pose wins and later ones don't run, so a pose listed
        // twice would use the earlier entry. A new pose needs an entry in one of the five, or it
        // ends in the exception.
        var act = Resting(pose) ?? Everyday(pose) ?? WithProp(pose) ?? OnFurniture(pose) ?? InTheWild(pose)
            ?? throw new ArgumentOutOfRangeException(nameof(pose), pose, "The pose has no act.");
        // The first matching branch wins. A costume on the belly comes first because Sit and Proud
        // both use Sitting and would otherwise fall to the third branch. That one gives the
        // breed's own sitting posture, except to long and pear builds whose act moves the far paw:
        // in Bat they keep Sitting, in Sway they don't.
        if (pose is Pose.Sit or Pose.Proud && costumes.Any(costume => costume.IsOnBelly))
            act = act with { Posture = Teddy with { Near = Presenting.Near, ArmLength = 0 }, Near = [29, -24], Far = [-28, -25] };
        else if (pose == Pose.Sit && (breed.Snout == Snout.Nibbler || breed.Tail == Tail.None))
            act = act with { Posture = Teddy, Near = [3, -28], Far = [-17, -27] };
        else if (act.Posture == Sitting && (breed.Build is not (Build.Long or Build.Pear) || act.Far.Length == 0))
            act = act with { Posture = SittingOf(breed) };
        else if (pose is Pose.Crouch or Pose.PlayBall && (breed.Snout == Snout.Nibbler || breed.Tail == Tail.None))
            act = act with { Posture = Crouching };
        // Has to follow the choice of posture above, as it reads GrowsWithLegs from the posture
        // the breed ended up with, and a demure breed changes that same posture further.
        if (pose == Pose.Sit && act.Posture.GrowsWithLegs)
            act = InManner(act, breed.Manner);
        // One non-null piece in any costume is enough, so a costume with nothing but an ear piece
        // counts as a hat too.
        var hasHat = costumes.Any(costume => (costume.Hat ?? costume.Cap ?? costume.Hood ?? costume.NearEar ?? costume.FarEar) != null);
        // Under a hat the towel, the first thing in Pamper, is taken away whatever prop was asked
        // for; the bubbles behind it in the list stay.
        act = Holding(act, pose == Pose.Pamper && hasHat ? Prop.None : prop);
        // The window step sets body and tempo, the mood step the face. The window goes first
        // because InMood reads Seconds: a happy animal there gets 1.8, above the limit of 1.5, and
        // so opens its eyes between smiles.
        return InMood(pose is Pose.Window or Pose.WindowReaching ? AtTheWindow(act, mood) : act, mood);
    }

    /// <summary>
    /// Replaces the tilt of 3 degrees each way that Sit starts with. A mood applied later may
    /// overwrite the eyes set here but leaves the tilt, so a haughty breed still holds its head its
    /// own way when angry.
    /// </summary>
    private static Act InManner(Act act, Manner manner) => manner switch
    {
        Manner.Curious => act with { Tilt = [13, 10, -3, 9] },
        Manner.Beckoning => act with { Far = [-36, -42, -35, -36, -36, -42, -30, -28], Tilt = [8, 3], ShowsPads = true },
        Manner.Demure => act with { Posture = act.Posture with { WrapsTail = true, Tail = (28, -17, -4) }, Tilt = [-8, -3] },
        Manner.Content => act with { Eyes = [Eyes.Happy, Eyes.Open, Eyes.Open], Tilt = [-7, 4] },
        Manner.Haughty => act with { Eyes = [Eyes.Shut, Eyes.Open, Eyes.Open], Tilt = [9, 4] },
        _ => act,
    };

    /// <summary>
    /// An act without things stays as it is, so a prop given to Sit has no effect. Otherwise the
    /// new piece takes over the bone, offset, turn and size of the first thing: in Read it sits at
    /// (-24, -6) from the near paw at size 1.08, like the book. Props.Of must yield a piece for
    /// each value but Usual and None.
    /// </summary>
    private static Act Holding(Act act, Prop prop) => (prop, act.Things) switch
    {
        (Prop.Usual, _) or (_, []) => act,
        (Prop.None, [_, .. var rest]) => act with { Things = rest },
        (_, [var held, .. var rest]) => act with { Things = [held with { Piece = Props.Of(prop)! }, .. rest] },
    };

    /// <summary>
    /// Overwrites the act's own face. Happy keeps one eye key in loops under 1.5 seconds: in Run,
    /// at .5 seconds, three keys would switch the eyes about every 0.17 seconds. Extra things go to
    /// the end, which keeps the prop first. Moods without a case leave the act alone.
    /// </summary>
    private static Act InMood(Act act, Mood mood) => mood switch
    {
        Mood.Happy when act.Seconds < 1.5f => act with { Eyes = [Eyes.Happy], Mouth = [Mouth.Open] },
        Mood.Happy => act with { Eyes = [Eyes.Happy, Eyes.Open, Eyes.Open], Mouth = [Mouth.Open] },
        Mood.Eager => act with { Eyes = [Eyes.Shining], Mouth = [Mouth.Open, Mouth.Open, Mouth.Lick], Ears = [-8] },
        Mood.Love => act with { Eyes = [Eyes.Hearts], Mouth = [Mouth.Open], Things = [.. act.Things, Hearts] },
        Mood.Impatient => act with { Eyes = [Eyes.Lidded], Mouth = [Mouth.Flat], Ears = [10] },
        Mood.Upset => act with { Eyes = [Eyes.Sad], Mouth = [Mouth.Frown], Ears = [30] },
        Mood.Angry => act with
        {
            Eyes = [Eyes.Angry], Mouth = [Mouth.Frown], Ears = [20],
            Things = [.. act.Things, new(Props.Anger, Bone.Head, 26, -22) { Size = [1.1f, .8f, 1.1f, .8f], Depth = Depth.InFront }],
        },
        Mood.Shocked => act with
        {
            Eyes = [Eyes.Wide], Mouth = [Mouth.Round], Ears = [-14],
            Things = [.. act.Things, new(Props.Drop, Bone.Head, 38, -16, 39, -10) { Size = [1.4f], Depth = Depth.InFront }],
        },
        _ => act,
    };

    /// <summary>
    /// The first case keeps WindowReaching the same in every mood, so the paw stays where it can
    /// take the cone. Elsewhere repeated keys set the tempo: Eager lifts the body at the first and
    /// third of four keys in 1.2 seconds, which makes a hop every 0.6 seconds.
    /// </summary>
    private static Act AtTheWindow(Act act, Mood mood) => mood switch
    {
        _ when act.TakesCone => act,
        Mood.Happy => act with
        {
            Posture = WithPawUp, Seconds = 1.8f, Lean = [-2, 2], Tilt = [-4, 4], Near = [44, -39, 51, -35, 44, -39, 51, -35],
            ShowsPads = true,
        },
        Mood.Eager => act with { Seconds = 1.2f, Shift = [0, -3, 0, 0, 0, -3, 0, 0], Near = [13, 0], Far = [-13, 0] },
        Mood.Love => act with { Posture = OnBothElbows, Tilt = [-5, 5], Head = [0, 3] },
        Mood.Impatient => act with
        {
            Posture = OnOneElbow, Seconds = .5f, Tilt = [8], Head = [2, 3], Far = [-17, 1, -17, -2], NodShare = .3f,
        },
        Mood.Upset => act with { Head = [0, 5], Tilt = [-4, -2], Near = [13, 0], Far = [-13, 0] },
        Mood.Angry => act with { Seconds = .6f, Head = [0, 5], Near = [22, 1, 22, -3], Far = [-22, 0], Tilt = [-5, 1] },
        Mood.Shocked => act with { Posture = WithPawsUp, Shift = [0, -4], ShowsPads = true },
        _ => act,
    };

    /// <summary>
    /// Sleeping acts share a clock of eight keys in 7.2 seconds, 0.9 apart. Curl moves its head and
    /// tilt from the fifth key on, at 3.6 seconds, just when the tail beat from Asleep begins;
    /// another number of keys would pull the dream apart.
    /// </summary>
    private static Act? Resting(Pose pose) => pose switch
    {
        Pose.Sit => new(Sitting, 5) { Tilt = [-3, 3] },
        Pose.Stand => new(Standing),
        Pose.Beg => new(Upright, 1.4f) { Near = [-5, -31, -5, -27], Far = [-33, -33, -33, -37], Tilt = [10], Lean = [-2, 2] },
        Pose.Sleep => Asleep(Lying) with { Head = [-2, 9], Tilt = [-9], Tail = [34, 34, 34, 34, 2, 34, 8, 34] },
        Pose.Curl => Asleep(Curled) with { Tilt = [0, 0, 0, 0, -9, 2, -7, 0], Head = [0, 0, 0, 0, 0, 0, 0, 0, -1, -4, 0, 0, 0, -3, 0, 0] },
        Pose.Sun => new(Supine, 3) { NearFoot = [17, 16, 23, 8], FarFoot = [35, -3, 42, -7], Eyes = [Eyes.Happy], NodShare = .3f },
        Pose.Hammock => Asleep(Slung) with { Lean = [-2, 2, -2, 2], Things = [Snores with { At = [20, -74, 38, -106] }] },
        Pose.Lean => new(Leaning, 4) { Tilt = [-4, 4] },
        Pose.Peek => new(Peeking, 4) { Tilt = [-4, 4] },
        Pose.Window => new(AtWindow),
        Pose.WindowReaching => new(WithPawUp) { TakesCone = true, ShowsPads = true },
        Pose.Chair => new(Perched, 1.6f) { NearFoot = [3, 7, -5, 4], FarFoot = [-29, -2, -23, 3] },
        Pose.Back => new(Behind, 5)
        {
            Tilt = [-10, -4, -8, 5], Lean = [-2, 1], Gaze = [-.7f, -.8f, .8f, 0], Tail = [-8, 4, -8, 4],
            Things = [new(Props.Butterfly, Bone.Ground, -66, -108, -58, -120, -70, -116) { Turn = [-16, 10, -4], Depth = Depth.InFront }],
        },
        Pose.Loaf => new(Loafing, 8) { Eyes = [Eyes.Happy, Eyes.Open, Eyes.Shut], Mouth = [Mouth.Smile], Tilt = [-4, 3] },
        Pose.Lie => new(Lying, 1.5f) { Head = [0, -8], Tilt = [8], Gaze = [-.5f, -.5f], Tail = [-16, 10] },
        Pose.Sprawl => Asleep(Sprawling) with
        {
            Head = [-3, 11], Tilt = [6], Near = [-24, -2], Far = [-62, -6], Tail = [0, 0, 0, 0, 30, 4, 30, 0],
            Mouth = [Mouth.Round, Mouth.Smile, Mouth.Round, Mouth.Smile],
        },
        _ => null,
    };

    /// <summary>
    /// Tracks are timed against each other. Walk raises the body by 3 at its second and fourth
    /// keys, when the legs from Gait pass their resting places. In Chat the speech sign reaches
    /// size 0 at 1.5 seconds, just after the last open mouth at 1.33.
    /// </summary>
    private static Act? Everyday(Pose pose) => pose switch
    {
        Pose.Walk => Gait(.8f, stride: 12, lift: 12) with
        {
            Shift = [0, 1, 0, -3, 0, 1, 0, -3], Lean = [3, 0, -3, 0], Head = [0, -1, -1, 3, 0, -1, -1, 3], Tilt = [7, 2, -1, 3],
            Ears = [-6, 12, -6, 12], Tail = [-16, 0, 20, 0], Wind = [-8, 8, -8, 8],
        },
        Pose.Run => new(Standing, .5f)
        {
            Near = [-42, -22, -42, -14, -16, -5, 9, -12, -22, -20], Far = [-54, -32, -54, -22, -30, -5, 0, -17, -34, -28],
            NearFoot = [62, -22, 62, -28, 46, -26, -3, -6, 36, -5], FarFoot = [50, -32, 52, -34, 36, -30, -14, -10, 24, -7],
            Shift = [0, -9, 0, -5, 0, -3, 0, -11, 0, -9], Lean = [6, -2, -8, -3, 9], Stretch = [.12f, .1f, .02f, -.12f, .03f],
            Wind = [30, 26, 16, 22, 28], Tail = [36, 24, 10, 14, 28], Mouth = [Mouth.Open],
        },
        Pose.Groom => new(Hunched, 2.6f)
        {
            Far = [-34, -37, -35, -44, -34, -37, -35, -44, -44, -62, -41, -52], Tilt = [-12, -6, -12, -6, -22, -16], IsAtMouth = true,
            Head = [0, 0, 1, -2, 0, 0, 1, -2, -2, 4, -1, 2], Ears = [12], Tail = [-8, 8], Eyes = [Eyes.Shut], ShowsPads = true,
            Mouth = [Mouth.Lick, Mouth.Smile, Mouth.Lick, Mouth.Smile, Mouth.Smile, Mouth.Smile], NodShare = .3f,
        },
        Pose.Stretch => new(Bowing, 5)
        {
            Stretch = [.08f, .12f, -.04f, -.04f], Shift = [2, 0, 5, 0, 0, -3, 0, -3], Lean = [-1, -3, 5, 5], Tilt = [20, 25, -2, 0],
            Near = [-46, -4], Far = [-64, -8], Ears = [20, 26, 0, 0], Tail = [-6, -16, 20, 10],
            Eyes = [Eyes.Shut, Eyes.Shut, Eyes.Open, Eyes.Open], Mouth = [Mouth.Yawn, Mouth.Smile, Mouth.Smile, Mouth.Smile],
        },
        Pose.Scratch => new(Scratching, .32f)
        {
            NearFoot = [22, -58, 31, -48], Tilt = [20, 24], Lean = [-1, 1], Eyes = [Eyes.Happy], Mouth = [Mouth.Lick],
            Ears = [4, 16], Tail = [-6, 6], NodShare = .3f,
            Things = [new(Props.Itch, Bone.Ground, 42, -72) { Size = [1.1f, .8f], Turn = [-20], Depth = Depth.InFront }],
        },
        Pose.Yawn => new(Lolling, 6)
        {
            Far = [-31, -50, -32, -53, -22, -30, -22, -30, -22, -30], Near = [10, -21], Lean = [4, 6, -6, -8, -4],
            Tilt = [6, 8, -2, -5, 0], Ears = [18, 22, 0, 0, 0], Eyes = [Eyes.Shut, Eyes.Shut, Eyes.Lidded, Eyes.Open, Eyes.Open],
            Mouth = [Mouth.Yawn, Mouth.Yawn, Mouth.Smile, Mouth.Smile, Mouth.Smile], ShowsPads = true,
        },
        Pose.Sniff => Nosing(2.4f) with
        {
            Head = [-3, 4, -6, 6, -3, 4, 0, 6, -2, 4, 3, -8], Mouth = [Mouth.Smile],
        },
        Pose.Dig => Nosing(.4f) with
        {
            Lean = [-5, -3], Head = [2, -9], Tilt = [2], Near = [-30, -7, 4, -8], Far = [-14, -7, -44, -10], Mouth = [Mouth.Open],
            NearFoot = [42, -5], Tail = [-10, 10],
            Things =
            [
                new(Props.Mound, Bone.Shadow, -42, 1) { Size = [1.2f] },
                Rising(Props.Crumb, Bone.Ground, 10, -8, 80, -10) with { Copies = 6, Arch = 38, Size = [1.3f], Depth = Depth.Behind },
            ],
        },
        Pose.Bat => new(Sitting, 1.6f)
        {
            Far = [-44, -36, -42, -20, -36, -28, -42, -44], Lean = [-7, -10, -4, 0], Tilt = [-8], Gaze = [-1, .8f], ShowsPads = true,
            Things =
            [
                new(Props.Yarn, Bone.Ground, -52, -12, -52, -12, -64, -12, -57, -12) { Turn = [0, 0, -55, -22], Depth = Depth.UnderHead },
            ],
        },
        Pose.Chat => new(Sitting, 3)
        {
            Far = [-39, -39, -38, -31, -39, -41, -32, -24, -32, -24, -32, -24], Tilt = [9, -2, 5, -6, -2, -6], Gaze = [-1, 0],
            Mouth = [Mouth.Open, Mouth.Smile, Mouth.Open, Mouth.Round, Mouth.Open, Mouth.Smile, Mouth.Smile, Mouth.Smile, Mouth.Smile],
            Eyes = [Eyes.Open, Eyes.Open, Eyes.Happy],
            Things = [new(Props.Talk, Bone.Ground, -14, -154) { Size = [1.7f, 1.7f, 1.7f, 0, 0, 0], Depth = Depth.InFront }],
        },
        Pose.Wave => new(Arched, .7f)
        {
            Far = [-35, -53, -37, -43], Near = [25, -15], Tilt = [3], Lean = [-2, -5], Mouth = [Mouth.Open], ShowsPads = true,
        },
        Pose.Cheer => HandsUp(.6f) with
        {
            Shift = [0, -9, 0, 3], Stretch = [.07f, -.07f], NearFoot = [24, -15, 14, -5], FarFoot = [-24, -21, -14, -7], Tilt = [9, 0],
            Ears = [10, -8], Eyes = [Eyes.Happy],
        },
        Pose.Dance => HandsUp(1.2f) with
        {
            Lean = [-17, 0, 17, 0], Shift = [-5, -4, 0, 3, 5, -4, 0, 3], Stretch = [.06f, -.08f, .06f, -.08f], Tilt = [2, -7, -2, 7],
            Near = [41, -51, 37, -29], Far = [-37, -30, -42, -52], NearFoot = [30, -17, 14, -5, 12, -5, 14, -5],
            FarFoot = [-13, -7, -14, -7, -30, -19, -14, -7], Wind = [10, -14, -10, 14],
            Eyes = [Eyes.Happy], IsOnBeat = true, Things = [Notes],
        },
        Pose.Order => new(Lunging, .6f)
        {
            Near = [-18, -32], Far = [-35, -33], Lean = [7], Shift = [4, 0, 4, -3], NearFoot = [33, -16, 24, -6], FarFoot = [-7, -6],
            Tilt = [6], Eyes = [Eyes.Shining], Mouth = [Mouth.Open], Tail = [-14, 20],
        },
        Pose.Model => new(Presenting with { ArmLength = 0 }, 4)
        {
            // The paws mirror each other, 25 to either side, and drift just 1 outwards and 2 up,
            // so the animal seems to stand still yet alive.
            Near = [25, -15, 26, -17], Far = [-25, -15, -26, -17], Tilt = [4, -4], Lean = [-1, 1],
        },
        Pose.Proud => new(Sitting, 6)
        {
            Lean = [4], Tilt = [10, 10, 4], Head = [0, -3], Eyes = [Eyes.Shut, Eyes.Shut, Eyes.Wink],
            Mouth = [Mouth.Smile],
            Things = [new(Props.Star, Bone.Head, -58, -22) { Size = [1, .6f, 1, .6f, 1, .6f], Turn = [0, 40], Depth = Depth.InFront }],
        },
        _ => null,
    };

    /// <summary>
    /// The first thing in these acts is what Holding swaps, so it needs a bone and offset that suit
    /// other pieces too. Nibble has ten keys, 0.3 seconds apart; the head dips by 4 at the first,
    /// third and fifth, and five pairs of round and smiling mouths fill the same ten keys.
    /// </summary>
    private static Act? WithProp(Pose pose) => pose switch
    {
        Pose.Hold => Hugging(Props.Gift, 3) with { Tilt = [10, -3] },
        Pose.Lick => new(Huddled, 1.1f)
        {
            IsAtMouth = true, Near = [-14, -21, -15, -19], Far = [-46, -17, -47, -14], Tilt = [2, 8], Head = [-2, 2, 0, 0],
            Eyes = [Eyes.Happy],
            Mouth = [Mouth.Lick, Mouth.Smile], NodShare = .3f,
            Things = [new(Props.Cone, Bone.FarHand, -4, -1) { Turn = [4, -2], Size = [1.2f] }],
        },
        Pose.Nibble => Hugging(Props.Cookie, 3) with
        {
            // Three quick bites, then it chews with its head up.
            IsAtMouth = true, Near = [4, -29, 4, -30, 4, -29, 4, -30, 4, -29, 5, -21, 5, -20, 5, -21, 5, -20, 4, -24],
            Far = [-33, -31, -33, -32, -33, -31, -33, -32, -33, -31, -32, -23, -32, -22, -32, -23, -32, -22, -33, -26],
            Head = [0, 4, 0, 0, 0, 4, 0, 0, 0, 4, 0, -2, 0, 0, 0, -2, 0, 0, 0, 0], Tilt = [-10, -8, -10, -8, -10, 4, 7, 4, 7, 0],
            Eyes = [Eyes.Happy],
            Mouth = [.. Enumerable.Repeat((Mouth[])[Mouth.Round, Mouth.Smile], 5).SelectMany(static bite => bite)],
        },
        Pose.Drink => new(Lolling, 5)
        {
            Near = [8, -26, 8, -26, 8, -38, 8, -38], Far = [-26, -29, -26, -29, -26, -41, -26, -41], Tilt = [-9, -4, 3, 6],
            Eyes = [Eyes.Open, Eyes.Happy, Eyes.Shut, Eyes.Shut], Mouth = [Mouth.Smile], NodShare = .3f, IsAtMouth = true,
            Things = [new(Props.Cup, Bone.NearHand, -18, -3) { Turn = [0, 0, 8, 14], Size = [1.25f] }],
        },
        Pose.Read => new(Huddled, 4)
        {
            Near = [2, -19], Far = [-45, -27], Tilt = [-7, -3], Gaze = [-.8f, 1, .3f, 1, -.8f, 1, .3f, 1], Mouth = [Mouth.Smile],
            Things = [new(Props.Book, Bone.NearHand, -24, -6) { Turn = [9], Size = [1.08f] }],
        },
        Pose.Eat => Nosing(.6f) with
        {
            Head = [0, 5, 0, 1], Eyes = [Eyes.Happy], Mouth = [Mouth.Lick, Mouth.Smile], Tail = [-10, 14],
        },
        _ => null,
    };

    /// <summary>In each loop the animal dreams once: its tail beats and its ears twitch.</summary>
    private static Act Asleep(Posture posture) => new(posture, 7.2f)
    {
        Eyes = [Eyes.Shut], Mouth = [Mouth.Smile], IsAsleep = true, Things = [Snores], Tail = [0, 0, 0, 0, 28, 0, 20, 0],
        Ears = [0, 0, 0, 0, 0, 18, -4, 14],
    };

    /// <summary>
    /// Sniff and Eat keep this tilt, while Dig sets its own. It brings no things, so in Sniff and
    /// Eat a prop changes nothing.
    /// </summary>
    private static Act Nosing(float seconds) => new(Stooping, seconds) { Tilt = [-12], Gaze = [-.5f, 1] };

    /// <summary>
    /// The paws bob by 8 to 9 units. Cheer keeps that; Dance brings its own paw keys and takes just
    /// the posture, open mouth and pads from here.
    /// </summary>
    private static Act HandsUp(float seconds) => new(Presenting, seconds)
    {
        Near = [41, -50, 41, -42], Far = [-42, -52, -42, -43], Mouth = [Mouth.Open], ShowsPads = true,
    };

    /// <summary>
    /// The piece hangs on the near paw and follows it when a caller such as Nibble moves that paw.
    /// The offset puts it between the paws: 5 - 18 = -13, about halfway from 5 to -32.
    /// </summary>
    private static Act Hugging(Piece prop, float seconds) => new(Teddy, seconds)
    {
        Near = [5, -24], Far = [-32, -27], Things = [new(prop, Bone.NearHand, -18, -3) { Turn = [6], Size = [1.3f] }],
    };

    /// <summary>Diagonal legs move together.</summary>
    private static Act Gait(float seconds, float stride, float lift)
    {
        // Four keys: one end of the stride, the middle, the other end, the middle. The paw is
        // lifted on the way towards smaller x, which is forwards, and stays down on the way back.
        // With way 1 and a stride of 12 it goes from x - 12 along the ground to x + 12, then
        // returns raised; with way -1 the lift falls on the second key instead.
        float[] Steps(Limb leg, int way) =>
        [
            leg.PawX - stride * way, leg.PawY, leg.PawX, leg.PawY - (way < 0 ? lift : 0),
            leg.PawX + stride * way, leg.PawY, leg.PawX, leg.PawY - (way > 0 ? lift : 0),
        ];
        // The near forepaw and far hind foot share way 1, the other two way -1, so the pairs are
        // half a loop apart, 0.4 seconds in Walk. The steps are measured from the limbs of
        // Standing, so the posture must be that one too.
        return new(Standing, seconds)
        {
            Near = Steps(Standing.Near, 1), Far = Steps(Standing.Far, -1), NearFoot = Steps(Standing.NearLeg, -1),
            FarFoot = Steps(Standing.FarLeg, 1),
        };
    }

    /// <summary>
    /// Takes four numbers, the start and end of the path as x and y. Despite the name the path may
    /// lead down, as the drops in ShakeDry do. Callers change the three copies or the front depth
    /// through a with expression.
    /// </summary>
    private static Thing Rising(Piece piece, Bone bone, params float[] fromTo) => new(piece, bone, fromTo)
    {
        Copies = 3, Depth = Depth.InFront,
    };
}
