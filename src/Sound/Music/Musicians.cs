/*
 * Defines ready-made musicians that the tunes put into their bands, as they are or as copies with
 * another level or place. Tune calls Play for each different note and scales the result by Level.
 * It passes a length of 0 unless Held is set, so an instrument without Held must ignore its
 * length, as the lambdas here do.
 */
namespace Sound;

/// <summary>The instruments that several tunes share, with balanced levels.</summary>
internal static class Musicians
{
    public static readonly Musician Marimba = new(Ring(Bar.Marimba, 1.15f), .50f, Pan: -.12f, Late: .006f);
    /// <summary>
    /// Quieter, further right and 6 ms later than the first marimba, so that the two stay apart
    /// when they play together.
    /// </summary>
    public static readonly Musician SecondMarimba = new(Ring(Bar.Marimba, 1), .25f, Pan: .35f, Room: .24f, Late: .012f);
    public static readonly Musician Kalimba = new(Ring(Bar.Kalimba, .8f), .24f, Pan: .42f, Room: .30f, Low: 65, High: 82);
    public static readonly Musician MusicBox = new(Ring(Bar.MusicBox, 1), .30f, Pan: -.10f, Room: .34f);
    public static readonly Musician Bells = new(Ring(Bar.Glockenspiel, .7f), .13f, Pan: -.40f, Room: .40f);
    /// <summary>
    /// The written pitch is dropped: each stroke sounds at 880 Hz, so a text needs only x and X.
    /// </summary>
    public static readonly Musician Wood =
        new((_, force, _, take) => Bar.Wood.Strike(880, force, 1.3f, take), .42f, Pan: -.55f, Room: .30f);
    /// <summary>
    /// Bind replaces Play for the notes that PartReader marks as bound.
    /// </summary>
    public static readonly Musician Whistle =
        new(Winds.Whistle, .150f, Pan: .16f, Room: .32f, Held: true, Late: .004f, Bind: Winds.BoundWhistle);
    public static readonly Musician Ukulele = new(PluckedString.Ukulele.Pluck, .30f, Pan: -.36f, Room: .16f, Held: true);
    public static readonly Musician Guitar = new(PluckedString.Guitar.Pluck, .30f, Pan: -.30f, Held: true, Low: 52, High: 69);
    public static readonly Musician Bass =
        new(PluckedString.Bass.Pluck, .62f, Room: .05f, Held: true, Low: 34, High: 46, Late: .003f);
    /// <summary>
    /// Wide makes Tune play each note twice, at pans -.75 and .75 with different takes, so Pan has
    /// no effect here.
    /// </summary>
    public static readonly Musician Pad = new(Winds.Pad, .046f, Room: .35f, Held: true, Wide: true, Low: 53, High: 69);
    public static readonly Musician Drum = new((_, force, _, _) => Foley.SoftDrum(60, force), .34f, Room: .05f);
    public static readonly Musician Brush =
        new((_, force, _, take) => Foley.Brush(force, take), .62f, Pan: .12f, Room: .16f, Late: .004f);
    public static readonly Musician Shaker =
        new((_, force, _, take) => Foley.Shaker(force, take), 1.05f, Pan: .45f, Room: .12f);
    public static readonly Musician Sleigh =
        new((_, force, _, take) => Foley.Jingle(force, take), .30f, Pan: .45f, Room: .30f);

    /// <summary>Struck bars ring out fully, whatever the length of the note.</summary>
    private static Instrument Ring(Bar bar, float ring) => (hz, force, _, take) => bar.Strike(hz, force, ring, take);
}
