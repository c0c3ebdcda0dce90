using Engine;

namespace Game;

/// <summary>Whether the player can take in something new: his hand is off, and what he has just earned has been celebrated.</summary>
public sealed class Attention(MUI ui, IEnumerable<StarsUIAnimator> stars)
{
    /// <summary>Seconds that a finger rests when it doesn't just tap on. In the window of a business, it also waits for the next customer's money.</summary>
    const double Rest = .6, RestAtBusiness = 2.5;

    /// <summary>Ends at once if he has nothing else on his mind.</summary>
    public Task IsFree(CancellationToken token) => IsFree() ? Task.CompletedTask : Wait.Until(IsFree, token);

    bool IsFree() => Runtime.Current.Pointers.Rest >= (ui.Open<UIBuildingWindow>() is not null ? RestAtBusiness : Rest)
        && !stars.Any(flights => flights.HasPendingStarFlights)
        && !ui.OpenedWindows.OfType<UIBuildingUpgradeWindow>().Any(window => window.IsCelebrating);
}
