using Game;

namespace Balance;

/// <summary>A level upgrade that gets its price at the moment at which it becomes useful.</summary>
/// <param name="Station">The station's place in build order. Upgrades of the whole level have that of the first.</param>
/// <param name="AtLevel">The station's level from which on the upgrade is useful.</param>
/// <param name="Seconds">What it costs, in seconds of the income of that moment, unless it has a price from the start.</param>
sealed record Offer(LevelUpgradeType Type, int Station, int AtLevel, double Seconds, float Value = 0)
{
    /// <summary>What the upgrade costs in gems instead of money. Nobody has to buy such a one to finish a level.</summary>
    public int Gems { get; init; }
    public double? Price { get; set; }
}
