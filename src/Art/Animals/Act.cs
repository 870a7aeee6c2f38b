namespace Art;

internal enum Eyes { Open, Shut, Happy, Wink, Lidded, Sad, Angry, Wide, Shining, Hearts, Dizzy }

internal enum Mouth { Smile, Open, Yawn, Lick, Round, Flat, Frown }

/// <summary>
/// A posture and a loop of so many seconds. Each array holds keys that are spread evenly over the loop; points stand in pairs,
/// x and y. Angles are degrees with the clock. An empty array leaves the posture as it is.
/// </summary>
internal sealed record Act(Posture Posture, float Seconds = 2)
{
    /// <summary>Where the near forepaw is.</summary>
    public float[] Near { get; init; } = [];

    public float[] Far { get; init; } = [];
    public float[] NearFoot { get; init; } = [];
    public float[] FarFoot { get; init; } = [];

    /// <summary>How far the body is moved.</summary>
    public float[] Shift { get; init; } = [];

    public float[] Lean { get; init; } = [];

    /// <summary>How much longer and thinner the body gets along its spine, as a share; negative values squash it.</summary>
    public float[] Stretch { get; init; } = [];

    /// <summary>How far the head is moved on the body.</summary>
    public float[] Head { get; init; } = [];

    public float[] Tilt { get; init; } = [];

    /// <summary>Positive angles lay the ears outwards.</summary>
    public float[] Ears { get; init; } = [];

    /// <summary>Turns both ears the same way.</summary>
    public float[] Wind { get; init; } = [];

    /// <summary>A hanging near ear streams away from the head.</summary>
    public bool IsInBreeze { get; init; }

    public float[] Tail { get; init; } = [];
    public float[] Gaze { get; init; } = [];
    public Eyes[] Eyes { get; init; } = [Art.Eyes.Open];

    /// <summary>Empty for the breed's usual mouth.</summary>
    public Mouth[] Mouth { get; init; } = [];

    /// <summary>The first one is the prop, which the caller may replace.</summary>
    public Thing[] Things { get; init; } = [];

    /// <summary>Raised forepaws show their pads.</summary>
    public bool ShowsPads { get; init; }

    /// <summary>The paws are at the mouth, so they move forward for a long muzzle.</summary>
    public bool IsAtMouth { get; init; }

    /// <summary>The near paw can close around a cone.</summary>
    public bool TakesCone { get; init; }

    /// <summary>The ice cream around the mouth.</summary>
    public Smear? Smear { get; init; }

    public bool IsOnCushion { get; init; }

    /// <summary>The loop follows the shared beat, not the animal's own time.</summary>
    public bool IsOnBeat { get; init; }

    /// <summary>The share of the idle head tilts that is added: less where a paw or a bowl holds the head.</summary>
    public float NodShare { get; init; } = 1;

    /// <summary>The head rests and breath is deep; the tail follows its keys instead of the animal's mood.</summary>
    public bool IsAsleep { get; init; }

    /// <summary>It is awake, and its head can turn away from what it does.</summary>
    public bool IsFreeToLook =>
        !IsAtMouth && !Posture.IsBellyUp && !Posture.IsFromBehind && (!Posture.IsOnAllFours || Posture == Posture.Standing)
        && Eyes.Contains(Art.Eyes.Open);

    public bool HoldsSomething =>
        (Posture.HasFreeHands || Array.Exists(Things, static thing => thing.Bone == Bone.FarHand))
        && Array.Exists(Things, static thing => thing.Depth == Depth.UnderPaws && thing.Bone != Bone.Head);
}
