using System.Numerics;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine;

/// <summary>
/// The mouse on macOS, with every click, heard from the window's own view. A tap on a touchpad presses and releases at once, which the
/// window library doesn't notice.
/// </summary>
sealed unsafe class MacPointers : IPointerDevice
{
    static readonly (string Message, MouseButton Button, bool IsDown)[] Clicks =
    [
        ("mouseDown:", MouseButton.Left, true), ("mouseUp:", MouseButton.Left, false),
        ("rightMouseDown:", MouseButton.Right, true), ("rightMouseUp:", MouseButton.Right, false),
    ];

    static readonly List<(MouseButton Button, bool IsDown, Vector2 At)> Heard = [];

    /// <summary>
    /// The view's own methods, by message, which the listeners replace and then call. They are replaced for all windows of the program.
    /// </summary>
    static readonly Dictionary<nint, (MouseButton Button, bool IsDown, nint Before)> Replaced = [];

    readonly PlainMouse _rest = new(MouseButton.Middle, MouseButton.Back);

    public MacPointers()
    {
        Heard.Clear();
        if (Replaced.Count > 0)
            return;
        var view = Cocoa.Send((nint)Raylib.GetWindowHandle(), "contentView");
        foreach (var (message, button, isDown) in Clicks)
        {
            var name = Cocoa.Name(message);
            Replaced[name] = (button, isDown, (nint)Cocoa.Replace(view, name, &Hear));
        }
    }

    public void Poll(PointerQueue queue)
    {
        foreach (var (button, isDown, at) in Heard)
            queue.SwitchButton(button, isDown, at);
        Heard.Clear();
        _rest.Poll(queue);
    }

    [UnmanagedCallersOnly]
    static void Hear(nint view, nint message, nint happened)
    {
        var (button, isDown, before) = Replaced[message];
        Heard.Add((button, isDown, Raylib.GetMousePosition()));
        ((delegate* unmanaged<nint, nint, nint, void>)before)(view, message, happened);
    }
}
