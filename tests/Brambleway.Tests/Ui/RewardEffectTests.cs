/*
 * Plays flying reward icons on a layer of their own and checks their spread, arrival, settings and
 * clean-up. The constructor hangs the effect on the layer, shows it and holds the stage's clocks;
 * a plain Play then waits for Release, while FlyCoins and a Play after SetUpdate(true) still move.
 * Time passes only through the scene player, and flights are counted as active children, because
 * finished icons stay on the layer inactive.
 */
using System.Numerics;
using Engine;
using Player;
using Vesk.Effect;

namespace Brambleway.Tests;

public sealed class RewardEffectTests : IDisposable
{
    private static readonly Vector2 Purse = new(1, 3);

    private readonly ScenePlayer play = new();
    private readonly UIRewardEffects rewards = new();
    private readonly SceneObject place;

    public RewardEffectTests()
    {
        place = new Layers("Rewards") { Components = [rewards] };
        play.Show((Element)place);
        play.Stage.Clocks.Hold(this);
    }

    private IEnumerable<SceneObject> Flying => place.Children.Where(icon => icon.Active);

    [Fact]
    public void Fifty_coins_leave_one_after_another_each_on_its_own_way_and_all_arrive()
    {
        rewards.FlyCoins(default, Purse);
        play.Wait(seconds: .35);
        Assert.Equal(50, Flying.Count());
        // An icon that has not left is still exactly at the start, so after .35 s about half of
        // the 50 are under way.
        Assert.InRange(Flying.Count(icon => icon.WorldPosition != default), 22, 27);

        play.Wait(seconds: .7);
        Assert.Equal(50, Flying.DistinctBy(icon => icon.WorldPosition).Count());

        play.Wait(seconds: .6);
        Assert.Contains(Flying, icon => icon.Scale.X > 1.08f);
        play.Wait(seconds: .7);
        Assert.Empty(Flying);
        // Far fewer sounds than the 50 coins are expected, since one per arrival would exceed 18.
        Assert.InRange(play.Audio.Played.Count(static sound => sound == "coin_one"), 4, 18);
    }

    [Fact]
    public void Settings_apply_to_one_play_only()
    {
        var arrived = 0;
        rewards.SetOnFirstDoPathComplete(() => arrived++).SetUpdate(true).SetRandomizeHandleAAngle(90, 90);
        Play();
        play.Wait(seconds: .1);
        // Start and target both have x = 0, so a straight path would keep x at 0; the 90 degree
        // handle bends it sideways.
        Assert.All(Flying, icon => Assert.NotEqual(0, icon.WorldPosition.X));
        play.Wait(seconds: 1);
        Assert.Equal(1, arrived);

        // Nothing is set before this second play: it stands still under the held clocks, and its
        // arrival after Release leaves the count at 1.
        Play();
        play.Wait(seconds: 1);
        Assert.All(Flying, icon => Assert.Equal(default, icon.WorldPosition));
        play.Stage.Clocks.Release(this);
        play.Wait(seconds: 1);
        Assert.Equal((1, 0), (arrived, Flying.Count()));
    }

    [Fact]
    public void A_thousand_plays_leave_nothing_behind()
    {
        for (var i = 0; i < 1000; i++)
        {
            rewards.SetUpdate(true);
            Play();
            play.Step(3);
        }
        play.Wait(seconds: 1);
        Assert.Empty(Flying);
        Assert.Equal(0, play.Stage.Tweens.Count);
        // 1000 plays of 4 icons make 4000 flights, so at most 120 children means that icons are
        // used again.
        Assert.InRange(place.Children.Count, 50, 120);
    }

    public void Dispose() => play.Dispose();

    private void Play() => rewards.Play(
        default, new(0, 2), moveDuration: .4f, spawnDuration: .1f, amount: 4, SignSprites.OnScreen(play.Stage.SpriteCache, Art.Icons.Heart));
}
