namespace Game;

/// <summary>Makes upgrades that cost money dearer or cheaper.</summary>
public interface IUpgradePriceFactor
{
    double Of(LevelUpgrade upgrade);
}
