namespace Offers;

/// <summary>Three VIP tiers that make the whole game kinder for good, each bought once, and a pack in the minibar of the last.</summary>
sealed class VipModule : IGameModule
{
    public void Root(ScopeBuilder services) => services
        .Single<BigBossController>(typeof(IPerks), typeof(IFreePlacement))
        .Single<VipManagerService>(typeof(IPersonalSupport));

    public void Gameplay(ScopeBuilder services) => services
        .Single<VipTierProvider>(typeof(IRewardProvider), typeof(IRewardVisualSource), typeof(IRewardInterceptor))
        .Single<IncomeCooldownService>()
        .Single<VipLevelPerks>(typeof(IIncomeFactor), typeof(IInvestorBonus), typeof(IOfflineBonus), typeof(IRewardFactor), typeof(IScaleRewardPerk))
        .Single<VipQuests>()
        .Single<VipManagerMailSource>(typeof(IProfilePrizes))
        .Wake(GameplayStep.BigBossController, (VipQuests quests) => quests.OnAwake());

    public void Core(ScopeBuilder services) => services
        .Single<VipBanner>(typeof(IShopSection))
        .Single<VipPack>(typeof(ISeller))
        .Single<VipPackBanner>(typeof(IShopSection))
        .Single<VipPackOpening>()
        .Single<VipDebugPage>(typeof(IDebugPage))
        .Wake(GameplayStep.VipManagerService, (VipManagerMailSource letter) => letter.OnAwake())
        .Wake(GameplayStep.AfterMainScreen, (VipPackOpening opening) => opening.OnAwake());
}
