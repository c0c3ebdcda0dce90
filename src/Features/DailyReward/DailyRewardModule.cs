namespace Features;

/// <summary>A present for each day on which the player looks in, on the campaign's levels.</summary>
sealed class DailyRewardModule : IGameModule
{
    public void Core(ScopeBuilder services) => services
        .Single<DailyRewardService>()
        .Single<DailyRewardButton>(typeof(ISideButton))
        .Single<DailyRewardDebugPage>(typeof(IDebugPage));
}
