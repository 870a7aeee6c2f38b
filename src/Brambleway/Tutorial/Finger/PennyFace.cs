/*
 * Starts with a painter that draws nothing, so a head appears only once Mood is set, which swaps
 * in a painter for that mood.
 */
using Art;
using SkiaSharp;

namespace Brambleway;

/// <summary>The part-timer's head with his hat, beside a hint.</summary>
public sealed class PennyFace() : Drawing(nameof(PennyFace), Size, Size + HatHeight, static (_, _) => { })
{
    public new const float Size = 180;

    private const float HatHeight = 70;

    public Mood Mood
    {
        set => Change($"{nameof(PennyFace)} {value}", (pen, box) => Paint(pen, box, value));
    }

    private static void Paint(Pen pen, SKRect box, Mood mood)
    {
        var penny = new Animal(Helpers.Penny, Pose.Window, Motion: new(Mood: mood)) { Facing = Facing.Front, Costumes = Helpers.PennyUniform };
        // The inner shift brings the head to the origin first, so that the tilt and the
        // enlargement turn about the head and not the feet.
        pen.At(box.MidX + 4, box.Bottom - 82, -7, 1.25f, () => pen.At(0, -penny.Puppet.Head.Y, 0, 1, () => penny.DrawHead(pen)));
    }
}
