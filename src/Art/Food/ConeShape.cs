/*
 * Draws the cones and the cup in layers, so that something can be placed inside them: Behind
 * paints the open mouth, Front the body and the near lip, and Whole does both for an empty one.
 * The three shapes differ in their measures, colours and the Body delegate that Front calls. The
 * bodies build on Wall, which gives the tapering outline, and on Round, which shades it. Outline
 * returns the silhouette as a path, and Sign a small outlined picture.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>A cone or cup of the kitchen, seen a little from above. The middle of its mouth is at (0, 0).</summary>
public sealed record ConeShape(string Name, float Length, float EndHalfWidth, SKColor Lip, SKColor Inside, Action<Pen> Body)
{
    public const float HalfWidth = 165;

    private const float MouthDepth = 38;
    private const float LineWidth = 5;
    private const float WaferEnd = 15;
    private const float CupEnd = 116;

    /// <summary>
    /// These colours must stay above the shapes: static fields are initialised in the order of the
    /// text, and Waffle and Dipped read Baked and Dip.
    /// </summary>
    private static readonly SKColor Baked = Hex("F0B765");
    private static readonly SKColor Dip = Hex("7A4636");
    private static readonly SKColor Paper = Hex("7CCBF0");

    public static readonly ConeShape Waffle = new("Waffle", 430, WaferEnd, Baked.Light(.35f), Hex("C98745"), PlainBody);
    public static readonly ConeShape Dipped = new("Dipped", 430, WaferEnd, Dip.Light(.12f), Hex("5E342B"), DippedBody);
    public static readonly ConeShape Cup = new("Cup", 270, CupEnd, White, Hex("E5DCEB"), CupBody);

    /// <summary>
    /// The extent with 20 units to spare all round, for line widths and outlines. Waffle gets -185
    /// to 185 across and -58 to 450 down.
    /// </summary>
    public SKRect Bounds => new(-HalfWidth - 20, -MouthDepth - 20, HalfWidth + 20, Length + 20);

    /// <summary>The open mouth: what lies behind the cream.</summary>
    public void Behind(Pen pen)
    {
        pen.Shape(Paths.Oval(0, 0, HalfWidth, MouthDepth), Lip, LineWidth, depth: .4f);
        using var hollow = Paths.Oval(0, 1, HalfWidth - 16, MouthDepth - 11);
        // The hollow is smaller than the lip's oval, so a ring of lip colour remains around it.
        // The shadow is clipped to the hollow and lies on its near side.
        pen.Fill(hollow, Inside.Shade(.6f), Inside.Light(.15f), 15);
        pen.Inside(hollow, () => pen.Soft(Paths.Oval(0, 34, 130, 26), Inside.Shade(1).Opacity(.6f), 9));
        pen.Line(hollow, Inside.Shade(.8f).Opacity(.6f), 2.5f);
    }

    /// <summary>The outside and the near half of the lip.</summary>
    public void Front(Pen pen)
    {
        Body(pen);
        // From 0 to 180 degrees the arc runs through the lower, near half only, as y points down.
        // The far half belongs to Behind and must stay behind the filling.
        using var lip = Paths.Build(path => path.AddArc(new(-HalfWidth + 7, -MouthDepth + 5, HalfWidth - 7, MouthDepth - 5), 0, 180));
        // The darker stroke is 7 units wider than the next one, which leaves an outline of 3.5 on
        // either side of the lip.
        pen.Line(lip, Lip.Line(), 19);
        pen.Line(lip, Lip, 12);
        pen.Stroke(SKColors.White.Opacity(.55f), 4, -132, 17, -100, 25, -60, 30);
    }

    public void Whole(Pen pen)
    {
        Behind(pen);
        Front(pen);
    }

    public SKPath Outline()
    {
        // The mouth is joined to the wall because the wall starts at the near half of the rim and
        // lacks the far half. The two parts are disposed here; the returned path is the caller's
        // to dispose.
        using var mouth = Paths.Oval(0, 0, HalfWidth, MouthDepth);
        using var wall = Wall(HalfWidth, EndHalfWidth, Length, endDepth: MathF.Min(EndHalfWidth, 30));
        return wall.Op(mouth, SKPathOp.Union);
    }

    /// <summary>A sign, 100 high.</summary>
    public void Sign(Pen pen)
    {
        // Long shapes are fitted to 94 units and short ones stop at .26. Waffle, 468 from the far
        // rim to the tip, gets about .2; Cup, 308 long, would get .31 and is held at .26. The
        // shift on the next line centres the shape on (0, 0).
        var scale = MathF.Min(.26f, 94 / (Length + MouthDepth));
        pen.At(0, (MouthDepth - Length) / 2 * scale, 0, scale, () => Finish.Outlined(pen.Canvas, 7, Bounds, () => Whole(pen)));
    }

    /// <summary>A wall from the near half of the mouth down to a rounded end.</summary>
    private static SKPath Wall(float halfWidth, float endHalfWidth, float length, float endDepth) => Paths.Build(path =>
    {
        path.MoveTo(-halfWidth, 0);
        // The negative sweep leads from the left end of the mouth through its near side to the
        // right. The path then goes down the right side, round the end and, by Close, up the left.
        path.ArcTo(new SKRect(-halfWidth, -MouthDepth + 6, halfWidth, MouthDepth - 6), 180, -180, false);
        path.LineTo(endHalfWidth, length - endDepth);
        path.ArcTo(new SKRect(-endHalfWidth, length - 2 * endDepth, endHalfWidth, length), 0, 180, false);
        path.Close();
    });

    /// <summary>
    /// Darkens the right side and lights a strip on the left, clipped to the wall. The length may
    /// exceed that of the wall, as it does for the collar and the cup, so that the shading runs out
    /// past the end.
    /// </summary>
    private static void Round(Pen pen, SKPath wall, SKColor color, float endHalfWidth, float length) => pen.Inside(wall, () =>
    {
        pen.Soft(
            Paths.Poly(0, 100, 0, 200, 0, endHalfWidth + 30, length, endHalfWidth * .5f, length), color.Shade(1).Opacity(.36f), 18);
        pen.Soft(
            Paths.Poly(0, -124, 30, -76, 30, -endHalfWidth * .5f, length - 40, -endHalfWidth * .75f, length - 40),
            White.Opacity(.36f), 12);
    });

    private static void Wafer(Pen pen, SKColor color)
    {
        using var cone = Wall(156, WaferEnd, 430, 16);
        pen.Fill(cone, color);
        pen.Inside(cone, () =>
        {
            for (var y = -170; y < 430; y += 62)
            {
                foreach (var side in Paths.Sides)
                {
                    pen.Stroke(color.Shade(.6f).Opacity(.6f), 9, -170 * side, y, 0, y + 160, 170 * side, y + 260);
                    pen.Stroke(color.Light(.8f).Opacity(.8f), 4.5f, -170 * side, y - 6, 0, y + 154, 170 * side, y + 254);
                }
            }
            pen.Soft(Paths.Oval(0, 70, 170, 44), color.Shade(1).Opacity(.4f), 8);
        });
        Round(pen, cone, color, WaferEnd, 430);
        pen.Line(cone, color.Line(), LineWidth);
    }

    private static void PlainBody(Pen pen)
    {
        Wafer(pen, Baked);
        using var collar = Wall(HalfWidth - 2, 146, 96, 36);
        pen.Fill(collar, Baked.Light(.2f));
        for (var i = -4; i <= 4; i++)
        {
            // Equal angles around the rim look closer together towards the sides: i = 0 gives (0,
            // 34), and i = 4 gives about (145, 12).
            var (x, y) = (MathF.Sin(i * .3f) * 156, MathF.Cos(i * .3f) * 34);
            pen.Stroke(Baked.Shade(.45f).Opacity(.55f), 5, x, y + 20, x * .95f, y + 46);
        }
        Round(pen, collar, Baked, 146, 140);
        pen.Line(collar, Baked.Line(), LineWidth);
    }

    private static void DippedBody(Pen pen)
    {
        Wafer(pen, Hex("F7A9B8"));
        using var dip = Paths.Blob(
            -164, 0, -158, 8, -90, 27, 0, 32, 90, 27, 158, 8, 164, 0, 156, 44, 138, 92, 116, 100, 98, 150, 74, 152, 62, 116, 34, 118,
            16, 176, -12, 174, -26, 122, -56, 116, -74, 140, -98, 134, -110, 100, -138, 90, -156, 44);
        pen.Shape(dip, Dip, LineWidth, depth: .6f);
        pen.Stroke(White.Opacity(.4f), 8, -134, 46, -104, 58, -70, 63);
        // A fixed seed keeps the pearls in place from one drawing to the next.
        var random = new Random(4);
        SKColor[] pearls = [White, Sun, Pink, Tone.Mint];
        for (var i = 0; i < 13; i++)
        {
            // The 13 pearls run from x = -126 to 126. The cosine lets the row sag in the middle
            // like the rim, odd ones sit 22 lower, and up to 5 units are random.
            var x = -126 + i * 21;
            pen.Shape(
                Paths.Oval(x, 44 + 26 * MathF.Cos(x / 100f) + i % 2 * 22 + random.Next(6), 6.5f, 6.5f), pearls[i % pearls.Length]);
        }
    }

    private static void CupBody(Pen pen)
    {
        using var cup = Wall(158, CupEnd, 270, 30);
        pen.Fill(cup, Paper);
        pen.Inside(cup, () =>
        {
            for (var i = -3; i <= 3; i += 2)
            {
                // The stripes have equal angles on the round cup, so the outer ones look narrower:
                // at the top, i = 1 spans about 32 to 90 and i = 3 only 135 to 158. The factor 114
                // at the lower end follows the taper.
                var (from, to) = (MathF.Sin((i - .5f) * .4f), MathF.Sin((i + .5f) * .4f));
                pen.Fill(Paths.Poly(0, from * 160, 0, to * 160, 0, to * 114, 280, from * 114, 280), White);
            }
            pen.Soft(Paths.Oval(0, 22, 170, 36), Paper.Shade(1).Opacity(.4f), 7);
        });
        pen.Shape(Paths.Petals(0, 150, 66, 12, .12f), Cream, 4);
        pen.Fill(Paths.Mirror(0, 146, 16, 153, 27, 172, 18, 184, 0, 180), Coral);
        foreach (var (x, y) in new[] { (-32f, 144f), (-13, 126), (13, 126), (32, 144) })
            pen.Oval(x, y, 9.5f, 12, Coral);
        Round(pen, cup, Paper, CupEnd, 290);
        pen.Line(cup, Paper.Line(), LineWidth);
    }
}
