using Engine;

namespace Game;

/// <summary>Whether the player can take in something new: his hand is off, and what he has just earned has been celebrated.</summary>
public sealed class Attention(MUI ui, IEnumerable<StarsUIAnimator> stars)
{
    /// <summary>Seconds that a finger rests when it doesn't just tap on.</summary>
    const double Rest = .6;

    /// <summary>Ends at once if he has nothing else on his mind.</summary>
    public Task IsFree(CancellationToken token) => IsFree() ? Task.CompletedTask : Wait.Until(IsFree, token);

    bool IsFree() => Runtime.Current.Pointers.Rest >= Rest && !stars.Any(flights => flights.HasPendingStarFlights)
        && !ui.OpenedWindows.OfType<UIBuildingUpgradeWindow>().Any(window => window.IsCelebrating);
}
