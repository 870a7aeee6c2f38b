namespace Art;

/// <summary>Every piece of furniture that can stand in a yard, by its key in the catalog.</summary>
public static partial class Furnishings
{
    public static IReadOnlyDictionary<string, Item> All { get; } =
        new Dictionary<string, Item>([.. ForResting(), .. ForTheGarden()]);
}
