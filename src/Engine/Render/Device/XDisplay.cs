using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A connection of our own to the X server, which shows the game's window on Linux, under Wayland too.</summary>
sealed partial class XDisplay : IDisposable
{
    public const string Library = "libX11.so.6";

    XDisplay(nint handle) => Handle = handle;

    public nint Handle { get; }

    /// <summary>None when no server answers.</summary>
    public static XDisplay? Open() => NativeLibrary.TryLoad(Library, out _) && XOpenDisplay(0) is not 0 and var handle ? new(handle) : null;

    public void Dispose() => XCloseDisplay(Handle);

    [LibraryImport(Library)] private static partial nint XOpenDisplay(nint name);
    [LibraryImport(Library)] private static partial void XCloseDisplay(nint display);
}
