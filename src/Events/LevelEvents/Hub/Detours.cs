using LiveOps;
using R3;

namespace Events;

/// <summary>
/// All events with a level of their own that have something for the player: the one that is on, those that owe him something, and those that come
/// next.
/// </summary>
public sealed class Detours(LevelEvents events, EventPasses passes, LevelEventRaces races, LevelEventEnding ending, LiveOpsService liveOps, Scope level) : IDetours
{
    static readonly TimeSpan Foresight = TimeSpan.FromDays(30);

    /// <summary>The backend answers, so the list is complete.</summary>
    public bool AreKnown => liveOps.IsActive;

    public DateTime Now => liveOps.Provider?.Time.UtcNow ?? default;

    public Observable<Unit> Changed => Observable.Merge(
        [ending.Changed, .. races.All.Select(race => race.Board.Place.AsUnitObservable()), .. passes.All.Select(pass => pass.Track).OfType<RewardTrack>().Select(track => track.Changed)]);

    public IReadOnlyList<Detour> List()
    {
        if (!liveOps.IsActive)
            return [];
        var runs = liveOps.Provider.Event.GetNextSchedule(Foresight).Where(run => run.StartDate > Now).ToLookup(run => run.Settings.ExternalId);
        return [.. events.All.Select(one => Find(one, runs[one.ExternalId])).OfType<Detour>().OrderBy(detour => detour.State).ThenBy(detour => detour.Until)];
    }

    /// <summary>Describes an event; null when there is nothing to tell of it.</summary>
    Detour? Find(LevelEvent one, IEnumerable<EventRun> coming)
    {
        var (live, race, pass) = (events.Of(one), races[one], passes[one].Track);
        var (state, results, last) = (live.State.CurrentValue, race.Board.Results, RunningEvents.DocumentsOf(one.Definition));
        // An event that owes the player something is listed even if he couldn't join it any more.
        if (ending.StateOf(one) == ResultState.Ready)
            return new(one, DetourState.Over, Now)
            {
                Place = results.Next?.Place ?? 0, Prizes = [.. results.Next?.Prize?.Rewards ?? [], .. pass?.Ready.Select(pass.GetReward) ?? []], Documents = last,
            };
        if (live.Gate.State.CurrentValue == GateState.Hidden || state == CalendarEventState.Locked)
            return null;
        if (state == CalendarEventState.Active)
            return new(one, DetourState.Open, live.Run!.EndDate)
            {
                IsJoined = live.IsJoined.CurrentValue, Place = race.Board.Place.CurrentValue, Prizes = race.BestOf(one.Preview(level, last)),
                Pass = pass is null ? default : (pass.Score, pass.Next), Documents = last,
            };
        if (ending.StateOf(one) == ResultState.Counting)
            return new(one, DetourState.Counting, Now) { Documents = last };
        var next = coming.Select(run => (run.StartDate, Documents: run.Settings.BalanceKeys ?? []));
        if (live.Run is { } known)
            next = next.Prepend((known.StartDate, known.BalanceKeys));
        return next.OrderBy(run => run.StartDate).FirstOrDefault() is { Documents: { } documents } run
            ? new(one, DetourState.Next, run.StartDate) { Documents = documents, Prizes = race.BestOf(one.Preview(level, documents)) }
            : null;
    }
}
