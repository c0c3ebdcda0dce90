using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

// The X input extension, version 2, as it lies in the memory of a 64-bit system.
unsafe partial class XPointers
{
    const string X11 = XDisplay.Library, XInput = "libXi.so.6";
    const int TouchVersion = 2, PinchVersion = 4;
    const int GenericEvent = 35, AllDevices = 0, AllMasterDevices = 1, ScrollClass = 3, Vertical = 1;

    enum Kind
    {
        DeviceChanged = 1, ButtonPress = 4, ButtonRelease, Motion, Enter,
        TouchBegin = 18, TouchUpdate, TouchEnd,
        PinchBegin = 27, PinchUpdate, PinchEnd,
    }

    [LibraryImport(X11)] private static partial int XPending(nint display);
    [LibraryImport(X11)] private static partial void XNextEvent(nint display, Cookie* next);
    [LibraryImport(X11)] private static partial int XGetEventData(nint display, Cookie* of);
    [LibraryImport(X11)] private static partial void XFreeEventData(nint display, Cookie* of);
    [LibraryImport(XInput)] private static partial int XIQueryVersion(nint display, ref int major, ref int minor);
    [LibraryImport(XInput)] private static partial void XISelectEvents(nint display, nint window, EventMask* masks, int count);
    [LibraryImport(XInput)] private static partial DeviceInfo* XIQueryDevice(nint display, int device, int* count);
    [LibraryImport(XInput)] private static partial void XIFreeDeviceInfo(DeviceInfo* devices);

    readonly record struct EventMask(int Device, int Length, nint Bits);

    [StructLayout(LayoutKind.Explicit, Size = 192)]
    struct Cookie
    {
        [FieldOffset(0)] public int Type;
        [FieldOffset(36)] public Kind Kind;
        [FieldOffset(48)] public DeviceEvent* Data;
    }

    [StructLayout(LayoutKind.Explicit)]
    struct DeviceEvent
    {
        [FieldOffset(52)] public int Source;

        /// <summary>The number of a button or a finger.</summary>
        [FieldOffset(56)] public uint Detail;

        [FieldOffset(104)] public double X;
        [FieldOffset(112)] public double Y;
        [FieldOffset(120)] public int Flags;

        /// <summary>A bit for each axis that has a value.</summary>
        [FieldOffset(144)] public int AxesLength;
        [FieldOffset(152)] public byte* Axes;
        [FieldOffset(160)] public double* Values;

        /// <summary>Only of a pinch: how far the fingers are apart, compared to its beginning.</summary>
        [FieldOffset(152)] public double Spread;

        public readonly Vector2 Position => new((float)X, (float)Y);
        public readonly uint Finger => Detail % int.MaxValue + 1;

        /// <summary>The server has made it up from another event.</summary>
        public readonly bool IsEmulated => (Flags & 1 << 16) != 0;
    }

    [StructLayout(LayoutKind.Explicit, Size = 40)]
    struct DeviceInfo
    {
        [FieldOffset(0)] public int Id;
        [FieldOffset(28)] public int ClassCount;
        [FieldOffset(32)] public ClassInfo** Classes;
    }

    /// <summary>All but the type is only there for an axis that scrolls.</summary>
    [StructLayout(LayoutKind.Explicit)]
    struct ClassInfo
    {
        [FieldOffset(0)] public int Type;
        [FieldOffset(8)] public int Axis;
        [FieldOffset(12)] public int Direction;
        [FieldOffset(16)] public double Increment;
    }
}
