/*
 * Draws each post in its summer look and then, numbered on without a break, those that have a
 * winter look, with portrait and breed above the frame.
 */
using Art;
using static Art.Tone;

namespace Sheets;

/// <summary>What the splash shows, with the pictures of those who posted it.</summary>
public static class PostSheet
{
    private const int Columns = 4;

    public static void Draw(Pen pen)
    {
        pen.Canvas.Clear(Hex("FFF1DA"));
        var inSummer = Posts.All.Keys.Select(breed => (breed, (Ramp?)null));
        // Breeds at the water are left out here, so they appear once.
        var inWinter = Posts.All.Keys.Where(breed => !Posts.IsAtWater(breed)).Select(breed => (breed, (Ramp?)Ramp.Snow));
        foreach (var (i, (breed, snow)) in inSummer.Concat(inWinter).Index())
        {
            // The 110 at the top leaves room for the portrait and name, which lie at negative
            // heights.
            pen.At(30 + i % Columns * 920, 110 + i / Columns * 910, 0, 1, () =>
            {
                using var frame = Paths.Rect(0, 0, Posts.Width, Posts.Height, 30);
                pen.Inside(frame, () => Posts.All[breed](new(pen.Canvas) { Snow = snow }));
                pen.At(60, -54, 0, .96f, () => Posts.DrawPortrait(pen, breed));
                pen.Label(breed, 200, -40, 40);
            });
        }
    }
}
