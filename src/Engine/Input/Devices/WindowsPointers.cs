using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine;

/// <summary>
/// The mouse from the messages that Windows sends to the window. A tap on a touchpad or screen presses and releases at once, which the
/// window library doesn't notice.
/// </summary>
sealed unsafe partial class WindowsPointers : IPointerDevice
{
    const int BeforeHandling = 3, Removed = 1;
    const float Notch = 120;

    static readonly List<Message> Heard = [];

    /// <summary>One listener serves all windows of the program.</summary>
    static nint _listener;
    static nint _window;

    Held<MouseButton> _down = default;

    public WindowsPointers()
    {
        Heard.Clear();
        _window = (nint)Raylib.GetWindowHandle();
        if (_listener == 0)
            _listener = SetWindowsHookExW(BeforeHandling, &Hear, 0, GetCurrentThreadId());
    }

    enum Kind
    {
        Move = 0x200, LeftDown, LeftUp, LeftTwice, RightDown, RightUp, RightTwice, MiddleDown, MiddleUp, MiddleTwice, Wheel, OtherDown, OtherUp, OtherTwice,
        WheelAcross,
    }

    public void Poll(PointerQueue queue)
    {
        foreach (var message in Heard)
            Tell(queue, message);
        Heard.Clear();
        // When another window comes forward, that one gets the message of the release.
        if (!Raylib.IsWindowFocused())
            foreach (var button in (ReadOnlySpan<MouseButton>)[MouseButton.Left, MouseButton.Right, MouseButton.Middle, MouseButton.Back])
                if (_down[button])
                    Switch(queue, button, false, Raylib.GetMousePosition());
    }

    void Tell(PointerQueue queue, Message message)
    {
        var at = new Vector2((short)message.Place, (short)(message.Place >> 16));
        var turn = (short)(message.Detail >> 16) / Notch;
        switch (message.Kind)
        {
            case Kind.Move:
                queue.MoveMouse(at);
                break;
            case Kind.Wheel:
                queue.TurnWheel(Vector2.UnitY * turn);
                break;
            case Kind.WheelAcross:
                queue.TurnWheel(Vector2.UnitX * turn);
                break;
            case Kind.LeftDown or Kind.LeftUp or Kind.LeftTwice:
                Switch(queue, MouseButton.Left, message.Kind != Kind.LeftUp, at);
                break;
            case Kind.RightDown or Kind.RightUp or Kind.RightTwice:
                Switch(queue, MouseButton.Right, message.Kind != Kind.RightUp, at);
                break;
            case Kind.MiddleDown or Kind.MiddleUp or Kind.MiddleTwice:
                Switch(queue, MouseButton.Middle, message.Kind != Kind.MiddleUp, at);
                break;
            case Kind.OtherDown or Kind.OtherUp or Kind.OtherTwice when message.Detail >> 16 == 1:
                Switch(queue, MouseButton.Back, message.Kind != Kind.OtherUp, at);
                break;
        }
    }

    void Switch(PointerQueue queue, MouseButton button, bool isDown, Vector2 at)
    {
        _down[button] = isDown;
        queue.SwitchButton(button, isDown, at);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvStdcall)])]
    static nint Hear(int code, nint removed, Message* message)
    {
        if (code >= 0 && removed == Removed && message->Window == _window && message->Kind is >= Kind.Move and <= Kind.WheelAcross)
            Heard.Add(*message);
        return CallNextHookEx(0, code, removed, message);
    }

    [StructLayout(LayoutKind.Sequential)]
    struct Message
    {
        public nint Window;
        public Kind Kind;
        public nint Detail, Place;
        public uint Time;
        public int X, Y;
    }

    [LibraryImport("kernel32")] private static partial uint GetCurrentThreadId();
    [LibraryImport("user32")] private static partial nint SetWindowsHookExW(int kind, delegate* unmanaged[Stdcall]<int, nint, Message*, nint> call, nint module, uint thread);
    [LibraryImport("user32")] private static partial nint CallNextHookEx(nint hook, int code, nint removed, Message* message);
}
