using LiveOps;
using R3;

namespace Events;

/// <summary>The place that the player has reached in a run that is over.</summary>
/// <param name="Prize">None when the place pays nothing.</param>
public sealed record RaceResult(LeaderboardResult Letter, double Score, LeaderboardPrize? Prize)
{
    public int Place => Letter.Place;
}

/// <summary>How far a finished run is.</summary>
public enum ResultState
{
    None,

    /// <summary>The backend hasn't said yet who has won.</summary>
    Counting,

    /// <summary>The prize can be had.</summary>
    Ready,
}

/// <summary>Pays for the runs of an event that are over, each once. The backend writes a letter with the player's place.</summary>
public sealed class RaceResults
{
    readonly IRace _race;
    readonly RaceEntries _entries;
    readonly LiveOpsService _liveOps;
    readonly RewardService _rewards;
    readonly MAnalytics _analytics;
    readonly QuestEvents _facts;
    readonly Linker _level;
    readonly ReactiveProperty<ResultState> _state = new();

    internal RaceResults(IRace race, RaceEntries entries, LiveOpsService liveOps, RewardService rewards, MAnalytics analytics, QuestEvents facts, Linker level) =>
        (_race, _entries, _liveOps, _rewards, _analytics, _facts, _level) = (race, entries, liveOps, rewards, analytics, facts, level);

    public ReadOnlyReactiveProperty<ResultState> State => _state;

    /// <summary>The next that waits to be claimed.</summary>
    public RaceResult? Next => Letters.Select(Read).FirstOrDefault();

    IEnumerable<LeaderboardResult> Letters => _liveOps.IsActive
        ? _liveOps.Provider.Mailbox.GetLeaderboardResults().Where(letter => letter.Settings.ExternalId == _race.Event.Definition.ExternalId)
        : [];

    /// <summary>Asks the backend for a prize. From a success on it is on record as promised to the player, and the run as paid, in one step.</summary>
    /// <returns>What he is to be given now. Null when nobody has answered: he can try again.</returns>
    public async Task<IReadOnlyList<Reward>?> Claim(RaceResult result)
    {
        IReadOnlyList<Reward> prize = [];
        var error = _liveOps.IsActive
            ? await _liveOps.Provider.Mailbox.ClaimAsync(result.Letter.ReasonId, Pay, _level.Token)
            : ResponseError.NotAvailable;
        if (error is not (ResponseError.None or ResponseError.Duplicate or ResponseError.NotFound))
            return null;
        // Another machine was quicker, or the letter is too old: there is nothing more to wait for.
        _entries.Remove(result.Letter.EvtId);
        Tell(result, "mailbox_claimed");
        Refresh();
        return prize;

        void Pay()
        {
            if (result.Prize is { } won)
                _rewards.Promise(prize = _race.Pack(won));
            PrefsManager.SetInt(_race.FinishedKey, 1);
            _entries.Remove(result.Letter.EvtId);
            _facts.OnLeaderboardPlaceAchieved(_race.Event.Definition.ExternalId, result.Place);
        }
    }

    /// <summary>For the log of events.</summary>
    internal void Tell(RaceResult result, string action) => _analytics.OnLiveopsEventInteraction(
        result.Letter.EvtId, _race.Event.Definition.ExternalId, action, result.Letter.Settings.Id, result.Place);

    /// <summary>Looks through the mailbox. A run that the backend has dealt with, and that left no letter, is forgotten.</summary>
    internal void Refresh()
    {
        if (!_liveOps.IsActive)
            return;
        var events = _liveOps.Provider.Event;
        foreach (var entry in _entries.All.Where(entry => !events.IsListed(entry.ID) && Letters.All(letter => letter.EvtId != entry.ID)).ToArray())
            _entries.Remove(entry.ID);
        var next = Next;
        _state.Value = next?.Prize is not null ? ResultState.Ready
            : _entries.All.Any(entry => events.GetActiveEvent(entry.ID) is null) ? ResultState.Counting
            : ResultState.None;
        // A place without a prize is no news.
        if (next is { Prize: null })
            Claim(next).Detach();
    }

    /// <summary>The letter says it all, also when the save has forgotten the run.</summary>
    RaceResult Read(LeaderboardResult letter)
    {
        var entry = _entries.All.FirstOrDefault(entry => entry.ID == letter.EvtId);
        return new(letter, entry?.Score ?? 0, (entry?.Prizes ?? _race.Prizes).Of(letter.Place));
    }
}
