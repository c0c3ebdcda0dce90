namespace Features;

/// <summary>How much the shelf holds.</summary>
public sealed class FuelOrdersStorageSection
{
    public List<FuelOrdersStorageCapacity> Capacities { get; private set; }
    public List<FuelOrdersStorageUpgradeLevel> UpgradeLevels { get; private set; }
    public List<FuelOrdersOverflowPolicy> OverflowPolicies { get; private set; }

    /// <summary>0 for something that isn't limited.</summary>
    public int GetCapacity(OrderItemType item, int level) => CapacitiesOf(Math.Min(level, UpgradeLevels.Count)).Find(entry => entry.Item == item)?.Capacity ?? 0;

    /// <summary>None for the largest shelf.</summary>
    public int? GetUpgradePrice(int level) => UpgradeLevels.ElementAtOrDefault(level)?.Price;

    public bool AllowsOverflow(FuelStorageCreditSource source) =>
        OverflowPolicies.Find(policy => policy.Source == source)?.Rule == FuelStorageOverflowRule.AllowOverflow;

    public void Check(BalanceReport report)
    {
        for (var level = 0; level <= UpgradeLevels.Count; level++)
        {
            report.RequireUnique(CapacitiesOf(level).Select(entry => entry.Item), $"Storage: level {level}");
            foreach (var item in Reagents.All)
                report.Require(GetCapacity(item, level) > (level == 0 ? 0 : GetCapacity(item, level - 1)),
                    $"Storage: upgrade level {level} has no more room for '{item}' than the one before.");
        }
        report.Require(UpgradeLevels.All(level => level.Price > 0), "Storage: an upgrade level must cost more than zero gems.");
        report.RequireUnique(OverflowPolicies.Select(policy => policy.Source), "Storage");
    }

    List<FuelOrdersStorageCapacity> CapacitiesOf(int level) => level == 0 ? Capacities : UpgradeLevels[level - 1].Capacities;
}

public sealed record FuelOrdersStorageCapacity(OrderItemType Item, int Capacity);

/// <param name="Price">Gems.</param>
public sealed record FuelOrdersStorageUpgradeLevel(int Price, List<FuelOrdersStorageCapacity> Capacities);

public sealed record FuelOrdersOverflowPolicy(FuelStorageCreditSource Source, FuelStorageOverflowRule Rule);

/// <summary>What becomes of reagents for which there is no room.</summary>
public enum FuelStorageOverflowRule { ClampToCapacity, AllowOverflow }
