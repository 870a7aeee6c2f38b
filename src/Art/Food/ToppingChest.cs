/*
 * Draws the topping station's chest for a given number of drawers, and the parts of an open drawer
 * as separate figures. The row count fixes the height of the top edge, and the body, the boards
 * and the bounds all follow from that, while PlaceOf gives the middle of each drawer. Tray, Heap
 * and Front share a drawer's own coordinates: the heap lies over the tray, and the front covers
 * the lower part, from y = 32 down. What they look like depends on the ToppingPiece passed in.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>
/// The coral chest of the topping station, with three drawers in a row. Its (0, 0) is the middle of the lowest row; a drawer's is its own
/// middle.
/// </summary>
public sealed class ToppingChest(int drawers)
{
    private const int Across = 3;
    private const float ColumnWidth = 338;
    private const float RowHeight = 304;
    private const float LineWidth = 5;

    private static readonly SKColor Paint = Hex("FC9A88");

    /// <summary>The niche and the tray, behind the heap.</summary>
    public static readonly Figure Tray = new(new(-176, -156, 176, 156), pen =>
    {
        using var niche = Paths.Rect(-158, -142, 316, 284, 26);
        pen.Fill(niche, Hex("B8545A"), Hex("E0786F"));
        // The strip is wider than the niche and starts above it, so after clipping only its
        // blurred lower edge, at y = -114, is seen as a shadow under the top.
        pen.Inside(niche, () => pen.Soft(Paths.Rect(-180, -170, 360, 56, 0), Hex("6E2F45").Opacity(.5f), 12));
        pen.Line(niche, Paint.Line(), 4);
        pen.Shape(Paths.Poly(18, -130, -52, 130, -52, 162, 50, -162, 50), Cream, 4, depth: .5f);
        pen.Fill(Paths.Poly(12, -120, -40, 120, -40, 146, 50, -146, 50), Hex("D9B592"), Hex("F6DFC0"));
    });

    /// <summary>Shines around the open drawer.</summary>
    public static readonly Figure Glow = new(new(-230, -210, 230, 220), pen =>
    {
        // The white rectangle is 5 smaller on each of three sides and covers the middle, which
        // leaves the soft yellow only as a rim.
        pen.Soft(Paths.Rect(-180, -162, 360, 332, 44), Hex("FFF6B0"), 14);
        pen.Rect(-175, -157, 350, 320, 38, White);
    });

    public static readonly Figure Sparkles = new(new(-170, -150, 170, 0), pen =>
    {
        foreach (var (x, y, size) in new[] { (-118f, -96f, 26f), (124, -72, 19), (84, -116, 13) })
            pen.At(x, y, 0, 1, () => pen.Sparkle(size));
    });

    public static readonly Figure AmountTag = new(new(-70, -56, 70, 56), pen => pen.Panel(-58, -42, 116, 84, 42, Rose, 5));

    /// <summary>With a locked door in the place of each drawer.</summary>
    public Figure Chest => new(Bounds, pen =>
    {
        // Legs and apron start at y = 140 to 150, above the body's lower edge at 190, so they must
        // be drawn before it to look attached.
        foreach (var side in Paths.Sides)
        {
            pen.Shape(
                Paths.Poly(16, side * 500, 150, side * 410, 150, side * 440, 450, side * 486, 450), Paint.Shade(.2f), LineWidth);
            pen.Panel(side * 463 - 32, 416, 64, 44, 14, Sun, 4);
        }
        pen.Shape(
            Paths.Blob(-470, 150, 0, 140, 470, 150, 440, 262, 330, 232, 170, 228, 0, 262, -170, 228, -330, 232, -440, 262),
            Paint.Shade(.25f), LineWidth);
        // The height is 190 - Top, so the lower edge stays at y = 190 and more rows only raise the
        // top: 382 high for one row, 686 for two.
        pen.Panel(-526, Top, 1052, 190 - Top, 34, Paint, LineWidth, depth: .5f);
        pen.Shape(Paths.Poly(16, -510, Top - 72, 510, Top - 72, 550, Top - 12, -550, Top - 12), Cream.Light(.5f), LineWidth, depth: .4f);
        pen.Panel(-552, Top - 22, 1104, 48, 20, Cream, LineWidth, depth: .7f);
        pen.Panel(-542, 164, 1084, 40, 18, Cream, LineWidth, depth: .7f);
        for (var i = 0; i < drawers; i++)
            pen.At(PlaceOf(i).X, PlaceOf(i).Y, 0, 1, () => Shut(pen));
    });

    /// <summary>
    /// Reaches 28 above the top board, which starts at Top - 72, and 20 below the feet at 460.
    /// </summary>
    public SKRect Bounds => new(-570, Top - 100, 570, 480);

    /// <summary>
    /// Rounds up: 3 drawers need 1 row, 4 need 2.
    /// </summary>
    private int Rows => (drawers + Across - 1) / Across;

    /// <summary>
    /// Lies 192 above the middle of the topmost row; with 4 drawers that row is at -304 and this is
    /// -496.
    /// </summary>
    private float Top => -192 - (Rows - 1) * RowHeight;

    /// <summary>Of the drawer with that number, row by row from the bottom up. A row that isn't full is centred.</summary>
    public SKPoint PlaceOf(int drawer)
    {
        // Drawer numbers run from 0 to drawers - 1. Of 5 drawers, number 4 is in row 1, which
        // holds 2, so it gets x = (1 - .5) * 338 = 169 and y = -304, and number 3 gets x = -169.
        var row = drawer / Across;
        var width = Math.Min(Across, drawers - row * Across);
        // The division must stay in floats: with whole numbers a row of two would be shifted by
        // half a column.
        return new((drawer % Across - (width - 1) / 2f) * ColumnWidth, -row * RowHeight);
    }

    public static Figure Front(ToppingPiece piece, bool isBonus) => new(new(-180, 10, 180, 166), pen =>
    {
        var color = isBonus ? Sun.Light(.2f) : Paint.Light(.3f);
        pen.Panel(-166, 32, 332, 118, 22, color, LineWidth, depth: .7f);
        pen.Stroke(White.Opacity(.6f), 7, -146, 47, 0, 47, 146, 47);
        pen.Panel(-62, 58, 124, 80, 38, White, 4, depth: .4f);
        // Sign ignores the piece's Size, so small and large toppings fill the label alike.
        pen.At(0, 98, 0, .66f, () => piece.Sign(pen));
        foreach (var side in Paths.Sides)
        {
            pen.At(side * 114, 98, 0, .36f, () =>
            {
                if (isBonus)
                    Icons.Heart(pen);
                else
                    pen.Shape(Paths.Oval(0, 0, 30, 30), Sun, 9);
            });
        }
    });

    /// <summary>A mound of at most so many pieces, filled from the middle of its foot outwards.</summary>
    public static Figure Heap(ToppingPiece piece, int most) => new(new(-190, -190, 190, 110), pen =>
    {
        // A fixed seed, made anew in each drawing, keeps the heap from jumping between frames.
        // Turn, x, y and sprinkle colour take their numbers in that order, so an added or moved
        // call rearranges the heap.
        var random = new Random(piece.Name.Length);
        // Records compare by value, so a copy with another property, such as a differently
        // coloured GummyBear, is not equal to the piece it came from.
        var isLong = piece == ToppingPiece.WaferStick;
        var (step, scale) = piece switch
        {
            _ when piece == ToppingPiece.Sprinkles => (17f, 1f),
            { Size: < 1 } => (38, .54f),
            _ when isLong => (30, 1.9f),
            _ => (58, .95f),
        };
        // Sorted twice for two reasons: distance from (0, 0) chooses the pieces, so a small amount
        // stays near the middle of the foot, and then Y puts the highest first, so that lower ones
        // overlap them.
        var places = Mound(step, isLong ? 30 : 104).OrderBy(place => place.Length).Take(most).OrderBy(place => place.Y);
        foreach (var place in places)
        {
            // Pieces lean outwards with x, long ones almost evenly: at x = 100 a wafer stick turns
            // by 12 to 20 degrees, others by -12 to 52. Those without a foot may lie at any angle.
            var turn = piece switch
            {
                { Foot: 0 } => random.Next(180),
                _ when isLong => place.X * .16f + random.Next(-4, 5),
                _ => place.X * .2f + random.Next(-32, 33),
            };
            var (x, y) = (place.X + random.Next(-4, 5), place.Y + random.Next(-5, 6) + (isLong ? -24 : 20));
            pen.At(x, y, turn, scale, () =>
            {
                // Draw would paint a group of five sprinkles at each place; a heap needs single
                // ones.
                if (piece == ToppingPiece.Sprinkles)
                    ToppingPiece.Sprinkle(pen, random.Next(99));
                else
                    piece.Draw(pen);
            });
        }
    });

    /// <summary>
    /// Yields points in staggered rows, .6 of a step apart, that narrow towards the top. With step
    /// 58 and height 104 the rows are at y = 0, -34.8 and -69.6 and reach about 130, 107 and 79 to
    /// each side, which gives 5 + 4 + 3 = 12 places.
    /// </summary>
    private static IEnumerable<SKPoint> Mound(float step, float height)
    {
        for (var row = 0; row * step * .6f < height; row++)
        {
            var y = row * step * .6f;
            // The extra 6 keeps the fraction below 1, so the top row still has some width.
            var reach = 130 * MathF.Sqrt(1 - y / (height + 6));
            // Odd rows start half a step later. Starting 8 steps left suffices down to step 17,
            // which begins at -136, just outside the reach of 130; a much smaller step would leave
            // the left side bare.
            for (var x = -8 * step + row % 2 * step / 2; x <= reach; x += step)
            {
                if (x >= -reach)
                    yield return new(x, -y);
            }
        }
    }

    /// <summary>The locked door of a topping that the player does not own.</summary>
    private static void Shut(Pen pen)
    {
        // Drawn around (0, 0), as Chest moves the pen to each drawer's middle first.
        pen.Panel(-154, -138, 308, 278, 24, Paint.Light(.14f), 4, depth: .5f);
        pen.Line(Paths.Rect(-128, -112, 256, 226, 16), Paint.Shade(.5f).Opacity(.4f), 4);
        pen.Shape(Paths.Petals(0, 0, 44, 8, .2f), Sun.Light(.3f), 4);
        pen.Oval(0, -7, 10, 10, Paint.Line());
        pen.Fill(Paths.Poly(2, -3, -4, 3, -4, 9, 20, -9, 20), Paint.Line());
    }
}
