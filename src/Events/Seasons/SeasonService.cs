using R3;

namespace Events;

/// <summary>
/// Knows which season it is. An event of the backend decides that with the name of its first document, such as "Halloween_Art_Highway". The season is
/// saved, so that a level can be decorated before the backend answers.
/// </summary>
public sealed class SeasonService(LiveOpsService liveOps, ClocksService clocks, ShownSeason session, Linker level)
{
    const string Mark = "_Art_";

    readonly ReactiveProperty<SeasonType> _shown = new(session.Season ??= GetSaved(clocks));

    /// <summary>What the backend has said last, if it has answered yet.</summary>
    SeasonType? _last;

    /// <summary>The season whose decorations are shown. A new season is shown at once; one that ends stays until the game is closed.</summary>
    public ReadOnlyReactiveProperty<SeasonType> Shown => _shown;

    /// <summary>The season that is on now, whatever is still shown of the last one.</summary>
    public SeasonType Present { get; private set; } = GetSaved(clocks);

    internal void OnAwake() => level.Own(clocks.GetTicked(GameClockId.ServerUtc, tickUnderAds: false).Subscribe(_ => Refresh()));

    internal static SeasonType SeasonOf(IReadOnlyList<string> balanceKeys) =>
        balanceKeys is [var first, ..] && first.IndexOf(Mark, StringComparison.Ordinal) is > 0 and var end ? Parse(first[..end]) : SeasonType.None;

    internal void Begin(SeasonType season) => Present = _shown.Value = (session.Season = season).Value;

    void Refresh()
    {
        if (!liveOps.IsActive)
            return;
        var run = liveOps.Provider.Event.GetActiveEvents().FirstOrDefault(run => SeasonOf(run.BalanceKeys) != SeasonType.None);
        var season = SeasonOf(run?.BalanceKeys ?? []);
        if (season == _last)
            return;
        _last = Present = season;
        PrefsManager.SetString(SeasonKeys.ActiveSeasonsCache, run is null ? "" : $"{season}");
        if (run is null)
            return;
        PrefsManager.SetTime(SeasonKeys.SeasonEnd, run.EndDate);
        Begin(season);
    }

    /// <summary>The saved season may have ended, perhaps months ago.</summary>
    static SeasonType GetSaved(ClocksService clocks) => PrefsManager.GetUtcTime(SeasonKeys.SeasonEnd) <= clocks.Get(GameClockId.ServerUtc).Now
        ? SeasonType.None : Parse(PrefsManager.GetString(SeasonKeys.ActiveSeasonsCache));

    static SeasonType Parse(string name) => Enum.GetValues<SeasonType>().FirstOrDefault(season => $"{season}" == name);
}

/// <summary>What this run of the game has shown last, on whatever level. Null before the first.</summary>
public sealed class ShownSeason
{
    public SeasonType? Season { get; set; }
}
