namespace Game;

/// <summary>What the campaign's levels are made of.</summary>
sealed class CampaignModule : IGameModule
{
    public void Core(ScopeBuilder services) => services.AddLevel(new()
    {
        Keys = LevelKeys.Core,
        QuestKeys = LevelQuestKeys.Core,
        RewardContexts = [RewardContext.Core],
        Balance = typeof(CoreLevelBalanceService),
        Prices = typeof(CorePriceValueCalculator),
        Incomes = typeof(CoreIncomeValueCalculator),
        GemPrices = typeof(CoreBuildingGemsPriceCalculator),
        Managers = typeof(MManagersInventory),
        ManagerLevels = level => level.Get<GameBalanceService>().BalanceConfig,
        Chests = level => level.Get<GameBalanceService>().BalanceConfig,
        ManagerCurrency = typeof(BaseManagerCurrencyProvider),
        Automation = typeof(ManagerAutomation),
        Tutorials = typeof(CoreTutorialService),
        Screen = typeof(CoreGameScreen),
    }).Single<IUpgradePriceFactor>(level => level.Get<CoreLevelBalanceService>());
}
