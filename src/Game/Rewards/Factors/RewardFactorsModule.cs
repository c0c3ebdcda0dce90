namespace Game;

/// <summary>What makes rewards larger, beyond the features that do it themselves.</summary>
sealed class RewardFactorsModule : IGameModule
{
    public void Gameplay(ScopeBuilder services) => services.Single<ManagerRelatedRewardMultiplierService>(typeof(IRewardFactor));
}
