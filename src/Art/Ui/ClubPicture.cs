/*
 * Keeps the look of a club and paints two pictures from it: a member's card and a scene with
 * gifts. Draw scales and clips the scene, paints sky, decoration and woods, and hands over to
 * Lawn, which lays the metal rim and the grass and puts the gifts on them. The static instances
 * differ in their colours, emblem and decoration, while the layout is shared. Inside the scene,
 * (0, 0) is the middle of the lower edge, and heights are negative.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>A club of the shop: its card, and its welcome gifts on a lawn with a rim of the club's metal.</summary>
public sealed record ClubPicture(SKColor Metal, SKColor[] Sky, Ramp Trees, Action<Pen> Emblem, Action<Brush> Decorate)
{
    /// <summary>The least that is seen of the scene.</summary>
    private const float LeastWidth = 340;
    private const float LeastHeight = 300;

    /// <summary>Half the width from which on the lawn would look empty with a single gift. It is seen closer then, between bushes.</summary>
    private const float RoomForBushes = 270;

    /// <summary>Of the gifts, as a multiple of that in the park: here, they are seen smaller.</summary>
    private const float Outline = 1.3f;

    public static readonly ClubPicture Silver = new(
        Hex("B7C5D8"),
        [Hex("93C0F0"), Hex("C6E0F8"), Hex("F6F6F0")],
        Ramp.Summer.Behind(Hex("DCE9F0"), .6f),
        pen => Icons.Paw(pen, Coral),
        brush => brush.Glints(0, -190, 170, 70, 4, 9));

    public static readonly ClubPicture Gold = new(
        Hex("F7B733"),
        [Hex("FFB648"), Hex("FFD878"), Hex("FFF3C4")],
        Ramp.Amber.Behind(Hex("FFE49A"), .35f),
        Icons.Crown,
        brush =>
        {
            // Reaches from -380 to 380 in units of the scene; the clip in Draw cuts off what a
            // narrower frame has no room for.
            brush.Bunting(24, -380, -232, -250, -258, -130, -232, 0, -250, 130, -232, 250, -258, 380, -232);
            brush.Glints(0, -170, 190, 90, 8, 12);
        });

    public static readonly ClubPicture Diamond = new(
        Hex("5CC4F2"),
        [Hex("5B58B8"), Hex("8E7FE0"), Hex("F0B8E4")],
        Ramp.Violet.Behind(Hex("C49BEA"), .3f),
        Gem,
        brush => brush.FairyLights(26, -380, -246, -250, -274, -120, -246, 0, -262, 120, -246, 250, -274, 380, -246));

    /// <summary>Where the gifts stand, the first one in front. X is a share of half the lawn's width.</summary>
    private static readonly (float X, float Y, float Size)[][] Places =
    [
        [(-.13f, -82, .78f)],
        [(.22f, -82, .8f), (-.47f, -112, .68f)],
        [(-.18f, -70, .74f), (.34f, -118, .7f), (-.55f, -128, .62f)],
    ];

    /// <summary>
    /// Takes the place of the first row of Places when bushes are drawn, with the gift a little
    /// larger: .86 instead of .78.
    /// </summary>
    private static readonly (float X, float Y, float Size)[] PlaceBetweenBushes = [(-.13f, -84, .86f)];

    /// <summary>Where flowers grow beside so many gifts: the middle and half the width, as shares of half the lawn's width.</summary>
    private static readonly (float X, float Reach)[] FlowerPatches = [(-.58f, .13f), (-.35f, .3f), (.43f, .13f)];

    /// <summary>
    /// Needs one to three gifts, since their number is the index into Places and FlowerPatches. The
    /// first gift is the one in front.
    /// </summary>
    public void Draw(Pen pen, SKRect box, IReadOnlyList<Item> gifts, Ramp? snow = null)
    {
        var brush = new Brush(pen.Canvas) { Snow = snow };
        // The smaller ratio wins, so that the least width and height both stay in sight, and the
        // other direction shows more of the scene. A box of 680 x 300 gives a scale of 1 and a
        // half width of 340; one of 340 x 600 also gives 1, but a height of 600.
        var scale = MathF.Min(box.Height / LeastHeight, box.Width / LeastWidth);
        var (half, height) = (box.Width / scale / 2, box.Height / scale);
        using var frame = Paths.CardFrame(box);
        brush.Inside(frame, () => brush.At(box.MidX, box.Bottom, 0, scale, () =>
        {
            brush.Blend(Paths.Rect(-half, -height, half * 2, height, 0), isAcross: false, Sky);
            // Twelve rays, from 15 to 345 degrees. Each is a wedge of length 1 that is enlarged to
            // a length of 400 and a width of 80 at its far end.
            for (var turn = 15; turn < 360; turn += 30)
                brush.At(0, -120, turn, 400, () => brush.Fill(Paths.Poly(0, 0, 0, -.1f, -1, .1f, -1), White.Opacity(.2f)));
            brush.Glow(0, -130, 190, White, .75f);
            Decorate(brush);
            foreach (var side in Paths.Sides)
                Woods(brush, side, half);
            var ground = brush.Snow ?? Trees;
            brush.Blend(Paths.Rect(-half, -112, half * 2, 112, 0), isAcross: false, ground[.9f], ground[.5f]);
            // With bushes, the whole lawn moves down by 18. At a half width of 340, a single gift
            // gets them, but two gifts don't.
            var hasBushes = gifts.Count == 1 && half > RoomForBushes;
            brush.At(0, hasBushes ? 18 : 0, 0, 1, () => Lawn(brush, half - 9, gifts, hasBushes));
        }));
        // Drawn after the clip has ended, which would otherwise cut away the outer half of the
        // line. It is outside the scene's scale, too, so its width is the same in every box.
        brush.Line(frame, Metal.Shade(.45f).Opacity(.7f), 2.5f);
    }

    /// <summary>A member's card, 100 wide around (0, 0).</summary>
    public void Card(Pen pen) => pen.At(0, 0, -7, .9f, () =>
    {
        // The card is 108 wide here, and the scale of .9 around it brings that to about 97 before
        // the slight turn.
        using var card = Paths.Rect(-54, -35, 108, 70, 10);
        pen.At(0, 5, 0, 1, () => pen.Soft(card, Ink.Opacity(.35f), 3));
        pen.Shape(card, Metal, 3);
        pen.Inside(card, () =>
        {
            pen.Fill(Paths.Poly(1, 6, -36, 26, -36, 0, 36, -20, 36), White.Opacity(.4f));
            pen.Fill(Paths.Poly(1, 31, -36, 37, -36, 11, 36, 5, 36), White.Opacity(.35f));
        });
        pen.Line(Paths.Rect(-48, -29, 96, 58, 6), White.Opacity(.85f), 1.8f);
        pen.Shape(Paths.Petals(-20, 0, 25, 12, .1f), Metal.Shade(.3f), 1.5f);
        pen.Shape(Paths.Oval(-20, 0, 20, 20), White, 1.2f);
        pen.At(-20, 0, 0, .32f, () => Emblem(pen));
        pen.Rect(14, -8, 28, 6, 3, Metal.Shade(.5f));
        pen.Rect(14, 5, 20, 5, 2.5f, Metal.Shade(.35f));
    });

    private static void Gem(Pen pen)
    {
        pen.Shape(Paths.Poly(3, -26, -32, 26, -32, 46, -8, 0, 42, -46, -8), Water, 5);
        pen.Fill(Paths.Poly(0, -20, -8, 20, -8, 0, 36), White.Opacity(.45f));
        pen.Fill(Paths.Poly(0, -40, -9, -22, -27, -16, -9), White.Opacity(.6f));
        pen.Fill(Paths.Poly(0, -14, -10, 0, -28, 14, -10), White.Opacity(.75f));
    }

    /// <summary>
    /// Measured from the edge of the scene, so the trees stay at the sides however wide the box is.
    /// In winter, firs replace the round crowns, tinted with the second colour of the sky.
    /// </summary>
    private void Woods(Brush brush, int side, float half)
    {
        if (brush.IsWinter)
        {
            var firs = Ramp.Fir.Behind(Sky[1], .35f);
            brush.Fir(side * (half - 62), -106, 92, firs);
            brush.Fir(side * (half - 18), -104, 138, firs);
        }
        else
        {
            brush.Crown(side * (half - 66), -116, 52, 30, Trees, 9);
            brush.Crown(side * (half - 14), -122, 50, 46, Trees, 9);
        }
    }

    private void Lawn(Brush brush, float half, IReadOnlyList<Item> gifts, bool hasBushes)
    {
        // From here on, each layer covers part of the one before: shadow, rim, upper face, grass,
        // plants, gifts. The caller passes a half width that is 9 smaller than the scene's, so the
        // shadow, 6 wider than the lawn, still ends inside the frame.
        brush.Shadow(0, -34, half + 6, 40, .4f);
        using var rim = Paths.Oval(0, -62, half, 56);
        brush.Blend(rim, isAcross: true, Metal.Shade(.3f), Metal.Light(.9f), Metal, Metal.Shade(.25f), Metal.Light(.6f), Metal.Shade(.4f));
        brush.Line(rim, Metal.Line(), 2);
        using var top = Paths.Oval(0, -78, half, 58);
        brush.Shape(top, Metal.Light(.5f), 1.6f, .5f);
        // Narrower than the metal face by 12 on either side, which leaves a ring of metal around
        // the grass.
        using var lawn = Paths.Oval(0, -79, half - 12, 51);
        var grass = brush.Snow ?? Ramp.Lawn;
        brush.Fill(lawn, grass[.95f], grass[.5f]);
        brush.Line(lawn, grass[0].Opacity(.6f), 1.5f);
        // For two gifts, the patch has its middle at -.35 and a reach of .3, so it covers -.65 to
        // -.05 of the half width, between the two places.
        var (middle, reach) = FlowerPatches[gifts.Count - 1];
        brush.Flowers(middle * half, -46, reach * half, 9, 6, 5, White, Pink, Sun);
        if (hasBushes)
            Bushes(brush, half);
        var places = hasBushes ? PlaceBetweenBushes : Places[gifts.Count - 1];
        // Runs backwards because the places are listed from the front: the first gift is drawn
        // last and covers those behind it.
        for (var i = gifts.Count - 1; i >= 0; i--)
            Put(brush, gifts[i], places[i].X * half, places[i].Y, places[i].Size, lawn);
    }

    private static void Bushes(Brush brush, float half)
    {
        // X is a share of the half width, while y and radius are fixed. Painted before the gift,
        // so that the gift stays in front where they overlap.
        foreach (var (x, y, radius) in new[] { (-.7f, -92, 46), (-.47f, -108, 34), (.43f, -112, 36), (.66f, -98, 46) })
            brush.Bush(x * half, y, radius, Ramp.Spring, White, Pink);
    }

    /// <summary>Its shadow ends at the edge of the lawn.</summary>
    private static void Put(Brush brush, Item gift, float x, float y, float size, SKPath lawn)
    {
        // The middle of the gift's footprint, not its corner, has to land on (x, y); so its scaled
        // offset is subtracted below.
        var middle = Grid.Point(gift.Width / 2f, gift.Depth / 2f);
        // Divided by the size because the drawing is scaled by it afterwards: at .78, an outline
        // of about 1.67 shrinks back to 1.3, so gifts of different sizes get equal outlines.
        using var recording = new Recording(gift, Outline / size);
        var (left, top) = (x - middle.X * size, y - middle.Y * size);
        // Only the shadow is clipped to the lawn; the body may rise above its edge.
        brush.Inside(lawn, () => brush.At(left, top, 0, size, () => recording.DrawShadow(brush.Canvas)));
        brush.At(left, top, 0, size, () => recording.DrawBody(brush.Canvas));
    }
}
