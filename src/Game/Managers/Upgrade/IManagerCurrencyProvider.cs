using R3;

namespace Game;

/// <summary>What levels of managers are paid with where the player is: bourbon, or what an event has in its place.</summary>
public interface IManagerCurrencyProvider
{
    /// <summary>The currency as rewards and panels know it.</summary>
    RewardId Currency { get; }

    ManagerResourceType UpgradeResourceType { get; }
    ReadOnlyReactiveProperty<int> CurrencyReactiveProperty { get; }

    /// <summary>Gems for one of it that the player lacks.</summary>
    float MissingCoefficient { get; }

    /// <summary>Stations have more places than that of their main manager.</summary>
    bool AllowMultipleManagers { get; }
}
