/*
 * Lays the dialog pictures out in four columns, in the order of the list, each clipped to a
 * rounded frame of its own height; the caller chooses snow or none.
 */
using Art;

namespace Sheets;

/// <summary>The pictures of the dialogs.</summary>
public static class IllustrationSheet
{
    private const int Columns = 4;

    private static Illustration[] All =>
    [
        CloudIllustrations.Kept, CloudIllustrations.Waiting,
        CloudIllustrations.Leaving, CloudIllustrations.Returning,
        ParkIllustrations.Stars, ParkIllustrations.Thanks, ParkIllustrations.Invitation, ParkIllustrations.Selfie,
        DiaryIllustrations.Writing, DiaryIllustrations.Locked, DiaryIllustrations.Guarded,
        ParkIllustrations.Present("Candy", Currency.Candy), ParkIllustrations.Gifts, ParkIllustrations.Bedtime, CloudIllustrations.Landed, StoreIllustrations.Spin,
        StoreIllustrations.Pack("Clover", Currency.Clover, 2), StoreIllustrations.Pack("Coupon", Currency.Coupon, 4),
        StoreIllustrations.Stump,
        StoreIllustrations.Showcase(Tone.Lilac),
    ];

    public static void Draw(Pen pen, Ramp? snow)
    {
        pen.Canvas.Clear(Tone.Cream);
        foreach (var (i, picture) in All.Index())
        {
            // The origin is the middle of the lower edge, so pictures of different heights stand
            // on one line.
            using var frame = Paths.Rect(-388, -picture.Height, 776, picture.Height, 28);
            // Picture 5 is in column 1 of row 1, at (1200, 990). The twenty pictures fill five
            // rows.
            pen.At(400 + i % Columns * 800, 490 + i / Columns * 500, 0, 1, () => pen.Inside(frame, () => picture.DrawStill(pen.Canvas, snow)));
        }
    }
}
