using Art;
using Engine;

namespace Brambleway;

/// <summary>Snow that settles on the roof of the ice-cream stand while it snows.</summary>
public sealed class RoofSnow(Picture picture, Sprite snow) : Component
{
    private const float SettleSeconds = 6;

    [Inject] private readonly SnowingPlayer weather = null!;

    private float settled;

    public static SceneObject Build(SpriteCache spriteCache, ItemLook stand)
    {
        var snow = spriteCache.Get("Stands/Snow", Stands.Snow.Render, ItemLook.Unit, Layer.World);
        var picture = new Picture { Order = ItemTemplates.FrontOrder + 1, HidesAfar = true };
        return new(nameof(RoofSnow)) { Position = stand.Corner, Components = [picture, new RoofSnow(picture, snow)] };
    }

    /// <summary>
    /// In summer the picture has no sprite: the sorting of the park waits until all sprites of a thing are painted. Snow that lies
    /// keeps its opacity, since it fades with the stand in the editor.
    /// </summary>
    protected override void Updated(float seconds)
    {
        var next = Math.Clamp(settled + (weather.IsPlaying ? seconds : -seconds) / SettleSeconds, 0, 1);
        if (next == settled)
            return;
        picture.Alpha = settled = next;
        picture.Sprite = settled > 0 ? snow : null;
    }
}
