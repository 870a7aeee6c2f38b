/*
 * Draws the view that guests stand before: an arched window onto a park in summer or winter, and
 * the table below it as a cloth-covered top and a front with doors. Each public figure pairs a
 * bounding box with a drawing callback that paints from back to front, so the order of calls
 * decides what covers what. Both windows share one frame, which clips the season's scenery to the
 * arch and then adds curtains and shade. Table top, hem and front repeat the same 120-wide rhythm,
 * so their stripes, scallops and shadows line up only while those numbers agree.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>The window at which guests wait, and the table before it. (0, 0) is the middle of the table's far edge.</summary>
public static class ServingWindow
{
    /// <summary>From the far edge of the table to its near edge.</summary>
    public const float TableDepth = 290;

    /// <summary>From the table's top past the lower edge of the tallest screen.</summary>
    private const float FrontHeight = 700;

    private const float LineWidth = 5;
    /// <summary>
    /// Half the width of the glass. Scenery, curtains and the blur layer reach 440 as plain
    /// numbers, so a value beyond that would leave bare strips at the sides.
    /// </summary>
    private const float HalfWidth = 420;
    private const float Height = 800;

    private static readonly SKColor Frame = Hex("FFFDF6");
    private static readonly SKColor Cloth = Hex("8FD3F0");

    public static readonly Figure Window = Before(Park);

    public static readonly Figure WindowInWinter = Before(WinterPark);

    /// <summary>The top of the table with the hem of its cloth.</summary>
    public static readonly Figure TableTop = new(new(-560, -16, 560, TableDepth + 150), pen =>
    {
        // The hem goes first because it starts 16 above the near edge, and the table top drawn
        // later hides that overlap.
        using var hem = Hem();
        pen.Fill(hem, Cloth.Shade(.2f), Cloth.Shade(.08f));
        pen.Inside(hem, () =>
        {
            // White stripes fill the right half of each 120 step, continuing the white columns of
            // the table top over the edge.
            for (var x = -540; x < 540; x += 120)
                pen.Rect(x + 60, TableDepth - 20, 60, 170, 0, White.Opacity(.5f));
            pen.Rect(-560, TableDepth + 44, 1120, 40, 0, White.Opacity(.35f));
        });
        pen.Line(hem, Cloth.Line(), LineWidth);
        using var top = Paths.Poly(22, -480, -6, 480, -6, 546, TableDepth, -546, TableDepth);
        pen.Fill(top, Hex("F4FAFB"), White);
        pen.Inside(top, () =>
        {
            // The factor .88 is the far edge's half width over the near one's, 480 / 546, so
            // columns converge with the sides: the one at -540 starts at about -475.
            for (var x = -540f; x < 540; x += 120)
                pen.Fill(Paths.Poly(0, x * .88f, -6, (x + 60) * .88f, -6, x + 60, TableDepth, x, TableDepth), Cloth.Opacity(.42f));
            // Rows and gaps grow towards the viewer: they start at 14, 80, 154 and 236 with
            // heights of 29, 33, 37 and 41. Both stripe directions are translucent, so crossings
            // come out darker, as in woven checks.
            for (var row = 0; row < 4; row++)
                pen.Rect(-560, 14 + row * (62 + row * 4), 1120, 29 + row * 4, 0, Cloth.Opacity(.42f));
            pen.Fill(Paths.Rect(-560, -6, 1120, 60, 0), Ink.Opacity(.14f), Ink.Opacity(0));
        });
        pen.Line(top, Cloth.Line(), LineWidth);
    });

    /// <summary>The front of the table, which hangs from (0, 0): two doors over a plinth that goes on below every screen.</summary>
    public static readonly Figure TableFront = new(new(-560, -10, 560, FrontHeight), pen =>
    {
        pen.Soft(Paths.Rect(-524, 40, 1060, FrontHeight, 0), Hex("6B3F2E").Opacity(.36f), 10);
        pen.Panel(-516, 0, 1032, FrontHeight + 40, 10, Wood, LineWidth, .5f);
        // Runs twice, for x = -470 and 14. Doors are 456 wide with a gap of 28, which makes the
        // step 484 and keeps the pair centred on 0.
        for (var x = -470; x < 470; x += 484)
        {
            pen.Panel(x, 150, 456, 394, 34, Wood.Shade(.16f), 4, .6f);
            pen.Panel(x + 30, 180, 396, 334, 20, Wood.Light(.2f), 3, .6f);
            // Three grooves split the inner panel of 396 into four planks of 99.
            for (var i = 1; i < 4; i++)
                pen.Stroke(DarkWood.Opacity(.22f), 4, x + 30 + i * 99, 186, x + 30 + i * 99, 508);
            pen.At(x + 228, 356, 0, 2.1f, () => CarvedPaw(pen, Wood.Light(.2f)));
            // Knobs sit at the inner edges where the doors meet, at -42 and 42.
            pen.Shape(Paths.Oval(x < 0 ? x + 428 : x + 28, 344, 15, 15), Cream, 4);
        }
        pen.Rect(-514, 572, 1028, FrontHeight - 560, 0, Wood.Shade(.55f));
        // Shadows of the hem, centred at -480, -360 and so on, which are the middles of its
        // scallops. They come last to darken the doors too.
        for (var x = -480; x < 540; x += 120)
            pen.Soft(Paths.Oval(x, 108, 64, 64), Hex("6B3F2E").Opacity(.3f), 9);
    });

    /// <summary>Cut into a door of the given colour; about 70 wide around (0, 0).</summary>
    internal static void CarvedPaw(Pen pen, SKColor door)
    {
        // The light copy lies 2 lower and is painted first, so only its lower rim shows under the
        // dark one, and the paw seems sunk into the wood.
        foreach (var (drop, color) in new[] { (2f, door.Light(.45f)), (0, door.Shade(.2f)) })
        {
            pen.Fill(Paths.Mirror(0, -6 + drop, 13, 0 + drop, 22, 15 + drop, 14, 26 + drop, 0, 23 + drop), color);
            foreach (var side in Paths.Sides)
            {
                pen.Oval(side * 10, -22 + drop, 7, 10, color);
                pen.Oval(side * 28, -7 + drop, 6.5f, 9, color);
            }
        }
    }

    /// <summary>
    /// The view may paint past the glass, since everything up to the inner shade is clipped to the
    /// hole. The hole's outline follows outside the clip, so it covers the cut edges at full width.
    /// </summary>
    private static Figure Before(Action<Pen> view) => new(new(-500, -Height - 70, 500, 30), pen =>
    {
        using var hole = Opening(0);
        pen.Shape(Opening(44), Frame, LineWidth, .5f);
        pen.Inside(hole, () =>
        {
            view(pen);
            foreach (var side in Paths.Sides)
                pen.At(0, 0, 0, side, 1, () => Curtain(pen));
            // Subtracting a copy moved by (9, 20) from the hole leaves a strip along its top and
            // left, which becomes the shade that the frame casts inwards.
            using var lit = new SKPath(hole);
            lit.Transform(SKMatrix.CreateTranslation(9, 20));
            pen.Soft(hole.Op(lit, SKPathOp.Difference), Hex("5B3D66").Opacity(.3f), 7);
        });
        pen.Line(hole, Frame.Line(), LineWidth);
    });

    /// <summary>
    /// The margin widens the sides and top but not the bottom, which stays at 20. Adding it to the
    /// radius as well keeps both arcs concentric: 190 and 234 share a centre, so the frame is
    /// evenly 44 wide.
    /// </summary>
    private static SKPath Opening(float margin) => Paths.Build(path =>
    {
        using var round = new SKRoundRect();
        var corner = new SKPoint(190 + margin, 190 + margin);
        round.SetRectRadii(new(-HalfWidth - margin, -Height - margin, HalfWidth + margin, 20), [corner, corner, default, default]);
        path.AddRoundRect(round);
    });

    /// <summary>
    /// Nine scallops, each starting where the last one ended, from -540 to 540. They hang to 126
    /// below the near edge, three quarters of the way from 84 to the control points at 140.
    /// </summary>
    private static SKPath Hem() => Paths.Build(path =>
    {
        path.MoveTo(-544, TableDepth - 16);
        path.LineTo(-540, TableDepth + 84);
        for (var x = -540; x < 540; x += 120)
            path.CubicTo(x + 10, TableDepth + 140, x + 110, TableDepth + 140, x + 120, TableDepth + 84);
        path.LineTo(544, TableDepth - 16);
        path.Close();
    });

    /// <summary>
    /// Shapes only the right curtain; the caller mirrors it for the left. Its outer edge at 440
    /// lies beyond the glass, so the clip removes that outline.
    /// </summary>
    private static void Curtain(Pen pen)
    {
        using var cloth = Paths.Build(path =>
        {
            path.MoveTo(230, -Height);
            path.CubicTo(250, -620, 330, -500, 392, -440);
            path.CubicTo(366, -390, 356, -330, 366, -290);
            path.LineTo(440, -280);
            path.LineTo(440, -Height);
            path.Close();
        });
        pen.Shape(cloth, Coral.Light(.15f), 4);
        pen.Inside(cloth, () =>
        {
            for (var x = 282; x < 400; x += 64)
                pen.Stroke(White.Opacity(.75f), 15, x, -Height, x + (420 - x) * .3f, -600, 412, -444, 396, -290);
        });
        // The tie comes last, over the point where the folds gather.
        pen.Panel(378, -456, 60, 28, 14, Sun, 3.5f);
    }

    private static void Park(Pen pen)
    {
        // The sky ends at -180, behind the meadow, whose crest is at -230.
        pen.Fill(Paths.Rect(-440, -Height, 880, 620, 0), Hex("8FD6FA"), Hex("E9F9F0"));
        pen.Glow(-250, -690, 300, Hex("FFF8D0"), .8f);
        var brush = new Brush(pen.Canvas);
        foreach (var (x, y, width, shape) in new[] { (-170f, -570f, 210f, 1), (215, -610, 260, 2), (40, -500, 120, 3) })
            brush.Cloud(x, y, width, shape);
        pen.Fill(Paths.Oval(-260, -210, 460, 190), Hex("BFE8C2"), Hex("A9DFA6"));
        pen.Fill(Paths.Oval(330, -200, 480, 210), Hex("B2E3B2"), Hex("9BD896"));
        for (var i = 0; i < 8; i++)
        {
            // The remainder staggers the crowns without randomness: the offsets run 0, 37, 28, 19,
            // so every drawing gets the same treeline.
            using var crown = Paths.Fluffy(Paths.Oval(-430 + i * 124, -236 - i * 37 % 46, 78, 70), 44, .4f);
            pen.Fill(crown, Hex(i % 2 == 0 ? "9FDB86" : "8BD07C"), Hex("79C373"));
        }
        pen.Fill(Paths.Oval(0, 40, 900, 270), Hex("BCE68A"), Hex("8ECF68"));
        pen.Fill(Paths.Blob(-90, -226, -30, -222, -40, -150, 20, -60, 40, 60, -200, 60, -170, -70, -120, -160), Hex("F9E6B8"));
        SoftFocus(pen,
            (Trees.Cherry(2), -320, -250, 1.55f), (Trees.Fir(Pine), 250, -262, 1), (Trees.Apple(5), 372, -240, 1.5f),
            (Trees.Bush(Leaf, Rose, seed: 4), -350, -90, 1.7f), (Trees.Bush(Leaf, White, seed: 9), 385, -84, 1.6f));
    }

    /// <summary>
    /// Repeats the layout numbers of Park, so a hill, path or tree moved there must be moved here
    /// too, or the seasons no longer match.
    /// </summary>
    private static void WinterPark(Pen pen)
    {
        pen.Fill(Paths.Rect(-440, -Height, 880, 620, 0), Hex("A9CDF2"), Hex("F3EEF8"));
        pen.Glow(-250, -690, 300, Hex("FFF4DC"), .8f);
        var brush = new Brush(pen.Canvas) { Snow = Ramp.Snow };
        var snow = Ramp.Snow;
        foreach (var (x, y, width, shape) in new[] { (-170f, -570f, 210f, 1), (215, -610, 260, 2), (40, -500, 120, 3) })
            brush.Cloud(x, y, width, shape);
        pen.Fill(Paths.Oval(-260, -210, 460, 190), snow[.8f], snow[.5f]);
        pen.Fill(Paths.Oval(330, -200, 480, 210), snow[.85f], snow[.55f]);
        for (var i = 0; i < 8; i++)
            brush.Fir(-430 + i * 124, -190 - i * 37 % 46, 150, Ramp.Fir.Behind(snow[.6f], .35f));
        pen.Fill(Paths.Oval(0, 40, 900, 270), snow[1], snow[.6f]);
        pen.Fill(Paths.Blob(-90, -226, -30, -222, -40, -150, 20, -60, 40, 60, -200, 60, -170, -70, -120, -160), Hex("EADFD8"));
        SoftFocus(pen,
            (Trees.Cherry(2) with { Frost = Frost.Thick }, -320, -250, 1.55f), (Trees.Fir(Pine) with { Frost = Frost.Light }, 250, -262, 1),
            (Trees.Apple(5) with { Frost = Frost.Thick }, 372, -240, 1.5f), (Statues.Snowman, -60, -250, 1.1f),
            (Woodland.Holly with { Frost = Frost.Light, HasSnow = false }, -350, -90, 1.7f),
            (Woodland.Holly with { Frost = Frost.Light, HasSnow = false }, 385, -84, 1.6f));
    }

    private static void SoftFocus(Pen pen, params (Item Item, float X, float Y, float Size)[] things)
    {
        using var blur = SKImageFilter.CreateBlur(1.4f, 1.4f);
        using var lens = new SKPaint { ImageFilter = blur };
        // Things are painted sharp into one layer, which is blurred as a whole on Restore.
        // Overlapping things therefore blur together, and later entries cover earlier ones.
        pen.Canvas.SaveLayer(new SKRect(-440, -Height, 440, 30), lens);
        foreach (var (item, x, y, size) in things)
        {
            using var recording = new Recording(item);
            pen.At(x, y, 0, size, () =>
            {
                recording.DrawShadow(pen.Canvas);
                // Frosted things draw their own snowy body instead of the recorded one, but their
                // shadow still comes from the recording.
                if (item.Frost > 0)
                    item.DrawInSnow(pen.Canvas, scale: 1.5f);
                else
                    recording.DrawBody(pen.Canvas);
            });
        }
        pen.Canvas.Restore();
    }
}
