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
            new("Oak Maple Lime Blossom", "Elder Daisies Roses Ferns", [(17, 17, 4.5f), (8, 17, 3), (17, 8, 3)],
                new("Hydrangea", 23, 18.5f), new("Roses", 18.5f, 23), new("Beehives", 8, 6)) { Blossoms = [Sun, White] },
            new("Lime Blossom Oak", "Hydrangea Lavender Roses Shrub", [(20, 10, 3.5f), (18, 19, 4), (8, 19, 3)],
                new("Hydrangea", 22.8f, 3.2f, 1.1f), new("Sunflowers", 17.8f, 3.2f, 1.25f), new("Elder", 20.4f, 3),
                new("FlowerBed", 7, 7)) { Blossoms = [Lilac, White] },
            new("Apple Maple Apple Lime", "Sunflowers Shrub Stump Daisies", [(11, 11, 4), (19, 18, 5)],
                new("BenchAcross", 23, 8), new("LampPost", 23.6f, 5, 1.15f)) { Blossoms = [Coral, Sun] },
            new("Oak Birch Blossom", "Hydrangea Tulips Shrub Daisies", [(21, 12, 3), (10, 13, 4), (17, 21, 3)],
                new("LampPost", 22.6f, 7.6f, 1.15f), new("Hydrangea", 22.4f, 3.4f, 1.1f), new("Tulips", 19.6f, 3.2f, 1.2f),
                new("Bench", 15.6f, 3.6f, .9f), new("Roses", 11.8f, 3)) { Blossoms = [White, Pink] },
        ],
        [Zone.Woods] =
        [
            new("Birch Lime Birch Oak", "Lavender Shrub Elder", [(9, 20, 6), (22, 21, 3)]) { Blossoms = [Lilac, White], Glade = (16, 8) },
            new("Oak Spruce Lime Spruce Maple", "Ferns Shrub Log Elder", [(18, 17, 8), (8, 8, 2)]),
            new("Blossom Lime Oak", "Roses Shrub Daisies", [(10, 9, 5), (22, 21, 4)]) { Blossoms = [Pink, White], Glade = (9, 18) },
            new("Spruce Spruce Oak", "Shrub Elder Boulders", [(20, 11, 7), (9, 22, 4)]),
            new("Maple Lime Maple Apple", "Sunflowers Elder Stump Shrub", [(22, 10, 4), (15, 22, 5)]) { Blossoms = [Sun], Glade = (9, 9) },
            new("Oak Lime Blossom Spruce Birch", "Shrub Elder Ferns", [(11, 14, 8), (23, 23, 3)]) { Blossoms = [Lilac] },
            new("Spruce Oak Spruce Lime", "Shrub Elder Log", [(9, 9, 4), (22, 9, 3), (9, 22, 3)]) { Blossoms = [White, Coral], Glade = (18, 18) },
        ],
    };
}
