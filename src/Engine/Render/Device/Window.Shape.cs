using System.Numerics;
using Raylib_cs;

namespace Engine;

/// <summary>How the player has his window, in the units in which the system counts.</summary>
/// <param name="Width">Also of one that is maximised: it has this size again when it no longer is.</param>
public sealed record WindowShape(int Width, int Height, bool IsMaximised);

partial class Window
{
    /// <summary>
    /// Polls after which a new size counts as lasting: a window that is being maximised tells its new size first, and only then that it is
    /// maximised.
    /// </summary>
    const int Calm = 10;

    /// <summary>The share of a screen that a window may take: title bar and task bar need some room too.</summary>
    const float Usable = .88f;

    /// <summary>The height of a title bar on Windows, where a unit is a pixel.</summary>
    const int TitleBar = 31;

    Vector2 _size, _free;
    int _calm;
    WindowShape? _opened;

    /// <summary>
    /// The present shape, or the one from before the window filled the screen. Null while the player has left it as it opened: that may be a
    /// makeshift for a small screen.
    /// </summary>
    public WindowShape? Shape
    {
        get
        {
            var size = IsFree ? _size : _free;
            var shape = new WindowShape((int)size.X, (int)size.Y, IsMaximised || IsFullScreen && _before.IsMaximised);
            return shape == _opened ? null : shape;
        }
    }

    static bool IsMaximised => Raylib.IsWindowMaximized();

    /// <summary>Whether the window has the size that the player gave it.</summary>
    bool IsFree => !IsFullScreen && !IsMaximised && !IsMinimised;

    /// <summary>
    /// Opens the window as the player left it, if that fits on this screen. Otherwise it gets the usual size, enlarged on screens with
    /// finer pixels. If that is too high for the screen, the window gets smaller, in the same shape.
    /// </summary>
    public void FitScreen(WindowShape usual, WindowShape? last)
    {
        var (start, screen) = Screen;
        if (screen.Y <= 0)
            return;
        if (last?.Width > screen.X || last?.Height > screen.Y)
            last = null;
        var scale = last is null ? Math.Min(Raylib.GetWindowScaleDPI().Y / PixelsPerUnit.Y, screen.Y * Usable / usual.Height) : 1;
        // In the middle of the screen, Windows would put the title bar of a higher window beyond the edge.
        var titleBar = OperatingSystem.IsWindows() ? TitleBar * Raylib.GetWindowScaleDPI().Y : 0;
        var (width, height) = ((int)((last ?? usual).Width * scale), (int)Math.Min((last ?? usual).Height * scale, screen.Y - 2 * titleBar));
        (_free, _opened) = (new(width, height), new(width, height, last is { IsMaximised: true }));
        if (_free != UnitSize)
        {
            var corner = start + (screen - _free) / 2;
            var pixels = _free * PixelsPerUnit;
            Resize(width, height);
            Raylib.SetWindowPosition((int)corner.X, (int)corner.Y);
            // On its way to this size, the window may get others.
            AwaitSize(() => Vector2.Distance(new(Width, Height), pixels) < 2);
        }
        // The window library leaves room for the task bar, but not for the title bar.
        else if (OperatingSystem.IsWindows() && Raylib.GetWindowPosition() is var place && place.Y < start.Y + titleBar)
            Raylib.SetWindowPosition((int)place.X, (int)(start.Y + titleBar));
        if (last is { IsMaximised: true })
        {
            Raylib.MaximizeWindow();
            AwaitSize(() => Raylib.IsWindowResized());
        }
    }

    /// <summary>
    /// Waits until the system has changed the size as asked. The first picture stays for a while, and drawn too early it would be cut off.
    /// </summary>
    void AwaitSize(Func<bool> isThere)
    {
        const int patience = 100, pause = 5;
        for (var i = 0; i < patience && !isThere(); i++)
        {
            Thread.Sleep(pause);
            Poll();
        }
        // Some drivers only notice a new size with the next picture.
        Present();
    }

    void FollowSize()
    {
        if (_size != UnitSize)
            (_size, IsFullScreen, _calm) = (UnitSize, FillsScreen(), 0);
        else if (++_calm % Calm == 0)
        {
            if (IsFree)
                _free = _size;
            StayFullScreen();
        }
    }
}
