using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// Gives memory back to the system. Building a level takes far more than playing it, and without being asked the process keeps all of it.
/// </summary>
static unsafe class ProcessMemory
{
    /// <summary>
    /// Gives large blocks, such as pictures, a place of their own, which goes back to the system when they are freed. Between small ones
    /// their place would stay taken. Blocks of 64 KB stay with the process: where the processor draws, each frame needs many of them, and
    /// asking the system each time would take longer than the drawing.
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

    /// <summary>Returns freed memory to the system, on another thread: after a large window closes, that takes longer than a frame.</summary>
    public static void GiveBack()
    {
        if (FindInSystem("malloc_trim") is { } trim)
            Task.Run(() => ((delegate* unmanaged<nuint, int>)trim)(0));
    }

    static nint? FindInSystem(string function) =>
        OperatingSystem.IsLinux() && NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), function, out var found) ? found : null;
}
