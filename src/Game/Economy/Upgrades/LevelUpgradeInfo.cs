namespace Game;

/// <summary>An upgrade as the level's balance describes it.</summary>
/// <param name="Price">The price in gems, or in money before the level's factors.</param>
/// <param name="Value">A factor, an amount or an index, depending on the type.</param>
/// <param name="Station">The station, for types that change a single one.</param>
/// <param name="UseAsOffset">Whether an upgrade for more speed saves seconds instead of multiplying the speed.</param>
public sealed record LevelUpgradeInfo(
    LevelUpgradeType Type, SafeDouble Price, bool CostsGems = false, float Value = 1, StationId Station = default,
    bool UseAsOffset = false);
