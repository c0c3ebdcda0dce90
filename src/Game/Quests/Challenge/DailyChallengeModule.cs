using Engine;

namespace Game;

/// <summary>The quests of every day.</summary>
sealed class DailyChallengeModule : IGameModule
{
    public void Root(ScopeBuilder services) => services
        .Single(_ => DailyChallengeConfig.Packaged())
        .Single<DailyChallengeAbGate>();

    public void Core(ScopeBuilder services) => services
        .Single<DailyChallengeConfigAdapter>()
        .Single<DailyChallengeProgress>()
        .Single<MDailyChallengeEvent>()
        .Single<DailyChallengeTokenRewardProvider>(typeof(IRewardProvider))
        .Single<DailyChallengeButton>(typeof(ISideButton))
        .Wake(GameplayStep.DailyChallengeEvent, (MDailyChallengeEvent challenge) => challenge.OnAwake())
        .Wake(GameplayStep.DailyChallengeEvent, (DailyChallengeTokenRewardProvider tokens) => tokens.OnAwake());
}
