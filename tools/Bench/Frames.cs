/*
 * Measures frames of a park in the bench window. Of gives frame times while panning and keeps them
 * for later calls, and Bytes gives allocations while the camera rests. Both build a park of their
 * own, let it settle and then show 120 frames.
 */
using System.Diagnostics;

namespace Bench;

/// <summary>Measures frame time while the camera pans over the park.</summary>
internal static class Frames
{
    private const int WarmUp = 30;
    private const int Measured = 120;

    /// <summary>
    /// Keyed by the number of sprites alone, so the first measurement of a number holds for the
    /// whole run.
    /// </summary>
    private static readonly Dictionary<int, (double Main, double Wall, double Slowest)> Known = [];

    public static (double Main, double Wall, double Slowest) Of(BenchGame bench, int sprites)
    {
        if (!Known.TryGetValue(sprites, out var times))
            Known[sprites] = times = Measure(bench, sprites);
        return times;
    }

    /// <summary>Managed bytes allocated in an idle frame.</summary>
    public static double Bytes(BenchGame bench)
    {
        using var park = new Park(bench.Game);
        park.Fit(700);
        Settle(bench, park);
        // Counts the calling thread only; what other threads allocate is left out.
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < Measured; i++)
            bench.Window.Show(bench.Game.Stage);
        return (GC.GetAllocatedBytesForCurrentThread() - before) / (double)Measured;
    }

    private static (double Main, double Wall, double Slowest) Measure(BenchGame bench, int sprites)
    {
        using var park = new Park(bench.Game);
        park.Fit(sprites);
        Settle(bench, park);
        var main = new double[Measured];
        var wall = new double[Measured];
        for (var i = 0; i < Measured; i++)
        {
            // Processor time of this thread and elapsed time are taken around the same work, so
            // waiting shows up only in the second.
            var cpu = ThreadTime.Milliseconds;
            var watch = Stopwatch.GetTimestamp();
            park.Pan(i);
            bench.Window.Show(bench.Game.Stage);
            main[i] = ThreadTime.Milliseconds - cpu;
            wall[i] = Stopwatch.GetElapsedTime(watch).TotalMilliseconds;
        }
        Array.Sort(main);
        Array.Sort(wall);
        // Sorting makes these positions meaningful: index 60 is the median, and 120 * 99 / 100
        // gives 118, the second slowest frame, so a single outlier doesn't decide the result. The
        // two medians may come from different frames.
        return (main[Measured / 2], wall[Measured / 2], wall[Measured * 99 / 100]);
    }

    /// <summary>Also collects the garbage from building the park, to keep it out of the measurement.</summary>
    private static void Settle(BenchGame bench, Park park)
    {
        GC.Collect();
        for (var i = 0; i < WarmUp; i++)
        {
            park.Pan(i);
            bench.Window.Show(bench.Game.Stage);
            // Finishes the sprites still pending after each frame, so that their work doesn't fall
            // into the measured ones.
            bench.Game.Stage.SpriteCache.Finish();
        }
    }
}
