using LiveOps;
using R3;

namespace Events;

/// <summary>The player's place in a run that is over.</summary>
/// <param name="Prize">Null when the place has none.</param>
public sealed record RaceResult(LeaderboardResult Letter, LeaderboardPrize? Prize)
{
    public int Place => Letter.Place;
}

/// <summary>What the player can expect from a run that is over.</summary>
public enum ResultState
{
    None,

    /// <summary>The backend hasn't said yet who has won.</summary>
    Counting,

    /// <summary>The prize can be had.</summary>
    Ready,
}

/// <summary>Pays each run of an event once when it is over. The backend tells the player's place in a letter.</summary>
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

    /// <summary>The first result whose prize wasn't claimed.</summary>
    public RaceResult? Next => Letters.Select(Read).FirstOrDefault();

    IEnumerable<LeaderboardResult> Letters => _liveOps.IsActive
        ? _liveOps.Provider.Mailbox.GetLeaderboardResults().Where(letter => letter.Settings.ExternalId == _race.Event.Definition.ExternalId)
        : [];

    /// <summary>Asks the backend for a prize. When it agrees, the prize is saved as promised to the player, and the run as paid, in one step.</summary>
    /// <returns>The rewards to give the player now. Null when the backend hasn't answered, and he can try again.</returns>
    public async Task<IReadOnlyList<Reward>?> Claim(RaceResult result)
    {
        IReadOnlyList<Reward> prize = [];
        var error = _liveOps.IsActive
            ? await _liveOps.Provider.Mailbox.ClaimAsync(result.Letter.ReasonId, Pay, _level.Token)
            : ResponseError.NotAvailable;
        if (error is not (ResponseError.None or ResponseError.Duplicate or ResponseError.NotFound))
            return null;
        // If the prize was claimed on another machine, or the letter is too old, the run is done, too.
        _entries.Remove(result.Letter.EvtId);
        Tell(result, "mailbox_claimed");
        Refresh();
        return prize;

        void Pay()
        {
            if (result.Prize is { } won)
                _rewards.Promise(prize = _race.Pack(won));
            PrefsManager.SetBool(_race.FinishedKey, true);
            _entries.Remove(result.Letter.EvtId);
            _facts.OnLeaderboardPlaceAchieved(_race.Event.Definition.ExternalId, result.Place);
        }
    }

    /// <summary>Writes to the event log what the player did with a result.</summary>
    internal void Tell(RaceResult result, string action) => _analytics.OnLiveopsEventInteraction(
        result.Letter.EvtId, _race.Event.Definition.ExternalId, action, result.Letter.Settings.Id, result.Place);

    /// <summary>Looks for new results in the mailbox. Runs that the backend has finished without a letter are forgotten.</summary>
    internal void Refresh()
    {
        if (!_liveOps.IsActive)
            return;
        var events = _liveOps.Provider.Event;
        foreach (var entry in _entries.All.Where(entry => !events.IsListed(entry.ID) && Letters.All(letter => letter.EvtId != entry.ID)).ToArray())
            _entries.Remove(entry.ID);
        var next = Next;
        _state.Value = next?.Prize is not null ? ResultState.Ready
            : _entries.All.Any(entry => events.GetEvent(entry.ID) is null) ? ResultState.Counting
            : ResultState.None;
        // The player isn't told of a place without a prize.
        if (next is { Prize: null })
            Claim(next).Detach();
    }

    /// <summary>The letter is enough for a result, even if the save doesn't know the run any more.</summary>
    RaceResult Read(LeaderboardResult letter)
    {
        var entry = _entries.All.FirstOrDefault(entry => entry.ID == letter.EvtId);
        return new(letter, (entry?.Prizes ?? _race.Prizes).Of(letter.Place));
    }
}
