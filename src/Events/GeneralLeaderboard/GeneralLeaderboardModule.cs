using LiveOps;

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
        .Wake(GameplayStep.AfterMainScreen, (GeneralLeaderboardButton button) => button.OnAwake());
}

/// <summary>Gives the prize of the last race when the game starts.</summary>
sealed class GeneralLeaderboardStartEvent(GeneralRace race, RaceFinish finish) : IGameStartEvent
{
    public GameStartEventType EventType => GameStartEventType.GameEventsEndingAnnounce;

    public Task TryShow(GameStart start, CancellationToken token) =>
        race.Board.Results.State.CurrentValue == ResultState.Ready ? finish.Show(race.Board) : Task.CompletedTask;
}
