using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Robot;

/// <summary>Measures the processor time of the program. On a busy machine, it changes less than the time on the clock.</summary>
public static class ProcessorTime
{
    /// <summary>The processor time of this thread. Where the system doesn't tell, it is the time on the clock.</summary>
    public static TimeSpan OfThisThread
    {
        get
        {
            const int thisThread = 3;
            return OperatingSystem.IsLinux() && GetTime(thisThread, out var time) == 0
                ? TimeSpan.FromSeconds(time.Seconds) + TimeSpan.FromTicks(time.Nanoseconds / TimeSpan.NanosecondsPerTick)
                : Stopwatch.GetElapsedTime(0);
        }
    }

    [DllImport("libc", EntryPoint = "clock_gettime")]
    static extern int GetTime(int clock, out Moment time);

    readonly record struct Moment(nint Seconds, nint Nanoseconds);
}
