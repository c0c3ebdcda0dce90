using R3;

namespace Events;

/// <summary>What an event that is over still has for the player: first the rest of its pass, then the prize for his place.</summary>
public sealed class LevelEventEnding(
    LevelEvents events, EventPasses passes, LevelEventRaces races, PassDesk desk, RaceFinish finish, MIAPManager store, MIAPRewardProvider goods, ClocksService clocks, MUI ui, Linker level)
    : IGameStartEvent
{
    public GameStartEventType EventType => GameStartEventType.GameEventsEndingAnnounce;

    /// <summary>Whose end can be told now.</summary>
    public LevelEvent? Next => events.All.FirstOrDefault(one => StateOf(one) == ResultState.Ready);

    /// <summary>Whose places are still being counted.</summary>
    public LevelEvent? Counted => events.All.FirstOrDefault(one => StateOf(one) == ResultState.Counting);

    /// <summary>Something of it has changed, perhaps.</summary>
    public Observable<Unit> Changed => Observable.Merge(
    [
        .. races.All.SelectMany(race => new[] { race.Board.Results.State.AsUnitObservable(), race.Event.State.AsUnitObservable() }),
        clocks.Seconds.Select(_ => passes.All.Any(IsAwaited)).DistinctUntilChanged().Skip(1).AsUnitObservable(),
    ]);

    public async Task TryShow(GameStart start, CancellationToken token)
    {
        if (Next is { } next)
            await Show(next);
    }

    public async Task Show(LevelEvent one)
    {
        if (StateOf(one) != ResultState.Counting && passes[one] is { IsOver: true } pass && !IsAwaited(pass))
        {
            if (pass.Locked.Any())
                await desk.Show(pass).WaitClosed(level.Token);
            if (pass.Locked.Any())
                await ui.ShowWindowByFade<LastChanceOfferPopup>().WaitClosed(level.Token);
            await Wait.Until(() => !goods.IsBusy, level.Token);
            // Whoever has paid gets all of it, as soon as his money is there.
            if (!IsAwaited(pass))
                await Settle(pass);
        }
        if (races[one].Board.Results.State.CurrentValue != ResultState.None)
            await finish.Show(races[one].Board);
    }

    /// <summary>Before the next run begins, nothing of the last one is left.</summary>
    internal Task Settle(EventPass pass) => pass.IsOver ? pass.Settle(_ => ui.GetWindow<GameScreen>().Node) : Task.CompletedTask;

    /// <summary>Its bought row may still come.</summary>
    bool IsAwaited(EventPass pass) => pass.IsOver && pass.IsBeingPaid(store);

    /// <summary>The pass waits for the result, so that both come together. Before the backend has answered, nobody knows of one.</summary>
    internal ResultState StateOf(LevelEvent one) => races[one].Board.Results.State.CurrentValue is not ResultState.None and var state ? state
        : passes[one] is { IsOver: true } pass && !IsAwaited(pass) && events.Of(one).State.CurrentValue != CalendarEventState.Undefined ? ResultState.Ready : ResultState.None;
}
