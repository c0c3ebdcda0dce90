namespace Game;

/// <summary>Holds the balance of an event's level. Neither managers nor the campaign's progress make anything dearer there.</summary>
public sealed class LevelEventLevelBalanceService(LevelEventBalances balances) : LevelBalanceService
{
    public override LevelEventBalanceConfig BalanceConfig => balances.Config;
    public override ManagerLevelBalanceConfig ManagerBalance { get; } = ManagerLevelBalanceConfig.Asking(balances.Config.AutomatisationConfig);
    public override SafeDouble GetCoefficient() => SafeDouble.One;
}
