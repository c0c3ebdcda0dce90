namespace Game;

/// <summary>Whether the player can take in something new: no finger is busy, and what was earned last has been celebrated.</summary>
public sealed class Attention(MUI ui, RewardAnimator rewards, IEnumerable<StarsUIAnimator> stars)
{
    /// <summary>Seconds without a tap after which the player is ready. In a window beside the road it takes longer, for there players wait for money.</summary>
    const double Rest = .6, RestAtBusiness = 2.5;

    /// <summary>He is free, and looks at the road.</summary>
    public bool IsOnRoad => IsFree && !ui.IsRoadLeft;

    /// <summary>The same, and no reward flies to the main screen, which may now be hidden.</summary>
    public bool IsOnQuietRoad => IsOnRoad && !rewards.IsFlying;

    public bool IsFree => Runtime.Current.Pointers.Rest >= (ui.Open<PoolableWindow>() is not null ? RestAtBusiness : Rest)
        && !stars.Any(flights => flights.HasPendingStarFlights)
        && !ui.OpenedWindows.OfType<UIBuildingUpgradeWindow>().Any(window => window.IsCelebrating);
}
