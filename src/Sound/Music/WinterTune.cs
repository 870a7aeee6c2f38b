/*
 * Builds one tune as data: named players, two reusable box melodies and seven sections played over
 * chord lists. Each section gives one chord per bar, then pairs a player's name with its line; a
 * player without a line in a section is left out of it. Bars are divided by "|" and hold either
 * three entries, one per beat, or six, two per beat. Lines written out in full have as many bars
 * as the section has chords, while accompaniment figures give only one, two or four.
 */
using static Sound.Musicians;

namespace Sound;

/// <summary>A slow waltz from D minor to F major, 94 s: a music box, and a whistle in the middle part.</summary>
internal static class WinterTune
{
    /// <summary>
    /// Must stay above Tune: static fields are initialised in textual order, so Tune would
    /// otherwise receive null. The keys are the names that the sections use, so renaming one means
    /// changing it in each section. "with" makes an adjusted copy and leaves the shared musician as
    /// it is.
    /// </summary>
    private static readonly Dictionary<string, Musician> Band = new()
    {
        ["box"] = MusicBox with { Level = .42f },
        ["second"] = Kalimba with { Pan = .30f, Level = .20f },
        ["whistle"] = Whistle,
        ["bells"] = Bells,
        ["guitar"] = Guitar,
        ["bass"] = Bass with { Level = .55f },
        ["pad"] = Pad with { Level = .055f },
        ["sleigh"] = Sleigh with { Level = .42f },
        ["brush"] = Brush with { Level = .40f },
    };

    /// <summary>
    /// Eight bars that end on e over C7, so the phrase stays open; the first and fifth sections
    /// play it over the same chords.
    /// </summary>
    private const string Question =
        "d6 - a5 - f - | e - - f e - | d - f - bb - | a - - - - . | bb - a - g - | a - - g f - | g - f - g - | e - - - . . |";

    /// <summary>
    /// Eight bars that close on f, held across the last bar line. The sixth section repeats these
    /// notes written out, followed by four bars of rest, so a change here has to be made there too.
    /// </summary>
    private const string Answer =
        "d6 - a5 - f - | e - - f g - | f - d - f - | c6 - - - a5 - | bb - a - g - | bb - g - e - | f - - - - - | - - . . . .";

    /// <summary>
    /// The sections last 8, 8, 4, 4, 8, 12 and 8 bars, 52 in all; at three beats a bar that is 156
    /// beats, or 93.6 s at 100 beats a minute. Adding or removing a chord changes this length and
    /// requires the same change in each written-out line of that section.
    /// </summary>
    public static readonly Tune Tune = new("SnowOnTheBenches", Bpm: 100, BeatsInBar: 3, Swing: .5f, Loudness: -20.5f, Band,
        new("Dm | Am | Bb | F | Gm | Dm | Csus | C7",
            ("box", Question),
            ("second",
                ". . . . . . | . . . . . . | . . . . . . | . . c5 - f - | . . . . . . | . . . . . . | . . . . . . | . . g4 - bb -"),
            ("guitar", "1 2 3 4 3 2"),
            ("pad", "* - -"),
            ("sleigh", "x? . . | . . . | x? . . | . . x?")),

        new("Dm | Am | Bb | F | Gm | C7 | F | F",
            ("box", Answer),
            ("second",
                ". . . | . . . | . . . | . . . | . . . | . . . | . . c5 - f - | a - f - c -"),
            ("guitar", "1 2 3 4 3 2 | 1 3 4 3 2 3"),
            ("pad", "* - -"),
            ("bass", "R - - | R - 5"),
            ("bells", ". . . | . . . | . . . | . f6 c6 | . . . | . . . | . c6 f6 | a6 - ."),
            ("sleigh", "x . x?"),
            ("brush", ". x? x?")),

        new("Bbmaj7 | F/A | Gm7 | F",
            ("whistle", "d5 - - - c d | f - - - a - | g - - - f g | a - - - - ."),
            ("second", "1 2 3 4 3 2")),

        new("Bbmaj7 | Am7 | Gm7 | C7",
            ("whistle", "d6 - - - c bb5 | c6 - - - a5 - | bb - a - g - | g - - - e -"),
            ("second", "1 2 3 4 3 2 | 1 2 3 4 3 ."),
            ("pad", "* - -"),
            ("bass", "R - - | R - 5"),
            ("sleigh", "x? . . | . . x?")),

        new("Dm | Am | Bb | F | Gm | Dm | Csus | C7",
            ("box", Question),
            ("second",
                "f5 - f - d - | c - - d c - | bb4 - d5 - f - | f - - - - . |" +
                "g - f - d - | f - - e d - | f - d/c - f - | bb4 - - - . ."),
            ("guitar", "1 2 3 4 3 2"),
            ("bass", "R - - | R - >"),
            ("pad", "* - -"),
            ("sleigh", "x . x?"),
            ("brush", ". x x?")),

        new("Dm | Am | Bb | F | Gm | C7 | F | Bb | F/A | Gm | C7 | C7",
            ("box",
                "d6 - a5 - f - | e - - f g - | f - d - f - | c6 - - - a5 - | bb - a - g - | bb - g - e - |" +
                "f - - - - - | - - . . . . | . . . . . . | . . . . . . | . . . . . . | . . . . . ."),
            ("second",
                "f5 - f - d - | c - - d e - | d - bb4 - d5 - | a - - - f - | g - f - d - | g - e - c - |" +
                "c - - - - . | d6 - bb5 - f - | c6 - a5 - f - | bb - g - d - | g - - - e - | c - - - . ."),
            ("whistle",
                ". . . | . . . | . . . | . . . | . . . | . . . | . . . | f5 - - | - - c | d - - | e - - | - - ."),
            ("bells", ". . . | . . . | . . . | . . . | . . . | . . . | c6 - f6 | . . . | . . . | . . . | g6 - e6 | c6 - ."),
            ("guitar", "1 2 3 4 3 2"),
            ("bass", "R - - | R - >"),
            ("pad", "* - -"),
            ("sleigh", "x . x?"),
            ("brush", ". x x?")),

        new("F | C/E | Dm | Bb | F/C | C7 | F | F",
            ("whistle",
                "a5 - - - g f | g - - - c - | f - - - e d | d - f - bb - |" +
                "a - - - c6 - | bb5 - g - e - | f - - - - - | - - - . . ."),
            ("box",
                ". . f6 - c - | . . e6 - c - | . . d6 - a5 - | . . d6 - bb5 - |" +
                ". . c6 - a5 - | . . e6 - c - | . . a5 - c6 - | f - - - . ."),
            ("second", "1 2 3 4 3 2"),
            ("guitar", "1 2 3 4 3 2"),
            ("bass", "R - - | R - 5"),
            ("pad", "* - -"),
            ("sleigh", "x? . x?"),
            ("brush", ". x? x?")));
}
