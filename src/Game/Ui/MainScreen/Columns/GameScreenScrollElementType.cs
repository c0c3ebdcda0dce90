namespace Game;

/// <summary>All that can have a button at the side of the main screen.</summary>
public enum GameScreenScrollElementType
{
    None = 0, GemRushChallenge = 1, Victor = 2, CardMadness = 3, UltimateOffer = 4, DailyLoginReward = 6, Evidence = 7, Piggy = 8,
    GoldRush = 9, Bbq = 10, Burning = 11, EndlessOffer = 12, ManagerOffer = 13, SpaceInvaders = 14, BoxOffer = 15, TimedOperation = 16,
    StarterPackOffer = 17, BourbonProgressOffer = 18, ManagersProgressOffer = 19, MadameBellaOffer = 20, TrackQueenOffer = 21,
    WorkshopOffer = 22, OfflineBoostOffer = 23, GeneralLeaderboard = 24, LevelEventBattlePass = 26, Boosters = 27, NoAdsOffer = 28,
    RetentionOffer = 29, EvidenceMap = 30, DummyLiveOps = 31, BackendOffer = 32, AdTicketRegularOffer = 33, AdTicketVipOffer = 34,
    UltimateOfferTickets = 35, ChestOffer = 36, Mailbox = 37, LuckySpin = 38, Offer = 39, PurchaseGift = 40, ManagerBundleOffer = 42,
    MilestoneOffer = 43, MiniOrders = 44, DailyChallenge = 45, FuelDeficitOffer = 46, BoardGame = 47, SecondPurchaseBonus = 48,
}
