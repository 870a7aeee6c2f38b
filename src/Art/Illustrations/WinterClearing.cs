/*
 * Paints the snowy counterpart of the store's clearing, which StoreIllustrations chooses when the
 * brush is set to winter. Draw works from the sky forwards through far woods, ground, house and
 * firs to falling snow, so that nearer things overlap farther ones. Fir builds a tree from tiers
 * and lights in fractions of its height, and also serves HelperPlace.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>The store's clearing in winter: firs full of snow and lights, in the cold light of a late afternoon.</summary>
public static class WinterClearing
{
    private const float Horizon = -176;

    private static readonly SKColor Haze = Hex("DDE3FB");
    private static readonly SKColor Glow = Hex("FFDFA6");
    private static readonly SKColor Shade = Hex("8FB0EA");
    private static readonly Ramp Needles = new("17505F", "2E8478", "7CC4A0");

    public static void Draw(Brush brush, Action? drawBehindTrees = null)
    {
        // The sky runs 30 below the horizon, so the ground overlaps it without a gap.
        brush.Band(-570, Horizon + 30, Hex("62ACEE"), Hex("A3D3F8"), Hex("DCDFFB"), Hex("FFD6D6"), Hex("FFE2B8"));
        brush.Glow(-20, -230, 330, Hex("FFF6DC"), .85f);
        Woods(brush);
        Ground(brush);
        brush.At(-196, -160, 0, .8f, () => brush.House(0, 0, 76, 1, Sand, Coral, Glow));
        brush.Glow(-172, -180, 60, Glow, .6f);
        foreach (var (x, y, height) in new[] { (-262f, -152f, 210f), (272, -156, 190), (-476, -150, 330), (480, -150, 340) })
            Fir(brush, x, y, height, lights: 0);
        // Runs between the small firs and the two large ones, so that the ends of a bunting vanish
        // behind the latter.
        drawBehindTrees?.Invoke();
        Fir(brush, -338, -122, 420, lights: 5);
        Fir(brush, 342, -122, 404, lights: 5);
        foreach (var (x, radius) in new[] { (-316f, 60f), (320, 54) })
            brush.Bush(x, -120, radius, Ramp.Fir, Red);
        brush.Scatter(0, -300, 460, 180, 60, (x, y) =>
        {
            var radius = brush.Between(1.5f, 4);
            brush.Oval(x, y, radius, radius, White.Opacity(.9f));
        });
    }

    /// <summary>Two rows of far woods, paler with the distance.</summary>
    private static void Woods(Brush brush)
    {
        // The farther row comes first, smaller and with more haze. The nearer row's feet lie 8
        // below the horizon, where Ground then covers them.
        foreach (var (y, height, haze) in new[] { (Horizon - 12, 64f, .66f), (Horizon + 8, 88, .42f) })
        {
            for (var x = brush.Frame.Left; x < brush.Frame.Right + 30; x += height * .32f)
                brush.Fir(x + brush.Between(-6, 6), y, height * brush.Between(.7f, 1.15f), Needles.Behind(Haze, haze));
        }
    }

    private static void Ground(Brush brush)
    {
        brush.Band(Horizon, 30, Hex("FFF8F2"), Hex("F3F5FF"), Hex("DCE8FC"), Hex("BFD6F8"));
        brush.Wash(-20, -150, 330, 36, Glow.Light(.4f), .7f);
        for (var i = 0; i < 16; i++)
        {
            var (x, y) = (brush.Between(-480, 480), -150 + i * 11);
            // The blue shade lies 8 lower than the white that follows, so that it peeps out under
            // each drift.
            brush.Wash(x, y + 8, brush.Between(90, 170), 9, Shade, .22f);
            brush.Wash(x - 10, y, brush.Between(80, 150), 8, SKColors.White, .8f);
        }
    }

    /// <summary>A fir whose boughs carry snow. It has so many lights on each tier.</summary>
    internal static void Fir(Brush brush, float x, float y, float height, int lights) => brush.At(x, y, 0, height, () =>
    {
        const int tiers = 6;
        brush.Fill(Paths.Oval(.1f, .01f, .3f, .045f), Shade.Opacity(.5f));
        brush.Fill(Paths.Rect(-.028f, -.14f, .056f, .15f, .01f), Ramp.Bark[.5f], Ramp.Bark[.1f]);
        for (var tier = 0; tier < tiers; tier++)
        {
            // With height as the scale, the lowest tier is .6 wide and spans -.1 to -.4, and the
            // sixth ends at -1.015. Going upwards, each tier covers the tip of the one below.
            var half = .3f - .043f * tier;
            var foot = -.1f - .135f * tier;
            var top = foot - .3f + .012f * tier;
            Tier(brush, half, foot, top);
            // Whole-number division takes one light away every second tier: 5 gives 5, 5, 4, 4, 3,
            // 3. With 0 the loop never runs, so the division below cannot meet a zero.
            for (var i = 0; i < lights - tier / 2; i++)
            {
                // Centres of equal sections between -1 and 1, for five lights -.8 to .8. The
                // square below lifts the outer ones along with the hem.
                var across = (i + .5f) / (lights - tier / 2) * 2 - 1;
                Light(brush, across * half * .82f, foot - .012f - .035f * across * across, i + tier);
            }
        }
    });

    private static void Tier(Brush brush, float half, float foot, float top)
    {
        const int boughs = 7;
        using var needles = Skirt(0);
        brush.Fill(needles, Needles[.62f], Needles[.05f], 65);
        // The same outline with its hem raised by .3 of the half width, which leaves green tips
        // showing under the snow.
        using var snow = Skirt(half * .3f);
        brush.Inside(needles, () =>
        {
            brush.At(half * .03f, half * .07f, 0, 1, () => brush.Fill(snow, Needles[0].Opacity(.35f)));
            brush.Fill(snow, SKColors.White, Hex("BBD3F8"), 50);
        });

        // The lower edge is a row of boughs, whose tips hang down.
        SKPath Skirt(float up) => Paths.Build(path =>
        {
            path.MoveTo(0, top - up * .2f);
            path.QuadTo(half * .3f, foot - half * .7f - up, half, foot - half * .16f - up);
            // Goes from right to left. For i = 7 the bough runs from 1 to .714 with its tip near
            // .857. The middle bough hangs lowest, and at either end the hem meets the sides at
            // .16 of the half width above the foot.
            for (var i = boughs; i > 0; i--)
            {
                var to = (i - 1f) / boughs * 2 - 1;
                var middle = to + 1f / boughs;
                var tip = foot + half * (.2f - .16f * middle * middle) - up;
                path.QuadTo(middle * half * 1.04f, tip, to * half, foot - half * .16f * to * to - up);
            }
            path.QuadTo(-half * .3f, foot - half * .7f - up, 0, top - up * .2f);
            path.Close();
        });
    }

    /// <summary>
    /// Sizes are fractions of the fir's height: on one of 420 the glow's .05 makes 21. The caller
    /// adds the tier to i, which shifts the colours from tier to tier.
    /// </summary>
    private static void Light(Brush brush, float x, float y, int i)
    {
        SKColor[] colors = [Hex("FFD36B"), Hex("FF9C86"), Hex("FFE6A0")];
        var color = colors[i % colors.Length];
        brush.Glow(x, y, .05f, color, .9f);
        brush.Oval(x, y, .0105f, .0125f, color.Light(.5f));
    }
}
