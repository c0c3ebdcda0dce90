using R3;

namespace Game;

/// <summary>Knows where managers collect the income.</summary>
public interface IAutomatisationDependentHelper
{
    /// <summary>Fires when a manager may have become good enough.</summary>
    Observable<Unit> Changed { get; }

    bool IsAutomatisatedByManager(StationId station);
}
