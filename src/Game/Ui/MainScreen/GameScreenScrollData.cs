using static Game.GameScreenScrollElementType;

namespace Game;

/// <summary>What belongs to a column at the side of the main screen.</summary>
/// <param name="Priorities">From top to bottom. What is named in neither column stands at the end of the left one.</param>
sealed record GameScreenScrollData(IReadOnlyList<GameScreenScrollElementType> Priorities)
{
    /// <summary>Events, and what is on offer for a while.</summary>
    public static readonly GameScreenScrollData Left = new(
    [
        TimedOperation, BoardGame, CardMadness, GoldRush, Victor, Bbq, Burning, SpaceInvaders, LevelEventBattlePass, GeneralLeaderboard,
        PurchaseGift, SecondPurchaseBonus, StarterPackOffer, ChestOffer, Offer, EndlessOffer, MilestoneOffer, BoxOffer, UltimateOffer,
        UltimateOfferTickets, ManagerOffer, ManagerBundleOffer, ManagersProgressOffer, BourbonProgressOffer, RetentionOffer, MadameBellaOffer,
        TrackQueenOffer, WorkshopOffer, OfflineBoostOffer, FuelDeficitOffer, BackendOffer, DummyLiveOps, GemRushChallenge,
    ]);

    /// <summary>What is there every day.</summary>
    public static readonly GameScreenScrollData Right = new(
    [
        Boosters, DailyChallenge, DailyLoginReward, Piggy, Evidence, EvidenceMap, MiniOrders, LuckySpin, Mailbox, AdTicketRegularOffer,
        AdTicketVipOffer, NoAdsOffer,
    ]);

    public bool Contains(GameScreenScrollElementType type) => Priorities.Contains(type);

    /// <summary>Counted from 0; unknown types come last.</summary>
    public int PlaceOf(GameScreenScrollElementType type) => Priorities.ToList().IndexOf(type) is var place and >= 0 ? place : int.MaxValue;
}
