namespace Engine;

/// <summary>
/// One running game, with or without a window: its clock, its frames and its scenes. Components and flows reach it as
/// <see cref="Current"/>; it belongs to the thread that made it.
/// </summary>
public sealed class Runtime : IDisposable
{
    [ThreadStatic] static Runtime? _running;

    readonly SynchronizationContext? _contextBefore = SynchronizationContext.Current;
    readonly MainThread _mainThread = new();

    /// <param name="time">Simulated unless given.</param>
    /// <param name="seed">Without one, chance is new each time in real time; a simulated run always repeats.</param>
    public Runtime(TimeProvider? time = null, int? seed = null)
    {
        Reactions.Connect();
        _running = this;
        SynchronizationContext.SetSynchronizationContext(_mainThread);
        Clock = new(time ?? new SimulatedTime(new(2030, 1, 1, 12, 0, 0, TimeSpan.Zero)));
        Loop = new(Clock, _mainThread);
        Random = new(seed ?? (Clock.Provider is SimulatedTime ? 0 : null));
        Tweens = new(Loop, Clock);
        Scenes = new(Loop, Tweens);
        Routines = new(Loop, Clock);
        Waits = new(Loop, Clock);
        Audio = new(Loop, Clock);
        Screen = new();
        Input = new(Loop);
        Ui = new(Loop, Screen);
        Pointers = new(Loop, Input, Ui, Clock);
        Application.Paused += Pointers.Cancel;
    }

    public static Runtime Current => _running ?? throw new InvalidOperationException("No game runs on this thread.");

    /// <summary>The game of this thread, if one runs.</summary>
    public static Runtime? Running => _running;

    public Application Application { get; } = new();
    public Display Display { get; } = new();

    /// <summary>The machine around the game.</summary>
    public Host Host { get; set; } = new();

    public Clock Clock { get; }
    public GameLoop Loop { get; }
    public Randomness Random { get; }
    public Tweens Tweens { get; }
    public Scenes Scenes { get; }
    public Waits Waits { get; }
    public Audio Audio { get; }
    internal Routines Routines { get; }
    public Screen Screen { get; }
    public RenderWorld World { get; } = new();
    public Physics Physics { get; } = new();
    public WalkableGround Ground { get; } = new();
    public Input Input { get; }
    public Ui Ui { get; }
    public Pointers Pointers { get; }

    /// <summary>Frames that <see cref="Play"/> plays for each second. Runs that only count money need fewer.</summary>
    public int FramesASecond { get; set; } = 60;

    /// <summary>Plays one frame of the given length. Simulated time passes along with it.</summary>
    public void Step(double seconds = 1 / 60d, bool draw = false)
    {
        (Clock.Provider as SimulatedTime)?.Advance(TimeSpan.FromSeconds(seconds));
        Loop.Step(seconds, draw);
    }

    /// <summary>
    /// Takes the place of <see cref="Step"/> while the window is minimised. No frames pass. The backend takes one call after the other, so all but the first
    /// of a farewell would stay behind if nobody heard the answers.
    /// </summary>
    public void Rest()
    {
        Application.Pause();
        if (!Application.Farewell.IsCompleted)
            _mainThread.Drain();
    }

    /// <summary>Plays frames of the usual length until the time is over.</summary>
    public void Play(double seconds)
    {
        for (var frames = (int)Math.Round(seconds * FramesASecond); frames > 0; frames--)
            Step(1d / FramesASecond);
    }

    public void Dispose()
    {
        Scenes.UnloadAll();
        Tweens.KillAll();
        Waits.CancelAll();
        _mainThread.Drain();
        SynchronizationContext.SetSynchronizationContext(_contextBefore);
        if (_running == this)
            _running = null;
    }
}
