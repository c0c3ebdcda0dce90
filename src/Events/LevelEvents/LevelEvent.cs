using LiveOps;

namespace Events;

/// <summary>
/// A live event with a level of its own, in one piece: when it comes, what it is made of, where it is and what it looks like.
/// An <see cref="ILevelEventModule"/> with it is all that it takes to be there, from its invitation to the way home.
/// </summary>
/// <param name="ExternalId">By which the backend knows it.</param>
public sealed record LevelEvent(string ExternalId, LevelEventType Type, EventLevelRecipe Recipe, LevelPlan Plan) : IEventLevel
{
    /// <summary>Which event a ticket is for.</summary>
    const string Owner = "event";

    readonly int? _documents;

    /// <summary>What its customers drive, for the button that leads there.</summary>
    internal Trinket Visitor => Plan.Visitors.Pairs[0].Kind.Portrait;

    /// <summary>As quests know it.</summary>
    public required ConcreteCalendarEventType Kind { get; init; }

    /// <summary>With which the names of its documents begin: "tanks" has tanks_balance in assets/balance, and tanks_machine for its machine.</summary>
    public required string Numbers { get; init; }

    /// <summary>How it invites the player.</summary>
    public required EventPoster Poster { get; init; }

    public required EventLevelLook Look { get; init; }

    public WayOut WayOut { get; init; } = new("Surprising1", Mood.Surprised);

    public required PassLook Pass { get; init; }

    public ShopPlace Shop { get; init; } = ShopPlace.Plain;

    /// <summary>By which purchases know the bought row of its pass. None: by the name of the event.</summary>
    public RewardId PassReward { get; init; }

    /// <summary>Whoever wins its race may hang his picture in it.</summary>
    public RewardId Frame { get; init; }

    /// <summary>That its shop gives away.</summary>
    public required LootBoxType FreeChest { get; init; }

    /// <summary>The two who run the place: they sell the pass, and applaud at the end.</summary>
    public required IReadOnlyList<PersonLook> Hosts { get; init; }

    internal Finale Finale { get; init; } = new(PrizeCase.Boot);

    /// <summary>In the middle of its level. Its numbers are those of the event's machine.</summary>
    public MachineLook? Machine { get; init; }

    /// <summary>What only this event's level has, such as a scene of its own.</summary>
    public Action<ScopeBuilder> Services { get; init; } = static _ => { };

    /// <summary>Its <see cref="FeatureGate"/>. They share one.</summary>
    public string Feature { get; init; } = "level-events";

    /// <summary>How many a run names: the numbers of its level, then those of its machine.</summary>
    public int Documents { get => _documents ?? (Machine is null ? 1 : 2); init => _documents = value; }

    /// <summary>None: what it saves travels under its own names.</summary>
    public ProfileNames? InProfile { get; init; }

    public string Id => Plan.Id;
    PersonLook IEventLevel.Host => Hosts[0];
    Node IEventLevel.View(Kit kit) => Poster.View(kit);

    /// <summary>The keys of what is said of it at every event.</summary>
    internal IEnumerable<string> Texts =>
    [
        Poster.Title, Poster.Line, Poster.Enter, Pass.Title, Pass.Free, Pass.Paid,
        .. from part in new[] { "", "_fare", "_due", "_on_the_way", "_shop", "_shop_line", "_worker", "_gift", "_gift_best", "_gift_end" } select Look.NameKey + part,
        .. Machine is { } machine ? new[] { $"{machine.Name}_play" } : [],
    ];

    /// <summary>Opens the bought row of its pass, and that of no other event.</summary>
    internal Reward PassTicket => PassReward != RewardId.None ? Reward.CreateProgressReward(PassReward)
        : new(RewardId.ProgressLevelEventLastChance, RewardType.Progress, 0, args: new Dictionary<string, int> { [Owner] = Hash });

    internal bool IsPassTicket(Reward reward) => PassReward != RewardId.None ? reward.ID == PassReward : reward.TryGetArg(Owner, out var owner) && owner == Hash;

    int Hash => ExternalId.GetDeterministicHashCode();

    internal LevelEventRecords Records => new(Recipe.Name);
    public IEnumerable<(string Name, PrefKeyType Type)> Keys => Recipe.Keys;
    public IEnumerable<(string Name, string ShortName)> ShortNames => InProfile?.Of(this) ?? [];

    public EventDefinition Definition => new(ExternalId, Kind, Feature,
        new($"{Recipe.Name}EventTimerKey", $"{Recipe.Name}EventNumber", $"{Recipe.Name}AnnounceLastShownIndex")) { Documents = Documents };

    /// <summary>None for somebody who only looks around, as the gallery does: nothing ends for him.</summary>
    public int Run => PrefsManager.GetInt(Definition.Keys.Run);

    /// <summary>The run that the player was in is still on. Another one begins at its own entrance.</summary>
    public bool IsRunning => Run == PrefsManager.GetInt(PrefKeys.LastLevelEventResetID)
        && (Run == 0 || RunningEvents.Saved.Ends.GetValueOrDefault(ExternalId) > Runtime.Current.Clock.UtcNow.Ticks);

    /// <summary>A run is over as soon as its end was told, also while another one is on.</summary>
    public bool IsOver(int run) => run != Run || run != 0 && !RunningEvents.Saved.Ends.ContainsKey(ExternalId);

    void IEventLevel.AddServices(ScopeBuilder services)
    {
        services.AddEventLevel(Recipe, Choose, typeof(LevelEventGameScreen));
        Services(services);
    }

    /// <summary>What the run has brought, in place of what came with the game.</summary>
    internal LevelEventBalances Choose(Scope level) => level.Get<LevelEventBalanceService>()
        .GetBalances(Type, RunningEvents.DocumentsOf(Definition), Read);

    /// <summary>What a run brings with these documents, to be looked at. It needn't have begun.</summary>
    internal LevelEventBalances Preview(Scope level, IReadOnlyList<string> documents) =>
        level.Get<LevelEventBalanceService>().GetBalancesByKey(Type, documents.FirstOrDefault(""), Read);

    LevelEventBalances Read(string level, string machine) => LevelEventBalances.Read(Numbers, Plan, Machine?.HasReels, level, machine);
}
