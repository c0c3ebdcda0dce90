namespace Features;

/// <summary>Badges for what the player does, on every level.</summary>
sealed class AchievementsModule : IGameModule
{
    public void Gameplay(ScopeBuilder services) => services
        .Single<BadgeCounts>()
        .Single<GameAchievementService>()
        .Single<BadgeNews>()
        .Single<AchievementsDebugPage>(typeof(IDebugPage))
        .Wake(GameplayStep.GameAchievementService, (GameAchievementService achievements) => achievements.OnAwake())
        .Wake(GameplayStep.AfterMainScreen, (BadgeNews news) => news.OnAwake());
}
