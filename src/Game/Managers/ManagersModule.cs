namespace Game;

/// <summary>The player's managers, and what they do for his businesses.</summary>
sealed class ManagersModule : IGameModule
{
    public void Root(ScopeBuilder services) => services
        .Wake(SwitchStep.ManagerOnboarding, (MRemoteConfig remote) => ManagersActivator.TryCaptureOnboardingAssignment(remote));

    public void Gameplay(ScopeBuilder services) => services
        .Single<ManagerOnboardingState>()
        .Single<ManagersInventoryArgs>()
        .Single<MManagers>(typeof(IIncomeFactor))
        .Single<ManagersAbilityService>()
        .Single<CollectedAlready>(typeof(IUpgradeUse))
        .Lazy<ManagersDebug>()
        .Single<ManagersRewardProvider>(typeof(IRewardProvider))
        .Wake(GameplayStep.ManagersInventory, (MManagersInventory inventory) => inventory.Load())
        .Wake(GameplayStep.LevelStatsCheckBoundManagers, (MManagers managers) => managers.CheckBoundManagers())
        .Wake(GameplayStep.LevelStatsCheckBoundManagers, (ManagersAbilityService abilities) => abilities.OnAwake());

    public void Core(ScopeBuilder services) => services
        .Single<ManagerCoefficientService>(typeof(IStationPriceFactor), typeof(IRewardFactor))
        .Wake(GameplayStep.ManagerCoefficientService, (ManagerCoefficientService coefficients) => coefficients.OnAwake());
}
