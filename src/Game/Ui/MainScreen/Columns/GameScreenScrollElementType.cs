namespace Game;

/// <summary>The buttons at the sides of the main screen, from top to bottom. A feature's button gets its place by a line here.</summary>
public enum GameScreenScrollElementType
{
    // On the left: events and limited offers.
    Operations,
    LevelEvents,
    BoardGame,
    CardMadness,
    GoldRush,
    Victor,
    Bbq,
    BurningFest,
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

    /// <summary>Everything from here on stands on the right: features for every day.</summary>
    Right,

    /// <summary>Only there while the player has unread letters. It is the first, because nobody looks for a prize further down.</summary>
    Mailbox,
    EventShop,
    IncomeOffer,
    Boosters,
    DailyChallenge,
    Vault,
    Autopark,
    FuelOrders,
    FuelInvestor,
    DailyLoginReward,
    Piggy,
    Evidence,
    MiniOrders,
    DailyPass,
}
