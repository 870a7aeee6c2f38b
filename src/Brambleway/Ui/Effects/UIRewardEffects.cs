using System.Numerics;
using Art;
using Brambleway;
using Engine;

namespace Vesk.Effect;

/// <summary>Sends icons over the screen, also over open windows, to the balance that receives them.</summary>
public sealed class UIRewardEffects : RewardEffects
{
    private const float MoveSeconds = 1.4f;

    [Inject] private readonly SpriteCache spriteCache = null!;

    protected override int PoolSize => 50;

    /// <summary>A fountain of coins, each on its own curve; one in five plays a sound.</summary>
    public void FlyCoins(Vector2 from, Vector2 to, float moveDuration = MoveSeconds) =>
        SetArriveSoundId(SoundId.CoinOne, 20)
            .SetRandomizeHandleAAngle(-360, 360)
            .SetHandleBRate(.3f)
            .SetSpinning()
            .SetUpdate(true)
            .Play(from, to, moveDuration, spawnDuration: .7f, amount: 50, SignSprites.OnScreen(spriteCache, Currency.GleamingCoin));

    /// <summary>Tumbling clovers, one after another.</summary>
    public void FlyClovers(Vector2 from, Vector2 to, float moveDuration = MoveSeconds, float spawnDuration = .8f) =>
        SetArriveSoundId(SoundId.Clover, 70)
            .SetSpinning()
            .SetUpdate(true)
            .Play(from, to, moveDuration, spawnDuration, amount: 10, SignSprites.OnScreen(spriteCache, Currency.EdgedClover));

    protected override SceneObject MakeIcon() => new Image("Icon") { Components = [new RewardEffect()] };
}
