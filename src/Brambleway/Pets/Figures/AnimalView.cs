using System.Numerics;
using Art;
using Engine;

namespace Brambleway;

/// <summary>Shows an animated animal in a scene, standing on the origin of its object.</summary>
public sealed class AnimalView : Picture
{
    /// <summary>The length of a drawing's unit in the park; a sitting animal is about 125 of them high.</summary>
    public const float ParkUnit = ItemLook.Unit * Puppet.ParkScale;

    /// <summary>Seconds.</summary>
    private const float LongestWait = 3;

    private readonly AnimalPart part;
    private PuppetSprites? sprites;

    public AnimalView(BreedScriptableDictionary.Key breed, Pose pose = Pose.Sit, Facing facing = Facing.Left)
        : this(new Actor(breed, pose) { Facing = facing })
    {
    }

    public AnimalView(Actor actor, AnimalPart part = AnimalPart.Whole)
    {
        Actor = actor;
        this.part = part;
        actor.Changed += Touch;
    }

    public Actor Actor { get; }

    /// <summary>The length of a drawing's unit in the space of the object.</summary>
    public float Unit { get; init; } = ParkUnit;

    /// <summary>On the interface layer: how many design units of the screen one unit of the object's space covers.</summary>
    public float ScreenUnits { get; init; } = 1;

    /// <summary>Head and body, without tail and props.</summary>
    public override Area Extent => Actor.AreaOf(Actor.Puppet.Box, Unit);

    /// <summary>The point of the world above the head, for balloons.</summary>
    public Vector2 Top => Vector2.Transform(new(Actor.Puppet.Head.X * Unit, Extent.Top), Object.ToWorld);

    /// <summary>Whether it can be shown whole.</summary>
    public bool IsPainted => Sprites.IsPainted;

    private PuppetSprites Sprites => sprites ??= new(
        Actor,
        Stage.SpriteCache,
        Object.Layer,
        Object.Layer == Layer.World ? Unit / ItemLook.Unit : Unit * ScreenUnits,
        Object.Layer == Layer.World ? ItemLook.Unit : 1);

    public override bool Covers(Vector2 point) => Extent.Contains(point);

    /// <summary>Takes the place of another view of the same animal, without a gap.</summary>
    public void Follow(AnimalView other) => Sprites.Follow(other.Sprites);

    /// <summary>Requests the animal's sprites in advance. The object must be in a scene, but may be inactive.</summary>
    public void Prepare() => Sprites.Prepare();

    /// <summary>Requests the sprites, and returns whether they are painted, or have taken too long to wait for.</summary>
    public Func<bool> PrepareToAppear()
    {
        var latest = Stage.Clocks.Real.Seconds + LongestWait;
        Prepare();
        return () => Sprites.IsPainted || Stage.Clocks.Real.Seconds > latest;
    }

    protected override void Created()
    {
        if (part is AnimalPart.Whole or AnimalPart.Behind)
            Object.Add(Actor);
    }

    protected override void Disabled() => sprites?.Reset();

    protected override void Draw(Painter painter)
    {
        var tint = Tint.WithAlpha((byte)(Tint.Alpha * Opacity));
        if (tint.Alpha == 0)
            return;
        Actor.Aim(Object, default, Unit);
        Sprites.Draw(painter, part, default, Unit, tint, Look);
    }
}
