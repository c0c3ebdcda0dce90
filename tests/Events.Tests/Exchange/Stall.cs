using R3;

namespace Events.Tests;

/// <summary>An event that is nothing but its exchange.</summary>
sealed class Stall : IStandIn
{
    public const string Kind = "Gold Rush";

    string IStandIn.Module => "GoldRushModule";

    readonly EventDefinition _definition = new(Kind, ConcreteCalendarEventType.None, "stall", new("StallRun", "StallNumber", "StallAnnounced")) { Data = new BarbequePrefKeyAttribute() };

    public void Root(ScopeBuilder services) => services.Instance<IPrefKeySource>(_definition.Keys);
    public void Gameplay(ScopeBuilder services) => services.Instance(_definition);

    public void Core(ScopeBuilder services) => services
        .Single(level => new Exchange(ExchangePlan.Barbecue, level.Get<EventCalendar>().Of(_definition), level.Get<StallLevel>().Level, level.Get<ExchangeDesk>()))
        .Single<StallLevel>();
}

sealed class StallLevel
{
    public ReactiveProperty<int> Level { get; } = new();
}
