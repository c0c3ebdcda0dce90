namespace Game;

/// <summary>The buttons at the sides of the main screen, from top to bottom. A feature's button gets its place by a line here.</summary>
public enum GameScreenScrollElementType
{
    // On the left: events, and what is on offer for a while.
    Operations,
    LevelEvents,
    BoardGame,
    CardMadness,
    GoldRush,
    Victor,
    Bbq,
    Ufo,
    GeneralLeaderboard,
    StarterPackOffer,
    ChestOffer,
    EndlessOffer,
    BoxOffer,
    ManagerOffer,
    ManagerBundleOffer,
    ManagersProgressOffer,
    BourbonProgressOffer,
    RetentionOffer,
    MadameBellaOffer,
    TrackQueenOffer,
    WorkshopOffer,
    OfflineBoostOffer,
    FuelDeficitOffer,
    NoAdsOffer,
    TicketOffer,
    BackendOffer,

    /// <summary>From here on, they stand on the right: what is there every day.</summary>
    Right,

    /// <summary>Only while there is a letter to read. Nobody looks for a prize behind the fold.</summary>
    Mailbox,
    EventShop,
    IncomeOffer,
    Boosters,
    DailyChallenge,
    Vault,
    Autopark,
    FuelOrders,
    DailyLoginReward,
    Piggy,
    Evidence,
    MiniOrders,
    DailyPass,
}
