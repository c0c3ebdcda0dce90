using Engine;

namespace Game;

/// <summary>The whole game in one object, for whoever runs it: the window, a test, the robot.</summary>
public sealed class GameHost : IDisposable
{
    readonly Scope _process;

    /// <param name="time">Simulated unless given: then time passes only while the game is played.</param>
    /// <param name="modules">All of the campaign unless given.</param>
    public GameHost(IKeyValueStore save, TimeProvider? time = null, int? seed = null, IReadOnlyList<IGameModule>? modules = null)
    {
        modules ??= GameModules.In();
        Runtime = new(time, seed);
        PrefsManager.Open(save, Runtime.Clock);
        Runtime.Application.Save = PrefsManager.ForceSave;
        _process = Scope.Create(new(), services =>
        {
            services.Instance(Runtime).Instance(modules);
            foreach (var module in modules)
                module.Process(services);
        });
        Root = _process.Child(new(), services =>
        {
            foreach (var module in modules)
                module.Root(services);
        });
        Start().Detach();
    }

    public Runtime Runtime { get; }

    /// <summary>Services of the whole run.</summary>
    public Scope Root { get; }

    /// <summary>Services of the running level, if there is one.</summary>
    public Scope? Gameplay { get; private set; }

    /// <summary>Plays frames without drawing them.</summary>
    public void Play(double seconds) => Runtime.Play(seconds);

    public void Dispose()
    {
        _process.Dispose();
        PrefsManager.Dispose();
        Runtime.Dispose();
    }

    async Task Start()
    {
        await WakeOrder.Run<RootStep>(Root, Root.Linker.Token);
        var load = Runtime.Scenes.Load("Core", (scene, _) =>
        {
            Gameplay = Root.Child(new(), services =>
            {
                foreach (var module in Runtime.Current is { } ? _process.Get<IReadOnlyList<IGameModule>>() : [])
                {
                    module.Gameplay(services);
                    module.Core(services);
                }
            });
            scene.Injector = Gameplay;
            scene.Add(LevelBuilder.Build(OpeningLevel.Plan));
            scene.Add(OpeningLevel.Camera());
            return Task.CompletedTask;
        });
        await load.Completion;
        await WakeOrder.Run<GameplayStep>(Gameplay!, Gameplay!.Linker.Token);
    }
}
