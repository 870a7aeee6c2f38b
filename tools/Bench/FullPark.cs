using System.Diagnostics;
using System.Numerics;
using Brambleway;
using Engine;
using Player;

namespace Bench;

/// <summary>The game itself with all 49 yards, paved, fenced and furnished, and all 52 pets on its seats, dressed, in snow.</summary>
internal static class FullPark
{
    private const int WarmUp = 90;
    private const int Measured = 60;

    /// <summary>So far away that all yards are in sight.</summary>
    private const float Everything = 72;

    private static Scene? scene;
    private static double building;
    private static double drawing;

    /// <summary>From a loaded game to the first frame of the park.</summary>
    public static double Building(BenchGame bench)
    {
        Open(bench);
        return building;
    }

    /// <summary>From the first frame until nothing in it is missing.</summary>
    public static double Drawing(BenchGame bench)
    {
        Open(bench);
        return drawing;
    }

    /// <summary>The memory use of a game that starts with this park, and may go on to all places of the wild animals.</summary>
    public static double Memory(BenchGame bench, bool travels = false)
    {
        using var play = new ScenePlayer();
        Fill(play.Application);
        play.Application.Get<ItemStores>().Save();
        return Startup.Of(play.DataFolder, bench.IsWide, travels).Memory;
    }

    /// <summary>The main thread's share of a frame while the camera pans.</summary>
    public static double Panning(BenchGame bench, float size)
    {
        Open(bench);
        var camera = scene!.Container.Get<MainCamera>();
        var times = new double[Measured];
        for (var i = -WarmUp; i < Measured; i++)
        {
            var cpu = ThreadTime.Milliseconds;
            var (sin, cos) = MathF.SinCos(i * .02f);
            camera.Zoom(size);
            camera.Object.Position = new Vector2(cos, sin) * 6;
            bench.Window.Show(bench.Game.Stage);
            if (i >= 0)
                times[i] = ThreadTime.Milliseconds - cpu;
            else
                bench.Game.Stage.SpriteCache.Finish();
        }
        Array.Sort(times);
        return times[Measured / 2];
    }

    /// <summary>Gives the player everything that this park shows. Nobody has such a park before the end of the tutorials.</summary>
    private static void Fill(Container application)
    {
        application.Get<GameDataLoader>().Load();
        GameStates.FinishTutorials(application);
        Estate.Furnish(application, Yard.All.Count);
        foreach (var breed in application.Get<BreedScriptableDictionary>().KeysToList())
            application.GivePet(breed, level: 6);

        var costumes = application.Get<CostumeScriptableDictionary>();
        foreach (var id in costumes.KeysToList())
        {
            application.Get<Costume>().SetOwn(id);
            application.Get<Pet>().AddCostume(costumes.Get(id).Breed, id);
        }
    }

    private static void Open(BenchGame bench)
    {
        if (scene != null)
            return;
        Fill(bench.Game.Application);
        var start = Stopwatch.GetTimestamp();
        scene = PlayScene.Open(bench.Game.Application);
        scene.Container.Get<MainCamera>().Zoom(Everything);
        bench.Window.Show(bench.Game.Stage);
        building = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        start = Stopwatch.GetTimestamp();
        while (bench.Game.Stage.SpriteCache.IsBusy)
            bench.Window.Show(bench.Game.Stage);
        drawing = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        scene.Container.Get<SnowingPlayer>().Play(SnowingPlayer.Endless);
        bench.WaitForPrewarming(scene);
    }
}
