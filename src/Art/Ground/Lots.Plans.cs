using static Art.Tone;

namespace Art;

/// <content>The plants and landmarks of each lot.</content>
public static partial class Lots
{
    /// <summary>Beside the first yard, so that the view of a new park has life before the player buys anything.</summary>
    public static LotProp Picnic { get; } = new("Picnic", 4.4f, 6, .8f);

    private static readonly Dictionary<Zone, Planting[]> Plantings = new()
    {
        // Anticlockwise around the first yard, from the lot in front of it.
        [Zone.Garden] =
        [
            new("Blossom Lime Magnolia", "Roses Tulips Elder Daisies", [(20, 9, 4), (9, 20, 4), (20, 20, 3)],
                new("Pond", 8.4f, 5.6f), new("Roses", 3, 5.4f), new("Tulips", 3, 7.8f, 1.2f), new("Hydrangea", 14.4f, 3)) { Blossoms = [Pink, White] },
            new("Apple Lime Apple", "Sunflowers Elder Daisies Shrub", [(9, 21, 3), (19, 10, 5), (20, 20, 2)],
                new("Burrow", 7.9f, 9.9f), new("Roses", 3, 22.6f, 1.1f), new("Tulips", 3, 20.3f, 1.2f), new("Elder", 3, 18),
                new("Lavender", 3, 15.6f, 1.2f), Picnic) { Blossoms = [Sun, White] },
            new("Birch Spruce Oak", "Ferns Boulders Elder Lavender", [(21, 19, 4), (9, 21, 3)],
                new LotProp("Lake", 11.5f, 8.5f)) { Blossoms = [Lilac, White] },
            new("Plum Blossom Birch", "Roses Hydrangea Tulips Shrub", [(9, 19, 3.5f), (19, 10, 5)],
                new("Bench", 15.5f, 23), new("LampPost", 12.6f, 23.6f, 1.15f), new("Roses", 8.2f, 23, 1.1f),
                new("Tulips", 10.4f, 23.2f, 1.2f)) { Blossoms = [Pink, White] },
            new("Oak Maple Lime Plum", "Elder Daisies Roses Ferns", [(17, 17, 4.5f), (8, 17, 3), (17, 8, 3)],
                new("Hydrangea", 23, 18.5f), new("Roses", 18.5f, 23), new("Beehives", 8, 6)) { Blossoms = [Sun, White] },
            new("Lime Magnolia Oak", "Hydrangea Lavender Roses Shrub", [(20, 10, 3.5f), (18, 19, 4), (8, 19, 3)],
                new("Hydrangea", 17.8f, 3, 1.1f), new("Sunflowers", 12.8f, 3.2f, 1.25f), new("Elder", 15.4f, 3),
                new("FlowerBed", 7, 7)) { Blossoms = [Lilac, White] },
            new("Apple Maple Apple Lime", "Sunflowers Shrub Stump Daisies", [(11, 11, 4), (19, 18, 5)],
                new("BenchAcross", 23, 8), new("LampPost", 23.6f, 12, 1.15f)) { Blossoms = [Coral, Sun] },
            new("Oak Birch Blossom", "Hydrangea Tulips Shrub Daisies", [(21, 12, 3), (10, 13, 4), (17, 21, 3)],
                new("LampPost", 22.6f, 7.6f, 1.15f), new("Hydrangea", 22.4f, 3.4f, 1.1f), new("Tulips", 19.6f, 3.2f, 1.2f),
                new("Bench", 16.5f, 4.6f, .9f), new("Roses", 7, 3)) { Blossoms = [White, Pink] },
        ],
        [Zone.Woods] =
        [
            new("Oak Lime Oak Spruce Oak", "Ferns Shrub", [(14, 14, 8), (21, 20, 4), (9, 21, 4), (21, 9, 3)]),
            new("Birch Spruce Lime", "Elder Shrub Ferns", [(21, 21, 4), (8, 21, 3), (22, 9, 2)],
                new LotProp("Lake", 12, 9.5f)) { Blossoms = [Lilac, White] },
            new("Spruce Spruce Birch Spruce", "Ferns Boulders", [(14, 13, 7), (20, 21, 5)]),
            new("Oak Lime", "Shrub", [(20, 8, 1.5f)], new("LavenderField", 12, 15), new("Elder", 20.5f, 20.5f)) { Blossoms = [Lilac, White] },
            new("Lime Plum Oak Plum", "Shrub Elder", [(10, 10, 5), (19, 19, 5)]) { Blossoms = [Pink, White], Glade = (9, 19) },
            new("Spruce Oak", "Shrub Boulders Ferns", [(21, 9, 3), (9, 21, 3)],
                new("Knoll", 9, 9, 1.1f), new("Knoll", 17.5f, 17.5f, .9f)),
            new("Maple Oak Maple Lime", "Shrub Elder", [(13, 16, 6), (21, 9, 3)]) { Blossoms = [Sun], Glade = (8, 8) },
            new("Lime", "Boulders Shrub", [(19, 19, 1.5f)]) { Blossoms = [White, Pink, Sun], Glade = (10, 11) },
            new("Oak Birch Lime", "Elder Ferns", [(20, 14, 5), (9, 21, 4)], new LotProp("SmallPond", 9, 8.5f, 1.25f)) { Blossoms = [White] },
            new("Apple", "Shrub", [], [.. Enumerable.Range(0, 12).Select(i => new LotProp("Apple", 8 + i % 3 * 5.4f, 7.6f + i / 3 * 4.8f, .9f))])
                { Blossoms = [Coral, White] },
            new("Birch Birch Spruce Lime", "Shrub Elder", [(14, 10, 4), (10, 20, 4), (21, 20, 3)]) { Blossoms = [Sun, White] },
            new("Lime Oak", "Shrub Stump", [(21, 5, 2.5f)], new("WheatField", 11.5f, 13), new("Shrub", 21, 9)) { Blossoms = [Coral, Sun] },
            new("Magnolia Lime Magnolia Oak", "Shrub Ferns", [(17, 14, 6), (8, 21, 3)]) { Blossoms = [White, Pink], Glade = (8, 9) },
            new("Lime Birch", "Elder Shrub", [(21, 20, 2.5f)], new("TulipField", 11, 12), new("Elder", 21, 8)) { Blossoms = [White, Pink] },
            new("Spruce Lime", "Shrub Boulders", [(20, 18, 3.5f)], new("SunflowerField", 10, 11), new("Beehives", 19, 8)) { Blossoms = [Sun] },
            new("Oak Maple", "Stump Shrub", [(8, 21, 3)], new LotProp("HayField", 14, 11)) { Blossoms = [Sun, White] },
            new("Blossom", "Shrub", [], [new("SmallPond", 13.5f, 14, 1.1f), .. Enumerable.Range(0, 9).Select(RingTree)]) { Blossoms = [Pink, White] },
        ],
        [Zone.Stream] =
        [
            new("Birch Lime Spruce", "Elder Shrub Boulders", [(21, 12, 5), (7, 18, 4)]) { Blossoms = [White, Lilac], IsBarred = IsInStream },
            new("Oak Plum Lime", "Shrub Ferns Elder", [(7, 9, 3), (20, 20, 5)]) { Blossoms = [Pink, White], IsBarred = IsInStream },
        ],
    };

    /// <summary>One of nine trees around a pond.</summary>
    private static LotProp RingTree(int i)
    {
        var (sin, cos) = MathF.SinCos((i + .5f) * MathF.Tau / 9);
        return new("Blossom", 14 + 7 * cos, 14.5f + 7 * sin, .95f);
    }
}
