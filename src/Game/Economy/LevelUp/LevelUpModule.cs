using Engine;

namespace Game;

/// <summary>The way to the next level.</summary>
sealed class LevelUpModule : IGameModule
{
    public void Core(ScopeBuilder services) => services
        .Single<StationsCondition>(typeof(ILevelUpCondition))
        .Single<QuestsCondition>(typeof(ILevelUpCondition))
        .Single<LevelUpPresenter>(typeof(IMainButton))
        .Single<PlacesAhead>()
        .Wake(GameplayStep.LevelIsThere, (PlacesAhead places) => places.OnAwake())
        .Wake(SessionStep.UnlockClicks, (PlacesAhead places) => places.OnStart())
        .Wake(GameplayStep.LevelUpPresenter, (LevelUpPresenter presenter) => presenter.OnAwake());
}
