namespace Events;

/// <summary>Victor's garden, and the ways into it.</summary>
sealed class BackyardModule : IGameModule
{
    public void Gameplay(ScopeBuilder services) => services.Instance(BackyardGame.Definition);

    public void Core(ScopeBuilder services) => services
        .Single<Excavation>()
        .Game<BackyardGame, BackyardComingSoonPopup, BackyardActiveAnnouncePopup>(
            new(GameScreenScrollElementType.Victor, new(0x9ADF6A, 0x2F9A4F), BackyardIcons.Shovel, RewardId.CurrencyShovel) { Quests = QuestPlace.Backyard })
        .Single<ShovelStall>()
        .Single<VictorsChests>(typeof(IChestContents))
        .Single<DiggingDetailProvider>(typeof(IRewardProvider))
        .Single<BackyardDebugPage>(typeof(IDebugPage))
        .Wake(GameplayStep.BeforeCalendar, (BackyardGame game) => game.OnAwake());
}
