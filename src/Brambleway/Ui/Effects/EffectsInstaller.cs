/*
 * Places the shared effects in three layers of the play scene, namely world, HUD and messages, and
 * registers their types in Bind. An effect added to one of the lists needs its own entry there as
 * well if other code is to receive it through the bindings.
 */
using Engine;
using Vesk.Animation;
using Vesk.Effect;
using Vesk.Optimize;

namespace Brambleway;

/// <summary>Flying rewards, praise, balloons and fireworks: effects that every subsystem may call.</summary>
public sealed class EffectsInstaller : PlayInstaller
{
    public override IEnumerable<SceneObject> World =>
    [
        new("RewardEffects") { Components = [new RewardEffects()] },
        new("GetBalloons") { Components = [new GetBalloons()] },
        new("OverDrawPreventer") { Components = [new OverDrawPreventer()] },
    ];

    public override IEnumerable<Element> Hud => [PraiseScene.Build(), NumberEffect.Build()];

    /// <summary>Rewards fly over everything that is open.</summary>
    public override IEnumerable<Element> Messages =>
    [
        Fireworks.Build(),
        new Layers("UIRewardEffects") { Components = [new UIRewardEffects()] },
    ];

    /// <summary>
    /// Payout is registered with Single rather than Found, and none of the lists above names it.
    /// </summary>
    public override void Bind(PlayBindings play) => play
        .Found<RewardEffects>()
        .Found<GetBalloons>()
        .Found<OverDrawPreventer>()
        .Found<FeedbackEffect>()
        .Found<NumberEffect>()
        .Found<Fireworks>()
        .Found<UIRewardEffects>()
        .Single<Payout>();
}
