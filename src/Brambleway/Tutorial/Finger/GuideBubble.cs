using System.Numerics;
using Art;
using Engine;
using SkiaSharp;
using Vesk.Localize;

namespace Brambleway;

/// <summary>The caption of a guide: a speech bubble with the part-timer's face, whose tail can leave any of its sides.</summary>
public sealed class GuideBubble : Board
{
    public const float TailLength = 34;
    public const float TailWidth = 52;

    /// <summary>From the tip of the tail to the subject, around which there may be a line.</summary>
    public const float TipDistance = Spotlight.EdgeWidth + 6;

    /// <summary>From a corner to the nearest place of the tail.</summary>
    public const float TailMargin = 70;

    /// <summary>The same on the upper left, where the face would hide a tail.</summary>
    public const float TailMarginAtFace = PennyFace.Size + 60;

    /// <summary>How far the tip of the tail may lie beside its root, towards the middle of the subject.</summary>
    public const float MostLean = 30;

    /// <summary>The tail of a bubble that had to move away from its subject.</summary>
    private const float LongestTail = 200;

    /// <summary>Of each side of a long tail, which would look like a thorn.</summary>
    private const float TailSlope = .2f;

    /// <summary>How much the surface is larger than the bubble on each side: a surface's own margin is too small for the longest tail.</summary>
    private const float SurfaceMargin = 160;
    private const float CornerRadius = 48;

    private readonly PennyFace host = new() { Floats = true, Pin = new(0, 0, 4, 2) };
    private readonly Label label = new("Words", size: FontSize.Heading) { Wraps = false };
    private readonly Label remark = new("Remark", size: FontSize.Body) { Wraps = false, Color = Theme.Hint, Active = false };

    /// <summary>It has no tail until it points at something.</summary>
    public GuideBubble(string name)
        : base(name)
    {
        Wide = false;
        Tall = false;
        IsTouchable = false;
        Gap = 0;
        PointAt(null);
        ClearSurfaceWhenShown();
        Add(label);
        Add(remark);
        Add(host);
        Mood = Art.Mood.Calm;
    }

    public string Words
    {
        get => label.Text;
        set => label.Text = value;
    }

    /// <summary>A second, smaller line.</summary>
    public Language.Id? Remark
    {
        set
        {
            remark.Text = value?.Text() ?? "";
            remark.Active = value != null;
        }
    }

    /// <summary>Without one, the face is missing.</summary>
    public Mood? Mood
    {
        set
        {
            host.Active = value != null;
            host.Mood = value ?? default;
            Pad = new(value == null ? Gaps.L : PennyFace.Size + Gaps.M, 15, Gaps.L, 13);
        }
    }

    protected override Area SurfaceArea => Area.Grow(SurfaceMargin);

    /// <summary>The subject is measured from the middle of the bubble; without one, the bubble has no tail.</summary>
    public void PointAt(Area? target)
    {
        if (target is not { } subject)
        {
            SetSurface(nameof(GuideBubble), static (pen, box) => Paint(pen, Body(box)));
            return;
        }
        var half = Size / 2;
        var isBeside = subject.Left >= half.X || subject.Right <= -half.X;
        var way = isBeside ? new Vector2(MathF.Sign(subject.Middle.X), 0) : new(0, -MathF.Sign(subject.Middle.Y));
        var right = MathF.Max(half.X - TailMargin, 0);
        var left = way.Y < 0 && host.Active ? MathF.Min(TailMarginAtFace - half.X, right) : -right;
        var middle = subject.Middle * new Vector2(1, -1);
        var root = way * half + new Vector2(isBeside ? 0 : MathF.Round(Math.Clamp(middle.X, left, right)), 0);
        var gap = isBeside ? MathF.Max(subject.Left, -subject.Right) - half.X : MathF.Max(subject.Bottom, -subject.Top) - half.Y;
        var length = MathF.Round(Math.Clamp(gap - TipDistance, TailLength, LongestTail));
        var side = new Vector2(MathF.Abs(way.Y), MathF.Abs(way.X));
        var lean = MathF.Round(Math.Clamp(Vector2.Dot(middle - root, side), -MostLean, MostLean));
        SetSurface(
            $"{nameof(GuideBubble)} {root} {length} {lean}",
            (pen, box) => Paint(pen, box, new Vector2(box.MidX, box.MidY) + root, way, way * length + side * lean));
    }

    private static SKPath Body(SKRect surface) => Bodies.Round(SKRect.Inflate(surface, -SurfaceMargin, -SurfaceMargin), CornerRadius);

    private static void Paint(Pen pen, SKRect box, Vector2 root, Vector2 way, Vector2 tail)
    {
        var across = new Vector2(way.Y, way.X) * MathF.Max(TailWidth / 2, tail.Length() * TailSlope);
        var left = root - way * 14 + across;
        var right = root - way * 14 - across;
        var tip = root + tail + way * 4;
        using var round = Body(box);
        using var spike = Paths.Poly(6, left.X, left.Y, right.X, right.Y, tip.X, tip.Y);
        Paint(pen, round.Op(spike, SKPathOp.Union));
    }

    private static void Paint(Pen pen, SKPath outline)
    {
        using (outline)
        {
            pen.Shadow(outline, .4f, 10);
            pen.Line(outline, Tone.Clay.Line(), 10);
            pen.Fill(outline, SKColors.White, Theme.Page);
        }
    }
}
