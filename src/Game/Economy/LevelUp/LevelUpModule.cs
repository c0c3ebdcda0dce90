namespace Game;

/// <summary>The way to the next level.</summary>
sealed class LevelUpModule : IGameModule
{
    public void Gameplay(ScopeBuilder services) => services.Single<LevelExit>();

    public void Core(ScopeBuilder services) => services
        .Single<StationsCondition>(typeof(ILevelUpCondition))
        .Single<QuestsCondition>(typeof(ILevelUpCondition))
        .Single<LevelUpPresenter>(typeof(IMainButton))
        .Single<PlacesAhead>()
        .Wake(GameplayStep.LevelIsThere, (PlacesAhead places) => places.OnAwake())
        .Wake(SessionStep.UnlockClicks, (PlacesAhead places) => places.OnStart())
        .Wake(GameplayStep.LevelUpPresenter, (LevelUpPresenter presenter) => presenter.OnAwake())
        // By this step all scenes have said whether they keep the player on the level.
        .Wake(GameplayStep.TutorialFunnel, (LevelUpPresenter presenter) => presenter.CallOn().Detach());
}
