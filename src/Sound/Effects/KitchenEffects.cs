using static Sound.Bar;
using static Sound.Foley;

namespace Sound;

/// <summary>Wafers, cream, drawers and paper.</summary>
internal static class KitchenEffects
{
    public static readonly Effect[] All =
    [
        // A wafer cone slips out of the stack: a dry rub, crisp crumbs, a hollow tap.
        new(SoundId.PickCone, Takes: 3, Make: take => new Mix()
            .Add(0, Paper(.10f, 1700, "0:0 .4:1 1:0", take), .55f)
            .Add(.045f, Crumbs(.10f, "0:900 .3:500 1:60", 1100, 3800, 5, take), .95f)
            .Add(.052f, Wood.Strike(1020 + 40 * take, .5f, .55f, take), .40f)
            .Finish(-19, .07f)),

        // The tray slides out on its rails and rings a little at the stop.
        new(SoundId.MachineTrySlide, Takes: 2, Make: take => new Mix()
            .Add(0, Air(.12f, "0:900 1:1700", "0:0 .3:.8 1:.6", 2.5f, take), .7f)
            .Add(.10f, Glass.Strike(1180 + 40 * take, .45f, .25f, take), .35f)
            .Add(.10f, Box.Strike(310, .6f, .8f, take), .6f)
            .Finish(-20, .08f)),

        // A thick button's click, and a valve turning.
        new(SoundId.IceCreamMachineFlavorButton, Takes: 3, Make: take => new Mix()
            .Add(0, Box.Strike(360 + 20 * take, .6f, .8f, take), .8f).Add(.05f, Drop(330 + 45 * take, .8f, .9f, .09f), .6f)
            .Add(.055f, Wood.Strike(900, .3f, .6f, take), .3f)
            .Finish(-19, .08f)),

        new(SoundId.IcecreamMachineExtract, _ => Machine()),

        // Overflowing cream folds over, slides and lands.
        new(SoundId.CreamOverflow, Takes: 2, Make: take => new Mix()
            .Add(0, Drop(520, .6f, -.45f, .30f), .6f).Add(.06f, Air(.24f, "0:900 1:380", "0:0 .5:.8 1:0", 1.6f, take), .4f)
            .Add(.26f, Drop(165 + 10 * take, .9f, .3f, .14f), .8f).Add(.26f, Cloth(.12f, 520, take), .9f)
            .Add(.34f, Drop(290, .5f, .8f, .07f), .35f, .2f)
            .Finish(-17, .08f)),

        // Wood runs on wood and meets the stop.
        new(SoundId.Drawer, Takes: 2, Make: take => new Mix()
            .Add(0, Air(.25f, "0:260 .6:430 1:520", "0:0 .15:.6 .7:1 1:.3", 2.2f, take), .9f)
            .Add(0, Crumbs(.24f, "0:80 .6:260 1:320", 350, 1300, 6, take), .35f)
            .Add(.235f, Box.Strike(205, .8f, 1.2f, take), .85f).Add(.247f, Wood.Strike(410, .5f, 1, take), .45f)
            .Add(.30f, Box.Strike(230, .35f, .8f, take + 2), .22f)
            .Finish(-18, .10f)),

        // A soft thing falls into a tin bucket.
        new(SoundId.TrashPut, Takes: 3, Make: take => new Mix()
            .Add(0, Air(.10f, "0:700 1:420", "0:0 .6:1 1:0", 1, take), .3f).Add(.09f, Cloth(.10f, 460, take), .9f)
            .Add(.09f, Glass.Strike(335 + 18 * take, .5f, .22f, take), .40f).Add(.09f, Box.Strike(180, .6f, 1, take), .6f)
            .Finish(-19, .10f)),

        // The sack is tied and gone; the lid falls shut.
        new(SoundId.TrashClear, _ => new Mix()
            .Add(0, Paper(.30f, 1500, "0:0 .2:1 .6:.7 1:0"), .9f)
            .Add(.18f, Air(.30f, "0:500 .6:1400 1:700", "0:0 .6:1 1:0", .9f), .6f, .3f)
            .Add(.47f, Glass.Strike(420, .55f, .30f), .45f).Add(.47f, Box.Strike(230, .7f), .6f)
            .Add(.55f, Glass.Strike(440, .25f, .2f, 2), .25f)
            .Finish(-18, .12f)),

        // The till's drawer closes: wheels, sliding coins, a lock.
        new(SoundId.CashRegisterClose, _ => new Mix()
            .Add(0, Air(.16f, "0:560 1:300", "0:0 .3:1 1:.5", 2), .7f).Add(.155f, Box.Strike(195, .9f, 1.2f), .9f)
            .Add(.16f, Coin.Strike(2600, .35f, .4f), .20f, -.2f).Add(.18f, Coin.Strike(3100, .30f, .4f, 2), .18f, .2f)
            .Add(.20f, Wood.Strike(820, .5f, .7f), .4f).Add(.17f, Bell.Strike("C6", .35f, .25f), .12f)
            .Finish(-17, .12f)),

        // A pencil on a pad: a short stroke, a long one, a short one and a dot, never evenly spaced.
        new(SoundId.OrderPencil, Takes: 3, Make: take =>
        {
            var rng = new Rng(take + 70);
            var mix = new Mix();
            var at = 0f;
            for (var stroke = 0u; stroke < 3; stroke++)
            {
                var seconds = (stroke == 1 ? .15f : .06f) * rng.Between(.8f, 1.25f);
                var rub = Air(seconds, "0:620 .5:1350 1:800", "0:0 .15:1 .6:.55 1:0", .8f, take * 4 + stroke);
                mix.Add(at, rub, stroke == 1 ? .8f : .6f, .15f * stroke - .15f)
                    .Add(at, Crumbs(seconds, 650, 700, 2200, 2, take * 4 + stroke), .45f)
                    .Add(at, Box.Strike(430, .35f, .6f, stroke + take), .25f);
                at += seconds + rng.Between(.015f, .055f);
            }
            return mix.Add(at + .03f, Cloth(.03f, 1000, take), .4f).Add(at + .03f, Box.Strike(480, .4f, .4f, take), .25f).Finish(-21, .05f);
        }),

        // A pinch of sprinkles, some of which jump.
        new(SoundId.ToppingDrop, Takes: 4, Make: take => new Mix()
            .Add(0, Crumbs(.20f, "0:60 .25:420 .5:260 1:30", 2300, 5200, 3, take), .9f)
            .Add(.05f, Cloth(.07f, 620, take), .4f)
            .Add(.06f, Drop(420 + 30 * take, .3f, .6f, .05f), .2f)
            .Finish(-21, .06f)),

        // A soft piece sinking into the cream.
        new(SoundId.ToppingPlace, Takes: 4, Make: take => new Mix()
            .Add(0, Drop(240 + 24 * take, .8f, .5f, .10f), .7f).Add(0, Cloth(.06f, 520, take), .7f)
            .Add(.02f, Wood.Strike(640 + 30 * take, .25f, .5f, take), .2f)
            .Finish(-20, .06f)),

        // A biscuit is stuck into the cream.
        new(SoundId.ToppingStick, Takes: 3, Make: take => new Mix()
            .Add(0, Crumbs(.07f, "0:700 .5:400 1:80", 900, 2600, 5, take), .8f)
            .Add(.03f, Drop(200 + 16 * take, .7f, .4f, .10f), .55f)
            .Add(.03f, Cloth(.09f, 600, take), .5f)
            .Finish(-20, .06f)),

        // The cue for a topping that wins bonus hearts.
        new(SoundId.ToppingBonus, Takes: 2, Make: take => new Mix()
            .Add(0, Drop(330, .7f, 1.2f, .09f), .5f)
            .AddRun(.04f, .05f, take == 0 ? "F5 A5 D6" : "G5 C6 D6", note => Kalimba.Strike(note, .5f, .4f), .42f, .3f)
            .Add(.15f, Jingle(.35f, take), .14f)
            .Finish(-18, .18f)),

        // The guest's sign goes up: a creak and a knock.
        new(SoundId.PicketShow, _ => new Mix()
            .Add(0, Air(.20f, "0:480 .4:640 1:560", "0:0 .5:1 1:0", 7), .55f).Add(.17f, Box.Strike(285, .8f, 1.2f), .8f)
            .Add(.18f, Wood.Strike(520, .5f), .4f)
            .Add(.25f, Box.Strike(300, .35f, .8f, 2), .3f).Add(.20f, Marimba.Strike("C5", .45f, .5f), .28f)
            .Finish(-18, .10f)),

        // A brush stroke for the stand's new skin.
        new(SoundId.SelectIceCreamStandSkin, Takes: 2, Make: take => new Mix()
            .Add(0, Brush(.8f, take), .7f, -.3f).Add(.12f, Brush(.6f, take + 2), .6f, .3f)
            .Add(.22f, Box.Strike(245, .6f, 1, take), .6f)
            .AddRun(.23f, .04f, "F5 C6 G6", note => MusicBox.Strike(note, .4f, .5f), .20f, .3f)
            .Finish(-18, .16f)),
    ];

    /// <summary>
    /// A soft motor, air and folding cream. The loop holds whole motor cycles, so it is seamless at any playback speed.
    /// </summary>
    private static Clip Machine()
    {
        const float seconds = 2.4f;
        var rng = new Rng(77);
        var mix = new Mix()
            .Add(0, Motor(Wave.Samples(seconds)), .16f)
            .Add(0, Air(seconds + .6f, "0:1300 .3:1700 .6:1250 1:1300", "0:0 .2:1 .8:1 1:0", .8f), .30f, -.3f)
            .Add(1.2f, Air(seconds + .6f, 620, "0:0 .2:1 .8:1 1:0", 1, 2), .36f, .3f);
        for (var i = 0; i < 44; i++)
        {
            var fold = Drop(rng.Between(260, 720), rng.Between(.25f, .8f), rng.Between(.3f, 1.1f), rng.Between(.04f, .10f));
            mix.Add((i + .7f * rng.Unit()) * seconds / 44, fold, .30f, rng.Between(-.5f, .5f));
        }
        return mix.FinishLoop(seconds, -20);
    }

    private static float[] Motor(int length)
    {
        (int Turns, float Level)[] partials = [(336, .30f), (672, .34f), (1008, .16f), (1344, .12f), (2016, .05f), (2688, .025f)];
        var hum = new float[length];
        for (var k = 0; k < partials.Length; k++)
        {
            var (turns, level) = partials[k];
            for (var i = 0; i < length; i++)
            {
                var angle = MathF.Tau * i / length;
                var shake = 1 + .22f * MathF.Sin((19 + 2 * k) * angle + k * 2);
                hum[i] += level * shake * MathF.Sin(turns * angle + k + .5f * MathF.Sin(7 * angle));
            }
        }
        return hum;
    }
}
