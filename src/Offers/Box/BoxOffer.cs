namespace Offers;

/// <summary>Three keys open a box: the first is free, and players who have it may buy the others.</summary>
public sealed class BoxOffer(OfferDesk desk, OfferCalendar calendar) : CalendarOffer<BoxRecord>("box_offer", BoxKeys.Record, desk, calendar)
{
    readonly BoxPrices _prices = desk.Remote.GetRecord<BoxPrices>("box_offer", prices => prices.Normal.IsSound && prices.High.IsSound);

    public override GameStartEventType Order => GameStartEventType.BoxOffer;
    public override bool IsOnSale => !Record.BoxOfferReceived && base.IsOnSale;

    protected override string Title => "jailbreak_title";
    protected override bool IsHalfPaid => Record.MinOfferReceived || Record.MaxOfferReceived;

    public bool HasAllKeys => Enum.GetValues<SkeletonKey>().All(Has);

    public Reward[] InBox => Pack(Contents.Box);
    public override int Gifts => !Has(SkeletonKey.Free) || HasAllKeys ? 1 : 0;
    public override IReadOnlyList<Deal> Deals => Has(SkeletonKey.Free)
        ? [.. from key in new[] { SkeletonKey.Min, SkeletonKey.Max } where !Has(key) select GetDeal(key)]
        : [];

    /// <summary>Players who bought both keys the last time are offered more.</summary>
    BoxContents Contents => Record.EnableHighPrice ? _prices.High : _prices.Normal;

    public bool Has(SkeletonKey key) => key switch
    {
        SkeletonKey.Free => Record.FreeOfferReceived,
        SkeletonKey.Min => Record.MinOfferReceived,
        _ => Record.MaxOfferReceived,
    };

    /// <summary>What comes with a key.</summary>
    public Reward[] GetGoods(SkeletonKey key) => Pack(Contents.Keys[key].Rewards);

    public Deal GetDeal(SkeletonKey key) => Sell(Contents.Keys[key].Product, key.ToString(), GetGoods(key));

    /// <summary>All that a paid key is worth: its own goods, and half of the box.</summary>
    public override IReadOnlyList<Reward> GetGoods(Deal deal) => [.. deal.Rewards, .. InBox.Select(reward => reward.WithAmount((int)reward.GetRawAmount().GetValue() / 2))];

    /// <summary>Gives the free key, and once all keys are there, what is in the box.</summary>
    public override Task TakeGift(params IReadOnlyList<Node> from) =>
        !IsOnSale ? Task.CompletedTask
        : !Has(SkeletonKey.Free) ? Give(GetGoods(SkeletonKey.Free), from, record => record.FreeOfferReceived = true)
        : HasAllKeys ? Give(InBox, from, record => record.BoxOfferReceived = true)
        : Task.CompletedTask;

    protected override BoxRecord Renew(BoxRecord last)
    {
        var next = base.Renew(last);
        next.EnableHighPrice = last is { MinOfferReceived: true, MaxOfferReceived: true };
        return next;
    }

    protected override void OnBought(BoxRecord record, Deal deal)
    {
        if (deal.Bundle == nameof(SkeletonKey.Min))
            record.MinOfferReceived = true;
        else
            record.MaxOfferReceived = true;
    }

    internal override void Settle()
    {
        if (HasAllKeys && !Record.BoxOfferReceived)
            Send(InBox, record => record.BoxOfferReceived = true);
    }
}

public enum SkeletonKey { Free, Max, Min }

public sealed class BoxRecord : CalendarRecord
{
    public bool FreeOfferReceived, MinOfferReceived, MaxOfferReceived, BoxOfferReceived, EnableHighPrice;
}

/// <param name="High">For players who bought both keys the last time.</param>
sealed record BoxPrices(BoxContents Normal, BoxContents High);

sealed record BoxContents(Dictionary<SkeletonKey, KeyContents> Keys, PackedReward[] Box)
{
    public bool IsSound => Enum.GetValues<SkeletonKey>().All(key => Keys.TryGetValue(key, out var contents) && (key == SkeletonKey.Free || StoreProduct.All.ContainsKey(contents.Product)));
}

/// <param name="Product">None for the free one.</param>
sealed record KeyContents(PackedReward[] Rewards, string Product = "");
