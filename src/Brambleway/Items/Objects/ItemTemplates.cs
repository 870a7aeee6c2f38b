/*
 * Turns catalog entries into functions that build scene objects, which ItemPools uses as the
 * templates of its pools. Furniture and Fence read the catalog and make their looks once, when the
 * template is requested; the returned function then builds new objects and components on each
 * call, all sharing those looks. Both go through Standing, which assembles shadow, body and
 * optional parts, and then WithSnow, which needs the finished ItemSprites. Tile takes a simpler
 * path without looks.
 */
using Art;
using Engine;
using Vesk.Isometric;
using Vesk.Touch;
using Id = Brambleway.Furniture.Id;

namespace Brambleway;

/// <summary>Makes the objects of the park: one template a kind, filled from the catalogs.</summary>
public sealed class ItemTemplates(
    SpriteCache spriteCache, FurnitureScriptableDictionary furnitureDic, FenceScriptableDictionary fenceDic)
{
    /// <summary>Within the thing: what is drawn over the animals on its masked seats.</summary>
    public const int FrontOrder = 100;

    /// <summary>On the ground and the lots around the yards, below everything that stands.</summary>
    public const int ShadowOrder = 900;

    /// <summary>Over the marks on the cells below the thing that the player holds.</summary>
    public const int HeldShadowOrder = ShadowOrder + 90;

    /// <summary>
    /// Between the yard floors, around -3000, and the shadows at 900.
    /// </summary>
    private const int TileOrder = -1000;

    /// <summary>Within a thing: over its body, below the animals in it.</summary>
    private const int SnowOrder = 5;

    /// <summary>Water runs and fires burn over the snow, too.</summary>
    private const int LoopOrder = SnowOrder + 1;

    public Func<SceneObject> Furniture(Furniture.Id id)
    {
        var value = furnitureDic.Get(id);
        var look = new ItemLook(spriteCache, value.Key, value.Drawing);
        // The slash in the prefix keeps out ids that merely begin with the same letters. The part
        // after it becomes the variant's name, so a key ending in "/On" is found by
        // ItemSprites.Visited.
        var variants = Furnishings.All.Where(drawing => drawing.Key.StartsWith($"{id}/", StringComparison.Ordinal)).ToDictionary(
            drawing => drawing.Key.Split('/')[1], drawing => new ItemLook(spriteCache, $"Furniture/{drawing.Key}", drawing.Value));
        // The named ids must come before the test for seats, or a rocking chair with seats would
        // become a plain seat that never rocks.
        return () => WithSnow(Standing(
            $"{id}",
            Tag.FurnitureSelectable,
            [
                id switch
                {
                    Id.RockingChair => new RockingChair(),
                    Id.CatsLoveChristmasTree => new ActiveToggleByBreedFurnitureGameObject(),
                    _ when value.Drawing.Seats.Count > 0 => new AttachableFurnitureGameObject(),
                    _ => new FurnitureGameObject(),
                },
                new FurniturePlacableChecker(),
            ],
            look,
            variants));
    }

    public Func<SceneObject> Fence(Fence.Id id)
    {
        var value = fenceDic.Get(id);
        var look = new ItemLook(spriteCache, value.Key, value.Drawing);
        // The ends go in as variants, so ItemSprites picks one by its key just as it does for
        // furniture.
        var ends = Fences.EndsOf($"{id}").ToDictionary(end => end.Key, end => new ItemLook(spriteCache, $"{value.Key}/{end.Key}", end.Value.Flip()));
        return () => WithSnow(Standing($"{id}", Tag.FenceSelectable, [new FenceGameObject(), new FencePlacableChecker()], look, ends));
    }

    /// <summary>
    /// The picture starts switched off and without a sprite, since nothing is read from a catalog
    /// here.
    /// </summary>
    public Func<SceneObject> Tile(Tile.Id id) => () => new SceneObject($"{id}")
    {
        Components = [new TileGameObject(), new EditableTranslator(), new TilePlacableChecker(), new WorldCellYSpriteSorting(TileOrder)],
        Children =
        [
            new("Sprite")
            {
                Position = YardFloor.Corner,
                Components = [new Picture { On = false }, new HitArea(), new TouchSelectable { Tag = Tag.TileSelectable }],
            },
        ],
    };

    /// <summary>
    /// Snow joins the group, so it rises with the thing when lifted. Its order of 5 puts it below
    /// the loop at 6 and the front at 100.
    /// </summary>
    private static SceneObject WithSnow(SceneObject thing)
    {
        var sprites = thing.Get<ItemSprites>();
        sprites.Group.Add(PieceSnow.Build(sprites, SnowOrder));
        return thing;
    }

    /// <summary>A thing that stands on the ground, with the components of its kind.</summary>
    public static SceneObject Standing(
        string name, string tag, Component[] own, ItemLook look, IReadOnlyDictionary<string, ItemLook>? variants = null)
    {
        // Variants count too: if only one of them has frames or a front, the part must still
        // exist, because ItemSprites can't add it later and skips a null one.
        ItemLook[] looks = [look, .. variants?.Values ?? []];
        var shadow = new Picture { Order = ShadowOrder, HidesAfar = true };
        var loop = Array.Exists(looks, shown => shown.Frames.Length > 0) ? new PictureLoop() : null;
        var front = Array.Exists(looks, shown => shown.Front != null) ? new CoverPicture { Order = FrontOrder } : null;
        var body = new CoverPicture { Front = front };
        // Body and front refer to each other, so one link has to wait until both exist.
        front?.Body = body;
        var group = new SceneObject("SortingGroup")
        {
            Components = [new SortingGroup()],
            Children = [new("Sprite") { Components = [body, new HitArea(), new TouchSelectable { Tag = tag }] }],
        };
        // PictureLoop looks for a Picture on its own object when created, so the two belong
        // together.
        if (loop != null)
            group.Add(new SceneObject("Frame") { Components = [new Picture { Order = LoopOrder, HidesAfar = true }, loop] });
        if (front != null)
            group.Add(new SceneObject("Front") { Components = [front] });
        // One empty slot per seat of the base look; seats of variants are not counted.
        foreach (var _ in look.Seats)
            group.Add(new SceneObject("Slot"));
        // The shadow sits beside the group, not in it, so that ItemSprites can lift the group and
        // leave the shadow on the ground with an order of its own.
        return new(name)
        {
            Components =
            [
                .. own, new EditableTranslator(), new ItemSprites(look, variants, group, shadow, body, front, loop), new IsoSpriteSorting(group),
            ],
            Children = [new("Shadow") { Components = [shadow] }, group],
        };
    }
}
