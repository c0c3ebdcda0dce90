using R3;

namespace Game;

/// <summary>Doubles all gems that the player gets, for a while, also those that he buys. He keeps them in stock; used one after another, their times add up.</summary>
public sealed class GemBooster : IRewardFactor, IDisposable
{
    public static int Multiplier => Gifts.GemBoosterFactor;
    public static TimeSpan MaxDuration => Gifts.GemBoosterTime;

    const string UnknownSource = "unknown";

    /// <summary>Nobody has so many. A save that was tampered with may, and each of them has a source.</summary>
    const int Most = 10_000;

    readonly BoosterJson _json =
        PrefsManager.GetRecord<ListWrapper<BoosterJson>>(PrefKeys.BoostersSave).List.Find(saved => saved.Type == BoosterType.GemMultiplier) ?? new();
    readonly Subject<Unit> _stockChanged = new();
    readonly ICountdownTimer _timer;
    readonly IDisposable _saving;
    readonly MAnalytics _analytics;

    public GemBooster(ClocksService clocks, IncomeBoostersPauseService pause, MAnalytics analytics)
    {
        _analytics = analytics;
        _json.Amount = Math.Min(_json.Amount, Most);
        _json.Sources = [.. _json.Sources.Concat(Enumerable.Repeat(UnknownSource, Math.Max(0, Amount))).Take(Amount)];
        _timer = clocks.CreateRealtime(GameClockId.FairUtc, tickUnderAds: false, pause.TimersPaused);
        _saving = _timer.Resumed.Subscribe(_ => Save());
        if (_json.EndTime.Length > 0)
            _timer.Start(_json.EndTime.ParseToTimeUtc() is var end && _json.SecondsLeft is > 0 and var left
                ? clocks.Get(GameClockId.FairUtc).EndOf((end.Ticks - left.ToLength().Ticks).ToMoment(), left) : end);
    }

    /// <summary>In stock.</summary>
    public int Amount => _json.Amount;

    public bool Active => _timer.IsActive;
    public TimeSpan Remaining => _timer.Remaining.CurrentValue;

    /// <summary>Fires at once, and whenever it begins to run or ends.</summary>
    public Observable<Unit> Turned => _timer.State.Select(_ => Active).DistinctUntilChanged().AsUnitObservable();

    /// <summary>Fires at once, and whenever stock or time have changed.</summary>
    public Observable<Unit> Changed => Observable.Merge(_timer.State.AsUnitObservable(), _timer.Remaining.AsUnitObservable(), _stockChanged);

    bool IRewardFactor.HoldsForFixedAmounts => true;

    public float GetFactor(Reward reward) => Active && reward.ID == RewardId.CurrencyGem ? Multiplier : 1;

    public void AddAmount(int amount, string source)
    {
        if (amount < 1)
            return;
        _json.Amount += amount;
        _json.Sources.AddRange(Enumerable.Repeat(source.Length > 0 ? source : UnknownSource, amount));
        Save();
    }

    /// <summary>False when there is none in stock.</summary>
    public bool TryActivate()
    {
        if (Amount < 1)
            return false;
        var count = PrefsManager.GetInt(PrefKeys.GemBoosterActivatedCount, 1);
        _analytics.Send("gem_booster_activated", ("user_count_activation", count), ("source", _json.Sources[0]));
        PrefsManager.SetInt(PrefKeys.GemBoosterActivatedCount, count + 1);
        _json.Amount--;
        _json.Sources.RemoveAt(0);
        _timer.Add(MaxDuration);
        Save();
        return true;
    }

    public void Dispose()
    {
        _saving.Dispose();
        _timer.Dispose();
    }

    void Save()
    {
        if (Active)
            (_json.EndTime, _json.SecondsLeft) = (_timer.EndTime.ParseForSaves(), _timer.Remaining.CurrentValue.TotalSeconds);
        PrefsManager.SetRecord(PrefKeys.BoostersSave, new ListWrapper<BoosterJson> { List = { _json } });
        _stockChanged.OnNext(default);
    }
}
