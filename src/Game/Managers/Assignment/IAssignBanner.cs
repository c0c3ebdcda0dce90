using R3;

namespace Game;

/// <summary>What a feature has to offer for a station, in the window of its managers. The feature registers it with the level's services.</summary>
public interface IAssignBanner
{
    /// <summary>The width of each banner.</summary>
    const float Width = 1220;

    /// <summary>The station has other managers through it, or better ones.</summary>
    Observable<Unit> Changed { get; }

    /// <summary>Called once, with the window.</summary>
    Node Build(Kit kit);

    /// <summary>The player looks at this station. Where there is nothing to offer, the banner hides itself.</summary>
    void Show(StationId station);
}
