namespace Features;

/// <summary>Whether there are fuel orders for the player, and how much of them he has met. Decided anew with each level.</summary>
public sealed class OrdersActivator
{
    readonly FeatureGates _gates;

    public OrdersActivator(MRemoteConfig remote, FeatureGates gates)
    {
        _gates = gates;
        // Whoever has had them keeps them.
        if (remote.GetBooleanValue("fuel_orders"))
            PrefsManager.SetInt(OrdersKeys.FuelOrdersV2Activated, 1);
        IsActive = PrefsManager.GetInt(OrdersKeys.FuelOrdersV2Activated) != 0;
    }

    public bool IsActive { get; }

    /// <summary>The cellar is open.</summary>
    public bool AreOrdersOpen => IsActive && OrdersGate.IsOpen;

    /// <summary>The player collects pieces of recipes.</summary>
    public bool AreRecipesOpen => IsActive && RecipesGate.IsOpen;

    public FeatureGate OrdersGate => _gates.Of("fuel-orders");
    public FeatureGate RecipesGate => _gates.Of("fuel-recipes");
}
