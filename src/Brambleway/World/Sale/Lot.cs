using System.Numerics;
using Art;
using Engine;

namespace Brambleway;

/// <summary>
/// Unbought land, drawn as one picture with its plants. When it is cleared, the plants become separate sprites and vanish one
/// after another.
/// </summary>
public sealed class Lot(Lots.Zone zone, int kind, Picture summer, Picture winter) : Component
{
    /// <summary>Over the new fences.</summary>
    private const int ThingOrder = 9000;

    private const float GroundSeconds = .25f;
    private const float FirstSeconds = .4f;
    private const float NextSeconds = .04f;
    private const float VanishSeconds = .1f;

    [Inject] private readonly SpriteCache spriteCache = null!;
    [Inject] private readonly SnowingPlayer snow = null!;

    /// <summary>With everything that stands on it, in its season.</summary>
    public Sprite Look => snow.IsWinter && winter.Sprite is { IsPainted: true } white ? white : summer.Sprite!;

    /// <summary>In the world.</summary>
    public Vector2 Middle => Vector2.Transform(Land.InWorld(Lots.Side / 2f, Lots.Side / 2f), Object.ToWorld);

    private IEnumerable<(LotProp Prop, Sprite Sprite)> Things => snow.IsWinter
        ? Lots.WinterProps(zone, kind).Select(prop =>
            (prop, spriteCache.Get($"Scenery/{prop.Name}/InSnow", prop.Item.RenderInSnow, Land.Unit, Layer.World)))
        : Lots.Props(zone, kind).Select(prop =>
            (prop, spriteCache.Get($"Scenery/{prop.Name}", prop.Item.Render, Land.Unit, Layer.World)));

    /// <summary>Call this shortly before clearing: it requests the separate sprites.</summary>
    public void Prepare()
    {
        foreach (var thing in Things)
            spriteCache.Request(thing.Sprite);
    }

    public void Clear(Action onEnd)
    {
        summer.FadeTo(0, GroundSeconds);
        winter.FadeTo(0, GroundSeconds);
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
        if (last != null)
            last.OnEnd(onEnd);
        else
            CallLater(onEnd, FirstSeconds);
    }
}
