using R3;

namespace Offers;

/// <summary>
/// Packs that are paid for once and pay on three days: a share at once, and each further one a day after the last was taken. They are on sale
/// once in a player's life. Shares that weren't taken wait for the player for ever.
/// </summary>
public abstract class ThreeDayOffer(string name, string key, OfferDesk desk, FeatureGates gates) : LimitedOffer<ThreeDayRecord>(name, key, desk)
{
    static readonly TimeSpan Wait = TimeSpan.FromDays(1);

    /// <summary>The packs, the smallest first.</summary>
    public IReadOnlyList<(RetentionOfferType Type, ThreeDayPack Pack)> Packs => [.. Record.Packs.OrderByDescending(pack => pack.Key).Select(pack => (pack.Key, pack.Value))];

    /// <summary>The pack that the player looked at last. At the start, it is the middle one.</summary>
    internal RetentionOfferType LastSeen { get; set; } = RetentionOfferType.Mid;

    /// <summary>A server that switches the offer off also ends its sale. Days that were paid for still come.</summary>
    public override TimeSpan Left => IsUsed ? base.Left : TimeSpan.Zero;

    public override bool IsDue => !HasBegun && IsUsed && Gate.IsOpen;
    public override Observable<Unit> Moment => Gate.Opened;
    public override bool IsOnSale => base.IsOnSale && Record.Packs.Values.Any(pack => pack.Taken == 0);
    public override bool ReturnsLater => IsSeen || Gifts > 0;
    public override bool IsThere => IsOnSale || Record.Packs.Values.Any(pack => pack.IsOwing);
    public override TimeSpan Countdown => IsOnSale ? Left : Record.Packs.Values.Where(pack => pack.IsOwing).Select(UntilNext).DefaultIfEmpty().Min();
    public override int Gifts => Record.Packs.Values.Count(pack => StateOf(pack) == RetentionOfferState.WaitingForClaim);
    public override IReadOnlyList<Deal> Deals => [.. Packs.Where(pack => pack.Pack.Taken == 0).Select(pack => DealOf(pack.Type))];

    protected override TimeSpan Length => TimeSpan.FromDays(3);

    public RetentionOfferState StateOf(ThreeDayPack pack) =>
        pack.IsOwing ? UntilNext(pack) > TimeSpan.Zero ? RetentionOfferState.WaitingForTimer : RetentionOfferState.WaitingForClaim
        : pack.Taken > 0 ? RetentionOfferState.Taken
        : Left > TimeSpan.Zero ? RetentionOfferState.WaitingForPurchase : RetentionOfferState.Expired;

    /// <summary>Until the next share; nothing when it can be taken.</summary>
    public TimeSpan UntilNext(ThreeDayPack pack) => Desk.Clock.GetLeft(pack.TakenAt, Wait);

    /// <summary>The day of the pack, from 0, whose share is today's: that of the next share, unless it comes after midnight.</summary>
    public int TodayOf(ThreeDayPack pack) =>
        pack.Taken - (StateOf(pack) == RetentionOfferState.WaitingForTimer && UntilNext(pack) >= Desk.Clock.UntilMidnight ? 1 : 0);

    public Deal DealOf(RetentionOfferType type) => Sell(Record.Packs[type].Product, $"{type}", Record.Packs[type].Days[0]) with { Reported = $"{type}".ToLowerInvariant() };

    public override IReadOnlyList<Reward> GetGoods(Deal deal) => [.. Record.Packs[Enum.Parse<RetentionOfferType>(deal.Bundle)].Days.SelectMany(share => share)];

    public override Task TakeGift(params IReadOnlyList<Node> from) =>
        Record.Packs.Values.FirstOrDefault(pack => StateOf(pack) == RetentionOfferState.WaitingForClaim) is { } ready ? Claim(ready, from) : Task.CompletedTask;

    /// <param name="from">Where the share flies from, in the order of its rewards.</param>
    public Task Claim(ThreeDayPack pack, IReadOnlyList<Node> from) =>
        StateOf(pack) == RetentionOfferState.WaitingForClaim ? Give(pack.Days[pack.Taken], from, _ => Take(pack)) : Task.CompletedTask;

    protected override ThreeDayRecord Renew(ThreeDayRecord last) => new()
    {
        Packs = Desk.Remote.GetRecord<Dictionary<RetentionOfferType, ThreeDayContents>>(Name,
            packs => packs.Count > 0 && packs.Values.All(pack => pack.Days is [not [], not [], not []] && StoreProduct.All.ContainsKey(pack.Product))).ToDictionary(
            pack => pack.Key, pack => new ThreeDayPack { Product = pack.Value.Product, Days = [.. pack.Value.Days.Select(Pack)] }),
    };

    protected override void OnBought(ThreeDayRecord record, Deal deal) => Take(record.Packs[Enum.Parse<RetentionOfferType>(deal.Bundle)]);

    /// <summary>For tools: every share that the player still gets can be taken at once.</summary>
    internal void Hurry() => Note(record =>
    {
        foreach (var pack in record.Packs.Values)
            pack.TakenAt -= Wait.Ticks;
    });

    FeatureGate Gate => gates.Of(Name.Replace('_', '-'));

    bool IsUsed => Desk.Remote.GetBooleanValue($"use_{Name}");

    void Take(ThreeDayPack pack) => (pack.Taken, pack.TakenAt) = (pack.Taken + 1, Desk.Clock.Now.Ticks);
}
