namespace Game;

/// <summary>Makes all upgrades that cost money dearer or cheaper.</summary>
public interface IUpgradePriceFactor
{
    double Factor { get; }
}
