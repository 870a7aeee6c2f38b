/*
 * Pairs a background hue with a delegate that paints one flavour: a soft glow, then the serving,
 * then in most cases a garnish beside it. Cone and Glass scale large drawings down to picture size
 * and have them outlined, while Garnish does the same for the small extras. The static instances
 * hold only colours and delegates, so nothing is painted until Draw is called with a pen. Within a
 * serving the order of calls decides what stands in front.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>A flavour as the shop shows it, each served in its own way. The drawing is 125 wide and 100 high around (0, 0).</summary>
public sealed record FlavorPicture(SKColor Hue, Action<Pen> Draw)
{
    /// <summary>
    /// Width divided by height: 1.25 * 100 = 125.
    /// </summary>
    public const float Breadth = 1.25f;

    /// <summary>
    /// Goes both to the cream and to the height that places the sauce, so the two stay together
    /// when it changes.
    /// </summary>
    private const int Floors = 2;
    private const float Rim = 4;
    /// <summary>
    /// In units of the finished picture. Code that outlines inside a scaled drawing divides by the
    /// scale first: 1.2 / .19 is about 6.3 units there.
    /// </summary>
    private const float Outline = 1.2f;

    private static readonly SKColor Caramel = Hex("D9853B");
    private static readonly SKColor Fudge = Hex("6B3B2C");
    private static readonly SKColor Jam = Hex("D32F4F");
    private static readonly SKColor Milk = Hex("FFF6DF");

    public static readonly FlavorPicture Vanilla = new(Orange.Light(.4f), pen =>
    {
        Cone(pen, ConeShape.Waffle, Swirl.Vanilla, Caramel, side: 1);
        Garnish(pen, 36, 29, 8, .37f, Garnishes.VanillaFlower);
    });

    public static readonly FlavorPicture Strawberry = new(Pink, pen =>
    {
        Glass(pen, -9, () =>
        {
            Glassware.Goblet(pen, Swirl.Strawberry, Jam);
            Cream(pen, Swirl.Strawberry, Jam);
        });
        Garnish(pen, 45, 31, 16, .28f, Garnishes.Strawberry);
        Garnish(pen, 29, 36, -16, .24f, Garnishes.Strawberry);
    });

    public static readonly FlavorPicture Chocolate = new(Sun, pen =>
    {
        Cone(pen, ConeShape.Dipped, Swirl.Chocolate, Fudge, side: -1);
        Garnish(pen, -39, 26, -10, .37f, Garnishes.ChocolateBar);
    });

    /// <summary>
    /// The colour needs its class name here, because the plain name means this field.
    /// </summary>
    public static readonly FlavorPicture Mint = new(Tone.Mint, pen =>
    {
        Glass(pen, -9, () =>
        {
            Glassware.Parfait(pen, Swirl.Mint, Fudge);
            // The wafer goes in before the cream, which then covers its lower end.
            pen.At(96, -130, 26, .9f, () => ToppingPiece.WaferStick.Whole(pen));
            Serving.Cream(pen, Swirl.Mint, Floors, Rim);
        });
        Garnish(pen, 36, 30, 8, .35f, Garnishes.MintLeaves);
    });

    public static readonly FlavorPicture Banana = new(Coral.Light(.3f), pen => Glass(pen, 0, () =>
    {
        // The middle portion is last and lower, so it stands in front of the two at the sides.
        foreach (var (x, y, turn, size) in new[] { (-155f, 16f, -10f, .62f), (155, 16, 10, .62f), (0, 30, 0, .82f) })
            pen.At(x, y, turn, size, () => Cream(pen, Swirl.Banana, Fudge));
        pen.At(4, -168, 0, .95f, () => ToppingPiece.Cherry.Sunk(pen));
        // Five slices follow the curve of the dish: i = -2 gives (-184, 6) turned by -16, i = 0
        // gives (0, 34) upright. The dish is painted afterwards and hides their lower parts.
        for (var i = -2; i <= 2; i++)
            pen.At(i * 92, 34 - i * i * 7, i * 8, 1, () => BananaSlice(pen));
        Glassware.Boat(pen, Swirl.Banana, Fudge);
    }));

    public static readonly FlavorPicture GreenTea = new(Grass, pen =>
    {
        Cone(pen, ConeShape.Waffle, Swirl.GreenTea, Milk, side: -1);
        Garnish(pen, -38, 28, 0, .37f, Garnishes.TeaCup);
    });

    /// <summary>Tilted, since a whole cone is larger that way; to the left it is mirrored, so that its light comes from above.</summary>
    private static void Cone(Pen pen, ConeShape cone, Swirl swirl, SKColor sauce, int side)
    {
        const float scale = .19f;
        Shine(pen);
        // With side = -1 both the turn and the horizontal scale change sign, which mirrors the
        // drawing instead of merely tilting it the other way.
        pen.At(side, -3, side * 38, side * scale, scale, () =>
            Finish.Outlined(pen.Canvas, Outline / scale, new(-330, -420, 330, 480), () =>
            {
                pen.At(0, 0, 0, 1, .8f, () => cone.Whole(pen));
                Cream(pen, swirl, sauce);
            }));
    }

    private static void Glass(Pen pen, float x, Action draw)
    {
        const float scale = .194f;
        Shine(pen);
        pen.At(x, 10, 0, scale * 1.06f, scale, () =>
        {
            // The shadow stays outside the outlined group, so no outline is drawn around it.
            pen.Soft(Paths.Oval(20, Glassware.Ground - 2, 190, 15), Ink.Opacity(.28f), 9);
            Finish.Outlined(pen.Canvas, Outline / scale, new(-330, -420, 330, 330), draw);
        });
    }

    private static void Garnish(Pen pen, float x, float y, float turn, float size, Action<Pen> draw) =>
        Finish.Outlined(pen.Canvas, Outline * .7f, new(-70, -60, 70, 60), () => pen.At(x, y, turn, size, () => draw(pen)));

    /// <summary>
    /// A circle of radius 50 stretched by 1.25 reaches 62.5 to each side, the full width of the
    /// picture.
    /// </summary>
    private static void Shine(Pen pen) => pen.At(0, 0, 0, Breadth, 1, () => pen.Glow(0, 0, 50, White, .9f));

    /// <summary>The sauce runs down from below the curl on top.</summary>
    private static void Cream(Pen pen, Swirl swirl, SKColor color)
    {
        Serving.Cream(pen, swirl, Floors, Rim);
        // Moves the origin up with the height of the cream, so the sauce outline can keep fixed
        // coordinates. The tip is painted after the sauce and so stays on top of it.
        pen.At(0, 144 - Serving.HeightOf(Floors), 0, 1, () =>
        {
            using var sauce = Paths.Blob(
                -88, 10, -40, -16, 40, -16, 88, 8, 112, 40, 118, 84, 100, 92, 88, 62, 62, 56, 54, 96, 48, 124, 30, 122, 24, 84,
                0, 66, -24, 74, -32, 104, -50, 104, -58, 66, -82, 60, -94, 84, -112, 78, -110, 40);
            pen.Shape(sauce, color, Rim, depth: .6f);
            pen.Stroke(White.Opacity(.6f), 7, -88, 40, -62, 46, -30, 50);
            swirl.TipRim(pen, Rim);
            swirl.Tip(pen);
        });
    }

    private static void BananaSlice(Pen pen)
    {
        pen.Shape(Paths.Oval(0, 0, 50, 46), Hex("FFD84D"), Rim);
        pen.Oval(0, 0, 41, 37, Hex("FFF4C8"));
        for (var i = 0; i < 3; i++)
            pen.At(0, -2, i * 120, 1, () => pen.Oval(0, -12, 3.5f, 7, Hex("C99A4B")));
    }
}
