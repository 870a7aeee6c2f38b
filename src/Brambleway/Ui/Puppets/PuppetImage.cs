using System.Numerics;
using Art;
using Engine;
using Vesk.Animation;

namespace Brambleway;

/// <summary>Shows an animated animal in the interface, standing on the middle of its lower edge. It moves in real time.</summary>
public class PuppetImage : Element
{
    private readonly AnimalPart part;
    private PuppetSprites? sprites;
    private (Breed Breed, Sprite Shape)? stranger;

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

    /// <summary>Shows only its shape: the player doesn't know it yet.</summary>
    public bool IsStranger { get; set; }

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
            stranger = null;
        }
    }

    /// <summary>Has another animal painted as it would look here.</summary>
    public void PaintAhead(LivePuppet next, bool isStranger)
    {
        var (cache, unit) = (Scene!.Stage.SpriteCache, AnimalHeight / Art.Puppet.Height);
        if (isStranger)
            cache.Request(LoadShape(cache, next.Figure, unit));
        else
            new PuppetSprites(next, cache, Layer.Interface, unit).Prepare();
    }

    protected override void Draw(Painter painter)
    {
        var unit = AnimalHeight / Art.Puppet.Height;
        var origin = new Vector2(Area.Middle.X, Area.Bottom);
        if (IsStranger)
        {
            DrawShape(painter, origin, unit);
            return;
        }
        sprites ??= new(Puppet, Scene!.Stage.SpriteCache, Layer.Interface, unit);
        Puppet.Aim(this, origin, unit);
        sprites.Draw(painter, part, origin, unit, Tint, default);
    }

    private void DrawShape(Painter painter, Vector2 origin, float unit)
    {
        if (stranger?.Breed != Puppet.Figure)
            stranger = (Puppet.Figure, LoadShape(Scene!.Stage.SpriteCache, Puppet.Figure, unit));
        var space = painter.Space;
        painter.Space = Matrix3x2.CreateTranslation(origin) * space;
        painter.Draw(stranger!.Value.Shape, Tint);
        painter.Space = space;
    }

    /// <summary>Static, since the cache keeps the drawing.</summary>
    private static Sprite LoadShape(SpriteCache spriteCache, Breed breed, float unit) =>
        spriteCache.Get($"Stranger {breed.Key} {unit}", scale => Stills.Silhouette(breed).Render(scale * unit));
}
