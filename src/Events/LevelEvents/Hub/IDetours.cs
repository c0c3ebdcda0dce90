using R3;

namespace Events;

/// <summary>The events whose billboards hang on the scaffold beside the road.</summary>
public interface IDetours
{
    DateTime Now { get; }

    /// <summary>The list may have changed.</summary>
    Observable<Unit> Changed { get; }

    IReadOnlyList<Detour> List();
}
