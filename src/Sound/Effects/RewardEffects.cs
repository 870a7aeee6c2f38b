using static Sound.Bar;
using static Sound.Foley;
using static Sound.PluckedString;

namespace Sound;

/// <summary>Sounds of coins, hearts, medals and other rewards.</summary>
internal static class RewardEffects
{
    private static readonly string[] Rising = ["F5", "G5", "A5", "C6", "D6", "F6"];

    public static readonly Effect[] All =
    [
        // One coin dropped on others in a wooden dish.
        new(SoundId.CoinOne, Takes: 4, Make: take => new Mix()
            .Add(0, Coin.Strike(1900 + 110 * take, .40f, .7f, take), .70f)
            .Add(.034f + .004f * take, Coin.Strike(2350 - 80 * take, .30f, .6f, take + 7), .45f)
            .Add(0, Kalimba.Strike(take % 2 == 0 ? "C6" : "D6", .5f, .35f), .30f)
            .Add(.002f, Wood.Strike(840, .4f, .8f, take), .40f)
            .Finish(-20, .10f)),

        // Five of them into a palm, which closes.
        new(SoundId.CoinHand, Takes: 3, Make: take => Shower(coins: 5, seconds: .20f, take + 60)
            .Add(.02f, Box.Strike(300, .4f, .7f, take), .35f).Add(.17f, Cloth(.12f, 800, take), .6f)
            .AddRun(.03f, .07f, "A5 C6", note => Kalimba.Strike(note, .45f, .4f), .26f, .2f)
            .Finish(-18, .10f)),

        // A purse set down: cloth, a thud and a thinning shower of coins, over a chord.
        new(SoundId.CoinBag, Takes: 2, Make: take => Shower(coins: 17, seconds: .62f, take + 40)
            .Add(0, Cloth(.30f, 700, take), .7f).Add(.02f, Box.Strike(150, .8f, 1.6f, take), .9f)
            .AddRun(.10f, .062f, "F4 A4 C5 F5", note => Kalimba.Strike(note, .5f, .45f), .34f, .3f)
            .Finish(-16, .14f)),

        // A leaf's rustle and a rising fourth.
        new(SoundId.Clover, Takes: 3, Make: take => new Mix()
            .Add(0, Cloth(.07f, 2300, take), .40f)
            .Add(.012f, Marimba.Strike(take == 1 ? "D5" : "C5", .45f, .6f, take), .45f, -.1f)
            .Add(.060f, Marimba.Strike(take == 1 ? "G5" : "F5", .55f, .7f, take), .50f, .1f)
            .Add(.062f, Glockenspiel.Strike("C7", .3f, .25f), .08f)
            .Finish(-19, .14f)),

        // A wrapper crackles, and a hard sweet clicks.
        new(SoundId.ChristmasCandy, Takes: 2, Make: take => new Mix()
            .Add(0, Crumbs(.15f, "0:200 .4:700 1:90", 2600, 7200, 1.6f, take), .9f)
            .Add(0, Paper(.13f, 3600, take: take), .35f)
            .Add(.11f, Glass.Strike("D6", .5f, .5f, take), .30f).Add(.15f, Jingle(.4f, take), .16f, .2f)
            .Add(.11f, Wood.Strike(1250, .4f, .7f), .3f)
            .Finish(-19, .12f)),

        // A ticket is torn off, followed by a ukulele.
        new(SoundId.BestFriendCoupon, Takes: 2, Make: take => new Mix()
            .Add(0, Crumbs(.12f, 460, 1500, 4200, 2, take), .55f).Add(0, Paper(.14f, 2100, "0:0 .7:1 1:0", take), .6f)
            .AddRun(.13f, .016f, "F4 A4 C5", note => Ukulele.Pluck(note, .6f, .35f, take), .5f, .2f)
            .AddRun(.27f, .014f, "A4 C5 F5", note => Ukulele.Pluck(note, .6f, .5f, take), .5f, .2f)
            .Finish(-18, .12f)),

        // The teeth of a comb flick through fur.
        new(SoundId.Comb, Takes: 3, Make: take =>
        {
            var mix = new Mix().Add(0, Cloth(.30f, 1700, take), .8f);
            for (var tooth = 0u; tooth < 11; tooth++)
            {
                var pluck = Wood.Strike(1150 + 62 * tooth + 20 * take, .22f, .4f, tooth + take);
                mix.Add(.02f + .021f * tooth, pluck, .34f, .08f * tooth - .4f);
            }
            return mix.Add(.26f, Drop(440, .5f, .4f, .08f), .3f).Finish(-20, .06f);
        }),

        // A rustle and three soft notes.
        new(SoundId.FlowerGift, _ => new Mix()
            .Add(0, Air(.45f, "0:900 .5:1500 1:1100", "0:0 .3:.8 1:0", .8f), .30f).Add(0, Cloth(.12f, 1800), .3f)
            .AddRun(.05f, .11f, "A4 C5 G5", note => Kalimba.Strike(note, .5f, .7f), .50f, .2f)
            .Add(.27f, Winds.Whistle(Pitch.Hz("G5"), .35f, .35f), .16f)
            .Finish(-18, .24f)),

        // A run up the marimba, a chord that stays, a whistle on top, a pinch of bells.
        new(SoundId.LevelUp, _ => new Mix()
            .AddRun(0, .095f, "F4 A4 C5 F5 A5", note => Marimba.Strike(note, .68f, 1.2f), .60f, .3f)
            .AddRun(.48f, 0, "F3 C4 A4 D5", note => Ukulele.Pluck(note, .7f, 1.1f), .40f)
            .Add(.48f, Marimba.Strike("C6", .8f, 1.5f), .55f).Add(.48f, Winds.Whistle(Pitch.Hz("C6"), .55f, .75f), .26f, .1f)
            .AddRun(.30f, 0, "F4 A4 C5", note => Winds.Pad(Pitch.Hz(note), .6f, .9f), .12f)
            .AddRun(.56f, .07f, "C6 F6 A6 C7", note => Glockenspiel.Strike(note, .4f, .5f), .13f, -.5f)
            .Add(.48f, SoftDrum(66, .7f), .55f)
            .Finish(-14, .25f)),

        // A heavy, soft thud and a quiet shimmer.
        new(SoundId.MedalShow, _ => new Mix()
            .Add(0, Cloth(.14f, 500), .5f).Add(.04f, Box.Strike(165, .7f, 1.5f), .7f)
            .Add(.045f, Chime.Strike("F5", .6f, .35f), .40f)
            .AddRun(.13f, .09f, "A5 D6", note => Chime.Strike(note, .45f, .35f), .24f, .3f)
            .Add(.05f, Winds.Pad(Pitch.Hz("F4"), .6f, .4f), .12f)
            .Finish(-17, .24f)),

        new(SoundId.MedalArrive, Takes: 3, Make: take => new Mix()
            .Add(0, Coin.Strike(1650 + 130 * take, .6f, .9f, take), .65f)
            .Add(0, Box.Strike(260 + 12 * take, .5f, .8f, take), .5f)
            .Add(.004f, Marimba.Strike(Rising[take], .4f, .5f), .30f)
            .Finish(-19, .12f)),

        // A heart pops up like a bubble; each one a step higher than the last.
        new(SoundId.HeartShow, Takes: 5, Rises: true, Make: step => new Mix()
            .Add(0, Drop(Pitch.Hz(Rising[step]) / 2, .8f, 1.2f, .10f), .55f)
            .Add(.045f, Marimba.Strike(Rising[step], .6f, .9f), .55f)
            .Add(.045f, MusicBox.Strike(Pitch.Hz(Rising[step]) * 2, .5f, .5f), .30f)
            .Finish(-18, .20f)),

        // A soft thud, then a third.
        new(SoundId.HeartArrive, Takes: 2, Make: take => new Mix()
            .Add(0, Cloth(.09f, 600, take), .50f).Add(0, Drop(349, .6f, .2f, .10f), .60f)
            .Add(0, Marimba.Strike("A4", .5f, .5f, take), .40f, -.15f)
            .Add(.060f, Marimba.Strike("C5", .55f, .6f, take), .45f, .15f)
            .Add(.062f, MusicBox.Strike("C6", .45f, .35f), .24f, .15f)
            .Finish(-19, .20f)),

        // Bubbles, quick and light: it is played in a row.
        new(SoundId.AdsHeartShow, Takes: 3, Make: take => new Mix()
            .Add(0, Drop(520 + 90 * take, .8f, 1.5f, .07f), .7f)
            .Add(.028f, Drop(760 + 120 * take, .5f, 1.2f, .05f), .4f, .2f)
            .Add(.03f, Kalimba.Strike(Rising[take + 2], .35f, .25f), .20f)
            .Finish(-20, .10f)),

        // The new-friend fanfare: strings, a swell and slow bells.
        new(SoundId.FriendShipFull, _ => new Mix()
            .AddRun(0, .055f, "F3 C4 A4 C5 G5", note => Guitar.Pluck(note, .6f, 1.5f), .42f, .3f)
            .AddRun(.05f, 0, "F4 A4 C5", note => Winds.Pad(Pitch.Hz(note), .6f, .9f), .13f)
            .AddRun(.34f, .12f, "C6 A5 D6 F6", note => Glockenspiel.Strike(note, .4f, .6f), .17f, .4f)
            .Add(.30f, Drop(175, .7f, .2f, .16f), .5f).Add(.52f, Drop(175, .5f, .2f, .16f), .4f)
            .Finish(-15, .30f)),

        // Two hops and a closing note.
        new(SoundId.GetItem, _ => new Mix()
            .Add(0, Drop(300, .7f, .9f, .09f), .6f).Add(.24f, Drop(380, .6f, .9f, .08f), .5f)
            .Add(.24f, Box.Strike(280, .4f, .7f), .3f)
            .AddRun(.42f, .055f, "C5 F5 G5 C6", note => Marimba.Strike(note, .6f, .9f), .50f, .25f)
            .Add(.60f, Glockenspiel.Strike("C7", .35f, .4f), .10f)
            .Finish(-16, .20f)),

        new(SoundId.NumberShow, Takes: 2, Make: take => new Mix()
            .Add(0, Drop(410 + 60 * take, .7f, 1, .08f), .6f).Add(.03f, MusicBox.Strike("F5", .5f, .35f, take), .35f)
            .Add(0, Wood.Strike(900, .35f, .7f, take), .3f)
            .Finish(-20, .12f)),

        new(SoundId.ReactionGood, Takes: 2, Make: take => new Mix()
            .AddRun(0, .075f, take == 0 ? "C5 F5 A5" : "D5 G5 A5", note => Ukulele.Pluck(note, .65f, .4f), .5f, .2f)
            .Add(.15f, Marimba.Strike("A5", .55f, .7f), .35f).Add(.15f, Shaker(.5f, take), .35f)
            .Finish(-18, .14f)),

        // A breaking heart: a wafer's crack and a string that bends down.
        new(SoundId.ReactionBad, _ => new Mix()
            .Add(0, Crumbs(.06f, "0:900 1:200", 900, 2800, 4), .8f).Add(0, Wood.Strike(560, .5f), .4f)
            .Add(.09f, Guitar.Pluck("D4", .45f, .20f), .6f)
            .Add(.27f, Guitar.Pluck("C4", .40f, .35f), .6f)
            .Add(.27f, Drop(210, .5f, -.3f, .18f), .4f)
            .Finish(-18, .10f)),
    ];

    /// <summary>Falling coins at a decreasing rate.</summary>
    private static Mix Shower(int coins, float seconds, uint take)
    {
        var rng = new Rng(take);
        var mix = new Mix();
        for (var i = 0; i < coins; i++)
        {
            var part = i / (float)coins;
            var coin = Coin.Strike(rng.Between(2300, 4300), rng.Between(.25f, .6f), .7f, take * 20 + (uint)i);
            mix.Add(.02f + seconds * part * part + .015f * rng.Unit(), coin, .62f * (1 - .6f * part), rng.Between(-.5f, .5f));
        }
        return mix;
    }
}
