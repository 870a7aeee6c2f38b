using static Sound.Bar;
using static Sound.Foley;
using static Sound.PluckedString;

namespace Sound;

/// <summary>Sounds of building, shopping and events in the park.</summary>
internal static class ParkEffects
{
    public static readonly Effect[] All =
    [
        // Set down on grass: a low wooden body, a little rocking, blades giving way.
        new(SoundId.Place, Takes: 3, Make: take => new Mix()
            .Add(0, Box.Strike(172 + 6 * take, .8f, 1.5f, take)).Add(0, Marimba.Strike("F3", .45f, .30f, take), .55f)
            .Add(.075f, Box.Strike(215 + 7 * take, .5f, 1, take + 3), .30f).Add(.005f, Cloth(.20f, 1500, take), .40f)
            .Finish(-17, .10f)),

        // A step from one cell to the next, up to twenty times a second.
        new(SoundId.Tick, Takes: 4, Make: take => new Mix()
            .Add(0, Wood.Strike(560 + 34 * take, .45f, .5f, take)).Add(0, Cloth(.02f, 1900, take), .3f)
            .Finish(-24, 0)),

        // A puff of dust settles around something new.
        new(SoundId.DustToppingFurniture, Takes: 2, Make: take => new Mix()
            .Add(0, Box.Strike(128 + 8 * take, .9f, 2, take), .6f).Add(0, Box.Strike(330 + 12 * take, .8f, 1.4f, take), .5f)
            .Add(.01f, Air(.42f, "0:900 .3:520 1:300", "0:0 .08:1 .4:.4 1:0", .6f, take), .75f)
            .Add(.09f, Crumbs(.25f, "0:120 1:20", 1200, 3000, 3, take), .25f)
            .Add(.05f, Kalimba.Strike("C5", .35f, .4f), .18f)
            .Finish(-17, .12f)),

        // A big folded sheet opened in two pulls.
        new(SoundId.Map, Takes: 2, Make: take => new Mix()
            .Add(0, Paper(.17f, 1900, "0:0 .15:1 .5:.55 1:0", take), .9f, -.25f)
            .Add(.14f, Paper(.28f, 2500, "0:0 .2:.9 .35:.5 .6:.6 1:0", take + 4), .9f, .25f)
            .Add(.10f, Air(.28f, "0:350 .5:700 1:420", "0:0 .4:1 1:0", .9f, take), .35f)
            .Add(.36f, Box.Strike(260, .35f, .7f, take), .16f)
            .Finish(-20, .08f)),

        // A shutter goes up, followed by a ukulele.
        new(SoundId.ShopOpen, _ =>
        {
            var mix = new Mix().Add(0, Air(.26f, "0:500 1:1300", "0:0 .3:1 .85:.7 1:0", 1.5f), .30f);
            for (var slat = 0u; slat < 6; slat++)
            {
                var knock = Wood.Strike(300 + 28 * slat, .30f + .04f * slat, .8f, slat);
                mix.Add(.01f + slat * .040f, knock, .35f, slat * .1f - .25f);
            }
            return mix.Add(.27f, Box.Strike(240, .7f), .6f)
                .AddRun(.31f, .024f, "C4 F4 A4 D5", note => Ukulele.Pluck(note, .75f, .8f), .62f, .1f)
                .Finish(-16, .15f);
        }),

        // A rustle of cloth, a button and a short flourish.
        new(SoundId.CostumeWear, Takes: 2, Make: take => new Mix()
            .Add(0, Cloth(.26f, 1100, take), .9f, -.2f).Add(.16f, Cloth(.18f, 1500, take + 3), .7f, .2f)
            .Add(.30f, Wood.Strike(1300, .4f, .6f, take), .4f)
            .AddRun(.34f, .06f, "G5 C6", note => MusicBox.Strike(note, .4f, .4f), .20f, .2f)
            .Finish(-19, .10f)),

        // The spinning wheel: a treadle, a whirr, a tug on the thread.
        new(SoundId.Yarn, Takes: 2, Make: take =>
        {
            var mix = new Mix().Add(0, Air(.70f, "0:300 .5:620 1:380", "0:0 .3:1 .7:.8 1:0", 3, take), .8f);
            for (var turn = 0u; turn < 5; turn++)
                mix.Add(.05f + .12f * turn, Box.Strike(225 + 9 * (turn % 2), .4f, .8f, turn + take), .4f, turn % 2 * .3f - .15f);
            return mix.Add(.66f, Guitar.Pluck("A3", .4f, .12f), .5f).Finish(-19, .08f);
        }),

        // Two blades of a wooden shutter, and the film that is wound on.
        new(SoundId.Camera, _ => new Mix()
            .Add(0, Wood.Strike(1500, .7f, .5f), .8f).Add(.004f, Box.Strike(420, .5f, .5f), .5f)
            .Add(.07f, Wood.Strike(1150, .7f, .6f, 2), .8f).Add(.072f, Cloth(.04f, 2400), .4f)
            .Add(.17f, Crumbs(.20f, "0:60 .5:110 1:60", 1300, 2400, 3), .5f)
            .Finish(-18, .06f)),

        // A rising whistle, a pop and slowly falling sparks.
        new(SoundId.Firework, Takes: 3, Make: take => new Mix()
            .Add(0, Air(.36f, $"0:700 1:{1900 + 200 * take}", "0:0 .2:.5 .8:.7 1:0", 6, take), .45f, -.3f + .3f * take)
            .Add(.36f, SoftDrum(74 - 5 * take, .9f), .35f).Add(.36f, Box.Strike(330 + 25 * take, 1, 1.8f, take), .8f)
            .Add(.36f, Air(.42f, "0:900 .3:600 1:380", "0:0 .02:1 .2:.35 1:0", .6f, take), 1.1f)
            .Add(.43f, Crumbs(.85f, "0:130 .3:240 1:20", 3000, 8000, 3, take), 1.3f, .3f)
            .Add(.50f, Crumbs(.70f, "0:60 .3:160 1:20", 3600, 9000, 3, take + 5), 1.1f, -.3f)
            .Finish(-18, .35f)),

        // Rubber and a little air inside, which rings for a moment.
        new(SoundId.BasketBallBounce, Takes: 3, Make: take => new Mix()
            .Add(0, SoftDrum(98 + 5 * take, .9f), .35f).Add(0, Drop(345 + 12 * take, .8f, -.1f, .10f), .45f)
            .Add(0, Drop(790 + 30 * take, .6f, -.05f, .08f), .30f)
            .Add(0, Box.Strike(520 + 20 * take, .8f, .8f, take), .5f).Add(0, Cloth(.04f, 900, take), .9f)
            .Finish(-18, .14f)),

        // A generic cat: a short mew, then a full meow.
        new(SoundId.CatMeow, Takes: 3, Make: take => new Mix()
            .Add(0, Calls.Mew.Sing(600 + 25 * take, 1.05f, take + 1), .6f)
            .Add(.36f, Calls.Meow.Sing(545 + 20 * take, 1, take + 5))
            .Finish(-16, .12f)),

        // A generic dog: two barks.
        new(SoundId.DogBark, Takes: 3, Make: take => new Mix()
            .Add(0, Calls.Ruff.Sing(310 + 12 * take, .96f, take))
            .Add(.30f + .03f * take, Calls.Woof.Sing(265 + 10 * take, .98f, take + 9), .9f)
            .Finish(-16, .12f)),

        // Tapped once too often.
        new(SoundId.CatBeware, Takes: 2, Make: take => new Mix()
            .Add(0, Calls.Grumble.Sing(255 + 20 * take, .9f, take))
            .Add(.40f, Air(.22f, "0:3300 1:2300", "0:0 .15:1 .5:.6 1:0", .9f, take), .20f)
            .Finish(-18, .10f)),
    ];
}
