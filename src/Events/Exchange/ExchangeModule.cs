namespace Events;

/// <summary>What the exchanges save and show. Each event with coins of its own makes its own <see cref="Exchange"/>.</summary>
sealed class ExchangeModule : IGameModule
{
    public void Core(ScopeBuilder services) => services
        .Single<ExchangeDesk>();
}
