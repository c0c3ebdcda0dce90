using R3;

namespace Events;

/// <summary>The race of an event with a level: whoever earns most money there wins.</summary>
public sealed class LevelEventRace : IRace
{
    readonly Scope _level;
    readonly EventPass _pass;
    IReadOnlyList<LeaderboardPrize>? _prizes;

    internal LevelEventRace(EventPass pass, LiveEvent live, Scope level)
    {
        (_pass, Event, _level) = (pass, live, level);
        Look = LookOf(pass.Event);
        Board = new(this, level);
        live.Begun += _ => Begin();
        live.Returned += Begin;
    }

    public LiveEvent Event { get; }
    public Leaderboard Board { get; }
    public RaceLook Look { get; }
    public string EntriesKey => _pass.Event.Records.Races;
    public string FinishedKey => PrefKeys.IsAnyLevelEventFinished;
    public ReadOnlyReactiveProperty<double> Score => _pass.Score;

    public IReadOnlyList<LeaderboardPrize> Prizes => _prizes ??= PrizesOf(_pass.Event.Preview(_level, RunningEvents.DocumentsOf(_pass.Event.Definition)));

    public RacePass? Pass => _pass.Track is { } track ? new(_pass.Event.Pass.Mark, track.Ready.Count(), ShowPass) : null;

    public void ShowRules() => _level.Get<MUI>().ShowWindowByFade<LevelEventRules>(WindowOpenSource.Manual);

    /// <summary>Another run is on, which has prizes of its own. What was earned in the last one doesn't count in it.</summary>
    void Begin()
    {
        _prizes = null;
        _pass.Count();
    }

    /// <summary>Opens the event's pass, unless it is open behind the race already.</summary>
    void ShowPass()
    {
        if (_level.Get<MUI>().Open<PassScreen>() is null)
            _level.Get<PassDesk>().Show(_pass);
    }

    /// <summary>The prizes of any run, by its balance.</summary>
    internal IReadOnlyList<LeaderboardPrize> PrizesOf(LevelEventBalances balances) =>
        [.. balances.LeaderboardRewards.SelectMany(places => Prize(places.Positions.From, places.Positions.To, places.Rewards))];

    /// <summary>The best that can be won in any run, by its balance: by the winner, and with the last step of the pass.</summary>
    internal IReadOnlyList<Reward> BestOf(LevelEventBalances balances) =>
    [
        .. (PrizesOf(balances).Of(1)?.Rewards ?? []).Concat(balances.BattlePassTierConfigs.LastOrDefault()?.Rewards ?? []).Where(reward => reward.HasPreview)
            .GroupBy(reward => reward.ID).Select(same => same.MaxBy(reward => reward.GetRawAmount().GetValue())!).ByRarity(),
    ];

    /// <summary>The prize of some places. The first place also wins the event's picture frame, and so has a prize of its own.</summary>
    IEnumerable<LeaderboardPrize> Prize(int from, int to, IReadOnlyList<Reward> rewards)
    {
        if (from == 1 && _pass.Event.Frame != RewardId.None)
            yield return new() { From = from, To = from++, Rewards = [.. rewards, new(_pass.Event.Frame, RewardType.Frame, 1)] };
        if (from <= to && rewards.Count > 0)
            yield return new() { From = from, To = to, Rewards = [.. rewards] };
    }

    /// <summary>In the race, the player drives what all customers drive there.</summary>
    static RaceLook LookOf(LevelEvent one)
    {
        var (car, paint) = (one.Plan.Visitors.Pairs[0].Kind.Model, CarPaint.All[0]);
        return new(one.Look.NameKey, new("racer", mesh => car.Build(mesh, Finish.Paint(paint.Body), paint.Accent)))
        {
            Ground = one.Poster.Sheet, Hosts = one.Hosts, Place = one.Poster, Finale = one.Finale,
            Windows = ($"{one.Reported}LeaderBoardScreen", "LevelEventRewardsCorePopup"),
        };
    }
}
