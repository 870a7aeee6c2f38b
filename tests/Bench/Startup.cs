using System.Diagnostics;
using Brambleway;
using Desktop;
using Player;
using R3;
using Vesk.UI;

namespace Bench;

/// <summary>
/// The game as it runs for a player, each time in a process of its own: milliseconds from its start, and the megabytes that
/// it took at most, with those of the graphics where there are no graphics processors.
/// </summary>
internal static class Startup
{
    private const string Fresh = "--fresh";
    private const string Full = "--full";
    private const int PlayFrames = 300;

    private static readonly Lazy<double[]> FreshFigures = new(() => Ask(Fresh));

    public static double FirstPicture => FreshFigures.Value[0];

    public static double OpenPark => FreshFigures.Value[1];

    public static double FreshMemory => FreshFigures.Value[2];

    public static double FullMemory => Ask(Full)[0];

    public static double Memory => Process.GetCurrentProcess().PeakWorkingSet64 / 1e6;

    private static double Age => (DateTime.Now - Process.GetCurrentProcess().StartTime).TotalMilliseconds;

    /// <summary>Whether this process was started for one of the games.</summary>
    public static bool Answers(string[] arguments)
    {
        if (arguments is [Fresh])
            PlayFresh();
        else if (arguments is [Full])
            PlayFull();
        else
            return false;
        return true;
    }

    private static double[] Ask(string game)
    {
        var start = new ProcessStartInfo(Environment.ProcessPath!, [typeof(Startup).Assembly.Location, game]);
        start.RedirectStandardOutput = true;
        using var process = Process.Start(start)!;
        return [.. process.StandardOutput.ReadToEnd().Split('\t').Select(double.Parse)];
    }

    private static void PlayFresh()
    {
        using var bed = new Bed();
        bed.Game.Start();
        bed.Window.Show(bed.Game.Stage);
        var (firstPicture, openPark) = (Age, 0.0);
        bed.Game.Application.Get<SplashScreen>().OnHide += () =>
        {
            openPark = Age;
            bed.Game.Stage.Quit();
        };
        using var loudspeaker = new Loudspeaker();
        new Loop(bed.Window, loudspeaker, bed.Game.Stage).Run();
        Console.Out.Write($"{firstPicture}\t{openPark}\t{Memory}");
    }

    /// <summary>A few seconds in the park with all its yards, while its sounds are made.</summary>
    private static void PlayFull()
    {
        using var bed = new Bed();
        Estate.Furnish(bed.Game.Application, Yard.All.Count);
        PlayScene.Open(bed.Game.Application);
        bed.Game.Application.Get<SoundPlayer>().Prepare();
        Observable.TimerFrame(PlayFrames).Subscribe(_ =>
        {
            Console.Out.Write(Memory);
            bed.Game.Stage.Quit();
        });
        using var loudspeaker = new Loudspeaker();
        new Loop(bed.Window, loudspeaker, bed.Game.Stage).Run();
    }
}
