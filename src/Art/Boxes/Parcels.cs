/*
 * Draws a paper parcel in pieces: walls, flaps, tape, tissue and light. Methods such as Front,
 * Flap and Tape paint on flat coordinates, and their caller first lays the canvas on the plane
 * where the piece belongs. Closed shows the pattern: On applies a matrix from ParcelShape, the
 * piece is painted, and the canvas is restored. Side, Inside and Flap also hand their matrix to
 * Projected, which undoes it for line work, so it must be the matrix the canvas already lies on.
 * Nothing is kept between calls; colours, print and emblem come from the ParcelStyle.
 */
using System.Numerics;
using SkiaSharp;
using static Art.ParcelShape;
using static Art.Tone;

namespace Art;

/// <summary>The flat parts of a paper parcel, each drawn from (0, 0) to the right and down, and the whole closed parcel.</summary>
public static class Parcels
{
    /// <summary>The length of tape that carries one paw print.</summary>
    public const float TapePeriod = 112;

    private const float BeamLength = 420;
    private const float FlapRadius = 44;
    private const float CornerRadius = 24;
    private const float Thickness = 15;
    /// <summary>
    /// In the parcel's own units. Closed scales by .14, so a line of 7 comes out about 1 wide at
    /// the caller's scale.
    /// </summary>
    private const float Line = 7;

    /// <summary>Closed and taped, about 100 wide around (0, 0).</summary>
    public static void Closed(Pen pen, ParcelStyle style) => pen.At(0, 28, 0, .14f, () =>
    {
        // Later pieces cover earlier ones, so the order runs from the shadow over the walls and
        // flaps to the tape that holds the flaps down.
        Shadow(pen);
        On(pen, ParcelShape.Side, () => Side(pen, style));
        On(pen, ParcelShape.Front, () => Front(pen, style));
        On(pen, BackFlap(0), () => Flap(pen, style, Width, BackFlap(0)));
        On(pen, FrontFlap(0), () => Flap(pen, style, Width, FrontFlap(0)));
        On(pen, Top, () => pen.At(0, (Breadth - TapeWidth) / 2, 0, 1, () => Tape(pen, style, 0, Width, isOutside: true)));
        // The turn of 90 degrees makes the tape's length run down the side and its breadth run to
        // the left, so a start at (Breadth + TapeWidth) / 2 leaves the band centred.
        On(pen, ParcelShape.Side, () => pen.At((Breadth + TapeWidth) / 2, 0, 90, 1, () => TapeEnd(pen, style)));
        // The bow is scaled by BowSize, so its line is divided by it and comes out 7 × 1.3 = 9.1
        // wide for a size of 2.6 as for 4. The test also keeps 0 out of that division.
        if (style.BowSize > 0)
            pen.At(0, -Height + style.BowSize * 10, -6, style.BowSize, () => Icons.Bow(pen, style.Tape, Line * 1.3f / style.BowSize));
    });

    /// <summary>Around the middle of the base.</summary>
    public static void Shadow(Pen pen) => pen.At(0, Height, 0, 1, () => On(pen, Top, () =>
    {
        // The plane of the top, moved down by Height, serves as the floor. The wide, faint blur
        // lies under the narrow, dark one that hugs the base.
        pen.Soft(Paths.Rect(-26, 18, Width + 90, Breadth + 50, 60), Hex("4A2850").Opacity(.36f), 20);
        pen.Soft(Paths.Rect(-6, 0, Width + 28, Breadth + 24, 20), Hex("4A2850").Opacity(.55f), 6);
    }));

    public static void Front(Pen pen, ParcelStyle style)
    {
        using var face = Wall(Width, left: CornerRadius, right: 14);
        pen.Fill(face, style.Paper.Light(.16f), style.Paper.Shade(.12f), 80);
        // Print, scallops and blurs run past the face and rely on this clip; the outline comes
        // after it, so that its outer half is not cut off.
        pen.Inside(face, () =>
        {
            Print(pen, style, Width, Height, style.Paper.Light(.6f).Opacity(.75f));
            pen.Rect(0, Height - 46, Width, 46, 0, style.Tape.Shade(.06f));
            // Ovals with a radius of 20 stand 40 apart, so they touch and give the band a
            // scalloped upper edge.
            for (var x = 20f; x < Width; x += 40)
                pen.Oval(x, Height - 46, 20, 14, style.Tape.Shade(.06f));
            pen.Soft(Paths.Rect(-20, -20, Width + 40, 56, 0), style.Paper.Shade(.8f).Opacity(.45f), 10);
            pen.Soft(Paths.Rect(Width - 40, 0, 80, Height, 0), style.Paper.Shade(.6f).Opacity(.45f), 16);
            pen.Soft(Paths.Rect(20, 50, 18, Height - 130, 9), White.Opacity(.65f), 6);
        });
        pen.At(Width / 2, Height / 2 - 20, -5, 1, () => Sticker(pen, style));
        pen.Line(face, style.Paper.Line(), Line);
    }

    public static void Side(Pen pen, ParcelStyle style)
    {
        using var face = Wall(Breadth, left: 14, right: CornerRadius);
        pen.Fill(face, style.Paper.Shade(.28f), style.Paper.Shade(.45f));
        pen.Inside(face, () =>
        {
            Print(pen, style, Breadth, Height, style.Paper.Light(.3f).Opacity(.45f));
            pen.Rect(0, Height - 46, Breadth, 46, 0, style.Tape.Shade(.4f));
            for (var x = 25f; x < Breadth; x += 50)
                pen.Oval(x, Height - 46, 25, 14, style.Tape.Shade(.4f));
        });
        Projected(pen, face, ParcelShape.Side, outline => pen.Line(outline, style.Paper.Line(), Line));
    }

    /// <summary>What shows through the open top: the back wall and the left wall.</summary>
    public static void Inside(Pen pen, ParcelStyle style)
    {
        using var opening = Paths.Rect(0, 0, Width, Breadth, 14);
        pen.Fill(opening, style.Paper.Shade(.55f), style.Paper.Shade(1).Shade(.4f));
        pen.Fill(Paths.Poly(1, 0, 0, 0, Breadth, 150, Breadth), style.Paper.Shade(1).Opacity(.45f));
        Projected(pen, opening, Top, outline => pen.Line(outline, style.Paper.Line(), Line));
    }

    /// <summary>The side of a flap that shows in the given place, with the edge of the cardboard below it.</summary>
    public static void Flap(Pen pen, ParcelStyle style, float length, Matrix3x2 place)
    {
        // The matrix alone decides which side shows. The large radii sit on the upper corners for
        // the outside and on the lower ones for the inside.
        var isOutside = ShowsOutside(place);
        using var face = isOutside
            ? Rounded(new(-10, -10, length + 10, FlapLength), top: FlapRadius * .7f, left: 4, right: 4)
            : Rounded(new(0, 0, length, FlapLength * .9f), top: 8, left: FlapRadius * 1.5f, right: FlapRadius * 1.5f);
        var color = isOutside ? style.Paper.Light(.42f) : style.Paper.Mix(Cream, .7f);
        Projected(pen, face, place, outline =>
        {
            // Outlines at 15, 12, 9, 6 and 3 below the flap merge into a dark band, and a paler
            // fill at 11 leaves a rim of it. Projected lets them drop straight down however the
            // flap is tilted; the face then covers their upper part.
            for (var drop = Thickness; drop > 0; drop -= 3)
                pen.At(0, drop, 0, 1, () => pen.Line(outline, style.Paper.Line(), Line));
            pen.At(0, Thickness - 4, 0, 1, () => pen.Fill(outline, style.Paper.Light(.1f)));
        });
        pen.Fill(face, isOutside ? color : color.Shade(.22f), color.Light(.3f));
        pen.Inside(face, () => Print(pen, style, length, FlapLength, isOutside ? White.Opacity(.6f) : style.Paper.Opacity(.45f)));
        Projected(pen, face, place, outline => pen.Line(outline, style.Paper.Line(), Line * .7f));
    }

    /// <summary>The stretch of the tape between two distances from its start.</summary>
    public static void Tape(Pen pen, ParcelStyle style, float from, float to, bool isOutside)
    {
        var color = isOutside ? style.Tape : style.Tape.Light(.4f);
        pen.Canvas.Save();
        // Here x = 0 stands for the distance from. The rectangles below start 10 early and end 10
        // late, and the clip cuts them, so two stretches join without a line across the tape.
        pen.Canvas.ClipRect(new(0, -10, to - from, TapeWidth + 10));
        SoftEdge(-5.5f, .35f);
        SoftEdge(-4, 1);
        pen.Rect(-10, 6, to - from + 20, TapeWidth - 12, 0, color);
        pen.Rect(-10, 12, to - from + 20, 7, 0, White.Opacity(.5f));
        // Prints are counted from the start of the tape, not of the stretch, so they keep their
        // places on it. A stretch from 100 to 300 has them at 56, 168, 280 and 392, drawn at -44,
        // 68, 180 and 292; the outer ones matter where the clip cuts a print in two.
        for (var x = TapePeriod / 2; x < to + TapePeriod; x += TapePeriod)
            pen.At(x - from, TapeWidth / 2 + 3, -90, .9f, .7f, () => Motifs.Paw(pen, White.Opacity(isOutside ? .95f : .6f)));
        pen.Canvas.Restore();

        // Loose tape is drawn at an angle, where a hard edge would show steps.
        void SoftEdge(float top, float opacity) =>
            pen.Rect(-10, top, to - from + 20, TapeWidth - 2 * top, 0, style.Tape.Line().Opacity(opacity));
    }

    /// <summary>The serrated end of the tape.</summary>
    public static void TapeEnd(Pen pen, ParcelStyle style)
    {
        const float length = 62;
        const int teeth = 8;
        // Nine points alternate between 62 and 76 across the breadth, which makes four teeth that
        // stick out by 14.
        var edge = Enumerable.Range(0, teeth + 1).SelectMany(i => new[] { length + i % 2 * 14, TapeWidth * i / teeth });
        using var end = Paths.Poly(1, [0, 0, .. edge, 0, TapeWidth]);
        pen.Line(end, style.Tape.Line().Opacity(.35f), 11);
        pen.Fill(end, style.Tape.Shade(.12f));
        pen.Line(end, style.Tape.Line(), 8);
    }

    /// <summary>The gap between the closed flaps, white and wide in the middle; drawn on the top.</summary>
    public static void Gap(Pen pen)
    {
        using var gap = Lens(halfLength: Width * .49f, halfBreadth: 17);
        pen.Soft(gap, SKColors.White.Opacity(.8f), 7);
        pen.Soft(gap, SKColors.White, 1.5f);
    }

    /// <summary>What the light from the gap makes of the flaps; white, and tinted where it is used.</summary>
    public static void GapLight(Pen pen)
    {
        pen.Soft(Lens(halfLength: Width * .42f, halfBreadth: 110), SKColors.White.Opacity(.32f), 30);
        pen.Soft(Lens(halfLength: Width * .48f, halfBreadth: 42), SKColors.White.Opacity(.85f), 14);
    }

    /// <summary>Crumpled sheets that stand in the parcel, as wide as it is and 300 high.</summary>
    public static void Tissue(Pen pen, ParcelStyle style, bool isFront)
    {
        var brush = new Brush(pen.Canvas, isFront ? 3 : 11);
        var count = isFront ? 5 : 4;
        // The sort is stable, so five sheets are drawn as 0, 2, 4, 1, 3. The white ones come last
        // and overlap the coloured ones, but stand 22 lower and leave them in view above.
        foreach (var i in Enumerable.Range(0, count).OrderBy(i => i % 2))
        {
            var side = i / (count - 1f) * 2 - 1;
            var color = (i % 2 == 0 ? style.Tissue : White).Shade(isFront ? 0 : .08f);
            brush.At(Width / 2 + side * 172, (isFront ? 165 : 150) + i % 2 * 22, side * 14, 1, () => Sheet(brush, color, style.Tape));
        }
    }

    /// <summary>A white ray that rises from (0, 0) and fades to nothing at its end and sides; it is tinted where it is used.</summary>
    public static void Beam(Pen pen)
    {
        using var ray = Paths.Poly(1, -13, 0, -58, -BeamLength, 58, -BeamLength, 13, 0);
        using var paint = pen.Paint(SKColors.White);
        // Runs from the far end to the base: clear for the first 5 percent, strongest at .65,
        // which is 147 above the base, and nearly clear again at (0, 0).
        paint.Shader = SKShader.CreateLinearGradient(
            new(0, -BeamLength),
            new(0, 0),
            [SKColors.White.Opacity(0), SKColors.White.Opacity(.42f), SKColors.White.Opacity(.06f)],
            [.05f, .65f, 1],
            SKShaderTileMode.Clamp);
        paint.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 9);
        pen.Canvas.DrawPath(ray, paint);
    }

    /// <summary>A crumpled sheet: uneven corners, and facets that meet along creases.</summary>
    private static void Sheet(Brush brush, SKColor color, SKColor dots)
    {
        const int corners = 13;
        // A corner strays by at most .3 of a step, so neighbours keep their order round the rim,
        // while even ones reach out and odd ones stay in. ToArray fixes the random values, since
        // the rim is read several times below and must not change.
        var rim = Enumerable.Range(0, corners).Select(i =>
        {
            var (sin, cos) = MathF.SinCos((i + brush.Between(-.3f, .3f)) * MathF.Tau / corners);
            var reach = i % 2 == 0 ? brush.Between(.95f, 1.2f) : brush.Between(.72f, .9f);
            return new SKPoint(cos * 104 * reach, sin * 112 * reach);
        }).ToArray();
        var folds = rim.Select(at => new SKPoint(at.X * .4f + brush.Between(-20, 20), at.Y * .4f + brush.Between(-20, 20))).ToArray();
        using var sheet = Paths.Poly(7, [.. rim.SelectMany(at => new[] { at.X, at.Y })]);
        brush.Soft(sheet, color.Shade(1).Opacity(.4f), 9);
        brush.Fill(sheet, color.Light(.55f), color.Shade(.16f));
        brush.Inside(sheet, () =>
        {
            // Two rim points and the first one's fold make a facet; a fainter one spans to the
            // fold three further on. The remainders close the ring: for i = 12, b is rim[0] and d
            // is folds[2].
            for (var i = 0; i < corners; i++)
            {
                var a = rim[i];
                var b = rim[(i + 1) % corners];
                var c = folds[i];
                var d = folds[(i + 3) % corners];
                var facet = i % 2 == 0 ? color.Shade(.55f).Opacity(brush.Between(.15f, .35f)) : SKColors.White.Opacity(.5f);
                brush.Fill(Paths.Poly(1, a.X, a.Y, b.X, b.Y, c.X, c.Y), facet);
                brush.Fill(Paths.Poly(1, b.X, b.Y, c.X, c.Y, d.X, d.Y), color.Shade(.5f).Opacity(brush.Between(0, .16f)));
                if (i % 2 == 1)
                    brush.Stroke(color.Line().Opacity(.35f), 2.5f, a.X, a.Y, c.X, c.Y);
            }
            brush.Scatter(0, 0, 96, 104, 14, (x, y) => brush.Oval(x, y, 4, 4, dots.Opacity(.8f)));
        });
        brush.Line(sheet, color.Line().Opacity(.75f), 4);
    }

    private static void Sticker(Pen pen, ParcelStyle style)
    {
        using var sticker = Paths.Petals(0, 0, 122, 16, .09f);
        pen.At(3, 7, 0, 1, () => pen.Soft(sticker, style.Paper.Shade(1).Opacity(.5f), 5));
        pen.Fill(sticker, White, Cream);
        pen.Line(sticker, style.Paper.Line(), 5);
        for (var i = 0; i < 24; i++)
            pen.At(0, 0, i * 15, 1, () => pen.Rect(-6, -97, 12, 5, 2.5f, style.Tape));
        pen.At(0, 0, 0, 1.5f, () => style.Emblem(pen));
    }

    private static void Print(Pen pen, ParcelStyle style, float width, float height, SKColor color)
    {
        for (var row = 0; row * 78 < height; row++)
        {
            for (var x = 52f + row % 2 * 57; x < width + 20; x += 114)
            {
                // The turn follows from the place, so motifs differ but a redraw repeats them. It
                // lies between -30 and 30: x = 52 in row 0 gives 22, and x = 109 in row 1 gives
                // 156 % 60 - 30 = 6.
                pen.At(x, 58 + row * 78, (x + row * 47) % 60 - 30, .42f, () => style.Motif(pen, color));
                pen.Oval(x - 57, 58 + row * 78, 5, 5, color);
            }
        }
    }

    /// <summary>Pointed at both ends, around the middle of the top.</summary>
    private static SKPath Lens(float halfLength, float halfBreadth) => Paths.Build(path =>
    {
        // The control points lie halfBreadth from the middle line, but such a curve reaches three
        // quarters of that: 17 gives 12.75 in Gap, 110 gives 82.5 in GapLight.
        var (x, y) = (Width / 2, Breadth / 2);
        path.MoveTo(x - halfLength, y);
        path.CubicTo(x - halfLength / 2, y - halfBreadth, x + halfLength / 2, y - halfBreadth, x + halfLength, y);
        path.CubicTo(x + halfLength / 2, y + halfBreadth, x - halfLength / 2, y + halfBreadth, x - halfLength, y);
        path.Close();
    });

    private static SKPath Wall(float width, float left, float right) => Rounded(new(0, 0, width, Height), top: 8, left, right);

    /// <summary>A rectangle with one radius for its upper corners and one for each lower corner.</summary>
    private static SKPath Rounded(SKRect box, float top, float left, float right) => Paths.Build(path =>
    {
        using var rounded = new SKRoundRect();
        // SKRoundRect takes its radii clockwise from the upper left corner, so right comes before
        // left.
        rounded.SetRectRadii(box, [new(top, top), new(top, top), new(right, right), new(left, left)]);
        path.AddRoundRect(rounded);
    });

    /// <summary>Draws with a face's outline as it appears on the screen, so that the projection does not squeeze its lines.</summary>
    private static void Projected(Pen pen, SKPath face, Matrix3x2 place, Action<SKPath> draw)
    {
        // The outline is carried through place and the canvas is taken back by the inverse, so
        // draw sees the shape where it appears, with lines of even width. With a matrix other than
        // the canvas's own, the outline would miss its face.
        using var outline = new SKPath();
        face.Transform(ToSkia(place), outline);
        Matrix3x2.Invert(place, out var back);
        On(pen, back, () => draw(outline));
    }

    /// <summary>
    /// Matrix3x2 multiplies row vectors and SKMatrix column vectors, so M21 goes before M12. In
    /// both, x becomes x * M11 + y * M21 + M31.
    /// </summary>
    private static SKMatrix ToSkia(Matrix3x2 face) => new(face.M11, face.M21, face.M31, face.M12, face.M22, face.M32, 0, 0, 1);

    private static void On(Pen pen, Matrix3x2 face, Action draw)
    {
        pen.Canvas.Save();
        pen.Canvas.Concat(ToSkia(face));
        draw();
        pen.Canvas.Restore();
    }
}
