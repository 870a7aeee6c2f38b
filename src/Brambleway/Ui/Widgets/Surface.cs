using System.Numerics;
using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>Draws into a box whose upper left corner is (0, 0), with y downwards.</summary>
public delegate void PaintSurface(Pen pen, SKRect box);

/// <summary>
/// An element's background. It is painted and cached for each exact size and look, since stretching would thicken its lines.
/// </summary>
public sealed class Surface(Element owner)
{
    /// <summary>How far shadows and ribbons reach beyond the box.</summary>
    private const float Reach = 60;

    /// <summary>In square design units. Larger ones are painted when they open: together they would take some 70 MB.</summary>
    private const float LargestPrewarmed = 600_000;

    private static readonly Dictionary<Delegate, int> Numbers = [];

    private string look = "";
    private PaintSurface? paint;
    private Sprite? wanted;
    private Vector2 wantedSize;
    private Vector2 lastSize;
    private Sprite? shown;
    private Vector2 shownSize;

    /// <summary>Whether it shows anything, though perhaps in another size.</summary>
    public bool IsPainted => shown is { IsPainted: true };

    /// <summary>A number that identifies a drawing in a look's cache key.</summary>
    public static int NumberOf(Delegate drawing)
    {
        if (!Numbers.TryGetValue(drawing, out var number))
            Numbers[drawing] = number = Numbers.Count;
        return number;
    }

    public static Sprite Picture(SpriteCache spriteCache, string look, Vector2 size, PaintSurface paint)
    {
        var (width, height) = (MathF.Round(size.X), MathF.Round(size.Y));
        return spriteCache.Get($"{look} {width}x{height}", scale => Finish.Render(
            new(-Reach, -Reach, width + Reach, height + Reach),
            scale,
            canvas => paint(new Pen(canvas), new(0, 0, width, height))));
    }

    /// <summary>
    /// Sets the drawing. The look is the cache key: it must name everything that changes the drawing, except its size.
    /// </summary>
    public void Set(string look, PaintSurface paint)
    {
        if (this.look != look)
        {
            this.look = look;
            this.paint = paint;
            wanted = null;
        }
    }

    /// <summary>
    /// Shows the previous sprite until the new one is painted. Until the first is painted, the element's content is hidden too,
    /// so that text never appears without its background.
    /// </summary>
    public void Draw(Painter painter)
    {
        var area = owner.Area;
        if (paint == null || area.Width < 1 || area.Height < 1)
            return;
        var spriteCache = owner.Scene!.Stage.SpriteCache;
        if (spriteCache.IsPrewarming && area.Width * area.Height > LargestPrewarmed)
            return;
        RequestSprite(spriteCache, area.Size);
        if (shown == null)
        {
            if (wanted is { HasFailed: false })
                painter.Opacity *= Canvas.Unseen;
            return;
        }
        var (reach, (x, y)) = (shown.Extent, (area.Width / shownSize.X, area.Height / shownSize.Y));
        painter.Draw(
            shown,
            new Area(
                area.Left + reach.Left * x, area.Top + reach.Bottom * y, area.Left + reach.Right * x, area.Top + reach.Top * y),
            owner.Tint);
    }

    /// <summary>Requests a new look at once, but waits with a new size until it stops changing.</summary>
    private void RequestSprite(SpriteCache spriteCache, Vector2 size)
    {
        if (wanted == null || (wantedSize != size && lastSize == size))
        {
            wanted = Picture(spriteCache, look, size, paint!);
            wantedSize = size;
        }
        lastSize = size;
        if (wanted == null || wanted == shown)
            return;
        if (wanted.IsPainted)
        {
            shown = wanted;
            shownSize = wantedSize;
        }
        else
        {
            spriteCache.Request(wanted);
        }
    }
}
