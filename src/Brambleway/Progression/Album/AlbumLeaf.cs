using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>One page of the album's open book; even ones lie on the left. It turns around the spine.</summary>
internal sealed class AlbumLeaf : Drawing
{
    /// <summary>The distances from the page's edges to its cells.</summary>
    public static readonly Insets Margins = new(48, 44, 48, 50);

    /// <summary>The craft paper lies lower than its cell: photos reach over its upper edge, and nothing over the lower one.</summary>
    private const float Drop = 18;

    private readonly int page;
    private readonly bool isLeft;
    private readonly Drawing shadow;
    private readonly PageBend bend = new();

    public AlbumLeaf(int page)
        : base(nameof(AlbumLeaf), static (_, _) => { })
    {
        this.page = page;
        isLeft = page % 2 == 0;
        AnchorMin = new(isLeft ? 0 : .5f, 0);
        AnchorMax = new(isLeft ? .5f : 1, 1);
        Pivot = new(isLeft ? 1 : 0, .5f);
        shadow = new($"LeafShadow {isLeft}", (pen, box) => AlbumBook.LeafShadow(pen, box, isLeft)) { Opacity = 0, IsTouchable = false };
        Add(Cells);
        Add(shadow);
    }

    public Table Cells { get; } = new("Cells", columns: 1) { Gap = AlbumSpread.Gap, Inset = Margins };

    /// <summary>
    /// From 0, where it stands upright on the book, to 1, where it lies flat. Its outer edge is nearer to the eye while it turns, and in
    /// the shade.
    /// </summary>
    public float Flatness
    {
        get => Scale.X;
        set
        {
            Scale = new(value, 1 + (1 - value) * .07f);
            shadow.Opacity = 1 - value;
        }
    }

    public void Arrange(int columns, int rows, bool hasCraftPaper)
    {
        Cells.Columns = columns;

        // The cache keeps the drawing, so it must not refer to this page.
        var number = page;
        Change($"AlbumLeaf {page % 10} {columns}x{rows} {hasCraftPaper}", (pen, box) =>
            AlbumBook.Leaf(pen, box, number, [.. Places(box, columns, rows)], hasCraftPaper));
    }

    protected override void Draw(Painter painter)
    {
        if (Flatness < 1)
            painter.BeginRecording();
        base.Draw(painter);
    }

    protected override void DrawOver(Painter painter)
    {
        base.DrawOver(painter);
        if (Flatness == 1)
            return;
        using var page = painter.EndRecording();
        bend.Set(Area, Flatness, isLeft);
        bend.Draw(painter.Canvas, page);
    }

    private static IEnumerable<SKRect> Places(SKRect page, int columns, int rows)
    {
        var width = PitchOf(page.Width, Margins.Left + Margins.Right, columns);
        var height = PitchOf(page.Height, Margins.Top + Margins.Bottom, rows);
        for (var i = 0; i < columns * rows; i++)
        {
            yield return SKRect.Create(
                Margins.Left + i % columns * width,
                Margins.Top + i / columns * height + Drop,
                width - AlbumSpread.Gap,
                height - AlbumSpread.Gap);
        }
    }

    private static float PitchOf(float length, float margins, int count) => (length - margins + AlbumSpread.Gap) / count;
}
