using static Art.Tone;

namespace Art;

/// <content>The plants and landmarks of each lot.</content>
public static partial class Lots
{
    private static readonly Dictionary<Zone, Planting[]> Plantings = new()
    {
        // Anticlockwise around the first yard, from the lot in front of it.
        [Zone.Garden] =
        [
            new("Blossom Lime Magnolia", "Roses Tulips Elder Daisies", [(20, 9, 4), (9, 20, 4), (20, 20, 3)],
                new("Pond", 8.4f, 5.6f), new("Roses", 3, 5.4f), new("Tulips", 3, 7.8f, 1.2f), new("Hydrangea", 14.4f, 3)) { Blossoms = [Pink, White] },
            new("Apple Lime Apple", "Sunflowers Elder Daisies Shrub", [(9, 21, 3), (19, 10, 5), (20, 20, 2)],
                new("Burrow", 7, 9.5f), new("Roses", 3, 22.6f, 1.1f), new("Tulips", 3, 20.3f, 1.2f), new("Elder", 3, 18),
                new("Lavender", 3, 15.6f, 1.2f)) { Blossoms = [Sun, White] },
            new("Birch Spruce Oak", "Ferns Boulders Elder Lavender", [(21, 19, 4), (9, 21, 3)],
                new LotProp("Lake", 11.5f, 8.5f)) { Blossoms = [Lilac, White] },
            new("Plum Blossom Birch", "Roses Hydrangea Tulips Shrub", [(9, 19, 3.5f), (19, 10, 5)],
                new("Bench", 15.5f, 23), new("LampPost", 12.6f, 23.6f, 1.15f), new("Roses", 3.2f, 22.8f, 1.1f),
                new("Tulips", 5.6f, 23, 1.2f)) { Blossoms = [Pink, White] },
            new("Oak Maple Lime Plum", "Elder Daisies Roses Ferns", [(17, 17, 4.5f), (8, 17, 3), (17, 8, 3)],
                new("Hydrangea", 23, 18.5f), new("Roses", 18.5f, 23), new("Beehives", 8, 6)) { Blossoms = [Sun, White] },
            new("Lime Magnolia Oak", "Hydrangea Lavender Roses Shrub", [(20, 10, 3.5f), (18, 19, 4), (8, 19, 3)],
                new("Hydrangea", 22.8f, 3.2f, 1.1f), new("Sunflowers", 17.8f, 3.2f, 1.25f), new("Elder", 20.4f, 3),
                new("FlowerBed", 7, 7)) { Blossoms = [Lilac, White] },
            new("Apple Maple Apple Lime", "Sunflowers Shrub Stump Daisies", [(11, 11, 4), (19, 18, 5)],
                new("BenchAcross", 23, 8), new("LampPost", 23.6f, 5, 1.15f)) { Blossoms = [Coral, Sun] },
            new("Oak Birch Blossom", "Hydrangea Tulips Shrub Daisies", [(21, 12, 3), (10, 13, 4), (17, 21, 3)],
                new("LampPost", 22.6f, 7.6f, 1.15f), new("Hydrangea", 22.4f, 3.4f, 1.1f), new("Tulips", 19.6f, 3.2f, 1.2f),
                new("Bench", 15.8f, 4.4f, .9f), new("Roses", 11.8f, 3)) { Blossoms = [White, Pink] },
        ],
        [Zone.Woods] =
        [
            new("Birch Lime Oak Oak", "Shrub", [(10, 19, 6), (21, 21, 3), (21, 9, 2)]) { Blossoms = [Lilac, White], Glade = (14, 8) },
            new("Oak Spruce Lime Spruce Spruce", "Ferns Shrub Elder", [(17, 17, 8), (9, 9, 3)]),
            new("Lime Oak Plum Oak Spruce", "Shrub", [(11, 10, 5), (20, 20, 5)]) { Blossoms = [Pink, White], Glade = (8, 18) },
            new("Spruce Spruce Oak", "Shrub Boulders", [(19, 11, 7), (9, 21, 5)]),
            new("Oak Lime Maple Oak Lime", "Shrub Elder Shrub", [(21, 11, 5), (14, 21, 7)]) { Blossoms = [Sun], Glade = (9, 9) },
            new("Oak Lime Spruce Spruce Birch", "Shrub Elder Ferns", [(12, 14, 8), (21, 21, 3)]) { Blossoms = [Lilac] },
            new("Spruce Oak Spruce Lime", "Shrub", [(10, 10, 4), (21, 9, 4), (9, 21, 4)]) { Glade = (18, 18) },
            new("Oak Magnolia Lime Spruce", "Shrub Ferns", [(20, 14, 6), (10, 21, 3)]) { Blossoms = [White, Pink], Glade = (9, 11) },
            new("Birch Birch Spruce Lime", "Shrub Elder", [(14, 10, 4), (10, 20, 4), (21, 20, 3)]) { Blossoms = [Sun, White] },
            new("Apple Lime Oak", "Elder Shrub Stump", [(15, 15, 5), (21, 9, 2)]) { Blossoms = [Coral, White], Glade = (8, 20) },
            new("Spruce Lime Spruce Oak Maple", "Boulders Shrub Ferns", [(11, 17, 6), (20, 9, 4), (21, 21, 2)]),
            new("Lime Oak", "Shrub Shrub Elder", [(9, 10, 2), (20, 17, 5)]) { Blossoms = [Lilac, Pink], Glade = (11, 19) },
        ],
    };
}
