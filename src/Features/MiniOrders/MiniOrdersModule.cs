namespace Features;

/// <summary>Mini orders: companies pay for a gate, and their convoys come at once.</summary>
sealed class MiniOrdersModule : IGameModule
{
    public void Core(ScopeBuilder services) => services
        .Single(level => MiniOrdersBalanceData.Load(level.Get<MRemoteConfig>()))
        .Single<ConvoyPrices>(typeof(IStationPriceFactor))
        .Single<MiniOrdersGenerator>()
        .Single<MiniOrdersService>()
        .Single<MiniOrdersCarSpawner>()
        .Single<MiniOrdersButton>(typeof(ISideButton))
        .Single<MiniOrdersDebugPage>(typeof(IDebugPage))
        .Wake(GameplayStep.AfterMainScreen, (Scope level) =>
        {
            level.Get<MiniOrdersService>().OnAwake();
            level.Get<MiniOrdersCarSpawner>().OnAwake();
        });
}
