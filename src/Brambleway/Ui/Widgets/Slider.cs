using System.Numerics;
using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>A value that the player moves, with a paw on its knob.</summary>
public sealed class Slider : Slidable
{
    private readonly Progress track;
    private readonly Drawing knob;

    public Slider(string name, float value, SKColor color)
        : base(name)
    {
        track = new(0, color, thick: 34);
        knob = new($"Knob {color}", 76, 78, (pen, box) =>
        {
            pen.Slab(box, 40, Theme.Paper, 8);
            pen.At(box.MidX, box.MidY - 4, 0, .32f, () => Icons.Paw(pen, color));
        });
        Height = Gaps.Touch;
        Add(track);
        Add(knob);
        Value = value;
        ValueChanged();
    }

    protected override float Margin => 36;

    protected override void ValueChanged()
    {
        track.Value = Share;
        knob.AnchorMin = knob.AnchorMax = new(Share, .5f);
        knob.AnchoredPosition = new(Margin - 2 * Margin * Share, 0);
    }

    protected override Vector2 Measure(float room) => new(0, Gaps.Touch);
}
