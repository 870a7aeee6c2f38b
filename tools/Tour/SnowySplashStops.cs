namespace Tour;

/// <summary>The first thing that players see in December.</summary>
public sealed class SnowySplashStops : Stops
{
    public override Shape[] Shapes => [Shape.Wide, Shape.Phone];

    protected override DateOnly Day => new(2024, 12, 24);

    protected override void Visit()
    {
        Play.Game.Start();
        Play.Step(3);
        Play.WaitForWorkers(() => !Play.Stage.SpriteCache.IsBusy, "the pictures of the splash");
        Play.Wait(seconds: 2.6);
        Photograph();
    }
}
