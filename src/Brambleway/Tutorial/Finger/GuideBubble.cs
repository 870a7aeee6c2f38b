using System.Numerics;
using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>The caption of a guide: a speech bubble whose tail can leave any of its sides.</summary>
public sealed class GuideBubble : Board
{
    public const float TailLength = 34;

    /// <summary>From a corner to the nearest place of the tail.</summary>
    public const float TailMargin = 70;

    private const float TailHalfWidth = 26;

    private readonly Label label = new("Words", size: FontSize.Label + 4) { Wraps = false };

    public GuideBubble(string name)
        : base(name)
    {
        (Wide, Tall, IsTouchable) = (false, false, false);
        Pad = new(40, 28);
        Add(label);
    }

    public string Words
    {
        get => label.Text;
        set => label.Text = value;
    }

    /// <summary>The subject is measured from the middle of the bubble.</summary>
    public void PointAt(Area subject)
    {
        var half = Size / 2;
        var isBeside = subject.Left >= half.X || subject.Right <= -half.X;
        var way = isBeside ? new Vector2(MathF.Sign(subject.Middle.X), 0) : new(0, -MathF.Sign(subject.Middle.Y));
        var reach = MathF.Max(half.X - TailMargin, 0);
        var root = way * half + new Vector2(isBeside ? 0 : MathF.Round(Math.Clamp(subject.Middle.X, -reach, reach)), 0);
        Wear($"{nameof(GuideBubble)} {root}", (pen, box) => Paint(pen, box, new Vector2(box.MidX, box.MidY) + root, way));
    }

    private static void Paint(Pen pen, SKRect box, Vector2 root, Vector2 way)
    {
        var across = new Vector2(way.Y, way.X) * TailHalfWidth;
        var (left, right, tip) = (root - way * 14 + across, root - way * 14 - across, root + way * (TailLength + 4));
        using var round = Bodies.Round(box, 40);
        using var tail = Paths.Poly(6, left.X, left.Y, right.X, right.Y, tip.X, tip.Y);
        using var whole = round.Op(tail, SKPathOp.Union);
        pen.Shadow(whole, .4f, 10);
        pen.Line(whole, Theme.Free.Line(), 19);
        pen.Line(whole, Tone.Sun, 11);
        pen.Fill(whole, SKColors.White, Theme.Page);
    }
}
