using SkiaSharp;

namespace Art;

/// <summary>The plan of one lot. Trees and low plants are names from the scenery; a name given twice is chosen more often.</summary>
internal sealed record Planting(string Trees, string Low, (float X, float Y, float Radius)[] Groves, params LotProp[] Features)
{
    private const float TreeDistance = 3.5f;
    private const float ForestDistance = 3;
    private const int Attempts = 40;
    private const int ForestAttempts = 480;

    /// <summary>Smaller trees would look like shrubs on trunks.</summary>
    private const float LeastSize = .55f;

    /// <summary>In the pixels of the drawings, around the foot of the largest tree.</summary>
    private static readonly SKRect Crown = new(-115, -255, 115, -60);

    public SKColor[] Blossoms { get; init; } = [Tone.White];

    /// <summary>The middle of a field of flowers, if the lot has one.</summary>
    public (float X, float Y)? Glade { get; init; }

    /// <summary>Whether flowers grow all over a lot of the country, as they do in the gardens.</summary>
    public bool IsFlowering { get; init; }

    /// <summary>Whether the trees stand close together, with young ones along the edges.</summary>
    public bool IsForest { get; init; }

    /// <summary>How many low plants grow on a lot of the country.</summary>
    public int LowCount => IsForest ? 5 : Groves.Length + Features.Length == 0 ? 0 : 2;

    /// <summary>Whether a lane runs through the lot, on the course of the stream.</summary>
    public bool HasLane { get; init; }

    /// <summary>Where nothing can grow, such as in water.</summary>
    public Predicate<LotProp> IsBarred { get; init; } = static _ => false;

    /// <summary>From back to front; all of them keep the margin to the edges of the lot.</summary>
    public IEnumerable<LotProp> Plant(Random random, float margin, float crownMargin, int lowCount)
    {
        var props = Features.ToList();
        var (trees, low) = (Trees.Split(' '), Low.Split(' '));
        foreach (var grove in Groves)
        {
            var attempts = IsForest ? ForestAttempts : Attempts;
            for (var i = 0; i < attempts; i++)
            {
                var (sin, cos) = MathF.SinCos(random.NextSingle() * MathF.Tau);
                var reach = grove.Radius * MathF.Sqrt((float)i / attempts);
                var tree = new LotProp(trees[props.Count % trees.Length], grove.X + cos * reach, grove.Y + sin * reach, Size(random));
                var mostSize = MostSize(tree, crownMargin);
                if (IsForest && mostSize > LeastSize)
                    tree = tree with { Size = MathF.Min(tree.Size, mostSize) };
                if (tree.Size <= mostSize && IsFree(tree, props, margin) && !props.Exists(other => Crowds(tree, other)))
                    props.Add(tree);
            }
        }
        var wanted = props.Count + lowCount;
        for (var i = 0; i < Attempts * lowCount && props.Count < wanted; i++)
        {
            var plant = LowPlant(low[props.Count % low.Length], props, random);
            if (IsFree(plant, props, margin) && !props.Exists(other => IsTree(other) && Hides(other, plant)))
                props.Add(plant);
        }
        return props.OrderBy(prop => prop.X + prop.Y);
    }

    public bool IsTree(LotProp prop) => Trees.Split(' ').Contains(prop.Name);

    private static float Size(Random random) => .88f + random.NextSingle() * .24f;

    /// <summary>Most stand beside something else, so that they form clumps with open grass between them.</summary>
    private static LotProp LowPlant(string name, List<LotProp> props, Random random)
    {
        if (props.Count == 0 || random.Next(4) == 0)
            return new(name, random.NextSingle() * Lots.Side, random.NextSingle() * Lots.Side, Size(random));
        var beside = props[^(1 + random.Next(Math.Min(props.Count, 5)))];
        var (sin, cos) = MathF.SinCos(random.NextSingle() * MathF.Tau);
        return new(name, beside.X + cos * 2.1f, beside.Y + sin * 2.1f, Size(random) * 1.08f);
    }

    private bool IsFree(LotProp prop, List<LotProp> props, float margin) =>
        new SKRect(margin, margin, Lots.Side - margin, Lots.Side - margin).Contains(prop.Cells)
        && !IsBarred(prop)
        && !props.Exists(other => SKRect.Inflate(other.Cells, -.4f, -.4f).IntersectsWith(prop.Cells));

    /// <summary>A crown that reached over a back edge would be drawn below the things of the yard behind it.</summary>
    private static float MostSize(LotProp tree, float margin) => (MathF.Min(tree.X, tree.Y) - margin) * Grid.CellHeight / -Crown.Top;

    private bool Crowds(LotProp tree, LotProp other) =>
        IsTree(other)
            ? SKPoint.Distance(new(tree.X, tree.Y), new(other.X, other.Y)) < (IsForest ? ForestDistance : TreeDistance)
            : Hides(tree, other);

    /// <summary>Whether a crown would partly hide the plant, which would look like a hat on the tree.</summary>
    private static bool Hides(LotProp tree, LotProp other)
    {
        var at = Grid.Point(other.X - tree.X, other.Y - tree.Y);
        return SKRect.Inflate(Crown, 30, 25).Contains(at.X / tree.Size, at.Y / tree.Size);
    }
}
