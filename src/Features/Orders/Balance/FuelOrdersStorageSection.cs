namespace Features;

/// <summary>How much the shelf holds.</summary>
public sealed class FuelOrdersStorageSection
{
    public List<FuelOrdersStorageCapacity> Capacities { get; private set; }
    public List<FuelOrdersStorageUpgradeLevel> UpgradeLevels { get; private set; }
    public List<FuelOrdersOverflowPolicy> OverflowPolicies { get; private set; }

    /// <summary>Reagents that a larger shelf doesn't name have as much room as before. 0: there is room for any number.</summary>
    public int GetCapacity(OrderItemType item, int level) =>
        UpgradeLevels.Take(level).Select(shelf => shelf.Capacities).Prepend(Capacities).Select(shelf => shelf.Find(entry => entry.Item == item)).LastOrDefault(entry => entry is not null)
            is { Capacity: > 0 and var capacity } ? capacity : int.MaxValue;

    /// <summary>Null for the largest shelf.</summary>
    public int? GetUpgradePrice(int level) => UpgradeLevels.ElementAtOrDefault(level)?.Price;

    /// <summary>Reagents for the order in the making need no room: a step may take more than the shelf holds.</summary>
    public bool AllowsOverflow(FuelStorageCreditSource source) =>
        source is FuelStorageCreditSource.gem_purchase or FuelStorageCreditSource.investor or FuelStorageCreditSource.tutorial ||
        OverflowPolicies.Find(policy => policy.Source == source)?.Rule == FuelStorageOverflowRule.AllowOverflow;

    public void Check(BalanceReport report)
    {
        for (var level = 1; level <= UpgradeLevels.Count; level++)
            foreach (var item in Reagents.All)
                report.Require(GetCapacity(item, level) >= GetCapacity(item, level - 1), $"Storage: upgrade level {level} has less room for '{item}' than the one before.");
        report.Require(UpgradeLevels.TrueForAll(level => level.Price > 0), "Storage: an upgrade level must cost more than zero gems.");
    }
}

public sealed record FuelOrdersStorageCapacity(OrderItemType Item, int Capacity);

/// <param name="Price">Gems.</param>
public sealed record FuelOrdersStorageUpgradeLevel(int Price, List<FuelOrdersStorageCapacity> Capacities);

public sealed record FuelOrdersOverflowPolicy(FuelStorageCreditSource Source, FuelStorageOverflowRule Rule);

/// <summary>What becomes of reagents for which there is no room.</summary>
public enum FuelStorageOverflowRule { ClampToCapacity, AllowOverflow }
