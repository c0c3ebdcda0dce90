using MessagePack;

namespace LiveOps;

/// <summary>The whole balance, item by item.</summary>
[MessagePackObject]
public sealed class ClientBalanceRaw
{
    /// <summary>Names the layout of the items; raised when one of them changes.</summary>
    public static readonly Version NetworkVersion = new(1, 0, 9, 10);

    static readonly OrderedDictionary<string, Action<ClientBalanceRaw, byte[]>> Loaders = new()
    {
        [nameof(VersionDetail)] = (balance, data) => balance.VersionDetail = BalanceSerializer.Deserialize<AppVersionDetail?>(data),
        [nameof(CommonBalance)] = (balance, data) => balance.CommonBalance = BalanceSerializer.Deserialize<CommonBalance?>(data),
        [nameof(Mailbox)] = (balance, data) => balance.Mailbox = BalanceSerializer.Deserialize<MailboxSettings?>(data),
        [nameof(AdSegmentation)] = (balance, data) => balance.AdSegmentation = BalanceSerializer.Deserialize<AdSegmentationSettings?>(data),
        [nameof(UserSegmentation)] = (balance, data) =>
            balance.UserSegmentation = BalanceSerializer.Deserialize<UserSegmentationSettings?>(data),
        [nameof(Reward)] = (balance, data) => balance.Reward = BalanceSerializer.Deserialize<RewardSettings?>(data),
        [nameof(Filter)] = (balance, data) => balance.Filter = BalanceSerializer.Deserialize<FilterSettings?>(data),
        [nameof(EventOffer)] = (balance, data) => balance.EventOffer = BalanceSerializer.Deserialize<OfferSettings?>(data),
        [nameof(ManagerOffer)] = (balance, data) => balance.ManagerOffer = BalanceSerializer.Deserialize<OfferSettings?>(data),
        [nameof(PiggyOffer)] = (balance, data) => balance.PiggyOffer = BalanceSerializer.Deserialize<OfferSettings?>(data),
        [nameof(BbqOffer)] = (balance, data) => balance.BbqOffer = BalanceSerializer.Deserialize<OfferSettings?>(data),
        [nameof(BurningFestOffer)] = (balance, data) => balance.BurningFestOffer = BalanceSerializer.Deserialize<OfferSettings?>(data),
        [nameof(MilestoneOffer)] = (balance, data) => balance.MilestoneOffer = BalanceSerializer.Deserialize<OfferSettings?>(data),
        [nameof(GemPassOffer)] = (balance, data) => balance.GemPassOffer = BalanceSerializer.Deserialize<OfferSettings?>(data),
        [nameof(BigBossOffer)] = (balance, data) => balance.BigBossOffer = BalanceSerializer.Deserialize<OfferSettings?>(data),
        [nameof(GoldRushOffer)] = (balance, data) => balance.GoldRushOffer = BalanceSerializer.Deserialize<OfferSettings?>(data),
        [nameof(BoardgameOffer)] = (balance, data) => balance.BoardgameOffer = BalanceSerializer.Deserialize<OfferSettings?>(data),
        [nameof(BourbonOffer)] = (balance, data) => balance.BourbonOffer = BalanceSerializer.Deserialize<OfferSettings?>(data),
        [nameof(ChainOffer)] = (balance, data) => balance.ChainOffer = BalanceSerializer.Deserialize<OfferSettings?>(data),
        [nameof(UnifiedBalance)] = (balance, data) => balance.UnifiedBalance = BalanceSerializer.Deserialize<UnifiedBalance?>(data),
    };

    /// <summary>In the order in which they are loaded.</summary>
    public static IReadOnlyList<string> ItemNames => Loaders.Keys;

    [Key(0)] public AppVersionDetail? VersionDetail { get; set; }
    [Key(1)] public CommonBalance? CommonBalance { get; set; }
    [Key(2)] public MailboxSettings? Mailbox { get; set; }
    [Key(4)] public AdSegmentationSettings? AdSegmentation { get; set; }
    [Key(6)] public RewardSettings? Reward { get; set; }
    [Key(7)] public FilterSettings? Filter { get; set; }
    [Key(8)] public OfferSettings? ManagerOffer { get; set; }
    [Key(9)] public OfferSettings? EventOffer { get; set; }
    [Key(10)] public UserSegmentationSettings? UserSegmentation { get; set; }
    [Key(11)] public OfferSettings? PiggyOffer { get; set; }
    [Key(12)] public OfferSettings? BbqOffer { get; set; }
    [Key(13)] public OfferSettings? BurningFestOffer { get; set; }
    [Key(14)] public OfferSettings? MilestoneOffer { get; set; }
    [Key(15)] public OfferSettings? GemPassOffer { get; set; }
    [Key(16)] public UnifiedBalance? UnifiedBalance { get; set; }
    [Key(17)] public OfferSettings? BigBossOffer { get; set; }
    [Key(18)] public OfferSettings? GoldRushOffer { get; set; }
    [Key(19)] public OfferSettings? BoardgameOffer { get; set; }
    [Key(20)] public OfferSettings? BourbonOffer { get; set; }
    [Key(55)] public OfferSettings? ChainOffer { get; set; }

    /// <summary>Takes one item out of its bytes.</summary>
    public void Load(string itemName, byte[] data)
    {
        if (!Loaders.TryGetValue(itemName, out var load))
            throw new NotSupportedException($"itemName is not configured: {itemName}");
        try
        {
            load(this, data);
        }
        catch (MessagePackSerializationException error)
        {
            throw new InvalidDataException($"Failed to deserialize item {itemName}: {error.Message}", error);
        }
    }

    public IEnumerable<OfferSettings> GetOfferSettings() => new[]
    {
        EventOffer, ManagerOffer, PiggyOffer, BbqOffer, BurningFestOffer, MilestoneOffer,
        GemPassOffer, BigBossOffer, GoldRushOffer, BoardgameOffer, BourbonOffer, ChainOffer,
    }.OfType<OfferSettings>();
}

/// <summary>The events and their rivals, which come together.</summary>
[MessagePackObject]
public sealed record UnifiedBalance
{
    [Key(1)] public EventSettingsContainer? Event { get; init; }
    [Key(2)] public EventBotSettingsContainer? EventBot { get; init; }
}

/// <summary>How much the mailbox keeps, and how long.</summary>
[MessagePackObject]
public sealed record MailboxSettings
{
    [Key(0)] public byte MaxStoredItems { get; init; }
    [Key(1)] public TimeSpan MaxStoredTime { get; init; }
}

/// <summary>A place in the balance that is kept for settings yet to come.</summary>
[MessagePackObject]
public sealed record EmptySettings;
