using SkiaSharp;

namespace Art;

/// <summary>How much of each corner of a picture is covered by something else, such as a price.</summary>
public readonly record struct TakenCorners(SKSize UpperLeft, SKSize LowerLeft, SKSize LowerRight)
{
    /// <summary>Between the drawing and what covers a corner.</summary>
    private const float Margin = 9;

    /// <summary>
    /// Moves a drawing out of these corners, and makes it smaller if that is not enough. What it covers of a corner costs most, then a
    /// smaller size, then the way from its usual place.
    /// </summary>
    /// <param name="room">What the drawing may cover.</param>
    /// <param name="place">Where the drawing usually is, as large as its room allows.</param>
    public SKRect Avoid(SKRect box, SKRect room, SKRect place, Silhouette drawing)
    {
        const float step = 5, smaller = .03f, smallest = .75f;
        SKRect[] taken =
        [
            Corner(UpperLeft, new(room.Left, room.Top, box.Left + UpperLeft.Width, box.Top + UpperLeft.Height)),
            Corner(LowerLeft, new(room.Left, box.Bottom - LowerLeft.Height, box.Left + LowerLeft.Width, room.Bottom)),
            Corner(LowerRight, new(box.Right - LowerRight.Width, box.Bottom - LowerRight.Height, room.Right, room.Bottom)),
        ];
        var (best, least) = (place, CostOf(place));
        for (var scale = 1f; scale >= smallest; scale -= smaller)
        {
            var (width, height) = (place.Width * scale, place.Height * scale);
            for (var x = room.Left; x <= room.Right - width + 1; x += step)
            {
                for (var y = room.Top; y <= room.Bottom - height + 1; y += step)
                {
                    var next = SKRect.Create(x, y, width, height);
                    if (CostOf(next) is var cost && cost < least)
                        (best, least) = (next, cost);
                }
            }
        }
        return best;

        float CostOf(SKRect next)
        {
            var way = MathF.Abs(next.MidX - place.MidX) / box.Width + MathF.Abs(next.MidY - place.MidY) / box.Height;
            var covered = taken.Sum(corner => drawing.ShareIn(corner, next)) * next.Width * next.Height / (box.Width * box.Height);
            return covered * 100 + 1 - next.Width / place.Width + way * .4f;
        }

        static SKRect Corner(SKSize size, SKRect area) => size.IsEmpty ? default : SKRect.Inflate(area, Margin, Margin);
    }
}
