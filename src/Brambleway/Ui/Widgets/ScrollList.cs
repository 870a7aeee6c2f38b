using System.Numerics;
using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>A scrolling column whose content fades out at the edges.</summary>
public sealed class ScrollList : Column
{
    private const float Fade = 40;

    /// <summary>How far the fades reach over the edges, which need not lie between two rows of pixels.</summary>
    private const float Overlap = 2;

    /// <summary>Wide enough that the soft ends of the picture stay narrow when it is stretched.</summary>
    private const float EdgeWidth = 320;

    private readonly ScrollBar bar;
    private Sprite? upper;
    private Sprite? lower;

    public ScrollList(string name = "List")
        : base(name)
    {
        Scrolls = true;
        Grow = 1;
        Gap = Gaps.M;
        Pad = Gaps.L;
        Add(new ScrollPositionKeeper());
        bar = Add(new ScrollBar());
    }

    /// <summary>The colour of the page below.</summary>
    public SKColor Ground { get; init; } = Theme.Page;

    /// <summary>
    /// Shows along the right edge how far it is scrolled, also in an upright window. In landscape, every list does so that has room for it
    /// beside its content.
    /// </summary>
    public bool HasBar { get; init; }

    /// <summary>Keeps the bar off the edge of the window. A list in a dialog needs none.</summary>
    public float BarMargin { get; init; } = 8;

    /// <summary>Off for a list whose ends are edges that can be seen in landscape, those of the window among them.</summary>
    public bool FadesInLandscape { get; init; } = true;

    /// <summary>How far its upper end lies behind something, such as an awning. The bar begins below that.</summary>
    public float HiddenTop { get; init; }

    internal bool ShowsBar => HasBar || (IsInLandscape && Pad.Right > ScrollBar.Width + BarMargin);

    private bool IsInLandscape => Scene!.Stage.View.IsLandscape;

    protected override void DrawOver(Painter painter)
    {
        if (FadesInLandscape || !IsInLandscape)
            DrawFades(painter);
        bar.Draw(painter);
    }

    /// <summary>An edge's fade weakens as less content is hidden beyond it.</summary>
    private static void Draw(Painter painter, Sprite edge, in Area place, float beyond)
    {
        if (beyond > 1)
            painter.Draw(edge, place, SKColors.White.WithAlpha((byte)(255 * MathF.Min(1, beyond / Fade))));
    }

    private static Sprite Edge(SpriteCache spriteCache, string name, SKColor from, SKColor to) => Surface.Picture(
        spriteCache, $"ScrollList {name} {from} {to}", new Vector2(EdgeWidth, Fade), (pen, box) =>
        {
            using var path = Paths.Rect(box.Left, box.Top, box.Width, box.Height, 0);
            pen.Fill(path, from, to);
        });

    private void DrawFades(Painter painter)
    {
        var area = Area;
        var spriteCache = Scene!.Stage.SpriteCache;
        upper ??= Edge(spriteCache, "upper", Ground, Ground.Opacity(0));
        lower ??= Edge(spriteCache, "lower", Ground.Opacity(0), Ground);
        Draw(painter, upper, area with { Top = area.Top + Overlap, Bottom = area.Top - Fade }, Scroller!.Offset);
        Draw(painter, lower, area with { Top = area.Bottom + Fade, Bottom = area.Bottom - Overlap }, Scroller.End - Scroller.Offset);
    }
}
