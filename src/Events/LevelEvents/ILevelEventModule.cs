namespace Events;

/// <summary>Brings an event with a level of its own into the game.</summary>
public interface ILevelEventModule : IGameModule
{
    /// <summary>Those that came with the game, also while none runs.</summary>
    static IEnumerable<LevelEvent> All => GameModules.Make<ILevelEventModule>().Select(module => module.Event).OrderBy(one => one.Type);

    LevelEvent Event { get; }

    void IGameModule.Root(ScopeBuilder services) => services
        .Instance(Event, typeof(IEventLevel))
        .Instance(Event.Definition)
        .Instance<IPrefKeySource>(Event.Definition.Keys)
        .Instance<IPrefKeySource>(Event.Records);
}
