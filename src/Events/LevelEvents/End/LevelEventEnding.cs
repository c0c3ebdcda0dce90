using R3;

namespace Events;

/// <summary>What an event that is over still has for the player: first the rest of its pass, then the prize for his place.</summary>
public sealed class LevelEventEnding(
    LevelEvents events, EventPasses passes, LevelEventRaces races, PassDesk desk, RaceFinish finish, MIAPManager store, MIAPRewardProvider goods,
    RewardService rewards, ClocksService clocks, MUI ui, Linker level) : IGameStartEvent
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
            // Whoever has paid gets the rest as soon as his money is there.
            await HandOver(one, pass.Settle(isLast: !IsAwaited(pass)));
        }
        if (races[one].Board.Results.State.CurrentValue != ResultState.None)
            await finish.Show(races[one].Board);
    }

    /// <summary>Before the next run begins, nothing of the last one is left.</summary>
    internal void Settle(EventPass pass)
    {
        if (pass.IsOver)
            Give(pass.Settle()).Detach();
    }

    internal async Task HandOver(LevelEvent one, IReadOnlyList<Reward> left)
    {
        if (left.Where(reward => reward.HasPreview).Summed() is { Count: > 0 } things)
            await ui.ShowModeledWindowByFade<HandingOver, Leftovers>(new(one, [.. things.OrderBy(thing => thing.Type == RewardType.Chest)])).WaitClosed(level.Token);
        await Give(left);
    }

    Task Give(IReadOnlyList<Reward> promised) => rewards.ApplyRewardsSimultaneously(promised, _ => ui.GetWindow<GameScreen>().Node, addToCache: false);

    /// <summary>Its bought row may still come.</summary>
    bool IsAwaited(EventPass pass) => pass.IsOver && pass.IsBeingPaid(store);

    /// <summary>The pass waits for the result, so that both come together. Before the backend has answered, nobody knows of one.</summary>
    internal ResultState StateOf(LevelEvent one) => races[one].Board.Results.State.CurrentValue is not ResultState.None and var state ? state
        : passes[one] is { IsOver: true } pass && !IsAwaited(pass) && events.Of(one).State.CurrentValue != CalendarEventState.Undefined ? ResultState.Ready : ResultState.None;
}
