using System.Numerics;
using Raylib_cs;

namespace Engine;

// Each system has its own way. That of the window library changes the screen's resolution, or keeps the window above all others.
partial class Window
{
    /// <summary>Where the window stood, and how large it was.</summary>
    (Vector2 Corner, Vector2 Size, bool IsMaximised) _before;

    /// <summary>
    /// Whether the window covers its whole screen by now. Some systems take a moment, and players can also use the system's own keys.
    /// </summary>
    public bool IsFullScreen { get; private set; }

    static unsafe nint Handle => (nint)Raylib.GetWindowHandle();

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
        var monitor = Raylib.GetCurrentMonitor();
        var isMaximised = (bool)Raylib.IsWindowMaximized();
        if (isMaximised)
            Raylib.RestoreWindow();
        _before = (Raylib.GetWindowPosition(), UnitSize, isMaximised);
        Raylib.SetWindowState(ConfigFlags.UndecoratedWindow);
        Place(Raylib.GetMonitorPosition(monitor), new(Raylib.GetMonitorWidth(monitor), Raylib.GetMonitorHeight(monitor)));
    }

    void Uncover()
    {
        Raylib.ClearWindowState(ConfigFlags.UndecoratedWindow);
        Place(_before.Corner, _before.Size);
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
        var monitor = Raylib.GetCurrentMonitor();
        return UnitSize == new Vector2(Raylib.GetMonitorWidth(monitor), Raylib.GetMonitorHeight(monitor));
    }
}
