using static Art.Tone;

namespace Art;

/// <content>What grows where.</content>
public static partial class Lots
{
    private static readonly Dictionary<Zone, Planting[]> Plantings = new()
    {
        // Anticlockwise around the first yard, from the lot in front of it.
        [Zone.Garden] =
        [
            new("Blossom Lime Blossom", "Roses Tulips Elder Daisies", [(20, 9, 4), (9, 20, 4), (20, 20, 3)],
                new("Pond", 8.4f, 5.6f), new("Roses", 3, 5.4f), new("Tulips", 3, 7.8f, 1.2f), new("Hydrangea", 14.4f, 3)) { Blossoms = [Pink, White] },
            new("Apple Lime Apple", "Sunflowers Elder Daisies Shrub", [(9, 21, 3), (19, 10, 5), (20, 20, 2)],
                new("Burrow", 7, 9.5f), new("Roses", 3, 22.6f, 1.1f), new("Tulips", 3, 20.3f, 1.2f), new("Elder", 3, 18),
                new("Lavender", 3, 15.6f, 1.2f)) { Blossoms = [Sun, White] },
            new("Birch Spruce Oak", "Ferns Boulders Elder Lavender", [(21, 19, 4), (9, 21, 3)],
                new LotProp("Lake", 11.5f, 8.5f)) { Blossoms = [Lilac, White] },
            new("Blossom Blossom Birch", "Roses Hydrangea Tulips Shrub", [(9, 19, 3.5f), (19, 10, 5)],
                new("Bench", 15.5f, 23), new("LampPost", 12.6f, 23.6f, 1.15f), new("Roses", 3.2f, 22.8f, 1.1f),
                new("Tulips", 5.6f, 23, 1.2f)) { Blossoms = [Pink, White] },
            new("Oak Maple Lime", "Elder Daisies Roses Ferns", [(20.5f, 20.5f, 4.5f), (8, 17, 3), (17, 8, 3)],
                new("Hydrangea", 23, 23), new("Beehives", 8, 6)) { Blossoms = [Sun, White] },
            new("Lime Blossom Oak", "Hydrangea Lavender Roses Shrub", [(20, 10, 3.5f), (18, 19, 4), (8, 19, 3)],
                new("Hydrangea", 22.8f, 3.2f, 1.1f), new("Sunflowers", 17.8f, 3.2f, 1.25f), new("Elder", 20.4f, 3),
                new("FlowerBed", 7, 7)) { Blossoms = [Lilac, White] },
            new("Apple Maple Apple Lime", "Sunflowers Shrub Stump Daisies", [(11, 11, 4), (19, 18, 5)],
                new("BenchAcross", 23, 8), new("LampPost", 23.6f, 5, 1.15f)) { Blossoms = [Coral, Sun] },
            new("Oak Birch Blossom", "Hydrangea Tulips Shrub Daisies", [(21, 12, 3), (10, 13, 4), (17, 21, 3)],
                new("LampPost", 22.6f, 7.6f, 1.15f), new("Hydrangea", 22.4f, 3.4f, 1.1f), new("Tulips", 19.6f, 3.2f, 1.2f),
                new("Bench", 15.6f, 3.6f, .9f), new("Roses", 11.8f, 3)) { Blossoms = [White, Pink] },
        ],
        [Zone.Meadow] =
        [
            new("Birch Lime Birch", "Lavender Shrub Boulders Elder", [(11, 18, 7), (21, 9, 4)]) { Blossoms = [Lilac, White] },
            new("Oak Spruce Lime Spruce", "Ferns Shrub Log Elder", [(18, 17, 8)]),
            new("Blossom Lime Blossom Oak", "Roses Shrub Daisies", [(10, 9, 5), (20, 20, 5.5f)]) { Blossoms = [Pink, White] },
            new("Apple Maple Oak", "Sunflowers Elder Stump Shrub", [(19, 11, 7), (8, 21, 4)],
                new LotProp("LampPost", 23.2f, 23.2f, 1.15f)) { Blossoms = [Sun, Coral] },
        ],
        [Zone.Forest] =
        [
            new("Spruce Spruce Oak", "Shrub Elder Boulders", [(18, 12, 9), (9, 22, 4)]),
            new("Oak Lime Spruce Birch", "Shrub Elder Ferns", [(11, 15, 8), (22, 22, 4)]) { Blossoms = [Lilac] },
            new("Spruce Maple Spruce Oak Lime", "Shrub Elder Log", [(9, 9, 4), (21, 18, 7)]) { Blossoms = [Sun, White] },
        ],
    };
}
