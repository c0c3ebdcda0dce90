namespace Events;

/// <summary>Brings an event with a level of its own into the game.</summary>
public interface ILevelEventModule : IGameModule
{
    /// <summary>All events with a level of their own that the game knows, whether they are on or not.</summary>
    static IEnumerable<LevelEvent> All => GameModules.Make<ILevelEventModule>().Select(module => module.Event).OrderBy(one => one.Type);

    LevelEvent Event { get; }

    void IGameModule.Root(ScopeBuilder services) => services
        .Instance(Event, typeof(IEventLevel))
        .Instance(Event.Definition)
        .Instance<IPrefKeySource>(Event.Definition.Keys)
        .Instance<IPrefKeySource>(Event.Records);
}
