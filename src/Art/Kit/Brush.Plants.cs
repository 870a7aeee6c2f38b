/*
 * Draws plants by layering a few small shapes. Dab and Leaf stretch one shared leaf outline; Clump
 * rings itself with dabs, Crown piles up clumps, and Tree and Bush set a crown on limbs or
 * shadows. Grass works the same way: Blade makes up Tuft, which Meadow and GrassEdge spread over a
 * shape or along its edge. Later strokes cover earlier ones, so the order of drawing decides what
 * looks near. Winter enters through IsWinter, Snow and Frosted, which thin out, whiten or replace
 * what is drawn.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <content>Leaves, trees, grass and flowers.</content>
public partial class Brush
{
    /// <summary>The share of the grass that looks out of the snow.</summary>
    private const float LooksOut = .1f;

    /// <summary>The trunks of smaller firs are as blue as the distance.</summary>
    private const float NearFir = 120;

    /// <summary>
    /// Replaces the colour passed to Tuft for the few tufts that still show in winter.
    /// </summary>
    private static readonly SKColor DryGrass = Hex("BE9F80");

    /// <summary>
    /// The outline is one unit long, from the stalk at (0, 0) to the tip at (1, 0), and about .29
    /// wide on either side. Callers scale it with At, so its size is given by the scale alone.
    /// </summary>
    private readonly SKPath leafOutline = Paths.Build(path =>
    {
        path.MoveTo(0, 0);
        path.CubicTo(.15f, -.42f, .7f, -.36f, 1, 0);
        path.CubicTo(.7f, .36f, .15f, .42f, 0, 0);
    });

    /// <summary>A flat leaf or petal from its stalk on; 0 degrees point to the right, 90 down.</summary>
    public void Dab(float x, float y, float degrees, float length, SKColor color, float width = 1) =>
        At(x, y, degrees, length, length * width, () => Fill(leafOutline, color));

    /// <summary>A leaf that is near enough to show its ribs.</summary>
    public void Leaf(float x, float y, float degrees, float length, Ramp leaves, float tone = .5f, float width = 1)
    {
        var ramp = Frosted(leaves, .6f);
        At(x, y, degrees, length, length * width, () =>
        {
            // At also scales the pen, so widths are divided by the length: at length 60, .04
            // becomes 2.4 again. The fill that follows covers the inner half of this outline.
            Line(leafOutline, ramp[tone - .5f], 2.4f / length);
            Fill(leafOutline, ramp[tone + .22f], ramp[tone - .18f]);
            var rib = ramp[tone + .45f].Opacity(.6f);
            Stroke(rib, 1.5f / length, .02f, 0, .5f, -.015f, .9f, 0);
            // Three pairs of side ribs, at .2, .38 and .56. The point on the middle rib is given
            // twice, so that closing the shape runs back along a rib and does not join the tips.
            for (var at = .2f; at < .7f; at += .18f)
                Line(Paths.Poly(0, at + .13f, -.17f, at, 0, at + .13f, .17f, at, 0), rib.Opacity(.3f), 1 / length);
        });
    }

    /// <summary>A ball of leaves in four tones, each with a leafy edge. In winter, snow lies on its upper half.</summary>
    public void Clump(float x, float y, float radius, Ramp leaves, float leaf, float light = 0)
    {
        var ramp = leaves;
        for (var layer = 0; layer < 4; layer++)
        {
            // The two lower layers are only frosted, by .4 and .7, and the two upper ones are
            // snow. The ramp keeps its last value after the loop, so the loose leaves on top turn
            // to snow as well.
            if (Snow is { } snow)
                ramp = layer < 2 ? Frosted(leaves, .4f + .3f * layer) : snow;
            // Each layer is smaller, lighter and further to the upper left: from the first to the
            // last, the radius falls from .92 to .32 of the whole and the tone rises from .14 to
            // .77 before light is added.
            var (cx, cy) = (x - radius * .075f * layer, y - radius * .14f * layer);
            var r = radius * (.92f - .2f * layer);
            var tone = .14f + .21f * layer + light;
            Oval(cx, cy, r, r * .8f, ramp[tone]);
            // The step is an arc of half a leaf, so neighbours overlap at each radius. The leaf
            // size must be above zero, or the angle would not advance.
            for (var angle = 0f; angle < MathF.Tau; angle += leaf * .5f / r)
            {
                var (sin, cos) = MathF.SinCos(angle);
                var reach = r * Between(.72f, .98f);
                // Leaves point outwards but droop, because .5 is added to the sine: at the right
                // edge they point about 27 degrees down, at the very top still straight up.
                var degrees = MathF.Atan2(sin + .5f, cos) * 180 / MathF.PI + Between(-28, 28);
                Dab(cx + cos * reach, cy + sin * reach * .8f, degrees, leaf * Between(.8f, 1.2f), ramp[tone + Between(-.03f, .05f)]);
            }
        }
        Scatter(x - radius * .15f, y - radius * .25f, radius * .7f, radius * .5f, (int)(radius / leaf * 2), (lx, ly) =>
            Dab(lx, ly, Between(40, 140), leaf * .8f, ramp[.9f + light]));
    }

    /// <summary>A treetop or a bush: clumps that are lighter towards the upper left.</summary>
    public void Crown(float x, float y, float rx, float ry, Ramp ramp, float leaf = 13)
    {
        // The leaf size caps the clumps, so a large crown gets more of them and not coarser ones.
        // A tree of height 300 has radii 120 and 105 and leaves of 11.3, which gives clumps of
        // about 50, and 12 of them.
        var radius = MathF.Min(MathF.Min(rx, ry) * .62f, leaf * 4.4f);
        var clumps = new List<SKPoint>();
        // Positions are only collected here, relative to the middle of the crown, because they
        // have to be sorted before anything is painted.
        Scatter(0, 0, rx - radius * .7f, ry - radius * .6f, (int)(rx * ry / (radius * radius) * 2.3f) + 1, (cx, cy) =>
            clumps.Add(new(cx, cy)));
        // Dark ground that keeps the sky from showing through gaps between the clumps.
        Oval(x, y, rx * .66f, ry * .55f, ramp[.1f]);
        // Low and outer clumps come first, so that those near the middle and above it overlap
        // them. The last argument lightens a clump halfway to the upper left by .1 + .04.
        foreach (var at in clumps.OrderByDescending(at => at.Y / ry * .5f + new SKPoint(at.X / rx, at.Y / ry).Length))
            Clump(x + at.X, y + at.Y, radius * Between(.85f, 1.15f), ramp, leaf, -.2f * at.Y / ry - .08f * at.X / rx);
    }

    /// <summary>A bush that stands on (x, y), with blossoms of the given colours.</summary>
    public void Bush(float x, float y, float radius, Ramp ramp, params SKColor[] blossoms)
    {
        Shadow(x + radius * .15f, y - radius * .05f, radius * 1.05f, radius * .26f);
        Crown(x, y - radius * .55f, radius, radius * .68f, ramp, 7 + radius * .07f);
        if (blossoms.Length > 0)
        {
            Scatter(x, y - radius * .62f, radius * .85f, radius * .5f, (int)(radius * .26f), (fx, fy) =>
                Blossom(fx, fy, Between(5, 6.5f) + radius * .025f, OneOf(blossoms)));
        }
    }

    /// <summary>A trunk or a bough along a curve, from its thick end on.</summary>
    public void Limb(float from, float to, Ramp bark, params float[] xy)
    {
        using var limb = Tapered(from, to, xy);
        using var spine = Paths.Curve(false, xy);
        Fill(limb, bark[.45f]);
        Inside(limb, () =>
        {
            // Shade and light are narrower copies of the limb, moved to the lower right and upper
            // left. Inside cuts off whatever sticks out.
            At(from * .36f, from * .14f, 0, 1, () => Soft(Tapered(from * .6f, to * .9f, xy), bark[.05f], from * .07f));
            At(-from * .3f, -from * .1f, 0, 1, () => Soft(Tapered(from * .26f, to * .4f, xy), bark[.9f], from * .06f));
            // About one furrow for every 7 units of thickness: a limb of 27 gets four. Each
            // follows the spine, moved sideways, with dashes of its own.
            for (var i = 0; i < from / 7; i++)
            {
                using var furrow = Paint(bark[0].Opacity(.35f), 1.6f);
                using var dashes = SKPathEffect.CreateDash([Between(20, 50), Between(20, 50)], Between(0, 60));
                furrow.PathEffect = dashes;
                At(from * Between(-.42f, .42f), 0, 0, 1, () => Canvas.DrawPath(spine, furrow));
            }
        });
    }

    /// <summary>A round tree of the given height that stands on (x, y).</summary>
    public void Tree(float x, float y, float height, Ramp leaves, Ramp bark)
    {
        Shadow(x + height * .1f, y, height * .3f, height * .06f, .2f);
        Shadow(x + height * .01f, y, height * .1f, height * .022f, .4f);
        // Roots are drawn before the trunk, which then hides their thick upper ends.
        foreach (var side in Paths.Sides)
        {
            Limb(height * .06f, height * .008f, bark, x + side * height * .012f, y - height * .07f,
                x + side * height * .034f, y - height * .018f, x + side * height * .085f, y + height * .006f);
        }
        // Trunk and bough end at .55 and .5 of the height, within the crown, which is centred at
        // .66 and painted last to cover them.
        Limb(height * .09f, height * .05f, bark, x, y, x + height * .015f, y - height * .25f, x, y - height * .55f);
        Limb(height * .045f, height * .025f, bark, x, y - height * .2f, x + height * .1f, y - height * .32f, x + height * .15f,
            y - height * .5f);
        Crown(x, y - height * .66f, height * .4f, height * .35f, leaves, 3.5f + height * .026f);
    }

    /// <summary>
    /// A fir of five overlapping tiers that stands on (x, y), drawn from the lowest up.
    /// </summary>
    public void Fir(float x, float y, float height, Ramp ramp)
    {
        // The box must enclose the widest tier, .27 of the height to each side, and the top tip at
        // 1.04 of it; enlarge it if the tiers grow.
        if (Canvas.QuickReject(new SKRect(x - height * .3f, y - height * 1.1f, x + height * .3f, y + height * .1f)))
            return;
        Rect(x - height * .025f, y - height * .2f, height * .05f, height * .2f, 1, height > NearFir ? Ramp.Bark[.3f] : ramp[0]);
        for (var tier = 0; tier < 5; tier++)
        {
            // From the lowest tier to the top one, the half width shrinks from .27 to .086 of the
            // height and the foot rises from .1 to .74. Tips reach .3 above a foot, but feet are
            // only .16 apart, so tiers overlap.
            var half = height * (.27f - .046f * tier);
            var foot = y - height * (.1f + .16f * tier);
            using var skirt = Paths.Poly(
                height * .025f, x, foot - height * .3f, x + half, foot, x + half * .5f, foot - height * .015f, x + half * .25f,
                foot + height * .035f, x - half * .1f, foot, x - half * .45f, foot + height * .03f, x - half * .6f,
                    foot - height * .01f, x - half, foot);
            Fill(skirt, ramp[.68f + tier * .07f], ramp[.05f + tier * .05f], 25);
            // The snow is the same tier moved up and a little left, clipped to the tier, so a
            // green rim remains along its lower edge.
            if (Snow is { } snow)
                Inside(skirt, () => At(-height * .012f, -height * .05f, 0, 1, () => Fill(skirt, snow[1], snow[.7f])));
        }
    }

    /// <summary>A blade of grass or reed; its tip lies so far to the right of its foot.</summary>
    public void Blade(float x, float y, float height, float lean, float width, SKColor color)
    {
        // The lean may be negative, so the box allows for it on both sides.
        var reach = width + MathF.Abs(lean);
        if (Canvas.QuickReject(new SKRect(x - reach, y - height, x + reach, y)))
            return;
        using var blade = Paths.Build(path =>
        {
            path.MoveTo(x - width / 2, y);
            path.QuadTo(x - width / 2 + lean * .15f, y - height * .65f, x + lean, y - height);
            path.QuadTo(x + width / 2 + lean * .25f, y - height * .55f, x + width / 2, y);
        });
        Fill(blade, Frosted(color));
    }

    /// <summary>
    /// Four blades that fan out from (x, y); wind is a further lean as a share of the height. In
    /// winter about nine tufts in ten are left out.
    /// </summary>
    public void Tuft(float x, float y, float height, SKColor color, float wind = 0)
    {
        if (IsWinter)
        {
            if (Between(0, 1) > LooksOut)
                return;
            color = DryGrass;
        }
        for (var i = -1; i <= 2; i++)
        {
            // Without wind, the lean runs from -.39 of the height for the left blade to .39 for
            // the right one.
            Blade(x + i * height * .17f, y, height * Between(.6f, 1), height * ((i - .5f) * .26f + wind), 1.2f + height * .13f,
                color);
        }
    }

    /// <summary>
    /// The grass beside a path: tufts that are rooted in the lawn and lean over the edge. Height and colour depend on y. Behind the
    /// path there are none, since their tips would point away from it.
    /// </summary>
    public void GrassEdge(SKPath path, float distance, Func<float, float> height, Func<float, SKColor> color)
    {
        using var edge = new SKPathMeasure(path);
        for (var way = 0f; way < edge.Length; way += distance * Between(.6f, 1.4f))
        {
            edge.GetPositionAndTangent(way, out var at, out var along);
            // Tests a point 2 units beside the edge to learn which side is inside, so the path may
            // run in either direction.
            var side = path.Contains(at.X + along.Y * 2, at.Y - along.X * 2) ? -1 : 1;
            var (outX, outY) = (along.Y * side, -along.X * side);
            // Outwards is up at the far edge: on a top edge traced to the right, the normal is (0,
            // -1), and the tuft is skipped.
            if (outY < -.8f)
                continue;
            var size = height(at.Y) * Between(.75f, 1.25f);
            // The foot moves outwards and the wind blows back: on a right-hand edge the tuft
            // stands half its size to the right and leans left over the path.
            Tuft(at.X + outX * size * .5f, at.Y + size * (.15f + .55f * outY), size, color(at.Y), -outX * .7f);
        }
    }

    /// <summary>Covers a shape with grass: far and light at its top, near and deep at its bottom.</summary>
    public void Meadow(SKPath shape, Ramp ramp, float wind = 0)
    {
        var box = SKRect.Intersect(shape.TightBounds, Frame);
        if (IsWinter)
            Drifts(shape);
        else
            Blend(shape, isAcross: false, ramp[.85f], ramp[.6f], ramp[.42f], ramp[.15f]);
        Inside(shape, () =>
        {
            for (var i = 0; i < box.Height / 14 && !IsWinter; i++)
                Wash(Between(box.Left, box.Right), Between(box.Top, box.Bottom), Between(70, 170), Between(14, 36), ramp[i % 2], .4f);
            // One tuft for about 700 square units, whatever the width: a box 1400 wide advances by
            // .5. Going down lets near tufts cover far ones, and the extra 20 lets tufts rooted
            // below the edge reach in.
            for (var y = box.Top; y < box.Bottom + 20; y += 700 / box.Width)
            {
                var near = (y - box.Top) / box.Height;
                // None of the offsets is near zero, so that each tuft stands out from the ground
                // colour at its height.
                var tone = .8f - .65f * near + OneOf(-.24f, -.14f, .16f, .26f);
                Tuft(Between(box.Left, box.Right), y, Between(6, 11) * (1 + near * 1.3f), ramp[tone].Opacity(.85f), wind);
            }
        });
    }

    /// <summary>A blossom seen from above.</summary>
    public void Flower(float x, float y, float radius, SKColor color, int petals = 5)
    {
        // One turn serves both the shadow and the blossom, so their petals match; 72 degrees is
        // the step between five petals.
        var turn = Between(0, 72);
        At(x, y + radius * .18f, turn, 1, () =>
            Fill(Paths.Petals(0, 0, radius * 1.06f, petals, .42f), color.Shade(.7f).Opacity(.6f)));
        At(x, y, turn, 1, () =>
            Fill(Paths.Petals(0, 0, radius, petals, .45f), default, radius, color.Shade(.12f), color, color.Light(.4f)));
        // A heart in the flower's own colour would vanish, so flowers in Sun get an orange one.
        Oval(x, y, radius * .3f, radius * .28f, color == Sun ? Orange : Sun);
    }

    /// <summary>Flowers on stalks, spread over an oval of the ground.</summary>
    public void Flowers(float x, float y, float rx, float ry, int count, float size, params SKColor[] colors)
    {
        if (IsWinter)
        {
            // Whole-number division: 13 flowers leave 2 dry tufts, fewer than 6 leave none.
            DryTufts(x, y, rx, ry, count / 6, size);
            return;
        }
        Scatter(x, y, rx, ry, count, (fx, fy) =>
        {
            var height = size * Between(1.6f, 3.2f);
            var lean = size * Between(-.5f, .9f);
            var color = OneOf(colors);
            Stroke(Ramp.Spring[.15f], size * .22f, fx, fy, fx + lean * .3f, fy - height * .5f, fx + lean, fy - height);
            Dab(fx, fy, OneOf(-40, -140), size * 1.5f, Ramp.Spring[Between(.1f, .45f)], .7f);
            Flower(fx + lean, fy - height, size * Between(.75f, 1.1f), color, color == White ? 8 : 5);
        });
    }

    /// <summary>A cone of small petals: upright a lupin, with a negative height a hanging wisteria.</summary>
    public void Spike(float x, float y, float height, float width, Ramp ramp)
    {
        // A height of 62 and a width of 22 give 14, hence 15 rows with both ends. The height, up
        // or down, must be at least a fifth of the width, since share divides by this number.
        var rows = (int)(MathF.Abs(height) / (width * .2f));
        for (var row = rows; row >= 0; row--)
        {
            var share = (float)row / rows;
            // The cone starts at .3 of the width, swells to about .46 at a tenth of its length and
            // narrows to .08 at the tip.
            var half = width * (.5f - .42f * share) * MathF.Min(1, .6f + share * 4);
            // Right, left, then one near the middle, which covers the inner edges of the other
            // two.
            foreach (var side in new[] { 1, -1, Between(-.4f, .4f) })
            {
                var tone = .78f - .5f * share - .2f * side + Between(-.12f, .12f);
                var size = width * (.2f - .09f * share);
                Oval(x + side * half * Between(.6f, .9f), y - height * share + Between(-2, 2), size * 1.15f, size, ramp[tone]);
            }
        }
    }

    /// <summary>A stand of lupins with their leaves.</summary>
    public void Lupins(float x, float y, float spread, int count, float height, params Ramp[] ramps) =>
        Scatter(x, y, spread, spread * .25f, IsWinter ? 0 : count, (lx, ly) => At(lx, ly, (lx - x) / spread * 9 + Between(-4, 4), Between(.75f, 1.1f), () =>
        {
            Stroke(Ramp.Summer[.35f], height * .03f, 0, 0, 0, -height * .5f);
            // Six leaves fan from -200 to 20 degrees, so the outermost two droop slightly. The
            // spike afterwards starts at .38 of the height and hides the end of the stalk at .5.
            for (var i = 0; i < 6; i++)
                Dab(0, -height * .12f, -200 + i * 44, height * .25f, Ramp.Summer[Between(.25f, .75f)], .55f);
            Spike(0, -height * .38f, height * .62f, height * .22f, OneOf(ramps));
        }));

    /// <summary>A frond from (x, y) on; 0 degrees point up.</summary>
    public void Fern(float x, float y, float degrees, float length, Ramp ramp, float tone) => At(x, y, degrees, 1, () =>
    {
        // The tip bends further to the side the frond leans to; at exactly 0 degrees it stays
        // straight.
        var curl = MathF.Sign(degrees) * length;
        using var stem = Paths.Curve(false, 0, 0, curl * .04f, -length * .55f, curl * .28f, -length);
        Along(stem, length / 13, (lx, ly, share) =>
        {
            // Leaflets grow from nothing at the stalk to about a quarter of the length at a sixth
            // of the way, then shrink to a tenth of that towards the tip.
            var size = length * .27f * (1.1f - share) * MathF.Min(1, share * 6);
            var bend = MathF.Sign(degrees) * share * 40;
            Dab(lx, ly, bend - 18, size, ramp[tone - .12f + share * .25f], .8f);
            Dab(lx, ly, bend - 162, size, ramp[tone + share * .25f], .8f);
        });
        Line(stem, ramp[tone + .3f], 1.4f);
    });

    /// <summary>
    /// A clump of six fronds, or a heap of snow in winter.
    /// </summary>
    public void Ferns(float x, float y, float length, Ramp ramp)
    {
        if (IsWinter)
        {
            Heap(x, y, length * .5f, length * .24f);
            return;
        }
        // Steep fronds come first, so the flatter, lighter ones lie in front. The variation of 5
        // stays below the smallest angle, 8, so no frond changes the side it curls to.
        foreach (var degrees in new[] { -8, 16, -34, 42, -62, 68 })
            Fern(x, y, degrees + Between(-5, 5), length * Between(.8f, 1), ramp, .3f + MathF.Abs(degrees) * .004f);
    }

    /// <summary>The shade of a treetop on the ground, with spots of sun in it.</summary>
    public void Dapple(float x, float y, float rx, float ry, SKColor shade)
    {
        if (Snow is { } snow)
        {
            Wash(x, y, rx * 1.2f, ry * 1.3f, snow[0], .3f);
            return;
        }
        // Spots are painted opaque into a layer, and the shade's own opacity is applied once on
        // Restore. Overlapping spots therefore do not add up to darker patches.
        using var layer = new SKPaint { Color = shade };
        using var hole = new SKPaint { IsAntialias = true, BlendMode = SKBlendMode.DstOut };
        Canvas.SaveLayer(new SKRect(x - rx - 60, y - ry - 30, x + rx + 60, y + ry + 30), layer);
        Scatter(x, y, rx, ry, (int)(rx * ry / 130), (sx, sy) =>
            Soft(Paths.Oval(sx, sy, Between(14, 40), Between(6, 13)), shade.WithAlpha(255), 2));
        // DstOut erases what the layer already holds, so the sun spots must follow the shade and
        // come before Restore; the ground below stays untouched.
        Scatter(x, y, rx, ry, (int)(rx * ry / 420), (sx, sy) => Canvas.DrawOval(sx, sy, Between(5, 15), Between(2, 5), hole));
        Canvas.Restore();
    }
}
