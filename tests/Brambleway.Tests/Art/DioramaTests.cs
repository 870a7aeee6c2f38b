/*
 * Draws a piece of furniture into a picture whose corners are partly reserved for badges, then
 * counts its pixels to check that the corners stay free and the piece is still big.
 */
using Art;
using SkiaSharp;

namespace Brambleway.Tests;

public sealed class DioramaTests
{
    /// <summary>Without moving, each of these pieces lies below a badge.</summary>
    [Theory]
    [InlineData("PartyGarland", 280, 344)]
    [InlineData("VendingMachine", 280, 344)]
    [InlineData("PalmTreeHammock", 365, 243)]
    [InlineData("AppleTree", 280, 344)]
    public void A_piece_keeps_out_of_the_corners_that_badges_cover_and_stays_large(string name, int width, int height)
    {
        // Only pixels with an alpha above 200 count, so faint ones may lie under a badge.
        const int solid = 200;
        using var picture = new SKBitmap(width, height);
        using var canvas = new SKCanvas(picture);
        var taken = new TakenCorners(new(90, 32), new(114, 46), new(62, 56));
        Diorama.Draw(new(canvas), SKRect.Create(width, height), Furnishings.All[name], top: 0, foot: 22, taken);

        Assert.Equal(0, Covered(0, 0, 90, 32));
        Assert.Equal(0, Covered(0, height - 46, 114, height));
        Assert.Equal(0, Covered(width - 62, height - 56, width, height));
        // A column or row counts if it has one solid pixel. Either direction may pass: at 280 x
        // 344, more than 196 columns or 240 rows are enough.
        var columns = Enumerable.Range(0, width).Count(x => Covered(x, 0, x + 1, height) > 0);
        var rows = Enumerable.Range(0, height).Count(y => Covered(0, y, width, y + 1) > 0);
        Assert.True(columns > width * .7f || rows > height * .7f, $"{columns} x {rows}");

        int Covered(int left, int top, int right, int bottom) =>
            (from x in Enumerable.Range(left, right - left) from y in Enumerable.Range(top, bottom - top) select picture.GetPixel(x, y))
            .Count(pixel => pixel.Alpha > solid);
    }
}
