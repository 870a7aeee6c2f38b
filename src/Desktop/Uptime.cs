using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>The time since the system was started, including the time asleep. Corrections of the clock do not change it.</summary>
public static unsafe class Uptime
{
    private const int BootTimeOfLinux = 7;
    private const int MonotonicOfMac = 6;

    private static readonly int Clock = OperatingSystem.IsMacOS() ? MonotonicOfMac : BootTimeOfLinux;

    private static readonly delegate* unmanaged<int, long*, int> GetTime = OperatingSystem.IsWindows()
        ? null
        : (delegate* unmanaged<int, long*, int>)NativeLibrary.GetExport(NativeLibrary.GetMainProgramHandle(), "clock_gettime");

    public static TimeSpan Now
    {
        get
        {
            // Only on Windows does it include the time asleep.
            if (GetTime == null)
                return TimeSpan.FromMilliseconds(Environment.TickCount64);
            var time = stackalloc long[2];
            _ = GetTime(Clock, time);
            return new(time[0] * TimeSpan.TicksPerSecond + time[1] / TimeSpan.NanosecondsPerTick);
        }
    }
}
