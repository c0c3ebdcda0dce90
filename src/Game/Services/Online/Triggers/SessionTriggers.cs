using LiveOps;
using R3;

namespace Game;

/// <summary>What can happen on every level: a visit begins, time passes, something is spent, or comes for the first time.</summary>
sealed class SessionTriggers(
    OfferTriggerService triggers, LiveOpsService liveOps, FirstReceipts receipts, ToldVisit told, Visits visits, ClocksService clocks, GameStats stats,
    RewardService rewards, Linker level)
{
    const int SecondsOfTimer = 60;

    int _seconds;
    bool _hasReceived = true;

    public void OnAwake()
    {
        foreach (var (item, currency) in BackendIds.Currencies)
            if (CurrencyStatsData.AllCurrencyStats.ContainsKey(currency))
                level.Own(stats.Get(currency).Spent.Where(amount => amount > 0).Subscribe(amount => triggers.TellSpent(item, amount)));
        level.Own(rewards.Applied.Subscribe(_ => _hasReceived = true));
        level.Own(clocks.Seconds.Subscribe(_ => Tick()));
        level.Own(liveOps.Initialized.Subscribe(_ => Tick()));
        Tick();
    }

    /// <summary>The client may come at any moment, and the player come back after a break.</summary>
    void Tick()
    {
        if (!liveOps.IsActive)
            return;
        if (told.Visit != (visits.Day, visits.Number))
        {
            told.Visit = (visits.Day, visits.Number);
            triggers.Tell(TriggerType.SessionStarted);
        }
        if (_hasReceived)
        {
            _hasReceived = false;
            receipts.Tell();
        }
        if (++_seconds % SecondsOfTimer == 0)
            triggers.Tell(TriggerType.Timer);
    }
}

/// <summary>The visit that the client has heard of in this run.</summary>
sealed class ToldVisit
{
    public (int Day, int Number) Visit { get; set; }
}
