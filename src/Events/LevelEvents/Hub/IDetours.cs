using R3;

namespace Events;

/// <summary>What hangs on the scaffold beside the road.</summary>
public interface IDetours
{
    DateTime Now { get; }

    /// <summary>The list may be another one.</summary>
    Observable<Unit> Changed { get; }

    IReadOnlyList<Detour> List();
}
