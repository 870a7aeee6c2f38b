/*
 * Draws the golden selection frame and keeps it on the slot that is being passed or won. Move puts
 * it on a slot and gives it a small kick through Focus; Focus alone repeats the kick in place,
 * harder for a prize. The two pointers are children, so they travel with the frame.
 */
using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>The golden frame that runs over the slots, with a pointer above and below.</summary>
public sealed class RewardSlotFrame : Drawing
{
    private const float PunchSeconds = .3f;
    private const float TriangleWidth = 46;
    private const float TriangleHeight = 28;

    /// <summary>Outside of the frame, so that they don't cover the prize.</summary>
    private const float TriangleY = RewardSlot.SlotHeight / 2 + 16;

    private readonly Drawing top = new("TopTriangle", TriangleWidth, TriangleHeight, PaintTriangle) { AnchoredPosition = new(0, TriangleY) };
    private readonly Drawing bottom = new("BottomTriangle", TriangleWidth, TriangleHeight, PaintTriangle)
    {
        AnchoredPosition = new(0, -TriangleY),
        Rotation = 180,
    };

    public RewardSlotFrame()
        : base("Frame", RewardSlot.SlotWidth, RewardSlot.SlotHeight, Paint) => Children = [top, bottom];

    public void Move(RewardSlot slot, float focusPower)
    {
        AnchoredPosition = slot.AnchoredPosition;
        Focus(focusPower);
    }

    /// <summary>
    /// Frame and pointers kick together, in real time. At power 1 the frame swells by .04 and the
    /// pointers dart 4 inwards; at 1.7 the swell is .068, the same as the slot's own in
    /// RewardSlot.FocusAndClose.
    /// </summary>
    public void Focus(float power)
    {
        this.Punch(.04f * power, PunchSeconds).InRealTime();
        top.PunchPosition(new(0, -4 * power), PunchSeconds).InRealTime();
        bottom.PunchPosition(new(0, 4 * power), PunchSeconds).InRealTime();
    }

    private static void Paint(Pen pen, SKRect box)
    {
        using var ring = Bodies.Round(box, 40);
        pen.Soft(ring, Tone.Sun.Light(.5f), blur: 10, width: 30);
        pen.Line(ring, Tone.Orange.Line(), 17);
        pen.Line(ring, Tone.Sun, 10);
        pen.Line(ring, Theme.Paper.Opacity(.8f), 3);
    }

    private static void PaintTriangle(Pen pen, SKRect box) =>
        pen.Shape(Paths.Poly(7, 0, 0, box.Right, 0, box.MidX, box.Bottom), Tone.Sun, 4.5f);
}
