/*
 * Paints an ice cream stand from simple shapes in units of its own, with the ground at y = 0 and
 * upwards negative. Draw sets place and scale, then works from back to front: interior, counter,
 * awning and last the large cone on the roof. Later parts hide the loose ends of earlier ones, so
 * the order matters. The helpers share the brush, the awning's colour and one outline width.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>The ice cream stand at eye level, outlined like the animals. At size 1 it is 270 wide and 330 high.</summary>
public sealed class FrontStand(Brush brush, SKColor color, float size)
{
    /// <summary>Of the stand that every player begins with.</summary>
    public static readonly SKColor OwnAwning = Hex("1FAE8E");

    /// <summary>
    /// Odd, so that both outer stripes have the stand's colour: four coloured ones with three white
    /// between them.
    /// </summary>
    private const int Stripes = 7;

    /// <summary>
    /// Draw scales by size, so dividing by its root makes outlines grow only with the root: at size
    /// 4 a line of 1.2 units comes out 4.8 wide, not 9.6.
    /// </summary>
    private readonly float line = 2.4f / MathF.Sqrt(size);

    /// <summary>(x, y) is the middle of its foot.</summary>
    public void Draw(float x, float y) => brush.At(x, y, 0, size, () =>
    {
        brush.Shadow(8, -2, 150, 17, .4f);
        Interior();
        Counter();
        Awning();
        Cone(0, -240, 1.35f, Pink);
    });

    private void Interior()
    {
        brush.Panel(-104, -210, 208, 120, 4, Sand, line);
        brush.Rect(-104, -200, 208, 44, 0, DarkWood.Opacity(.3f));
        foreach (var side in Paths.Sides)
            brush.Panel(side * 104 - 7, -210, 14, 120, 4, Wood, line);
        foreach (var (x, flavour) in new[] { (-72f, Pink), (-32, Mint), (8, Choco.Light(.25f)) })
        {
            brush.Shape(Paths.Oval(x, -121, 15, 15), flavour, line * .8f);
            brush.Oval(x - 5, -128, 4, 2.5f, White.Opacity(.8f));
            brush.Shape(Paths.Poly(3, x - 18, -118, x + 18, -118, x + 14, -96, x - 14, -96), White, line * .8f);
        }
        Cone(48, -96, .7f, Sun);
        Cone(78, -96, .7f, Lilac);
        brush.Panel(34, -107, 58, 10, 3, Coral, line * .8f);
    }

    private void Counter()
    {
        brush.Panel(-110, -92, 220, 88, 8, Cream, line);
        // Nine seams from -88 to 88, which split the 220 wide front into ten boards.
        for (var x = -88; x < 100; x += 22)
            brush.Stroke(Wood.Opacity(.45f), 2, x, -86, x, -16);
        brush.Rect(-108, -86, 216, 10, 0, DarkWood.Opacity(.22f));
        brush.Panel(-115, -18, 230, 18, 6, color, line);
        brush.Panel(-124, -99, 248, 16, 7, Wood, line);
        brush.Shape(Paths.Oval(0, -49, 27, 25), White, line);
        brush.At(0, -48, 0, .36f, () => Icons.Heart(brush));
        foreach (var side in Paths.Sides)
            brush.Bush(side * 112, 4, 28, Ramp.Summer, White, Sun);
    }

    private void Awning()
    {
        for (var i = 0; i < Stripes; i++)
        {
            var (left, right) = (i * 2f / Stripes - 1, (i + 1) * 2f / Stripes - 1);
            var cloth = i % 2 == 0 ? color : White;
            using var flap = Paths.Rect(left * 134, -208, 268f / Stripes, 42, 18);
            // The same fractions span 100 above and 134 below, so the stripes fan out. The first
            // runs from -100 to -71.4 above and from -134 to -95.7 below. It is painted after its
            // flap to hide the flap's rounded upper corners.
            using var slope = Paths.Poly(1, left * 100, -244, right * 100, -244, right * 134, -191, left * 134, -191);
            brush.Fill(flap, cloth.Shade(.12f));
            brush.Line(flap, color.Line(), line);
            brush.Fill(slope, cloth.Light(.3f), cloth);
        }
        using var roof = Paths.Poly(3, -100, -244, 100, -244, 134, -191, -134, -191);
        brush.Line(roof, color.Line(), line);
        brush.Panel(-106, -252, 212, 12, 6, Wood, line);
    }

    /// <summary>(x, y) is the cone's tip.</summary>
    private void Cone(float x, float y, float scale, SKColor flavour) => brush.At(x, y, 0, scale, () =>
    {
        using var wafer = Paths.Poly(3, -16, -38, 16, -38, 0, 2);
        // Divided by the cone's own scale, so that small and large cones get equally thick
        // outlines.
        brush.Shape(wafer, Wood.Light(.3f), line * .8f / scale);
        brush.Inside(wafer, () =>
        {
            foreach (var side in Paths.Sides)
            {
                // Four slanting strokes for each direction cross to a lattice. They overshoot the
                // wafer and rely on the clip.
                for (var top = -50; top < -10; top += 11)
                    brush.Stroke(DarkWood.Opacity(.5f), 1.2f, side * -16, top, side * 16, top + 26);
            }
        });
        brush.Shape(Paths.Mirror(0, -68, 14, -62, 18, -48, 20, -37, 10, -34, 0, -33), flavour, line * .8f / scale);
        brush.Oval(-7, -58, 4.5f, 3, White.Opacity(.8f));
    });
}
