using LiveOps;

namespace Features;

/// <summary>The vault: cards that help on the highway. Events have rules of their own, so cards can be won there, but do nothing.</summary>
sealed class VaultModule : IGameModule
{
    public void Root(ScopeBuilder services) => services.Single<VaultNumbers>(typeof(IVaultNumbers));

    public void Gameplay(ScopeBuilder services) => services
        .Single<VaultBuffsService>()
        .Single<VaultCardRewardProvider>(typeof(IRewardProvider), typeof(IRewardVisualSource))
        .Single<VaultLootShow>()
        .Single<CardUpgrade>()
        .Single<CompensatedVault>(typeof(ICompensatedVault))
        .Single<VaultValues>(typeof(IClientValueSource));

    public void Core(ScopeBuilder services) => services
        .Single<VaultDice>()
        .Single<VaultLuck>(typeof(IVisitIncomeFactor), typeof(IServiceRush), typeof(IAutoPush), typeof(IQuestRewardBonus), typeof(IInvestorGift))
        .Single<VaultBonuses>(typeof(IOfflineBonus), typeof(IInvestorBonus), typeof(IAdBoostBonus), typeof(IWorkerSpeedFactor), typeof(ICarSpeedFactor),
            typeof(IStartMoney))
        .Single<StarGems>()
        .Single<StartMoneySign>()
        .Single<OperationCards>(typeof(IOperationCards))
        .Single<FlashTrapRun>(typeof(TimedOperation))
        .Single<VaultButton>(typeof(ISideButton))
        .Single<VaultGuide>(typeof(IQuestGuide))
        .Single<VaultDebugPage>(typeof(IDebugPage))
        .Wake(GameplayStep.VaultBuffsService, (StarGems gems) => gems.OnAwake())
        .Wake(GameplayStep.VaultBuffsService, (StartMoneySign sign) => sign.OnAwake());
}

/// <summary>The lesson about the workshop.</summary>
sealed class VaultTutorialModule : ITutorialModule
{
    public void Core(ScopeBuilder services) => services.Tutorial<VaultTutorial>(TutorialOrder.Vault);
}
