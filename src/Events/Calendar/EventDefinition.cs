namespace Events;

/// <summary>
/// What the calendar has to know of a live event. A feature registers it where it lives itself; <see cref="EventCalendar.Of"/> has the
/// <see cref="LiveEvent"/> there, and the player sees the event whenever the backend holds it. What only the campaign's levels know waits while he
/// is in the level of an event: the end and the next beginning are told, and the old data deleted, when he is back.
/// </summary>
/// <param name="ExternalId">By which the backend knows it.</param>
/// <param name="Feature">The name of its <see cref="FeatureGate"/>. Without a remote value of its own, the first run opens it.</param>
/// <param name="Keys">Where the calendar remembers its runs.</param>
public sealed record EventDefinition(string ExternalId, ConcreteCalendarEventType Type, string Feature, EventKeys Keys)
{
    /// <summary>The mark of its save keys and currencies, which a new run begins without, but for coins that were bought. None: it sees to that itself, as a level does.</summary>
    public FeaturePrefKeyAttribute? Data { get; init; }

    /// <summary>The key of its name, as players know it. Its letters bear it.</summary>
    public string? Name { get; init; }

    /// <summary>Says that a run is over to whoever took part, also when he comes back later. None: only who is there hears of it.</summary>
    public Func<MUI, ClosingPopup>? Closing { get; init; }

    /// <summary>How many documents a run has to name. It doesn't count before all are there.</summary>
    public int Documents { get; init; }

    /// <summary>It tells whoever is away of its end itself, and twice would be once too often.</summary>
    public bool RemindsOfEnd { get; init; }

    /// <summary>Its runs name the season that they wear before their documents.</summary>
    public bool IsDressed { get; init; }

    /// <summary>Without others nobody could play it: a run has to have a leaderboard.</summary>
    public bool NeedsOthers { get; init; }

    /// <summary>What its coins buy. Its <see cref="Events.Exchange"/> opens with it.</summary>
    public ExchangePlan? Exchange { get; init; }

    /// <summary>Work on the highway that pays in its coins.</summary>
    public EventQuestPlan? Quests { get; init; }

    /// <summary>Where the backend's offers for it are sold. None: like any other offer.</summary>
    internal Stand? Stand { get; init; }

    /// <summary>What lies for it in every chest that is opened while it is on. How much, the balance says of each chest.</summary>
    public ManagerResourceType InChests { get; init; } = ManagerResourceType.None;

    /// <summary>What the card table pays in its coins to whoever plays both.</summary>
    internal Func<CardMadnessGameConfig.OtherEvents, (RewardId Coin, int Amount)>? AmongCards { get; init; }

    /// <summary>The remote value that can switch it off. None: it can't be.</summary>
    public string? Switch { get; init; }
}

/// <summary>Keys of whole numbers, without the event's mark.</summary>
/// <param name="Run">The last run that the player has seen.</param>
/// <param name="Number">How many he has seen.</param>
/// <param name="Announced">The last run that he was invited into.</param>
public sealed record EventKeys(string Run, string Number, string Announced) : IPrefKeySource
{
    IEnumerable<(string Name, PrefKeyType Type)> IPrefKeySource.Keys => [(Run, PrefKeyType.Int), (Number, PrefKeyType.Int), (Announced, PrefKeyType.Int)];
}
