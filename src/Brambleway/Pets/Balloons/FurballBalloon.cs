using Art;
using Engine;

namespace Brambleway;

/// <summary>Shows that a pet wants to be combed; each tap combs out one fur ball.</summary>
public sealed class FurballBalloon : TapBalloon
{
    public static SceneObject Build(SpriteCache spriteCache) =>
        BalloonLook.Build(spriteCache, new FurballBalloon(), [BalloonLook.Part(spriteCache, "Comb", BalloonArt.Comb, scale: .84f)]);
}
