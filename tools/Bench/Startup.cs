using System.Diagnostics;
using Brambleway;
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

    private static readonly Lazy<Startup> Newcomer = new(() => Of(folder: "", isWide: false));

    /// <summary>Of a new game.</summary>
    public static Startup Fresh => Newcomer.Value;

    public static double PeakMemory => Process.GetCurrentProcess().PeakWorkingSet64 / 1e6;

    private static double Age => (DateTime.Now - Process.GetCurrentProcess().StartTime).TotalMilliseconds;

    /// <summary>Whether this is the child process that runs the measured game.</summary>
    public static bool Answers(string[] arguments)
    {
        if (arguments is not [Start, var folder, var isWide, var travels])
            return false;
        using var bench = new BenchGame(bool.Parse(isWide), folder == "" ? null : folder);
        Play(bench, bool.Parse(travels));
        return true;
    }

    /// <summary>Measures the game whose data is in the folder. It may visit all places of the wild animals before it ends.</summary>
    public static Startup Of(string folder, bool isWide, bool travels = false)
    {
        var start = new ProcessStartInfo(
            Environment.ProcessPath!, [typeof(Startup).Assembly.Location, Start, folder, $"{isWide}", $"{travels}"]);
        start.RedirectStandardOutput = true;
        using var process = Process.Start(start)!;
        var figures = process.StandardOutput.ReadToEnd().Split('\t').Select(double.Parse).ToArray();
        return new(figures[0], figures[1], figures[2]);
    }

    private static void Play(BenchGame bench, bool travels)
    {
        var places = new Queue<WildlifeArea.Id>(travels ? WildlifeAreaCatalog.Rows.Where(row => row.Slots.Count > 0).Select(row => row.Id) : []);
        bench.Game.Start();
        bench.Window.Show(bench.Game.Stage);
        var firstPicture = Age;
        bench.Game.Application.Get<SplashScreen>().OnHide += () =>
        {
            var openPark = Age;
            Observable.IntervalFrame(ParkFrames).Subscribe(_ =>
            {
                if (places.TryDequeue(out var place))
                {
                    bench.Game.Stage.Scenes[^1].Container.Get<Areas>().Move((Areas.Id)place);
                    return;
                }
                Console.Out.Write($"{firstPicture}\t{openPark}\t{PeakMemory}");
                bench.Game.Stage.Quit();
            });
        };
        using var loudspeaker = new Loudspeaker();
        new Loop(bench.Window, loudspeaker, bench.Game.Stage).Run();
    }
}
