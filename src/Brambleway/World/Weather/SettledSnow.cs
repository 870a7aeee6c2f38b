using System.Numerics;
using Engine;

namespace Brambleway;

/// <summary>Snow that lies on a thing of the park in winter.</summary>
public class SettledSnow(Picture picture, Func<Sprite?> snow) : Component
{
    [Inject] private readonly SnowingPlayer weather = null!;
    [Inject] private readonly Areas areas = null!;

    private bool isShown;

    /// <summary>Whether the snow must not melt yet. It is asked from the time on at which it stops to snow.</summary>
    protected virtual bool IsFrozen => false;

    /// <summary>What can't be seen takes no memory: the park, while the player is in a wild place. The kitchen opens there, too.</summary>
    protected bool IsNear => areas.Current == Areas.Id.My || Object.Layer == Layer.Interface;

    protected Picture Picture { get; } = picture;

    public static SceneObject Build(Func<Sprite?> snow, int order, Vector2 position = default, bool hidesAfar = true)
    {
        var picture = new Picture { Order = order, HidesAfar = hidesAfar };
        return new(nameof(SettledSnow)) { Position = position, Components = [picture, new SettledSnow(picture, snow)] };
    }

    protected override void Updated(float seconds)
    {
        if (!IsNear || (!weather.HasSnow && !isShown))
            return;
        var isFrozen = isShown && !weather.IsPlaying && IsFrozen;
        isShown = weather.IsWinter || isFrozen;
        if (!isShown && snow() is { } next)
            Prepare(next);
        Show(isShown);
    }

    /// <summary>Requests a sprite that will be shown soon.</summary>
    protected virtual void Prepare(Sprite sprite) => Stage.SpriteCache.Request(sprite);

    protected virtual void Show(bool isWinter) => Picture.Sprite = isWinter ? snow() : null;
}
