/*
 * Holds the table that decides what grows and stands on each lot, looked up by zone and then by
 * lot number. Props plants an entry with a random source seeded from the same two values, so a lot
 * comes out from its own seed, and both the summer and the winter pictures start from that result.
 * The drawing code reads the entry again for what is not a plant: IsForest picks the darker paint
 * and the forest floor, Glade and Blossoms colour the grass, and HasLane adds the lane. Names of
 * props matter too, since winter drops, swaps or lights some of them by name.
 */
using static Art.Tone;

namespace Art;

/// <content>The plants and landmarks of each lot.</content>
public static partial class Lots
{
    /// <summary>Beside the first yard, so that the view of a new park has life before the player buys anything.</summary>
    public static LotProp Picnic { get; } = new("Picnic", 4.4f, 6, .8f);

    /// <summary>
    /// The place in an array is the lot number, so inserting or reordering entries changes seeds
    /// and breaks pairings: garden 1 lies at Gardens[1], (0, -1), and RobinsOn picks gardens 1, 3
    /// and 7. Picnic must stay declared above, because static initializers run in textual order and
    /// garden 1 would otherwise take a null. Positions are in cells and mark the middle of a
    /// footprint. A lane follows the course of the stream, so entries with either bar plants by
    /// IsInStream. The orchard of twelve fills three columns and four rows: i = 7 gives an Apple at
    /// 13.4, 17.2.
    /// </summary>
    private static readonly Dictionary<Zone, Planting[]> Plantings = new()
    {
        // Anticlockwise around the first yard, from the lot in front of it.
        [Zone.Garden] =
        [
            new("Blossom Lime Magnolia", "Roses Tulips Elder Daisies", [(20, 9, 4), (9, 20, 4), (20, 20, 3)],
                new("Pond", 12, 9.2f), new("Roses", 3, 5.4f), new("Tulips", 3, 7.8f, 1.2f), new("Hydrangea", 14.4f, 3)) { Blossoms = [Pink, White] },
            new("Apple Lime TallApple", "Sunflowers Daisies Elder Daisies", [(9, 21, 3), (19, 10, 5), (20, 20, 2)],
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
            new("Apple Maple TallApple Lime", "Sunflowers Shrub Stump Daisies", [(11, 11, 4), (19, 18, 5)],
                new("BenchAcross", 23, 9.7f), new("LampPost", 23.6f, 13.6f, 1.15f)) { Blossoms = [Coral, Sun] },
            new("Oak Birch Blossom", "Hydrangea Tulips Shrub Daisies", [(21, 12, 3), (10, 13, 4), (17, 21, 3)],
                new("LampPost", 22.6f, 7.6f, 1.15f), new("Hydrangea", 22.4f, 3.4f, 1.1f), new("Tulips", 19.6f, 3.2f, 1.2f),
                new("Bench", 16.5f, 4.6f, .9f), new("Roses", 7, 3)) { Blossoms = [White, Pink] },
        ],
        // In the order of the letters of the country map
        [Zone.Woods] =
        [
            new("Oak Lime Oak Birch Oak", "Ferns Shrub", [(14, 14, 17)]) { IsForest = true },
            new("Spruce Spruce Birch Spruce", "Ferns Shrub", [(11, 16, 11), (20, 9, 6)]) { IsForest = true },
            new("Lime Oak Birch", "Shrub Ferns", [(9, 19, 8), (20, 11, 7)]) { IsForest = true },
            new("Oak Lime Spruce", "Shrub Elder", [(17, 12, 4.5f)]) { Blossoms = [White], Glade = (10, 18) },
            new("Lime Birch Oak", "Shrub", [(9, 18, 5)]) { Blossoms = [White, Pink, Sun], Glade = (14, 11) },
            new("Lime", "Shrub", []) { Blossoms = [Sun, White] },
            new("Birch Lime", "Shrub Ferns", [(21, 21, 3)],
                new("FieldLake", 12.5f, 11.8f), new("Birch", 12.2f, 14.8f, .9f), new("Shrub", 13.6f, 14.6f, .9f)) { Blossoms = [Lilac, White] },
            new("Lime Oak", "Shrub", [(21, 7, 2)], new LotProp("WheatField", 13, 13.2f)) { Blossoms = [Coral, Sun] },
            new("Oak Lime", "Shrub", [(21, 21, 2)], new LotProp("LavenderField", 12.5f, 12.5f)) { Blossoms = [Lilac, White] },
            new("Lime Birch", "Shrub", [(21, 20, 2.5f)], new LotProp("TulipField", 12, 12)) { Blossoms = [White, Pink] },
            new("Spruce Lime", "Shrub", [(20, 18, 3.5f)], new LotProp("SunflowerField", 10, 11)) { Blossoms = [Sun] },
            new("Oak Maple", "Shrub", [(8, 21, 3)], new LotProp("HayField", 14, 11)) { Blossoms = [Sun, White] },
            new("Apple TallApple", "Shrub", [], [.. Enumerable.Range(0, 12).Select(i =>
                new LotProp(i % 5 % 2 == 0 ? "Apple" : "TallApple", 8 + i % 3 * 5.4f, 7.6f + i / 3 * 4.8f, .9f))]) { Blossoms = [Coral, White] },
            new("Blossom Magnolia", "Shrub", [],
                new("SmallPond", 14.5f, 15.5f, 1.2f), new("Blossom", 7.6f, 20.4f, 1.1f), new("Magnolia", 7.8f, 16.4f, .95f), new("Blossom", 11.6f, 22, .95f),
                new("Blossom", 16.6f, 8.2f, 1.05f), new("Blossom", 20.8f, 10.4f, 1.1f), new("Magnolia", 19.6f, 6.9f, .9f))
                { Blossoms = [Pink, White] },
            new("Lime Oak", "Shrub", [(21, 20, 3)], new LotProp("Pasture", 12, 12)) { Blossoms = [White], Glade = (12, 12) },
            new("Spruce Oak", "Shrub Boulders", [(21, 9, 3), (9, 21, 3)],
                new("Knoll", 9, 9, 1.1f), new("Knoll", 17.5f, 17.5f, .9f)),
            new("Oak Lime", "Shrub", [(7, 19, 3)]) { HasLane = true, IsBarred = IsInStream },
            new("Lime Oak Birch", "Shrub", [(22, 20, 3)]) { HasLane = true, IsBarred = IsInStream },
            new("Oak Lime", "Shrub", [(21, 21, 2), (7, 21, 2)], new("FarmYard", 18.6f, 9.2f, .9f), new("Farm", 19, 9, .8f)) { HasLane = true, IsBarred = IsInStream },
            new("Lime", "Shrub", [(7, 12, 2)], new LotProp("Windmill", 21, 14)) { HasLane = true, IsBarred = IsInStream },
            new("Oak Lime Maple Birch Lime", "Ferns Shrub", [(8, 9, 5), (17, 7, 5), (20, 17, 5)]) { IsForest = true, Blossoms = [Sun, White], Glade = (11, 18) },
            new("Lime Birch Plum Oak", "Shrub Ferns", [(8, 19, 5), (14, 13, 4.5f), (20, 8, 5)]) { IsForest = true },
            new("Spruce Oak Spruce Lime", "Ferns Shrub", [(9, 9, 5), (14, 14, 4.5f), (19, 20, 5)]) { IsForest = true },

            // Beside the garden in front of the first yard, where the player sees them closely
            new("Lime Birch", "Shrub", [],
                new("Roses", 5, 8.4f, 1.1f), new("Tulips", 3.4f, 10.2f, 1.2f), new("Shrub", 5.4f, 10.8f), new("Hydrangea", 13, 4.4f, 1.1f),
                new("Daisies", 15.2f, 4.2f, 1.2f), new("Elder", 10.8f, 14.6f), new("Roses", 12.8f, 15.6f, 1.1f),
                new("Birch", 19.6f, 12.4f, 1.05f), new("Shrub", 21.6f, 13.4f)) { Blossoms = [White, Pink], IsFlowering = true },
            new("Lime Birch", "Shrub", [],
                new("Hydrangea", 8.6f, 4.2f, 1.1f), new("Tulips", 10.8f, 3.6f, 1.2f), new("Daisies", 4.2f, 13.4f, 1.2f), new("Elder", 4.4f, 15.6f),
                new("Shrub", 14.4f, 9.6f, 1.1f), new("Sunflowers", 16.4f, 10.4f, 1.2f), new("Lime", 13.4f, 18.6f),
                new("Roses", 15.6f, 19.8f, 1.1f)) { Blossoms = [Sun, White], IsFlowering = true },
        ],
        [Zone.Stream] =
        [
            new("Birch Lime Spruce", "Elder Shrub Boulders", [(21, 12, 5), (7, 18, 4)]) { Blossoms = [White, Lilac], IsBarred = IsInStream },
            new("Oak Plum Lime", "Shrub Ferns Elder", [(7, 9, 3), (20, 20, 5)]) { Blossoms = [Pink, White], IsBarred = IsInStream },
        ],
    };
}
