namespace Game;

/// <summary>
/// A level beside the campaign's, such as that of a live event. A module registers it for the whole run, and
/// <see cref="MSceneLoader.LoadLevelEventLevel"/> takes the player there.
/// </summary>
public interface IEventLevel : IPrefKeySource
{
    /// <summary>The name of its scene.</summary>
    string Id { get; }

    /// <summary>The event's name in the backend.</summary>
    string ExternalId { get; }

    /// <summary>The number of the event's present run. After a visit in an earlier run, the level begins from nothing.</summary>
    int Run { get; }

    LevelPlan Plan { get; }

    /// <summary>Who explains things there, as June does at home.</summary>
    PersonLook Host { get; }

    /// <summary>A picture of the place, for windows of the interface.</summary>
    Node View(Kit kit);

    EventLevelLook Look { get; }

    /// <summary>Services of this level only, with all of its <see cref="LevelRecipe"/>.</summary>
    void AddServices(ScopeBuilder services);
}
