using R3;

namespace Offers;

/// <summary>Sells tickets when the player has used his last one, once in his life, if a server has switched it on.</summary>
public sealed class TicketOffer(OfferDesk desk, GameStats stats, MUI ui, Linker level) : LimitedOffer<TicketRecord>("ticket_offer", TicketKeys.Record, desk)
{
    readonly PricedGoods _roll = desk.Remote.GetRecord<PricedGoods>("ticket_offer");

    public override GameStartEventType Order => GameStartEventType.TicketOffer;

    /// <summary>The last ticket begins this offer; it never waits for a turn among the others.</summary>
    public override bool IsDue => false;

    public override bool WantsAttention => false;
    public override bool IsOnSale => base.IsOnSale && !Record.IsSold;
    public override IReadOnlyList<Deal> Deals => [Deal];

    public Deal Deal => Sell(_roll.Product, "", Pack(_roll.Rewards));

    protected override string Title => "ticket_offer_title";
    protected override TimeSpan Length => TimeSpan.FromDays(1);

    public void OnAwake()
    {
        var tickets = stats.Get(RewardId.CurrencyAdTicket);
        level.Own(tickets.Spent
            .Where(_ => !HasBegun && !tickets.HasBalance && Desk.Store.IsInitialized && Desk.Remote.GetBooleanValue("ads_tickets_trigger_offers"))
            .Subscribe(_ => Show().Detach()));
    }

    protected override void OnBought(TicketRecord record, Deal deal) => record.IsSold = true;

    /// <summary>The player first gets what he has paid the ticket for.</summary>
    async Task Show()
    {
        Begin();
        await Wait.Seconds(2, level.Token);
        ui.ShowWindowByFade<TicketOfferScreen>(WindowOpenSource.AutoTrigger);
    }
}

public sealed class TicketRecord : OfferRecord
{
    public bool IsSold;
}
