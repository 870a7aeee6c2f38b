/*
 * Sets out a bouncy 44-bar piece as a band and six sections, which Tune reads into notes and
 * renders. The sections follow one another in time, and a musician without a text is silent for
 * that section, which is how the fifth is thinned to marimba and bass before the larger last one.
 * Within a section the texts start together and the chord line sets the length: a shorter text
 * starts again, and bars beyond the chords are not read. Band is handed to Tune when Tune is
 * created, so it must stay the first field.
 */
using static Sound.Musicians;

namespace Sound;

/// <summary>C major, bouncy, 91 s: marimba, a whistle in the middle part, teaspoons on glass.</summary>
internal static class KitchenTune
{
    /// <summary>
    /// The keys are the names that the sections use. Glass is built here and not taken from the
    /// shared instruments: its lambda drops the note's length and passes a fixed ring of .6. That
    /// fits Held being left false, because Tune then passes a length of 0. For the same reason,
    /// dashes after a marimba or glass note change its written length but not its sound. The
    /// ukulele is a copy that differs from the shared one only in its level, .26 instead of .30.
    /// </summary>
    private static readonly Dictionary<string, Musician> Band = new()
    {
        ["marimba"] = Marimba,
        ["second"] = SecondMarimba,
        ["whistle"] = Whistle,
        ["kalimba"] = Kalimba,
        ["ukulele"] = Ukulele with { Level = .26f },
        ["bass"] = Bass,
        ["pad"] = Pad,
        ["drum"] = Drum,
        ["brush"] = Brush,
        ["wood"] = Wood,
        ["glass"] = new((hz, force, _, take) => Bar.Glass.Strike(hz, force, .6f, take), .10f, Pan: .60f, Room: .30f),
    };

    /// <summary>
    /// Swing .61 puts an off-beat .61 of the way through its beat, at 116 bpm about .32 s after it,
    /// where straight time gives .26 s. Rests fill out a text so that a figure does not return too
    /// soon: in the first section the four bars of glass bring "d7 g" only in bars 4 and 8, and the
    /// g takes its octave from the d7. In the second section the bass bar "R . 5 &gt;" meets "Em7
    /// Am7": 5 plays the bass note of Am7, which begins there, and &gt; steps towards the following
    /// Dm7.
    /// </summary>
    public static readonly Tune Tune = new("TwoScoopsPlease", Bpm: 116, BeatsInBar: 4, Swing: .61f, Loudness: -20, Band,
        new("C6 | Dm7 G7 | Em7 Am7 | Dm7 G7 | C6 | F F#dim | C/G Am7 | Dm7 G7",
            ("marimba",
                ". g4 c5 d e - g - | f - d - b4 - . . | . g4 b d5 e - c - | d - a4 - g - . . |" +
                ". g4 c5 d e - g - | a - c6 - c - a5 - | g - e c a4 - c5 - | d - - - b4 - . ."),
            ("kalimba",
                ". . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . b5 d6 g |" +
                ". . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . g5 b f"),
            ("ukulele", ". U . U | . U . D"),
            ("pad", ". . . . | . . . . | . . . . | . . . . | * - - - | * - * - | * - * - | * - * -"),
            ("bass", "R . 5 . | R . R ."),
            ("wood", "x . . x . . x?  . | . . x? . x . . ."),
            ("brush", ". x . x"),
            ("glass", ". . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . d7 g")),

        new("C6 | Dm7 G7 | Em7 Am7 | Dm7 G7 | C6 | F F#dim | Dm7 G7 | C6",
            ("marimba",
                ". g4 c5 d e - g - | f - d - b4 - d5/b4 - | . g4 b d5 e - g/e c | d - a4 - g - . . |" +
                ". g4 c5 d e - g - | a - c6 - c - a5 - | f - d - b4 - d5 - | c~ - - - . . . ."),
            ("kalimba",
                ". . . . . . . . | . . . . . . g5 b | . . . . . . . . | . . . . . g5 b d6 |" +
                ". . . . . . . . | . . . . . . . . | . . . . . . . . | . . . g5 c6 - e -"),
            ("ukulele", ". U . U | . U . D"),
            ("bass", "R . 5 > | R . R >"),
            ("drum", "X . . . x . . ."),
            ("wood", "x . . x . . x?  . | . . x? . x . . ."),
            ("brush", ". X . X"),
            ("glass", ". . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . d7 g")),

        new("Fmaj7 | Em7 | Dm7 G7 | Cmaj7 | Fmaj7 | Em7 Am7 | D7 | G7",
            ("whistle",
                "a5 - - g - f e - | g - - - . . . . | f - - e - d b4 - | e5 - - - . . . . |" +
                "a - - g - a c6 - | b5 - - g e - - - | f# - a - d6 - c - | b5 - - - g - . ."),
            ("marimba",
                ". . . . . . . . | . . . . b4 d5 g - | . . . . . . . . | . . . . g4 b c5 - |" +
                ". . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . b4 d5"),
            ("kalimba", "1 . 3 2 . 4 3 . "),
            ("pad", "* - - - | * - - - | * - * - | * - - - | * - - - | * - * - | * - - - | * - - -"),
            ("bass", "R - - . | R - 5 >"),
            ("brush", ". x? . x"),
            ("glass", ". . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . e7 g")),

        new("C6 | Dm7 G7 | Em7 Am7 | Dm7 G7 | C6 | F F#dim | Dm7 G7 | C6 | Fmaj7 | Em7 | Dm7 | G7",
            ("marimba",
                ". g4 c5 d e - g - | f - d - b4 - d5/b4 - | . g4 b d5 e - g/e c | d - a4 - g - . . |" +
                ". g4 c5 d e - g - | a - c6 - c - a5 - | f - d - b4 - d5 - | c~ - - - . . . . |" +
                ". c5 e g a - - - | . b4 d5 e g - - - | . a4 c5 d f - - - | d - b4 - g4 - . ."),
            ("second",
                ". e4 g a c5 - e - | d - a4 - f - b/f - | . e4 g b c5 - e/c a4 | f - f - d - . . |" +
                ". e4 g a c5 - e - | f - a - a - eb - | a4 - f - f - b - | g~ - - - . . . . |" +
                ". . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . ."),
            ("whistle",
                ". . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . . |" +
                ". . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . g5 - a g |" +
                "e - - - - - . . | d - - - - - . . | c - - - - - d c | b4 - - - - - . ."),
            ("ukulele", ". U . U | D U . U"),
            ("pad", "* - - - | * - * - | * - * - | * - * - | * - - - | * - * - | * - * - | * - - - | * - - -"),
            ("bass", "R . 5 > | R . R >"),
            ("drum", "X . . . x . . x?"),
            ("wood", "x . . x . . x?  . | . . x? . x . . ."),
            ("brush", ". X . X"),
            ("glass", ". . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . d7 g")),

        new("E7 | A7 | D7 | G7",
            ("marimba", ". e5 g# b d6 - b5 - | c#6 - a5 - e - - . | . d f# a c6 - a5 - | b - g - d - - ."),
            ("bass", "R . 5 >")),

        new("E7 | A7 | D7 G7 | C6",
            ("marimba", ". e5 g# b d6 - e - | c# - e - a5 - g - | f# - a c6 b5 - g f | e - g e c~ - - -"),
            ("second", ". b4 e5 g# b - g# - | a - c#6 - e5 - e - | d - f# a g - d d | c - e c g4 - - -"),
            ("kalimba", ". . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . g5 c6 e g"),
            ("ukulele", ". U . U | D U . U"),
            ("pad", "* - - - | * - - - | * - * - | * - - -"),
            ("bass", "R . 5 > | R . 5 > | R . 5 > | R . 5 ."),
            ("drum", "X . . . x . . ."),
            ("wood", "x . . x . . x?  . | . . x? . x . . ."),
            ("brush", ". X . X"),
            ("glass", ". . . . . . . . | . . . . . . e7 a | . . . . . . . . | . . . . . . d7 g")));
}
