using static Game.GameScreenScrollElementType;

namespace Game;

/// <summary>What belongs to a column at the side of the main screen.</summary>
/// <param name="RolledAmount">Buttons that are always seen.</param>
/// <param name="Priorities">From top to bottom.</param>
sealed record GameScreenScrollData(bool IsLeft, int RolledAmount, IReadOnlyList<GameScreenScrollElementType> Priorities)
{
    /// <summary>Events, and what is on offer for a while.</summary>
    public static readonly GameScreenScrollData Left = new(true, 4,
    [
        TimedOperation, BoardGame, CardMadness, GoldRush, GameScreenScrollElementType.Victor, Bbq, Burning, SpaceInvaders, LevelEventBattlePass, GeneralLeaderboard,
        PurchaseGift, SecondPurchaseBonus, StarterPackOffer, ChestOffer, Offer, EndlessOffer, MilestoneOffer, BoxOffer, UltimateOffer,
        UltimateOfferTickets, ManagerOffer, ManagerBundleOffer, ManagersProgressOffer, BourbonProgressOffer, RetentionOffer, MadameBellaOffer,
        TrackQueenOffer, WorkshopOffer, OfflineBoostOffer, FuelDeficitOffer, BackendOffer, DummyLiveOps, GemRushChallenge,
    ]);

    /// <summary>What is there every day.</summary>
    public static readonly GameScreenScrollData Right = new(false, 4,
    [
        Boosters, DailyChallenge, DailyLoginReward, Piggy, Evidence, EvidenceMap, MiniOrders, LuckySpin, Mailbox, AdTicketRegularOffer,
        AdTicketVipOffer, NoAdsOffer,
    ]);

    /// <summary>What no column names belongs to the left one.</summary>
    public bool Owns(GameScreenScrollElementType type) => IsLeft != Right.Priorities.Contains(type);

    /// <summary>Counted from 0; unknown types come last.</summary>
    public int PlaceOf(GameScreenScrollElementType type) => Priorities.ToList().IndexOf(type) is var place and >= 0 ? place : int.MaxValue;
}
