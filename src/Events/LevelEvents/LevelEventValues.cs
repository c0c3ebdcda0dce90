using LiveOps;

namespace Events;

/// <summary>What the backend's rules can ask while the player is in the level of an event.</summary>
sealed class LevelEventValues(LevelEvents events, MLevelStats level, ManagerUpgrades upgrades) : IClientValueSource
{
    string Here => events.Here!.ExternalId;

    public IReadOnlyList<CombinedHash<int>> GetStationLevels() =>
        [.. level.Stats.Stations.Where(station => station.Value.UpgradedLevelNumber.Value > 0)
            .Select(station => new CombinedHash<int>(Here, (int)station.Key.Type, station.Value.UpgradedLevelNumber.Value))];

    public IReadOnlyList<CombinedHash<int>> GetStationCounts() => [new(Here, level.Stats.GetUnlockedBuildingAmount())];
    public IReadOnlyList<CombinedHash<int>> GetManagerCurrencyBalances() => [new(Here, upgrades.Currency.CurrencyReactiveProperty.CurrentValue)];
    public IReadOnlyList<CombinedHash<int>> GetManagerCurrencyDeficits() => [new(Here, upgrades.Missing.Least)];
}
