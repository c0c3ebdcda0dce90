namespace Game;

/// <summary>The quests of every day. They count wherever the player is, and are looked at on the highway.</summary>
sealed class DailyChallengeModule : IGameModule
{
    public void Root(ScopeBuilder services) => services
        .Single(_ => DailyChallengeConfig.Packaged())
        .Single<DailyChallengeAbGate>();

    public void Gameplay(ScopeBuilder services) => services
        .Single<DailyChallengeConfigAdapter>()
        .Single<DailyChallengeProgress>()
        .Single<MDailyChallengeEvent>()
        .Single<DailyChallengeTokenRewardProvider>(typeof(IRewardProvider))
        .Wake(GameplayStep.DailyChallengeEvent, (MDailyChallengeEvent challenge) => challenge.OnAwake())
        .Wake(GameplayStep.DailyChallengeEvent, (DailyChallengeTokenRewardProvider tokens) => tokens.OnAwake());

    public void Core(ScopeBuilder services) => services.Single<DailyChallengeButton>(typeof(ISideButton));
}
