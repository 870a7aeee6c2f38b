/*
 * Holds the voices as data; Call.Sing turns one into samples at a given pitch. In a curve text
 * each pair is a time, from 0 at the start to 1 at the end, and the value there, so the same shape
 * stretches with Seconds. Every Loud curve starts and ends at 0, and Sing multiplies each sample
 * by it, so a call rises from silence and returns to it. Calls without a Tract keep a cat's mouth,
 * and those that flutter name their own TrillHz. The instances are shared, and Sing only reads
 * them.
 */
namespace Sound;

/// <summary>The animal calls: gliding for cats, bursts for dogs, chatter for small animals.</summary>
internal static class Calls
{
    /// <summary>"Mi-aow?"</summary>
    public static readonly Call Meow = new(.62f, Pitch: "0:.78 .22:1.04 .5:1.08 .8:1 1:.86",
        Mouth: "0:0 .10:.05 .34:.95 .62:.75 1:.08", Tongue: "0:.95 .30:.75 .65:.35 1:.05",
        Loud: "0:0 .07:.45 .30:1 .65:.8 1:0", Breath: "0:.18 .3:.10 1:.32", Rough: "0:.15 .2:.03 .8:.04 1:.35", Trill: 0);

    /// <summary>Short and high, with rising pitch.</summary>
    public static readonly Call Mew = new(.34f, Pitch: "0:.80 .3:1 .7:1.08 1:1.24",
        Mouth: "0:.02 .35:.62 .7:.5 1:.10", Tongue: "0:1 .5:.85 1:.55",
        Loud: "0:0 .10:.6 .35:1 .7:.6 1:0", Breath: "0:.22 .5:.14 1:.26", Rough: "0:.1 .3:.02 1:.15", Trill: 0);

    /// <summary>"Brrp?", with which cats greet those they like.</summary>
    public static readonly Call Trill = new(.36f, Pitch: "0:.74 .4:.90 .75:1.18 1:1.34",
        Mouth: "0:0 .45:.14 .75:.45 1:.08", Tongue: "0:.6 1:.75",
        Loud: "0:0 .12:.7 .7:1 1:0", Breath: "0:.14 1:.10", Rough: 0, Trill: "0:.85 .55:.75 .8:.1 1:0", TrillHz: 25);

    /// <summary>A trill that opens into a meow.</summary>
    public static readonly Call Greeting = new(.66f, Pitch: "0:.70 .25:.86 .42:1.18 .62:1.20 1:.80",
        Mouth: "0:0 .24:.08 .45:1 .7:.8 1:.05", Tongue: "0:.8 .45:.70 1:.1",
        Loud: "0:0 .06:.6 .25:.6 .42:1 .7:.8 1:0", Breath: "0:.18 .5:.10 1:.28", Rough: "0:.1 .5:.03 .8:.04 1:.3",
        Trill: "0:.8 .28:.7 .4:0 1:0", TrillHz: 26);

    /// <summary>Long and low.</summary>
    public static readonly Call Yowl = new(.86f, Pitch: "0:.84 .2:1.02 .45:1.10 .7:.98 1:.66",
        Mouth: "0:.03 .18:.45 .40:1 .7:.70 1:.05", Tongue: "0:.55 .3:.6 .6:.25 1:0",
        Loud: "0:0 .10:.6 .35:1 .7:.85 1:0", Breath: "0:.16 .4:.11 1:.36", Rough: "0:.25 .3:.10 .7:.18 1:.55", Trill: 0);

    /// <summary>Half a yawn.</summary>
    public static readonly Call Sigh = new(.92f, Pitch: "0:.86 .22:.98 .55:.86 1:.58",
        Mouth: "0:0 .12:.05 .38:.55 .65:.36 1:.02", Tongue: "0:.7 .5:.4 1:.1",
        Loud: "0:0 .12:.5 .32:1 .6:.55 1:0", Breath: "0:.2 .5:.2 1:.6", Rough: "0:0 .6:0 1:.4", Trill: 0);

    /// <summary>"Wuff" from a big chest.</summary>
    public static readonly Call Woof = new(.25f, Pitch: "0:.66 .18:1.10 .45:1.02 1:.55",
        Mouth: "0:.02 .20:.75 .5:.55 1:.04", Tongue: "0:0 .3:.25 1:.05",
        Loud: "0:0 .06:.9 .16:1 .45:.70 1:0",
        Breath: "0:.25 .2:.28 .6:.40 1:.9", Rough: "0:.3 .2:.75 .5:.6 1:.9", Trill: 0, Tract: .50f);

    /// <summary>
    /// Lies between Woof and Yap in length and in Tract. The pitch leaps from .62 to 1.20 in the
    /// first fifth, about 35 ms, then drops to .55: sung at 200 Hz that is 124, 240 and 110 Hz
    /// before the random drift. Breath ends at .9, which leaves the voice a share of .1, so the
    /// bark goes out as a puff of air.
    /// </summary>
    public static readonly Call Ruff = new(.175f, Pitch: "0:.62 .20:1.20 .45:1.12 1:.55",
        Mouth: "0:.05 .24:1 .6:.7 1:.05", Tongue: "0:.1 .35:.45 1:.10",
        Loud: "0:0 .06:.95 .18:1 .42:.78 1:0",
        Breath: "0:.25 .2:.24 .6:.38 1:.9", Rough: "0:.3 .2:.85 .6:.65 1:.9", Trill: 0, Tract: .64f);

    /// <summary>
    /// Sing varies the length by up to 6 percent, so .115 seconds become about .108 to .122. Rough
    /// peaks at .75 a quarter of the way in, where the factor of the logistic map is 3.45 + .5 *
    /// .75 = 3.825, well into chaos: this makes the harsh attack. The pitch ends at .70 and Breath
    /// at .7, so the end is higher and less airy than Ruff's.
    /// </summary>
    public static readonly Call Yap = new(.115f, Pitch: "0:.66 .25:1.24 .5:1.14 1:.70",
        Mouth: "0:.1 .25:1 .6:.75 1:.1", Tongue: "0:.3 .4:.65 1:.35",
        Loud: "0:0 .07:.9 .22:1 .5:.75 1:0", Breath: "0:.2 .3:.18 1:.7", Rough: "0:.2 .3:.75 1:.7", Trill: 0, Tract: .84f);

    /// <summary>A muffled bark with a closed mouth.</summary>
    public static readonly Call Boof = new(.24f, Pitch: "0:.76 .25:1 1:.60",
        Mouth: "0:0 .3:.26 1:0", Tongue: "0:.05 .5:.15 1:0",
        Loud: "0:0 .12:1 .45:.55 1:0", Breath: "0:.4 .5:.55 1:.95", Rough: "0:.4 .4:.7 1:.8", Trill: 0, Tract: .54f);

    /// <summary>
    /// The longest call. Rough falls from .6 to .08 by .35, which takes the logistic map's factor
    /// from 3.75 to 3.49, out of chaos: a hoarse start clears into a steady tone, and roughness
    /// returns only towards the end. Loud dips to .72 at .55, just where the pitch peaks, and
    /// swells again to .85. As loudness also brightens the voice in Sing, the dip sounds darker
    /// too. Tongue near 0 holds the "oo".
    /// </summary>
    public static readonly Call Howl = new(1.05f, Pitch: "0:.62 .22:1 .55:1.12 .8:1.05 1:.72",
        Mouth: "0:.02 .25:.52 .45:.34 .7:.44 1:.06", Tongue: "0:.35 .3:.10 .7:.04 1:0",
        Loud: "0:0 .12:.55 .32:1 .55:.72 .72:.85 1:0",
        Breath: "0:.3 .4:.18 1:.4", Rough: "0:.6 .2:.25 .35:.08 .7:.14 1:.5", Trill: 0, Tract: .78f);

    /// <summary>"A-roo": between a bark and a howl.</summary>
    public static readonly Call Aroo = new(.58f, Pitch: "0:.70 .14:1.10 .26:.84 .55:1.26 .8:1.16 1:.74",
        Mouth: "0:.1 .12:.9 .28:.30 .55:.60 .8:.35 1:.06", Tongue: "0:.3 .14:.45 .3:.05 .6:.15 1:.02",
        Loud: "0:0 .05:.9 .14:1 .26:.45 .48:.9 .8:.5 1:0",
        Breath: "0:.25 .3:.20 1:.4", Rough: "0:.7 .2:.6 .32:.14 .6:.10 1:.4", Trill: 0, Tract: .76f);

    /// <summary>A nasal whine.</summary>
    public static readonly Call Whimper = new(.42f, Pitch: "0:.86 .3:1.16 .6:1.06 .8:1.12 1:.88",
        Mouth: "0:0 .4:.10 1:.02", Tongue: "0:.7 1:.6",
        Loud: "0:0 .15:.8 .5:1 .8:.7 1:0",
        Breath: "0:.22 .5:.14 1:.4", Rough: 0, Trill: "0:.1 .5:.35 1:.2", TrillHz: 9, Tract: .86f);

    /// <summary>More nose than voice.</summary>
    public static readonly Call Snort = new(.20f, Pitch: "0:1 .4:1.2 1:.8",
        Mouth: "0:.1 .4:.22 1:.05", Tongue: "0:.3 .5:.5 1:.2",
        Loud: "0:0 .15:1 .5:.8 1:0",
        Breath: "0:.75 .5:.70 1:.95", Rough: "0:.8 1:1", Trill: "0:.6 1:.8", TrillHz: 42, Tract: .70f);

    /// <summary>
    /// The largest Tract here, so the shortest mouth. With Rough at 0 the chaos has no effect on
    /// the cycles, and only the small random changes of strength and length remain: the tone stays
    /// clear. Sung above 700 Hz, it uses the tables with 7 harmonics; that choice looks at the
    /// pitch passed to Sing, not at the curve's peak of 1.10.
    /// </summary>
    public static readonly Call Squeak = new(.095f, Pitch: "0:.78 .35:1.10 .7:1.04 1:.80",
        Mouth: "0:.1 .4:.5 1:.1", Tongue: "0:.9 1:.8",
        Loud: "0:0 .15:.9 .5:1 1:0", Breath: "0:.16 1:.3", Rough: 0, Trill: 0, Tract: 1.45f);

    /// <summary>
    /// The pitch dips from 1.1 to .94 and then rises to 1.2, the reverse of Squeak's arch. Rough
    /// goes from .5 to .3, so the logistic map's factor stays between 3.70 and 3.60, just inside
    /// chaos, and the cycles remain uneven to the end. The mouth is still open at .2 when the call
    /// ends; Loud alone brings the silence.
    /// </summary>
    public static readonly Call Chitter = new(.085f, Pitch: "0:1.1 .4:.94 1:1.2",
        Mouth: "0:.1 .4:.65 1:.2", Tongue: "0:.6 1:.8",
        Loud: "0:0 .15:1 .5:.7 1:0", Breath: "0:.35 1:.4", Rough: "0:.5 1:.3", Trill: 0, Tract: 1.25f);

    /// <summary>A pitched purr.</summary>
    public static readonly Call Churr = new(.58f, Pitch: "0:.82 .3:1 .6:1.14 1:.92",
        Mouth: "0:.05 .4:.38 1:.08", Tongue: "0:.5 .5:.7 1:.5",
        Loud: "0:0 .12:.8 .5:1 .8:.7 1:0",
        Breath: "0:.22 1:.3", Rough: "0:.15 1:.25", Trill: "0:.85 1:.8", TrillHz: 19, Tract: 1.05f);

    /// <summary>A hum with a closed mouth.</summary>
    public static readonly Call Hum = new(.17f, Pitch: "0:.9 .4:1.06 1:.82",
        Mouth: "0:0 .5:.12 1:0", Tongue: "0:.3 1:.35",
        Loud: "0:0 .2:1 .6:.7 1:0", Breath: "0:.3 1:.45", Rough: "0:.1 1:.3", Trill: 0, Tract: 1.05f);

    /// <summary>Three uneven sniffs over a low hum.</summary>
    public static readonly Call Sniff = new(.74f, Pitch: "0:.96 .3:1.08 .6:.94 1:.80",
        Mouth: "0:.04 .08:.16 .2:.02 .34:.20 .46:.02 .64:.24 1:.02", Tongue: "0:.1 .34:.3 1:.05",
        Loud: "0:0 .06:.8 .15:.07 .27:.05 .33:.6 .39:.08 .52:.06 .62:1 .74:.25 .86:.12 1:0",
        Breath: "0:.94 .10:.92 .16:.3 .27:.3 .30:.94 .36:.9 .40:.3 .52:.3 .56:.94 .70:.9 .80:.35 1:.4",
        Rough: "0:.2 1:.35", Trill: 0, Tract: .95f);

    /// <summary>A soft growl.</summary>
    public static readonly Call Grumble = new(.55f, Pitch: "0:.9 .4:1.04 1:.72",
        Mouth: "0:.02 .4:.20 1:.03", Tongue: "0:.2 .5:.4 1:.1",
        Loud: "0:0 .15:.8 .5:1 1:0",
        Breath: "0:.25 1:.4", Rough: "0:.5 .5:.85 1:.7", Trill: "0:.35 1:.5", TrillHz: 31, Tract: .95f);

    /// <summary>One syllable of Santa's laugh.</summary>
    public static readonly Call Ho = new(.27f, Pitch: "0:1.04 .3:1.08 1:.84",
        Mouth: "0:.12 .3:.16 1:.04", Tongue: 0,
        Loud: "0:0 .10:.35 .25:1 .6:.75 1:0",
        Breath: "0:.9 .16:.55 .3:.10 .7:.12 1:.5", Rough: "0:.1 1:.2", Trill: 0, Tract: .66f);

    /// <summary>One syllable of the talk in speech boxes.</summary>
    public static readonly Call Syllable = new(.075f, Pitch: "0:.94 .4:1.05 1:.92",
        Mouth: "0:.05 .4:.45 1:.08", Tongue: "0:.3 .5:.6 1:.4",
        Loud: "0:0 .2:1 .6:.7 1:0", Breath: "0:.15 1:.2", Rough: 0, Trill: 0, Tract: .95f);
}
