/*
 * Paints a farm with a crate of carrots. Backdrop works from back to front, since what is painted
 * later covers what is there: sky, hills, barn, field, rows of greens and last the hanging sign.
 * Harvest, Crate and Snack are separate layers around their own (0, 0), so the caller places them
 * and settles their order. Root and Greens are pieces that several of these share, while Bunch
 * needs only a plain Pen and also serves as a ware in MarketPoster.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>A crate of carrots, each of which has been tasted.</summary>
public static class FarmPoster
{
    public static readonly SKColor Green = Hex("3E8F4F");

    private static readonly SKColor Carrot = Hex("FF9138");

    public static void Backdrop(PosterPen pen)
    {
        pen.Sky(Hex("5DB8F0"), Hex("9ADAF6"), Hex("FDF8E4"), Cream, Cream);
        pen.Landscape(130, PaintHills);
        pen.Beside(side => pen.Landscape(130, brush => PaintFields(brush, side)));
        pen.At(-400, 20, 0, 1.3f, () => Barn(pen));
        pen.Floor(130, Hex("B97C4F"), Hex("7F4E38"));
        // Furrows fan out towards the viewer: their spacing grows from 90 at the horizon to 300 at
        // 1230, and their width from 20 to 92. The rows of greens below rely on the same 90 and
        // 300.
        pen.Repeat(90, i =>
            pen.Flat(Paths.Poly(0, i * 90 - 10, 130, i * 90 + 10, 130, i * 300 + 46, 1230, i * 300 - 46, 1230), Choco.Opacity(.5f)));
        for (var row = 0; row < 7; row++)
        {
            // The square makes rows lie farther apart as they come nearer: row 0 gets .03 and
            // stands at 163, row 6 gets .89 and stands at about 1106. Counting upwards lets near
            // rows cover far ones.
            var depth = row * row / 42f + .03f;
            // At any depth the furrows are 90 + 210 * depth apart, so the half step puts each
            // plant midway between two of them.
            pen.Repeat(90 + 210 * depth, i =>
                pen.At((i + .5f) * (90 + 210 * depth), 130 + 1100 * depth, 0, .16f + depth * .4f, () => Greens(pen)));
        }
        pen.Shadow(0, 780, 520, 34, .5f);
        Sign(pen);
    }

    /// <summary>Stands behind the rabbit; (0, 0) is the middle of the crate's upper edge.</summary>
    public static void Harvest(PosterPen pen)
    {
        // A root is 500 long, so at .8 this one reaches from -250 to about 145 below the crate's
        // edge. The crate must be painted afterwards to hide the tips.
        pen.At(370, -250, 10, .8f, () => Root(pen));
        pen.At(-385, -150, -16, .66f, () => Root(pen));
        pen.At(-290, -110, -4, .56f, () => Root(pen));
    }

    public static void Crate(PosterPen pen)
    {
        for (var i = 0; i < 3; i++)
            pen.Block(0, i * 130, 940, 130, 12, Wood.Light(i % 2 * .15f));
        foreach (var side in Paths.Sides)
        {
            pen.Block(side * 440, -6, 76, 402, 10, Wood.Shade(.15f));
            for (var i = 0; i < 3; i++)
                pen.Dot(side * 440, 64 + i * 130, 8, Choco);
        }
        pen.Block(0, 96, 750, 240, 50, Cream);
        pen.Border(0, 112, 718, 208, 38, Green);
    }

    /// <summary>A short carrot with its greens down, whose tip the rabbit has eaten; (0, 0) is at the rabbit's mouth.</summary>
    public static void Snack(PosterPen pen)
    {
        // Greens grow upwards, so half a turn lets them hang. They come first because the carrot,
        // which ends at 208, has to cover their base at 196.
        pen.At(0, 196, 180, .62f, () => Greens(pen));
        using var whole = Paths.Mirror(0, -60, 34, -30, 56, 30, 78, 120, 66, 188, 0, 208);
        using var bite = Paths.Petals(-4, -36, 56, 8, .2f);
        // Op makes a new path, which Solid disposes; the two it was made from are disposed here.
        // The same bite, enlarged from 56 to 70, leaves a light rim of about 14 around the missing
        // part.
        pen.Solid(whole.Op(bite, SKPathOp.Difference), Carrot, () =>
        {
            pen.Flat(Paths.Petals(-4, -36, 70, 8, .2f), Sun.Light(.2f));
            foreach (var (y, side) in new[] { (64f, 1), (150, -1), (170, 1) })
                pen.Stroke(Carrot.Shade(.35f), 7, side * 80, y, side * 44, y + 8, side * 22, y + 7);
        });
    }

    /// <summary>Three carrots, as large as an icon.</summary>
    public static void Bunch(Pen pen)
    {
        // The upright carrot comes last and so lies on top of the two that lean; the leaves below
        // follow the same order.
        foreach (var turn in (float[])[-34, 34, 0])
        {
            pen.At(0, -10, turn, 1, () =>
            {
                foreach (var x in (float[])[-8, 8, 0])
                    pen.Shape(Paths.Blob(0, 0, x - 5, -22, x, -34, x + 5, -22), Leaf, 2.5f);
                pen.Shape(Paths.Mirror(0, -4, 12, 0, 10, 22, 0, 50), Carrot, 3);
                pen.Stroke(Carrot.Shade(.3f), 2.5f, -8, 12, 0, 14);
            });
        }
    }

    public static void Crumb(PosterPen pen) => pen.Solid(Paths.Poly(5, -10, -6, 6, -10, 11, 5, -4, 10), Carrot.Light(.2f));

    private static void PaintHills(Brush brush)
    {
        // Haze is mixed into the far lawn and the woods but not into the near lawn, which makes
        // the hills recede.
        var haze = Hex("F4F6DC");
        brush.Cloud(282, -402, 200, 0);
        brush.Treeline(-168, Ramp.Summer, haze);
        brush.Lawn(-186, Ramp.Lawn.Behind(haze, .25f), slope: -16);
        brush.Woods(20, Ramp.Summer.Behind(haze, .25f), 40, -112, 180, -104, 430, -126);
        brush.Lawn(-104, Ramp.Lawn, slope: 14);
        brush.Tree(322, -50, 310, Ramp.Spring, Ramp.Bark);
        // Has to follow the tree, so that the red dots lie on its crown.
        brush.Scatter(322, -222, 84, 70, 16, (x, y) => brush.Oval(x, y, 7, 7, Red));
        brush.Bush(-166, -66, 46, Ramp.Summer, White);
    }

    private static void PaintFields(Brush brush, int side)
    {
        brush.Cloud(side * 690, -330, 230, 3);
        brush.Cloud(side * 1130, -430, 190, 1);
        brush.Tree(side * 560, -60, 230, Ramp.Summer, Ramp.Bark);
        brush.Tree(side * 1010, -44, 340, side < 0 ? Ramp.Spring : Ramp.Blossom, Ramp.Bark);
        brush.Tree(side * 1440, -50, 280, Ramp.Summer, Ramp.Bark);
        // Starts beyond the 400 that a narrow sheet shows and ends near the edge of a wide one.
        // Rails are 56 long at steps of 46, so they overlap by 10 and leave no gaps.
        for (var x = 620; x < 1700; x += 46)
        {
            brush.Board(side * x - 5, -52, 10, 48, Ramp.Sandstone);
            brush.Board(side * x - 28, -40, 56, 7, Ramp.Sandstone);
            brush.Board(side * x - 28, -22, 56, 7, Ramp.Sandstone);
        }
        brush.Bush(side * 820, -8, 40, Ramp.Summer, White, Sun);
        brush.Bush(side * 1220, -6, 34, Ramp.Summer, Pink);
    }

    private static void Root(PosterPen pen)
    {
        pen.At(0, -10, 0, 1, () => Greens(pen));
        using var whole = Paths.Mirror(0, -24, 70, -10, 96, 60, 78, 240, 30, 460, 0, 500);
        using var bite = Paths.Petals(96, 110, 84, 8, .24f);
        pen.Solid(whole.Op(bite, SKPathOp.Difference), Carrot, () =>
        {
            pen.Flat(Paths.Petals(96, 110, 102, 8, .2f), Sun.Light(.2f));
            // Six creases, from 50 to 380, on the side away from the bite. They start at -100,
            // outside the widest point of 96, so that they run in from the edge.
            for (var y = 50; y < 420; y += 66)
                pen.Stroke(Carrot.Shade(.35f), 7, -100, y, -60, y + 10, -26, y + 10);
        });
    }

    private static void Greens(PosterPen pen)
    {
        foreach (var turn in (float[])[-32, 32, 0])
            pen.At(0, 0, turn, 1, () => pen.Solid(Paths.Fluffy(Paths.Mirror(0, -160, 30, -120, 24, -60, 6, 0, 0, 2), 44, .3f), Leaf));
    }

    private static void Barn(PosterPen pen)
    {
        pen.Shadow(10, 0, 110, 12);
        pen.Solid(Paths.Poly(4, -90, 0, -90, -110, -56, -170, 0, -200, 56, -170, 90, -110, 90, 0), Red, () =>
        {
            for (var x = -80; x < 90; x += 20)
                pen.Bar(x, -200, 2, 200, 0, Red.Line().Opacity(.4f));
        });
        // The path stays open, as a roof has no lower edge. Stroking it at 24 and then at 14
        // leaves a dark outline of 5 on both sides.
        using var roof = Paths.Build(path => path.AddPoly([new(-98, -104), new(-58, -172), new(0, -202), new(58, -172), new(98, -104)], false));
        pen.Line(roof, Red.Line(), 24);
        pen.Line(roof, Cream, 14);
        pen.Panel(-42, -84, 84, 84, 3, Cream, 4);
        pen.Panel(-32, -74, 64, 74, 2, Red.Shade(.3f));
        foreach (var side in Paths.Sides)
            pen.Stroke(Cream, 7, side * 32, -74, side * -32, -6);
        pen.Shape(Paths.Oval(0, -134, 17, 17), Sun, 4);
    }

    private static void Sign(PosterPen pen)
    {
        // The ropes start above the sheet's top at -1222 and end behind the board, so neither end
        // shows.
        foreach (var side in Paths.Sides)
            pen.Tube(Sand, 10, side * 330, -1240, side * 330, -880);
        pen.Block(0, -905, 880, 220, 26, Wood);
        pen.Block(0, -881, 828, 172, 16, Green);
        foreach (var side in Paths.Sides)
            pen.At(side * 432, -836, side * 10, .36f, () => Root(pen));
    }
}
