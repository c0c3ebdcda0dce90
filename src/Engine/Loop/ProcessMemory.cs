using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Building a level takes far more memory than playing it, and nobody gives that back unasked.</summary>
static unsafe class ProcessMemory
{
    /// <summary>
    /// Pictures come and go with every window. Among the small things, the room of each would stay taken. What a processor that
    /// draws needs for a frame stays, though, and it takes that in pieces of 64 KB: going back and forth with the system for them would take
    /// longer than the drawing.
    /// </summary>
    public static void KeepLargeBlocksApart()
    {
        const int apartFrom = -3, large = 80 * 1024, goesBackFrom = -1, frame = 32 * 1024 * 1024;
        if (FindInSystem("mallopt") is not { } call)
            return;
        var set = (delegate* unmanaged<int, int, int>)call;
        set(apartFrom, large);
        set(goesBackFrom, frame);
    }

    public static void Shrink()
    {
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        GC.WaitForPendingFinalizers();
        GiveBack();
    }

    /// <summary>Hands the system what was freed already. After a large window that takes longer than a frame, so another thread does it.</summary>
    public static void GiveBack()
    {
        if (FindInSystem("malloc_trim") is { } trim)
            Task.Run(() => ((delegate* unmanaged<nuint, int>)trim)(0));
    }

    static nint? FindInSystem(string function) =>
        OperatingSystem.IsLinux() && NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), function, out var found) ? found : null;
}
