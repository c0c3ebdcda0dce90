namespace Game;

/// <summary>Holds the balance of an event's level, where neither managers nor the campaign's progress make anything dearer.</summary>
public sealed class LevelEventLevelBalanceService(LevelEventBalances balances) : LevelBalanceService
{
    public override LevelEventBalanceConfig BalanceConfig => balances.Config;
    public override ManagerLevelBalanceConfig ManagerBalance { get; } = ManagerLevelBalanceConfig.Asking(balances.Config.AutomatisationConfig);
    public override SafeDouble GetCoefficient() => SafeDouble.One;
}
