using R3;

namespace Game;

/// <summary>In an event, managers work for its own currency: one at each station, whatever his rarity.</summary>
public sealed class LevelEventManagerCurrencyProvider(GameStats stats, LevelEventManagersConfig managers, LevelEventBalanceConfig balance)
    : IManagerCurrencyProvider
{
    public RewardId Currency { get; } = managers.Currency.AsLoot(0).ID;
    public ManagerResourceType UpgradeResourceType => managers.Currency;
    public ReadOnlyReactiveProperty<int> CurrencyReactiveProperty => stats.Get(Currency).Balance;
    public float MissingCoefficient => balance.EventCurrencyPrice;
    public bool AllowMultipleManagers => false;
}
