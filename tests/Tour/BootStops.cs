/*
 * Starts the game itself instead of opening a scene, and photographs the first frame, the splash,
 * the opening in seven pictures a quarter of a second apart, and the park after one more second.
 */
namespace Tour;

/// <summary>From the start of the game to the open park.</summary>
public sealed class BootStops : Stops
{
    protected override void Visit()
    {
        Play.Game.Start();
        Play.Step();
        Photograph("first");
        Play.Wait(seconds: 1);
        Photograph("splash");
        Play.WaitForWorkers(() => Play.Stage.Find("Play") != null, "the park");
        for (var i = 0; i < 7; i++)
        {
            Photograph($"opening{i}");
            Play.Wait(seconds: .25);
        }
        Play.Wait(seconds: 1);
        Photograph("open");
    }
}
