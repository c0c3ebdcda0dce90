namespace Features;

/// <summary>Fuel orders: somebody comes down to the cellar below the first pump, and wants something brewed.</summary>
sealed class OrdersModule : IGameModule
{
    public void Gameplay(ScopeBuilder services) => services
        .Single<OrdersActivator>()
        .Single<FuelOrdersBalanceProvider>()
        .Single<OrdersCollection>()
        .Single<OrdersStorage>(typeof(IRewardRoom))
        .Single<FuelChests>(typeof(IChestContents))
        .Single<OrderItemRewardProvider>(typeof(IRewardProvider))
        .Single<OrderRewardLooks>(typeof(IRewardVisualSource))
        .Single<FuelEventRewards>(typeof(IBattlePassTiersProvider), typeof(ILadderRewards));

    public void Core(ScopeBuilder services) => services
        .Single<OrderRewards>()
        .Single<PrestigeTokens>(typeof(ILevelUpCondition))
        .Single<OrdersProgress>()
        .Single<ReagentInvestor>()
        .Single<ReagentInvestorButton>(typeof(ISideButton))
        .Single<DeficitOffer>(typeof(ISeller))
        .Single<DeficitOfferButton>(typeof(ISideButton))
        .Single<ClosingCompensator>(typeof(ICompensator))
        .Single<WayToEvents>()
        .Single<GemTill>()
        .Transient<OffersPage>().Transient<CraftPage>().Transient<RecipesPage>()
        .Single<OrdersButton>(typeof(ISideButton))
        .Single<CellarAhead>(typeof(IPlaceAhead))
        .Single<LevelUpFuelChest>(typeof(IExtraRewards))
        .Single<FuelQuestRewards>(typeof(IQuestRewards))
        .Single<FuelChestsSection>(typeof(IShopSection))
        .Single<DeficitOfferBanner>(typeof(IShopSection))
        .Single<OrdersDebugPage>(typeof(IDebugPage))
        .Wake(GameplayStep.AfterMainScreen, (Scope level) =>
        {
            if (!level.Get<OrdersActivator>().IsActive)
                return;
            level.Get<OrdersProgress>().OnAwake();
            level.Get<ReagentInvestor>().OnAwake();
            if (level.Get<OrdersActivator>().AreOrdersOpen)
                level.Get<OffersPage>().Prepare();
        });
}
