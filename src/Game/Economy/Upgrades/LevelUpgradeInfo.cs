namespace Game;

/// <summary>An upgrade as the level's balance describes it.</summary>
/// <param name="Price">In gems, or in money before the level's coefficients.</param>
/// <param name="Value">A factor, an amount or an index, whatever the type needs.</param>
/// <param name="Station">The station, for types that change a single one.</param>
/// <param name="UseAsOffset">A faster station saves seconds instead of being sped up by a factor.</param>
public sealed record LevelUpgradeInfo(
    LevelUpgradeType Type, SafeDouble Price, bool CostsGems = false, float Value = 1, StationId Station = default,
    bool UseAsOffset = false);
