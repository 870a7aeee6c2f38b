using System.Numerics;
using Engine;

namespace Brambleway;

/// <summary>Snow that settles on a thing while it snows.</summary>
public sealed class SettledSnow(Picture picture, Func<Sprite> snow) : Component
{
    private const float SettleSeconds = 6;

    [Inject] private readonly SnowingPlayer weather = null!;

    private float settled;

    public static SceneObject Build(Func<Sprite> snow, int order, Vector2 position = default)
    {
        var picture = new Picture { Order = order, HidesAfar = true };
        return new(nameof(SettledSnow)) { Position = position, Components = [picture, new SettledSnow(picture, snow)] };
    }

    /// <summary>
    /// In summer the picture has no sprite: the sorting of the park waits until all sprites of a thing are painted. Snow that lies
    /// keeps its opacity, since it fades with the stand in the editor.
    /// </summary>
    protected override void Updated(float seconds)
    {
        var next = Math.Clamp(settled + (weather.IsPlaying ? seconds : -seconds) / SettleSeconds, 0, 1);
        if (next == 0 && settled == 0)
            return;
        if (next != settled)
            picture.Alpha = settled = next;
        picture.Sprite = settled > 0 ? snow() : null;
    }
}
