/*
 * Paints four named goods in a yard, as a land that fills a card and as the goods that stand in
 * it. Scenes pairs the two painters under one name, and both layers go through Draw, which works
 * out scale, origin and Frame from the box alone. The same box therefore lines the layers up, and
 * the land has to come first because it fills the card. Painters use scene units, with y growing
 * downwards, and find the edges of the picture through Brush.Frame. Whatever is painted later
 * covers what is already there.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>The most precious fences and tiles as they look in a yard: in spring, or in winter if they are made for Christmas.</summary>
public static class YardScenes
{
    private const float Horizon = -350;

    /// <summary>The goods with what stands around them, which every picture shows.</summary>
    private static readonly SKRect Core = new(-274, -450, 274, -30);

    private static readonly SKColor Lamplight = Hex("FFDFA6");

    /// <summary>
    /// Each goods painter repeats its key as a literal to fetch the fence or the tile, so a renamed
    /// key has to change in both places.
    /// </summary>
    private static readonly Dictionary<string, Scene> Scenes = new()
    {
        ["CherryBlossomBush"] = new(Orchard, BlossomHedge),
        ["CherryBlossom4"] = new(Garden, PetalCarpet),
        ["GingerBreadMan"] = new(Clearing, GingerbreadMen),
        ["Cookie"] = new(Dusk, CookieFloor),
    };

    /// <summary>
    /// Ask this before DrawLand or DrawGoods, whose lookup throws for a name without a scene.
    /// </summary>
    public static bool Has(string name) => Scenes.ContainsKey(name);

    /// <summary>What is behind the goods; it fills the frame.</summary>
    public static void DrawLand(Pen pen, SKRect box, string name)
    {
        using var frame = Paths.CardFrame(box);
        // The land is clipped to the card because it reaches past the edge. The line comes
        // afterwards, so that the land can't cover its inner half.
        pen.Inside(frame, () => Draw(pen, box, Scenes[name].Land));
        pen.Line(frame, Ink.Opacity(.25f), 2.5f);
    }

    /// <summary>The goods and what stands around them.</summary>
    public static void DrawGoods(Pen pen, SKRect box, string name) => Draw(pen, box, Scenes[name].Goods);

    /// <summary>For a small picture of other goods made for Christmas.</summary>
    public static void DrawSnowfall(Pen pen, SKRect box) => DrawAir(pen, box, static brush => Snowfall(brush, 40, size: 2.2f));

    /// <summary>For a small picture of other goods made for spring.</summary>
    public static void DrawPetals(Pen pen, SKRect box) => DrawAir(pen, box, static brush =>
        brush.Scatter(0, brush.Frame.MidY, brush.Frame.Width / 2, brush.Frame.Height / 2, 26, (x, y) => Petal(brush, x, y, size: 2)));

    /// <summary>
    /// Lays a pale wash first, so that the flakes or petals stay bright on top of it, and clips
    /// both to the card.
    /// </summary>
    private static void DrawAir(Pen pen, SKRect box, Action<Brush> draw)
    {
        using var frame = Paths.CardFrame(box);
        pen.Inside(frame, () => Draw(pen, box, brush =>
        {
            brush.Wash(0, -150, 260, 170, White, .6f);
            draw(brush);
        }));
    }

    /// <summary>The goods fit into every picture: a narrow one shows more above and below them, a wide one beside them.</summary>
    private static void Draw(Pen pen, SKRect box, Action<Brush> draw)
    {
        const float moreGround = .28f;
        // The smaller ratio keeps all of Core in the box and leaves the spare room to the other
        // direction. A box of 548 by 840 gives scale 1 and height 840, so bottom is -30 + 420 *
        // .28 = 87.6 and the top is -752.4: 117.6 more below the goods and 302.4 more above. The
        // box needs a width and a height above zero, as both are divided by the scale.
        var scale = MathF.Min(box.Width / Core.Width, box.Height / Core.Height);
        var (width, height) = (box.Width / scale, box.Height / scale);
        var bottom = Core.Bottom + (height - Core.Height) * moreGround;
        // Scene x = 0 lands in the middle of the box and y = bottom on its lower edge. Frame is
        // the visible part in scene units, 4 larger on each side so that what fills it runs past
        // the edge. It is even around x = 0, which is why painters may use -Frame.Right for the
        // left edge.
        pen.At(box.MidX, box.Bottom - bottom * scale, 0, scale, () =>
            draw(new(pen.Canvas) { Frame = SKRect.Inflate(SKRect.Create(-width / 2, bottom - height, width, height), 4, 4) }));
    }

    private static void BlossomHedge(Brush brush)
    {
        DrawCorner(brush, "CherryBlossomBush", -300, 2.05f);
        new CastMember("Snow", Pose.Curl, Facing.Left, 6, -92, 1.25f).Draw(brush);
    }

    private static void PetalCarpet(Brush brush)
    {
        DrawFloor(brush, "CherryBlossom4", Ramp.Lawn);
        new CastMember("Cheese", Pose.Bat, Facing.Right, -70, -228, 1, Prop.None, Mood.Happy).Draw(brush);
        // Up and to the right of Cheese, who faces right and bats at it, so the two have to move
        // together.
        brush.At(26, -322, 20, 1.5f, () => Scenery.Butterfly(brush, Sky));
        new CastMember("Goldie", Pose.Sprawl, Facing.Left, 66, -150, 1.05f).Draw(brush);
    }

    private static void GingerbreadMen(Brush brush)
    {
        brush.Scatter(0, -78, 150, 30, 30, (x, y) => Sweet(brush, x, y));
        DrawCorner(brush, "GingerBreadMan", -274, 1.95f);
        new CastMember("Hamsta", Pose.Nibble, Facing.Left, 4, -72, 1.4f, Prop.Cookie).Draw(brush);
    }

    private static void CookieFloor(Brush brush)
    {
        brush.Glow(0, -330, 150, Lamplight, .7f);
        DrawFloor(brush, "Cookie", null);
        brush.Scatter(50, -204, 80, 20, 24, (x, y) => Crumb(brush, x, y));
        new CastMember("Corgi", Pose.Beg, Facing.Right, -66, -196, 1.05f, mood: Mood.Eager).Draw(brush);
        new CastMember("Chilla", Pose.Nibble, Facing.Left, 50, -212, 1.1f, Prop.Cookie).Draw(brush);
    }

    private static void Orchard(Brush brush)
    {
        Spring(brush, Hex("9BD6F6"), Ramp.Blossom);
        // In a box of 548 by 840 the top of Frame is -756.4, so HeightOf multiplies by 406.4 /
        // 180, about 2.26, and this tree grows from 250 to about 564. With 180 or less above the
        // horizon it stays at 250.
        brush.Tree(-brush.Frame.Right + 30, Horizon + 60, HeightOf(brush, 250), Ramp.Spring, Ramp.Bark);
        brush.Tree(brush.Frame.Right - 30, Horizon + 66, HeightOf(brush, 270), Ramp.Blossom, Ramp.Bark);
        brush.Scatter(0, -112, 240, 112, 90, (x, y) => Petal(brush, x, y));
        brush.At(brush.Frame.Left + 116, brush.Frame.Bottom - 70, 20, 1.4f, () => Scenery.Butterfly(brush, Sky));
    }

    private static void Garden(Brush brush)
    {
        Spring(brush, Hex("A9DCF2"), Ramp.Spring);
        brush.Tree(-brush.Frame.Right + 24, Horizon + 66, HeightOf(brush, 280), Ramp.Blossom, Ramp.Bark);
        brush.Bush(brush.Frame.Right - 30, Horizon + 46, 62, Ramp.Blossom, White);
        brush.Bush(brush.Frame.Right - 96, Horizon + 30, 40, Ramp.Spring, White, Pink);
    }

    /// <summary>
    /// Paints the sky and the ground over the whole frame, so callers run it before their own trees
    /// and bushes.
    /// </summary>
    private static void Spring(Brush brush, SKColor sky, Ramp woods)
    {
        var haze = Hex("FFF3E4");
        var (left, right) = (brush.Frame.Left, brush.Frame.Right);
        brush.Band(brush.Frame.Top, Horizon + 30, sky, haze);
        brush.Cloud(-100, Horizon - 54, 130, 1);
        brush.Cloud(120, Horizon - 74, 110, 3);
        brush.Treeline(Horizon, woods, haze);
        var lawn = Brush.Below(brush.Frame.Bottom, left, Horizon + 4, -100, Horizon - 2, 110, Horizon + 4, right, Horizon);
        brush.Meadow(lawn, Ramp.Lawn.Behind(Cream, .2f));
        brush.Wash(0, -190, 260, 130, Hex("FFF6D2"), .5f);
        foreach (var side in Paths.Sides)
            brush.Flowers(side * (right - 62), brush.Frame.Bottom - 54, 30, 34, 9, 7, White, Pink);
        brush.Drift(0, -300, right, 150, 16, Ramp.Blossom);
    }

    private static void Clearing(Brush brush)
    {
        Winter(brush, Hex("8FC3F4"), Hex("C9D8FB"), Hex("FFDDD6"));
        brush.Glow(0, Horizon - 20, 170, Lamplight, .45f);
        foreach (var side in Paths.Sides)
        {
            Firs(brush, side);
            Holly(brush, side);
        }
    }

    private static void Dusk(Brush brush)
    {
        Winter(brush, Hex("8E9BE6"), Hex("D9B8EE"), Hex("FFD2C0"));
        Firs(brush, -1);
        var x = brush.Frame.Right - 130;
        // A brush of its own puts snow on the house and leaves the caller's brush without. It
        // shares the canvas, and with it the position and scale set by At.
        brush.At(x, Horizon + 26, 0, .9f, () => new Brush(brush.Canvas) { Snow = Ramp.Snow }.House(0, 0, 76, 1, Sand, Coral, Lamplight));
        brush.Glow(x + 24, Horizon + 4, 44, Lamplight, .4f);
        WinterClearing.Fir(brush, x + 104, Horizon + 66, 200, lights: 4);
        Holly(brush, 1);
        Robin(brush, brush.Frame.Left + 70, brush.Frame.Bottom - 38);
    }

    /// <summary>Trees are higher in a high picture, whose sky would be empty.</summary>
    private static float HeightOf(Brush brush, float tree) => tree * MathF.Max(1, (Horizon - brush.Frame.Top) / 180);

    /// <summary>At an edge of the picture. A narrow one has room for a single fir on each side.</summary>
    private static void Firs(Brush brush, int side)
    {
        // Core alone gives a frame of 556 by 428, a ratio of about 1.3 and so two firs. A box of
        // 548 by 840 gives 556 by 848, about .66, and one.
        const float narrow = .85f, height = 330;
        if (brush.Frame.Width < brush.Frame.Height * narrow)
        {
            WinterClearing.Fir(brush, side * (brush.Frame.Right - height * .32f), Horizon + 66, height, lights: 4);
            return;
        }
        WinterClearing.Fir(brush, side * (brush.Frame.Right - 92), Horizon + 24, HeightOf(brush, 170), lights: 0);
        WinterClearing.Fir(brush, side * (brush.Frame.Right - 24), Horizon + 66, HeightOf(brush, 250), lights: 4);
    }

    private static void Winter(Brush brush, params SKColor[] sky)
    {
        var haze = Hex("DDE3FB");
        var right = brush.Frame.Right;
        brush.Band(brush.Frame.Top, Horizon + 30, sky);
        // The limit lies 30 past the edge and the step is 24, so the last fir stands beyond the
        // right edge and no gap is left. The snow painted next starts at Horizon and covers the
        // feet of the row.
        for (var x = -right; x < right + 30; x += 24)
            brush.Fir(x, Horizon + 8, brush.Between(60, 96), Ramp.Fir.Behind(haze, .55f));
        brush.Band(Horizon, brush.Frame.Bottom, Hex("FFF8F2"), Hex("F3F5FF"), Hex("DCE8FC"), Hex("BFD6F8"));
        for (var i = 0; i < 9; i++)
        {
            // The drifts go down from y = -310 to -22. The white wash covers the upper part of the
            // blue one, which lies 20 lower and stays in sight as shade.
            var (x, y) = (brush.Between(-right, right), Horizon + 40 + i * 36);
            brush.Wash(x, y + 20, brush.Between(110, 190), 34, Hex("8FB0EA"), .22f);
            brush.Wash(x - 10, y, brush.Between(100, 170), 30, White, .55f);
        }
        Snowfall(brush, 50, size: 1);
    }

    /// <summary>Two small bushes with berries at a lower corner of the picture.</summary>
    private static void Holly(Brush brush, int side)
    {
        // The seeds 2 and 4 give the two sides random numbers of their own. Positions come from
        // the caller's brush, as this one isn't given a Frame.
        var snowy = new Brush(brush.Canvas, seed: 3 + side) { Snow = Ramp.Snow };
        snowy.Bush(side * (brush.Frame.Right - 40), brush.Frame.Bottom - 30, 38, Ramp.Fir, Red);
        snowy.Bush(side * (brush.Frame.Right - 88), brush.Frame.Bottom - 16, 24, Ramp.Fir, Red);
    }

    /// <summary>A bird that has left prints in the snow.</summary>
    private static void Robin(Brush brush, float x, float y)
    {
        // Prints lead from the bird to the right: step 1 is at (x + 15, y + 4.5), step 2 at (x +
        // 30, y - 3). Odd steps lie 6 lower, which makes two rows, and 1.5 for each step lets the
        // trail climb.
        for (var step = 1; step < 8; step++)
            brush.Oval(x + step * 15, y + step % 2 * 6 - step * 1.5f, 4, 2.2f, GroundSnow.Edge);
        brush.Put(Scenery.All["Robin"], x, y, 1.3f);
    }

    private static void Snowfall(Brush brush, int count, float size) =>
        brush.Scatter(0, brush.Frame.MidY, brush.Frame.Width / 2, brush.Frame.Height / 2, count, (x, y) =>
        {
            var radius = size * brush.Between(1.5f, 3.5f);
            brush.Oval(x, y, radius, radius, White.Opacity(.9f));
        });

    /// <summary>Two fences that meet at the back.</summary>
    private static void DrawCorner(Brush brush, string name, float y, float size)
    {
        var fence = Fences.All[name];
        // The middle of the right fence. The flipped one goes to -X, so the pair mirrors about x =
        // 0, and At scales the distance along with the fences.
        var middle = Grid.Point(.5f, 1 + fence.Depth / 2f);
        brush.At(0, y, 0, size, () =>
        {
            brush.Put(fence, middle.X, middle.Y, 1);
            brush.Put(fence.Flip(), -middle.X, middle.Y, 1);
        });
    }

    /// <summary>Three by three tiles, with grass over their edges if they lie in a lawn.</summary>
    private static void DrawFloor(Brush brush, string name, Ramp? lawn)
    {
        const int side = 3 * Tiles.Size;
        // At scales the slab, but the grass is painted outside it, so the edge below has to
        // multiply by size itself and start from back.
        const float back = -326, size = 1.02f;
        brush.At(0, back, 0, size, () => Tiles.DrawSlab(brush, name, side));
        if (lawn is not { } grass)
            return;
        var (width, height) = (side * Grid.CellWidth / 2 * size, side * Grid.CellHeight * size);
        using var edge = Paths.Poly(0, 0, back, width, back + height / 2, 0, back + height, -width, back + height / 2);
        brush.GrassEdge(edge, 9, static _ => 11, _ => grass[brush.Between(.2f, .6f)]);
    }

    private static void Sweet(Brush brush, float x, float y)
    {
        brush.Oval(x + 1, y + 3, 7.5f, 5.6f, GroundSnow.Edge);
        brush.Oval(x, y, 7.5f, 6.2f, brush.OneOf(Coral, Sun, Sky, Rose, Mint));
        brush.Oval(x - 2, y - 2, 2.8f, 1.9f, White);
    }

    private static void Petal(Brush brush, float x, float y, float size = 1) =>
        brush.Dab(x, y, brush.Between(0, 360), 11 * size, brush.OneOf(Pink, Hex("FF9DBB")), 1.1f);

    private static void Crumb(Brush brush, float x, float y)
    {
        var radius = brush.Between(2.5f, 5);
        brush.Oval(x + 1, y + 2, radius, radius * .7f, Hex("A9713F").Opacity(.6f));
        brush.Oval(x, y, radius, radius * .75f, brush.OneOf(Hex("E9B36B"), Hex("D99A50"), Hex("7A4B32")));
    }

    private sealed record Scene(Action<Brush> Land, Action<Brush> Goods);
}
