using LiveOps;

namespace Game;

/// <summary>The game's side of the live-ops client. All of it rests unless a <see cref="BackendModule"/> joins.</summary>
sealed class OnlineModule : IGameModule
{
    public void Root(ScopeBuilder services) => services
        .Single<LiveOpsService>(typeof(IServerTime))
        .Single<UserProfileService>()
        .Single<OtherMachines>()
        .Single<SentGame>()
        .Lazy<ExternalPaymentService>()
        .Lazy<ExternalStore>(typeof(IPaymentProcessor))
        .Lazy<ClientValueSource>()
        .Lazy<CampaignValues>(typeof(IClientValueSource))
        .Single<OfferTriggerService>(typeof(IClientValueSource))
        .Single<FirstReceipts>()
        .Single<ToldVisit>()
        .Wake(RootStep.OfferTriggerServiceInitialize, (OfferTriggerService triggers) => triggers.Initialize());

    public void Gameplay(ScopeBuilder services) => services
        .Single<SessionTriggers>()
        .Single<OffersService>(typeof(ISeller))
        .Wake(GameplayStep.TriggerServiceInitialize, (SessionTriggers triggers) => triggers.OnAwake())
        .Wake(GameplayStep.OffersPost, (OffersService offers) => offers.OnAwake());

    public void Core(ScopeBuilder services) => services
        .Lazy<CoreLevelValues>(typeof(IClientValueSource))
        .Single<CoreLevelTriggers>()
        .Wake(GameplayStep.TriggerServiceInitialize, (CoreLevelTriggers triggers) => triggers.OnAwake());
}
