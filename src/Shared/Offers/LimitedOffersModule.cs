namespace Shared;

/// <summary>What all limited offers share.</summary>
sealed class LimitedOffersModule : IGameModule
{
    public void Core(ScopeBuilder services) => services
        .Single<OfferDesk>()
        .Single<OfferTurns>()
        .Single<PriceTags>()
        .Lazy<LimitedOffersDebugPage>(typeof(IDebugPage))
        .Wake(GameplayStep.AfterMainScreen, (OfferTurns turns) => turns.OnAwake());
}
