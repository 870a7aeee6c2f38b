/*
 * Fills a card frame with a garden whose shades are all derived from one colour and white. Draw
 * sets the horizon at 42 % of the height, then paints sky and distant woods, the ground over their
 * feet, and shrubs at both edges, all clipped to the frame. DrawSky and DrawGround read the box
 * from the brush, so its Frame has to be set before they are called.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>A quiet place in a garden, in pale shades of one colour, so that what stands in front of it catches the eye.</summary>
public static class GardenNook
{
    public static void Draw(Pen pen, SKRect box, SKColor color)
    {
        // Is 1 for a box of 320 x 256. A narrow box is limited by its width: 200 x 256 gives .625,
        // which keeps the shrubs from crowding the middle.
        var size = MathF.Min(box.Height, box.Width * .8f) / 256;
        var horizon = box.Top + box.Height * .42f;
        var brush = new Brush(pen.Canvas) { Frame = box };
        // From dark to light: two deepened shades, then one mixed with white. The shrubs and woods
        // take paler versions of it.
        var leaves = new Ramp(Deepen(color, 1.5f), Deepen(color, 1.2f), color.Mix(White, .45f));
        var paleLeaves = leaves.Behind(color.Mix(White, .6f), .5f);
        using var frame = Paths.CardFrame(box);
        brush.Inside(frame, () =>
        {
            DrawSky(brush, horizon, size, color, leaves);
            DrawGround(brush, horizon, size, color);
            foreach (var side in Paths.Sides)
                brush.At(box.MidX + side * box.Width / 2, horizon, 0, size, () => DrawShrubs(brush, side, paleLeaves));
        });
    }

    private static void DrawSky(Brush brush, float horizon, float size, SKColor color, Ramp leaves)
    {
        var (box, haze) = (brush.Frame, color.Mix(White, .8f));
        brush.Band(box.Top, box.Bottom, Deepen(color, 1.25f), color.Mix(White, .35f), haze);
        // The woods dip in the middle, 24 units lower than at the sides, which leaves more open
        // sky behind the goods.
        var (middle, sides) = (horizon + 10 * size, horizon - 14 * size);
        brush.Woods(54 * size, leaves.Behind(haze, .62f), box.Left - 20, sides, box.MidX, middle, box.Right + 20, sides);
    }

    /// <summary>Lightest in the middle, where the goods stand.</summary>
    private static void DrawGround(Brush brush, float horizon, float size, SKColor color)
    {
        var box = brush.Frame;
        // Lower than the horizon, so the ground rises gently towards the middle.
        var sides = horizon + 22 * size;
        using var ground = Brush.Below(box.Bottom, box.Left - 4, sides, box.MidX, horizon, box.Right + 4, sides);
        brush.Blend(ground, isAcross: false, color.Mix(White, .55f), color.Mix(White, .1f), Deepen(color, 1.2f));
        brush.Wash(box.MidX, horizon + (box.Bottom - horizon) * .55f, box.Width * .4f, box.Height * .3f, White, .9f);
        brush.Glow(box.MidX, horizon - 10, box.Height * .55f, White, .75f);
    }

    /// <summary>Around the edge of the picture.</summary>
    private static void DrawShrubs(Brush brush, int side, Ramp leaves)
    {
        // The origin is the edge of the box at the horizon, and negative values lead inwards: the
        // first shrub stands 52 inside, the last one 4 outside, where the clip cuts it.
        foreach (var (outwards, y, radius) in new[] { (-52f, 30f, 26f), (-12, 34, 44), (4, 66, 34) })
        {
            var x = side * outwards;
            brush.Oval(x, y, radius * 1.1f, radius * .25f, leaves[0].Opacity(.35f));
            // Each layer is smaller, lighter and further to the upper left: the reach falls from 1
            // to .73 and .46 of the radius. The shift isn't mirrored by side, so both edges seem
            // lit from the same direction.
            for (var layer = 0; layer < 3; layer++)
            {
                var reach = radius * (1 - layer * .27f);
                using var round = Paths.Oval(x - layer * radius * .12f, y - radius * (.75f + layer * .16f), reach, reach * .82f);
                using var shrub = Paths.Fluffy(round, radius * .36f, .4f, .4f);
                brush.Fill(shrub, leaves[.45f + layer * .2f], leaves[.1f + layer * .2f], 65);
            }
        }
    }

    /// <summary>The same hue, further from white.</summary>
    private static SKColor Deepen(SKColor color, float factor)
    {
        return new(Channel(color.Red), Channel(color.Green), Channel(color.Blue));

        // Enlarges the distance from 255: with a factor of 1.5, 200 becomes 172 and 100 becomes
        // 22, while 50 would fall below zero and is held at 0. White stays white.
        byte Channel(byte value) => (byte)MathF.Max(0, 255 - (255 - value) * factor);
    }
}
