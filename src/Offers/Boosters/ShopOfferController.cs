using R3;

namespace Offers;

/// <summary>
/// Boosters that make all businesses earn more. The player keeps them in stock and starts them when he likes: those of one kind
/// run one after another, different ones at once, and then they multiply. They run on from level to level.
/// </summary>
public sealed class ShopOfferController : IIncomeBoost, IDisposable
{
    /// <summary>Nobody has so many of one kind. More, in a save that was tampered with, couldn't be added up.</summary>
    const int Most = 1_000_000;

    readonly Dictionary<OfferMultiplierType, ICountdownTimer> _timers;
    readonly List<OfferMultiplierInventoryData> _stock = PrefsManager.GetRecord<ListWrapper<OfferMultiplierInventoryData>>(BoosterKeys.Stock).List;
    readonly Subject<Unit> _stockChanged = new();
    readonly IDisposable _saving;
    readonly IncomeBoostersPauseService _pause;
    readonly IGameClock _clock;
    readonly QuestEvents _events;
    readonly MAnalytics _analytics;

    /// <summary>How many boosters in stock the player hasn't looked at since the level began.</summary>
    int _unseen;

    public ShopOfferController(ClocksService clocks, IncomeBoostersPauseService pause, QuestEvents events, MAnalytics analytics)
    {
        (_clock, _pause, _events, _analytics) = (clocks.Get(GameClockId.FairUtc), pause, events, analytics);
        _timers = ProfitBooster.All.ToDictionary(
            booster => booster.Type, _ => clocks.CreateRealtime(GameClockId.FairUtc, tickUnderAds: false, pause.TimersPaused));
        foreach (var run in PrefsManager.GetRecord<ListWrapper<NewOfferSaveData>>(BoosterKeys.Running).List)
            if (_timers.TryGetValue(run._multiplierType, out var timer))
                timer.Start(_clock.EndOf(run._savedTime.ParseToTimeUtc(), run._duration));
        foreach (var record in _stock)
            record._a = Math.Min(record._a, Most);
        _unseen = _stock.Sum(record => record._a);
        _saving = _timers.Values.Select(timer => timer.Resumed).Merge().Subscribe(_ => SaveRuns());
    }

    /// <summary>While a commercial or a scene pauses their clocks, boosters do nothing.</summary>
    public float Multiplier => _pause.TimersPaused.CurrentValue ? 1
        : ProfitBooster.All.Where(booster => IsOfferActive(booster.Type)).Aggregate(1f, (all, booster) => all * booster.Multiplier);

    /// <summary>Boosters in stock that call for the player: he hasn't looked at them since the level began, and none runs.</summary>
    public int Unseen => ProfitBooster.All.Any(booster => IsOfferActive(booster.Type)) ? 0 : _unseen;

    /// <summary>Fires at once, and whenever stock or times have changed.</summary>
    public Observable<Unit> Changed =>
        _timers.Values.SelectMany(timer => new[] { timer.State.AsUnitObservable(), timer.Remaining.AsUnitObservable() }).Append(_stockChanged).Merge();

    public int GetAmountInInventory(OfferMultiplierType type) => _stock.Where(record => record._t == type).Sum(record => record._a);

    public bool IsOfferActive(OfferMultiplierType type) => _timers[type].IsActive;

    public TimeSpan GetOfferRemainingDuration(OfferMultiplierType type) => _timers[type].Remaining.CurrentValue;

    public void OnInventorySeen()
    {
        _unseen = 0;
        _stockChanged.OnNext(default);
    }

    /// <summary>Puts boosters in stock.</summary>
    /// <param name="source">Where they are from: what kind of thing gave them, and which.</param>
    public void AddOffer(OfferMultiplierType type, int amount, (string Type, string Id) source)
    {
        if (amount < 1)
            return;
        var record = _stock.Find(known => known._t == type && (known._st, known._si) == source);
        if (record is null)
            _stock.Insert(0, record = new() { _t = type, _st = source.Type, _si = source.Id });
        record._a += amount;
        _unseen += amount;
        SaveStock();
    }

    /// <summary>Starts a booster from the stock, or adds its time to one of its kind that runs. Without any in stock, nothing happens.</summary>
    public void ActivateOffer(OfferMultiplierType type)
    {
        if (_stock.Find(known => known._t == type && known._a > 0) is not { } record)
            return;
        PrefsManager.Together(() =>
        {
            if (--record._a == 0)
                _stock.Remove(record);
            _unseen = Math.Min(_unseen, _stock.Sum(left => left._a));
            var booster = ProfitBooster.Find(type)!;
            _timers[type].Add(booster.Duration);
            SaveRuns();
            SaveStock();
            Report(booster);
        });
        _events.OnAllProfitActivated(type);
    }

    /// <summary>For the debug menu: ends all that run.</summary>
    public void EndActiveOffersDebug()
    {
        foreach (var timer in _timers.Values)
            timer.Complete();
        SaveRuns();
    }

    public void Dispose()
    {
        _saving.Dispose();
        foreach (var timer in _timers.Values)
            timer.Dispose();
    }

    void SaveRuns() => PrefsManager.SetRecord(BoosterKeys.Running, new ListWrapper<NewOfferSaveData>([
        .. from booster in ProfitBooster.All
           where IsOfferActive(booster.Type)
           select new NewOfferSaveData
           {
               _multiplierType = booster.Type, _savedTime = _clock.Now.ParseForSaves(), _duration = (float)GetOfferRemainingDuration(booster.Type).TotalSeconds,
           }]));

    void SaveStock()
    {
        PrefsManager.SetRecord(BoosterKeys.Stock, new ListWrapper<OfferMultiplierInventoryData>(_stock));
        _stockChanged.OnNext(default);
    }

    void Report(ProfitBooster booster)
    {
        var count = PrefsManager.GetInt(BoosterKeys.ActivatedCount, 1);
        PrefsManager.SetInt(BoosterKeys.ActivatedCount, count + 1);
        _analytics.OnBoosterActivated(booster.Type == OfferMultiplierType.x3_20 ? "x3_gem" : "x2_gem", booster.Duration, booster.Multiplier, count);
    }
}
