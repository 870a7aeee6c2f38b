using System.Collections.Concurrent;
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>
/// What grows on the summer grass. Each tile has one of a few kinds of growth, chosen by its place: drifts of clover and
/// daisies run over several tiles and never repeat, although there are only a few pictures.
/// </summary>
public static partial class Turf
{
    /// <summary>The back corner of the first yard lies at this cell.</summary>
    private const int Origin = -12;

    private const float StoneRadius = .5f;

    /// <summary>The ground is quiet, so that the animals on it stand out.</summary>
    internal const float GrowthOpacity = .6f;

    /// <summary>The paw is what the empty first yard shows, until the player furnishes it.</summary>
    private const float PawOpacity = .95f;

    private const float BorderOpacity = .95f;

    /// <summary>How many tiles of a side flowers grow on, from each corner of the first yard: as long as its first fences.</summary>
    private const int BorderTiles = 4;

    private const int BorderLooks = 5;

    /// <summary>Only grass grows around the paw.</summary>
    private const float PawClearing = 5;

    /// <summary>From the stand's first place to the entrance of the first yard, in cells from the yard's back corner.</summary>
    private static readonly SKPoint[] Stones =
        [new(6.8f, 17.8f), new(8.2f, 17.9f), new(9.5f, 18.5f), new(9.9f, 19.9f), new(9.5f, 21.2f), new(10, 22.5f), new(9.6f, 23.8f), new(10, 25.1f)];

    /// <summary>The pads of a paw in the middle of the first yard: place and size to the right and towards the viewer.</summary>
    private static readonly (float X, float Y, float Width, float Depth)[] Pads =
        [(0, 1.2f, 2.1f, 1.65f), (-2.6f, -.6f, .75f, 1.1f), (-.95f, -2.1f, .8f, 1.2f), (.95f, -2.1f, .8f, 1.2f), (2.6f, -.6f, .75f, 1.1f)];

    private static readonly SKColor[][] BorderFlowers =
        [[White, Pink, Pink], [Lilac, White, Lilac], [Sun, White, White], [Rose, Pink, White], [White, Lilac, Pink]];

    private static readonly ConcurrentDictionary<(Kind, int, int), SKPicture> Pictures = new();

    public enum Kind
    {
        Tufts,
        Clover,
        Daisies,
        Paw,
        Border,
    }

    /// <summary>Tiles that give the same answer look the same. The cell is the tile's back corner.</summary>
    public static (Kind Kind, int X, int Y) PatchAt(int x, int y)
    {
        if (PawOf(x, y).Any())
            return (Kind.Paw, x, y);
        if (IsInBorder((x - Origin) / Tiles.Size, (y - Origin) / Tiles.Size))
            return (Kind.Border, Math.Abs(x * 3 + y * 7) / Tiles.Size % BorderLooks, 0);
        return (PlantsAt(x, y), Floor.PhaseOf(x), Floor.PhaseOf(y));
    }

    /// <summary>Covers the whole tiles of an area, on a canvas whose (0, 0) is the back corner of the cell (0, 0).</summary>
    public static void Cover(SKCanvas canvas, int x, int y, float width, float depth)
    {
        for (var across = 0; across + Tiles.Size <= width; across += Tiles.Size)
        {
            for (var down = 0; down + Tiles.Size <= depth; down += Tiles.Size)
                canvas.DrawPicture(Pictures.GetOrAdd(PatchAt(x + across, y + down), Record), Grid.Point(x + across, y + down));
        }
    }

    private static Kind PlantsAt(int x, int y)
    {
        if (FromMiddle(x + 1, y + 1).Length < PawClearing)
            return Kind.Tufts;
        if (Drift(x, y) > .6f)
            return Kind.Daisies;
        return Drift(y + 37, x - 59) > .7f ? Kind.Clover : Kind.Tufts;
    }

    /// <summary>Waves of unrelated lengths, from -1 to 1.</summary>
    private static float Drift(int x, int y) =>
        (MathF.Sin(x * .43f + 2 * MathF.Sin(y * .19f)) + MathF.Sin(y * .51f + 2 * MathF.Sin(x * .23f + 1))) * .45f
        + MathF.Sin(x * 2.1f + y * 3.7f) * .1f;

    /// <summary>Everything stays within the tile, since its neighbours are painted over what does not.</summary>
    private static SKPicture Record((Kind Kind, int X, int Y) patch)
    {
        using var recorder = new SKPictureRecorder();
        var canvas = recorder.BeginRecording(new(-100, -20, 100, 120));
        using var faint = new SKPaint { Color = White.Opacity(patch.Kind switch { Kind.Paw => PawOpacity, Kind.Border => BorderOpacity, _ => GrowthOpacity }) };
        canvas.SaveLayer(faint);
        var seed = patch.X * 131 + patch.Y * 17 + (int)patch.Kind;
        var growth = new Growth(canvas, seed);
        var brush = new Brush(canvas, seed);
        var (x, y) = (brush.Between(.85f, 1.25f), brush.Between(.85f, 1.25f));
        switch (patch.Kind)
        {
            case Kind.Clover:
                growth.Wash(1, 1, 1.1f, Growth.Lush, .5f);
                growth.Trefoils(x, y, brush.Between(.55f, .75f));
                break;
            case Kind.Daisies:
                growth.Wash(1, 1, 1.1f, Growth.Lush, .4f);
                growth.Tufts(1.1f, 1.1f, .7f, 4);
                growth.Heads(x, y, brush.Between(.6f, .8f), brush.OneOf(4, 6, 8), White, White, brush.OneOf(White, Hex("FFE272"), Pink));
                break;
            case Kind.Paw:
                foreach (var flower in PawOf(patch.X, patch.Y))
                    growth.Heads(flower.X, flower.Y, .06f, 1, White, White, White, White, Pink);
                break;
            case Kind.Border:
                growth.Wash(1, 1, 1.3f, Growth.Lush, .7f);
                growth.Bed(1, 1, .82f, 15, BorderFlowers[patch.X]);
                break;
            default:
                growth.Tufts(x, y, .7f, brush.OneOf(0, 0, 1, 1, 3));
                break;
        }
        canvas.Restore();
        return recorder.EndRecording();
    }

    /// <summary>The daisies of the paw that grow on a tile, seen from its back corner.</summary>
    private static IEnumerable<SKPoint> PawOf(int x, int y)
    {
        const int rows = 5;
        const float gap = (float)Tiles.Size / rows;
        for (var i = 0; i < rows * rows; i++)
        {
            var flower = new SKPoint((i / rows + .5f) * gap, (i % rows + .5f) * gap);
            var place = FromMiddle(x + flower.X, y + flower.Y);
            if (Array.Exists(Pads, pad => new SKPoint((place.X - pad.X) / pad.Width, (place.Y - pad.Y) / pad.Depth).Length < 1))
                yield return flower;
        }
    }

    /// <summary>Whether a tile, counted from the back corner of the first yard, lies in one of its corners at the edge.</summary>
    private static bool IsInBorder(int column, int row)
    {
        const int last = Lots.Side / Tiles.Size - 1;
        var (across, down) = (Math.Min(column, last - column), Math.Min(row, last - row));
        return Math.Min(across, down) == 0 && Math.Max(across, down) < BorderTiles;
    }

    /// <summary>How far a place lies to the right of the middle of the first yard, and before it.</summary>
    private static SKPoint FromMiddle(float x, float y)
    {
        const float middle = Origin + Lots.Side / 2f;
        return new((x - y) / 2, (x + y) / 2 - middle);
    }
}
