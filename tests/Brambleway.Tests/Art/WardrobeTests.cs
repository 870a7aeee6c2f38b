using Art;
using SkiaSharp;

namespace Brambleway.Tests;

public sealed class WardrobeTests
{
    [Fact]
    public void Every_costume_on_a_peg_or_a_bar_touches_it()
    {
        var apart = Costumes.All
            .Where(costume => new CostumeDisplay(costume, Breeds.All[0]) is { Hook: not WardrobeHook.Hanger } display && !Touches(display))
            .Select(costume => costume.Key);
        Assert.Empty(apart);
    }

    private static bool Touches(CostumeDisplay display)
    {
        var size = DressingRoom.SizeOn(display.Hook);
        var (image, _) = display.RenderAlone(size);
        var scale = size / Math.Max(image.Width, image.Height);
        var (width, height) = (image.Width * scale, image.Height * scale);
        using var hook = Paint(canvas => DressingRoom.DrawingOf(display.Hook)(new Pen(canvas)));
        using var costume = Paint(canvas => canvas.DrawImage(image, SKRect.Create(-width / 2, DressingRoom.HookLength, width, height), SKSamplingOptions.Default));
        return Enumerable.Range(0, hook.Width * hook.Height).Any(i => IsOpaque(hook, i) && IsOpaque(costume, i));
    }

    private static bool IsOpaque(SKBitmap picture, int pixel) => picture.GetPixel(pixel % picture.Width, pixel / picture.Width).Alpha > 200;

    private static SKBitmap Paint(Action<SKCanvas> draw)
    {
        using var surface = SKSurface.Create(new SKImageInfo(280, 120));
        surface.Canvas.Translate(140, 0);
        draw(surface.Canvas);
        using var image = surface.Snapshot();
        return SKBitmap.FromImage(image);
    }
}
