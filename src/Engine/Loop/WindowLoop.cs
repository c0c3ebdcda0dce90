namespace Engine;

/// <summary>Plays a game in its window, frame by frame, until the player closes it or it breaks down.</summary>
public sealed class WindowLoop(Runtime game, Window window) : IDisposable
{
    /// <summary>After a hitch the game goes on where it was, instead of leaping ahead.</summary>
    const double LongestFrame = .1;

    /// <summary>If so many seconds pass between two frames, the machine has slept.</summary>
    const double ShortestSleep = 10;

    const int MinimisedPause = 50;

    /// <summary>Frames after which the pointer looks again what it is over.</summary>
    const int HandPause = 4;

    /// <summary>Frames after which the window may stand on another screen, or the screen have another rate.</summary>
    const int ScreenPause = 100;

    readonly FrameRenderer _renderer = new(window, game);
    readonly AudioDevice _sound = new(game.Audio);
    DateTimeOffset _wallTime = game.Clock.Provider.GetUtcNow();
    double _time = game.Clock.RealTime, _due;
    int _screenRate;
    bool _fillsScreen, _wasFullScreen;

    public void Run()
    {
        game.Input.Source ??= new DeviceInput(window);
        game.Application.Paused += _sound.Pause;
        game.Application.Resumed += _sound.Resume;
        while (!window.IsClosing && game.Application.Breakdown is null)
            Turn();
        game.Application.Pause();
    }

    public void Dispose()
    {
        _sound.Dispose();
        _renderer.Dispose();
    }

    /// <summary>
    /// A frame rate at which each frame stays on the screen as long as the others: the screen's own, or a whole part of it, and not below the
    /// wanted one.
    /// </summary>
    /// <param name="screen">Whole pictures in a second. Some systems say 119 for 119.88. 0 is unknown.</param>
    internal static double EvenRate(int screen, int wanted) => ((screen + 1) / wanted) switch
    {
        0 => wanted,
        // The screen itself holds up whoever is too quick. Who waits as long as it says could miss a picture now and then.
        1 => screen + 1,
        var part => Math.Max(wanted, (double)screen / part),
    };

    void Turn()
    {
        game.Application.HasFocus = window.HasFocus;
        var passed = WaitForNextFrame();
        if (window.IsMinimised)
        {
            game.Rest();
            Thread.Sleep(MinimisedPause);
            window.Poll();
            return;
        }
        // The clock of frames may stand still while the machine sleeps; the time of day doesn't.
        var wallTime = game.Clock.Provider.GetUtcNow();
        if (Math.Max(passed, (wallTime - _wallTime).TotalSeconds) > ShortestSleep)
            game.Application.Pause();
        _wallTime = wallTime;
        // Meanwhile, the player may have come to another time zone.
        if (game.Application.IsPaused)
            TimeZoneInfo.ClearCachedData();
        game.Application.Resume();

        FollowScreen();
        if (game.Clock.Frame % ScreenPause == 0)
            _screenRate = window.ScreenRate;
        game.Step(Math.Min(passed, LongestFrame), draw: true);
        if (game.Clock.Frame % HandPause == 0)
            window.ShowsHand = game.Pointers.IsOverTarget;
        window.Present();
    }

    /// <summary>The player can fill the screen by the game's means or by the system's. Window and setting follow each other.</summary>
    void FollowScreen()
    {
        var wanted = game.Display.IsFullScreen;
        if (wanted.Value != _fillsScreen)
            window.FillScreen(_fillsScreen = wanted.Value);
        else if (window.IsFullScreen != _wasFullScreen)
            wanted.Value = _fillsScreen = _wasFullScreen = window.IsFullScreen;
    }

    /// <summary>Keeps to the frame rate, and gives the seconds since the last frame.</summary>
    double WaitForNextFrame()
    {
        // Where the screen is as quick as the wanted rate, its own rhythm sets the pace, and tiny waits would only disturb that.
        const double tooShort = .001;
        var left = _due - game.Clock.RealTime;
        if (left > tooShort)
            Thread.Sleep(TimeSpan.FromSeconds(left));
        var now = game.Clock.RealTime;
        _due = Math.Max(_due, now - tooShort) + 1 / EvenRate(_screenRate, game.Display.FrameRate);
        var passed = now - _time;
        _time = now;
        return passed;
    }
}
