using LiveOps;

namespace Events;

/// <summary>
/// A live event with a level of its own: when it comes, what it is made of, where it is and how it looks. With an <see cref="ILevelEventModule"/>
/// that names it, it is in the game, from its invitation to the way home.
/// </summary>
/// <param name="ExternalId">The event's name in the backend.</param>
public sealed record LevelEvent(string ExternalId, LevelEventType Type, EventLevelRecipe Recipe, LevelPlan Plan) : IEventLevel
{
    /// <summary>The detail of a pass's second row that says to which event it belongs.</summary>
    const string Owner = "event";

    readonly int? _documents;

    /// <summary>What the event's customers drive: the picture on the button that leads there.</summary>
    internal Trinket Visitor => Plan.Visitors.Pairs[0].Kind.Portrait;

    /// <summary>The event's name in quests.</summary>
    public required ConcreteCalendarEventType Kind { get; init; }

    /// <summary>The beginning of its windows' names in the event log.</summary>
    internal string Reported => $"{Kind}".Replace("LevelEvent", "");

    /// <summary>The beginning of its documents' names: "tanks" has tanks_balance in assets/balance, and tanks_machine for its machine.</summary>
    public required string Numbers { get; init; }

    /// <summary>The event's invitation.</summary>
    public required EventPoster Poster { get; init; }

    public required EventLevelLook Look { get; init; }

    public WayOut WayOut { get; init; } = new("Surprising1", Mood.Surprised);

    public required PassLook Pass { get; init; }

    public ShopPlace Shop { get; init; } = ShopPlace.Plain;

    /// <summary>The reward that stands for the second row of its pass. None: a common one, with the event's name as a detail.</summary>
    public RewardId PassReward { get; init; }

    /// <summary>The frame for the player's picture that the winner of its race gets.</summary>
    public RewardId Frame { get; init; }

    /// <summary>The chest that its shop gives away.</summary>
    public required LootBoxType FreeChest { get; init; }

    /// <summary>The two who run the place: they sell the pass, and applaud at the end of the race.</summary>
    public required IReadOnlyList<PersonLook> Hosts { get; init; }

    /// <summary>The host who introduces the event's two managers to new players. Null: the hero does.</summary>
    public PlayerDialogueConfig? ForManagers { get; init; }

    internal Finale Finale { get; init; } = new(PrizeCase.Boot);

    /// <summary>The slot machine in the middle of its level. The event's machine document has its numbers.</summary>
    public MachineLook? Machine { get; init; }

    /// <summary>What only this event's level has, such as a scene of its own.</summary>
    public Action<ScopeBuilder> Services { get; init; } = static _ => { };

    /// <summary>The name of its <see cref="FeatureGate"/>. All events with a level share one.</summary>
    public string Feature { get; init; } = "level-events";

    /// <summary>How many documents a run names: that of its level, then that of its machine.</summary>
    public int Documents { get => _documents ?? (Machine is null ? 1 : 2); init => _documents = value; }

    /// <summary>The short names of its save keys in the player's profile. Null: they keep their own names.</summary>
    public ProfileNames? InProfile { get; init; }

    public string Id => Plan.Id;
    PersonLook IEventLevel.Host => Hosts[0];
    Node IEventLevel.View(Kit kit) => Poster.View(kit);

    /// <summary>The keys of texts that every event needs.</summary>
    internal IEnumerable<string> Texts =>
    [
        Poster.Title, Poster.Line, Poster.Enter, Pass.Title, Pass.Free, Pass.Paid, .. Pass.Talk.Prepend(Pass.AtBar).OfType<DialogueLine>().Select(line => line.Text),
        .. from part in new[] { "", "_fare", "_due", "_on_the_way", "_shop", "_shop_line", "_worker", "_gift", "_gift_best", "_gift_end" } select Look.NameKey + part,
        .. Machine is { } machine ? new[] { $"{machine.Name}_play" } : [],
    ];

    /// <summary>The reward that opens the second row of this event's pass.</summary>
    internal Reward PassTicket => PassReward != RewardId.None ? Reward.CreateProgressReward(PassReward)
        : new(RewardId.ProgressLevelEventLastChance, RewardType.Progress, 0, args: new Dictionary<string, int> { [Owner] = Hash });

    internal bool IsPassTicket(Reward reward) => PassReward != RewardId.None ? reward.ID == PassReward : reward.TryGetArg(Owner, out var owner) && owner == Hash;

    int Hash => ExternalId.GetDeterministicHashCode();

    internal LevelEventRecords Records => new(Recipe.Name);
    public IEnumerable<(string Name, PrefKeyType Type)> Keys => Recipe.Keys;
    public IEnumerable<(string Name, string ShortName)> ShortNames => InProfile?.Of(this) ?? [];

    public EventDefinition Definition => new(ExternalId, Kind, Feature,
        new($"{Recipe.Name}EventTimerKey", $"{Recipe.Name}EventNumber", $"{Recipe.Name}AnnounceLastShownIndex")) { Documents = Documents };

    /// <summary>The run that the player has seen last. 0 in the gallery, where nothing ends.</summary>
    public int Run => PrefsManager.GetInt(Definition.Keys.Run);

    /// <summary>The run for which the player has come is still on. If another one has begun, he enters that from the highway.</summary>
    public bool IsRunning => Run == PrefsManager.GetInt(PrefKeys.LastLevelEventResetID)
        && (Run == 0 || RunningEvents.Saved.Ends.GetValueOrDefault(ExternalId) > Runtime.Current.Clock.UtcNow.Ticks);

    /// <summary>Whether the end of a run was told. Another run may be on by then.</summary>
    public bool IsOver(int run) => run != Run || run != 0 && !RunningEvents.Saved.Ends.ContainsKey(ExternalId);

    void IEventLevel.AddServices(ScopeBuilder services)
    {
        services.AddEventLevel(Recipe, Choose, typeof(LevelEventGameScreen));
        Services(services);
    }

    /// <summary>The balance of the run that is on: a server's, or that which came with the game.</summary>
    internal LevelEventBalances Choose(Scope level) => level.Get<LevelEventBalanceService>()
        .GetBalances(Type, RunningEvents.DocumentsOf(Definition), Read);

    /// <summary>The balance of a run with these documents, to show what it pays. The run needn't have begun.</summary>
    internal LevelEventBalances Preview(Scope level, IReadOnlyList<string> documents) =>
        level.Get<LevelEventBalanceService>().GetBalancesByKey(Type, documents.FirstOrDefault(""), Read);

    LevelEventBalances Read(string level, string machine) => LevelEventBalances.Read(Numbers, Plan, Machine?.HasReels, level, machine);
}
