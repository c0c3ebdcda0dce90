using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Building a level takes far more memory than playing it, and nobody gives that back unasked.</summary>
static class ProcessMemory
{
    public static void Shrink()
    {
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        GC.WaitForPendingFinalizers();
        if (OperatingSystem.IsLinux() && NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), "malloc_trim", out var trim))
            Marshal.GetDelegateForFunctionPointer<Trim>(trim)(0);
    }

    delegate int Trim(nuint keep);
}
