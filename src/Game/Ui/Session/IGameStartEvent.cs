namespace Game;

/// <summary>Something that a feature shows when the player begins to play or comes back. Registered with the level's services.</summary>
public interface IGameStartEvent
{
    /// <summary>Sets the place in the order.</summary>
    GameStartEventType EventType { get; }

    /// <summary>Whether a window is sure to open.</summary>
    bool IsSure(GameStart start) => false;

    /// <summary>If the day's first visit has no room for it, it may open in a later one.</summary>
    bool CanComeLater => false;

    /// <summary>The player is back from a pause: <see cref="TryShow"/> follows as soon as the screen is free.</summary>
    void Prepare() { }

    /// <summary>Shows what there is to show, and ends when the player is done with it.</summary>
    Task TryShow(GameStart start, CancellationToken token);
}

/// <summary>How the player got here.</summary>
/// <param name="IsInvokedFromAwake">Whether a level has just begun. Otherwise, the player is back from a pause.</param>
/// <param name="IsAwakenOnce">After another level, without having left the game.</param>
public readonly record struct GameStart(bool IsInvokedFromAwake, bool IsAwakenOnce);

/// <summary>
/// The order in which features show something at the start: first what happened while the player was away and what he gets, then news, then offers.
/// <see cref="VisitOpening"/> decides how much of it opens in one visit.
/// </summary>
public enum GameStartEventType
{
    PrizesWhileAway, OfflineIncome, GameEventsClosing, DailyReward,
    CompensationPopup, PurchaseBonus, GameEventsEndingAnnounce, OpenLeftoverChests,
    NewVersionManagersAnnounce, GameEventsStartAnnounce, NewUnlockedManagers, SpareKey,
    StarterPack, ChestStarterPack, Lvl2ManagerOffer, ManagerOfferLettyClutch, ManagerBundleOffer, BourbonProgressOffer,
    EndlessOffer, BoxOffer, WorkshopOffer, OfflineBoostOffer, RetentionOffer, TrackQueenOffer, MadameBellaOffer, NoAdsOffer, TicketOffer, BackendOffer, SeenOffer,
}
