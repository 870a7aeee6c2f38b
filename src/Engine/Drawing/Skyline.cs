using SkiaSharp;

namespace Engine;

/// <summary>Finds free places for rectangles on a page: it knows the upper edge of the free space, from left to right.</summary>
internal sealed class Skyline(int width, int height)
{
    private readonly List<Ledge> ledges = [new(0, 0, width)];

    /// <summary>Takes the highest free place, and of several the leftmost. Returns its corner, or null if there is none.</summary>
    public SKPointI? Take(int takenWidth, int takenHeight)
    {
        SKPointI? best = null;
        for (var i = 0; i < ledges.Count && ledges[i].Left + takenWidth <= width; i++)
        {
            var top = TopOver(i, takenWidth);
            if (top + takenHeight <= height && top < (best?.Y ?? int.MaxValue))
                best = new(ledges[i].Left, top);
        }
        if (best is { } corner)
            Cover(new(corner.X, corner.Y + takenHeight, takenWidth));
        return best;
    }

    private int TopOver(int first, int takenWidth)
    {
        var (top, right) = (0, ledges[first].Left + takenWidth);
        for (var i = first; i < ledges.Count && ledges[i].Left < right; i++)
            top = Math.Max(top, ledges[i].Top);
        return top;
    }

    private void Cover(Ledge added)
    {
        var i = ledges.FindIndex(ledge => ledge.Left == added.Left);
        while (i < ledges.Count && ledges[i].Right <= added.Right)
            ledges.RemoveAt(i);
        if (i < ledges.Count)
            ledges[i] = new(added.Right, ledges[i].Top, ledges[i].Right - added.Right);
        ledges.Insert(i, added);
    }

    private readonly record struct Ledge(int Left, int Top, int Width)
    {
        public int Right => Left + Width;
    }
}
