namespace Game;

/// <summary>
/// Whether the player can take in something new: no finger is busy, what was earned last has been celebrated, and no commercial hides the game.
/// </summary>
public sealed class Attention(MUI ui, RewardAnimator rewards, IEnumerable<StarsUIAnimator> stars, MAds ads)
{
    /// <summary>Seconds without a tap after which the player is ready. In a window beside the road it takes longer, for there players wait for money.</summary>
    const double Rest = .6, RestAtBusiness = 2.5;

    /// <summary>Seconds after which a player who takes no break at a business is spoken to between two taps. Else he would never hear of anything.</summary>
    const double Patience = 180;

    /// <summary>Seconds for which a road without customers waits for a player who takes no break.</summary>
    const double PatienceOnEmptyRoad = 12;

    /// <summary>He can be spoken to, and looks at the road.</summary>
    public bool IsOnRoad => CanBeInterrupted && !ui.IsRoadLeft;

    /// <summary>The same, and no reward flies to the main screen, which may now be hidden.</summary>
    public bool IsOnQuietRoad => IsOnRoad && !rewards.IsFlying;

    /// <summary>
    /// The same for a scene that keeps customers away until it begins. He may tap on because nobody comes, and so he is interrupted between two taps.
    /// </summary>
    /// <param name="waited">Seconds since the scene could have begun.</param>
    public bool IsOnEmptyRoad(double waited) => IsOnQuietRoad
        || waited > PatienceOnEmptyRoad && Runtime.Current.Pointers.Rest > 0 && !ui.IsRoadLeft && !rewards.IsFlying && !IsCelebrating && !ads.AdsShowing.CurrentValue;

    /// <summary>
    /// His hand is off, or he has tapped on at a business for so long that a pause isn't to be expected. As long as the main screen is hidden, as before an
    /// opening, he can do nothing, however busy his hand is.
    /// </summary>
    public bool CanBeInterrupted => !ads.AdsShowing.CurrentValue && (IsFree || ui.GetWindow<GameScreen>().IsHidden
        || ui.Open<PoolableWindow>() is not null && Runtime.Current.Pointers is { Busy: > Patience, Rest: > 0 } && !IsCelebrating);

    /// <summary>After a commercial, too, he first sees what it has brought him.</summary>
    public bool IsFree => Math.Min(Runtime.Current.Pointers.Rest, ads.Rest) >= (ui.Open<PoolableWindow>() is not null ? RestAtBusiness : Rest) && !IsCelebrating;

    bool IsCelebrating => stars.Any(flights => flights.HasPendingStarFlights)
        || ui.OpenedWindows.OfType<UIBuildingUpgradeWindow>().Any(window => window.IsCelebrating);
}
