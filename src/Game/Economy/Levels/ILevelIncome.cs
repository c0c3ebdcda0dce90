namespace Game;

/// <summary>What the running level earns.</summary>
public interface ILevelIncome
{
    /// <summary>By how much boosts multiply it at the moment.</summary>
    float IncomeMultiplier => 1;

    /// <summary>Money a second of the stations that stand.</summary>
    SafeDouble GetIncomePerSecond(InvestorBuildingAutomationType stations = InvestorBuildingAutomationType.All, bool includeManagers = true);
}
