using static Sound.Bar;
using static Sound.Foley;
using static Sound.PluckedString;

namespace Sound;

/// <summary>Interface sounds: buttons, windows and speech.</summary>
internal static class InterfaceEffects
{
    private static readonly string[] Ticks = ["A5", "C6", "D6", "G5"];

    public static readonly Effect[] All =
    [
        // A wooden click: the press, and a lighter release.
        new(SoundId.ButtonClick, Takes: 3, Make: take => new Mix()
            .Add(0, Wood.Strike(740 + 16 * take, .60f, 1, take)).Add(0, Cloth(.03f, 1400, take), .3f)
            .Add(.046f, Wood.Strike(1080 + 20 * take, .35f, .8f, take + 5), .45f)
            .Finish(-20, .08f)),

        // A click whose second half is lower, with a brush of cloth.
        new(SoundId.Cancel, Takes: 2, Make: take => new Mix()
            .Add(0, Wood.Strike(700 + 14 * take, .5f, 1, take))
            .Add(.075f, Wood.Strike(470 + 10 * take, .5f, 1.3f, take + 3), .8f)
            .Add(.03f, Cloth(.16f, 700, take), .45f)
            .Finish(-21, .08f)),

        // "Mm-mm": two muted strings, the second lower.
        new(SoundId.Negative, _ => new Mix()
            .Add(0, Guitar.Pluck("C4", .40f, .05f))
            .Add(.15f, Guitar.Pluck("A3", .45f, .09f, 2))
            .Add(0, Box.Strike(262, .5f, .8f), .35f).Add(.15f, Box.Strike(220, .5f), .40f)
            .Finish(-18, .06f)),

        // A small wooden till: push, drawer, bell, and one coin.
        new(SoundId.Purchase, _ => new Mix()
            .Add(0, Wood.Strike(480, .6f), .45f).Add(.035f, Box.Strike(190, .7f), .55f)
            .Add(.085f, Bell.Strike("F6", .5f, .42f), .30f, .1f).Add(.085f, Kalimba.Strike("F5", .6f, .5f), .40f)
            .Add(.19f, Coin.Strike(3300, .45f, .7f), .50f, -.2f).Add(.225f, Coin.Strike(3950, .35f, .6f, 2), .36f, -.1f)
            .Add(.19f, Kalimba.Strike("C6", .55f, .5f), .40f)
            .Finish(-16, .16f)),

        // A very quiet tick, since it plays ten times a second.
        new(SoundId.HighTick, Takes: 4, Make: take => new Mix()
            .Add(0, Kalimba.Strike(Ticks[take], .30f, .08f, take), .20f)
            .Add(0, Wood.Strike(1350 + 90 * take, .45f, .8f, take), .60f)
            .Finish(-26, 0)),

        // A short, muffled syllable.
        new(SoundId.Talk, Takes: 6, Make: take => new Mix()
            .Add(0, Calls.Syllable.Sing(470 * MathF.Pow(2, take * 5 % 7 / 12f), 1, take))
            .Finish(-24, .04f)),

        new(SoundId.TalkNext, Takes: 2, Make: take => new Mix()
            .Add(0, Paper(.07f, 1500, take: take), .5f).Add(.02f, Wood.Strike(620 + 30 * take, .4f, .8f, take), .5f)
            .Finish(-22, .05f)),

        // A paper swish and two notes.
        new(SoundId.WindowOpen, _ => new Mix()
            .Add(0, Air(.17f, "0:420 1:1150", "0:0 .5:1 1:0", 1), .5f).Add(.01f, Paper(.10f, 1300), .3f)
            .AddRun(.07f, .05f, "C5 F5", note => Kalimba.Strike(note, .4f, .3f), .40f, .2f)
            .Finish(-21, .10f)),

        new(SoundId.WindowClose, _ => new Mix()
            .Add(0, Air(.15f, "0:950 1:380", "0:0 .3:1 1:0", 1), .6f).Add(.10f, Box.Strike(250, .4f, .7f), .5f)
            .Add(.10f, Kalimba.Strike("F4", .3f, .2f), .25f)
            .Finish(-22, .08f)),

        // A wooden bead runs along its wire to the other end.
        new(SoundId.Toggle, Takes: 2, Make: take => new Mix()
            .Add(0, Air(.11f, 1500, "0:0 .3:.6 1:.4", 3, take), .35f)
            .Add(.10f, Wood.Strike(take == 0 ? 980 : 840, .6f, .9f, take), .8f).Add(.10f, Box.Strike(330, .3f, .6f), .3f)
            .Finish(-21, .06f)),
    ];
}
