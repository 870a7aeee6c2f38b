/*
 * Stands in for a real pet on attachable furniture, with its identity, breed and level fixed at
 * construction. Bring puts it into a park; after that the furniture calls its overrides, which
 * draw the pose of the seat and record the order and the giving up for a caller to read.
 */
using Art;
using Brambleway;
using Engine;
using Vesk.Touch;
using Species = Brambleway.BreedScriptableDictionary.Species;

namespace Player;

/// <summary>An animal that only sits where it is put.</summary>
public sealed class StandInPet(int id, BreedScriptableDictionary.Key breed, int level = 1) : PetGameObject
{
    private static readonly BreedScriptableDictionary.Key[] Cats =
        [BreedScriptableDictionary.Key.Tom, BreedScriptableDictionary.Key.Tabby, BreedScriptableDictionary.Key.Cheese];

    [Inject] private readonly SpriteCache spriteCache = null!;

    public override int InstanceId => id;

    public override BreedScriptableDictionary.Key Breed => breed;

    /// <summary>
    /// Any breed missing from Cats counts as a dog, so a further cat has to be added there.
    /// </summary>
    public override Species Species => Cats.Contains(breed) ? Species.Cat : Species.Dog;

    public override int Level => level;

    public int Order { get; private set; }

    /// <summary>Whether it was told that its seat goes away.</summary>
    public bool HasGivenUp { get; private set; }

    public static StandInPet Bring(SceneObject park, int id, BreedScriptableDictionary.Key breed, int level = 1)
    {
        var pet = new StandInPet(id, breed, level);
        park.Add(new SceneObject($"{breed}")
        {
            Components = [pet],
            Children = [new("Sprite") { Components = [new Picture(), new HitArea(), new TouchSelectable()] }],
        });
        return pet;
    }

    public override void SetAttachable(AttachableFurnitureGameObject? attachable)
    {
        // Without a seat it goes back to the root of its scene and keeps the sprite of its last
        // pose.
        if (attachable == null)
        {
            Object.MoveTo(Object.Scene!.Root);
            return;
        }
        // The furniture must already have this id in one of its slots, because the slot's index
        // decides the pose.
        var pose = attachable.Slots[attachable.SlotIndexOf(id)].Pose;
        // The key names both breed and pose, the two things the drawing depends on, so different
        // looks don't share a cached sprite.
        TouchSelectableSpriteRenderer.Sprite = spriteCache.Get(
            $"Pet/{breed}/{pose}", new Animal(Breeds.Get($"{breed}"), pose).Render, ItemLook.Unit, Layer.World);
    }

    public override void SetSortingOrderAndZDepth(int order, float z)
    {
        Order = order;
        TouchSelectableSpriteRenderer.Order = order;
    }

    public override void GiveUpWishes() => HasGivenUp = true;
}
