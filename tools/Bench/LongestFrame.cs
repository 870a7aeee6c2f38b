using System.Runtime;

namespace Bench;

/// <summary>Finds the longest of many frames on the main thread, and what the runtime and the system did in them.</summary>
internal sealed class LongestFrame
{
    private const int Reported = 5;

    private readonly List<double> times = new(120_000);
    private readonly List<(Usage Usage, string Place)> longest = [];
    private Usage start;

    public double Median => times.Order().ElementAt(times.Count / 2);

    public void Begin() => start = Usage.Now;

    /// <summary>Takes words that tell a reader what the game did in the frame.</summary>
    public void End(string place)
    {
        var usage = Usage.Now.Since(start);
        times.Add(usage.Milliseconds);
        if (longest.Count == Reported && usage.Milliseconds <= longest[^1].Usage.Milliseconds)
            return;
        if (longest.Count == Reported)
            longest.RemoveAt(Reported - 1);
        longest.Add((usage, place));
        longest.Sort(static (one, other) => other.Usage.Milliseconds.CompareTo(one.Usage.Milliseconds));
    }

    /// <summary>Its time in milliseconds. The details go to the error output.</summary>
    public double Report()
    {
        foreach (var (usage, place) in longest)
            Console.Error.WriteLine($"{place}: {usage}");
        return longest[0].Usage.Milliseconds;
    }

    private readonly record struct Usage(double Milliseconds, double Compiling, int Methods, double Collecting, long PageFaults, long Bytes)
    {
        public static Usage Now => new(
            ThreadTime.Milliseconds,
            JitInfo.GetCompilationTime(currentThread: true).TotalMilliseconds,
            (int)JitInfo.GetCompiledMethodCount(currentThread: true),
            GC.GetTotalPauseDuration().TotalMilliseconds,
            ThreadTime.PageFaults,
            GC.GetAllocatedBytesForCurrentThread());

        public Usage Since(Usage start) => new(
            Milliseconds - start.Milliseconds,
            Compiling - start.Compiling,
            Methods - start.Methods,
            Collecting - start.Collecting,
            PageFaults - start.PageFaults,
            Bytes - start.Bytes);

        /// <summary>Compiling and collecting are measured by the clock: on a busy machine they may exceed the time of the thread.</summary>
        public override string ToString() =>
            $"{Milliseconds:0.0} ms; {Methods} methods compiled in {Compiling:0.0} ms, {Collecting:0.0} ms of garbage collection, "
            + $"{PageFaults} page faults, {Bytes / 1024} KB allocated";
    }
}
