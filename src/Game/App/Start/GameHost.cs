namespace Game;

/// <summary>The whole game in one object, for whoever runs it: the window, a test, the robot.</summary>
public sealed class GameHost : IDisposable
{
    static readonly Logger Log = Logger.For<GameHost>();

    readonly Scope _process;
    readonly RootReloadService _start;

    /// <param name="time">Simulated unless given: then time passes only while the game is played.</param>
    /// <param name="modules">All of the campaign unless given.</param>
    /// <param name="isWatched">False for a game that nobody looks at: its levels are made much faster and play just the same.</param>
    /// <param name="withTutorials">Lessons and the scenes of the story, as a player gets them. Without, a level can be played at once.</param>
    /// <param name="host">The player's machine. The first picture speaks its language.</param>
    public GameHost(IKeyValueStore save, TimeProvider? time = null, int? seed = null, IReadOnlyList<IGameModule>? modules = null, bool isWatched = true,
        bool withTutorials = false, Host? host = null)
    {
        modules = [.. (modules ?? GameModules.In()).Where(module => withTutorials || module is not ITutorialModule)];
        Runtime = new(time, seed);
        if (host is not null)
            Runtime.Host = host;
        Runtime.Display.IsWatched = isWatched;
        PrefsManager.Open(save, Runtime.Clock);
        PrefsManager.FollowFrames(Runtime.Loop);
        Runtime.Application.Save = PrefsManager.ForceSave;
        foreach (var missing in GameModules.MissingIn(modules))
            Log.Info($"{missing.Name} isn't part of this game: its constructor has to be told something");
        _process = Scope.Create(new(), services =>
        {
            services.Instance(Runtime).Instance(modules);
            foreach (var module in modules)
                module.Process(services);
        });
        _start = _process.Get<RootReloadService>();
        _start.Boot().Detach();
    }

    /// <summary>Lets the game start sooner, if another thread does this meanwhile.</summary>
    public static void Rehearse(IReadOnlyList<IGameModule> modules) => Scope.Rehearse(services =>
    {
        foreach (var module in modules)
        {
            module.Process(services);
            module.Root(services);
            module.Gameplay(services);
            module.Core(services);
        }
    });

    public Runtime Runtime { get; }

    /// <summary>Services of the whole run, once they exist.</summary>
    public Scope? Root => _start.Root;

    /// <summary>Services of the level, if there is one.</summary>
    public Scope? Level => Root?.Find<MSceneLoader>()?.Gameplay?.Services;

    /// <summary>Plays frames without drawing them.</summary>
    public void Play(double seconds) => Runtime.Play(seconds);

    /// <summary>What a changed save asks for: all services begin anew, in the same process.</summary>
    public void Restart() => _start.Reload();

    /// <summary>Plays on until the player stands in a level, after the start or a change of levels.</summary>
    public void EnterLevel()
    {
        while (!IsInLevel)
        {
            Runtime.Step();
            if ((_start.Failure ?? Runtime.Application.Breakdown) is { } failure)
                throw new InvalidOperationException("The game can't go on: " + failure.Message, failure);
        }
    }

    /// <summary>The player leaves for good. His progress gets a moment to reach the backend.</summary>
    public void Quit()
    {
        const double patience = 2, glimpse = .002;
        Runtime.Application.Quit();
        var end = Runtime.Clock.RealTime + patience;
        while (!Runtime.Application.Farewell.IsCompleted && Runtime.Clock.RealTime < end)
        {
            Thread.Sleep(TimeSpan.FromSeconds(glimpse));
            Runtime.Step(glimpse);
        }
    }

    bool IsInLevel => !_start.IsReloading && Root?.Find<MSceneLoader>() is { IsSceneLoading: false, Gameplay: not null };

    public void Dispose()
    {
        _process.Dispose();
        PrefsManager.Dispose();
        Runtime.Dispose();
    }
}
