using Engine;
using MessagePack;

namespace LiveOps.Tests;

/// <summary>The whole client between a player and a scripted backend, in simulated frames: every run is the same.</summary>
sealed class Session : IPackagedBalance, IDisposable
{
    readonly Runtime _game = new();
    readonly List<IEventSettings> _events = [];
    readonly List<Offer> _offers = [];
    readonly List<OfferGroup> _offerGroups = [];

    public Session()
    {
        Time = new(_game);
        Backend = new(Time);
        Diagnostics = new(Time);
    }

    public FrameTime Time { get; }
    public ScriptedBackend Backend { get; }
    public LiveOpsDiagnostics Diagnostics { get; }
    public Player Player { get; } = new();
    public DataFolder Folder { get; } = new(Directory.CreateTempSubdirectory().FullName);
    public FeatureStateRepository Features { get; private set; }
    public LiveOpsProvider Client { get; private set; }

    public ClientBalanceRaw Balance { get; } = new()
    {
        VersionDetail = new() { BalanceVersion = 1 },
        UserSegmentation = new()
        {
            SpendSegments = SegmentFilterUtility.SegmentTriggers.Keys.ToDictionary(
                type => type, IReadOnlyList<SegmentThreshold<SpendSegment>> (_) => [new(SpendSegment.Minnow, 1), new(SpendSegment.Dolphin, 10)]),
            PaymentCountSegments = [new(PaymentCountSegment.OnePayment, 1), new(PaymentCountSegment.TwoPlusPayments, 2)],
        },
    };

    public EventCommonSettings EventTimes { get; set; } = new();
    public bool IsBalanceMissing { get; set; }

    public static FilterGroup[] Everybody => [new()];

    public static FilterGroup[] When(FilterType type, int atLeast) =>
        [new() { Integer = [new() { Type = type, Condition = FilterCondition.GreaterOrEqual, Value = atLeast }] }];

    /// <summary>An event for everybody, in a group with room for one at a time.</summary>
    public static EventSettings Event(string id, string? kind = null, string group = "main") => new()
    {
        Id = id, ExternalId = kind ?? id, IsEnabled = true, GroupIdHash = group.GetDeterministicHashCode(), OrFilters = Everybody, HasLeaderboard = true,
    };

    public void Add(IEventSettings settings) => _events.Add(settings);

    /// <summary>Puts an event into the balance and has the backend list it, for these minutes from now.</summary>
    public EventStateDto List(IEventSettings settings, double from, double until, bool isJoined = false)
    {
        Add(settings);
        Backend.Events.Add(new()
        {
            EvtId = Backend.Events.Count + 1, SettingsId = settings.Id, StartDate = Backend.Now.AddMinutes(from), EndDate = Backend.Now.AddMinutes(until),
            EgrId = isJoined ? 1 : 0, JoinTime = isJoined ? Backend.Now.AddMinutes(from) : null,
        });
        return Backend.Events[^1];
    }

    /// <summary>Puts an offer into the balance, in a group of its own and in place of an earlier one with its name. Without a rule it is for everybody.</summary>
    public void Add(Offer offer, string context = "Core")
    {
        var hash = offer.Id.GetDeterministicHashCode();
        _offerGroups.RemoveAll(group => group.IdHash == hash);
        _offers.RemoveAll(earlier => earlier.IdHash == hash);
        _offerGroups.Add(new() { Id = offer.Id, IdHash = hash, EventExternalId = context, MaxOffers = 1 });
        _offers.Add(offer with
        {
            IdHash = hash, GroupIdHash = hash, IsEnabled = true, OrFilters = offer.OrFilters ?? Everybody,
            Duration = offer.Duration > TimeSpan.Zero ? offer.Duration : TimeSpan.FromHours(1),
            Bundles = [.. offer.Bundles.Select((bundle, index) => bundle with { Id = $"{offer.Id}_{index}", IdHash = hash + index })],
        });
    }

    /// <summary>Opens the game; one that is open is killed first.</summary>
    public LiveOpsProvider Start()
    {
        Client?.Dispose();
        var settings = ScriptedBackend.GetSettings(Player.UserId);
        Features = new(Player, new(Player), Player, Time, Diagnostics, new BackendFeatureSource(Backend.Address, () => settings, Folder, Time, Diagnostics));
        Wait(Features.StartAsync());
        return Client = Wait(LiveOpsEntryPoint.StartAsync(new()
        {
            Settings = settings, Backend = Backend.Address, Device = new() { BuildVersion = new(1, 2, 3), CountryCode = "US" },
            LoginHandler = Player, ForceUpdateHandler = Player, ValueSource = Player, StateStorage = Player, Store = Player.Store,
            Folder = Folder, PackagedBalance = this, Features = Features, Diagnostics = Diagnostics, Time = Time, Random = new(1),
        }));
    }

    public void Trigger(TriggerType reason = TriggerType.Timer) => Client.Trigger.TryTrigger(reason, Player.Playing);

    public void Play(double seconds)
    {
        for (var frame = 0; frame < seconds * 10; frame++)
            _game.Step(.1);
    }

    /// <summary>Lets time pass without a frame, as on a machine that sleeps.</summary>
    public void Skip(TimeSpan time)
    {
        ((SimulatedTime)_game.Clock.Provider).Advance(time);
        _game.Step(0);
    }

    public void Wait(Task task)
    {
        for (var frame = 0; frame < 6000 && !task.IsCompleted; frame++)
            _game.Step(.01);
        Assert.True(task.IsCompleted, "It takes more than a minute.");
        task.GetAwaiter().GetResult();
    }

    public T Wait<T>(Task<T> task)
    {
        Wait((Task)task);
        return task.Result;
    }

    public void Dispose()
    {
        Client?.Dispose();
        _game.Dispose();
        Directory.Delete(Folder.Path, recursive: true);
    }

    Task<byte[]?> IPackagedBalance.LoadAsync(string path)
    {
        Balance.EventOffer = new() { Offers = _offers, OfferGroups = _offerGroups };
        Balance.UnifiedBalance = new()
        {
            Event = new()
            {
                Common = EventTimes, RegularEvents = [.. _events.OfType<EventSettings>()], NewbieEvents = [.. _events.OfType<INewbieEventSettings>()],
                EventGroups = [.. new[] { "main", "side" }.Select(id => new EventGroupSettings { Id = id, IdHash = id.GetDeterministicHashCode(), MaxEvents = 1 })],
            },
        };
        var item = typeof(ClientBalanceRaw).GetProperty(path.Split('/')[1])!;
        return Task.FromResult(IsBalanceMissing ? null : MessagePackSerializer.Serialize(item.PropertyType, item.GetValue(Balance), BalanceSerializer.Options));
    }
}
