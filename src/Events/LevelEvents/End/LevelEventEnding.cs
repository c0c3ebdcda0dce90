using R3;

namespace Events;

/// <summary>Gives the player what an event that is over still owes him: the rest of its pass, and the prize for his place. Its host hands it all over.</summary>
public sealed class LevelEventEnding(
    LevelEvents events, EventPasses passes, LevelEventRaces races, PassDesk desk, RaceFinish finish, MIAPManager store, MIAPRewardProvider goods,
    RewardService rewards, LootGenerator loot, ClocksService clocks, MUI ui, Linker level) : IGameStartEvent
{
    /// <summary>The events whose rest is being shown. The player may have asked for it at a billboard when his visit begins with the same.</summary>
    readonly HashSet<LevelEvent> _shown = [];
    readonly Subject<Unit> _collected = new();

    public GameStartEventType EventType => GameStartEventType.GameEventsEndingAnnounce;

    /// <summary>The first event that is over, and whose rewards can be given now.</summary>
    public LevelEvent? Next => events.All.FirstOrDefault(one => StateOf(one) == ResultState.Ready);

    /// <summary>The first event whose places are still being counted.</summary>
    public LevelEvent? Counted => events.All.FirstOrDefault(one => StateOf(one) == ResultState.Counting);

    /// <summary>One of these answers may have changed.</summary>
    public Observable<Unit> Changed => Observable.Merge(
    [
        _collected, .. races.All.SelectMany(race => new[] { race.Board.Results.State.AsUnitObservable(), race.Event.State.AsUnitObservable() }),
        clocks.Seconds.Select(_ => passes.All.Any(IsAwaited)).DistinctUntilChanged().Skip(1).AsUnitObservable(),
    ]);

    public async Task TryShow(GameStart start, CancellationToken token)
    {
        // After a long absence, several events may be over.
        foreach (var one in events.All.Where(one => StateOf(one) == ResultState.Ready))
            await Show(one);
    }

    public async Task Show(LevelEvent one)
    {
        if (_shown.Add(one))
            await HandOver(one, await Collect(one));
    }

    async Task<IReadOnlyList<Reward>> Collect(LevelEvent one)
    {
        List<Reward> left = [];
        try
        {
            if (StateOf(one) != ResultState.Counting && passes[one] is var pass && IsOwing(pass) && !IsAwaited(pass))
            {
                if (pass.Locked.Any())
                    await desk.Show(pass).WaitClosed(level.Token);
                if (store.IsInitialized && pass.Locked.Any() && !IsAwaited(pass))
                    await ui.ShowWindowByFade<LastChanceOfferPopup>().WaitClosed(level.Token);
                await Wait.Until(() => !goods.IsBusy, level.Token);
                // If the player has just bought the second row, its rewards follow when the payment has arrived.
                left.AddRange(Settle(pass, isLast: !IsAwaited(pass)));
            }
            var board = races[one].Board;
            if (board.Results.State.CurrentValue != ResultState.None)
            {
                IReadOnlyList<Reward> prize;
                // The player may have missed several runs. If he can't have a prize now, he can try again later.
                do
                    left.AddRange(prize = await finish.TellAsync(board));
                while (prize is not [] && board.Results.State.CurrentValue == ResultState.Ready);
            }
        }
        finally
        {
            _shown.Remove(one);
        }
        _collected.OnNext(default);
        return left;
    }

    /// <summary>
    /// Gives what the level of the next event takes the place of: the rest of its own last run, whose pass would otherwise count for this one, and what is
    /// in the chests of other events.
    /// </summary>
    internal void MakeRoomFor(LevelEvent next)
    {
        foreach (var pass in passes.All.Where(IsOwing))
            finish.Give(pass.Event == next ? Settle(pass, isLast: true) : EmptyChests(pass)).Detach();
    }

    /// <summary>Takes the pass's rewards, and what is in the unopened chests.</summary>
    IReadOnlyList<Reward> Settle(EventPass pass, bool isLast) => PrefsManager.Together(() => (Reward[])[.. pass.Settle(isLast), .. EmptyChests(pass)]);

    /// <summary>
    /// Takes the goods for other events that are in the unopened chests. The chests stay in the event's level, in case that only a wrong clock has ended
    /// it: the next run deletes them.
    /// </summary>
    IReadOnlyList<Reward> EmptyChests(EventPass pass) => PrefsManager.Together(() =>
    {
        var inventory = LootBoxInventory.OfLevelEvents();
        var chests = inventory.TakeAll(pass.Event.Recipe.Rewards);
        foreach (var chest in chests)
            inventory.AddNew(chest, 1, LootBoxAdditionType.ToTheEnd);
        var closed = ExtrasOf(pass, chests).ToArray();
        pass.EmptiedChests = chests.Count;
        rewards.Promise(closed);
        return closed;
    });

    IEnumerable<Reward> ExtrasOf(EventPass pass, IEnumerable<LootBoxDataToOpen> chests) =>
        chests.Skip(pass.EmptiedChests).SelectMany(chest => loot.GetExtras(chest.LootBoxData));

    internal async Task HandOver(LevelEvent one, IReadOnlyList<Reward> left)
    {
        if (rewards.ReplaceAll(left).Where(reward => reward.HasPreview).Summed() is { Count: > 0 } things)
            await ui.ShowModeledWindowByFade<HandingOver, Leftovers>(new(one, [.. things.OrderBy(thing => TurnOf(thing.Type))])).WaitClosed(level.Token);
        await finish.Give(left);
    }

    /// <summary>What is counted is handed over first, then cards, and then what has to be opened.</summary>
    static int TurnOf(RewardType type) => type switch
    {
        _ when type.IsChestLike => 2,
        RewardType.Manager or RewardType.ManagerRandom or RewardType.VaultCard => 1,
        _ => 0,
    };

    /// <summary>
    /// The run is over, and may have left the player something: rewards of its pass, or goods for other events in chests, also if he hasn't reached a step.
    /// </summary>
    bool IsOwing(EventPass pass) => pass.IsOver || pass.HasEnded && ExtrasOf(pass, LootBoxInventory.OfLevelEvents().Of(pass.Event.Recipe.Rewards)).Any();

    /// <summary>The player has paid for the second row, and the payment hasn't arrived yet.</summary>
    bool IsAwaited(EventPass pass) => pass.IsOver && pass.IsBeingPaid(store);

    /// <summary>
    /// What the player can expect of an event. The pass waits for the race's result, so that both are given together; and both wait for the backend's
    /// first answer.
    /// </summary>
    internal ResultState StateOf(LevelEvent one) => races[one].Board.Results.State.CurrentValue is not ResultState.None and var state ? state
        : passes[one] is var pass && IsOwing(pass) && !IsAwaited(pass) && events.Of(one).State.CurrentValue != CalendarEventState.Undefined ? ResultState.Ready : ResultState.None;
}
