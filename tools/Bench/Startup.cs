using System.Diagnostics;
using Desktop;
using R3;
using Vesk.UI;

namespace Bench;

/// <summary>
/// Starts the game in a separate process. Measures milliseconds from its start, and peak megabytes until a few seconds after the
/// park opens; with software rendering these include graphics memory.
/// </summary>
internal sealed record Startup(double FirstPicture, double OpenPark, double Memory)
{
    private const string Start = "--start";
    private const int ParkFrames = 240;

    private static readonly Lazy<Startup> Newcomer = new(() => Of(folder: ""));

    /// <summary>Of a new game.</summary>
    public static Startup Fresh => Newcomer.Value;

    public static double PeakMemory => Process.GetCurrentProcess().PeakWorkingSet64 / 1e6;

    private static double Age => (DateTime.Now - Process.GetCurrentProcess().StartTime).TotalMilliseconds;

    /// <summary>Whether this is the child process that runs the measured game.</summary>
    public static bool Answers(string[] arguments)
    {
        if (arguments is not [Start, var folder])
            return false;
        Play(folder == "" ? null : folder);
        return true;
    }

    /// <summary>Measures the game whose data is in the folder.</summary>
    public static Startup Of(string folder)
    {
        var start = new ProcessStartInfo(Environment.ProcessPath!, [typeof(Startup).Assembly.Location, Start, folder]);
        start.RedirectStandardOutput = true;
        using var process = Process.Start(start)!;
        var figures = process.StandardOutput.ReadToEnd().Split('\t').Select(double.Parse).ToArray();
        return new(figures[0], figures[1], figures[2]);
    }

    private static void Play(string? folder)
    {
        using var bench = new BenchGame(folder);
        bench.Game.Start();
        bench.Window.Show(bench.Game.Stage);
        var firstPicture = Age;
        bench.Game.Application.Get<SplashScreen>().OnHide += () =>
        {
            var openPark = Age;
            Observable.TimerFrame(ParkFrames).Subscribe(_ =>
            {
                Console.Out.Write($"{firstPicture}\t{openPark}\t{PeakMemory}");
                bench.Game.Stage.Quit();
            });
        };
        using var loudspeaker = new Loudspeaker();
        new Loop(bench.Window, loudspeaker, bench.Game.Stage).Run();
    }
}
