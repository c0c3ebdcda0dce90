namespace Game;

/// <summary>A level with all its services, from the moment they exist until another level takes its place.</summary>
public sealed class GameplayEntryPoint
{
    readonly Runtime _game;
    readonly Scene _scene;
    bool _isPreDisposed, _isDisposed;

    internal GameplayEntryPoint(Runtime game, Scope root, IReadOnlyList<IGameModule> modules, Whereabouts player)
    {
        var guestLevel = player.Event;
        (_game, _scene, IsEvent) = (game, new(guestLevel?.Id ?? "Core"), guestLevel is not null);
        Services = root.Child(new(), services =>
        {
            services.Instance(_scene).Instance(player.Plan);
            foreach (var module in modules)
            {
                module.Gameplay(services);
                if (IsEvent)
                    module.EventLevel(services);
                else
                    module.Core(services);
            }
            guestLevel?.AddServices(services);
        });
        _scene.Injector = Services;
        game.Scenes.Add(_scene);
    }

    public Scope Services { get; }

    /// <summary>The level of an event, and not the campaign's.</summary>
    public bool IsEvent { get; }

    /// <summary>Wakes all services behind the loading screen.</summary>
    internal Task Awake() => WakeOrder.Run<GameplayStep>(Services, Services.Linker.Token);

    /// <summary>The player sees the level: the session begins.</summary>
    internal Task Start() => WakeOrder.Run<SessionStep>(Services, Services.Linker.Token);

    /// <summary>The level is about to go, but still on the screen.</summary>
    internal void PreDispose()
    {
        if (_isPreDisposed)
            return;
        _isPreDisposed = true;
        foreach (var service in Services.All<ILeavesEarly>())
            Guard(service.PreDispose);
    }

    /// <summary>Ends all services, even if one of them fails.</summary>
    internal void Dispose()
    {
        if (_isDisposed)
            return;
        _isDisposed = true;
        Guard(Services.Dispose);
        Guard(() => _game.Scenes.Unload(_scene));
    }

    static void Guard(Action step)
    {
        try
        {
            step();
        }
        catch (Exception exception)
        {
            Logger.For<GameplayEntryPoint>().Error(exception, $"Gameplay Entry Point Dispose: User {PrefsManager.UserId}");
        }
    }
}

/// <summary>A service of a level that has to stop as soon as the level is left, before the loading screen covers it.</summary>
public interface ILeavesEarly
{
    void PreDispose();
}
