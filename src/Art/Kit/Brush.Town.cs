/*
 * Paints buildings, street furniture and small props from flat shapes, back to front, so a later
 * call covers an earlier one and the order of calls is part of the picture. Y grows downwards and
 * things stand on their lowest point, which is why heights are subtracted. House paints the shell
 * and then adds Window and Shopfront on top; Parasol hands over to FoldedParasol in winter. The
 * season comes from the brush's snow colours, partly through Outlined, which lays snow on what is
 * drawn inside it. Boards and scattered details draw from the brush's one random sequence, so an
 * added or moved call changes the look of what follows it.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <content>Houses, lamps and other built things.</content>
public partial class Brush
{
    /// <summary>An outline with a half circle for its top, standing on y.</summary>
    public static SKPath Arch(float x, float y, float half, float height) => Paths.Build(path =>
    {
        path.MoveTo(x - half, y);
        // The box is a square of side 2 * half, so the top is a true half circle; since no new
        // contour is begun, a straight left side joins it to the foot. With half 14 and height 46
        // the curve starts 32 above y. The height must be at least half.
        path.ArcTo(new SKRect(x - half, y - height, x + half, y - height + 2 * half), 180, 180, false);
        path.LineTo(x + half, y);
        path.Close();
    });

    /// <summary>A narrow town house with a gable, from its lower left corner on.</summary>
    public void House(float x, float y, float width, int floors, SKColor wall, SKColor roof, SKColor glass)
    {
        const float storey = 74;
        glass = IsWinter ? Hex("FFD98A") : glass;
        // The eaves; the ridge lies another half width higher, which gives the roof a slope of 45
        // degrees. Three floors and a width of 100 put the eaves 238 above y and the ridge 288.
        var top = y - floors * storey - 16;
        var middle = x + width / 2;
        var tiles = Ramp.Of(roof);
        using var front = Paths.Poly(0, x, y, x, top, middle, top - width * .5f, x + width, top, x + width, y);
        // The chimney comes before the front, which then hides its foot behind the slope of the
        // roof.
        Board(x + width * .68f, top - width * .5f, 17, 50, tiles);
        Fill(front, wall.Light(.3f), wall.Shade(.16f), 60);
        Line(front, wall.Shade(.6f).Opacity(.6f), 1.4f);
        using var gable = Paths.Build(path =>
            path.AddPoly([new(x - 3, top + 4), new(middle, top - width * .5f), new(x + width + 3, top + 4)], false));
        // The shade under the eaves is the gable line moved down by 9, clipped to the front so
        // that it does not spill into the sky.
        Inside(front, () => At(0, 9, 0, 1, () => Line(gable, wall.Shade(.7f).Opacity(.35f), 14)));
        Line(gable, tiles[.2f], 14);
        // Narrower and 2 higher than the line before it, so a dark edge stays visible mainly
        // below.
        At(0, -2, 0, 1, () => Line(gable, tiles[.6f], 9));
        if (Snow is { } snow)
        {
            // The house does not go through Outlined, so it lays its own snow: a shaded layer
            // first, then a thinner white one 3 higher.
            At(0, -7, 0, 1, () => Line(gable, snow[.5f], 13));
            At(0, -10, 0, 1, () => Line(gable, snow[1], 10));
        }
        Oval(middle, top - width * .14f, 11, 11, Cream);
        Oval(middle, top - width * .14f, 7.5f, 7.5f, glass);
        // Starts at 1 because the shopfront takes the ground floor; a house of one floor has only
        // the round window in its gable. The lowest sill ends 87 above y, just clear of the
        // awning, whose top is at 82.
        for (var floor = 1; floor < floors; floor++)
        {
            foreach (var side in Paths.Sides)
                Window(middle + side * width * .23f, y - floor * storey - 22, roof, glass);
        }
        Shopfront(x, y, width, roof, glass);
    }

    /// <summary>A lit street lamp that stands on (x, y).</summary>
    public void Lamp(float x, float y, float height, SKColor iron)
    {
        var ramp = Ramp.Of(iron);
        var top = y - height;
        LightOnSnow(x, y + 6, 170);
        Shadow(x + 10, y, 26, 7);
        Outlined(new(x - 34, top - 76, x + 34, y + 10), () =>
        {
            Turned(Paths.Poly(3, x - 15, y + 3, x - 8, y - 14, x - 7, y - 48, x + 7, y - 48, x + 8, y - 14, x + 15, y + 3), ramp);
            // The post ends 44 above y, inside the base, and the collar drawn next hides the
            // joint. The height must therefore be more than 44.
            Turned(Paths.Rect(x - 4, top, 8, height - 44, 3), ramp);
            Turned(Paths.Rect(x - 10, y - 54, 20, 8, 4), ramp);
            using var lantern = Paths.Poly(3, x - 11, top, x - 19, top - 42, x + 19, top - 42, x + 11, top);
            Fill(lantern, new(x, top - 18), 28, White, Hex("FFEFB0"), Sun);
            Line(lantern, ramp[.3f], 3);
            Turned(Paths.Poly(4, x - 27, top - 40, x, top - 64, x + 27, top - 40), ramp);
            Oval(x, top - 64, 4.5f, 4.5f, ramp[.6f]);
        });
        // Stays outside Outlined, so the light gets neither an outline nor snow.
        Glow(x, top - 20, 64, Hex("FFF0B0"), .55f);
    }

    /// <summary>A clay pot that stands on (x, y), with a flowering bush in it.</summary>
    public void Pot(float x, float y, float radius, params SKColor[] blossoms)
    {
        var clay = new Ramp("B4604F", "E8946B", "FFD0A4");
        Shadow(x + radius * .3f, y + 2, radius, radius * .3f);
        Outlined(new(x - radius * 1.3f - 16, y - radius * 3 - 16, x + radius * 1.3f + 16, y + radius), () =>
        {
            Drum(x, y, radius * .6f, radius * 1.1f, clay, radius * .85f);
            // The rim reaches from .9 to 1.15 of the radius above y and so covers the top of the
            // body, which ends at 1.1.
            Drum(x, y - radius * .9f, radius * .95f, radius * .25f, clay);
            Crown(x, y - radius * 1.75f, radius * 1.15f, radius * .8f, Ramp.Summer, 8);
            // The count is cut to a whole number: a radius of 45 gives 31 places. At least one
            // colour is needed, even in winter, because OneOf picks before Blossom decides whether
            // to draw a berry.
            Scatter(x, y - radius * 1.85f, radius, radius * .65f, (int)(radius * .7f), (fx, fy) =>
                Blossom(fx, fy, Between(6, 8), OneOf(blossoms)));
        });
    }

    /// <summary>A park bench, 260 wide, that stands on (0, 0) and has a cushion on its right.</summary>
    public void Bench(Ramp paint, Ramp iron, SKColor cushion)
    {
        Shadow(10, -4, 138, 16);
        Outlined(new(-150, -160, 150, 12), () =>
        {
            foreach (var side in Paths.Sides)
                Board(side * 94 - 6, -146, 12, 128, iron, 5);
            for (var i = 0; i < 3; i++)
                Board(-116, -140 + i * 22, 232, 18, paint, 6);
            // Each board of the seat is 10 lower and 5 wider on both sides than the one behind it,
            // which gives depth; the last is thicker, as the front edge.
            for (var i = 0; i < 3; i++)
                Board(-114 - i * 5, -74 + i * 10, 228 + i * 10, i == 2 ? 16 : 10, paint.Behind(Cream, .12f), 4);
            foreach (var side in Paths.Sides)
            {
                using var arm = Paths.Curve(false, side * 108, -104, side * 126, -94, side * 130, -74, side * 120, -52);
                Board(side * 108 - 6, -40, 12, 42, iron, 4);
                Line(arm, iron[0], 10);
                Line(arm, iron[.7f], 7);
            }
            At(72, -80, 8, 1, () =>
            {
                Panel(-24, -24, 48, 44, 12, cushion, 1.2f);
                Flower(0, -2, 12, White, 6);
            });
        });
    }

    /// <summary>An open parasol, 292 wide and as high, that stands on (0, 0). In winter it is folded.</summary>
    public void Parasol(SKColor color)
    {
        if (IsWinter)
        {
            FoldedParasol(color);
            return;
        }
        // An odd number, so that both outer panels have the parasol's colour and not cream.
        const int panels = 7;
        using var dome = Paths.Build(path =>
        {
            path.MoveTo(-146, -206);
            path.QuadTo(-104, -272, 0, -292);
            path.QuadTo(104, -272, 146, -206);
            path.Close();
        });
        Turned(Paths.Rect(-4, -240, 8, 242, 3), Ramp.Timber);
        // The scalloped hem: one oval per panel, drawn before the dome so that only the lower part
        // shows.
        for (var i = 0; i < panels; i++)
            Oval(-146 + (i + .5f) * 292 / panels, -207, 146f / panels, 11, (i % 2 == 0 ? color : Cream).Shade(.14f));
        Inside(dome, () =>
        {
            for (var i = 0; i < panels; i++)
            {
                var (left, right) = (-146 + i * 292f / panels, -146 + (i + 1) * 292f / panels);
                var tone = i % 2 == 0 ? color : Cream;
                // Each panel narrows to 70 percent of its offset from the middle and then meets
                // the others at the tip. The corners overshoot the dome above and below, and the
                // clip gives them its curved edge.
                Fill(Paths.Poly(0, left, -200, right, -200, right * .7f, -262, 0, -296, left * .7f, -262), tone.Light(.25f),
                    tone.Shade(.16f));
            }
            Wash(-60, -262, 90, 30, White, .45f);
            Wash(120, -210, 80, 50, Hex("7A3F66"), .22f);
        });
        Shape(Paths.Oval(0, -295, 7, 7), Sun, 1);
    }

    private void FoldedParasol(SKColor color)
    {
        Turned(Paths.Rect(-4, -292, 8, 294, 3), Ramp.Timber);
        using var cloth = Paths.Mirror(0, -290, 9, -270, 21, -170, 25, -146, 14, -140, 0, -146);
        Fill(cloth, color.Light(.2f), color.Shade(.2f));
        Inside(cloth, () =>
        {
            Fill(Paths.Poly(0, -6, -290, 4, -290, 10, -130, -14, -130), Cream.Light(.3f), Cream.Shade(.1f));
            Fill(Paths.Poly(0, 12, -250, 30, -250, 30, -130, 19, -130), color.Shade(.35f));
        });
        Rect(-18, -188, 36, 7, 3, Cream.Shade(.2f));
        // Same place and size as the knob of the open parasol, so the height does not change with
        // the season.
        Shape(Paths.Oval(0, -295, 7, 7), Sun, 1);
    }

    /// <summary>A round floor cushion that lies on (x, y).</summary>
    public void Pouf(float x, float y, float radius, SKColor color) => At(x, y - radius * .2f, 0, 1, .52f, () =>
    {
        // Drawn as a circle seen from above; the .52 of the surrounding At flattens it. The eight
        // petals match the eight creases, one every 45 degrees.
        Shape(Paths.Petals(0, 0, radius, 8, .1f), color, 1.4f, 1.6f);
        for (var degrees = 0; degrees < 360; degrees += 45)
            Dab(0, -radius * .2f, degrees, radius * .55f, color.Shade(.5f).Opacity(.6f), .12f);
        Shape(Paths.Oval(0, -radius * .2f, radius * .13f, radius * .16f), Cream, 1);
    });

    /// <summary>A small round bird that stands on (0, 0) and looks to the left.</summary>
    public void Bird(SKColor color)
    {
        Stroke(Orange, 1.8f, -2, -6, -3, 0);
        Stroke(Orange, 1.8f, 4, -6, 4, 0);
        Shape(Paths.Poly(3, 8, -20, 30, -25, 27, -15, 10, -9), color.Shade(.25f));
        // Covers the upper ends of the legs and the root of the tail, so it has to follow them.
        Shape(Paths.Blob(-15, -26, -8, -35, 1, -29, 8, -22, 17, -15, 4, -4, -12, -10), color);
        Shape(Paths.Blob(-2, -19, 8, -20, 19, -15, 7, -9), color.Shade(.25f));
        Fill(Paths.Poly(1, -14, -29, -22, -25, -14, -23), Orange);
        Oval(-9, -27, 1.8f, 2, Night);
    }

    private void Window(float x, float y, SKColor shutter, SKColor glass)
    {
        Rect(x - 22, y - 38, 44, 36, 2, shutter.Light(.25f));
        Fill(Arch(x, y, 14, 46), Cream);
        // The glass shares the centre of its arch with the frame, 32 above y, which leaves an even
        // rim of 3.5 around the curve.
        Fill(Arch(x, y - 3, 10.5f, 39.5f), glass.Light(.5f), glass);
        Stroke(Cream, 2, x, y, x, y - 42);
        Stroke(Cream, 2, x - 11, y - 22, x + 11, y - 22);
        Scatter(x, y - 2, 18, 4, 12, (fx, fy) => Oval(fx, fy, 4, 3.6f, OneOf(Ramp.Summer[.5f], Ramp.Summer[.7f], Coral, White)));
        Board(x - 18, y + 1, 36, 8, Ramp.Timber, 2);
    }

    private void Shopfront(float x, float y, float width, SKColor awning, SKColor glass)
    {
        Rect(x + 10, y - 56, width * .5f, 42, 3, Cream);
        Fill(Paths.Rect(x + 14, y - 52, width * .5f - 8, 34, 2), glass, glass.Light(.6f));
        // Goods stand 15 apart. For a width of 120 they are at 24, 39 and 54; the limit of half
        // the width keeps the last one, 6 to each side, within the pane.
        for (var shelf = x + 24; shelf < x + width * .5f; shelf += 15)
            Oval(shelf, y - 24, 6, 5.5f, OneOf(Clay, Rose, Orange, Cream));
        Board(x + width * .66f, y - 56, width * .24f, 56, Ramp.Of(awning.Shade(.2f)));
        // The awning's shade falls on both window and door, so it follows them and precedes the
        // awning.
        Rect(x + 4, y - 58, width - 8, 12, 0, Night.Opacity(.18f));
        var stripe = (width - 4) / 7;
        for (var i = 0; i < 7; i++)
        {
            var color = i % 2 == 0 ? awning : Cream;
            Oval(x + 2 + (i + .5f) * stripe, y - 59, stripe / 2, 7, color.Shade(.08f));
            // The extra .4 overlaps the next stripe, so that no hairline shows between their
            // smoothed edges.
            Fill(Paths.Rect(x + 2 + i * stripe, y - 82, stripe + .4f, 23, 0), color.Shade(.2f), color.Light(.2f));
        }
    }
}
