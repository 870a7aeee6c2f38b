using Art;
using Engine;

namespace Brambleway;

/// <summary>
/// Land that nobody has bought yet, as one picture with all that grows on it. When it is cleared, its things come apart and
/// vanish one after another.
/// </summary>
public sealed class Lot(Lots.Zone zone, int kind) : Component
{
    /// <summary>Over the new fences.</summary>
    private const int ThingOrder = 9000;

    private const float GroundSeconds = .25f;
    private const float FirstSeconds = .4f;
    private const float NextSeconds = .04f;
    private const float VanishSeconds = .1f;

    [Inject] private readonly SpriteCache spriteCache = null!;

    private IEnumerable<(LotProp Prop, Sprite Sprite)> Things => Lots.Props(zone, kind).Select(prop =>
        (prop, spriteCache.Get($"Scenery/{prop.Name}", prop.Item.Render, Land.Unit, Layer.World)));

    /// <summary>To be called a moment before it is cleared: the things are not drawn one by one until then.</summary>
    public void Prepare()
    {
        foreach (var thing in Things)
            spriteCache.Want(thing.Sprite);
    }

    public void Clear(Action onEnd)
    {
        Object.Get<Picture>().FadeTo(0, GroundSeconds);
        Tween? last = null;
        foreach (var (i, (prop, sprite)) in Things.Index())
        {
            var foot = Land.InWorld(prop.Item.Width / 2f, prop.Item.Depth / 2f);
            var thing = new SceneObject("Thing")
            {
                Position = Land.InWorld(prop.X, prop.Y),
                Scale = new(prop.Size),
                Children = [new("Sprite") { Position = -foot, Components = [new Picture(sprite) { Order = ThingOrder + i }] }],
            };
            Object.Add(thing);
            last = thing.ScaleTo(0, VanishSeconds).After(FirstSeconds + i * NextSeconds);
        }
        last?.OnEnd(onEnd);
    }
}
