namespace Game;

/// <summary>Purchases for real money.</summary>
sealed class PurchasesModule : IGameModule
{
    // Made with the first run: only then the machine around the game is known.
    public void Process(ScopeBuilder services) => services.Lazy<TestStore>();

    public void Root(ScopeBuilder services) => services.Single<DealBook>().Single<MIAPManager>();

    public void Gameplay(ScopeBuilder services) => services
        .Single<MIAPRewardProvider>()
        .Wake(GameplayStep.IAPRewardProviderPostAwake, (MIAPRewardProvider provider) => provider.OnPostAwake());
}
