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

    /// <summary>Which part of an old picture's edge is stretched. Its outermost pixels are half transparent.</summary>
    private const float EdgeStart = 2;
    private const float EdgeWidth = 6;

    private static readonly Dictionary<Delegate, int> Numbers = [];

    private string look = "";
    private PaintSurface? paint;
    private Sprite? wanted;
    private Vector2 wantedSize;
    private Vector2 lastSize;
    private Sprite? shown;
    private Vector2 shownSize;
    private Sprite? kept;

    /// <summary>
    /// For scenery, which would look squashed: while a new size is painted, the old picture is not stretched but cut around this point,
    /// from (0, 0) lower left to (1, 1) upper right.
    /// </summary>
    public Vector2? CutAround { get; set; }

    /// <summary>
    /// For scenery that always has the same size around the middle: the old picture keeps it, too, and only its edges are stretched.
    /// </summary>
    public bool StretchesEdges { get; set; }

    /// <summary>Whether there is a picture of the current look, of any size.</summary>
    public bool HasPicture => shown != null;

    /// <summary>The size for which the shown picture was painted.</summary>
    public Vector2 ShownSize => shownSize;

    /// <summary>Its picture is painted ahead, however large it is, and stays painted while the element is hidden.</summary>
    public bool IsKept { get; init; }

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
        return spriteCache.Get(
            NameOf(look, size),
            scale => Finish.Render(
                new(-Reach, -Reach, width + Reach, height + Reach),
                scale,
                canvas => paint(new Pen(canvas), new(0, 0, width, height))),
            expected: new(0, -height, width, 0));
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

    /// <summary>Whether the picture of this size, which was requested by drawing it, is painted.</summary>
    public bool IsPaintedIn(Vector2 size) => wanted is { IsPainted: true } && wantedSize == size;

    /// <summary>Shows nothing until the next picture is painted, because the last one would be wrong and not only blurred.</summary>
    public void Clear() => wanted = shown = null;

    public void Draw(Painter painter) => Draw(painter, owner.Area);

    public void Draw(Painter painter, in Area area) => Draw(painter, area, area.Size);

    /// <summary>
    /// Shows the previous sprite until the new one is painted. Until the first is painted, the element's content is hidden too,
    /// so that text never appears without its background.
    /// </summary>
    /// <param name="size">That of the next picture, for an owner that takes this size only once it is painted.</param>
    public void Draw(Painter painter, in Area area, Vector2 size)
    {
        if (paint == null || area.Width < 1 || area.Height < 1)
            return;
        var spriteCache = owner.Scene!.Stage.SpriteCache;

        // The memory was needed for something else while the element was hidden.
        if (shown is { IsPainted: false })
            shown = null;
        RequestSprite(spriteCache, size);
        if (wanted is { IsPainted: true } && area.Size == size)
        {
            shown = wanted;
            shownSize = wantedSize;
        }
        if (shown == null)
        {
            if (wanted is { HasFailed: false })
            {
                painter.Opacity *= Canvas.Unseen;
                painter.Missing++;
            }
            return;
        }
        if (StretchesEdges && shownSize != area.Size)
        {
            DrawStretchingEdges(painter, area);
            return;
        }
        if (CutAround is not { } point || shownSize == area.Size)
        {
            DrawShown(painter, area);
            return;
        }
        painter.Canvas.Save();
        painter.Canvas.ClipRect(new(area.Left, -area.Top, area.Right, -area.Bottom));
        var whole = shownSize * MathF.Max(area.Width / shownSize.X, area.Height / shownSize.Y);
        DrawShown(painter, Area.Around(area.Middle + (new Vector2(.5f) - point) * (whole - area.Size), whole));
        painter.Canvas.Restore();
    }

    private void DrawStretchingEdges(Painter painter, in Area area)
    {
        var middle = Area.Around(area.Middle, Vector2.Min(area.Size, shownSize));
        for (var i = 0; i < 9; i++)
        {
            var (left, right, boxLeft, boxRight) = Part(i % 3, area.Left, area.Right, middle.Left, middle.Right, shownSize.X);
            var (bottom, top, boxBottom, boxTop) = Part(i / 3, area.Bottom, area.Top, middle.Bottom, middle.Top, shownSize.Y);
            if (right <= left || top <= bottom)
                continue;
            painter.Canvas.Save();
            painter.Canvas.ClipRect(new(left, -top, right, -bottom));
            DrawShown(painter, new(boxLeft, boxBottom, boxRight, boxTop));
            painter.Canvas.Restore();
        }
    }

    /// <summary>
    /// The range of a part (0 before the middle, 1 the middle, 2 after it), and that of the whole picture if it is drawn for this part.
    /// </summary>
    private static (float From, float To, float BoxFrom, float BoxTo) Part(
        int part, float from, float to, float middleFrom, float middleTo, float length)
    {
        var centre = (from + to) / 2;
        var (before, after) = ((middleFrom - from) / EdgeWidth, (to - middleTo) / EdgeWidth);
        return part switch
        {
            0 => (from, middleFrom, from - EdgeStart * before, from + (length - EdgeStart) * before),
            1 => (middleFrom, middleTo, centre - length / 2, centre + length / 2),
            _ => (middleTo, to, to - (length - EdgeStart) * after, to + EdgeStart * after),
        };
    }

    private void DrawShown(Painter painter, in Area box)
    {
        var reach = shown!.Extent;
        var (x, y) = (box.Width / shownSize.X, box.Height / shownSize.Y);
        painter.Draw(
            shown,
            new Area(box.Left + reach.Left * x, box.Top + reach.Bottom * y, box.Left + reach.Right * x, box.Top + reach.Top * y),
            owner.Tint);
    }

    /// <summary>
    /// Requests a new look at once, but waits with a new size until it stops changing, unless that is painted already, and until there is
    /// something to show: a window that was painted ahead for another size opens with those pictures. A hidden element is drawn only once
    /// for that.
    /// </summary>
    private void RequestSprite(SpriteCache spriteCache, Vector2 size)
    {
        var isReady = lastSize == size && (shown != null || wanted is { IsAtHand: false });
        var isAtHand = shown != null && wantedSize != size && spriteCache.IsPainted(NameOf(look, size));
        if (wanted == null || isAtHand || (wantedSize != size && (isReady || spriteCache.IsPrewarming)))
        {
            wanted = Picture(spriteCache, look, size, paint!);
            wantedSize = size;
            if (IsKept)
                Keep(wanted);
        }
        lastSize = size;
        if (wanted is { IsPainted: false })
            spriteCache.Request(wanted);
    }

    private static string NameOf(string look, Vector2 size) => $"{look} {MathF.Round(size.X)}x{MathF.Round(size.Y)}";

    private void Keep(Sprite sprite)
    {
        kept?.IsKept = false;
        kept = sprite;
        kept.IsKept = true;
    }
}
