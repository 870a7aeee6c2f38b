using System.Numerics;
using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>A curve of dots from what the player holds to where it belongs.</summary>
public sealed class DottedPath : Element
{
    private const int Dots = 9;

    /// <summary>The share of the way that they cover, so that the last one doesn't hide the end.</summary>
    private const float Share = .85f;
    private const float DotSize = 40;

    public DottedPath()
        : base(nameof(DottedPath))
    {
        Width = Height = 0;
        IsTouchable = false;
        Active = false;
        Children = [.. Enumerable.Range(0, Dots).Select(static _ => new Drawing("Dot", DotSize, DotSize, Paint))];
    }

    /// <summary>Leads to its own position; the start is an offset from there. It leaves the start sideways and arrives from above or below.</summary>
    public void Show(Vector2 start)
    {
        Active = true;
        foreach (var (i, dot) in Children.Index())
        {
            var rest = 1 - Share * (i + .5f) / Dots;
            ((Element)dot).AnchoredPosition = new(start.X * rest * rest, start.Y * rest * (2 - rest));
        }
    }

    private static void Paint(Pen pen, SKRect box)
    {
        using var dot = Paths.Oval(box.MidX, box.MidY, box.Width / 2 - 6, box.Height / 2 - 6);
        pen.Line(dot, Tone.Clay.Line(), 9);
        pen.Fill(dot, Theme.Sunny);
    }
}
