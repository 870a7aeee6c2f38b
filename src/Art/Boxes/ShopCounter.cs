/*
 * Paints the shop behind an opened parcel, from back to front, so the order of calls in Draw
 * decides what hides what. Wall, window and shelves come first, then the furniture at the sides,
 * the counter that covers its feet, the things on the counter, and the awning over everything.
 * Heights are fixed around the middle of the screen, while backgrounds stretch to its edges.
 * Columns supplies the repeated positions for wallpaper, boards and awning, and relies on a screen
 * that is symmetrical about x = 0.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>The shop's counter and the wall behind it, where parcels are opened. (0, 0) is the middle of the screen.</summary>
public static partial class ShopCounter
{
    private const float BackEdge = 190;
    private const float FrontEdge = 770;
    /// <summary>
    /// Shared by wallpaper and awning, so that their stripes line up.
    /// </summary>
    private const float Stripe = 108;

    private static readonly SKColor Shadow = Hex("7A4038");

    public static void Draw(Brush brush, SKRect screen, bool isWinter)
    {
        Wall(brush, screen);
        // In winter the window alone gets a brush with snow; what stands indoors keeps the
        // ordinary one.
        Window(isWinter ? new(brush.Canvas) { Snow = Ramp.Snow } : brush);
        Shelves(brush);
        Sides(brush, screen);
        Counter(brush, screen);
        SidesOfCounter(brush, screen);
        // The opposite of the test in Sides, so a screen gets either this short bunting or the
        // long garland.
        if (screen.Right < Middle)
            brush.At(-600, screen.Top + 90, 0, 1, () => ParcelScenery.Bunting(brush, 1200));
        Awning(brush, screen);
    }

    private static IEnumerable<float> Columns(SKRect screen, float step)
    {
        // Two spare columns on either side make sure that the pattern passes the edges. A right
        // edge at 640 and a step of 108 give 5 + 2 = 7, so 15 positions from -756 to 756, with one
        // at 0.
        var half = (int)(screen.Right / step) + 2;
        return Enumerable.Range(-half, 2 * half + 1).Select(i => i * step);
    }

    private static void Wall(Brush brush, SKRect screen)
    {
        brush.Fill(Paths.Rect(screen.Left, screen.Top, screen.Width, BackEdge - screen.Top, 0), Hex("F2BC9A"), Hex("FFE6BE"));
        foreach (var x in Columns(screen, Stripe))
        {
            brush.Rect(x - 22, screen.Top, 44, BackEdge - screen.Top, 0, White.Opacity(.22f));
            for (var y = -90f; y > screen.Top; y -= 120)
                brush.At(x + Stripe / 2, y, 0, .24f, () => Motifs.Paw(brush, Clay.Opacity(.28f)));
        }
        var paint = Ramp.Of(Hex("86C9B0"));
        // The boards reach 10 below the counter's back edge, where the counter covers their ends;
        // the rail drawn next hides the joint at the top.
        foreach (var x in Columns(screen, 72))
            brush.Board(x, 0, 72, BackEdge + 10, paint);
        brush.Panel(screen.Left - 20, -16, screen.Width + 40, 30, 4, Cream);
    }

    private static void Window(Brush brush)
    {
        using var arch = Paths.Build(path =>
        {
            path.MoveTo(-220, -60);
            // Half a circle of radius 220 around (0, -400), from the left over the top to the
            // right. The crossbar below sits at the height where the arch begins.
            path.ArcTo(new SKRect(-220, -620, 220, -180), 180, 180, false);
            path.LineTo(220, -60);
            path.Close();
        });
        brush.Glow(0, -300, 520, Hex("FFF8D8"), .9f);
        brush.Inside(arch, () => brush.At(0, -40, 0, 1, () =>
        {
            var haze = Hex("FFF3D0");
            brush.Sky(-600, -100, Hex("9FD8F4"), haze);
            brush.Cloud(-70, -400, 190, 1);
            brush.Treeline(-130, Ramp.Summer, haze);
            brush.Lawn(-128, Ramp.Lawn);
            brush.Tree(180, -70, 330, Ramp.Blossom, Ramp.Bark);
            brush.Bush(-160, -50, 60, Ramp.Summer, White, Pink);
            brush.Fill(Paths.Rect(-230, -600, 460, 600, 0), haze.Opacity(.3f));
        }));
        brush.Rect(-6, -620, 12, 560, 0, Cream);
        brush.Rect(-220, -400, 440, 12, 0, Cream);
        // Lines of 34 and 26 on the same path leave a wooden edge of 4 on both sides of the cream
        // frame and cover the ends of the bars.
        brush.Line(arch, Wood.Line(), 34);
        brush.Line(arch, Cream, 26);
        brush.Panel(-256, -66, 512, 30, 12, Wood.Light(.3f), 4);
    }

    private static void Shelves(Brush brush)
    {
        Shelf(brush, -420, -340);
        Shelf(brush, -420, -110);
        Shelf(brush, 420, -340);
        Shelf(brush, 420, -110);
        brush.At(-480, -394, 0, 1.25f, () => Hampers.PicnicSkins[1](brush));
        brush.At(-365, -388, 0, 1.1f, () => Hampers.PicnicSkins[2](brush));
        Jar(brush, -478, -110, Currency.Candy);
        Jar(brush, -362, -110, Currency.Clover);
        new CastMember("Cheese", Pose.Curl, Facing.Left, 420, -346, 1.35f).Draw(brush);
        brush.At(368, -160, 0, 1.15f, () => Hampers.PicnicSkins[4](brush));
        Jar(brush, 482, -110, Icons.Heart);
    }

    private static void Shelf(Brush brush, float x, float y)
    {
        brush.Soft(Paths.Rect(x - 130, y + 14, 270, 34, 10), Shadow.Opacity(.3f), 10);
        foreach (var side in Paths.Sides)
            brush.At(x + side * 80, y, 0, 1, () => brush.Shape(Paths.Poly(6, -13, 0, 13, 0, 7, 62, -7, 62), DarkWood, 3.5f));
        brush.Panel(x - 140, y - 4, 280, 28, 10, Wood, 4);
    }

    /// <summary>
    /// The y is that of the shelf below; the lift of 4 matches the top of the board in Shelf.
    /// </summary>
    private static void Jar(Brush brush, float x, float y, Action<Pen> sweet) => brush.At(x, y - 4, 0, 1, () =>
    {
        using var glass = Paths.Rect(-48, -118, 96, 118, 26);
        brush.Fill(glass, White.Opacity(.65f));
        brush.Inside(glass, () => brush.Scatter(0, -42, 30, 32, 10, (sx, sy) =>
            brush.At(sx, sy, brush.Between(-60, 60), .42f, () => sweet(brush))));
        brush.Line(glass, Sky.Line(), 3.5f);
        brush.Stroke(White.Opacity(.85f), 7, -33, -92, -34, -50);
        brush.Panel(-40, -134, 80, 24, 9, Coral, 3.5f);
    });

    private static void Counter(Brush brush, SKRect screen)
    {
        const int planks = 5;
        const float depth = (FrontEdge - BackEdge) / planks;
        brush.Soft(Paths.Rect(screen.Left, BackEdge - 30, screen.Width, 60, 0), Shadow.Opacity(.4f), 16);
        for (var i = 0; i < planks; i++)
        {
            var top = BackEdge + i * depth;
            // A plank is (770 - 190) / 5 = 116 deep and drawn 1 deeper, so no seam shows before
            // the next one covers it. Tones rise by .04 towards the viewer.
            brush.Fill(Paths.Rect(screen.Left, top, screen.Width, depth + 1, 0), Ramp.Timber[.56f + i * .04f], Ramp.Timber[.42f + i * .04f]);
            brush.Rect(screen.Left, top, screen.Width, 4, 0, DarkWood.Opacity(.6f));
            brush.Scatter(0, top + depth / 2, screen.Right * 1.3f, depth * .4f, 16, (x, y) =>
                brush.Stroke(DarkWood.Opacity(.17f), 3, x - 110, y, x, y + brush.Between(-7, 7), x + 110, y));
        }
        brush.Wash(0, 440, 640, 320, Hex("FFF4CC"), .6f);
        // On a screen that ends above FrontEdge the difference is negative, so the height is held
        // at 1 or more.
        foreach (var x in Columns(screen, 90))
            brush.Board(x, FrontEdge, 90, MathF.Max(1, screen.Bottom - FrontEdge), Ramp.Bark);
        brush.Soft(Paths.Rect(screen.Left, FrontEdge + 10, screen.Width, 44, 0), Night.Opacity(.4f), 10);
        brush.Panel(screen.Left - 20, FrontEdge - 8, screen.Width + 40, 36, 4, Wood.Light(.2f), 4);
        brush.Shadow(-456, 256, 70, 14);
        brush.At(-456, 190, 0, 1.5f, () => Hampers.Clover(brush));
        brush.Shadow(470, 254, 62, 13);
        Jar(brush, 466, 256, Currency.Coin);
    }

    private static void Awning(Brush brush, SKRect screen)
    {
        brush.Soft(Paths.Rect(screen.Left, screen.Top, screen.Width, 160, 0), Shadow.Opacity(.4f), 22);
        // The radius is half the width, which rounds both ends; the upper ones lie above the
        // screen, so only the scallops show. Colours are counted from the leftmost column, so the
        // middle one depends on the width: at 640 it has index 7 and is white.
        foreach (var (i, x) in Columns(screen, Stripe).Index())
            brush.Shape(Paths.Rect(x - Stripe / 2, screen.Top - 80, Stripe, 236, Stripe / 2), i % 2 == 0 ? Coral : White, 4, .7f);
    }
}
