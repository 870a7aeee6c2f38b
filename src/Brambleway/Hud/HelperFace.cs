/*
 * Draws a part-timer's head, calm or pleased, by handing breed, uniform and mood to one shared
 * painter; each public method takes only a pen, so it can be passed as a button's sign.
 */
using Art;

namespace Brambleway;

/// <summary>The part-timers' faces on the small buttons.</summary>
public static class HelperFace
{
    public static void Penny(Pen pen) => Paint(pen, Helpers.Penny, Helpers.PennyUniform, Mood.Calm);

    public static void PleasedPenny(Pen pen) => Paint(pen, Helpers.Penny, Helpers.PennyUniform, Mood.Happy);

    public static void Leonard(Pen pen) => Paint(pen, Helpers.Leonard, Helpers.LeonardUniform, Mood.Calm);

    public static void PleasedLeonard(Pen pen) => Paint(pen, Helpers.Leonard, Helpers.LeonardUniform, Mood.Happy, turn: -9);

    private static void Paint(Pen pen, Breed helper, Art.Costume[] uniform, Mood mood, float turn = 0)
    {
        var animal = new Animal(helper, Pose.Sit, Motion: new() { Mood = mood }) { Facing = Facing.Front, Costumes = uniform };
        // The shift by 72 is inside the scaling, so it grows too: unturned, the head's origin
        // lands at y = 9 + 72 × 1.04 = 83.88.
        pen.At(9, 9, turn, 1.04f, () => pen.At(0, 72, 0, 1, () => animal.DrawHead(pen)));
    }
}
