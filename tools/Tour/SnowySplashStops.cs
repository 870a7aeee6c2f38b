using Player;

namespace Tour;

/// <summary>The first thing that players see if the park will open in snow.</summary>
public sealed class SnowySplashStops : Stops
{
    public override Shape[] Shapes => [Shape.Wide, Shape.Phone];

    protected override void Visit()
    {
        GameStates.Prepare(Play.Application, GameState.TutorialsDone);
        Play.SetWeather(isSnowing: true);
        Play.Game.Start();
        Play.Step(3);
        Play.WaitForWorkers(() => !Play.Stage.SpriteCache.IsBusy, "the pictures of the splash");
        Play.Wait(seconds: 2.6);
        Photograph();
    }
}
