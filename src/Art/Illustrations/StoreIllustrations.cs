using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>The settings in which the store shows its goods.</summary>
public static class StoreIllustrations
{
    public const float Height = 480;

    /// <summary>A sunny clearing with a tree stump in the middle, whose top is at y = -110.</summary>
    public static readonly Illustration Stump = new(nameof(Stump), Height, brush =>
    {
        PaintClearing(brush);
        brush.Shadow(10, -50, 180, 34, .35f);
        brush.Outlined(new(-190, -190, 190, 20), () => brush.Stump(0, -66, 150, 48));
        brush.Ferns(-170, -30, 90, Ramp.Summer);
        brush.Flowers(150, -20, 40, 10, 7, 11, White, Coral);
        brush.Glints(0, -280, 220, 120, 9, 18);
        FrontPlants(brush);
    });

    /// <summary>A picnic blanket under bunting, with a basket of clovers on its right.</summary>
    public static readonly Illustration Combo = new(nameof(Combo), Height, brush =>
    {
        // The shop's card is wider than a dialog.
        brush.At(0, 0, 0, 1.08f, 1, () => PaintClearing(brush, () => brush.Bunting(28, -366, -456, 0, -430, 374, -456)));
        brush.Blanket(0, -92, 340, Coral);
        brush.Shadow(270, -70, 100, 18, .4f);
        brush.Mound(Currency.Clover, 266, -150, 84, 96, 62);
        brush.Basket(266, -142, 96, 62);
        foreach (var x in (float[])[-300, -143, 100])
            brush.Shadow(x, x < -200 ? -86 : -64, 62, 11, .35f);
    });

    /// <summary>Two friends who wait beside a picnic blanket; the middle is free for the box of a spin and its prize.</summary>
    public static readonly Illustration Spin = new(nameof(Spin), 414, brush =>
    {
        PaintClearing(brush);
        brush.Bunting(28, -420, -340, -260, -340, -120, -420);
        brush.Bunting(28, 120, -420, 260, -340, 420, -340);
        brush.Blanket(0, -66, 215, Sky);
        brush.Glints(0, -250, 240, 110, 9, 17);
        FrontPlants(brush);
    },
    new CastMember("Corgi", Pose.Beg, Facing.Right, -262, -44, 1.35f, mood: Mood.Eager),
    new CastMember("Cheese", Pose.Cheer, Facing.Left, 262, -44, 1.35f, mood: Mood.Happy));

    /// <summary>A basket that overflows with copies of one icon, the more so from size 0 to 4.</summary>
    public static Illustration Pack(string name, Action<Pen> sign, int size)
    {
        var half = 116 + size * 22;
        return new($"{nameof(Pack)} {name}", Height, brush =>
        {
            PaintClearing(brush);
            brush.Wash(-50, -46, half + 190, 70, Sand.Light(.4f), 1);
            brush.Shadow(-20, -50, half * 1.15f, 30, .4f);
            brush.Mound(sign, -30, -146, half * .93f, 90 + size * 30, 80);
            brush.Basket(-30, -146, half, 80);
            brush.Mound(sign, -36 - half, -60, 40 + size * 18, 38 + size * 12, 72);
            brush.Spill(sign, 30, -28, half, 3 + size, 68);
            brush.Glints(-30, -270, half + 50, 110, 7 + size * 2, 20);
            FrontPlants(brush);
        }, new CastMember("Vanilla", Pose.Cheer, Facing.Left, half + 62, -40, 1.45f, mood: Mood.Happy));
    }

    /// <summary>Rays and confetti in one colour, behind the main item of a bundle.</summary>
    public static Illustration Showcase(SKColor color) => new($"{nameof(Showcase)} {color}", 290, brush =>
    {
        SKColor[] confetti = [White, Sun, Coral, Mint];
        brush.Band(-300, 10, color.Light(.1f), color.Light(.5f));
        new PosterPen(brush.Canvas).Beams(0, -145, 18, White.Opacity(.28f));
        brush.Glow(0, -145, 260, White, .85f);
        PosterPen.Spread(new(-390, -240, 390, -10), 40, (x, y, i) =>
            brush.At(x, y, i * 47, 1, () => brush.Rect(-7, -4, 14, 8, 3, confetti[i % confetti.Length])));
        brush.Bunting(30, -420, -240, -280, -236, -150, -296);
        brush.Bunting(30, 150, -296, 280, -236, 420, -240);
        brush.Glints(0, -145, 260, 110, 10, 18);
    });

    private static void PaintClearing(Brush brush, Action? drawBehindTrees = null)
    {
        if (brush.IsWinter)
        {
            WinterClearing.Draw(brush, drawBehindTrees);
            return;
        }
        var haze = Hex("FFF3C0");
        brush.Sky(-570, -140, Hex("FFDF8E"), haze);
        brush.Treeline(-186, Ramp.Fir, haze);
        brush.Lawn(-184, Ramp.Lawn.Behind(Sun, .2f));
        drawBehindTrees?.Invoke();
        brush.Tree(-380, -150, 420, Ramp.Blossom, Ramp.Bark);
        brush.Tree(390, -150, 400, Ramp.Blossom, Ramp.Bark);
        brush.Bush(-300, -140, 60, Ramp.Summer, White);
        brush.Bush(310, -144, 54, Ramp.Summer, Sun);
        brush.Sunbeams(-250, -490, White);
        brush.Glow(-10, -250, 290, White, .9f);
        brush.Wash(0, -70, 340, 80, haze, .8f);
    }

    private static void FrontPlants(Brush brush)
    {
        brush.Verge(-350, 70, Ramp.Summer, White, Pink);
        brush.Verge(370, 50, Ramp.Summer, White, Sun);
    }
}
