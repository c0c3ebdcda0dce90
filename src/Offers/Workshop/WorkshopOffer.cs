namespace Offers;

/// <summary>
/// Cards and hammers for the workshop. The player buys one of four packs; then the same pack is there for another day, with more in it.
/// </summary>
public sealed class WorkshopOffer(OfferDesk desk, OfferCalendar calendar) : CalendarOffer<WorkshopRecord>("workshop_offer", WorkshopKeys.Record, desk, calendar)
{
    const string Again = "Upsale";

    static readonly TimeSpan SecondChance = TimeSpan.FromDays(1);

    readonly PricedGoods[] _packs = desk.Remote.GetRecord<PricedGoods[]>("workshop_offer", packs => packs.Length == Enum.GetValues<WorkshopPack>().Length);

    public override GameStartEventType Order => GameStartEventType.WorkshopOffer;
    public override bool IsDue => !Desk.Collection.IsCars && base.IsDue;
    public override bool IsOnSale => base.IsOnSale && !Record.UpSaleOfferTaken;

    /// <summary>The pack that the player has bought, and may buy once more with more in it.</summary>
    public WorkshopPack? Bought => Record.OfferTaken ? Record.ReceivedType : null;

    public override IReadOnlyList<Deal> Deals => Bought is { } again ? [GetDeal(again)] : [.. Enum.GetValues<WorkshopPack>().Select(GetDeal)];

    public Deal GetDeal(WorkshopPack pack)
    {
        var (product, goods) = _packs[(int)pack];
        return Bought is null
            ? Sell(product, $"{pack}", Pack(goods)) with { Reported = $"{pack}_base".ToLowerInvariant() }
            : Sell(product, pack + Again, Pack(goods.Select(AddQuarter))) with { Reported = $"{pack}_{Again}".ToLowerInvariant() };
    }

    protected override string Title => "garage_sale_title";

    protected override void OnBought(WorkshopRecord record, Deal deal)
    {
        // Only the fuller pack ends the offer. A second usual one, paid for at the same moment, doesn't.
        record.UpSaleOfferTaken |= deal.Bundle.EndsWith(Again, StringComparison.Ordinal);
        if (record.OfferTaken)
            return;
        (record.OfferTaken, record.ReceivedType) = (true, Enum.Parse<WorkshopPack>(deal.Bundle));
        // From the purchase on, the offer stays for a whole day, whatever the calendar says.
        record.Seconds = (Desk.Clock.Now.Ticks - record.Begun) / TimeSpan.TicksPerSecond + SecondChance.TotalSeconds;
    }

    static PackedReward AddQuarter(PackedReward reward) => reward with { Amount = (reward.Amount * 5 + 3) / 4 };
}

public enum WorkshopPack { Min, Mid, Max, All }

public sealed class WorkshopRecord : CalendarRecord
{
    public bool OfferTaken, UpSaleOfferTaken;
    public WorkshopPack ReceivedType;
}
