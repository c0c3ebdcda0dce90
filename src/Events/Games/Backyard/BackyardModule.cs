namespace Events;

/// <summary>Victor's garden, and the ways into it.</summary>
sealed class BackyardModule : IGameModule
{
    public void Gameplay(ScopeBuilder services) => services.Instance(BackyardGame.Definition);

    public void Core(ScopeBuilder services) => services
        .Single<Excavation>()
        .Single<BackyardGame>(typeof(IMiniGame))
        .Single<BackyardGuide>(typeof(IQuestGuide))
        .Single<ShovelStall>(typeof(ISeller))
        .Single<VictorsChests>(typeof(IChestContents))
        .Single<DiggingDetailProvider>(typeof(IRewardProvider))
        .Single<BackyardButton>(typeof(ISideButton))
        .Single<BackyardInvitation>(typeof(IEventInvitation))
        .Single<BackyardDebugPage>(typeof(IDebugPage))
        .Wake(GameplayStep.BeforeCalendar, (BackyardGame game) => game.OnAwake());
}
