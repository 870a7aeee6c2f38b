/*
 * Writes a slow 32-bar piece as data: a table of musicians, then five sections of chords and
 * texts. Nothing sounds here; Tune.Notes gives each entry of Band a PartReader that turns the
 * texts into notes, and Tune.Render plays and mixes those. Band has to stand above Tune, since
 * static fields are set in the order they are written and Tune would otherwise receive null.
 */
using static Sound.Musicians;

namespace Sound;

/// <summary>B flat major, 102 s: a slow guitar and a low whistle.</summary>
internal static class EveningTune
{
    /// <summary>
    /// Each "with" makes a changed copy, so the levels set here leave the other tunes alone. The
    /// guitar is entered twice because a reader keeps one octave and one list of notes to hold:
    /// under two names the picked chords and the melody can overlap, each with its own level and
    /// place.
    /// </summary>
    private static readonly Dictionary<string, Musician> Band = new()
    {
        ["guitar"] = Guitar with { Level = .40f, Pan = -.20f },
        ["melody"] = Guitar with { Level = .66f, Pan = .10f, Room = .30f },
        ["whistle"] = Whistle,
        ["kalimba"] = Kalimba,
        ["bass"] = Bass with { Level = .50f },
        ["pad"] = Pad,
        ["shaker"] = Shaker with { Level = 1.3f },
        ["drum"] = Drum with { Level = .26f },
    };

    /// <summary>
    /// The sections have 8, 4, 4, 8 and 8 bars, so the piece lasts 32 * 4 * 60 / 75 = 102.4 s. The
    /// bass repeats two bars, and its 5 adapts to the chords: in the bar "Bb F7" it falls on beat
    /// 2, where F7 begins, and plays the bass note of F7 instead of a fifth. The pad writes * twice
    /// in such bars, since a dash would hold the first chord through the second.
    /// </summary>
    public static readonly Tune Tune = new("LanternsByTheLake", Bpm: 75, BeatsInBar: 4, Swing: .5f, Loudness: -20.5f, Band,
        new("Bbmaj7 | Gm7 | Cm7 | F7 | Bbmaj7 | Gm7 | Cm7 F7 | Bb",
            ("melody",
                ". . f4 a d5 - c - | bb4 - - - . . . . | . . g4 bb eb5 - d - | c - - - . . . . |" +
                ". . f4 a d5 - f - | g - f - d - - - | eb - d c a4 - c5 - | bb4 - - - - - . ."),
            ("guitar", "1 3 2 4 3 2 3 2"),
            ("kalimba",
                ". . . . . . . . | . . . . g5 bb d6 - | . . . . . . . . | . . . . a5 c6 eb - |" +
                ". . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . f5 bb d6 -"),
            ("pad", "* - - - | * - - - | * - - - | * - - - | * - - - | * - - - | * - * - | * - - -"),
            ("bass", "R - - - | R - 5 -"),
            ("shaker", ". x? . x?")),

        new("Ebmaj7 | Dm7 | Cm7 | Bb",
            ("whistle", "g5 - - - f - eb - | f - - - d - - - | eb - - - d - c - | d - - - - - . ."),
            ("guitar", "1 3 2 4 3 2 3 2")),

        new("Ebmaj7 | Dm7 Gm7 | Cm7 | F7",
            ("whistle", "g5 - - - f - g - | a - - - bb - - - | g - - - eb - g - | f - - - - - . ."),
            ("guitar", "1 3 2 4 3 2 3 2"),
            ("pad", "* - - - | * - * - | * - - - | * - - -"),
            ("bass", "R - - - | R - 5 -"),
            ("drum", "x? . . ."),
            ("shaker", ". x? . x?")),

        new("Bbmaj7 | Gm7 | Cm7 | F7 | Bbmaj7 | Gm7 | Cm7 F7 | Bb F7",
            ("melody",
                ". . f4 a d5 - c - | bb4 - - - . . . . | . . g4 bb eb5 - d - | c - - - . . . . |" +
                ". . f4 a d5 - f - | g - f - d - - - | eb - d c a4 - c5 - | bb4 - - - - - . ."),
            ("whistle",
                ". . . . f5 - - - | g - - - d - - - | . . . . g - - - | a - - - f - - - |" +
                ". . . . f - a - | bb - - - - - . . | . . . . . . . . | d5 - - - c - - ."),
            ("kalimba", "1 . 3 . 2 . 4 ."),
            ("guitar", "1 3 2 4 3 2 3 2"),
            ("pad", "* - - - | * - - - | * - - - | * - - - | * - - - | * - - - | * - * - | * - * -"),
            ("bass", "R - - - | R - 5 -"),
            ("drum", "x? . . ."),
            ("shaker", ". x? . x?")),

        new("Gm | Gm/F | Ebmaj7 | Bb/D | Cm7 | Dm7 | Eb F7 | Bb",
            ("melody",
                ". . bb4 d5 g - f - | d - - - . . . . | . . g4 bb d5 - eb - | d - - - . . . . |" +
                ". . eb - d - c - | f - - d c - a4 - | g - bb - a - c5 - | bb4 - - - - - . ."),
            ("whistle",
                ". . . . . . . . | . . . . g5 - bb - | . . . . . . . . | . . . . f5 - bb - |" +
                "g - - - - - . . | a - - - f - - - | g - - - f - eb - | d - - - - - . ."),
            ("kalimba",
                ". . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . . |" +
                "1 . 3 . 2 . 4 . | 1 . 3 . 2 . 4 . | 1 . 3 . 2 . 4 . | . . f5 bb d6 - - ."),
            ("guitar", "1 3 2 4 3 2 3 2"),
            ("pad", "* - - - | * - - - | * - - - | * - - - | * - - - | * - - - | * - * - | * - - -"),
            ("bass", "R - - - | R - 5 -"),
            ("drum", "x? . . ."),
            ("shaker", ". x? . x?")));
}
