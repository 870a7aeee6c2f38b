/*
 * Covers an area with one sprite through several calls of Painter.Draw, each pairing a part of the
 * sprite's source with a part of the area. Stretch cuts both into three by three patches, while
 * Tile lays copies side by side and crops those that cross the border. Heights grow upwards in the
 * area but downwards in the source, and Resolution converts lengths of the area into those of the
 * source. Neither method draws anything until the sprite is ready.
 */
using SkiaSharp;

namespace Engine;

/// <summary>Fills a rectangle with a sprite of another size, by nine-slicing or tiling.</summary>
internal static class Patches
{
    /// <summary>Corners keep their size, edges are stretched along, the middle both ways.</summary>
    public static void Stretch(Painter painter, Sprite sprite, in Area place, in Insets margins, SKColor tint, Look look)
    {
        if (!sprite.IsReady())
            return;
        var source = sprite.Source;
        var pixels = sprite.Resolution;
        // For a place from 0 to 100 with margins of 10 and 20, x is 0, 10, 80, 100. With a source
        // from 0 to 100 and a resolution of 2, u is 0, 20, 60, 100, so the middle 40 are spread
        // over 70.
        Span<float> x = [place.Left, place.Left + margins.Left, place.Right - margins.Right, place.Right];
        Span<float> y = [place.Top, place.Top - margins.Top, place.Bottom + margins.Bottom, place.Bottom];
        Span<float> u =
            [source.Left, source.Left + margins.Left * pixels, source.Right - margins.Right * pixels, source.Right];
        Span<float> v =
            [source.Top, source.Top + margins.Top * pixels, source.Bottom - margins.Bottom * pixels, source.Bottom];
        for (var row = 0; row < 3; row++)
        {
            for (var column = 0; column < 3; column++)
            {
                var patch = new Area(x[column], y[row + 1], x[column + 1], y[row]);
                // A margin of zero leaves patches without width or height, which are skipped.
                if (patch.Width != 0 && patch.Height != 0)
                    painter.Draw(sprite, new(u[column], v[row], u[column + 1], v[row + 1]), patch, tint, look);
            }
        }
    }

    /// <summary>Repeats the sprite from the lower left corner on; the offset moves the pattern.</summary>
    public static void Tile(
        Painter painter, Sprite sprite, in Area place, SKColor tint, Look look, float offsetX = 0, float offsetY = 0)
    {
        if (!sprite.IsReady())
            return;
        var (width, height) = (sprite.Extent.Width, sprite.Extent.Height);
        var pixels = sprite.Resolution;
        for (var bottom = place.Bottom + Start(offsetY, height); bottom < place.Top; bottom += height)
        {
            for (var left = place.Left + Start(offsetX, width); left < place.Right; left += width)
            {
                var tile = new Area(left, bottom, left + width, bottom + height);
                // The part of the tile inside the place. The source is cropped by the same
                // amounts, or border tiles would be squeezed instead of cut off.
                var shown = new Area(
                    MathF.Max(tile.Left, place.Left),
                    MathF.Max(tile.Bottom, place.Bottom),
                    MathF.Min(tile.Right, place.Right),
                    MathF.Min(tile.Top, place.Top));
                var source = sprite.Source;
                painter.Draw(
                    sprite,
                    new(
                        source.Left + (shown.Left - tile.Left) * pixels,
                        source.Top + (tile.Top - shown.Top) * pixels,
                        source.Left + (shown.Right - tile.Left) * pixels,
                        source.Top + (tile.Top - shown.Bottom) * pixels),
                    shown,
                    tint,
                    look);
            }
        }

        // The result lies above -size and at most at 0, so the first tile covers the edge without
        // a gap: for a size of 10, offsets of 3 and 23 give -7, -3 gives -3, and 20 gives 0.
        static float Start(float offset, float size) => offset % size - (offset % size > 0 ? size : 0);
    }
}
