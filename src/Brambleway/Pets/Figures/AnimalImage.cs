using System.Numerics;
using Art;
using Engine;

namespace Brambleway;

/// <summary>Shows one of the game's animals in the interface.</summary>
public sealed class AnimalImage(Actor actor, float height, AnimalPart part = AnimalPart.Whole) : PuppetImage(actor, height, part)
{
    private (BreedScriptableDictionary.Key Breed, float Unit, Sprite Shape)? stranger;

    public AnimalImage(BreedScriptableDictionary.Key breed, float height, Pose pose = Pose.Sit, Facing facing = Facing.Left)
        : this(new Actor(breed, pose) { Facing = facing }, height)
    {
    }

    public Actor Actor { get; } = actor;

    /// <summary>Shows only its shape: the player doesn't know it yet.</summary>
    public bool IsStranger { get; set; }

    protected override void Draw(Painter painter)
    {
        if (!IsStranger)
        {
            base.Draw(painter);
            return;
        }
        var unit = AnimalHeight / Art.Puppet.Height;
        if (stranger is not { } known || known.Breed != Actor.Breed || known.Unit != unit)
            stranger = known = (Actor.Breed, unit, LoadShape(Scene!.Stage.SpriteCache, Breeds.Get($"{Actor.Breed}"), unit));
        var space = painter.Space;
        painter.Space = Matrix3x2.CreateTranslation(Area.Middle.X, Area.Bottom) * space;
        painter.Draw(known.Shape, Tint);
        painter.Space = space;
    }

    /// <summary>Static, since the cache keeps the drawing.</summary>
    private static Sprite LoadShape(SpriteCache spriteCache, Breed breed, float unit) =>
        spriteCache.Get($"Stranger {breed.Key} {unit}", scale => Stills.Silhouette(breed).Render(scale * unit));
}
