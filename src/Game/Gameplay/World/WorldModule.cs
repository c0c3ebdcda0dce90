using Engine;

namespace Game;

/// <summary>Taps on the things of the level.</summary>
sealed class WorldModule : IGameModule
{
    public void Gameplay(ScopeBuilder services) => services
        .Single<RayCastService>()
        .Wake(GameplayStep.CameraEnable, (Scope level) => OpenLevel(level));

    static void OpenLevel(Scope level) =>
        level.Get<RayCastService>().Add(RayCastType.Core, level.Get<MUI>().WorldZone, new(level.Get<MCamera>().WorldCamera));
}
