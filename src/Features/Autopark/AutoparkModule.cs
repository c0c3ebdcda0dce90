namespace Features;

/// <summary>A collection of cars that come as visitors and pay more. A player has it in place of the vault.</summary>
sealed class AutoparkModule : IGameModule
{
    public void Gameplay(ScopeBuilder services) => services
        .Single(level => AutoparkBalance.Load(level.Get<MRemoteConfig>()))
        .Single<AutoparkProgress>()
        .Single<AutoparkOnboarding>()
        .Single<AutoparkInventory>()
        .Single<AutoparkChests>()
        .Single<AutoparkCarRewardProvider>(typeof(IRewardProvider))
        .Single<AutoparkRewardLooks>(typeof(IRewardVisualSource))
        .Single<AutoparkQuests>(typeof(ICarQuests))
        .Single<WorkshopExchange>(typeof(IRewardInterceptor));

    public void Core(ScopeBuilder services) => services
        .Single<TutorialCarBoost>()
        .Single<AutoparkTraffic>(typeof(ICarCollection), typeof(ICarVisits), typeof(IVisitIncomeFactor))
        .Single<LevelUpCarChest>(typeof(IExtraRewards))
        .Single<AutoparkAdOffers>()
        .Single<CarsSection>(typeof(IShopSection))
        .Single<AutoparkDebugPage>(typeof(IDebugPage))
        .Single<CollectionFind>()
        .Single<CollectionSwitch>()
        .Wake(GameplayStep.PoolSceneStarted, (CollectionSwitch change) => change.OnAwake())
        .Single<LeftoverHammers>()
        .Wake(GameplayStep.AfterMainScreen, (LeftoverHammers hammers) => hammers.OnAwake())
        .Single<AutoparkInventoryButton>(typeof(ISideButton))
        .Single<CarParkAhead>(typeof(IPlaceAhead))
        .Single<AutoparkGuide>(typeof(IQuestGuide));
}
