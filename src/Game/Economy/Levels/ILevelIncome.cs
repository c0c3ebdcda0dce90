namespace Game;

/// <summary>What the running level earns.</summary>
public interface ILevelIncome
{
    /// <summary>Money a second of the stations that stand.</summary>
    SafeDouble GetIncomePerSecond(InvestorBuildingAutomationType stations = InvestorBuildingAutomationType.All, bool includeManagers = true);
}
