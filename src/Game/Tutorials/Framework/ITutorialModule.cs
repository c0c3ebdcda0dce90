namespace Game;

/// <summary>
/// A module that brings tutorials, scenes of the story, or what else comes before the player can play his level. A <see cref="GameHost"/> without
/// tutorials leaves it out.
/// </summary>
public interface ITutorialModule : IGameModule;

sealed record RegisteredTutorial(TutorialOrder Order, Func<Scope, BaseTutorial> Find);

public static class TutorialRegistration
{
    /// <summary>Makes a tutorial with the level: <c>services.Tutorial&lt;StartTutorial&gt;(TutorialOrder.Start)</c>.</summary>
    public static ScopeBuilder Tutorial<T>(this ScopeBuilder services, TutorialOrder order) where T : BaseTutorial =>
        services.Single<T>().Instance(new RegisteredTutorial(order, level => level.Get<T>()));
}
