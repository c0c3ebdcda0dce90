namespace Game;

/// <summary>Taps on the things of the level, and what answers them.</summary>
sealed class WorldModule : IGameModule
{
    public void Gameplay(ScopeBuilder services) => services
        .Single<RayCastService>()
        .Single<LevelFeedback>(typeof(BaseSystem))
        .Single<SPhrasesBubble>(typeof(BaseSystem))
        .Wake(GameplayStep.CameraEnable, (Scope level) => OpenLevel(level));

    static void OpenLevel(Scope level) =>
        level.Get<RayCastService>().Add(RayCastType.Core, level.Get<MUI>().WorldZone, new(level.Get<MCamera>().WorldCamera));
}
