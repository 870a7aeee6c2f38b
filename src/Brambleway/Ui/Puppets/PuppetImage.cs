using System.Numerics;
using Engine;
using Vesk.Animation;

namespace Brambleway;

/// <summary>Shows an animated animal in the interface, standing on the middle of its lower edge. It moves in real time.</summary>
public class PuppetImage : Element
{
    private readonly AnimalPart part;
    private PuppetSprites? sprites;

    public PuppetImage(LivePuppet puppet, float height, AnimalPart part = AnimalPart.Whole)
        : base("Animal")
    {
        Puppet = puppet;
        this.part = part;
        AnimalHeight = height;
        puppet.UpdateMode = UpdateMode.UnscaledTime;
        if (part is AnimalPart.Whole or AnimalPart.Behind or AnimalPart.WithoutShadow)
            Add(puppet);
    }

    public LivePuppet Puppet { get; }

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
        var unit = AnimalHeight / Art.Puppet.Height;
        var origin = new Vector2(Area.Middle.X, Area.Bottom);
        sprites ??= new(Puppet, Scene!.Stage.SpriteCache, Layer.Interface, unit);
        Puppet.Aim(this, origin, unit);
        sprites.Draw(painter, part, origin, unit, Tint, default);
    }
}
