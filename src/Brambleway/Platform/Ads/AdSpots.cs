using Art;
using Engine;
using static System.MathF;
using static Brambleway.AdCast;
using Breed = Brambleway.BreedScriptableDictionary.Key;
using Word = Vesk.Localize.Language.Id;

namespace Brambleway;

/// <summary>Deals the commercials in shuffled rounds, so that a player sees all before one repeats.</summary>
public sealed class AdSpots(Random random)
{
    public static readonly AdSpot[] All =
    [
        new(Word.AdBrandBox, Word.AdForBox, Breed.Tabby, Tone.Mint, Tone.Wood, () =>
        [
            Piece("CatTower", 440).At(-340, 150),
            Star(Breed.Cheese, Pose.Cheer, 300).Along(t => (370, 130 + 60 * Hop(t * 2), 0)),
            Piece("Box", 620).At(0, -170),
            Star(Breed.Tabby, Pose.Loaf, 430, Facing.Front).Along(t => (-15, 70 + 220 * Pow(Hop(t * .5f + .5f), 8), 3 * Sin(t * 5))),
            new Sparkles(9) { Pin = new(.5f, .5f, 0, 100), Width = 1000, Height = 900 },
        ]),
        new(Word.AdBrandBall, Word.AdForBall, Breed.Goldie, Tone.Sky, Tone.Grass, () =>
        [
            .. Clouds(-30),
            Piece("BigRoundTree", 620).At(360, 150),
            Piece("LemonTree", 460).At(-380, 170),
            Star(Breed.Corgi, Pose.Run, 300).Along(t => (-250 + 50 * Sin(t * 1.3f), 150 + 30 * Hop(t * 3.4f), 0)),
            Star(Breed.Goldie, Pose.Run, 520).Along(t => (160 + 90 * Sin(t * 2), -130 + 70 * Hop(t * 2.6f), 0)),
            Piece("TennisBall", 190, hasShadow: false).Along(t => (-350, -110 + 560 * Hop(t * 1.3f + .3f), 25 * Sin(t * 4))),
        ]) { IsOutdoors = true },
        new(Word.AdBrandNap, Word.AdForNap, Breed.Puggy, Tone.Lilac, Tone.Pink, () =>
        [
            new Icon(Moon, 380).At(330, 520),
            Piece("WhiteStreetLight", 600).At(-370, 170),
            Piece("BluePillow", 800).At(20, -330),
            Star(Breed.Puggy, Pose.Sleep, 540).Along(t => (20, 10 + 8 * Sin(t * 2), 0)),
            .. Drift(7, 90, i => new Label("Snore", "Z", 70 + i % 3 * 28) { Color = Theme.Paper, Rim = Tone.Lilac.Line(), Width = 120, Height = 160 }),
        ]),
        new(Word.AdBrandNightMarket, Word.AdForNightMarket, Breed.Coonie, Tone.Hex("4F4A8F"), Tone.Hex("7A6BA8"), () =>
        [
            new Icon(Moon, 300).At(-370, 610),
            .. Drift(12, 25, i => new Icon(Icons.Star, 40 + i % 3 * 14)),
            Piece("VendingMachine", 560).At(370, 110),
            Piece("ChristmasStreetLight", 560).At(-420, 110),
            Star(Breed.Coonie, Pose.Wave, 540, Facing.Front).Along(t => (0, 30, 5 * Sin(t * 3))),
            .. ((string[])["OrangeGiftBox", "Bucket", "CampingLantern", "RosePot", "TennisBall"]).Select((ware, i) =>
                Piece(ware, 210).Along(t => (Wrap(i * 290 + t * 240, 1450) - 725, -170 + 24 * Hop(t * 2 + i * .3f), 0))),
        ]) { IsOutdoors = true },
        new(Word.AdBrandBand, Word.AdForBand, Breed.Tom, Tone.Coral, Tone.DarkWood, () =>
        [
            .. Drift(8, 170, i => new Icon(Icons.Music, 80 + i % 3 * 20)),
            Star(Breed.Brandy, Pose.Drum, 340, Facing.Right).Along(t => (-375, 140 + 24 * Hop(t * 2), 0)),
            Star(Breed.Leo, Pose.Trumpet, 340).Along(t => (385, 140 + 24 * Hop(t * 2 + .5f), 0)),
            Star(Breed.Tom, Pose.Guitar, 490, Facing.Front).Along(t => (0, -130 + 40 * Hop(t * 2), 7 * Sin(t * 2 * PI))),
        ]),
        new(Word.AdBrandWash, Word.AdForWash, Breed.PomPom, Tone.Water, Tone.Steel, () =>
        [
            Piece("WashingMachine", 480).Along(t => (-330 + 5 * Sin(t * 40), 110, 2 * Sin(t * 31))),
            Piece("LaundryRack1", 460).At(350, 130),
            Star(Breed.PomPom, Pose.ShakeDry, 620).Along(t => (30, -110, 9 * Sin(t * 22) * Hop(t * .6f))),
            Piece("Bucket", 240).At(380, -140),
            .. Drift(16, 150, i => new Icon(Bubble, 60 + i % 4 * 30)),
        ]),
        new(Word.AdBrandGym, Word.AdForGym, Breed.Hamsta, Tone.Sun, Tone.Blue, () =>
        [
            new Drawing("AdWheel", 760, 760, PaintWheel) { Pin = new(.5f, .5f, 0, 10), Components = [new Spin(-200)] },
            Star(Breed.Hamsta, Pose.Run, 540).Along(t => (20 * Sin(t * 3), 10 + 30 * Hop(t * 5), 0)),
            Star(Breed.Chilla, Pose.Cheer, 280).Along(t => (390, -160 + 50 * Hop(t * 2), 0)),
            Piece("Towels", 230).At(-420, -160),
        ]),
        new(Word.AdBrandAirline, Word.AdForAirline, Breed.Quokky, Tone.Pink, Tone.Grass, () =>
        [
            .. Clouds(260),
            Piece("Tent", 340).At(-370, 60),
            Piece("BalloonSet2", 280, hasShadow: false).Along(t => (390, 280 + t * 50, 8 * Sin(t * 2))),
            Piece("BalloonSet", 600, hasShadow: false).Along(t => (-20 + 60 * Sin(t * 1.4f), 130 + 90 * Min(t, 1.5f), 0)),
            Star(Breed.Quokky, Pose.Cheer, 380, Facing.Front).Along(t => (-20 + 60 * Sin(t * 1.4f), 90 * Min(t, 1.5f), 8 * Cos(t * 1.4f))),
            Star(Breed.Milo, Pose.Wave, 280).At(370, -140),
        ]) { IsOutdoors = true },
        new(Word.AdBrandCarrots, Word.AdForCarrots, Breed.Vanilla, Tone.Orange, Tone.Leaf, () =>
        [
            new Icon(Moon, 340).At(-330, 560),
            Piece("AppleTree", 560).At(370, 150),
            Piece("BoxOfCarrots", 380).At(-350, 110),
            Star(Breed.Vanilla, Pose.Nibble, 540, Facing.Front, Prop.Carrot).Along(t => (0, 10 + 14 * Hop(t * 4), 0)),
            .. Enumerable.Range(0, 4).Select(i => Piece("Carrots", 260).Along(t => (i * 270 - 405, -190 + 70 * Pow(Hop(t - i * .2f), 6), 0))),
        ]) { IsOutdoors = true },
        new(Word.AdBrandCruise, Word.AdForCruise, Breed.Oreo, Tone.Blue, Tone.Water, () =>
        [
            .. Clouds(60),
            Piece("BabyPalmTree", 420).At(400, 180),
            Star(Breed.Oreo, Pose.Fish, 400).Along(t => (-110 + 40 * Sin(t), 20 + 18 * Sin(t * 3), 3 * Cos(t * 3))),
            Star(Breed.Molly, Pose.Wave, 380, Facing.Front).Along(t => (190 + 40 * Sin(t), 30 + 18 * Sin(t * 3 + .4f), 3 * Cos(t * 3))),
            new Icon(Boat, 780).Along(t => (40 + 40 * Sin(t), -140 + 18 * Sin(t * 3), 2 * Cos(t * 3))),
        ]) { IsOutdoors = true },
    ];

    private readonly List<AdSpot> round = [];
    private AdSpot? last;

    public AdSpot Next()
    {
        if (round.Count == 0)
            round.AddRange(All.Where(spot => spot != last));
        last = round[random.Next(round.Count)];
        round.Remove(last);
        return last;
    }

    private static IEnumerable<Element> Clouds(float speed) => Enumerable.Range(0, 4).Select(i =>
        Cloud(240 + i % 2 * 110).Along(t => (Wrap(i * 410 + t * speed, 1560) - 780, 520 + i * 97 % 260, 0)));

    private static void PaintWheel(Pen pen, SkiaSharp.SKRect box)
    {
        for (var spoke = 0; spoke < 8; spoke++)
            pen.At(box.MidX, box.MidY, spoke * 45, 1, () => pen.Rect(-9, -350, 18, 350, 9, Tone.Cream));
        using var rim = Paths.Ring(box.MidX, box.MidY, 372, 326);
        pen.Shape(rim, Tone.Coral, 6);
        using var hub = Paths.Oval(box.MidX, box.MidY, 40, 40);
        pen.Shape(hub, Tone.Coral, 6);
    }
}
