using System.Numerics;
using Raylib_cs;

namespace Engine;

/// <summary>How the player has his window, in the units in which the system counts.</summary>
/// <param name="Width">Also of one that is maximised: it has this size again when it no longer is.</param>
public sealed record WindowShape(int Width, int Height, bool IsMaximised);

partial class Window
{
    /// <summary>Polls after which a size is no longer on the way to another: that of a maximised window comes before the news that it is one.</summary>
    const int Calm = 10;

    Vector2 _size, _free;
    int _calm;

    /// <summary>As it is, or will be again if it fills the screen by now.</summary>
    public WindowShape Shape
    {
        get
        {
            var size = IsFree ? _size : _free;
            return new((int)size.X, (int)size.Y, IsMaximised || IsFullScreen && _before.IsMaximised);
        }
    }

    static bool IsMaximised => Raylib.IsWindowMaximized();

    /// <summary>Its size is what the player has made it.</summary>
    bool IsFree => !IsFullScreen && !IsMaximised && !IsMinimised;

    /// <summary>
    /// Opens it as the player left it, if that fits on this screen. Otherwise it has the usual size, on screens with finer pixels with as many
    /// more of them. One that is then too high for its screen gets smaller, in the same shape.
    /// </summary>
    public void FitScreen(WindowShape usual, WindowShape? last)
    {
        // Title bar and task bar need some room too.
        const float usable = .88f;
        var monitor = Raylib.GetCurrentMonitor();
        var screen = new Vector2(Raylib.GetMonitorWidth(monitor), Raylib.GetMonitorHeight(monitor));
        if (screen.Y <= 0)
            return;
        if (last?.Width > screen.X || last?.Height > screen.Y)
            last = null;
        var scale = last is null ? Math.Min(Raylib.GetWindowScaleDPI().Y / PixelsPerUnit.Y, screen.Y * usable / usual.Height) : 1;
        var (width, height) = ((int)((last ?? usual).Width * scale), (int)((last ?? usual).Height * scale));
        _free = new(width, height);
        if (_free != UnitSize)
        {
            var corner = Raylib.GetMonitorPosition(monitor) + (screen - _free) / 2;
            var pixels = _free * PixelsPerUnit;
            Resize(width, height);
            Raylib.SetWindowPosition((int)corner.X, (int)corner.Y);
            // Until then, it may be given other sizes, too.
            AwaitSize(() => Vector2.Distance(new(Width, Height), pixels) < 2);
        }
        if (last is { IsMaximised: true })
        {
            Raylib.MaximizeWindow();
            AwaitSize(() => Raylib.IsWindowResized());
        }
    }

    /// <summary>The first picture stays for a while. Drawn before the system has done what it was asked for, it would be cut off.</summary>
    void AwaitSize(Func<bool> isThere)
    {
        const int patience = 100, pause = 5;
        for (var i = 0; i < patience && !isThere(); i++)
        {
            Thread.Sleep(pause);
            Poll();
        }
        // Some drivers hear of it with the next picture only.
        Present();
    }

    void FollowSize()
    {
        if (_size != UnitSize)
            (_size, IsFullScreen, _calm) = (UnitSize, FillsScreen(), 0);
        else if (++_calm == Calm && IsFree)
            _free = _size;
    }
}
