/*
 * Builds winter seats as static Item values from boards, boxes, cushions and cloth. Board takes
 * the near face's y and a depth running back from it, so a flat outline becomes a chair back, a
 * sleigh side or a whole house. Chair and Sleigh split their parts: the far ones go into the base
 * drawing and the near arm, runner and side into Front, which puts the guest between them. Runner,
 * Arm, Icing and CandyCane draw the smaller parts.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Seats for the cold season.</summary>
public static class Winter
{
    /// <summary>
    /// The chair's back and both arms take this colour and the seat box a shade of it, but the
    /// cushion has a green of its own that must be changed separately.
    /// </summary>
    private static readonly SKColor ChairGreen = Hex("4FB07A");

    /// <summary>A wing chair with a bow, on legs of candy.</summary>
    public static readonly Item Chair = new(2, 2, iso =>
    {
        // Three legs are enough, since the one at the far corner would be hidden. A red band from
        // .1 to .16 goes over the white leg.
        foreach (var (x, y) in new[] { (.3f, 1.7f), (1.7f, 1.7f), (1.7f, .3f) })
        {
            iso.Bar((x, y, 0), (x, y, .3f), .15f, White);
            iso.Bar((x, y, .1f), (x, y, .16f), .15f, Red);
        }
        // The outline is centred on x = 1 and rises from the board's foot at .25, with negative y
        // going up. Its 92 units to either side reach from .08 to 1.92, the outer edges of the two
        // arms.
        iso.Board(1, .55f, .25f, .4f, Paths.Poly(32, -90, 0, -92, -150, -48, -186, 48, -186, 92, -150, 90, 0), ChairGreen);
        iso.At((1, .6f, 1.75f), () => Icons.Bow(iso, Red, 2), turn: 14, scale: .72f);
        Arm(iso, .08f);
        iso.Box(.3f, .5f, 1.4f, 1.35f, .25f, .3f, ChairGreen.Shade(.1f), round: .1f);
        iso.Cushion(.35f, .55f, 1.3f, 1.35f, .52f, .28f, Hex("8AD6A4"));
    })
    {
        // The near arm is drawn here to cover the guest's side. Its far twin at .08 belongs to the
        // base.
        Front = iso => Arm(iso, 1.5f),
        Seats = [Seat.Soft((1.05f, 1.35f, .8f))],
    };

    /// <summary>A sweet as large as a guest, under fresh snow.</summary>
    public static readonly Item BonBon = new(3, 3, iso =>
    {
        iso.Plate(0, 0, 0, .2f, Paths.Petals(150, 150, 145, 8, .12f), White);
        iso.At((1.5f, 1.5f, .95f), () =>
        {
            var wrap = Hex("8FD3F5");
            foreach (var s in Paths.Sides)
            {
                // The factor s mirrors the wrapper's end to the other side. Both ends start at 40,
                // inside the sweet's radius of 55, so the sweet drawn afterwards hides where they
                // join.
                iso.Shape(
                    Paths.Poly(6, 40 * s, 0, 92 * s, -30, 84 * s, -10, 96 * s, 2, 84 * s, 12, 92 * s, 32), wrap, 1.2f);
                iso.Stroke(White, 3, 52 * s, 0, 80 * s, -14);
                iso.Stroke(White, 3, 52 * s, 2, 80 * s, 16);
            }
            using var sweet = Paths.Oval(0, 0, 55, 43);
            iso.Shape(sweet, wrap, 1.2f);
            // The stripes and the snow reach beyond the oval on purpose: the clip trims them to
            // the sweet's edge, so their outer points need no care.
            iso.Inside(sweet, () =>
            {
                for (var x = -60; x < 70; x += 30)
                    iso.Stroke(White, 11, x, 50, x + 12, 10, x + 6, -50);
                using var snow = Paths.Blob(
                    -62, -60, -58, -8, -42, -16, -30, -2, -12, -14, 4, 0, 20, -14, 36, -4, 46, -16, 60, -8, 62, -60);
                iso.Shape(snow, White);
            });
        });
        iso.Cast(Foot.Circle(1.5f, 1.5f, .9f).At(.6f));
        foreach (var (x, y, color) in new[] { (.6f, 2.15f, Coral), (.98f, 2.5f, Sun), (2.45f, 1.05f, Mint), (2.6f, 1.5f, Pink) })
        {
            iso.Ball(x, y, .32f, .2f, color);
            iso.At((x, y, .32f), () => iso.Fill(Paths.Blob(-10, -3, -5, -12, 5, -12, 10, -4, 4, -6, -2, -3), White));
        }
    })
    { Seats = [new((1.62f, 1.62f, 1.78f))] };

    /// <summary>Two sit on green velvet behind the gilded side; the presents travel behind them.</summary>
    public static readonly Item Sleigh = new(6, 3, iso =>
    {
        var velvet = Hex("6CBF8C");
        // The far runner and the far side come first, then the floor, seats and presents that
        // stand before them.
        Runner(iso, .75f);
        iso.Board(0, .65f, 0, .12f, SleighSide, Red.Shade(.15f));
        iso.Cloth(
            (.62f, .65f, 1.42f), (.62f, 2.35f, 1.42f), (1.5f, 2.35f, .45f), (1.5f, .65f, .45f), .12f, 1, 0, Red);
        // The floor's top at .6 lies above the cushions' underside at .55, so no gap shows. The
        // cushions end at .85, the height of both seats.
        iso.Box(1.4f, .65f, 3.7f, 1.65f, .35f, .25f, Hex("B9485A"), round: .05f);
        iso.Prism(Foot.Rect(4.5f, .6f, .5f, 1.75f, .2f), .5f, 1.5f, velvet, soft: .25f);
        iso.Cushion(1.65f, .7f, 1.4f, 1.5f, .55f, .3f, velvet.Light(.2f));
        iso.Cushion(3.08f, .7f, 1.4f, 1.5f, .55f, .3f, velvet.Light(.2f));
        Gifts.Box(iso, 5.02f, .8f, .7f, .72f, .75f, Sky, White);
        Gifts.Box(iso, 5.02f, 1.6f, .7f, .6f, .5f, Sun, Red);
    })
    {
        Front = iso =>
        {
            Runner(iso, 2.45f);
            iso.Board(0, 2.45f, 0, .14f, SleighSide, Red);
            // The gold trim lies at y = 2.47 and the stars at 2.48, a little before the side at
            // 2.45. This order and these small steps keep them on its surface.
            iso.Board(
                0, 2.47f, 0, .02f,
                Paths.Ribbon(9, 62, -136, 92, -94, 160, -74, 260, -70, 376, -84, 464, -136, 538, -186), Sun);
            foreach (var x in new[] { 1.7f, 2.9f, 4.1f })
                iso.Board(x, 2.48f, .55f, .01f, Paths.Star(17, .5f), Sun);
        },
        Seats = [Seat.Soft((2.1f, 1.6f, .85f)), Seat.Soft((4, 1.55f, .85f))],
    };

    public static readonly Item CookieHouse = new(4, 4, iso =>
    {
        var dough = Hex("D8935A");
        iso.Plate(0, 0, 0, .12f, Paths.Fluffy(Paths.Rect(16, 16, 368, 368, 90), 60, .2f), White);
        // One gable outline with a depth of 2.2 forms the whole house, from y = 2.6 back to .4.
        // The walls end at .1 + 1.7 = 1.8 and the ridge at 3.4.
        iso.Board(.4f, 2.6f, .1f, 2.2f, Paths.Poly(3, 0, 0, 0, -170, 150, -330, 300, -170, 300, 0), dough);
        // Just the right slope is drawn, as the left one faces away. It runs from the ridge down
        // to 1.62 and reaches past both gables in y.
        iso.Cloth(
            (1.9f, .25f, 3.62f), (1.9f, 2.8f, 3.62f), (3.65f, 2.8f, 1.62f), (3.65f, .25f, 1.62f), -.04f, 5, .2f,
            Hex("F7A1B4"), White);
        // The two icing strips meet at (150, -338), above the gable's tip, and come after the roof
        // so that they cover its front edge.
        iso.Board(.4f, 2.75f, .1f, .14f, Paths.Ribbon(24, -18, -158, 60, -242, 150, -338), White);
        iso.Board(.4f, 2.75f, .1f, .14f, Paths.Ribbon(24, 150, -338, 240, -242, 318, -158), White);
        // Five sweets sit along the ridge at x = 1.9, from y = .45 to .45 + 4 * .52 = 2.53.
        foreach (var (i, color) in new[] { Coral, Sun, Mint, Lilac, Sky }.Index())
            iso.Ball(1.9f, .45f + i * .52f, 3.74f, .16f, color);
        // Placed .02 before the front wall. The drawing starts at height 1.9, so y = 180 in Icing
        // is the foot of the wall at .1.
        iso.OnLeft(.4f, 2.62f, 1.9f, 3, () => Icing(iso));
        iso.OnRight(3.4f, 2.6f, 1.7f, 2.2f, () =>
        {
            iso.Rect(70, 44, 74, 74, 14, White);
            iso.Rect(80, 54, 54, 54, 8, Hex("FFE28A"));
            iso.Stroke(White, 7, 107, 52, 107, 110);
            iso.Stroke(White, 7, 78, 81, 136, 81);
        });
        // The cookie lies on the snow from .12 to .22, and the seat uses its upper face.
        iso.Drum(2.2f, 3.25f, .72f, .12f, .1f, Hex("E7AE6F"));
        foreach (var (x, y) in new[] { (1.9f, 3), (2.5f, 3.1f), (2.1f, 3.6f), (2.6f, 3.45f) })
            iso.Drum(x, y, .07f, .22f, .03f, Choco);
        CandyCane(iso, .6f, 3.2f);
        CandyCane(iso, 3.5f, 3.2f);
    })
    { Seats = [new((2.3f, 3.35f, .22f))] };

    /// <summary>
    /// Builds a new path at each read, so the far and the near side do not share one. The points
    /// use 100 units per grid unit, in the same frame as the gold trim and the runner, so a new
    /// outline means adjusting those two as well.
    /// </summary>
    private static SKPath SleighSide => Paths.Blob(
        36, -124, 50, -148, 76, -144, 98, -104, 160, -86, 260, -82, 374, -96, 456, -148, 524, -204, 560, -204, 574, -172,
        556, -98, 518, -46, 430, -28, 200, -28, 108, -40, 60, -74);

    private static void Runner(Iso iso, float y)
    {
        iso.Board(0, y, 0, .1f, Paths.Ribbon(11, 566, -22, 540, -6, 300, -6, 90, -8, 22, -40, 8, -84, 30, -104), Sun);
        // The struts stand at y - .05, the middle of the runner's depth of .1, and rise to .4 to
        // meet the sleigh's body.
        foreach (var x in new[] { 1.5f, 4.5f })
            iso.Bar((x, y - .05f, .05f), (x, y - .05f, .4f), .1f, Sun);
    }

    private static void Arm(Iso iso, float x)
    {
        iso.Prism(Foot.Rect(x, .4f, .42f, 1.45f, .18f), .25f, .75f, ChairGreen, taper: .97f, soft: .25f);
        // The white pad starts at .98, just inside the arm that ends at 1, and is wider by .04 on
        // both sides (.42 + .08 = .5).
        iso.Prism(Foot.Rect(x - .04f, .38f, .5f, 1.5f, .22f), .98f, .17f, White, taper: .94f, soft: .2f);
    }

    /// <summary>The front of the house: its door, its sweets and the heart under its roof.</summary>
    private static void Icing(Pen pen)
    {
        // The white shape is 12 units larger than the door at the sides and top, and what stays
        // visible becomes its frame. Both are centred on 150, the middle of the wall.
        pen.Fill(Paths.Poly(40, 96, 180, 96, 66, 204, 66, 204, 180), White);
        pen.Fill(Paths.Poly(34, 108, 180, 108, 80, 192, 80, 192, 180), Hex("9C5B45"));
        pen.Oval(176, 132, 7, 7, Sun);
        pen.At(150, 14, 0, .5f, () => Motifs.Heart(pen, Coral));
        foreach (var (i, color) in new[] { Red, Leaf, Sun, Sky }.Index())
            pen.Oval(i < 2 ? 40 : 260, 70 + i % 2 * 56, 17, 17, color);
    }

    private static void CandyCane(Iso iso, float x, float y) => iso.At((x, y, .1f), () =>
    {
        using var cane = Paths.Curve(false, 0, 0, 0, -34, 4, -46, 14, -48, 21, -40, 20, -34);
        // A dark line of 11.4 under a white one of 9 leaves an outline of 1.2 on either side. The
        // red dashes are then laid over the white at the same width.
        iso.Line(cane, Red.Line(), 11.4f);
        iso.Line(cane, White, 9);
        using var stripes = iso.Paint(Red, 9);
        // Flat ends keep the dashes at 6 with gaps of 7. Round or square caps would add 4.5 at
        // both ends and close the gaps.
        stripes.StrokeCap = SKStrokeCap.Butt;
        stripes.PathEffect = SKPathEffect.CreateDash([6, 7], 0);
        iso.Canvas.DrawPath(cane, stripes);
    });
}
