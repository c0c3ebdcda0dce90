using R3;

namespace Offers;

/// <summary>
/// Once a level has all its businesses, the dearest thing that one of its managers lacks is on offer for a day, for gems. A day of rest follows,
/// whether the player bought it, let it pass, or no longer needed it.
/// </summary>
public sealed class ManagerContextOfferService(
    ManagerContextOfferCalculator calculator, StationCrews crews, MLevelStats level, GameStats stats, FairClock clock, ClocksService clocks,
    MAnalytics analytics, Linker scene)
{
    const int FirstLevel = 1;
    static readonly TimeSpan Day = TimeSpan.FromDays(1);

    readonly Record _saved = PrefsManager.GetRecord<Record>(PrefKeys.ManagerContextOfferData);
    readonly ReactiveProperty<StationId?> _station = new();

    /// <summary>The player's own number is that of the next level already while the rewards for this one are shown.</summary>
    readonly int _level = stats.LevelNumber;

    /// <summary>The station for which something is on offer.</summary>
    public ReadOnlyReactiveProperty<StationId?> Station => _station;

    public TimeSpan Left => _station.Value is null ? TimeSpan.Zero : LeftSince(ref _saved._begun);

    public void OnAwake()
    {
        if (stats.LevelNumber < FirstLevel)
            return;
        // An offer ends with its level; a day of rest goes on.
        if (_saved._levelNumber != _level || !level.Stats.Stations.ContainsKey(_saved._station))
            _saved._begun = 0;
        if (_saved._begun > 0)
            _station.Value = _saved._station;
        Refresh();
        scene.Own(Observable.Merge([
            crews.Changed, clocks.Seconds.Where(_ => _station.Value is not null || _saved._ended > 0).AsUnitObservable(),
            .. level.Stats.Stations.Values.Select(stat => stat.UpgradedLevelNumber.Where(built => built == 1).AsUnitObservable())]).Subscribe(_ => Refresh()));
    }

    /// <summary>What the station lacks by now, if it is worth the player's look.</summary>
    public ManagerContextOfferEntry? Find(StationId station) =>
        station == _station.Value && HasLearned && calculator.Find(station) is { IsWorthShowing: true } entry ? entry : null;

    /// <summary>The player has bought what was on offer. The day of rest begins.</summary>
    internal void Complete() => End(clock.Now);

    internal string Restart()
    {
        (_saved._begun, _saved._ended, _station.Value) = (0, 0, null);
        Refresh();
        return _station.Value is { } station ? $"{station}" : "Nobody lacks anything, or a business isn't built";
    }

    /// <summary>Says why the banner isn't shown, for the debug menu.</summary>
    internal string Explain() => _station.Value switch
    {
        { } station when !HasLearned => $"{station}: the lessons on managers come first",
        { } station => calculator.Find(station) switch
        {
            null => $"{station}: nobody can take a step there",
            { IsWorthShowing: false } => $"{station}: the player has all the cards for the step",
            _ => $"{station}: nothing, it is shown there",
        },
        _ when stats.LevelNumber < FirstLevel => "it comes on the second level",
        _ when _saved._ended > 0 => $"it rests for {LeftSince(ref _saved._ended):hh\\:mm\\:ss}",
        _ when HasGaps => "a business isn't built",
        _ => "nobody lacks anything",
    };

    internal void Tell(string action, StationId station, ManagerContextOfferEntry? entry) => analytics.Send("manager_context_offer",
        ("action", action), ("offer_type", entry is null ? "" : entry.Card is null ? "Epic" : "Upgrade"), ("station_id", $"{station}"),
        ("manager_card_id", entry?.Manager.ID ?? ""), ("rarity", $"{entry?.Manager.Rarity}"), ("level", entry?.Level ?? 0), ("target_level", entry?.Target ?? 0),
        ("gems_price", entry?.GemPrice ?? 0), ("gems_balance", stats.Get(RewardId.CurrencyGem).CurrentAmount), ("state_id", stats.StateNumber),
        ("level_id", stats.LevelNumber));

    /// <summary>On the second level, the lessons on managers come first.</summary>
    bool HasLearned => stats.LevelNumber > FirstLevel
        || PrefsManager.GetBool(PrefKeys.ManagerLilyTutorialEnded) && PrefsManager.GetBool(PrefKeys.ManagerUpgradeTutorialEnded);

    bool HasGaps => level.Stats.Stations.Values.Any(stat => stat.UpgradedLevelNumber.Value == 0);

    void Refresh()
    {
        if (_station.Value is { } running)
        {
            var isNeeded = !crews.Of(running).IsAutomated;
            if (isNeeded && Left > TimeSpan.Zero)
                return;
            Tell(isNeeded ? "expire" : "auto_completed", running, calculator.Find(running));
            // The day of rest begins when the offer ran out, even if the player was away then.
            End(isNeeded ? new(_saved._begun + Day.Ticks, DateTimeKind.Utc) : clock.Now);
        }
        if (_saved._ended > 0 && LeftSince(ref _saved._ended) > TimeSpan.Zero || HasGaps)
            return;
        _saved._ended = 0;
        if (calculator.FindDearest() is not { } dearest)
            return;
        (_saved._begun, _saved._station, _saved._levelNumber) = (clock.Now.Ticks, dearest.Station.Type, _level);
        Save();
        _station.Value = dearest.Station;
    }

    void End(DateTime at)
    {
        (_saved._begun, _saved._ended) = (0, at.Ticks);
        Save();
        _station.Value = null;
    }

    TimeSpan LeftSince(ref long begin)
    {
        begin = clock.Correct(begin).Ticks;
        return new DateTime(begin, DateTimeKind.Utc) + Day - clock.Now;
    }

    void Save() => PrefsManager.SetRecord(PrefKeys.ManagerContextOfferData, _saved);

    /// <summary>Both moments are in ticks; 0 stands for none.</summary>
    sealed class Record
    {
        public StationType _station;
        public int _levelNumber;
        public long _begun, _ended;
    }
}
