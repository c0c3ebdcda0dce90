using LiveOps;
using R3;

namespace Events;

/// <summary>The race beside the campaign. Its trophies can also be won in the levels of events.</summary>
sealed class GeneralLeaderboardModule : IGameModule
{
    public void Gameplay(ScopeBuilder services) => services
        .Instance(GeneralRace.Definition)
        .Single<PackedChests>(typeof(IChestContents))
        .Single<GeneralRace>(typeof(IClientValueSource))
        .Single<GeneralLeaderboardTokens>(typeof(IExtraRewards))
        .Wake(GameplayStep.GeneralLeaderboardController, (Scope level) =>
        {
            level.Get<GeneralRace>().OnAwake();
            level.Get<GeneralLeaderboardTokens>().OnAwake();
        });

    public void Core(ScopeBuilder services) => services
        .Single<GeneralLeaderboardButton>()
        .Single<GeneralLeaderboardInvitation>(typeof(IEventInvitation))
        .Single<GeneralLeaderboardStartEvent>(typeof(IGameStartEvent))
        .Single<GeneralLeaderboardDebugPage>(typeof(IDebugPage))
        .Wake(GameplayStep.AfterMainScreen, (GeneralLeaderboardButton button) => button.OnAwake())
        .Wake(GameplayStep.BeforeCalendar, (GeneralLeaderboardStartEvent prize) => prize.OnAwake());
}

/// <summary>Gives the prize of the last race when a visit begins, or on the road if the race has ended while the player was there.</summary>
sealed class GeneralLeaderboardStartEvent(GeneralRace race, RaceFinish finish, QueuedEventsController queue, Attention attention, Linker level) : IGameStartEvent
{
    public GameStartEventType EventType => GameStartEventType.GameEventsEndingAnnounce;

    /// <summary>The player has just come back, and the visit decides what he is told.</summary>
    bool IsVisitBeginning => queue.HoldsEvent(Urgency.Welcome) || queue.CurrentEventType is { Urgency: Urgency.Welcome };

    public void OnAwake() => level.Own(race.Event.State.Pairwise()
        .Where(change => change is { Previous: CalendarEventState.Active, Current: not CalendarEventState.Active } && !IsVisitBeginning)
        .SelectMany(_ => race.Board.Results.State.Where(state => state == ResultState.Ready).Take(1))
        .Subscribe(_ => queue.AddEvent(new(Urgency.Popup, _ => Tell()) { IsReady = () => attention.IsOnQuietRoad })));

    public Task TryShow(GameStart start, CancellationToken token) => Tell();

    Task Tell() => race.Board.Results.State.CurrentValue == ResultState.Ready ? finish.Show(race.Board) : Task.CompletedTask;
}
