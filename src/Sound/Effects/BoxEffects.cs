/*
 * Builds the sounds of boxes, stars, tape, bells and the prize wheel by layering short synthesised
 * strikes, plucks and noises. Each entry of the table pairs a SoundId with a function that fills a
 * new Mix, placing layers by their start in seconds, and closes it with Finish, which takes the
 * loudness and the amount of room. The functions run when an effect's Make is called, not when the
 * table is built. Four box openings start from the same Flaps and differ in the music laid over
 * it. Effects.All gathers the table with those of the other groups.
 */
using static Sound.Bar;
using static Sound.Foley;
using static Sound.PluckedString;

namespace Sound;

/// <summary>Parcels, the prize wheel, and what is in them. The rarer the content, the longer the surprise.</summary>
internal static class BoxEffects
{
    /// <summary>
    /// Indexed directly by the step of RandomFurnitureBoxStar, so it needs at least as many notes
    /// as that effect has takes: five, for steps 0 to 4. The notes must stay in ascending order for
    /// the stars to climb. Step 0 strikes F5 on the kalimba, with the music box at twice that
    /// frequency, an octave up, and the glockenspiel at three times, an octave and a fifth up.
    /// </summary>
    private static readonly string[] Rising = ["F5", "G5", "A5", "C6", "D6"];

    /// <summary>
    /// Start times are tuned to one another, so a change to a run usually means moving what follows
    /// it. In AddRun the first number is the start and the second the spacing, and a spacing of 0
    /// sounds the notes as a chord. FurnitureBoxOpenRare runs from .34 in steps of .10, so its
    /// third note, D6, falls at .54 together with the whistle and the shaker.
    /// FurnitureBoxOpenUnique has six notes .09 apart, the last at .79, just ahead of the closing
    /// strum and drum at .80. Recipes that ignore their argument have one take; the others use it
    /// to vary pitch or texture.
    /// </summary>
    public static readonly Effect[] All =
    [
        // A big carton from the air: thud, a hop, and something moves inside.
        new(SoundId.FurnitureBoxLanding, _ => new Mix()
            .Add(0, SoftDrum(70, .9f), .3f).Add(0, Box.Strike(150, 1, 2), .4f).Add(0, Box.Strike(345, 1, 1.5f, 4), .8f)
            .Add(0, Paper(.12f, 800), 1.1f)
            .Add(.17f, Box.Strike(390, .6f, 1.2f, 2), .45f).Add(.17f, Paper(.06f, 900, take: 2), .5f)
            .Add(.21f, Wood.Strike(430, .35f, 1), .3f, .3f)
            .Add(.27f, Wood.Strike(380, .25f, 1, 3), .25f, -.3f)
            .Finish(-16, .14f)),

        // Cardboard flaps spring open, air rushes out, three notes rise.
        new(SoundId.FurnitureBoxOpen, _ => Flaps()
            .AddRun(.17f, .075f, "C5 F5 A5 C6", note => Marimba.Strike(note, .68f, 1.2f), .50f, .3f)
            .AddRun(.44f, .055f, "F6 A6 C7", note => MusicBox.Strike(note, .4f, .5f), .14f, -.4f)
            .Finish(-16, .20f)),

        new(SoundId.FurnitureBoxOpenNormal, _ => Flaps()
            .AddRun(.16f, .015f, "F4 A4 C5", note => Ukulele.Pluck(note, .7f, .5f), .5f, .2f)
            .Add(.34f, Marimba.Strike("F5", .6f, .9f), .5f)
            .Finish(-16, .16f)),

        new(SoundId.FurnitureBoxOpenRare, _ => Flaps()
            .AddRun(.16f, .015f, "F4 A4 D5", note => Ukulele.Pluck(note, .7f, .4f), .5f, .2f)
            .AddRun(.34f, .10f, "G5 A5 D6", note => Marimba.Strike(note, .7f, 1.1f), .5f, .25f)
            .Add(.54f, Winds.Whistle(Pitch.Hz("D6"), .5f, .35f), .20f).Add(.54f, Shaker(.7f), .5f)
            .Finish(-15, .20f)),

        // Everybody plays.
        new(SoundId.FurnitureBoxOpenUnique, _ => Flaps()
            .AddRun(.16f, .018f, "C4 F4 A4 C5", note => Ukulele.Pluck(note, .7f, .3f), .45f, .2f)
            .AddRun(.34f, .09f, "C5 F5 A5 C6 D6 F6", note => Marimba.Strike(note, .7f, 1.2f), .5f, .4f)
            .AddRun(.80f, .02f, "F3 C4 A4 F5", note => Ukulele.Pluck(note, .8f, 1.1f), .45f, .3f)
            .AddRun(.34f, 0, "F4 A4 C5", note => Winds.Pad(Pitch.Hz(note), .7f, .9f), .13f)
            .Add(.80f, Winds.Whistle(Pitch.Hz("F6"), .5f, .6f), .20f, .1f).Add(.80f, SoftDrum(66, .8f), .6f)
            .Add(.80f, Jingle(.6f), .25f, .3f)
            .Finish(-14, .26f)),

        // The shimmer for the light of a rare box.
        new(SoundId.FurnitureBoxOpenRareLight, _ => new Mix()
            .Add(0, Air(.8f, "0:900 .5:2400 1:1500", "0:0 .4:1 1:0", 1), .35f)
            .AddRun(0, 0, "F4 C5", note => Winds.Pad(Pitch.Hz(note), .6f, .5f), .20f)
            .AddRun(.08f, .085f, "A5 C6 G6 C7", note => MusicBox.Strike(note, .45f, .6f), .24f, .5f)
            .Finish(-18, .35f)),

        // The same, fuller, warmer and pulsing.
        new(SoundId.FurnitureBoxOpenUniqueLight, _ => new Mix()
            .Add(0, Air(1.3f, "0:700 .3:2000 .5:1400 .8:2900 1:1700", "0:0 .3:1 .45:.6 .75:1 1:0", .9f), .35f)
            .AddRun(0, .12f, "F3 C4 A4 D5", note => Winds.Pad(Pitch.Hz(note), .7f, .8f), .20f, .4f)
            .AddRun(.10f, .07f, "F5 A5 D6 F6 A6 D7", note => Glockenspiel.Strike(note, .4f, .6f), .16f, .6f)
            .AddRun(.72f, .07f, "G5 C6 D6 G6 C7", note => Glockenspiel.Strike(note, .4f, .6f), .15f, -.6f)
            .Finish(-16, .38f)),

        // One note for each star, a step higher each time, with a high accent.
        new(SoundId.RandomFurnitureBoxStar, Takes: 5, Rises: true, Make: step => new Mix()
            .Add(0, MusicBox.Strike(Pitch.Hz(Rising[step]) * 2, .65f, .9f), .42f)
            .Add(.006f, Kalimba.Strike(Rising[step], .5f, .4f), .22f, -.2f)
            .Add(.038f, Glockenspiel.Strike(Pitch.Hz(Rising[step]) * 3, .5f, .45f), .26f, .3f)
            .Add(0, Air(.12f, "0:2500 1:5200", "0:0 .25:1 1:0", 2), .14f)
            .Finish(-18, .30f)),

        // Parcel tape peeling off in jerks.
        new(SoundId.RemoveTape1, Takes: 2, Make: take => new Mix()
            .Add(0, Crumbs(.34f, "0:300 .3:1100 .5:500 .8:1400 1:200", 1300, 4600, 2.4f, take), .9f)
            .Add(0, Air(.34f, "0:1300 1:2300", "0:0 .3:.8 .5:.4 .85:1 1:0", 1.6f, take), .55f)
            .Add(.33f, Paper(.06f, 1200, take: take), .6f)
            .Finish(-19, .06f)),

        // Sleigh bells, three shakes.
        new(SoundId.JingleBell, _ => new Mix()
            .Add(0, Jingle(.9f), .8f, -.2f).Add(.18f, Jingle(.6f, 2), .6f, .2f).Add(.27f, Jingle(.6f, 3), .6f)
            .Add(.45f, Jingle(1, 4), .9f, -.1f)
            .AddRun(0, .225f, "A5 A5 A5", note => MusicBox.Strike(note, .4f, .35f), .20f)
            .Finish(-18, .20f)),

        // "Ho ho ho" with sleigh bells.
        new(SoundId.SantaHoho, _ => new Mix()
            .Add(0, Calls.Ho.Sing(128, .98f, 1)).Add(.33f, Calls.Ho.Sing(122, .98f, 2), .95f)
            .Add(.66f, Calls.Ho.Sing(110, .96f, 3), 1)
            .Add(.30f, Jingle(.5f), .18f, .5f).Add(.96f, Jingle(.6f, 2), .20f, .5f)
            .Finish(-15, .20f)),

        // Two chime plates over wooden tubes, a falling third.
        new(SoundId.DoorBell, _ => new Mix()
            .Add(0, Chime.Strike("A4", .85f, .5f), .75f, -.1f).Add(0, Wood.Strike(620, .5f, 1), .35f)
            .Add(.42f, Chime.Strike("F4", .85f, .6f, 2), .80f, .1f).Add(.42f, Wood.Strike(540, .5f, 1, 2), .35f)
            .Finish(-16, .28f)),

        // A leather tongue on a wooden wheel. At first it comes fifty times a second.
        new(SoundId.SlotMove, Takes: 4, Make: take => new Mix()
            .Add(0, Wood.Strike(880 + 46 * take, .55f, .45f, take), .8f)
            .Add(0, Marimba.Strike(take % 2 == 0 ? "F5" : "G5", .35f, .12f, take), .35f)
            .Finish(-23, .02f)),

        new(SoundId.SlotButtonShow, _ => new Mix()
            .Add(0, Drop(260, .8f, 1.3f, .13f), .7f).Add(.09f, Box.Strike(330, .5f, .8f), .4f)
            .AddRun(.09f, .07f, "C5 D5 G5", note => Kalimba.Strike(note, .5f, .5f), .40f, .2f)
            .Finish(-18, .14f)),

        new(SoundId.SlotReward, _ => new Mix()
            .AddRun(0, .085f, "G4 C5 D5 G5", note => Marimba.Strike(note, .7f, .9f), .5f, .3f)
            .AddRun(.34f, .012f, "C4 F4 A4 C5", note => Ukulele.Pluck(note, .8f, .8f), .45f, .2f)
            .Add(.34f, Marimba.Strike("C6", .8f, 1.2f), .5f).Add(.34f, Shaker(.9f), .6f)
            .Add(.44f, Bell.Strike("F6", .4f, .35f), .14f)
            .Finish(-15, .20f)),
    ];

    /// <summary>
    /// The cardboard part shared by the normal, rare, unique and plain box openings: two box
    /// strikes at .03 and .085, then air from .06 to .48. It returns a new, unfinished Mix on each
    /// call, because the callers add their own layers to it and a shared one would collect the
    /// notes of all of them. Their music enters at .16 or .17, after both strikes but while the air
    /// still flows, so later strikes here would run into the first notes of all four.
    /// </summary>
    private static Mix Flaps() => new Mix()
        .Add(0, Paper(.12f, 1100), .8f).Add(.03f, Box.Strike(185, .9f, 1.5f), .9f, -.2f)
        .Add(.085f, Box.Strike(235, .7f, 1.2f, 2), .6f, .2f)
        .Add(.06f, Air(.42f, "0:350 .6:1500 1:2300", "0:0 .3:1 1:0", 1.1f), .45f);
}
