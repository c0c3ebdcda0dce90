using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A connection of our own to the X server, which shows the game's window on Linux, under Wayland too.</summary>
sealed unsafe partial class XDisplay : IDisposable
{
    public const string Library = "libX11.so.6";

    const int ClientMessage = 33;

    XDisplay(nint handle) => Handle = handle;

    /// <summary>Why there is none, for the player.</summary>
    public static string Lack => NativeLibrary.TryLoad(Library, out _)
        ? "There is no X display to open a window on. Wayland desktops offer one with Xwayland."
        : $"The game can't open a window, because {Library} isn't installed here.";

    public nint Handle { get; }

    /// <summary>None when no server answers.</summary>
    public static XDisplay? Open() => NativeLibrary.TryLoad(Library, out _) && XOpenDisplay(0) is not 0 and var handle ? new(handle) : null;

    /// <summary>The window of this process, which the window library keeps to itself.</summary>
    public nint? FindOwnWindow()
    {
        // Other programs' windows may vanish meanwhile, and any such error would end this one.
        var before = XSetErrorHandler(&Ignore);
        var found = Find(XDefaultRootWindow(Handle), XInternAtom(Handle, "_NET_WM_PID", 0));
        XSetErrorHandler(before);
        return found;
    }

    /// <summary>Asks the window manager to spread the own window over the whole screen, or to give it its frame again.</summary>
    public void FillScreen(bool isFull)
    {
        const nint toManagers = 0x180000;
        if (FindOwnWindow() is not { } window)
            return;
        var wish = new Wish
        {
            Type = ClientMessage, Window = window, Subject = XInternAtom(Handle, "_NET_WM_STATE", 0), Format = 32,
            Action = isFull ? 1 : 0, State = XInternAtom(Handle, "_NET_WM_STATE_FULLSCREEN", 0), Source = 1,
        };
        XSendEvent(Handle, XDefaultRootWindow(Handle), 0, toManagers, &wish);
        XFlush(Handle);
    }

    public void Dispose() => XCloseDisplay(Handle);

    /// <summary>From the top, where the newest window is.</summary>
    nint? Find(nint window, nint processProperty)
    {
        if (ProcessOf(window, processProperty) == Environment.ProcessId)
            return window;
        if (XQueryTree(Handle, window, out _, out _, out var children, out var count) == 0)
            return null;
        nint? found = null;
        for (var i = count - 1; i >= 0 && found is null; i--)
            found = Find(children[i], processProperty);
        XFree(children);
        return found;
    }

    nint ProcessOf(nint window, nint property)
    {
        const int number = 6;
        if (XGetWindowProperty(Handle, window, property, 0, 1, 0, number, out _, out _, out var count, out _, out var values) != 0)
            return 0;
        var process = count > 0 ? *values : 0;
        XFree(values);
        return process;
    }

    [UnmanagedCallersOnly]
    static int Ignore(nint display, nint error) => 0;

    [LibraryImport(Library)] private static partial nint XOpenDisplay(nint name);
    [LibraryImport(Library)] private static partial void XCloseDisplay(nint display);
    [LibraryImport(Library)] private static partial nint XDefaultRootWindow(nint display);
    [LibraryImport(Library)] private static partial int XSendEvent(nint display, nint window, int isPassedOn, nint mask, Wish* wish);
    [LibraryImport(Library)] private static partial void XFlush(nint display);
    [LibraryImport(Library)] private static partial void XFree(void* data);
    [LibraryImport(Library)] private static partial delegate* unmanaged<nint, nint, int> XSetErrorHandler(delegate* unmanaged<nint, nint, int> handler);
    [LibraryImport(Library)] private static partial int XQueryTree(nint display, nint window, out nint root, out nint parent, out nint* children, out int count);

    [LibraryImport(Library, StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint XInternAtom(nint display, string name, int onlyIfExists);

    [LibraryImport(Library)]
    private static partial int XGetWindowProperty(
        nint display, nint window, nint property, nint offset, nint length, int delete, nint wantedType,
        out nint type, out int format, out nint count, out nint rest, out nint* values);

    /// <summary>A message to the window manager, as it lies in the memory of a 64-bit system.</summary>
    [StructLayout(LayoutKind.Explicit, Size = 192)]
    struct Wish
    {
        [FieldOffset(0)] public int Type;
        [FieldOffset(32)] public nint Window;
        [FieldOffset(40)] public nint Subject;
        [FieldOffset(48)] public int Format;
        [FieldOffset(56)] public nint Action;
        [FieldOffset(64)] public nint State;
        [FieldOffset(80)] public nint Source;
    }
}
