using static Art.Tone;

namespace Art;

/// <summary>Land that nobody has bought yet: a lawn between paths, and what grows on it.</summary>
public static class Lots
{
    public const int Side = 26;

    private const int Path = 2;

    private const int Lawn = Side - 2 * Path;

    /// <summary>What grows together; the names are those of the scenery.</summary>
    private static readonly string[][] Themes =
    [
        ["AppleTree", "AppleTree", "Bush", "Daisies", "Stump", "AppleTree"],
        ["CherryTree", "CherryTree", "RoseBush", "CherryTree", "Tulips", "Pebbles"],
        ["Fir", "Fir", "Boulders", "Fir", "Ferns", "Log"],
        ["Birch", "Birch", "Lavender", "Birch", "Boulders", "Ferns"],
        ["LemonTree", "Tulips", "LemonTree", "Bush", "Lavender", "LemonTree"],
        ["AppleTree", "Birch", "Boulders", "CherryTree", "Daisies", "Fir"],
    ];

    private static readonly Floor Grass = new(Tiles.Summer, Tiles.Lawn(Tiles.Summer));

    /// <summary>The ground of a lot with half of the paths around it.</summary>
    public static readonly Item Ground = new(Side, Side, iso =>
    {
        Paving.Path.Fill(iso.Canvas, 0, 0, Side, Side);
        Meadow(iso, Path, Path, Lawn, Lawn);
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

    /// <summary>What stands on a lot, each of which is another one. The sale sign has room in the middle.</summary>
    public static IEnumerable<(string Name, int X, int Y)> Props(int lot)
    {
        const int across = 5;
        const int room = Lawn / across;
        var (random, theme) = (new Random(lot), Themes[lot % Themes.Length]);
        for (var i = 0; i < across * across; i++)
        {
            var (column, row) = (i % across, i / across);
            var isMiddle = column is 2 or 3 && row is 2 or 3;
            var (x, y) = (Path + 1 + column * room + random.Next(3), Path + 1 + row * room + random.Next(3));
            if (!isMiddle && random.Next(5) > 0)
                yield return (theme[random.Next(theme.Length)], x, y);
        }
    }
}
