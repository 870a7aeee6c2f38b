using System.Numerics;
using Art;
using Engine;

namespace Brambleway;

/// <summary>Animals on the benches and the path around the first yard. They greet whoever taps them, and leave when the land is bought.</summary>
public static class NeighbourScene
{
    /// <summary>Over the yard behind it.</summary>
    private const int FrontOrder = 9000;

    /// <summary>Over the lot, below all that stands in the yard before it.</summary>
    private const int BackOrder = ItemTemplates.ShadowOrder - 5;

    /// <summary>Behind the player's things, so that a finger on their fence takes the fence.</summary>
    private const float TouchDepth = 20;

    private static readonly Vector2 PicnicSlot = new(0, -1);

    /// <summary>By the slot of the yard: where on it, in cells and their height, and how.</summary>
    private static readonly (Vector2 Slot, Art.Breed Breed, Point3 At, Pose Pose, Facing Facing, string Sound)[] All =
    [
        (new(-1, 0), Neighbours.OldCat, SeatOf(new("Bench", 16.5f, 4.6f, .9f), 1), Pose.Sleep, Facing.Right, SoundId.CatMeow),
        (new(-1, 0), Neighbours.Kitten, new(14.4f, .9f, 0), Pose.Sit, Facing.Right, SoundId.CatMeow),
        (PicnicSlot, Neighbours.Puppy, new(.9f, 21, 0), Pose.Sit, Facing.Left, SoundId.DogBark),
        (PicnicSlot, Neighbours.BlackCat, AtPicnic(1), Pose.Sit, Facing.Left, SoundId.CatMeow),
        (PicnicSlot, Neighbours.Terrier, AtPicnic(-1), Pose.Wave, Facing.Right, SoundId.DogBark),
        (new(1, 0), Neighbours.Spaniel, SeatOf(new("Bench", 15.5f, 23), 1), Pose.Sit, Facing.Left, SoundId.DogBark),
    ];

    /// <summary>Relative to the middle of the yard.</summary>
    public static IEnumerable<SceneObject> On(Yard yard, SpriteCache spriteCache)
    {
        var actors = new List<Actor>();
        foreach (var (slot, breed, at, pose, facing, sound) in All)
        {
            if (slot != yard.Slot)
                continue;
            var actor = new Actor(breed, pose) { Facing = facing };
            var view = new AnimalView(actor) { Order = slot.X + slot.Y > 0 ? BackOrder : FrontOrder };
            actors.Add(actor);
            yield return new("Neighbour")
            {
                Position = PlaceOf(at),
                Depth = TouchDepth,
                Components = [view, new ReactsToClick(Reaction.None, sound) { Reacted = actor.Joy }],
            };
        }
        if (yard.Slot != PicnicSlot)
            yield break;
        foreach (var part in Snowman(spriteCache, actors))
            yield return part;
    }

    /// <summary>He lifts his hat, and the animals look at him.</summary>
    private static SceneObject[] Snowman(SpriteCache spriteCache, List<Actor> friends)
    {
        var snowman = spriteCache.Get("Snowman", Lots.RenderSnowman, Land.Unit, Layer.World);
        var hat = spriteCache.Get("SnowmansHat", Lots.RenderSnowmansHat, Land.Unit, Layer.World);
        var place = PlaceOf(new(Lots.Picnic.X, Lots.Picnic.Y, 0));
        var shownSnowman = SettledSnow.Build(() => snowman, FrontOrder - 2, place, hidesAfar: false);
        var shownHat = SettledSnow.Build(() => hat, FrontOrder - 1, place, hidesAfar: false);
        var lift = new ReactsToClick(Reaction.Lift, SoundId.Talk, Land.Unit) { Reacted = Look };
        shownHat.Add(lift);
        shownSnowman.Add(new ReactsToClick(Reaction.None, SoundId.Talk) { Reacted = Greet });
        shownSnowman.Depth = shownHat.Depth = TouchDepth;
        return [shownSnowman, shownHat];

        void Greet()
        {
            lift.Move();
            Look();
        }

        void Look() => friends.ForEach(static friend => friend.Nod());
    }

    private static Vector2 PlaceOf(Point3 at) => Land.InWorld(at.X - Yard.Size / 2f, at.Y - Yard.Size / 2f, at.Z);

    /// <summary>On the blanket, or beside the snowman that stands there in winter: 1 is on the right.</summary>
    private static Point3 AtPicnic(int side) => new(Lots.Picnic.X + side + .2f, Lots.Picnic.Y - side + .2f, 0);

    private static Point3 SeatOf(LotProp prop, int seat)
    {
        var item = prop.Item;
        var at = item.Seats[seat].At;
        return new(prop.X + (at.X - item.Width / 2f) * prop.Size, prop.Y + (at.Y - item.Depth / 2f) * prop.Size, at.Z * prop.Size);
    }
}
