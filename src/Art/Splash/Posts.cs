/*
 * Links each breed's key to a method that paints its picture for the splash. A caller looks the
 * method up in All and hands it a Brush; the method paints its surroundings, mostly from
 * Backdrops, then the props and the animal. Friend builds the animals, and Stand puts most of them
 * on the ground with a shadow. DrawPortrait is independent of the scenes and needs only a Pen.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>What the animals post while the game loads: small scenes by the keys of their breeds.</summary>
public static class Posts
{
    /// <summary>
    /// Backdrops measures its landscapes by this size, with (0, 0) at the upper left, while the
    /// scenes place things by plain numbers that do not follow a change.
    /// </summary>
    public const float Width = 884;
    public const float Height = 780;

    /// <summary>
    /// Each key is also the breed that its scene passes to Friend, so renaming a breed means
    /// changing both. Lookup is case-sensitive.
    /// </summary>
    public static IReadOnlyDictionary<string, Action<Brush>> All { get; } = new Dictionary<string, Action<Brush>>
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

    /// <summary>Whether the post shows bathing, which nobody does in winter.</summary>
    public static bool IsAtWater(string breed) => breed is "Corgi" or "Goldie";

    /// <summary>The round picture beside the name, 100 wide around (0, 0).</summary>
    public static void DrawPortrait(Pen pen, string breed)
    {
        using var round = Paths.Oval(0, 0, 50, 50);
        pen.Fill(round, Hex("BFE8F7"), Hex("E9F7E2"));
        // The animal stands at y = 66, below the circle's edge at 50, so the clip cuts off its
        // lowest part. The rim is drawn after the clip ends and keeps its full width.
        pen.Inside(round, () => pen.At(0, 66, 0, .86f, () => Friend(breed, Pose.Window).Draw(pen)));
        pen.Line(round, Ink.Opacity(.75f), 4);
    }

    private static void SwimRing(Brush brush)
    {
        Backdrops.Pond(brush);
        brush.Ripple(730, 545, 70);
        brush.Put(Duck(Sun), 730, 545, 2.3f);
        brush.Shadow(440, 650, 220, 66, .2f);
        brush.Ripple(440, 632, 250);
        brush.Ripple(440, 636, 300, .4f);
        var corgi = Friend("Corgi", Pose.Wave, motion: new(Mood: Mood.Happy));
        brush.At(440, 700, 3, 3.8f, () =>
        {
            Ring(brush, isFront: false);
            // The corgi sits between the two halves of the ring. It is clipped at y = -16, and the
            // front half, whose band is lowest around y = -15, hides the cut.
            brush.Inside(Paths.Rect(-100, -200, 200, 184, 0), () => corgi.Draw(brush));
            Ring(brush, isFront: true);
        });
    }

    private static void QualityControl(Brush brush)
    {
        Backdrops.Pantry(brush);
        foreach (var (x, y, turn) in new[] { (100f, 610f, 70f), (130, 716, 100), (690, 640, -80), (620, 726, -110), (790, 716, -60) })
        {
            // The shadow shifts by 30 against the sign of the turn: a cone turned by 70 gets it at
            // x - 30, one turned by -80 at x + 30.
            brush.Shadow(x - MathF.Sign(turn) * 30, y + 22, 56, 14);
            brush.At(x, y, turn, .75f, () => Cones.Waffle(brush));
        }
        Stand(brush, 350, 710, Friend("Cheese", Pose.Lick, "IceCreamShopHat"));
    }

    private static void SofaGuard(Brush brush) => brush.At(450, 480, 0, 3.2f, () =>
    {
        // The ground works on the bare canvas, so it gets its place and scale from the surrounding
        // At. Draw comes after the floor and the furniture have been added.
        var ground = new Ground(brush.Canvas);
        ground.Pave("PatternWood", -10, -10, 10, 10);
        ground.Put(Furnishings.All["RosePot"], -1.3f, -3.2f);
        ground.Put(Furnishings.All["YellowSofa"], -1.7f, -1.1f, Friend("Tabby", Pose.Curl));
        ground.Draw();
    });

    private static void SmallOne(Brush brush)
    {
        Backdrops.Meadow(brush);
        brush.Soft(Paths.Oval(536, 726, 60, 14), Ink.Opacity(.3f), 8);
        brush.At(560, 400, 5, 2.6f, () => IceCream.Draw(
            brush, Cones.Waffle, [SoftServe.Strawberry, SoftServe.Vanilla, SoftServe.Mint, SoftServe.Strawberry], sprinkled: true));
        Stand(brush, 340, 720, Friend("Hamsta", Pose.Order) with { Facing = Facing.Right });
    }

    private static void Snowmen(Brush brush)
    {
        Backdrops.Winter(brush);
        brush.Put(Furnishings.All["Snowman"], 260, 620, 2.7f);
        Stand(brush, 620, 710, Friend("Snow", Pose.Pat));
        // Snowfall comes last so that flakes also pass in front of the animal.
        brush.Scatter(442, 390, 600, 520, 80, (x, y) => brush.Glow(x, y, brush.Between(6, 13), SKColors.White));
    }

    private static void NightShift(Brush brush)
    {
        Backdrops.Night(brush);
        brush.Glow(270, 400, 340, Hex("FFF0B4"), .5f);
        brush.Put(Furnishings.All["VendingMachine"], 240, 620, 2.2f);
        Stand(brush, 620, 710, Friend("Coonie", Pose.Beg, motion: new(Mood: Mood.Eager)));
    }

    private static void StaringContest(Brush brush)
    {
        Backdrops.Meadow(brush);
        // The horizontal scale of -1 mirrors the duck.
        brush.At(210, 680, 0, -1, 1, () => brush.Put(Duck(White), 0, 0, 4.2f));
        Stand(brush, 620, 690, Friend("Chou", Pose.Crouch, motion: new(Mood: Mood.Impatient)));
    }

    private static void BeachOffice(Brush brush)
    {
        Backdrops.Beach(brush);
        brush.Put(Furnishings.All["BabyPalmTree"], 730, 520, 2.6f);
        Stand(brush, 330, 690, Friend("Goldie", Pose.Sit, "PinkSunglasses") with { Facing = Facing.Right });
        brush.At(610, 650, 0, 1.6f, () => Laptop(brush));
    }

    private static Item Duck(SKColor color) => new(1, 1, iso => Scenery.Duck(iso, .5f, .5f, .2f, color));

    /// <summary>An animal close to the viewer.</summary>
    private static void Stand(Pen pen, float x, float y, Animal animal) => pen.At(x, y, 0, 3.3f, () =>
    {
        animal.DrawShadow(pen);
        animal.Draw(pen);
    });

    private static void Laptop(Pen pen)
    {
        pen.Soft(Paths.Oval(0, 52, 86, 16), Ink.Opacity(.3f), 7);
        pen.Panel(-62, -50, 124, 84, 10, Steel, 3);
        pen.Panel(-54, -43, 108, 68, 6, Hex("BFE8F7"), 2, .4f);
        pen.At(0, -10, 0, .42f, () => Icons.Paw(pen));
        pen.Shape(Paths.Poly(6, -62, 32, 62, 32, 84, 56, -84, 56), Steel.Light(.4f), 3);
    }

    /// <summary>
    /// Breed and costume are looked up by name; a null costume skips the lookup and leaves the
    /// animal without one.
    /// </summary>
    private static Animal Friend(string breed, Pose pose, string? costume = null, Motion motion = default) =>
        new(Breeds.Get(breed), pose, costume == null ? null : Costumes.Get(costume), motion);

    /// <summary>One half of a swim ring around an animal's waist.</summary>
    private static void Ring(Pen pen, bool isFront)
    {
        const float y = -30;
        // Angles run clockwise from the right, as y points down: 0 to 180 is the lower, front half
        // and 180 to 360 the back. Both halves use the same ellipse and so meet at the sides.
        using var half = Paths.Build(path => path.AddArc(new(-44, y - 15, 44, y + 15), isFront ? 0 : 180, 180));
        // A line of 21 under one of 18 leaves an outline of 1.5 on either edge.
        pen.Line(half, Coral.Line(), 21);
        pen.Line(half, Coral, 18);
        for (var i = 0; i < 3; i++)
        {
            using var stripe = Paths.Build(path => path.AddArc(new(-44, y - 15, 44, y + 15), (isFront ? 12 : 192) + i * 58, 26));
            using var paint = pen.Paint(White, 18);
            // Flat ends hold a stripe to its 26 degrees; round ones would add 9 at each end. The
            // front stripes start at 12, 70 and 128, so the last ends at 154, within the half.
            paint.StrokeCap = SKStrokeCap.Butt;
            pen.Canvas.DrawPath(stripe, paint);
        }
        pen.At(0, -5, 0, 1, () => pen.Line(half, SKColors.White.Opacity(.45f), 3));
    }
}
