/*
 * Turns a table of breeds into playable sound effects. Each row is a Voice, and Effects wraps it
 * in an Effect whose id comes from IdOf and whose maker is the row's own Speak. Building the table
 * or the effects computes no audio; that happens when Make is invoked with a take number. IdOf
 * lets other code reach a voice from the breed name alone.
 */
using static Sound.Calls;

namespace Sound;

/// <summary>What each breed sounds like.</summary>
public static class Voices
{
    /// <summary>
    /// Times and Gap are left out for a single call, where Gap has no effect. Speak lowers the
    /// pitch by 3.5% and the gain by .14 with each repeat: in take 0, Quokky's fifth chitter starts
    /// at .40 s, at 880 * .86 = 757 Hz and gain .44. Beyond eight repeats the gain would turn
    /// negative. The breed's spelling feeds both the effect id and the seed, and two names that
    /// differ only in case would share an id.
    /// </summary>
    private static readonly Voice[] All =
    [
        new("Corgi",       Ruff,     335, .98f, Times: 2, Gap: .24f),
        new("Milo",        Aroo,     400, 1.00f),
        new("Skipy",       Yap,      560, .92f, Times: 2, Gap: .17f),
        new("Buddy",       Snort,    240, .95f, Times: 2, Gap: .27f),
        new("Goldie",      Woof,     225, 1.00f, Times: 2, Gap: .34f),
        new("CoCo",        Ruff,     440, 1.10f),
        new("Brandy",      Howl,     235, .80f),
        new("Molly",       Ruff,     385, 1.04f, Times: 2, Gap: .19f),
        new("JinDo",       Ruff,     295, .90f),
        new("Dinky",       Woof,     300, 1.22f, Times: 3, Gap: .22f),
        new("Peanut",      Yap,      790, 1.14f, Times: 3, Gap: .13f),
        new("Pepper",      Ruff,     260, .94f, Times: 3, Gap: .21f),
        new("Dexter",      Woof,     182, .88f),
        new("Marshmallow", Yap,      640, 1.02f),
        new("MungChi",     Boof,     205, .92f, Times: 2, Gap: .38f),
        new("Prince",      Whimper,  620, .96f),
        new("BeBe",        Yap,      720, 1.18f, Times: 2, Gap: .22f),
        new("Puggy",       Snort,    310, 1.12f, Times: 3, Gap: .21f),
        new("Yogy",        Yap,      690, 1.08f, Times: 4, Gap: .12f),
        new("ChuChu",      Whimper,  470, .86f, Times: 2, Gap: .46f),
        new("Santa",       Woof,     148, .78f, Times: 2, Gap: .44f),
        new("Hush",        Howl,     395, 1.00f),
        new("Snow",        Aroo,     480, 1.08f, Times: 2, Gap: .62f),
        new("PomPom",      Yap,      610, 1.22f, Times: 3, Gap: .16f),
        new("Sonny",       Aroo,     590, 1.18f),
        new("Oreo",        Ruff,     410, 1.00f, Times: 4, Gap: .15f),
        new("DoDo",        Woof,     250, 1.08f),
        new("PiBi",        Whimper,  780, 1.12f, Times: 2, Gap: .36f),
        new("ShaSha",      Boof,     168, .84f),

        new("Cheese",      Meow,     560, 1.00f),
        new("Wegie",       Trill,    460, .92f, Times: 2, Gap: .42f),
        new("Tom",         Yowl,     410, .94f),
        new("Curry",       Greeting, 640, 1.02f),
        new("Nugget",      Mew,      780, 1.12f, Times: 2, Gap: .40f),
        new("Tabby",       Greeting, 530, .96f),
        new("BonBon",      Sigh,     500, 1.04f),
        new("Leo",         Trill,    380, .84f),
        new("Chou",        Sigh,     410, .90f),
        new("Toffee",      Yowl,     530, 1.06f),
        new("Loutie",      Mew,      640, 1.00f),
        new("TicTacToe",   Meow,     680, 1.08f),
        new("Milky",       Meow,     480, .92f),
        new("Pink",        Yowl,     660, 1.14f),
        new("Cream",       Sigh,     610, 1.12f),
        new("Oddie",       Mew,      900, 1.18f),
        new("Lovey",       Trill,    590, 1.04f),

        new("Chilla",      Squeak,  1250, .96f, Times: 3, Gap: .14f),
        new("Babara",      Churr,    760, .86f),
        new("Vanilla",     Hum,      390, 1.00f, Times: 3, Gap: .20f),
        new("Pokey",       Sniff,    330, 1.00f),
        new("Hamsta",      Squeak,  1900, 1.12f, Times: 2, Gap: .13f),
        new("Quokky",      Chitter,  880, 1.00f, Times: 5, Gap: .10f),
        new("Coonie",      Churr,    450, 1.02f),
    ];

    /// <summary>
    /// Every read builds a new array. Take 0 uses the pitch as written, and take 1 multiplies pitch
    /// and spacing by 1.07, so Corgi calls at 335 Hz, then at about 358.
    /// </summary>
    internal static Effect[] Effects => [.. All.Select(voice => new Effect(voice.Id, voice.Speak, Takes: 2))];

    /// <summary>The effect id of a breed's voice.</summary>
    public static string IdOf(string breed) => $"voice_{breed.ToLowerInvariant()}";
}
