using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>What the animals post while the game loads: small scenes by the keys of their breeds.</summary>
public static class Posts
{
    public const float Width = 884;
    public const float Height = 780;

    /// <summary>Cells that reach beyond the picture on all sides.</summary>
    private const int Reach = 10;

    public static IReadOnlyDictionary<string, Action<Pen>> All { get; } = new Dictionary<string, Action<Pen>>
    {
        ["Corgi"] = SwimRing,
        ["Cheese"] = QualityControl,
        ["Tabby"] = SofaGuard,
        ["Hamsta"] = SmallOne,
        ["Snow"] = Snowmen,
        ["Coonie"] = NightShift,
        ["Chou"] = StaringContest,
        ["Goldie"] = BeachOffice,
    };

    /// <summary>The round picture beside the name, 100 wide around (0, 0).</summary>
    public static void DrawPortrait(Pen pen, string breed)
    {
        using var round = Paths.Oval(0, 0, 50, 50);
        pen.Fill(round, Hex("BFE8F7"), Hex("E9F7E2"));
        pen.Inside(round, () => pen.At(0, 72, 0, .86f, () => Friend(breed, Pose.Window).Draw(pen)));
        pen.Line(round, Ink.Opacity(.75f), 4);
    }

    private static void SwimRing(Pen pen)
    {
        Place(pen, 2.3f, 445, 330, "SummerGrass2", ground =>
        {
            ground.Put(Furnishings.All["SwimmingPool"], -5.6f, -4.4f);
            ground.Put(Furnishings.All["RosePot"], 1.9f, -3.2f);
            ground.Put(Beach.BallParasol, -4.2f, 1.2f);
        });
        var corgi = Friend("Corgi", Pose.Beg, motion: new(Mood: Mood.Upset));
        pen.At(440, 670, 4, 3.1f, () =>
        {
            corgi.DrawShadow(pen);
            Ring(pen, isFront: false);
            corgi.Draw(pen);
            Ring(pen, isFront: true);
        });
    }

    private static void QualityControl(Pen pen)
    {
        Place(pen, 2.3f, 440, 300, "Stone", ground => ground.Put(Stands.Pink, -4.6f, -3.6f));
        foreach (var (x, y, turn) in new[] { (120f, 560f, 70f), (250, 690, 100), (96, 706, 40), (770, 600, -80), (660, 716, -110), (800, 716, -50) })
            pen.At(x, y, turn, .85f, () => Cones.Waffle(pen));
        Stand(pen, 455, 690, Friend("Cheese", Pose.Lick, "IceCreamShopHat"));
    }

    private static void SofaGuard(Pen pen)
    {
        Place(pen, 3.6f, 450, 520, "PatternWood", ground =>
        {
            ground.Put(Furnishings.All["RosePot"], -3, .6f);
            ground.Put(Furnishings.All["YellowSofa"], -1.7f, -1.3f, Friend("Tabby", Pose.Curl));
        });
    }

    private static void SmallOne(Pen pen)
    {
        Place(pen, 2.3f, 440, 330, "CherryBlossom3", ground =>
        {
            ground.Put(Furnishings.All["FlowerBed"], -4.6f, -1.6f);
            ground.Put(Trees.Bush(Leaf, Rose, seed: 7), .6f, -4.6f);
        });
        pen.Soft(Paths.Oval(566, 752, 60, 14), Ink.Opacity(.3f), 8);
        pen.At(560, 360, 5, 3.1f, () => IceCream.Draw(
            pen, Cones.Waffle, [SoftServe.Strawberry, SoftServe.Vanilla, SoftServe.Mint, SoftServe.Strawberry], sprinkled: true));
        Stand(pen, 290, 700, Friend("Hamsta", Pose.Order) with { Facing = Facing.Right });
    }

    private static void Snowmen(Pen pen)
    {
        Place(pen, 2.3f, 440, 390, "Snow", ground =>
        {
            ground.Put(Furnishings.All["ChristmasSmallSnowTree"], -4.6f, -2.2f);
            ground.Put(Furnishings.All["ChristmasSmallSnowTree"], -1.2f, -5.2f);
            ground.Put(Furnishings.All["Snowman"], -1.4f, -.4f);
        });
        Stand(pen, 650, 700, Friend("Snow", Pose.Pat));
        var random = new Random(5);
        for (var i = 0; i < 60; i++)
            pen.Oval(random.Next(884), random.Next(780), 3 + i % 4 * 1.6f, 3 + i % 4 * 1.6f, SKColors.White.Opacity(.85f));
    }

    private static void NightShift(Pen pen)
    {
        Place(pen, 1.75f, 330, 420, "Brick", ground =>
        {
            ground.Put(Trees.Bush(Leaf, White, seed: 3), 1.8f, -5);
            ground.Put(Furnishings.All["VendingMachine"], -1.6f, -1.6f);
        });
        using (var night = new SKPaint { Color = Hex("8580C8"), BlendMode = SKBlendMode.Multiply })
            pen.Canvas.DrawRect(0, 0, Width, Height, night);
        pen.Glow(330, 300, 420, Hex("BFF2FF"), .5f);
        pen.Glow(620, 640, 360, Hex("FFF0B4"), .8f);
        Stand(pen, 620, 710, Friend("Coonie", Pose.Beg, motion: new(Mood: Mood.Upset)));
    }

    private static void StaringContest(Pen pen)
    {
        Place(pen, 2.3f, 440, 300, "SummerGrass2", ground =>
        {
            ground.Put(Furnishings.All["Pond"], -3.6f, -3.2f);
            ground.Put(Trees.Bush(Leaf, Rose, seed: 7), -4.8f, 1);
        });
        var duck = new Item(1, 1, iso => Scenery.Duck(iso, .5f, .5f, .3f, White));
        pen.At(230, 560, 0, -4.2f, 4.2f, () => Draw(pen, duck));
        Stand(pen, 650, 700, Friend("Chou", Pose.Crouch, motion: new(Mood: Mood.Impatient)));
    }

    private static void BeachOffice(Pen pen)
    {
        Place(pen, 3.4f, 590, 380, "Dirt", ground =>
        {
            ground.Put(Furnishings.All["CoconutJuice"], .6f, -2.6f);
            ground.Put(Furnishings.All["BeachTowel"], -1.6f, -1, Friend("Goldie", Pose.Lounge, "PinkSunglasses"));
        });
        pen.At(350, 640, -4, 1.5f, () => Laptop(pen));
    }

    /// <summary>A piece of ground with its things, whose cell (0, 0) lies at the given place.</summary>
    private static void Place(Pen pen, float zoom, float x, float y, string tile, Action<Ground> furnish) => pen.At(x, y, 0, zoom, () =>
    {
        for (var column = -Reach; column < Reach; column += 2)
        {
            for (var row = -Reach; row < Reach; row += 2)
                Tiles.Draw(pen.Canvas, tile, column, row);
        }
        var ground = new Ground(pen.Canvas);
        furnish(ground);
        ground.Draw();
    });

    /// <summary>Somebody close to the camera.</summary>
    private static void Stand(Pen pen, float x, float y, Animal animal) => pen.At(x, y, 0, 3, () =>
    {
        animal.DrawShadow(pen);
        animal.Draw(pen);
    });

    private static void Draw(Pen pen, Item item)
    {
        using var recording = new Recording(item);
        recording.DrawShadow(pen.Canvas);
        recording.DrawBody(pen.Canvas);
    }

    private static void Laptop(Pen pen)
    {
        pen.Soft(Paths.Oval(0, 52, 86, 16), Ink.Opacity(.3f), 7);
        pen.Panel(-62, -50, 124, 84, 10, Steel, 3);
        pen.Panel(-54, -43, 108, 68, 6, Hex("BFE8F7"), 2, .4f);
        pen.At(0, -10, 0, .42f, () => Icons.Paw(pen));
        pen.Shape(Paths.Poly(6, -62, 32, 62, 32, 84, 56, -84, 56), Steel.Light(.4f), 3);
    }

    private static Animal Friend(string breed, Pose pose, string? costume = null, Motion motion = default) =>
        new(Breeds.Get(breed), pose, costume == null ? null : Costumes.Get(costume), motion);

    /// <summary>One half of a swim ring around somebody's waist.</summary>
    private static void Ring(Pen pen, bool isFront)
    {
        const float y = -30;
        using var half = Paths.Build(path => path.AddArc(new(-44, y - 15, 44, y + 15), isFront ? 0 : 180, 180));
        pen.Line(half, Coral.Line(), 21);
        pen.Line(half, Coral, 18);
        for (var i = 0; i < 3; i++)
        {
            using var stripe = Paths.Build(path => path.AddArc(new(-44, y - 15, 44, y + 15), (isFront ? 12 : 192) + i * 58, 26));
            using var paint = pen.Paint(White, 18);
            paint.StrokeCap = SKStrokeCap.Butt;
            pen.Canvas.DrawPath(stripe, paint);
        }
        pen.At(0, -5, 0, 1, () => pen.Line(half, SKColors.White.Opacity(.45f), 3));
    }
}
