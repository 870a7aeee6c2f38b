using System.Numerics;
using Art;
using Engine;
using Vesk.Animation;

namespace Brambleway;

/// <summary>Shows an animated animal in the interface, standing on the middle of its lower edge. It moves in real time.</summary>
public sealed class AnimalImage : Element
{
    private readonly AnimalPart part;
    private PuppetSprites? sprites;

    public AnimalImage(BreedScriptableDictionary.Key breed, float height, Pose pose = Pose.Sit, Facing facing = Facing.Left)
        : this(new Actor(breed, pose) { Facing = facing }, height)
    {
    }

    public AnimalImage(Actor actor, float height, AnimalPart part = AnimalPart.Whole)
        : base("Animal")
    {
        Actor = actor;
        this.part = part;
        AnimalHeight = height;
        actor.UpdateMode = UpdateMode.UnscaledTime;
        if (part is AnimalPart.Whole or AnimalPart.Behind or AnimalPart.WithoutShadow)
            Add(actor);
    }

    public Actor Actor { get; }

    /// <summary>The height of a sitting animal of the usual size.</summary>
    public float AnimalHeight
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            (Width, Height) = (value, value);
            sprites = null;
        }
    }

    protected override void Draw(Painter painter)
    {
        var unit = AnimalHeight / Puppet.Height;
        var origin = new Vector2(Area.Middle.X, Area.Bottom);
        sprites ??= new(Actor, Scene!.Stage.SpriteCache, Layer.Interface, unit);
        Actor.Aim(this, origin, unit);
        sprites.Draw(painter, part, origin, unit, Tint, default);
    }
}
