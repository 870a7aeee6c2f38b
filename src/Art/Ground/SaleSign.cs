using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Stands on land that can be bought. It faces the viewer, so that the game can write the price on it.</summary>
public static class SaleSign
{
    /// <summary>The room for the price, seen from the pivot of the picture.</summary>
    public static readonly SKRect Price = new(-34, -38 - Raised, 78, 8 - Raised);

    /// <summary>How far the board is above the ground.</summary>
    private const float Raised = 44;

    /// <summary>From the foot to the top of the awning.</summary>
    public const float Height = 170 + Raised;

    /// <summary>The first and the last cell in which the sign stands on the grass of a lot, clear of the trees in the next yard.</summary>
    private const float First = 2.6f;
    private const float Last = Lots.Side - 2 - First;

    /// <summary>So far from the long side of the yard behind it, the sign doesn't cover its fence.</summary>
    private const float Before = 4.9f;

    /// <summary>
    /// What the sign covers around its foot, in the pixels of the drawings. It is larger in a far view, and may then grow downwards.
    /// </summary>
    private static readonly SKRect Clearing = new(-135, -290, 135, 60);

    /// <summary>Blue, on grass as on snow.</summary>
    private static readonly SKColor Shade = Hex("3A4E8C").Opacity(.22f);

    /// <summary>Dark enough for pale words.</summary>
    private static readonly SKColor Board = Hex("C93C42");

    public static readonly Item Item = new(2, 2, iso =>
    {
        iso.Cast([(.1f, 1.9f, .8f), (1.9f, .1f, .8f), (1.9f, .1f, 1.9f), (.1f, 1.9f, 1.9f)]);
        var foot = iso.Point(1, 1);
        foreach (var x in new[] { -62, 50 })
        {
            iso.Oval(foot.X + x + 10, foot.Y + 3, 17, 7, Shade);
            iso.Panel(foot.X + x, foot.Y - 80, 13, 84, 4, Hex("B97B4C"), 1.6f);
        }
        iso.At(foot.X, foot.Y + 26 - Raised, 0, 1, () =>
        {
            iso.Panel(-92, -166, 184, 114, 15, Hex("D9965A"), 0);
            iso.Rect(-84, -158, 168, 98, 10, Hex("FFF3DA"));
            iso.Rect(-84, -158, 168, 30, 10, Board);
            iso.Rect(-84, -140, 168, 26, 0, Board);
            iso.At(-58, -87, 0, .44f, () => Currency.Coin(iso));
            Awning(iso);
            iso.At(-74, -52, 0, 1, () => Garland(iso, iso.IsWinter));
            iso.At(74, -52, 0, 1, () => Garland(iso, iso.IsWinter));
        });
        if (iso.IsWinter)
            return;
        foreach (var (x, y) in new[] { (.35f, 1.75f), (1.7f, .45f), (1.45f, .5f) })
            iso.At((x, y, 0), () => Flowers.Blossom(iso, 0, -5, 5, x < 1 ? Rose : Sun));
    });

    /// <summary>
    /// The sign's back corner on a lot, which lies at a slot of a ring around the first yard: at the edge towards the middle of the
    /// park, where the player sees it first. The outer rings are seen from so far away that signs at the edges would cover each other.
    /// </summary>
    public static SKPoint PlaceOn((int X, int Y) slot, int ring)
    {
        if (ring > 1)
            return new(Lots.Side / 2 - 1, Lots.Side / 2 - 1);
        var (isBehind, isBefore) = (slot.X + slot.Y > 0, slot.X + slot.Y < 0 && slot.X != slot.Y);
        return new(Towards(slot.Y), Towards(slot.X));

        // At the end towards the middle of the park, or where the stand and the buttons leave it in sight
        float Towards(int side)
        {
            if (side == ring)
                return Last;
            if (side == -ring)
                return isBefore ? Before : First;
            if (isBehind)
                return 3.4f;

            // Clear of the burrow and of the bench
            return slot.X == 0 ? 14.9f : 10.6f;
        }
    }

    /// <summary>Whether a sign at this place would hide a part of a plant, or stand on its crown.</summary>
    internal static bool IsOver(LotProp prop, SKPoint place, bool isTree)
    {
        var foot = Grid.Point(prop.X - place.X - 1, prop.Y - place.Y - 1);
        var (reach, height) = isTree ? (80, 215) : (45, 50);
        return Clearing.IntersectsWith(new(
            foot.X - reach * prop.Size, foot.Y - height * prop.Size, foot.X + reach * prop.Size, foot.Y + 10));
    }

    /// <summary>Holds the rope around the land. The pivot is the foot.</summary>
    public static void Peg(Pen pen)
    {
        pen.Oval(3, 0, 9, 4, Shade);
        pen.Shape(Paths.Blob(-4, 0, -4, -58, 0, -62, 4, -58, 4, 0), Hex("D9A877"), 1.6f);
        pen.Shape(Paths.Poly(3, 3, -59, 36, -49, 3, -36), Coral.Light(.15f), 1.6f);
    }

    /// <summary>The rope that hangs from a peg to the next, over its shadow. The pivot is the first foot, and the way leads to the other.</summary>
    public static (SKImage Image, SKPoint Pivot) Rope(SKPoint way, float scale)
    {
        const float height = 24;
        const float sag = 13;
        const float margin = 8;
        var bounds = SKRect.Inflate(new SKRect(0, MathF.Min(way.Y, 0) - height, way.X, MathF.Max(way.Y, sag)), margin, margin);
        return Finish.Render(bounds, scale, canvas =>
        {
            var pen = new Pen(canvas);
            using var rope = Paths.Build(path =>
            {
                path.MoveTo(0, -height);
                path.QuadTo(way.X / 2, way.Y / 2 - height + 2 * sag, way.X, way.Y - height);
            });
            pen.Stroke(Shade, 11, 0, 0, way.X, way.Y);
            pen.Line(rope, Wood.Opacity(.6f), 12);
            pen.Line(rope, Cream, 7);
        });
    }

    /// <summary>The awning of the ice-cream stand, in small.</summary>
    private static void Awning(Pen pen)
    {
        const int stripes = 8;
        const float width = 204f / stripes;
        for (var i = 0; i < stripes; i++)
        {
            var x = -102 + i * width;
            var color = i % 2 == 0 ? Hex("2FA285") : Cream;
            pen.Fill(Paths.Poly(0, x * .9f, -196, (x + width) * .9f, -196, x + width, -168, x, -168), color.Light(.12f), color);
            pen.Fill(Paths.Oval(x + width / 2, -168, width / 2, 10), color);
        }
        pen.Stroke(White.Opacity(.7f), 3, -90, -193, 90, -193);
    }

    /// <summary>Of leaves and flowers, or of fir and berries.</summary>
    private static void Garland(Pen pen, bool isWinter)
    {
        foreach (var (x, y, radius) in new[] { (-26f, 1f, 9f), (-13, -3, 11), (0, -5, 12), (13, -3, 11), (26, 1, 9) })
            pen.Shape(Paths.Fluffy(Paths.Oval(x, y, radius, radius * .8f), 7, .4f), isWinter ? Pine : Leaf, 0);
        foreach (var (x, y, color) in new[] { (-19f, -3f, Rose), (0, -7, White), (19, -3, Rose) })
        {
            if (isWinter)
                pen.Oval(x, y, 4, 4, Red);
            else
                Flowers.Blossom(pen, x, y, 5.4f, color);
        }
    }
}
