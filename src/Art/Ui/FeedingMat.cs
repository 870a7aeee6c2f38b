using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>A bowl of treats between two animals that wait for it, or four in the widest frames.</summary>
public static class FeedingMat
{
    /// <summary>How many times wider than high the frame has to be.</summary>
    public const float LeastBreadth = 2.2f;
    private const float BreadthForFour = 4;

    /// <param name="guests">Left and right in turn, from the bowl outwards.</param>
    public static void Draw(Pen pen, SKRect box, Action<Pen> treat, string[] guests)
    {
        var breadth = box.Width / box.Height;
        var count = breadth > BreadthForFour ? 4 : 2;
        pen.At(box.MidX, box.MidY, 0, box.Height / 100, () =>
        {
            pen.Shape(Paths.Oval(0, 41, MathF.Min(70 + count * 32, breadth * 50), 10), Cream, 1.6f);
            for (var i = count - 1; i >= 0; i--)
            {
                var (side, facing) = i % 2 == 0 ? (-1, Facing.Right) : (1, Facing.Left);
                new CastMember(guests[i], Pose.Beg, facing, side * (80 + i / 2 * 60), 43, .65f, mood: Mood.Eager).Draw(pen);
            }
            Heaps.Bowl(pen, treat);
        });
    }
}
