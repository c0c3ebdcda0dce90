using R3;

namespace Events;

/// <summary>Counts for the pass all that is earned in the level of an event, even if it is spent at once, or was earned while the player was away.</summary>
sealed class EventEarnings(
    LevelEvents events, EventPasses passes, LevelEventBalances balances, MLevelStats stats, LevelEventEndChecker end, ClocksService clocks, Linker level)
{
    double _money, _earned, _seen = -1;

    public void OnAwake()
    {
        if (events.Here is not { } here)
            return;
        var pass = passes[here];
        pass.Begin(balances.BattlePassTierConfigs);
        if (pass.Track is null)
            return;
        if (pass.SeenMoney is null && pass.Track.Score == 0)
            pass.Grant(stats.Stats.CurrentAmount);
        _money = pass.SeenMoney ?? stats.Stats.CurrentAmount;
        level.Own(stats.Stats.Money.Subscribe(money =>
        {
            _earned += Math.Max(0, money.GetValue() - _money);
            _money = money.GetValue();
        }));
        // Once a second, like the money itself.
        level.Own(clocks.Seconds.Subscribe(_ => Note(pass)));
        level.Own(Disposable.Create(() => Note(pass)));
    }

    void Note(EventPass pass)
    {
        if (_money == _seen || end.EventEnded)
            return;
        PrefsManager.Together(() =>
        {
            if (_earned > 0)
                pass.Earn(_earned);
            _earned = 0;
            pass.SeenMoney = _seen = _money;
        });
    }
}
