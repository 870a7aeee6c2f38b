using System.Numerics;
using Engine;

namespace Brambleway;

/// <summary>Snow that settles on a thing while it snows.</summary>
public class SettledSnow(SnowPicture picture, Func<Sprite?> snow) : Component
{
    [Inject] private readonly SnowingPlayer weather = null!;

    private float settled;

    /// <summary>Whether the snow must not melt yet.</summary>
    protected virtual bool IsFrozen => false;

    protected SnowPicture Picture { get; } = picture;

    public static SceneObject Build(Func<Sprite?> snow, int order, Vector2 position = default, bool hidesAfar = true)
    {
        var picture = new SnowPicture { Order = order, HidesAfar = hidesAfar };
        return new(nameof(SettledSnow)) { Position = position, Components = [picture, new SettledSnow(picture, snow)] };
    }

    protected override void Updated(float seconds)
    {
        if (weather.Settled == 0 && settled == 0)
            return;
        if (weather.Settled != settled && !(settled == 1 && IsFrozen))
            Picture.Cover = settled = weather.Settled;
        Show(settled);
    }

    protected virtual void Show(float settled) => Picture.Sprite = settled > 0 ? snow() : null;
}
