namespace Game;

/// <summary>Sounds and music.</summary>
sealed class AudioModule : IGameModule
{
    /// <summary>Each build of the game has its own, so that a changed recipe is heard.</summary>
    static string Build => typeof(AudioModule).Module.ModuleVersionId.ToString("N")[..8];

    public void Process(ScopeBuilder services) =>
        services.Single(scope => new SoundLibrary(scope.Get<Runtime>(), Build));

    public void Root(ScopeBuilder services) => services
        .Single<MAudio>()
        .Single<MBackMusic>();

    public void Gameplay(ScopeBuilder services) => services
        .Single<WindowSounds>()
        .Wake(GameplayStep.AfterMainScreen, (WindowSounds sounds) => sounds.OnAwake());
}
