namespace Features;

/// <summary>Whether there are fuel orders for the player, and how much of them he has met. Decided anew with each level.</summary>
public sealed class OrdersActivator
{
    readonly FeatureGates _gates;

    public OrdersActivator(MRemoteConfig remote, FeatureGates gates)
    {
        _gates = gates;
        var isOffered = remote.GetBooleanValue("fuel_orders");
        if (isOffered && HasRequiredLevelBalance(remote))
            PrefsManager.SetBool(OrdersKeys.FuelOrdersV2Activated, true);
        // A player who has had them keeps them, unless they are closed for good.
        var hasHadThem = PrefsManager.GetBool(OrdersKeys.FuelOrdersV2Activated);
        IsClosed = hasHadThem && (PrefsManager.GetBool(OrdersKeys.FuelOrdersV2Deactivated) || !isOffered && remote.GetBooleanValue("fuel_orders_compensate"));
        IsActive = hasHadThem && !IsClosed;
    }

    /// <summary>Prices on the first level have to reckon with what orders pay. A server that changes them says from which version on they do.</summary>
    static bool HasRequiredLevelBalance(MRemoteConfig remote) =>
        remote.GetIntValue("fuel_orders_level_balance_version") is var required && (required == 0 || required == remote.GetIntValue(RemoteConfigNames.LevelBalanceVersion));

    public bool IsActive { get; }

    /// <summary>There are no fuel orders any more, and what the player had in them is paid out.</summary>
    public bool IsClosed { get; }

    /// <summary>The cellar is open.</summary>
    public bool AreOrdersOpen => IsActive && OrdersGate.IsOpen;

    /// <summary>The player collects pieces of recipes.</summary>
    public bool AreRecipesOpen => IsActive && RecipesGate.IsOpen;

    public FeatureGate OrdersGate => _gates.Of("fuel-orders");
    public FeatureGate RecipesGate => _gates.Of("fuel-recipes");
}
