using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>
/// Batches sprites into as few draw calls as possible. A sprite joins an earlier batch of its page unless it overlaps something
/// drawn since.
/// </summary>
internal sealed class Batches
{
    /// <summary>How many earlier batches are searched for one to join.</summary>
    private const int MaxLookBack = 24;

    private readonly List<Batch> batches = [];
    private int first;
    private int count;
    private Vector2 cells;

    /// <summary>Begins a frame of the given size in pixels.</summary>
    public void Begin(Vector2 size)
    {
        first = 0;
        count = 0;
        cells = new Vector2(Coverage.Side) / size;
    }

    public void Add(SKPaint paint, SKRect source, in Area place, in Matrix3x2 space, SKColor tint)
    {
        var cover = Coverage.Of(place.Transform(space), cells);
        var batch = Find(paint, cover) ?? Open(paint);
        batch.Coverage.Add(cover);
        batch.Quads.Add(source, place, space, tint);
    }

    public void Draw(SKCanvas canvas)
    {
        if (first == count)
            return;
        canvas.ResetMatrix();
        for (; first < count; first++)
            batches[first].Quads.Draw(canvas, batches[first].Paint);
    }

    private Batch? Find(SKPaint paint, in Coverage.Cells cover)
    {
        for (var i = count - 1; i >= Math.Max(first, count - MaxLookBack); i--)
        {
            var batch = batches[i];
            if (batch.Paint == paint && !batch.Quads.IsFull)
                return batch;
            if (batch.Coverage.Has(cover))
                return null;
        }
        return null;
    }

    private Batch Open(SKPaint paint)
    {
        if (count == batches.Count)
            batches.Add(new Batch());
        TakeFormer(paint);
        var batch = batches[count++];
        batch.Paint = paint;
        batch.Coverage.Clear();
        return batch;
    }

    /// <summary>
    /// Continues with a batch that last held the same page: it has room for as many quads. Otherwise each batch would grow to the size
    /// of the largest page in time.
    /// </summary>
    private void TakeFormer(SKPaint paint)
    {
        for (var i = count; i < batches.Count; i++)
        {
            if (batches[i].Paint != paint)
                continue;
            (batches[count], batches[i]) = (batches[i], batches[count]);
            return;
        }
    }

    private sealed class Batch
    {
        public SKPaint Paint { get; set; } = null!;

        public Quads Quads { get; } = new();

        public Coverage Coverage { get; } = new();
    }
}
