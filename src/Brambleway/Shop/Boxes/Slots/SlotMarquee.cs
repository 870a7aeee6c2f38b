/*
 * Draws the board and two rows of bulbs over it. Draw advances the phase by the speed, and the
 * phase picks which bulbs use the lit sprite. The bulbs are numbered in a ring, 0 to 14 along the
 * top and 15 to 29 back along the bottom; as 30 divides by three, the pattern closes without a
 * seam.
 */
using System.Numerics;
using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>The fairground board behind the slots; every third bulb is lit, and the light runs round.</summary>
public sealed class SlotMarquee() : Drawing("Marquee", Paint)
{
    private const int BulbsInRow = 15;
    private const float Margin = 27;
    private const float BulbSize = 24;

    private Sprite? lit;
    private Sprite? dark;
    private float phase;

    /// <summary>Hangs in the middle of the lower row, in place of some bulbs.</summary>
    public Element? Sign { get; set; }

    /// <summary>Bulbs a second.</summary>
    public float Speed { get; set; }

    protected override void Draw(Painter painter)
    {
        base.Draw(painter);
        // Made at the first draw, since Bulb needs the scene, and reused after that.
        lit ??= Bulb(isLit: true);
        dark ??= Bulb(isLit: false);
        phase += Speed / Clocks.FramesPerSecond;
        var area = Area;
        var signReach = Sign is { IsActive: true } ? Sign.Width / 2 + BulbSize : 0;
        for (var i = 0; i < BulbsInRow * 2; i++)
        {
            var share = i % BulbsInRow / (BulbsInRow - 1f);
            var place = i < BulbsInRow
                ? new Vector2(float.Lerp(area.Left + 52, area.Right - 52, share), area.Top - Margin)
                : new Vector2(float.Lerp(area.Right - 52, area.Left + 52, share), area.Bottom + Margin + 10);
            // Skipped bulbs keep their numbers, so the light runs on behind the sign at the same
            // pace.
            if (i >= BulbsInRow && MathF.Abs(place.X - area.Middle.X) < signReach)
                continue;
            // At phase 4.7 the whole part is 4 and the remainder 1, so bulbs 1, 4, 7 and so on are
            // lit.
            var bulb = i % 3 == (int)phase % 3 ? lit : dark;
            painter.Draw(bulb, Area.Around(place, bulb.Extent.Size), SKColors.White);
        }
    }

    private static void Paint(Pen pen, SKRect box)
    {
        pen.Slab(box, 48, Theme.Love, 12);
        pen.Hollow(new(14, 52, box.Right - 14, box.Bottom - 62), 34, Theme.Love.Shade(.4f));
    }

    private Sprite Bulb(bool isLit) => Surface.Picture(Scene!.Stage.SpriteCache, $"Bulb {isLit}", new(BulbSize, BulbSize), (pen, box) =>
    {
        if (isLit)
            pen.Glow(box.MidX, box.MidY, 36, Tone.Sun.Light(.4f));
        pen.Shape(Paths.Oval(box.MidX, box.MidY, 12, 12), isLit ? Theme.Paper : Tone.Sun.Shade(.15f), isLit ? 0 : 2.5f);
    });
}
