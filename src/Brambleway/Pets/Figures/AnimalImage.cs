using Art;

namespace Brambleway;

/// <summary>Shows one of the game's animals in the interface.</summary>
public sealed class AnimalImage(Actor actor, float height, AnimalPart part = AnimalPart.Whole) : PuppetImage(actor, height, part)
{
    public AnimalImage(BreedScriptableDictionary.Key breed, float height, Pose pose = Pose.Sit, Facing facing = Facing.Left)
        : this(new Actor(breed, pose) { Facing = facing }, height)
    {
    }

    public Actor Actor { get; } = actor;
}
