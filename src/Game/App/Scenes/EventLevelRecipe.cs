namespace Game;

/// <summary>What makes the level of one live event different from another's. Everything else they share.</summary>
/// <param name="Name">Such as "Tanks". Its keys begin with it.</param>
/// <param name="Rewards">As which place the level counts for rewards of this event.</param>
public sealed record EventLevelRecipe(string Name, RewardContext Rewards, LevelEventManagersConfig Managers)
{
    /// <summary>What such a level saves besides the keys that carry the events' mark.</summary>
    public IEnumerable<(string Name, PrefKeyType Type)> Keys =>
        [.. LevelKeys.OfEvent(Name).All, (LevelQuestKeys.OfEvents.Quests.AllQuests, PrefKeyType.String), (Managers.SaveKey, PrefKeyType.String)];
}

/// <summary>Makes an event's level of its recipe.</summary>
public static class EventLevelRegistration
{
    /// <param name="balances">Asked once at each visit.</param>
    /// <param name="screen">A <see cref="GameScreen"/>.</param>
    public static ScopeBuilder AddEventLevel(this ScopeBuilder services, EventLevelRecipe own, Func<Scope, LevelEventBalances> balances, Type screen) => services
        .Instance(own.Managers)
        .Single(balances)
        .Single(level => level.Get<LevelEventBalances>().Config)
        .AddLevel(new()
        {
            Keys = LevelKeys.OfEvent(own.Name),
            QuestKeys = LevelQuestKeys.OfEvents,
            RewardContexts = [own.Rewards, RewardContext.AllLevelEvents],
            Balance = typeof(LevelEventLevelBalanceService),
            Prices = typeof(LevelEventPriceValueCalculator),
            Incomes = typeof(LevelEventIncomeValueCalculator),
            GemPrices = typeof(NoGemPrices),
            Managers = typeof(MLevelEventManagersInventory),
            ManagerLevels = level => new LevelEventManagerLevels(level.Get<LevelEventBalanceConfig>(), level.Get<GameBalanceService>().BalanceConfig),
            Chests = level => new LevelEventChestNumbers(level.Get<LevelEventBalanceConfig>(), level.Get<GameBalanceService>().BalanceConfig),
            ManagerCurrency = typeof(LevelEventManagerCurrencyProvider),
            Automation = typeof(LevelEventManagerAutomation),
            Tutorials = typeof(BaseTutorialService),
            Screen = screen,
        })
        .Single(level => level.Get<MRemoteConfig>().GetEventInvestorSettings())
        .Single(level => SettingsOf(level.Get<LevelEventBalanceConfig>(), own.Managers.Currency))
        .AddEventInvestors()
        .Single<SLevelEventWorkerGiver>()
        .Single<LevelEventBuildingUnLocker>()
        .Wake(GameplayStep.LevelUpgradesCreateUncompletedUpgrades, (SLevelEventWorkerGiver workers) => workers.OnAwake())
        .Wake(GameplayStep.LevelIsThere, (LevelEventBuildingUnLocker businesses) => businesses.OnAwake())
        .Wake(GameplayStep.AnalyticsInGame, (MAnalytics analytics) => analytics.SetGameplayMode("level_event", own.Name));

    static CurrencyInvestorSettings SettingsOf(LevelEventBalanceConfig balance, ManagerResourceType currency) =>
        new(currency.AsLoot(0).ID, [.. balance.InvestorConfigs], balance.StartCurrencyInvestorDelay);
}
