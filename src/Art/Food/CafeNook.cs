/*
 * Paints background scenes that fill a box behind a decoration. Each public method hands its
 * layers, from the farthest to the nearest, to Draw, which clips to the card frame, puts (0, 0) at
 * the middle of the lower edge and scales the box to a height of 300 units. The layers can
 * therefore use fixed heights, while half, the half width in the same units, changes with the
 * proportions of the box. Across spreads repeated parts over that width. Later layers cover the
 * loose ends of earlier ones, so the order of the calls matters.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Quiet places in the café, in pale shades of one colour, so that the decoration in front of them catches the eye.</summary>
public static class CafeNook
{
    /// <summary>The height of the drawings, whose (0, 0) is the middle of their lower edge.</summary>
    private const float Height = 300;

    /// <summary>The far and the near edge of the tops on which things stand.</summary>
    private const float Back = -106;
    /// <summary>
    /// A top turns down at this height: between Front and 0 the scenes show its front edge or the
    /// hanging part of the cloth.
    /// </summary>
    private const float Front = -22;

    private static readonly Ramp Wood = Ramp.Timber.Behind(Cream, .48f);
    private static readonly SKColor Cork = Sand.Mix(White, .3f);

    /// <summary>Before an arched window with curtains.</summary>
    public static void Windowsill(Pen pen, SKRect box, SKColor color) => Draw(pen, box, color, (brush, half) =>
    {
        // The stripes of the wall run down to 0 and the curtains end 2 units below Back, so the
        // boards must come last to cover both.
        DrawWall(brush, half, color);
        DrawWindow(brush, color);
        foreach (var side in Paths.Sides)
            brush.At(0, 0, 0, side, 1, () => DrawCurtain(brush, color));
        DrawBoards(brush, half, color);
    });

    /// <summary>A guest's table with a checked cloth, below the awning.</summary>
    public static void Table(Pen pen, SKRect box, SKColor color) => Draw(pen, box, color, (brush, half) =>
    {
        DrawWall(brush, half, color);
        DrawPanelling(brush, half, color);
        DrawAwning(brush, half, color);
        DrawCloth(brush, half, color);
    });

    /// <summary>Between rows of books.</summary>
    public static void Shelf(Pen pen, SKRect box, SKColor color) => Draw(pen, box, color, (brush, half) =>
    {
        DrawWall(brush, half, color);
        DrawBoards(brush, half, color);
        // Books come after the boards because they stand on them, 12 units in front of the wall.
        // The factor -side mirrors the right-hand row, so that both rows start at the edge of the
        // picture and run inwards.
        foreach (var side in Paths.Sides)
            brush.At(side * half, Back + 12, 0, -side, 1, () => DrawBooks(brush, color));
    });

    /// <summary>The floor beside a wall.</summary>
    public static void Floor(Pen pen, SKRect box, SKColor color) => Draw(pen, box, color, (brush, half) =>
    {
        DrawWall(brush, half, color);
        DrawPanelling(brush, half, color);
        // With front at 0 the planks reach the lower edge of the picture, and no front edge is
        // drawn as it is for a raised top.
        DrawPlanks(brush, half, color, front: 0);
    });

    /// <summary>A cupboard's doors below the counter, for what sticks to them.</summary>
    public static void Cupboard(Pen pen, SKRect box, SKColor color) => Draw(pen, box, color, (brush, half) =>
    {
        // The lower edge of the counter, at -276: the counter takes the top 24 units of the
        // picture.
        const float counter = 24 - Height;
        var paint = color.Mix(White, .42f);
        brush.Band(-Height, 0, paint.Shade(.2f), paint.Shade(.05f));
        // A door is 290 wide, or less in a narrow box so that the middle one fits with 10 units to
        // spare on either side. With half = 300 it stays 290; with half = 100 it becomes 180. The
        // 12 added to the distance below is the gap between two doors.
        var door = MathF.Min(290, 2 * half - 20);
        foreach (var x in Across(half, door + 12))
            brush.At(x, counter + 16, 0, 1, () => DrawDoor(brush, door, paint));
        // Drawn after the doors, as is the shadow below it, which falls from the counter onto
        // their upper ends.
        DrawEdge(brush, half, -Height, counter);
        brush.Band(counter, counter + 22, color.Shade(.7f).Opacity(.34f), color.Shade(.7f).Opacity(0));
    });

    /// <summary>A cork board in a painted frame, for what is pinned to it.</summary>
    public static void NoticeBoard(Pen pen, SKRect box, SKColor color) => Draw(pen, box, color, (brush, half) =>
    {
        const float frame = 17;
        var paint = color.Mix(White, .42f);
        brush.Band(-Height, 0, paint.Light(.2f), paint);
        // The board leaves the same 17 units of painted frame on all four sides. The path serves
        // as fill, clip, inner shadow and outline, in this order, so that neither the grains nor
        // the shadow cover the outline.
        using var board = Paths.Rect(frame - half, frame - Height, 2 * (half - frame), Height - 2 * frame, 10);
        brush.Fill(board, Cork.Light(.25f), Cork);
        brush.Inside(board, () => DrawGrains(brush, half));
        brush.Soft(board, Cork.Shade(.9f).Opacity(.4f), 5, width: 12);
        brush.Line(board, Line(color), 2.5f);
    });

    private static void Draw(Pen pen, SKRect box, SKColor color, Action<Brush, float> draw)
    {
        // The height alone sets the scale, and the width follows from it. A box of 400 by 200
        // gives a scale of 2/3 and a half of 300, so the scene is 600 units wide. The box needs a
        // height above zero, since the width is divided by the scale.
        var scale = box.Height / Height;
        var half = box.Width / scale / 2;
        var brush = new Brush(pen.Canvas) { Frame = new(-half, -Height, half, 0) };
        using var frame = Paths.CardFrame(box);
        // The clip is set in the units of the box, before the origin moves and the scale applies.
        // What a scene draws beyond its edges is cut off here, and several layers rely on that.
        brush.Inside(frame, () => brush.At(box.MidX, box.Bottom, 0, scale, () => draw(brush, half)));
        // The pale veil and the outline lie over the finished scene and outside the scaling, so
        // the outline is 2.5 thick whatever the size of the box.
        brush.Fill(frame, White.Opacity(.14f));
        brush.Line(frame, Line(color), 2.5f);
    }

    /// <summary>Places at even distances over the whole width, one of them in the middle.</summary>
    private static IEnumerable<float> Across(float half, float distance)
    {
        // Rounding up makes the outermost places lie on or beyond the edges, so no gap is left
        // there. With half = 300 and distance = 44, count is 7, which gives 15 places from -308 to
        // 308. Callers draw past the edge and leave the rest to the clip.
        var count = (int)MathF.Ceiling(half / distance);
        return Enumerable.Range(-count, 2 * count + 1).Select(i => i * distance);
    }

    private static SKColor Line(SKColor color) => color.Line().Opacity(.4f);

    private static void DrawGrains(Brush brush, float half)
    {
        // The fixed seed scatters the grains alike at each drawing, so the board doesn't flicker
        // when it is painted again. Their number grows with the width: 210 for a half of 300.
        var random = new Random(7);
        for (var i = 0; i < half * .7f; i++)
        {
            var (x, y) = ((random.NextSingle() * 2 - 1) * half, -random.NextSingle() * Height);
            brush.Fill(Paths.Oval(x, y, 2.6f, 1.8f), (i % 3 == 0 ? White : Cork.Shade(.8f)).Opacity(.45f));
        }
    }

    private static void DrawWall(Brush brush, float half, SKColor color)
    {
        brush.Band(-Height, Back, color.Mix(White, .36f), color.Mix(White, .66f));
        // Stripes of 22 units at a distance of 44 leave gaps as wide as themselves. They go on
        // below Back, where a later layer has to cover them.
        foreach (var x in Across(half, 44))
            brush.Rect(x - 11, -Height, 22, Height, 0, White.Opacity(.26f));
    }

    private static void DrawWindow(Brush brush, SKColor color)
    {
        using var opening = Brush.Arch(0, Back + 4, 112, 186);
        // The shadow and the two wide strokes come before the fill, which hides their inner
        // halves. What remains of the frame is 8.5 units of white with a darker rim of 2 around
        // it.
        brush.Soft(opening, color.Shade(.6f).Opacity(.35f), 7, width: 26);
        brush.Line(opening, color.Line().Opacity(.6f), 21);
        brush.Line(opening, White, 17);
        brush.Fill(opening, Hex("BFE6FA"), Hex("FFFBEF"));
        brush.Inside(opening, () =>
        {
            brush.Cloud(-50, -232, 90, 1);
            brush.Cloud(74, -190, 70, 2);
            brush.Woods(30, Ramp.Spring.Behind(White, .6f), -130, Back - 24, 0, Back - 12, 130, Back - 26);
            brush.Stroke(White, 8, 0, -Height, 0, Back);
            brush.Stroke(White, 8, -120, -186, 120, -186);
            brush.Glow(0, -170, 120, White, .5f);
        });
    }

    /// <summary>The right one.</summary>
    private static void DrawCurtain(Brush brush, SKColor color)
    {
        using var cloth = Paths.Build(path =>
        {
            // The cloth is widest at the top, narrows to x = 112 to 136 at y = -176, where the tie
            // holds it, and widens again down to the hem. It starts 4 units above the picture so
            // that its upper outline stays out of sight.
            path.MoveTo(46, -Height - 4);
            path.CubicTo(56, -246, 82, -204, 112, -176);
            path.CubicTo(102, -150, 100, -126, 104, Back + 2);
            path.LineTo(150, Back + 2);
            path.CubicTo(146, -130, 142, -156, 136, -176);
            path.CubicTo(152, -220, 154, -260, 154, -Height - 4);
            path.Close();
        });
        brush.Fill(cloth, color.Mix(White, .3f), color.Mix(White, .08f));
        brush.Inside(cloth, () =>
        {
            // Each fold is a light stroke with a thin dark one beside it. The folds start between
            // x = 78 and 130, gather near x = 124 under the tie and spread again to hems between
            // 114 and 138.
            foreach (var (top, hem) in new[] { (78f, 114f), (104, 126), (130, 138) })
            {
                brush.Stroke(White.Opacity(.4f), 6, top, -Height, top / 2 + 68, -224, 124, -176, hem, Back);
                brush.Stroke(color.Shade(.4f).Opacity(.35f), 2.5f, top + 8, -Height, top / 2 + 74, -224, 126, -176, hem + 6, Back);
            }
        });
        brush.Line(cloth, Line(color), 2);
        // The tie is drawn after the outline, so that it goes over both edges of the gathered
        // cloth.
        brush.Panel(106, -183, 36, 13, 6, Sand, 1.6f);
    }

    /// <summary>White boards on the lower half of the wall.</summary>
    private static void DrawPanelling(Brush brush, float half, SKColor color)
    {
        const float top = -168;
        brush.Band(top, Back, color.Mix(White, .82f), color.Mix(White, .66f));
        // The grooves are 2 wide and centred on x = -15, 15, 45 and so on, which puts the middle
        // of one board at x = 0.
        foreach (var x in Across(half, 30))
            brush.Rect(x - 16, top, 2, Back - top, 0, color.Shade(.2f).Opacity(.4f));
        brush.Band(top + 4, top + 14, color.Shade(.5f).Opacity(.3f), color.Shade(.5f).Opacity(0));
        // The coloured strip is higher than the white one over it, and shows as a line of 1 unit
        // above and 2 below.
        brush.Rect(-half, top - 6, 2 * half, 11, 0, Line(color));
        brush.Rect(-half, top - 5, 2 * half, 8, 0, White);
    }

    private static void DrawAwning(Brush brush, float half, SKColor color)
    {
        const float width = 46;
        brush.Band(-Height, -Height + 74, color.Shade(.5f).Opacity(.3f), color.Shade(.5f).Opacity(0));
        foreach (var x in Across(half, width))
        {
            // The upper 40 units lie above the picture, so only the rounded lower ends show, down
            // to y = -254. The shade drawn before them reaches 28 units further down the wall.
            using var scallop = Paths.Rect(x - width / 2, -Height - 40, width, 86, 21);
            // x is a whole multiple of width, so the quotient is the number of the scallop: the
            // middle one, 0, is white, and the colours alternate from there to both sides.
            var cloth = x / width % 2 == 0 ? White : color.Mix(White, .1f);
            brush.Fill(scallop, cloth.Shade(.25f), cloth);
            brush.Line(scallop, Line(color), 2);
        }
    }

    /// <summary>A wooden top.</summary>
    private static void DrawBoards(Brush brush, float half, SKColor color)
    {
        DrawPlanks(brush, half, color, Front);
        DrawEdge(brush, half, Front, 0);
    }

    private static void DrawPlanks(Brush brush, float half, SKColor color, float front)
    {
        DrawShade(brush, color);
        brush.Band(Back, front, Wood[.6f], Wood[.95f]);
        // The joints lie 17, 44 and 80 units from the wall, so the planks grow from 17 to 27 and
        // 36 units towards the viewer, which gives the top its depth. Each joint is a dark line
        // with a light one right below.
        foreach (var y in (float[])[Back + 17, Back + 44, Back + 80])
        {
            brush.Rect(-half, y, 2 * half, 1.6f, 0, Wood[.15f].Opacity(.4f));
            brush.Rect(-half, y + 1.6f, 2 * half, 1.6f, 0, White.Opacity(.5f));
        }
    }

    /// <summary>The front edge of a wooden top.</summary>
    private static void DrawEdge(Brush brush, float half, float top, float bottom)
    {
        brush.Band(top, bottom, Wood[.62f], Wood[.3f]);
        brush.Rect(-half, top - 2, 2 * half, 4, 0, White);
        brush.Rect(-half, bottom - 2, 2 * half, 2, 0, Wood[0].Opacity(.5f));
    }

    private static void DrawCloth(Brush brush, float half, SKColor color)
    {
        DrawShade(brush, color);
        brush.Band(Back, 0, color.Mix(White, .7f), White);
        var stripe = color.Opacity(.32f);
        // The stripes are drawn closer together at the back, so they are spread over 1.2 times the
        // width: 1.2 * .86 is 1.03, which still fills the far edge.
        foreach (var x in Across(half * 1.2f, 36))
        {
            var (left, right) = (x - 9, x + 9);
            // Factors of .86 at the back and 1.06 at the front make the stripes converge. For x =
            // 36 the left edge runs from 23.2 to 28.6, and the rectangle below carries the stripe
            // down the hanging part from there.
            brush.Fill(Paths.Poly(0, left * .86f, Back, right * .86f, Back, right * 1.06f, Front, left * 1.06f, Front), stripe);
            brush.Rect(left * 1.06f, Front, 19, -Front, 0, stripe);
        }
        // These stripes get deeper towards the viewer, from 12 to 18, and the last ends exactly at
        // Front. As the colour is translucent, the crossings turn out darker, which makes the
        // checks.
        foreach (var (y, depth) in new[] { (Back + 8, 12f), (Back + 34, 15), (Back + 66, 18) })
            brush.Rect(-half, y, 2 * half, depth, 0, stripe);
        brush.Band(Front, 0, color.Shade(.4f).Opacity(.28f), color.Shade(.4f).Opacity(.1f));
        brush.Rect(-half, Front - 1, 2 * half, 2, 0, White);
    }

    /// <summary>Where the wall meets a top.</summary>
    private static void DrawShade(Brush brush, SKColor color) =>
        brush.Band(Back - 12, Back, color.Shade(.6f).Opacity(0), color.Shade(.6f).Opacity(.3f));

    /// <summary>Hangs from (0, 0), and goes on below the picture.</summary>
    private static void DrawDoor(Brush brush, float width, SKColor paint)
    {
        brush.Panel(-width / 2, 0, width, Height, 18, paint.Light(.2f), 2, depth: .4f);
        // The inset leaves a border of 24 at the sides, and the knob sits in the middle of it, 12
        // from the edge. Both panel and inset end below the picture, so no lower edge shows.
        using var inset = Paths.Rect(24 - width / 2, 24, width - 48, Height, 12);
        brush.Fill(inset, paint.Shade(.12f), paint.Light(.3f));
        brush.Line(inset, Line(paint), 2);
        brush.Shape(Paths.Oval(width / 2 - 12, 206, 7, 7), Cream, 2);
    }

    /// <summary>They stand on (0, 0) and to the right of it.</summary>
    private static void DrawBooks(Brush brush, SKColor color)
    {
        // Moves on by the width of each book, so the next one stands right against it: they start
        // at 0, 19 and 34.
        var x = 0f;
        foreach (var (width, height, cover) in new[] { (19f, 118f, color), (15, 98, Sun), (17, 108, Coral) })
        {
            brush.Panel(x, -height, width, height, 3, cover.Mix(White, .4f), 1.6f, depth: .5f);
            foreach (var y in (float[])[14 - height, -20])
                brush.Rect(x + 1, y, width - 2, 5, 0, White.Opacity(.7f));
            x += width;
        }
    }
}
