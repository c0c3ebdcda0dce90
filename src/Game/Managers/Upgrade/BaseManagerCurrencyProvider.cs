using R3;

namespace Game;

/// <summary>Along the highway, managers work for bourbon.</summary>
sealed class BaseManagerCurrencyProvider(GameStats stats, GameBalanceService balance) : IManagerCurrencyProvider
{
    public RewardId Currency => RewardId.CurrencyBourbon;
    public ManagerResourceType UpgradeResourceType => ManagerResourceType.Bourbon;
    public ReadOnlyReactiveProperty<int> CurrencyReactiveProperty => stats.Get(Currency).Balance;
    public float MissingCoefficient => balance.BalanceConfig.MissingBourbonCoefficient;
    public bool AllowMultipleManagers => true;
}
