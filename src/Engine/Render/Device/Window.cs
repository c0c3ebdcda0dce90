using Raylib_cs;

namespace Engine;

/// <summary>The game's window. Everything that draws needs one; nothing else does.</summary>
public sealed class Window : IDisposable
{
    volatile bool _closing;

    /// <param name="hidden">For pictures taken without showing anything.</param>
    public Window(string title, int width, int height, bool hidden = false)
    {
        // Without a display the window library would take the whole program down.
        if (OperatingSystem.IsLinux() && !HasDisplay)
            throw new InvalidOperationException("There is no display to open a window on.");
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.VSyncHint | (hidden ? ConfigFlags.HiddenWindow : 0));
        Raylib.InitWindow(width, height, title);
        if (!Raylib.IsWindowReady())
            throw new InvalidOperationException("No window could be opened: there is no display, or it has no OpenGL 3.3.");
        Raylib.SetExitKey(KeyboardKey.Null);
        Raylib.SetWindowMinSize(240, 320);
        Device = new(this);
    }

    static bool HasDisplay =>
        Environment.GetEnvironmentVariable("DISPLAY") is { Length: > 0 } || Environment.GetEnvironmentVariable("WAYLAND_DISPLAY") is { Length: > 0 };

    public int Width => Math.Max(1, Raylib.GetRenderWidth());
    public int Height => Math.Max(1, Raylib.GetRenderHeight());
    public bool IsMinimised => Raylib.IsWindowMinimized();
    public bool HasFocus => Raylib.IsWindowFocused();

    /// <summary>True once the player, or the system, asked to close the window.</summary>
    public bool IsClosing => _closing || Raylib.WindowShouldClose();

    public GraphicsDevice Device { get; }

    /// <summary>Asks to close the window after the running frame, from any thread.</summary>
    public void Close() => _closing = true;

    public void Resize(int width, int height) => Raylib.SetWindowSize(width, height);

    /// <summary>Shows what was drawn and reads the input for the next frame.</summary>
    public void Present()
    {
        Raylib.SwapScreenBuffer();
        Poll();
    }

    /// <summary>Hears from the system without showing anything.</summary>
    public void Poll() => Raylib.PollInputEvents();

    public void Dispose()
    {
        Device.Dispose();
        Raylib.CloseWindow();
    }
}
