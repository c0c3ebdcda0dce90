namespace Game;

/// <summary>Holds the balance that the running level plays with.</summary>
public abstract class LevelBalanceService
{
    public abstract ILevelBalanceConfig BalanceConfig { get; }
    public abstract ManagerLevelBalanceConfig ManagerBalance { get; }

    /// <summary>The factor on all prices in the level's money.</summary>
    public abstract SafeDouble GetCoefficient();
}
