using System.Numerics;
using Art;
using Engine;

namespace Brambleway;

/// <summary>Stands where the neighbours had their picnic. They build it when the land is white, and it is the first to melt.</summary>
public sealed class PicnicSnowman : Component
{
    private const float Seconds = .35f;

    [Inject] private readonly SnowingPlayer snow = null!;

    private bool isBuilt;

    public static SceneObject Build(SpriteCache spriteCache, Vector2 position, int order)
    {
        var sprite = spriteCache.Get("Snowman", Lots.RenderSnowman, Land.Unit, Layer.World);
        return new(nameof(PicnicSnowman)) { Position = position, Scale = new(0), Components = [new PicnicSnowman(), new Picture(sprite) { Order = order }] };
    }

    protected override void Updated(float seconds)
    {
        if (isBuilt == (snow.Settled == 1))
            return;
        isBuilt = !isBuilt;
        Object.ScaleTo(isBuilt ? 1 : 0, Seconds);
    }
}
