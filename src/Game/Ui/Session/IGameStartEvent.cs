namespace Game;

/// <summary>Something that a feature shows at the start of a level or after a pause. The feature registers it with the level's services.</summary>
public interface IGameStartEvent
{
    /// <summary>Sets the place in the order.</summary>
    GameStartEventType EventType { get; }

    /// <summary>Called when the player is back from a pause. <see cref="TryShow"/> follows as soon as the screen is free.</summary>
    void Prepare() { }

    /// <summary>Shows what there is, and ends when the player has finished with it.</summary>
    Task TryShow(GameStart start, CancellationToken token);
}

/// <summary>How the player got here.</summary>
/// <param name="IsInvokedFromAwake">Whether a level has just begun. Otherwise, the player is back from a pause.</param>
/// <param name="IsAwakenOnce">Whether the player has already been on another level since the game was opened.</param>
public readonly record struct GameStart(bool IsInvokedFromAwake, bool IsAwakenOnce);

/// <summary>
/// The order in which features show something at the start: first what happened while the player was away and what he gets, then news, then offers.
/// <see cref="VisitOpening"/> decides how much of it opens in one visit.
/// </summary>
public enum GameStartEventType
{
    PrizesWhileAway, OfflineIncome, GameEventsClosing,
    CompensationPopup, PurchaseBonus, GameEventsEndingAnnounce, DailyReward, OpenLeftoverChests,
    NewVersionManagersAnnounce, GameEventsStartAnnounce, NewUnlockedManagers, RateUs, SpareKey,
    StarterPack, ChestStarterPack, Lvl2ManagerOffer, ManagerOfferLettyClutch, ManagerBundleOffer, BourbonProgressOffer,
    EndlessOffer, BoxOffer, WorkshopOffer, OfflineBoostOffer, RetentionOffer, TrackQueenOffer, MadameBellaOffer, NoAdsOffer, TicketOffer, BackendOffer,
}
