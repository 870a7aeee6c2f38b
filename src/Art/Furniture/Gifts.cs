/*
 * Paints gift boxes, alone or piled up. Box builds one from the bottom up: body, ribbon on the
 * body, wider lid, ribbon on the lid, bow. Wrap draws the ribbon on the two visible sides. Sizes
 * are in tiles, and on a face 100 units make one tile.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Boxes with a ribbon.</summary>
public static class Gifts
{
    public static readonly Item OrangeBox = new(2, 2, iso =>
    {
        Box(iso, .35f, .35f, 0, 1.3f, 1.05f, Orange, White, dots: true);
    });

    /// <summary>
    /// The order is the stacking: a box follows those it stands on or hides. The fourth number is
    /// the height of its base, so 1.25 rests just above the first box, 1.2 high.
    /// </summary>
    public static readonly Item Pile = new(3, 3, iso =>
    {
        Box(iso, .2f, .3f, 0, 1.4f, 1.2f, Hex("66C3A5"), Red);
        Box(iso, 1.65f, .15f, 0, 1.2f, 1.55f, Red, White, dots: true);
        Box(iso, .5f, .6f, 1.25f, .9f, .7f, Sun, Coral);
        Box(iso, .25f, 1.8f, 0, 1, .75f, Hex("F7F2FF"), Lilac, dots: true);
        Box(iso, 1.45f, 1.45f, 0, 1.35f, 1, Sky, White);
        Box(iso, 1.8f, 1.75f, 1.05f, .7f, .45f, Pink, Red);
    });

    /// <summary>A cube with its lid, ribbon and bow.</summary>
    internal static void Box(
        Iso iso, float x, float y, float z, float width, float height, SKColor color, SKColor ribbon, bool dots = false)
    {
        // For OrangeBox, 1.3 wide and 1.05 high, the lid is .252 high and the band .26 wide.
        var (lid, band) = (height * .24f, width * .2f);
        iso.Box(x, y, width, width, z, height - lid, color, round: .04f);
        Wrap(iso, x, y, z + height - lid, width, height - lid, band, ribbon, dots ? White.Opacity(.6f) : null);
        // The lid juts out .05 on each side, so its ribbon needs its own corner and size, but
        // keeps the body's band width.
        var (left, top) = (x - .05f, y - .05f);
        var size = width + .1f;
        iso.Box(left, top, size, size, z + height - lid, lid, color.Light(.2f), round: .04f);
        Wrap(iso, left, top, z + height, size, lid, band, ribbon, null);
        iso.OnTop(left, top, z + height, size, () =>
        {
            iso.Rect(50 * size - 50 * band, 0, 100 * band, 100 * size, 0, ribbon);
            iso.Rect(0, 50 * size - 50 * band, 100 * size, 100 * band, 0, ribbon.Shade(.06f));
        });
        // The offset shrinks with the bow, so the knot keeps its place over the lid at each width.
        iso.At((x + width / 2, y + width / 2, z + height), () =>
            iso.At(0, 24 * width * .62f, 0, width * .62f, () => Icons.Bow(iso, ribbon, 2)));
    }

    private static void Wrap(
        Iso iso, float x, float y, float top, float width, float height, float band, SKColor ribbon, SKColor? dots)
    {
        // The right side gets the darker ribbon, .3 against .08.
        iso.OnLeft(x, y + width, top, width, () => Side(.08f));
        iso.OnRight(x + width, y + width, top, width, () => Side(.3f));

        void Side(float shade)
        {
            if (dots is { } color)
            {
                for (var i = 0; i < 16; i++)
                {
                    var (column, row) = (i % 4, i / 4);
                    // Drops rows that don't fit: a body .798 high keeps rows 0 to 2, as 72 < 79.8,
                    // but not row 3, as 96 is more.
                    if ((row + 1) * 24 < height * 100)
                        iso.Oval(width * (12 + 25 * column), row * 24 + 14 + column % 2 * 8, 4.5f, 4.5f, color);
                }
            }
            // Follows the dots so that the ribbon covers those beneath it.
            iso.Rect(50 * width - 50 * band, 0, 100 * band, 100 * height, 0, ribbon.Shade(shade));
        }
    }
}
