using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Robot;

/// <summary>What a busy machine changes less than it changes the clock.</summary>
public static class ProcessorTime
{
    /// <summary>That this thread has taken; where the system doesn't tell, what the clock says.</summary>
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
