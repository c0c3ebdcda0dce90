namespace Game;

/// <summary>What the player owns, how far he is, and the time that passes for him.</summary>
public sealed class EconomyModule : IGameModule
{
    public void Root(ScopeBuilder services) => services
        .Single<GameStats>()
        .Single<InvestorClaims>()
        .Single<FairClock>()
        .Single<ClocksService>();

    public void Gameplay(ScopeBuilder services) => services
        .Single<QuestEvents>()
        .Single<PlayTimeService>()
        .Single<PlayerVersionRecorder>()
        .Wake(GameplayStep.PlayerVersionRecorder, (PlayerVersionRecorder recorder) => recorder.OnAwake())
        .Wake(GameplayStep.PlayTimeService, (PlayTimeService playTime) => playTime.OnAwake())
        .Wake(GameplayStep.QuestEventsGameplayStarted, (QuestEvents events) => events.OnGameplayStarted());
}
