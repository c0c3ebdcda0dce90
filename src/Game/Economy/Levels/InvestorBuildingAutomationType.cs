namespace Game;

/// <summary>Which stations count for a sum of incomes.</summary>
public enum InvestorBuildingAutomationType
{
    All,

    /// <summary>Those whose income needs no tap.</summary>
    Automated,
    NotAutomated,
}
