using System.Numerics;
using Raylib_cs;

namespace Engine;

// Each system has its own way. That of the window library changes the screen's resolution, or keeps the window above all others.
partial class Window
{
    /// <summary>Where the window stood, how large it was, and on which screen.</summary>
    (Vector2 Corner, Vector2 Size, bool IsMaximised, (Vector2, Vector2) Screen) _before;

    /// <summary>
    /// Whether the window covers its whole screen by now. Some systems take a moment, and players can also use the system's own keys. On
    /// Windows a bare window counts as full, also while a changing screen gives it another size.
    /// </summary>
    public bool IsFullScreen
    {
        get => OperatingSystem.IsWindows() ? Raylib.IsWindowState(ConfigFlags.UndecoratedWindow) : field;
        private set;
    }

    static unsafe nint Handle => (nint)Raylib.GetWindowHandle();

    /// <summary>The screen on which the window stands, or the nearest one.</summary>
    static (Vector2 Corner, Vector2 Size) Screen
    {
        get
        {
            var monitor = Raylib.GetCurrentMonitor();
            return (Raylib.GetMonitorPosition(monitor), new(Raylib.GetMonitorWidth(monitor), Raylib.GetMonitorHeight(monitor)));
        }
    }

    /// <summary>Pictures that the window's screen shows in a second, or 0 where the system doesn't say.</summary>
    internal int ScreenRate
    {
        get
        {
            // For a screen that was just unplugged, the window library would take the whole program down.
            var monitor = Raylib.GetCurrentMonitor();
            return Raylib.GetMonitorHeight(monitor) > 0 ? Raylib.GetMonitorRefreshRate(monitor) : 0;
        }
    }

    public void FillScreen(bool isFull)
    {
        if (IsFullScreen == isFull)
            return;
        if (OperatingSystem.IsMacOS())
            Cocoa.Send(Handle, "toggleFullScreen:");
        else if (OperatingSystem.IsLinux())
            _display!.FillScreen(isFull);
        else if (isFull)
            Cover();
        else
            Uncover();
    }

    /// <summary>Windows hides its task bar behind a bare window as large as the screen.</summary>
    void Cover()
    {
        var screen = Screen;
        var isMaximised = (bool)Raylib.IsWindowMaximized();
        if (isMaximised)
            Raylib.RestoreWindow();
        _before = (Raylib.GetWindowPosition(), UnitSize, isMaximised, screen);
        Raylib.SetWindowState(ConfigFlags.UndecoratedWindow);
        Place(screen.Corner, screen.Size);
    }

    /// <summary>Follows a screen that gets another size, or is unplugged. Elsewhere the system sees to that.</summary>
    void StayFullScreen()
    {
        if (OperatingSystem.IsWindows() && IsFullScreen && !IsMinimised
            && Screen is { Size.Y: > 0 } screen && screen != (Raylib.GetWindowPosition(), UnitSize))
            Place(screen.Corner, screen.Size);
    }

    void Uncover()
    {
        Raylib.ClearWindowState(ConfigFlags.UndecoratedWindow);
        var (corner, size, screen) = (_before.Corner, _before.Size, Screen);
        // The old place may be out of sight.
        if (screen != _before.Screen)
        {
            size = Vector2.Min(size, screen.Size * Usable);
            corner = screen.Corner + (screen.Size - size) / 2;
        }
        Place(corner, size);
        if (_before.IsMaximised)
            Raylib.MaximizeWindow();
    }

    void Place(Vector2 corner, Vector2 size)
    {
        Raylib.SetWindowPosition((int)corner.X, (int)corner.Y);
        Resize((int)size.X, (int)size.Y);
    }

    static bool FillsScreen()
    {
        const int fullScreen = 1 << 14;
        if (OperatingSystem.IsMacOS())
            return (Cocoa.Send(Handle, "styleMask") & fullScreen) != 0;
        return UnitSize == Screen.Size;
    }
}
