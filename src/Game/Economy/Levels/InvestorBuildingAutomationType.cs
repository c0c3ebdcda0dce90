namespace Game;

/// <summary>Which stations count for a sum of incomes.</summary>
public enum InvestorBuildingAutomationType
{
    All,

    /// <summary>Stations whose income needs no tap.</summary>
    Automated,
    NotAutomated,
}
