namespace Game;

/// <summary>What the running level earns.</summary>
public interface ILevelIncome
{
    /// <summary>The factor of all boosts that are running.</summary>
    float IncomeMultiplier => 1;

    /// <summary>What the built stations earn in a second.</summary>
    SafeDouble GetIncomePerSecond(InvestorBuildingAutomationType stations = InvestorBuildingAutomationType.All, bool includeManagers = true);
}
