namespace Events;

/// <summary>The exchange of events that have coins of their own. Each of them makes its own <see cref="Exchange"/>.</summary>
sealed class ExchangeModule : IGameModule
{
    public void Core(ScopeBuilder services) => services
        .Single<ExchangeDesk>();
}
