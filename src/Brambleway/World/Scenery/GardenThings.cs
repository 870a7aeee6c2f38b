using System.Numerics;
using Art;
using Engine;

namespace Brambleway;

/// <summary>Landmarks of the gardens around the first yard. They are a part of the lot's picture; when they are clicked, a copy moves.</summary>
public static class GardenThings
{
    /// <summary>Over the lots, below all that stands in a yard.</summary>
    private const int CopyOrder = 510;

    /// <summary>Behind the animals beside them.</summary>
    private const float TouchDepth = 25;

    /// <summary>Their heights in pixels of the drawing.</summary>
    private static readonly Dictionary<string, float> Heights = new()
    {
        ["Burrow"] = 60,
        ["Beehives"] = 70,
        ["FlowerBed"] = 60,
        ["Pond"] = 20,
        ["Lake"] = 0,
        ["LampPost"] = 190,
    };

    /// <summary>Relative to the middle of the yard.</summary>
    public static IEnumerable<SceneObject> On(Yard yard, SpriteCache spriteCache)
    {
        var garden = Lots.Gardens.IndexOf(((int)yard.Slot.X, (int)yard.Slot.Y));
        return garden < 0
            ? []
            : Lots.Props(Lots.Zone.Garden, garden).Where(static thing => Heights.ContainsKey(thing.Name)).Select(thing => Build(thing, spriteCache));
    }

    private static SceneObject Build(LotProp thing, SpriteCache spriteCache) => new("GardenThing")
    {
        Position = Land.InWorld(thing.X - Yard.Size / 2f, thing.Y - Yard.Size / 2f),
        Scale = new(thing.Size),
        Depth = TouchDepth,
        Components =
        [
            new Picture(SpriteOf(thing, spriteCache, isWinter: false)) { Order = CopyOrder, On = false },
            new ReactsToClick(Reaction.Swell, SoundId.Place, Land.Unit)
            {
                WinterSprite = SpriteOf(thing, spriteCache, isWinter: true),
                Shape = ShapeOf(thing),
            },
        ],
    };

    private static Sprite SpriteOf(LotProp thing, SpriteCache spriteCache, bool isWinter) => spriteCache.Get(
        $"GardenThing/{thing.Name}{(isWinter ? "/Winter" : "")}", scale => Lots.RenderThing(thing, isWinter, scale), Land.Unit, Layer.World);

    /// <summary>Its cells and what rises over them.</summary>
    private static Vector2[] ShapeOf(LotProp thing)
    {
        var (x, y) = (thing.Item.Width / 2f, thing.Item.Depth / 2f);
        var top = new Vector2(0, Heights[thing.Name] * Land.Unit);
        return
        [
            Land.InWorld(x, y), Land.InWorld(x, -y), Land.InWorld(x, -y) + top, Land.InWorld(-x, -y) + top, Land.InWorld(-x, y) + top,
            Land.InWorld(-x, y),
        ];
    }
}
