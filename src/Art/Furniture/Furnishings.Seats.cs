using static Art.Tone;

namespace Art;

/// <content>Furniture on which animals rest.</content>
public static partial class Furnishings
{
    private static Dictionary<string, Item> ForResting() => new()
    {
        ["GreenMat"] = Mats.Striped(Leaf),
        ["Fountain"] = Basins.Fountain,
    };
}
