namespace Shared;

/// <summary>Where scenes are played.</summary>
sealed class StageModule : IGameModule
{
    public void Gameplay(ScopeBuilder services) => services
        .Single<Studio>()
        .Single<Forecourt>();
}

public static class SceneRegistration
{
    /// <summary>Makes a scene with the level. Its <see cref="SceneMoment"/> says when it is told, and after which others.</summary>
    public static ScopeBuilder Scene<T>(this ScopeBuilder services) where T : StoryScene => services.Tutorial<T>(TutorialOrder.Scene);
}
