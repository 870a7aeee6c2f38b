/*
 * Draws three guests in wooden frames as one fixed group. Draw moves the origin to the middle of
 * the given box, and Photo paints each frame from back to front: shadow, wood, white mount,
 * picture, guest. Only the middle of the box is used, so a larger box doesn't enlarge the group.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Framed photos of three guests on the shop's wall.</summary>
public static class GuestPhotos
{
    public const float Width = 450;
    public const float Height = 370;

    public static void Draw(Pen pen, SKRect box)
    {
        var brush = new Brush(pen.Canvas);
        brush.At(box.MidX, box.MidY, 0, 1, () =>
        {
            Photo(brush, new(-215, -155, 25, 155), Mint, "Tabby");
            Photo(brush, new(55, -175, 215, -10), Sun, "Corgi");
            Photo(brush, new(55, 20, 215, 175), Sky, "Cheese");
        });
    }

    private static void Photo(Brush brush, SKRect frame, SKColor color, string breed)
    {
        brush.Soft(Paths.Rect(frame.Left + 2, frame.Top + 10, frame.Width, frame.Height, 14), Coral.Line().Opacity(.4f), 8);
        brush.Panel(frame.Left, frame.Top, frame.Width, frame.Height, 14, Wood.Light(.35f), 3.5f);
        brush.Rect(frame.Left + 14, frame.Top + 14, frame.Width - 28, frame.Height - 28, 6, White);
        using var picture = Paths.Rect(frame.Left + 24, frame.Top + 24, frame.Width - 48, frame.Height - 48, 4);
        brush.Fill(picture, color.Mix(White, .7f), color.Mix(White, .4f));
        // The guest grows with its picture: one 262 high gives a size of 2.22, one 107 high gives
        // .91. It is placed a little below the lower edge, and the clip cuts off what sticks out.
        var size = picture.Bounds.Height / 118;
        var guest = new CastMember(breed, Pose.Sit, Facing.Left, frame.MidX + 10 * size, picture.Bounds.Bottom + 12 * size, size);
        brush.Inside(picture, () => guest.Draw(brush));
    }
}
