/*
 * Defines the toppings and how one piece looks alone or set into ice cream. Each instance pairs
 * measures with a drawing action in a frame about 100 wide; Sign, Whole and Sunk all call that one
 * action and differ in scale, shift and clipping. Foot, Pivot and FootWidth are in the units of
 * the drawing and grow with Size on an ice cream. Code elsewhere picks a piece's treatment by
 * comparing it with the instances here.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>
/// One piece of a topping. Its drawing is 100 wide around (0, 0); on an ice cream it is <see cref="Size"/> times as large and
/// sunk in up to <see cref="Foot"/>, or lies on top if that is 0.
/// </summary>
public sealed record ToppingPiece(string Name, float Size, float Foot, Action<Pen> Draw)
{
    private const float LineWidth = 4;

    private static readonly SKColor[] SprinkleColors = [Hex("FF6B7D"), Hex("FFC93C"), Hex("54BDF0"), Hex("62CF8B"), Hex("B08CF2")];

    /// <summary>
    /// A Foot of 0 makes Sunk draw the piece whole, without shadow or cut.
    /// </summary>
    public static readonly ToppingPiece Sprinkles = new("Sprinkles", 1.05f, 0, DrawSprinkles);
    public static readonly ToppingPiece Chocolate = new("Chocolate", .66f, 30, DrawChip) { FootWidth = 42 };
    /// <summary>
    /// The tapped point is 18 below the drawing's middle, so on the ice cream the drawing moves up
    /// by 18 * 1.5 = 27.
    /// </summary>
    public static readonly ToppingPiece Cherry = new("Cherry", 1.5f, 35, DrawCherry) { Pivot = 18, FootWidth = 25 };
    public static readonly ToppingPiece Strawberry = new("Strawberry", 1.2f, 24, Garnishes.Strawberry);
    public static readonly ToppingPiece Pretzel = new("Pretzel", 1.4f, 27, DrawPretzel) { FootWidth = 43 };
    /// <summary>
    /// Must stay above GummyBears: static fields are set in the order of the text, and that array
    /// copies this piece while it is being filled.
    /// </summary>
    public static readonly ToppingPiece GummyBear = new("GummyBear", 1.15f, 35, pen => DrawBear(pen, Hex("FF9440")));
    public static readonly ToppingPiece DogSnack = new("DogSnack", 1.45f, 24, DrawBone) { Tilt = 40, FootWidth = 14 };
    public static readonly ToppingPiece Catnip = new("Catnip", 1.6f, 40, DrawCatnip) { Pivot = 30, FootWidth = 8 };
    public static readonly ToppingPiece WaferStick =
        new("WaferStick", 2.7f, 30, DrawStick) { Pivot = 26, Tilt = 35, FootWidth = 9 };

    /// <summary>In the colours of a bag of them.</summary>
    public static readonly ToppingPiece[] GummyBears =
    [
        GummyBear, .. new[] { "F0435A", "5CC552", "FFD02E" }.Select(jelly => GummyBear with { Draw = pen => DrawBear(pen, Hex(jelly)) }),
    ];

    /// <summary>The height in the drawing that is put on the tapped point.</summary>
    public float Pivot { get; init; }

    /// <summary>Degrees by which the sign is turned.</summary>
    public float Tilt { get; init; }

    /// <summary>Half the width where it enters the cream.</summary>
    public float FootWidth { get; init; } = 30;

    /// <summary>Of the part that touches the cream, on an ice cream.</summary>
    public float HalfWidth => Size * (Foot == 0 ? 36 : FootWidth);

    /// <summary>
    /// Around the tapped point, so Pivot moves it up. For Cherry it runs from -96 to 96 across and
    /// from (-60 - 18) * 1.5 = -117 to 63 down.
    /// </summary>
    public SKRect Bounds => new(-64 * Size, (-60 - Pivot) * Size, 64 * Size, (60 - Pivot) * Size);

    /// <summary>
    /// Leaves out Size and Pivot, so that signs are about equally large whatever the topping's size
    /// on an ice cream. Tilted pieces are drawn a little larger.
    /// </summary>
    public void Sign(Pen pen) => pen.At(0, 0, Tilt, Tilt == 0 ? .95f : 1.1f, () => Draw(pen));

    /// <summary>As large as on an ice cream, but not sunk in.</summary>
    public void Whole(Pen pen) => pen.At(0, -Pivot * Size, 0, Size, () => Draw(pen));

    /// <summary>As it sits in the cream, with the tapped point at (0, 0).</summary>
    public void Sunk(Pen pen) => pen.At(0, -Pivot * Size, 0, Size, () =>
    {
        if (Foot == 0)
        {
            Draw(pen);
            return;
        }
        // Slightly wider than the foot, so the curve of the cut spans all of it.
        var width = FootWidth + 3;
        // How far the cut rises from its middle to the edges of the foot; for Cherry 25 * .22 =
        // 5.5.
        var sag = FootWidth * .22f;
        // Drawn before the piece, so only what spreads beyond it is seen, as a shadow on the
        // cream.
        pen.Soft(Paths.Oval(3, Foot - sag, width + 2, sag + 6), Hex("8A4A3A").Opacity(.5f), 3 / Size + 1);
        // The area that stays visible. The curve's control point lies as far below Foot as its
        // ends lie above, so its lowest point is exactly Foot: for Cherry the edges are at 29.5
        // and the middle at 35. Beyond the foot the border rises to Foot - 4 * sag, which cuts
        // wide parts higher up.
        using var above = Paths.Build(path =>
        {
            path.MoveTo(-64, -60);
            path.LineTo(64, -60);
            path.LineTo(64, Foot - 4 * sag);
            path.LineTo(width, Foot - sag);
            path.QuadTo(0, Foot + sag, -width, Foot - sag);
            path.LineTo(-64, Foot - 4 * sag);
        });
        pen.Inside(above, () => Draw(pen));
        // A light lip of cream along the cut. Dividing by Size cancels the scale, so it is equally
        // thick on small and large pieces.
        pen.Stroke(White.Opacity(.42f), 4 / Size, -width + 3, Foot - sag + 1, 0, Foot + 1.5f, width - 3, Foot - sag + 1);
    });

    /// <summary>
    /// Any number from 0 up will do, as the colours repeat: 7 gives index 2. The darker stroke is 4
    /// wider and a little lower, which leaves an outline around the coloured one.
    /// </summary>
    public static void Sprinkle(Pen pen, int number)
    {
        var color = SprinkleColors[number % SprinkleColors.Length];
        pen.Stroke(color.Line(), 15.5f, -11, .8f, 11, .8f);
        pen.Stroke(color, 11.5f, -11, 0, 11, 0);
        pen.Stroke(White.Opacity(.7f), 3, -10, -2.5f, 2, -2.5f);
    }

    private static void DrawSprinkles(Pen pen)
    {
        (float X, float Y, float Turn)[] places = [(-28, -18, -35), (12, -30, 20), (32, 4, -65), (-4, 4, 50), (-22, 30, 10)];
        // The lambda reads the loop's one shared i, so it depends on At running it before the loop
        // moves on. The five numbers show each colour once.
        for (var i = 0; i < places.Length; i++)
            pen.At(places[i].X, places[i].Y, places[i].Turn, 1, () => Sprinkle(pen, i));
    }

    private static void DrawChip(Pen pen)
    {
        pen.Shape(
            Paths.Blob(8, -42, 14, -26, 32, -2, 43, 22, 30, 38, 0, 42, -30, 38, -43, 22, -30, -4, -10, -26, -2, -40),
            Hex("74412F"), 5.5f);
        pen.Stroke(Hex("D9A988").Opacity(.8f), 7, -27, 14, -19, -2, -8, -14);
    }

    private static void DrawCherry(Pen pen)
    {
        pen.Shape(Paths.Mirror(0, -7, 15, -10, 29, 4, 29, 28, 15, 44, 0, 47), Hex("EE3450"), 3);
        pen.Shape(Paths.Ribbon(5, 0, -2, 3, -26, 18, -46), Hex("6DA544"), 2);
        pen.At(-15, 6, 30, 1, () => pen.Oval(0, 0, 5, 8, White.Opacity(.9f)));
        pen.Oval(-19, 20, 2.4f, 2.4f, White.Opacity(.7f));
    }

    private static void DrawPretzel(Pen pen)
    {
        var baked = Hex("C9783A");
        using var knot = Paths.Curve(
            false, -26, 32, -4, 6, 8, -18, 24, -29, 41, -14, 37, 16, 0, 35, -37, 16, -41, -14, -24, -29, -8, -18, 4, 6, 26, 32);
        // Three passes over one open curve: 19 wide for the outline, 13.5 for the dough, and a
        // thin sheen shifted up and left.
        pen.Line(knot, baked.Line(), 19);
        pen.Line(knot, baked, 13.5f);
        pen.At(-1, -2, 0, 1, () => pen.Line(knot, baked.Light(.5f).Opacity(.7f), 4));
        // The grain's angle is taken from its x, which varies the salt without chance.
        foreach (var (x, y) in new[] { (-40f, -10f), (-26, -29), (22, -29), (41, -6), (0, -2), (-32, 19), (30, 21) })
            pen.At(x, y, x * 3, 1, () => pen.Rect(-2.2f, -2.2f, 4.4f, 4.4f, 1, White));
    }

    private static void DrawBear(Pen pen, SKColor jelly)
    {
        // Body and limbs are merged into one path before drawing, so the outline follows the whole
        // bear and does not cross it where the parts meet.
        var bear = Paths.Rect(-23, -8, 46, 50, 20);
        (float, float, float)[] limbs =
            [(0, -22, 23), (-18, -39, 9), (18, -39, 9), (-25, 6, 10), (25, 6, 10), (-19, 37, 12), (19, 37, 12)];
        foreach (var (x, y, r) in limbs)
            bear = bear.Op(Paths.Oval(x, y, r * 1.08f, r), SKPathOp.Union);
        pen.Shape(bear, jelly, LineWidth);
        pen.Soft(Paths.Oval(0, 18, 13, 15), jelly.Light(.6f), 4);
        pen.Oval(0, -15, 9, 7, jelly.Light(.5f));
        foreach (var (x, y) in new[] { (-10f, -25f), (10, -25), (0, -17) })
            pen.Oval(x, y, 3, 3, jelly.Line());
        pen.Stroke(White.Opacity(.9f), 5, -18, -28, -14, -35, -7, -39);
        pen.Stroke(White.Opacity(.9f), 5, -14, 10, -14, 20);
    }

    private static void DrawBone(Pen pen)
    {
        var biscuit = Hex("E8B36E");
        // Joined with the four knobs for the same reason as the bear: one outline without inner
        // lines.
        var bone = Paths.Rect(-11, -34, 22, 68, 0);
        foreach (var (x, y) in new[] { (-11, -33), (11, -33), (-11, 33), (11, 33) })
            bone = bone.Op(Paths.Oval(x, y, 13, 13), SKPathOp.Union);
        pen.Shape(bone, biscuit, 3.2f);
        for (var y = -16; y <= 16; y += 16)
            pen.Oval(0, y - 2, 2.6f, 2.6f, biscuit.Shade(.8f));
        pen.Stroke(White.Opacity(.7f), 3.5f, -18, -35, -15, -40, -10, -41);
    }

    private static void DrawCatnip(Pen pen)
    {
        // The stem ends at 48, below the Foot of 40, so Sunk cuts it off inside the cream.
        pen.Stroke(Pine.Shade(.4f), 5, 0, 48, 1, 10, 0, -26);
        // Multiplying the angle by side mirrors each leaf. The upper pair is smaller, steeper and
        // drawn over the lower.
        foreach (var side in Paths.Sides)
        {
            pen.At(0, 28, 62 * side, .55f, () => Garnishes.HerbLeaf(pen, Hex("68BD5B")));
            pen.At(0, 4, 42 * side, .45f, () => Garnishes.HerbLeaf(pen, Hex("8DD46A")));
        }
        foreach (var (x, y) in new[] { (0f, -41f), (-6, -32), (6, -31), (-6, -20), (6, -19) })
            pen.Shape(Paths.Oval(x, y, 6.5f, 7), Lilac, 2);
    }

    private static void DrawStick(Pen pen)
    {
        var baked = Hex("F5CB86");
        using var stick = Paths.Rect(-8.5f, -48, 17, 96, 4);
        pen.Fill(stick, baked);
        pen.Inside(stick, () =>
        {
            // Stripes slant from y + 5 at the left to y - 6 at the right and run to 10 on both
            // sides, past the stick's 8.5, so that the clip gives them clean ends.
            for (var y = -40; y < 60; y += 15)
                pen.Stroke(Hex("7A4636"), 5, -10, y + 5, 0, y + 1, 10, y - 6);
            pen.Rect(3.5f, -48, 6, 96, 0, Ink.Opacity(.18f));
            pen.Rect(-5.5f, -48, 3, 96, 0, White.Opacity(.4f));
        });
        // Follows the stripes and shading so that they do not cover the edge; the open end is then
        // set on top.
        pen.Line(stick, baked.Line(), 1.8f);
        pen.Shape(Paths.Oval(0, -46, 8.3f, 3.8f), baked.Light(.4f), 1.5f);
        pen.Oval(0, -46, 5, 2, Hex("5E342B"));
    }
}
