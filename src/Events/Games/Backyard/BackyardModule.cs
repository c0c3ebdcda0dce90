namespace Events;

/// <summary>Victor's garden, and all ways to it.</summary>
sealed class BackyardModule : IGameModule
{
    public void Core(ScopeBuilder services) => services
        .Single(level => new Excavation(() => VictorBalanceConfig.OfLastRun(level.Get<MRemoteConfig>())))
        .Game<BackyardGame, BackyardComingSoonPopup, BackyardActiveAnnouncePopup>(BackyardGame.Definition,
            new(GameScreenScrollElementType.Victor, new(0x9ADF6A, 0x2F9A4F), BackyardIcons.Shovel, RewardId.CurrencyShovel) { Quests = QuestPlace.Backyard })
        .Single<ShovelStall>()
        .Single<VictorsChests>(typeof(IChestContents))
        .Single<DiggingDetailProvider>(typeof(IRewardProvider))
        .Single<BackyardDebugPage>(typeof(IDebugPage));
}
