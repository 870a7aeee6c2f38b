using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>The golden frame that runs over the slots, with a pointer above and below.</summary>
public sealed class RewardSlotFrame : Drawing
{
    private const float PunchSeconds = .3f;

    private readonly Drawing top = new("TopTriangle", 56, 44, PaintTriangle) { Pin = new(.5f, 1, 0, 22) };
    private readonly Drawing bottom = new("BottomTriangle", 56, 44, PaintTriangle)
    {
        AnchoredPosition = new(0, -RewardSlot.SlotHeight / 2 + 4),
        Rotation = 180,
    };

    public RewardSlotFrame()
        : base("Frame", RewardSlot.SlotWidth, RewardSlot.SlotHeight, Paint) => Children = [top, bottom];

    public void Move(RewardSlot slot, float focusPower)
    {
        AnchoredPosition = slot.AnchoredPosition;
        Focus(focusPower);
    }

    public void Focus(float power)
    {
        this.Punch(.04f * power, PunchSeconds).InRealTime();
        top.PunchPosition(new(0, -4 * power), PunchSeconds).InRealTime();
        bottom.PunchPosition(new(0, 4 * power), PunchSeconds).InRealTime();
    }

    private static void Paint(Pen pen, SKRect box)
    {
        using var ring = Bodies.Round(box, 40);
        using var glow = pen.Paint(Tone.Sun.Light(.5f), 30);
        glow.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 10);
        pen.Canvas.DrawPath(ring, glow);
        pen.Line(ring, Tone.Orange.Line(), 17);
        pen.Line(ring, Tone.Sun, 10);
        pen.Line(ring, Theme.Paper.Opacity(.8f), 3);
    }

    private static void PaintTriangle(Pen pen, SKRect box) =>
        pen.Shape(Paths.Poly(7, 0, 0, box.Right, 0, box.MidX, box.Bottom), Tone.Sun, 4.5f);
}
