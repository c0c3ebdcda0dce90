using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Building a level takes far more memory than playing it, and nobody gives that back unasked.</summary>
static unsafe class ProcessMemory
{
    /// <summary>Pictures come and go with every window. Among the small things, the room of each would stay taken.</summary>
    public static void KeepLargeBlocksApart()
    {
        const int threshold = -3, large = 256 * 1024;
        if (FindInSystem("mallopt") is { } set)
            ((delegate* unmanaged<int, int, int>)set)(threshold, large);
    }

    public static void Shrink()
    {
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        GC.WaitForPendingFinalizers();
        GiveBack();
    }

    /// <summary>Hands the system what was freed already. Nothing is collected, so that it fits into a frame.</summary>
    public static void GiveBack()
    {
        if (FindInSystem("malloc_trim") is { } trim)
            ((delegate* unmanaged<nuint, int>)trim)(0);
    }

    static nint? FindInSystem(string function) =>
        OperatingSystem.IsLinux() && NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), function, out var found) ? found : null;
}
