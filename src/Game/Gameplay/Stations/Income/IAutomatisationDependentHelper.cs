namespace Game;

/// <summary>Knows where managers collect the income.</summary>
public interface IAutomatisationDependentHelper
{
    bool IsAutomatisatedByManager(StationId station);
}
