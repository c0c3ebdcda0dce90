using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// Mouse, touchpad and touch screen, straight from the X server: with every finger, short clicks, smooth scrolling and pinches,
/// all of which the window library drops. The server then tells the library nothing of them.
/// </summary>
sealed unsafe partial class XPointers : IPointerDevice
{
    readonly nint _display;

    /// <summary>Scrolling is told as a distance that grows on and on. Where it stood last, by device and axis.</summary>
    readonly Dictionary<(int Device, int Axis), double> _scrolled = [];

    /// <summary>What one unit of an axis is in notches of the wheel; nothing for axes that don't scroll.</summary>
    readonly Dictionary<(int Device, int Axis), Vector2> _notches = [];

    /// <summary>The directions in which the last move has scrolled.</summary>
    Vector2 _smooth;
    double _spread = 1;

    XPointers(nint display) => _display = display;

    /// <summary>None where the server or its library can't do it.</summary>
    public static XPointers? Listen(XDisplay server)
    {
        int major = 2, minor = PinchVersion;
        if (!NativeLibrary.TryLoad(XInput, out _) || XIQueryVersion(server.Handle, ref major, ref minor) != 0 || minor < TouchVersion
            || server.FindOwnWindow() is not { } window)
            return null;
        var wanted = Enum.GetValues<Kind>().Where(kind => kind < Kind.PinchBegin || minor >= PinchVersion).Sum(kind => 1 << (int)kind);
        var mask = new EventMask(AllMasterDevices, sizeof(int), (nint)(&wanted));
        XISelectEvents(server.Handle, window, &mask, 1);
        XPending(server.Handle);
        return new(server.Handle);
    }

    public void Poll(PointerQueue queue)
    {
        while (XPending(_display) > 0)
        {
            Cookie next;
            XNextEvent(_display, &next);
            if (next.Type != GenericEvent || XGetEventData(_display, &next) == 0)
                continue;
            Tell(queue, next.Kind, next.Data);
            XFreeEventData(_display, &next);
        }
    }

    void Tell(PointerQueue queue, Kind kind, DeviceEvent* heard)
    {
        switch (kind)
        {
            case Kind.Motion:
                queue.MoveMouse(heard->Position);
                Scroll(queue, heard);
                break;
            case Kind.ButtonPress or Kind.ButtonRelease:
                Switch(queue, heard, kind == Kind.ButtonPress);
                break;
            case Kind.Enter or Kind.DeviceChanged:
                // The player may have scrolled in another window, or another device may have got the same number: the old distances are worthless.
                _scrolled.Clear();
                _notches.Clear();
                break;
            case Kind.TouchBegin:
                queue.PutFinger(heard->Finger, heard->Position);
                break;
            case Kind.TouchUpdate:
                queue.MoveFinger(heard->Finger, heard->Position);
                break;
            case Kind.TouchEnd:
                queue.LiftFinger(heard->Finger);
                break;
            case Kind.PinchBegin:
                _spread = 1;
                break;
            case Kind.PinchUpdate when heard->Spread > 0:
                queue.Pinch((float)(heard->Spread / _spread));
                _spread = heard->Spread;
                break;
        }
    }

    void Switch(PointerQueue queue, DeviceEvent* heard, bool isDown)
    {
        MouseButton? button = heard->Detail switch { 1 => MouseButton.Left, 2 => MouseButton.Middle, 3 => MouseButton.Right, 8 => MouseButton.Back, _ => null };
        if (button is not null)
            queue.SwitchButton(button.Value, isDown, heard->Position);
        var notch = heard->Detail switch { 4 => Vector2.UnitY, 5 => -Vector2.UnitY, 6 => -Vector2.UnitX, 7 => Vector2.UnitX, _ => default };
        // Each notch also comes as a button; that counts unless it was heard as a distance just before.
        if (isDown && !(heard->IsEmulated && notch * _smooth != default))
            queue.TurnWheel(notch);
    }

    void Scroll(PointerQueue queue, DeviceEvent* heard)
    {
        _smooth = default;
        var value = heard->Values;
        for (var axis = 0; axis < heard->AxesLength * 8; axis++)
        {
            if ((heard->Axes[axis / 8] & 1 << axis % 8) == 0)
                continue;
            var (key, now) = ((heard->Source, axis), *value++);
            if (NotchesOf(key) is var notches && notches != default && !heard->IsEmulated && _scrolled.TryGetValue(key, out var before))
            {
                queue.TurnWheel(notches * (float)(now - before));
                _smooth += Vector2.Abs(notches);
            }
            _scrolled[key] = now;
        }
    }

    Vector2 NotchesOf((int Device, int Axis) key)
    {
        if (_notches.TryGetValue(key, out var known))
            return known;
        // Asking for the one device would end the program if it had just been unplugged.
        int count;
        var devices = XIQueryDevice(_display, AllDevices, &count);
        foreach (var device in new ReadOnlySpan<DeviceInfo>(devices, count))
            for (var i = 0; device.Id == key.Device && i < device.ClassCount; i++)
                if (device.Classes[i]->Type == ScrollClass && *device.Classes[i] is { Increment: not 0 } scroll && scroll.Axis == key.Axis)
                    known = (scroll.Direction == Vertical ? -Vector2.UnitY : Vector2.UnitX) / (float)scroll.Increment;
        XIFreeDeviceInfo(devices);
        return _notches[key] = known;
    }
}
