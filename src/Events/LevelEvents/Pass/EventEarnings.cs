using R3;

namespace Events;

/// <summary>Counts for the pass whatever is earned in the level of an event, also what is spent again at once.</summary>
sealed class EventEarnings(
    LevelEvents events, EventPasses passes, LevelEventBalances balances, MLevelStats stats, LevelEventEndChecker end, ClocksService clocks, QuestEvents quests,
    Linker level)
{
    double _money, _earned;

    public void OnAwake()
    {
        if (events.Here is not { } here)
            return;
        var pass = passes[here];
        pass.Begin(balances.BattlePassTierConfigs);
        if (pass.Track is null)
            return;
        _money = stats.Stats.CurrentAmount;
        level.Own(stats.Stats.Money.Subscribe(money =>
        {
            _earned += Math.Max(0, money.GetValue() - _money);
            _money = money.GetValue();
        }));
        // As often as the money itself is saved.
        level.Own(clocks.Seconds.Subscribe(_ => Note(pass)));
        level.Own(Disposable.Create(() => Note(pass)));
    }

    void Note(EventPass pass)
    {
        if (_earned == 0 || end.EventEnded)
            return;
        var reached = pass.Track!.Reached;
        PrefsManager.Together(() =>
        {
            pass.Earn(_earned);
            _earned = 0;
            for (var step = reached + 1; step <= pass.Track.Reached; step++)
                quests.OnBattlePassEventLevelGot(pass.Event.Kind, step);
            if (reached < pass.Track.Steps.Count && pass.Track.Reached == pass.Track.Steps.Count)
                quests.OnLevelEventBattlePassCompleted(pass.Event.Type);
        });
    }
}
