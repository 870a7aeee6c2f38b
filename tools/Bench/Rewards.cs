/*
 * Opens a park with a dialog over it, lets one flight of coins pass unmeasured, and returns the
 * median CPU time of the main thread over 90 frames of a second flight. The scene is closed before
 * the result is sorted out.
 */
using Brambleway;
using Vesk.Effect;
using Vesk.UI;

namespace Bench;

/// <summary>Measures frame time while 50 coins fly over an open dialog, with the park behind it.</summary>
internal static class Rewards
{
    private const int FlightFrames = 90;

    public static double Frame(BenchGame bench)
    {
        var scene = PlayScene.Open(bench.Game.Application);
        Play(bench, seconds: 1);
        scene.Container.Get<SingleOptionDialog>().Ask(new("Thank you!"), new("Hooray!", static () => { }, Theme.Pay));
        Fly(scene.Container.Get<UIRewardEffects>());
        Play(bench, seconds: 2);

        // The first flight has already run its code and had its sprites finished by Play, so this
        // one shows the steady cost and not that of a first use.
        Fly(scene.Container.Get<UIRewardEffects>());
        var main = new double[FlightFrames];
        for (var i = 0; i < FlightFrames; i++)
        {
            var before = ThreadTime.Milliseconds;
            bench.Window.Show(bench.Game.Stage);
            main[i] = ThreadTime.Milliseconds - before;
        }
        bench.Game.Stage.Close(scene);
        Array.Sort(main);
        return main[FlightFrames / 2];
    }

    private static void Fly(UIRewardEffects rewards) => rewards.FlyCoins(new(0, 1000), new(2, 1005));

    private static void Play(BenchGame bench, int seconds)
    {
        for (var i = 0; i < seconds * 60; i++)
        {
            bench.Window.Show(bench.Game.Stage);
            bench.Game.Stage.SpriteCache.Finish();
        }
    }
}
