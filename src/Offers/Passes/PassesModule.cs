namespace Offers;

/// <summary>What is paid for once and pays every day.</summary>
sealed class PassesModule : IGameModule
{
    public void Gameplay(ScopeBuilder services) => services
        .Single<DailyPasses>(typeof(IRewardProvider), typeof(IRewardVisualSource), typeof(LiveOps.IClientValueSource))
        .Single<DailyPassButton>(typeof(ISideButton))
        .Single<SeasonTicketsSection>(typeof(IShopSection));

    public void Core(ScopeBuilder services) => services
        .Single<GemPassBanner>(typeof(IShopSection))
        .Single<PassesDebugPage>(typeof(IDebugPage));
}
