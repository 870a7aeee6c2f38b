using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>
/// Land that nobody has bought yet: a lawn between paths, and what grows on it. Gardens lie around the first yard, then
/// meadows, then woods; the open country beyond has the last number.
/// </summary>
public static class Lots
{
    public const int Side = 26;

    /// <summary>The ring that follows the last yards.</summary>
    public const int Country = 4;

    private const int Path = 2;

    private const int Lawn = Side - 2 * Path;

    /// <summary>Crowns that reach over the back edge would hide behind what stands there.</summary>
    private const float RoomForCrowns = 2.5f;

    /// <summary>By ring, and in it one after the other.</summary>
    private static readonly Planting[][] Plantings =
    [
        [],
        [
            new("AppleTree AppleTree AppleTree Bush", "Daisies Bush Tulips Pebbles", Middle: "Burrow"),
            new("CherryTree CherryTree CherryTree RoseBush", "Tulips RoseBush Pebbles", Middle: "Pond"),
            new("LemonTree LemonTree RoseBush", "Lavender Sunflowers Bush", Middle: "FlowerBed"),
            new("CherryTree Birch CherryTree Bush", "Daisies Lavender RoseBush"),
        ],
        [
            new("Birch Birch Birch Bush", "Lavender Daisies Boulders Ferns", Middle: "Beehives"),
            new("Birch CherryTree AppleTree RoseBush", "Daisies Tulips Stump", Middle: "Oak"),
            new("LemonTree Birch Fir", "Daisies Boulders Sunflowers Log"),
            new("AppleTree CherryTree LemonTree", "Sunflowers Daisies Bush Tulips", Middle: "FlowerBed"),
        ],
        [
            new("Fir Fir Fir Birch", "Ferns Boulders Log Stump"),
            new("Oak Birch Fir", "Ferns Boulders Stump Daisies", Middle: "Burrow"),
            new("Birch Birch Fir Bush", "Lavender Ferns Boulders", Middle: "Pond"),
            new("Fir AppleTree Fir", "Daisies Ferns Log"),
        ],
        [
            new("Fir Fir Fir Fir Birch", "Ferns Boulders Fir Log"),
            new("Fir Birch Oak", "Ferns Lavender Boulders", Middle: "Lake"),
            new("Oak Oak Fir Birch", "Fir Ferns Stump"),
        ],
    ];

    private static readonly SKRect Bounds = new(
        -Side * Grid.CellWidth / 2 - 4, -80, Side * Grid.CellWidth / 2 + 4, Side * Grid.CellHeight + 4);

    /// <summary>Along the front paths, so that they reach over nothing but their own lot.</summary>
    private static readonly (string Name, float X, float Y)[] LampPosts =
    [
        ("LampPost", 24.6f, 6), ("LampPost", 24.6f, 18), ("LampPost", 6, 24.6f), ("LampPost", 18, 24.6f),
    ];

    /// <summary>One for each lot, with its back to the lawn.</summary>
    private static readonly (string Name, float X, float Y)[] Benches = [("Bench", 10.5f, 24), ("BenchAcross", 24, 10.5f)];

    private static readonly Floor Grass = new(Tiles.Summer, Tiles.Lawn(Tiles.Summer));

    /// <summary>The ground of a lot with half of the paths around it.</summary>
    public static readonly Item Ground = new(Side, Side, iso =>
    {
        Paving.Path.Fill(iso.Canvas, 0, 0, Side, Side);
        Meadow(iso, Path, Path, Lawn, Lawn);
    }, Flat: true);

    /// <summary>What a yard without tiles looks like.</summary>
    public static readonly Item Soil = new(Side, Side, iso =>
    {
        for (var i = 0; i < Side * Side / 4; i++)
            Tiles.Draw(iso.Canvas, "Dirt", i % (Side / 2) * 2, i / (Side / 2) * 2);
    }, Flat: true);

    /// <summary>A lawn with a kerb, over which grass leans.</summary>
    public static void Meadow(Iso iso, float x, float y, float width, float depth)
    {
        const float kerb = .12f;
        iso.Box(x, y, width, depth, 0, kerb, Hex("CDEBA0"), round: .9f);
        using var top = Paths.Build(path => path.AddPoly(
            [.. Foot.Rect(x + .2f, y + .2f, width - .4f, depth - .4f, .75f).Points.Select(p => iso.Point(p.X, p.Y, kerb))],
            close: true));
        iso.Inside(top, () => Grass.Fill(iso.Canvas, x - 1, y - 1, width + 1, depth + 1));
        for (var along = .8f; along < width - .6f; along += .9f)
            Wilds.Tuft(iso, x + along, y + depth - .02f);
        for (var along = 1.1f; along < depth - .6f; along += .9f)
            Wilds.Tuft(iso, x + width - .02f, y + along);
    }

    /// <summary>How many lots of a ring differ from each other.</summary>
    public static int CountOf(int ring) => Plantings[ring].Length;

    /// <summary>What stands on a lot and on the paths around it.</summary>
    public static IEnumerable<(string Name, float X, float Y)> Things(int ring, int lot) =>
        [.. Props(ring, lot), .. LampPosts, Benches[lot % Benches.Length]];

    /// <summary>What stands on the lawn of a lot, from back to front.</summary>
    public static IEnumerable<(string Name, float X, float Y)> Props(int ring, int lot)
    {
        const int across = 6;
        const float room = (Lawn - 1f) / across;
        var (random, planting) = (new Random(ring * 10 + lot), Plantings[ring][lot]);
        var middle = planting.Middle;
        var clearing = middle == null ? new(Side / 2 - 2, Side / 2 - 2, Side / 2 + 3, Side / 2 + 3) : PlaceOf(middle);
        var props = new List<(string Name, float X, float Y)>();
        if (middle != null)
            props.Add((middle, clearing.Left, clearing.Top));
        for (var i = 0; i < across * across; i++)
        {
            var (x, y) = (Path + .5f + i % across * room, Path + .5f + i / across * room);
            var hasRoom = MathF.Min(x, y) > Path + RoomForCrowns;
            var name = planting.Choose(random, isTall: hasRoom && random.Next(5) > 0);
            var (item, shift) = (Scenery.All[name], random.NextSingle() * 1.4f);
            var place = SKRect.Create(x + shift, y + 1.4f - shift, item.Width, item.Depth);
            var isOnLawn = MathF.Max(place.Right, place.Bottom) < Side - Path - .3f;
            if (isOnLawn && random.Next(6) > 0 && !place.IntersectsWith(clearing) && !props.Exists(other => Touches(place, other)))
                props.Add((name, place.Left, place.Top));
        }
        return props.OrderBy(prop => prop.X + prop.Y + Scenery.All[prop.Name].Width);
    }

    /// <summary>A lot with everything on it as one picture; the pivot is its back corner.</summary>
    public static (SKImage Image, SKPoint Pivot) Render(int ring, int lot, float scale) =>
        Finish.Render(Bounds, scale, canvas => Draw(canvas, ring, lot));

    /// <summary>A view of the middle of a lot, which lies at the origin of the canvas; paths lead on around it.</summary>
    public static void DrawView(SKCanvas canvas, int ring, int lot)
    {
        var middle = Grid.Point(Side / 2f, Side / 2f);
        canvas.Translate(-middle.X, -middle.Y);
        Paving.Path.Fill(canvas, -Side, -Side, 3 * Side, 3 * Side);
        Draw(canvas, ring, lot);
    }

    private static void Draw(SKCanvas canvas, int ring, int lot)
    {
        using var ground = new Recording(Ground);
        ground.DrawBody(canvas);
        var things = Things(ring, lot).Select(thing => (new Recording(Scenery.All[thing.Name]), Grid.Point(thing.X, thing.Y))).ToList();
        Draw(canvas, things, thing => thing.DrawShadow(canvas));
        Draw(canvas, things, thing =>
        {
            thing.DrawBody(canvas);
            thing.DrawFrame(canvas, 0);
            thing.Dispose();
        });
    }

    private static SKRect PlaceOf(string middle)
    {
        var item = Scenery.All[middle];
        return SKRect.Create((Side - item.Width) / 2, (Side - item.Depth) / 2, item.Width, item.Depth);
    }

    private static bool Touches(SKRect place, (string Name, float X, float Y) other)
    {
        var item = Scenery.All[other.Name];
        return place.IntersectsWith(SKRect.Create(other.X, other.Y, item.Width, item.Depth));
    }

    private static void Draw(SKCanvas canvas, List<(Recording Thing, SKPoint Place)> things, Action<Recording> draw)
    {
        foreach (var (thing, place) in things)
        {
            canvas.Save();
            canvas.Translate(place);
            draw(thing);
            canvas.Restore();
        }
    }

    /// <summary>Names from the scenery, more often where they stand more often.</summary>
    private sealed record Planting(string Tall, string Low, string? Middle = null)
    {
        private readonly string[] tall = Tall.Split(' ');
        private readonly string[] low = Low.Split(' ');

        public string Choose(Random random, bool isTall) =>
            isTall ? tall[random.Next(tall.Length)] : low[random.Next(low.Length)];
    }
}
