using R3;

namespace Offers;

/// <summary>Income that commercials raise for a while. Their times add up, to half an hour at most.</summary>
public sealed class IncomeBoostOffer : IIncomeBoost, IDisposable
{
    const float Doubled = 2;

    readonly (string Since, string For) _keys;
    readonly BigBossPerkKind _perk;
    readonly IPerks _perks;
    readonly ICountdownTimer _timer;
    readonly IDisposable _saving;
    readonly IGameClock _clock;
    readonly IncomeBoostersPauseService _pause;
    readonly QuestEvents _events;
    readonly MAnalytics _analytics;
    readonly IEnumerable<IAdBoostBonus> _bonuses;

    public IncomeBoostOffer(ClocksService clocks, IncomeBoostersPauseService pause, LevelKeys level, QuestEvents events, MAnalytics analytics,
        IEnumerable<IAdBoostBonus> bonuses, IPerks perks)
    {
        (_clock, _pause, _events, _analytics, _bonuses, _perks) = (clocks.Get(GameClockId.FairUtc), pause, events, analytics, bonuses, perks);
        (Placement, _keys, _perk) = level.IsCore
            ? (RewardedPlacement.IncomeOffer, (BoosterKeys.DoubledSince, BoosterKeys.DoubledFor), BigBossPerkKind.IncomeMultiplier)
            : (RewardedPlacement.LevelEventIncomeOffer, (BoosterKeys.EventDoubledSince, BoosterKeys.EventDoubledFor), BigBossPerkKind.LevelEventIncomeMultiplier);
        _timer = clocks.CreateRealtime(GameClockId.FairUtc, tickUnderAds: false, pause.TimersPaused);
        if (PrefsManager.GetUtcTime(_keys.Since) is { } since)
            _timer.Start(_clock.EndOf(since, PrefsManager.GetFloat(_keys.For)));
        _saving = _timer.Resumed.Subscribe(_ => Save());
    }

    /// <summary>The commercial that pays for it. Events have one of their own.</summary>
    public RewardedPlacement Placement { get; }

    public bool IsActive => _timer.IsActive;
    public TimeSpan Remaining => _timer.Remaining.CurrentValue;

    /// <summary>Fires at once, and whenever the time has changed.</summary>
    public Observable<Unit> Changed => _timer.State.AsUnitObservable().Merge(_timer.Remaining.AsUnitObservable());

    /// <summary>The player has never doubled his income yet. The first time needs no commercial.</summary>
    public bool IsFirst => !PrefsManager.HasKey(BoosterKeys.DoubledCount);

    /// <summary>By how much it raises the income while it runs. For VIPs, twice is more.</summary>
    public float Strength => _bonuses.Aggregate(Math.Max(Doubled, _perks.Find(_perk) ?? Doubled), (all, bonus) => all * bonus.Income);

    /// <summary>What a single commercial adds.</summary>
    public TimeSpan Duration => Gifts.DoubledIncomeTime * _bonuses.Aggregate(1.0, (all, bonus) => all * bonus.Duration);

    /// <summary>What a commercial would add now: less than usual close to the limit, and nothing at it.</summary>
    public TimeSpan Room => Gifts.LongestDoubledIncomeTime - Remaining is var room && room < Duration ? room : Duration;

    public float Multiplier => IsActive && !_pause.TimersPaused.CurrentValue ? Strength : 1;

    /// <summary>Adds the time for a commercial that was watched.</summary>
    public void GetOffer()
    {
        var added = Room;
        if (added <= TimeSpan.Zero)
            return;
        PrefsManager.Together(() =>
        {
            _timer.Add(added);
            Save();
            var count = PrefsManager.GetInt(BoosterKeys.DoubledCount, 1);
            PrefsManager.SetInt(BoosterKeys.DoubledCount, count + 1);
            _analytics.OnBoosterActivated("x2_ads", added, Strength, count);
        });
        _events.OnIncomeOfferActivated();
    }

    public void Dispose()
    {
        _saving.Dispose();
        _timer.Dispose();
    }

    void Save()
    {
        PrefsManager.SetTime(_keys.Since, _clock.Now);
        PrefsManager.SetFloat(_keys.For, (float)Remaining.TotalSeconds);
    }
}
