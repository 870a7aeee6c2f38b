/*
 * Gives Tune a 40-bar piece in seven sections, in which marimba and whistle pass the melody
 * between them. Each reader receives the chords of the whole tune, so harmony runs across the
 * borders of sections: a bass step at the end of one section leads into the first chord of the
 * next. Octave, held notes and bass position, by contrast, start afresh with each text, so a text
 * can't open with a dash that continues the section before. Band is declared first because Tune
 * takes it while the static fields are being set.
 */
using static Sound.Musicians;

namespace Sound;

/// <summary>F major, 96 s. Marimba and whistle share a melody in four-bar call and response.</summary>
internal static class ParkTune
{
    /// <summary>
    /// These shared musicians are used unchanged. A key becomes the name of a reader and of the
    /// notes it makes, and Tune looks it up again when it turns notes into strokes. Renaming a key
    /// therefore means renaming it in each section, or Notes fails with a KeyNotFoundException.
    /// Marimba and second are separate entries so that two lines can sound at once, each with its
    /// own octave, and come from different sides, at pans -.12 and .35.
    /// </summary>
    private static readonly Dictionary<string, Musician> Band = new()
    {
        ["marimba"] = Marimba,
        ["second"] = SecondMarimba,
        ["whistle"] = Whistle,
        ["kalimba"] = Kalimba,
        ["bells"] = Bells,
        ["ukulele"] = Ukulele,
        ["bass"] = Bass,
        ["pad"] = Pad,
        ["drum"] = Drum,
        ["brush"] = Brush,
        ["shaker"] = Shaker,
        ["wood"] = Wood,
    };

    /// <summary>
    /// The sections have 8, 8, 4, 4, 8, 4 and 4 bars: 40 * 4 * 60 / 100 = 96 s. Long runs of rests
    /// are needed because short texts repeat: in the first section the bells would play their one
    /// figure twice if their text had only its last four bars, and in the last section the drum's
    /// two empty bars delay its entry. The fourth section ends its bass with &gt;, at beat 3.5 of
    /// "Csus C7", which steps into the F that opens the fifth. The last bar ends in a rest instead,
    /// so nothing leads on from there.
    /// </summary>
    public static readonly Tune Tune = new("MorningInThePark", Bpm: 100, BeatsInBar: 4, Swing: .57f, Loudness: -20, Band,
        new("F | Dm7 | Gm7 | C7 | F | Bb Bbm6 | Gm7 C7 | F",
            ("marimba",
                ". c5 f g a - - g | f - e d c - - - | . d5 g a bb - - a | g - f e d - - - |" +
                ". c5 f g a - - c6 | d6 - c bb5 g - - - | . a5 g f e - g - | f~ - - - . . . ."),
            ("kalimba",
                ". . . . . . . . | . . . . . a5 c6 a5 | . . . . . . . . | . . . . . g5 bb c6 |" +
                ". . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . c6 a5 c6"),
            ("ukulele", "1 . 3 2 4 . 3 2"),
            ("pad", "* - - -"),
            ("bells",
                ". . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . . |" +
                ". . . . . . . . | . . . . . . . . | . . . . . . . . | . . f6 c a5 . . ."),
            ("bass", "R - - . 5 - - ."),
            ("drum", "X . . . x . . ."),
            ("brush", ". . x? . . . x? ."),
            ("shaker", "x? x X x x? x X x")),

        new("F | Dm7 | Gm7 | C7 | F | Bb Bbm6 | F/C C7 | F",
            ("whistle",
                ". c5 f g a - bb a | f - e d c - - - | . d5 g a bb - c6 bb5 | g - f e d - - - |" +
                ". . . . . . . . | . . . . g5 - - - | . a5 - f e - g - | f - - - - - . ."),
            ("marimba",
                ". . . . . . . . | . . . . . f5 a5 c6 | . . . . . . . . | . . . . . e5 g5 bb5 |" +
                ". c5 f g a - g/a c6 | d6 - c bb5 g - f g | a - - f g - e - | f~ - - - . . . ."),
            ("ukulele", "D . . U . U D U"),
            ("bass", "R - . R 5 - - > | R - - . 5 - - >"),
            ("pad", "* - - - | * - - - | * - - - | * - - - | * - - - | * - * - | * - * - | * - - -"),
            ("drum", "X . . . x . . x?"),
            ("brush", ". . x . . . X ."),
            ("shaker", "x? x X x x? x X x"),
            ("wood", ". . . . . . . . | . . . . . . x x")),

        new("Bbmaj7 | Am7 | Gm7 | Fmaj7",
            ("whistle", "d5 - - f a - - - | g - - e c - - - | bb4 - - d5 f - - - | e - - d c - - -"),
            ("kalimba", "1 2 3 4 3 2 3 2")),

        new("Bb6 | Am7 D7 | Gm7 | Csus C7",
            ("whistle", "d5 - - f bb - - - | a - - g f# - a - | bb - - a g - - - | g - f - e - - ."),
            ("kalimba", "1 2 3 4 3 2 3 2 | 1 2 3 4 3 2 3 . "),
            ("pad", "* - - - | * - * - | * - - - | * - * -"),
            ("bells", ". . . . . . . . | . . . . . . . . | . . . . . . d6 bb5 | . . . . . . c6 e6"),
            ("bass", "R - - - 5 - - . | R - - - 5 - - >"),
            ("drum", "x . . . . . . . | x . . . . . x? ."),
            ("brush", ". . x? . . . x ."),
            ("shaker", ". x? x . . x? x .")),

        new("F | Dm7 | Gm7 | C7 | F F7 | Bb Bbm6 | F/C C7 | F C7",
            ("marimba",
                ". c5 f g a - - g | f - e d c - d/c - | . d5 g a bb - - a | g - f e d - e/d - |" +
                ". c5 f g a - g a/c6 | d6 - c bb5 g - - - | a - - c6 g5 - e - | f~ - - - . . . ."),
            ("second",
                ". a4 c5 e f - - e | d - c bb4 a - - - | . bb4 d5 f g - - f | e - d c bb4 - - - |" +
                ". a4 c5 e f - - a | bb - a g bb4 - - - | f5 - - a e - c - | a4 - - - . . . ."),
            ("bells",
                "f6 . . . . . . . | . . . . . a5 c6 f6 | . . . . . . . . | . . . . . g5 bb5 e6 |" +
                "f6 . . . . . . . | d6 . . . . . . . | . . . . . . . . | f6 . . . . . . ."),
            ("kalimba",
                ". . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . . |" +
                ". . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . g5 bb5 c6 e6"),
            ("ukulele", "D . . U . U D U | D . 3 U . U D 2"),
            ("pad", "* - - - | * - - - | * - - - | * - - - | * - * - | * - * - | * - * - | * - * -"),
            ("bass", "R - . R 5 - - > | R - - R 5 - - >"),
            ("drum", "X . . . x . . x?"),
            ("brush", ". . X . . . X . | . . X . . x? X ."),
            ("shaker", "x x X x x x X x"),
            ("wood", ". . . . . . . . | . . . x . . x .")),

        new("Dm | Dm/C | Bbmaj7 | F/A",
            ("marimba", "d5 - f a - g f - | e - f - d - a4 c5 | d - f a - c6 bb5 - | a - g - f - e f"),
            ("bass", "R - - - 5 - - >")),

        new("Gm7 | Am7 | Bb C7 | F",
            ("marimba", "g5 - a bb - d6 c - | c - a5 - g - e - | f - d f g - e g | f~ - - - . . . ."),
            ("whistle", "d5 - - - f - - - | e - - - g - - - | d - - - e - - - | f - - - - - . ."),
            ("kalimba", "1 . 3 2 4 . 3 2 | 1 . 3 2 4 . 3 2 | 1 . 3 2 4 . 3 2 | . . . c5 f a c6 ."),
            ("ukulele", "1 . 3 2 4 . 3 2"),
            ("pad", "* - - - | * - - - | * - * - | * - - -"),
            ("bass", "R - - . 5 - - > | R - - . 5 - - > | R - - . 5 - - > | R - - . 5 - - ."),
            ("drum", ". . . . | . . . . | X . . . x . . . | X . . . x . . ."),
            ("brush", ". . x? . . . x ."),
            ("shaker", "x? x X x x? x X x")));
}
