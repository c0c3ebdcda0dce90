using R3;

namespace Events.Tests;

/// <summary>An event that has nothing but an exchange.</summary>
sealed class Stall : IStandIn, IFreePlacement
{
    public const string Kind = "Gold Rush";

    /// <summary>The player gets the rewards of commercials without watching them.</summary>
    public bool IsForVip { get; init; }

    string IStandIn.Module => "GoldRushModule";

    readonly EventDefinition _definition = new(Kind, ConcreteCalendarEventType.None, "stall", new("StallRun", "StallNumber", "StallAnnounced"))
    {
        Data = new GoldRushPrefKeyAttribute(),
        // The goods of another event, some of which are sold from higher levels on.
        Exchange = GoldRushGame.Definition.Exchange! with { Document = Barbecue.Plan.Event.Exchange!.Document, Handful = 10, Gifts = [3, 5, 7] },
    };

    public void Root(ScopeBuilder services) => services.Instance<IPrefKeySource>(_definition.Keys).Instance<IFreePlacement>(this);

    public void Core(ScopeBuilder services) => services
        .Instance(_definition)
        .Single(level => new Exchange(level.Get<EventCalendar>().Of(_definition), level.Get<StallLevel>().Level, level.Get<ExchangeDesk>()))
        .Single<StallLevel>()
        .Wake(GameplayStep.BeforeCalendar, (Scope level) => level.Get<RewardContextService>().OnContextStarted(RewardContext.GoldRush));

    bool IFreePlacement.IsFree(RewardedPlacement placement) => IsForVip;
}

sealed class StallLevel
{
    public ReactiveProperty<int> Level { get; } = new();
}
