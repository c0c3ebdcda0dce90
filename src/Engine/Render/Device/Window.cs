using System.Numerics;
using Raylib_cs;

namespace Engine;

/// <summary>The game's window. Everything that draws needs one; nothing else does.</summary>
public sealed class Window : IDisposable
{
    readonly XDisplay? _display;
    readonly IPointerDevice _pointers;
    readonly PointerQueue _queue = new();
    volatile bool _closing;

    /// <param name="hidden">For pictures taken without showing anything.</param>
    public Window(string title, int width, int height, bool hidden = false)
    {
        // Without a display the window library would take the whole program down.
        if (OperatingSystem.IsLinux() && (_display = XDisplay.Open()) is null)
            throw new InvalidOperationException("There is no display to open a window on.");
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.VSyncHint | ConfigFlags.AlwaysRunWindow | (hidden ? ConfigFlags.HiddenWindow : 0));
        Raylib.InitWindow(width, height, title);
        if (!Raylib.IsWindowReady())
            throw new InvalidOperationException("No window could be opened: there is no display, or it has no OpenGL 3.3.");
        Raylib.SetExitKey(KeyboardKey.Null);
        Raylib.SetWindowMinSize(240, 320);
        _pointers = (hidden || _display is null ? null : XPointers.Listen(_display)) ?? (OperatingSystem.IsWindows() && !hidden ? new WindowsPointers() : (IPointerDevice)new PlainMouse());
        _queue.MoveMouse(Raylib.GetMousePosition());
        Device = new(this);
    }

    public int Width => Math.Max(1, Raylib.GetRenderWidth());
    public int Height => Math.Max(1, Raylib.GetRenderHeight());
    public bool IsMinimised => Raylib.IsWindowMinimized();
    public bool HasFocus => Raylib.IsWindowFocused();

    /// <summary>The pointer is a hand, over what can be clicked.</summary>
    public bool ShowsHand
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            Raylib.SetMouseCursor(value ? MouseCursor.PointingHand : MouseCursor.Default);
        }
    }

    /// <summary>True once the player, or the system, asked to close the window.</summary>
    public bool IsClosing => _closing || Raylib.WindowShouldClose();

    /// <summary>Mouse and fingers in this frame, as the system counts: down from the top.</summary>
    internal InputState Pointers => _queue.State;

    public GraphicsDevice Device { get; }

    /// <summary>Asks to close the window after the running frame, from any thread.</summary>
    public void Close() => _closing = true;

    public void Resize(int width, int height) => Raylib.SetWindowSize(width, height);

    /// <summary>Makes a window that is too high for its screen smaller, in the same shape, and puts it in the middle.</summary>
    public void FitScreen()
    {
        // Title bar and task bar need some room too.
        const float usable = .88f;
        var monitor = Raylib.GetCurrentMonitor();
        var screen = new Vector2(Raylib.GetMonitorWidth(monitor), Raylib.GetMonitorHeight(monitor));
        var size = new Vector2(Raylib.GetScreenWidth(), Raylib.GetScreenHeight());
        if (screen.Y <= 0 || size.Y <= screen.Y * usable)
            return;
        size *= screen.Y * usable / size.Y;
        var corner = Raylib.GetMonitorPosition(monitor) + (screen - size) / 2;
        Resize((int)size.X, (int)size.Y);
        Raylib.SetWindowPosition((int)corner.X, (int)corner.Y);
    }

    /// <summary>Shows what was drawn and reads the input for the next frame.</summary>
    public void Present()
    {
        Raylib.SwapScreenBuffer();
        Poll();
    }

    /// <summary>Hears from the system without showing anything.</summary>
    public void Poll()
    {
        Raylib.PollInputEvents();
        _pointers.Poll(_queue);
        _queue.NextFrame();
    }

    public void Dispose()
    {
        Device.Dispose();
        Raylib.CloseWindow();
        _display?.Dispose();
    }
}
