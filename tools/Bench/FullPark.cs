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
    public static double Building(Bed bed)
    {
        Open(bed);
        return building;
    }

    /// <summary>From the first frame until nothing in it is missing.</summary>
    public static double Drawing(Bed bed)
    {
        Open(bed);
        return drawing;
    }

    /// <summary>The memory use of a game that starts with this park.</summary>
    public static double Memory(Bed bed)
    {
        Open(bed);
        bed.Game.Application.Get<ItemStores>().Save();
        return Startup.Of(bed.Folder).Memory;
    }

    /// <summary>The main thread's share of a frame while the camera pans.</summary>
    public static double Panning(Bed bed, float size)
    {
        Open(bed);
        var camera = scene!.Container.Get<MainCamera>();
        var times = new double[Measured];
        for (var i = -WarmUp; i < Measured; i++)
        {
            var cpu = ThreadTime.Milliseconds;
            var (sin, cos) = MathF.SinCos(i * .02f);
            camera.Zoom(size);
            camera.Object.Position = new Vector2(cos, sin) * 6;
            bed.Window.Show(bed.Game.Stage);
            if (i >= 0)
                times[i] = ThreadTime.Milliseconds - cpu;
            else
                bed.Game.Stage.SpriteCache.Finish();
        }
        Array.Sort(times);
        return times[Measured / 2];
    }

    private static void Dress(Container application)
    {
        var costumes = application.Get<CostumeScriptableDictionary>();
        foreach (var id in costumes.KeysToList())
        {
            application.Get<Costume>().SetOwn(id);
            application.Get<Pet>().AddCostume(costumes.Get(id).Breed, id);
        }
    }

    private static void Open(Bed bed)
    {
        if (scene != null)
            return;
        bed.Game.Application.Get<GameDataLoader>().Load();
        Estate.Furnish(bed.Game.Application, Yard.All.Count);
        foreach (var breed in bed.Game.Application.Get<BreedScriptableDictionary>().KeysToList())
            bed.Game.Application.GivePet(breed, level: 6);
        Dress(bed.Game.Application);
        var start = Stopwatch.GetTimestamp();
        scene = PlayScene.Open(bed.Game.Application);
        scene.Container.Get<MainCamera>().Zoom(Everything);
        bed.Window.Show(bed.Game.Stage);
        building = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        start = Stopwatch.GetTimestamp();
        while (bed.Game.Stage.SpriteCache.IsBusy)
            bed.Window.Show(bed.Game.Stage);
        drawing = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        scene.Container.Get<SnowingPlayer>().Play(SnowingPlayer.Endless);
        bed.WaitForPrewarming(scene);
    }
}
