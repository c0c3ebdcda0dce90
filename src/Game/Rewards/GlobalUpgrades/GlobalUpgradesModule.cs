namespace Game;

/// <summary>Upgrades as prizes. Won on the highway, they wait for an event's level.</summary>
sealed class GlobalUpgradesModule : IGameModule
{
    public void Gameplay(ScopeBuilder services) => services.Single<GlobalUpgradeProvider>(typeof(IRewardProvider));
}
