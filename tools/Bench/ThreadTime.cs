using System.Runtime.InteropServices;

namespace Bench;

/// <summary>What the current thread has used so far. Other programs do not affect it.</summary>
internal static partial class ThreadTime
{
    private const int ThreadClock = 3;
    private const int ThisThread = 1;

    /// <summary>The CPU time.</summary>
    public static double Milliseconds
    {
        get
        {
            Read(ThreadClock, out var time);
            return time.Seconds * 1e3 + time.Nanoseconds / 1e6;
        }
    }

    /// <summary>How often it touched memory that the system had to provide first.</summary>
    public static long PageFaults
    {
        get
        {
            GetUsage(ThisThread, out var usage);
            return usage.PageFaults;
        }
    }

    [LibraryImport("libc", EntryPoint = "clock_gettime")]
    private static partial int Read(int clock, out Time time);

    [LibraryImport("libc", EntryPoint = "getrusage")]
    private static partial int GetUsage(int whose, out Usage usage);

    private struct Time
    {
        public long Seconds;
        public long Nanoseconds;
    }

    [StructLayout(LayoutKind.Explicit, Size = 144)]
    private struct Usage
    {
        [FieldOffset(64)]
        public long PageFaults;
    }
}
