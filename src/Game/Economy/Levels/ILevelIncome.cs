namespace Game;

/// <summary>What the running level earns.</summary>
public interface ILevelIncome
{
    /// <summary>The factor of all boosts that are running.</summary>
    float IncomeMultiplier => 1;

    /// <summary>What the first station will earn in a second, as soon as it has its first worker.</summary>
    SafeDouble FirstIncomePerSecond { get; }

    /// <summary>What the built stations earn in a second.</summary>
    SafeDouble GetIncomePerSecond(InvestorBuildingAutomationType stations = InvestorBuildingAutomationType.All, bool includeManagers = true);
}
