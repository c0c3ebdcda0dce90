namespace Game;

/// <summary>Keeps upgrades from being sold while they would change nothing.</summary>
public interface IUpgradeUse
{
    /// <summary>What the player has to do before the upgrade helps; null when it helps already. Empty when somebody does its work: then it isn't even shown.</summary>
    string? WhyNot(LevelUpgrade upgrade);
}
