namespace Events;

/// <summary>
/// What the calendar has to know of a live event. Its feature registers it, and gets the <see cref="LiveEvent"/> from <see cref="EventCalendar.Of"/>;
/// the player sees the event whenever the backend holds it. A definition that is registered with the campaign's levels only is not looked after while
/// the player is in an event's level: its end, its next beginning and the deletion of its old data follow when he is back.
/// </summary>
/// <param name="ExternalId">The event's name in the backend.</param>
/// <param name="Feature">The name of the event's <see cref="FeatureGate"/>. Without a remote value of its own, the first run opens it.</param>
/// <param name="Keys">Where the calendar saves which runs the player has seen.</param>
public sealed record EventDefinition(string ExternalId, ConcreteCalendarEventType Type, string Feature, EventKeys Keys)
{
    /// <summary>
    /// The mark on the event's save keys and currencies: a new run deletes them, except coins that were bought. Null: the event deletes its data
    /// itself, as levels do.
    /// </summary>
    public FeaturePrefKeyAttribute? Data { get; init; }

    /// <summary>The text key of the event's name, which also stands on its letters.</summary>
    public string? Name { get; init; }

    /// <summary>
    /// The popup that tells everybody who took part that a run is over, even if he comes back later. Null: only players who are there at the end hear
    /// of it.
    /// </summary>
    public Func<MUI, ClosingPopup>? Closing { get; init; }

    /// <summary>How many documents a run has to name. Without all of them, it doesn't begin.</summary>
    public int Documents { get; init; }

    /// <summary>The event has its own reminder for players who are away when it ends; the calendar sends none.</summary>
    public bool RemindsOfEnd { get; init; }

    /// <summary>The first key of each run names its season; those of its documents follow.</summary>
    public bool IsDressed { get; init; }

    /// <summary>The event is played against others: its runs need a leaderboard.</summary>
    public bool NeedsOthers { get; init; }

    /// <summary>What the event's coins buy. The <see cref="Events.Exchange"/> is open while the event is.</summary>
    public ExchangePlan? Exchange { get; init; }

    /// <summary>The quests on the highway that pay in the event's coins.</summary>
    public EventQuestPlan? Quests { get; init; }

    /// <summary>The shop in which the backend's offers for this event are sold. Null: where all other offers are.</summary>
    internal Stand? Stand { get; init; }

    /// <summary>What every chest holds for this event while it is on. The balance of each chest says how much.</summary>
    public ManagerResourceType InChests { get; init; } = ManagerResourceType.None;

    /// <summary>What the card game pays in this event's coins to players of both.</summary>
    internal Func<CardMadnessGameConfig.OtherEvents, (RewardId Coin, int Amount)>? AmongCards { get; init; }

    /// <summary>The remote value that can switch the event off. Null: nothing can.</summary>
    public string? Switch { get; init; }
}

/// <summary>Save keys of whole numbers. They don't bear the event's mark, so they outlive its runs.</summary>
/// <param name="Run">The last run that the player has seen.</param>
/// <param name="Number">How many runs he has seen.</param>
/// <param name="Announced">The last run to which he was invited.</param>
public sealed record EventKeys(string Run, string Number, string Announced) : IPrefKeySource
{
    IEnumerable<(string Name, PrefKeyType Type)> IPrefKeySource.Keys => [(Run, PrefKeyType.Int), (Number, PrefKeyType.Int), (Announced, PrefKeyType.Int)];
}
