namespace Offers;

/// <summary>What is paid for once and pays every day.</summary>
sealed class PassesModule : IGameModule
{
    public void Gameplay(ScopeBuilder services) => services.Single<DailyPasses>(typeof(IRewardProvider), typeof(LiveOps.IClientValueSource));

    public void Core(ScopeBuilder services) => services
        .Single<DailyPassButton>(typeof(ISideButton))
        .Single<GemPassBanner>(typeof(IShopSection))
        .Single<PassesDebugPage>(typeof(IDebugPage))
        .Single<SeasonTicketsSection>(typeof(IShopSection));
}
