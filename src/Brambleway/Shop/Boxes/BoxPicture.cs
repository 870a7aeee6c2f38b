/*
 * Composes the picture of a box from two layers, the rays at the back and a gently pulsing drawing
 * before them. The overload for a ParcelStyle only supplies a name and a painter to the general
 * one, and Stand shifts that painter's area.
 */
using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>A box on a shop card, in front of turning rays.</summary>
public static class BoxPicture
{
    public static Layers Of(ParcelStyle style, float size) => Of($"Parcel {style.Name}", pen => Parcels.Closed(pen, style), size);

    public static Layers Of(string look, Action<Pen> sign, float size) => new("Box")
    {
        Children =
        [
            new Layers("Light") { Inset = 6, Clips = true, Children = [new Rays(Theme.Paper, size * 1.7f)] },
            new Drawing($"Box {look}", Stand(Icon.Paint(sign))) { Inset = 10, Components = [new Pulse(.025f)] },
        ],
    };

    /// <summary>Behind a box, in landscape.</summary>
    public static Drawing Floor(SKColor color) => new($"Floor {color}", (pen, box) =>
    {
        using var frame = Paths.CardFrame(box);
        pen.Inside(frame, () => pen.Rect(box.Left, box.Bottom - box.Height * .4f, box.Width, box.Height * .4f, 0, color.Light(.34f)));
    })
    {
        Components = [new ShownIn(landscape: true)],
    };

    /// <summary>Low in a high picture.</summary>
    private static PaintSurface Stand(PaintSurface paint) => (pen, box) =>
    {
        // Height beyond 1.1 times the width is left empty, three quarters of it above. A box 100
        // wide and 150 high has 40 to spare: the top moves down 30, the bottom up 10, and 110
        // remain. A lower box is used whole.
        var above = MathF.Max(0, box.Height - box.Width * 1.1f);
        paint(pen, new(box.Left, box.Top + above * .75f, box.Right, box.Bottom - above * .25f));
    };
}
