/*
 * Builds a framed picture in layers: the painted scenery at the back, then the cast as live
 * puppets, then the foreground if there is one, and the overlays last. Both painted layers go
 * through Paint, which clips them to the same rounded frame.
 */
using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>An <see cref="Illustration"/> in a frame. Its animals move; goods and labels may lie over it.</summary>
public sealed class Vignette : OutdoorDrawing
{
    /// <summary>In a wider frame, the scenery is stretched a little.</summary>
    private const float PaintedWidth = 1300;

    public Vignette(Illustration picture, params Element[] overlays)
        : base($"Vignette {picture.Name}", (pen, box, snow) => Paint(pen, box, snow, picture.Scenery))
    {
        Height = MathF.Round(picture.Height * Illustration.Zoom);
        foreach (var member in picture.Cast)
            Add(Animate(member));
        if (picture.Foreground is { } foreground)
            Add(new OutdoorDrawing($"Foreground {picture.Name}", (pen, box, snow) => Paint(pen, box, snow, foreground)));
        foreach (var overlay in overlays)
            Add(overlay);
    }

    private static PuppetImage Animate(CastMember member)
    {
        var animal = member.Animal;
        var puppet = new LivePuppet(animal.Breed, animal.Pose) { Facing = animal.Facing, Prop = animal.Prop, Mood = animal.Motion.Mood };
        return new(puppet, Puppet.Height * member.Size * Illustration.Zoom)
        {
            Pin = new(.5f, 0, member.X * Illustration.Zoom, -member.Y * Illustration.Zoom),
        };
    }

    private static void Paint(Pen pen, SKRect box, Ramp? snow, Action<Brush> layer)
    {
        using var frame = Bodies.Round(box, 32);
        var stretch = MathF.Max(1, box.Width / PaintedWidth);
        // Half the visible width in scenery units. At 1560 wide the stretch is 1.2, so this
        // divides 1300, not 1560, by the zoom and by 2.
        var half = MathF.Max(Place.Bounds.Right, box.Width / stretch / Illustration.Zoom / 2);
        var brush = new Brush(pen.Canvas) { Snow = snow, Frame = Place.Bounds with { Left = -half, Right = half } };
        brush.Inside(frame, () => brush.At(box.MidX, box.Bottom, 0, Illustration.Zoom * stretch, Illustration.Zoom, () => layer(brush)));
        brush.Line(frame, Theme.Hollow.Line(), 4);
    }
}
