using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Stands on land that can be bought. It faces the viewer, so that the game can write the price on it.</summary>
public static class SaleSign
{
    /// <summary>The room for the price, seen from the pivot of the picture.</summary>
    public static readonly SKRect Price = new(-34, -32, 76, 14);

    /// <summary>From the foot to the upper edge.</summary>
    public const float Height = 136;

    /// <summary>The first and the last cell in which the sign stands on the grass of a lot, clear of the trees in the next yard.</summary>
    private const float First = 3.1f;
    private const float Last = Lots.Side - 2 - First;

    /// <summary>So far from the long side of the yard behind it, the sign doesn't cover its fence.</summary>
    private const float Before = 4.9f;

    /// <summary>
    /// What the sign covers around its foot, in the pixels of the drawings. It is larger in a far view, and may then grow downwards.
    /// </summary>
    private static readonly SKRect Clearing = new(-125, -200, 125, 60);

    /// <summary>Blue, on grass as on snow.</summary>
    private static readonly SKColor Shade = Hex("3A4E8C").Opacity(.22f);

    /// <summary>Calmer than all that the player owns, and dark enough for pale words.</summary>
    private static readonly SKColor Board = Hex("A5704A");

    public static readonly Item Item = new(2, 2, iso =>
    {
        iso.Cast([(.1f, 1.9f, .3f), (1.9f, .1f, .3f), (1.9f, .1f, 1.1f), (.1f, 1.9f, 1.1f)]);
        var foot = iso.Point(1, 1);
        foreach (var side in Paths.Sides)
        {
            iso.Cast(Foot.Circle(1 + side * .75f, 1 - side * .75f, .16f).At(0));
            iso.Panel(foot.X + side * 56 - 6.5f, foot.Y - 40, 13, 44, 4, Board, 1.6f);
        }
        iso.At(foot.X, foot.Y, 0, 1, () =>
        {
            // High enough above the words for the snow on it
            iso.Panel(-90, -Height, 180, Height - 22, 16, Hex("D9A877"), 0);
            iso.Rect(-82, -120, 164, 90, 10, Hex("FFF3DA"));
            iso.Rect(-82, -120, 164, 30, 10, Board);
            iso.Rect(-82, -104, 164, 24, 0, Board);
            iso.At(-57, -55, 0, .42f, () => Currency.Coin(iso));
            iso.At(-74, 2, 0, .9f, () => Bush(iso, iso.IsWinter));
        });
    });

    /// <summary>
    /// The sign's back corner on a lot, which lies at a slot of a ring around the first yard: at the edge towards the middle of the
    /// park, where the player sees it first. In the middle of the lot behind the yard, it is clear of the signs on both sides; the outer
    /// rings are seen from so far away that signs at the edges would cover each other.
    /// </summary>
    public static SKPoint PlaceOn((int X, int Y) slot, int ring)
    {
        if (ring > 1 || slot == (ring, ring))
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
                return 5;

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
        pen.Oval(3, 0, 8, 4, Shade);
        pen.Shape(Paths.Blob(-5, 0, -5, -25, 0, -30, 5, -25, 5, 0), Hex("E8C79C"), 1.6f);
    }

    /// <summary>The rope that hangs from a peg to the next, over its shadow. The pivot is the first foot, and the way leads to the other.</summary>
    public static (SKImage Image, SKPoint Pivot) Rope(SKPoint way, float scale)
    {
        const float height = 22;
        const float sag = 9;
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
            pen.Stroke(Shade.Opacity(.12f), 7, 0, 0, way.X, way.Y);
            pen.Line(rope, Wood.Opacity(.4f), 7);
            pen.Line(rope, Cream, 4);
        });
    }

    /// <summary>At the foot of one post, since two would look like shoes. In winter it is of fir and berries.</summary>
    private static void Bush(Pen pen, bool isWinter)
    {
        foreach (var (x, y, radius) in new[] { (0f, -15f, 14f), (-14, -6, 12), (15, -5, 11), (1, -4, 13) })
            pen.Shape(Paths.Fluffy(Paths.Oval(x, y, radius, radius * .8f), 7, .4f), isWinter ? Pine : Leaf, 0);
        foreach (var (x, y, color) in new[] { (-14f, -7f, Rose), (1, -17, White), (16, -7, Rose), (1, -3, Sun) })
        {
            if (isWinter)
                pen.Oval(x, y, 4, 4, Red);
            else
                Flowers.Blossom(pen, x, y, 5.4f, color);
        }
    }
}
