using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// Hears clicks that begin and end between two frames, as a tap on a touchpad does. The window library only knows whether a
/// button is down right now, so the X server is asked itself.
/// </summary>
sealed unsafe partial class ShortClicks
{
    const string X11 = XDisplay.Library, XInput = "libXi.so.6";
    const int GenericEvent = 35, RawButtonPress = 15, AllMasterDevices = 1, LeftButton = 1;

    /// <summary>Where the button stands in a raw event, behind its header, its time and its two devices.</summary>
    const int ButtonOffset = 56;

    readonly nint _display;

    ShortClicks(nint display) => _display = display;

    /// <summary>None where the library for it is missing.</summary>
    public static ShortClicks? Listen(XDisplay server)
    {
        if (!NativeLibrary.TryLoad(XInput, out _))
            return null;
        var display = server.Handle;
        int major = 2, minor = 2, wanted = 1 << RawButtonPress;
        if (XIQueryVersion(display, &major, &minor) == 0)
        {
            var mask = new EventMask(AllMasterDevices, sizeof(int), (nint)(&wanted));
            XISelectEvents(display, XDefaultRootWindow(display), &mask, 1);
        }
        return new(display);
    }

    /// <summary>Whether the left button went down, anywhere on the screen, since the last time that somebody asked.</summary>
    public bool Take()
    {
        var wasPressed = false;
        while (XPending(_display) > 0)
        {
            Event next;
            XNextEvent(_display, &next);
            if (next.Type != GenericEvent || XGetEventData(_display, &next) == 0)
                continue;
            wasPressed |= *(int*)(next.Data + ButtonOffset) == LeftButton;
            XFreeEventData(_display, &next);
        }
        return wasPressed;
    }

    [LibraryImport(X11)] private static partial nint XDefaultRootWindow(nint display);
    [LibraryImport(X11)] private static partial int XPending(nint display);
    [LibraryImport(X11)] private static partial void XNextEvent(nint display, Event* next);
    [LibraryImport(X11)] private static partial int XGetEventData(nint display, Event* of);
    [LibraryImport(X11)] private static partial void XFreeEventData(nint display, Event* of);
    [LibraryImport(XInput)] private static partial int XIQueryVersion(nint display, int* major, int* minor);
    [LibraryImport(XInput)] private static partial void XISelectEvents(nint display, nint window, EventMask* masks, int count);

    readonly record struct EventMask(int Device, int Length, nint Bits);

    [StructLayout(LayoutKind.Explicit, Size = 192)]
    struct Event
    {
        [FieldOffset(0)] public int Type;
        [FieldOffset(48)] public nint Data;
    }
}
