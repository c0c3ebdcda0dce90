namespace Game;

/// <summary>Knows when an upgrade would change nothing. Then it isn't sold.</summary>
public interface IUpgradeUse
{
    /// <summary>What has to come first. Null when the upgrade helps, empty when somebody does its work already: then it isn't even shown.</summary>
    string? WhyNot(LevelUpgrade upgrade);
}
