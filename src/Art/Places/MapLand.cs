/*
 * Paints the ground of the map onto the canvas of one brush, where later shapes cover earlier
 * ones, so the order of calls matters. DrawWater belongs before DrawTrail, since its sand would
 * otherwise cover the ends of the trails, and DrawBridge after both. The season is fixed at
 * construction: InSeason recolours whatever is drawn inside it, while water, bushes, ducks and
 * gravel choose their winter look themselves. MapWater gives the shores and the stream, MapSite
 * the foot and size of a building.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Draws what both shapes of the map have in common: water, trails and clearings, in summer or winter.</summary>
internal sealed class MapLand(Brush brush, bool isWinter)
{
    // The filter that lays the snow keeps blue tones.
    private readonly SKColor gravel = Hex(isWinter ? "E0E9F8" : "FDEFC8");
    private readonly SKColor gravelEdge = Hex(isWinter ? "B4C6E4" : "D9B57F");
    private readonly SKColor pebble = Hex(isWinter ? "C3D1EA" : "E3B983");

    /// <summary>Lays snow on the green of what is drawn, if it is winter.</summary>
    public void InSeason(Action draw)
    {
        using var snow = new SKPaint { ColorFilter = isWinter ? Frost.Of(1) : null };
        if (isWinter)
            brush.Canvas.SaveLayer(snow);
        draw();
        // The filter takes effect here, on the finished layer as a whole. The callback must
        // therefore balance its own saves and restores, or this would close the wrong one.
        if (isWinter)
            brush.Canvas.Restore();
    }

    /// <summary>In winter all trees have the same leaves below the snow: red ones would stay red.</summary>
    public Ramp LeavesOf(Ramp summer) => isWinter ? Ramp.Summer : summer;

    /// <summary>A bush with flowers beside it, or with berries in winter.</summary>
    public void DrawBush(float x, float y, float radius)
    {
        if (!isWinter)
        {
            brush.Bush(x, y, radius, Ramp.Summer, brush.OneOf(White, Pink));
            brush.Flowers(x + radius * 1.5f, y + 8, radius, 11, 8, 7, White, Sun, Coral);
            return;
        }
        brush.Bush(x, y, radius, Ramp.Summer);
        // The berries sit in the upper part of the bush: with radius 40 their middle is 24 above
        // y, and they spread 30 sideways and 16 up and down.
        brush.Scatter(x, y - radius * .6f, radius * .75f, radius * .4f, 7, (bx, by) => brush.Shape(Paths.Oval(bx, by, 4.6f, 4.6f), Red, .8f));
    }

    /// <summary>A lit crest that fades into the land below it.</summary>
    public void DrawHill(float x, float y, float width) => brush.Blend(
        Brush.Below(y + 50, x - width, y + 40, x - width * .45f, y - 55, x + width * .25f, y - 65, x + width, y + 40),
        isAcross: false, Ramp.Lawn[1].Opacity(.85f), Ramp.Lawn[.8f].Opacity(0));

    /// <summary>Lakes and stream are one water between one line of sand.</summary>
    public void DrawWater(MapWater land)
    {
        using var water = land.Outline(0);
        using var sand = land.Outline(15, uneven: 9);
        brush.Soft(Paths.Grow(sand, 7), Ramp.Lawn[.1f], 6);
        brush.Fill(sand, Hex("F6DFAE"));
        brush.GrassEdge(sand, 22, _ => 15, _ => Ramp.Lawn[brush.Between(.2f, .6f)]);
        // Both lines are centred on the water's edge and the water then covers their inner halves.
        // On the sand there remain 4 of the pale line and 4 of the darker one beyond it.
        brush.Line(water, Hex("E6C891"), 16);
        brush.Line(water, Hex("DDF8F4"), 8);
        if (isWinter)
        {
            DrawIce(water, land);
            return;
        }
        brush.Fill(water, Hex("6FD0EE"), Hex("5CC3EA"));
        brush.Inside(water, () =>
        {
            // Shrunk by 17, so that the shallows along the shore stay lighter than the middle.
            brush.Soft(Paths.Shrink(water, 17), Hex("3FA6DE").Opacity(.6f), 8);
            foreach (var shore in land.Shores)
            {
                using var pool = Paths.Blob(shore);
                var box = pool.TightBounds;
                brush.Scatter(box.MidX, box.MidY, box.Width * .42f, box.Height * .34f, 16, (x, y) =>
                    brush.Dab(x, y, 0, brush.Between(16, 40), White.Opacity(.65f), .08f));
            }
        });
        // The differences add up: after the loop all pools are cut out, and the current shows on
        // the stream but not across the lakes. The restore below lifts the clip again.
        brush.Canvas.Save();
        foreach (var shore in land.Shores)
            brush.Canvas.ClipPath(Paths.Blob(shore), SKClipOperation.Difference, antialias: true);
        foreach (var side in new[] { -.26f, .05f, .3f })
            DrawCurrent(land.Stream, side);
        brush.Canvas.Restore();
    }

    /// <summary>With snow along the shores, and the curves of skates on the lakes.</summary>
    private void DrawIce(SKPath water, MapWater land)
    {
        brush.Ice(water, Hex("CFE8F8"), Hex("93C8EA"), cracks: 9);
        brush.Inside(water, () =>
        {
            // Turns the stroke along the shore into an area that can be softened. Only its inner
            // half, about 7 wide, lies on the ice.
            brush.Soft(Paths.Build(path => brush.Paint(White, 15).GetFillPath(water, path)), SKColors.White, 4);
            foreach (var shore in land.Shores)
            {
                using var pool = Paths.Blob(shore);
                var box = pool.TightBounds;
                brush.SkateMarks(box.MidX, box.MidY, box.Width * .3f, box.Height * .25f, 9);
            }
        });
    }

    public void DrawStones(float x, float y)
    {
        // The stones stand at x - 14, x + 1 and x + 16, the middle one 7 lower than the others.
        for (var i = 0; i < 3; i++)
            brush.Rock(x + i * 15 - 14, y + 6 + i % 2 * 7, brush.Between(6, 11), Ramp.Rock);
    }

    public void DrawReeds(float x, float y)
    {
        // The blades fan out: the outermost lean 10.2 away from the middle, and their feet stand 3
        // higher.
        for (var i = -3; i <= 3; i++)
        {
            var height = brush.Between(24, 44);
            var lean = i * 3.4f;
            brush.Blade(x + i * 5, y + 4 - MathF.Abs(i), height, lean, 5, Ramp.Summer[brush.Between(.3f, .7f)]);
            // Blades -2, 0 and 2 carry a brown head that follows their lean, from .8 of the height
            // to 6 above the tip.
            if (i % 2 == 0)
                brush.Stroke(Ramp.Bark[.35f], 5, x + i * 5 + lean * .7f, y - height * .8f, x + i * 5 + lean, y - height - 6);
        }
    }

    public void DrawDuck(float x, float y, float size) => brush.At(x, y, 0, size, () =>
    {
        if (isWinter)
            return;
        // From back to front: the wake, the body over it, then head, bill and eye.
        brush.Stroke(White.Opacity(.85f), 2.4f, -26, 17, -15, 6, 0, 3, 15, 6, 26, 17);
        brush.Shape(Paths.Blob(-16, -6, -8, -12, 4, -11, 17, -15, 14, -1, 0, 5, -13, 3), White, 1.6f);
        brush.Shape(Paths.Oval(-9, -18, 8.5f, 8), White, 1.6f);
        brush.Fill(Paths.Poly(1.5f, -16, -19, -25, -15, -15, -13), Orange);
        brush.Oval(-11, -19, 1.7f, 2, Night);
    });

    /// <summary>The trail ends at the water, where it needs a bridge.</summary>
    public void DrawTrail(MapWater land, float[] way, params float[][] branches)
    {
        using var trail = Paths.Curve(false, way);
        using var water = land.Outline(9);
        brush.Canvas.Save();
        // Cuts at 9, inside the sand drawn at 15, so the gravel runs onto the beach but stops
        // short of the water.
        brush.Canvas.ClipPath(water, SKClipOperation.Difference, antialias: true);
        SKPath[] lanes = [.. branches.Select(branch => Paths.Curve(false, branch))];
        // All edges come before all gravel; otherwise the edge of a branch would cross the trail
        // where they meet. Both widths leave 4 of edge on either side.
        brush.Line(trail, gravelEdge, 46);
        foreach (var lane in lanes)
            brush.Line(lane, gravelEdge, 36);
        brush.Line(trail, gravel, 38);
        foreach (var lane in lanes)
            brush.Line(lane, gravel, 28);
        Brush.Along(trail, 26, (x, y, _) => brush.Oval(x, y, 4.5f, 3.5f, pebble));
        brush.Canvas.Restore();
    }

    public void DrawBridge(float x, float y, float turn) => brush.At(x, y, turn, 1, () =>
    {
        // The boards span -56 to 56. The square makes the arch: the outer boards lie 6.125 lower,
        // the middle two only .125.
        for (var i = -4; i < 4; i++)
            brush.Board(i * 14, -26 + (i + .5f) * (i + .5f) * .5f, 14, 46, Ramp.Timber);
        foreach (var rail in new[] { -28, 16 })
            brush.Stroke(Coral.Shade(.2f), 7, -58, rail + 8, 0, rail - 5, 58, rail + 8);
    });

    /// <summary>Begins at (x, y) on the shore, and leads to the left over the water.</summary>
    public void DrawJetty(float x, float y, float turn) => brush.At(x, y, turn, 1, () =>
    {
        // The posts come first so that the deck hides their middles; they stick out 16 above it
        // and 22 below.
        foreach (var post in new[] { -128, -74 })
        {
            foreach (var side in new[] { -22, 20 })
                brush.Board(post - 5, side - 14, 10, 34, Ramp.Timber);
        }
        for (var i = 0; i < 10; i++)
            brush.Board(-14 * i - 14, -20, 14, 38, Ramp.Timber);
    });

    /// <summary>The trail widens around a building, and grass grows in from the edge.</summary>
    public void DrawClearing(MapSite site)
    {
        var (foot, size) = (site.Foot, site.Size);
        // The fixed 80 gives narrow buildings more room: a width of 230 reaches 149 to each side,
        // 34 past the building, but 380 reaches 194, only 4 past it.
        var rx = size.Width * .3f + 80;
        var y = foot.Y - 22;
        using var clearing = Uneven(foot.X, y, rx, 72);
        brush.Soft(clearing, gravelEdge, 7);
        brush.Fill(clearing, gravel, isWinter ? gravel : Hex("F8E2B0"));
        // Kept to .85 of the width because the uneven edge can come in to .9.
        brush.Scatter(foot.X, y, rx * .85f, 58, 30, (px, py) => brush.Oval(px, py, 4, 2.6f, isWinter ? pebble : Hex("E9C896")));
        brush.GrassEdge(clearing, 26, _ => 15, _ => Ramp.Lawn[brush.Between(.2f, .6f)]);

        using var shade = Paths.Oval(foot.X + 14, foot.Y + 20, size.Width * .46f, 24);
        brush.Soft(shade, Hex("7B5A78").Opacity(.38f), 9);
    }

    /// <summary>Short strokes of light that follow the bends.</summary>
    private void DrawCurrent(float[] stream, float side)
    {
        using var middle = Paths.Curve(false, stream);
        using var light = brush.Paint(White.Opacity(.75f), 2.6f);
        // Strokes of 22, 10 and 30 with gaps between them. The phase depends on the side (-64, 60
        // and 160), so the three lines don't break at the same places.
        using var dashes = SKPathEffect.CreateDash([22, 66, 10, 92, 30, 54], 40 + side * 400);
        light.PathEffect = dashes;
        brush.At(side * 62, side * 10, 0, 1, () => brush.Canvas.DrawPath(middle, light));
    }

    /// <summary>
    /// Twelve points, 30 degrees apart, around an ellipse. One reach serves both axes, so a point
    /// moves only along its ray and the points keep their order around the middle. The caller
    /// disposes of the path.
    /// </summary>
    private SKPath Uneven(float x, float y, float rx, float ry) =>
        Paths.Blob([.. Enumerable.Range(0, 12).SelectMany(i =>
    {
        var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12);
        var reach = brush.Between(.9f, 1.1f);
        return (float[])[x + cos * rx * reach, y + sin * ry * reach];
    })]);
}
