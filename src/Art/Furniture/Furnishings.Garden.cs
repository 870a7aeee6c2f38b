namespace Art;

/// <content>Plants, lamps, tables, decorations, and the pieces that change when an animal comes.</content>
public static partial class Furnishings
{
    private static Dictionary<string, Item> ForTheGarden() => [];
}
