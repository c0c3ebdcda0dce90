namespace Events;

/// <summary>The mini-games, which are played beside the campaign.</summary>
sealed class GamesModule : IGameModule
{
    public void Core(ScopeBuilder services) => services.Single<GameDesk>().Single<CounterOffers>(typeof(IOfferController)).Single<LteEventQuestRemotes>();
}
