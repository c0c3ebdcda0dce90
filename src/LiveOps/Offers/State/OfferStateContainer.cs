using MessagePack;

namespace LiveOps;

/// <summary>All that is remembered of the player's offers and purchases.</summary>
[MessagePackObject]
public sealed class OfferStateContainer
{
    [Key(0)] public List<OfferState> Offers { get; set => field = value ?? []; } = [];

    /// <summary>Until when an offer doesn't come again, by the hash of its id.</summary>
    [Key(1)] public Dictionary<int, DateTime> OfferCooldowns { get; set => field = value ?? []; } = [];

    [Key(2)] public Dictionary<int, DateTime> OfferGroupCooldowns { get; set => field = value ?? []; } = [];
    [Key(3)] public PurchaseHistory AllTimeBought { get; set => field = value ?? new(); } = new();
    [Key(4)] public Dictionary<int, PurchaseHistory> EventBought { get; set => field = value ?? []; } = [];
    [Key(5)] public Dictionary<FilterType, UserSegmentState> UserSegmentStates { get; set => field = value ?? []; } = [];

    /// <summary>Purchases that the backend has not confirmed yet.</summary>
    [Key(6)] public List<StoreTransactionDto> LiveStoreTransactions { get; set => field = value ?? []; } = [];

    /// <summary>The level with which the next piggy bank goes on when one has run out.</summary>
    [Key(7)] public int PiggyLevel { get; set; }

    /// <summary>The last payments that this save has counted. The backend may know of more: the game may have been killed before it saved them.</summary>
    [Key(8)] public List<string> CountedTransactions { get; set => field = value ?? []; } = [];

    /// <summary>Offers with milestones that are over, but for which a payment may still arrive.</summary>
    [Key(9)] public List<OfferState> EndedOffers { get; set => field = value ?? []; } = [];

    // What has just happened, for the rules of its trigger.
    [IgnoreMember] public BundleState? LastBoughtBundle { get; set; }
    [IgnoreMember] public CostItem? LastBoughtProduct { get; set; }
    [IgnoreMember] public IReadOnlyList<int> LastExpiredOfferIdHashes { get; set; } = [];
}
