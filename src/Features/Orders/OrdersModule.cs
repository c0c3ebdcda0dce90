namespace Features;

/// <summary>Fuel orders: somebody comes down to the cellar below the first pump, and wants something brewed.</summary>
sealed class OrdersModule : IGameModule
{
    public void Gameplay(ScopeBuilder services) => services
        .Single<OrdersActivator>()
        .Single<FuelOrdersBalanceProvider>()
        .Single<OrdersCollection>()
        .Single<OrdersStorage>()
        .Single<FuelChests>(typeof(IChestContents))
        .Single<OrderItemRewardProvider>(typeof(IRewardProvider));

    public void Core(ScopeBuilder services) => services
        .Single<OrderRewards>()
        .Single<OrdersProgress>()
        .Wake(GameplayStep.AfterMainScreen, (Scope level) =>
        {
            if (level.Get<OrdersActivator>().IsActive)
                level.Get<OrdersProgress>().OnAwake();
        });
}
