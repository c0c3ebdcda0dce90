using R3;

namespace Shared;

/// <summary>
/// The window of a limited offer. <see cref="Refresh"/> brings it up to date at each opening and after each change. It closes when the offer is
/// over, once the player has seen all that he got.
/// </summary>
public abstract class LimitedOfferWindow<TOffer> : Window where TOffer : LimitedOffer
{
    static readonly QueuedEventType Turn = new(Urgency.Offer);

    ClocksService _clocks;
    MIAPRewardProvider _goods;
    ParticleSystem? _confetti;

    public override QueuedEventType Queue => Turn;
    public override bool Temporary => true;

    public TOffer Offer { get; private set; }

    protected PriceTags Prices { get; private set; }

    /// <summary>Shows how much longer the offer lasts.</summary>
    protected Pill Timer { get; set; }

    /// <summary>The key of the timer's text.</summary>
    protected virtual string Closes => "offer_closes";

    /// <summary>Scraps of paper fly when the player has bought something here.</summary>
    protected virtual bool Celebrates => false;

    /// <summary>Something is being shown for which the window has to stay open.</summary>
    protected virtual bool IsBusy => _goods.IsBusy || Offer.IsGiving;

    void Construct(TOffer offer, PriceTags prices, ClocksService clocks, MIAPRewardProvider goods) =>
        (Offer, Prices, _clocks, _goods) = (offer, prices, clocks, goods);

    /// <summary>The player has nothing more to find here.</summary>
    protected virtual bool IsOver => !Offer.IsThere;

    protected virtual void Refresh() { }

    /// <summary>Shows a price, with the seal and the clock that belong to it. While the goods are still on their way, there is nothing left to buy.</summary>
    protected void ShowPrice(PurchaseButton price, Node worth)
    {
        price.Node.ActiveSelf = Timer.Node.ActiveSelf = Offer.IsOnSale;
        worth.ActiveSelf &= Offer.IsOnSale;
    }

    /// <summary>Throws scraps of paper from the lower edge.</summary>
    protected void Celebrate()
    {
        if (_confetti is null)
        {
            _confetti = Ambience.Confetti(1200, playsAtOnce: false);
            Node.Add(new Kit().Effect(_confetti).At(Corner.Bottom));
        }
        _confetti.Play();
    }

    /// <summary>Called every second, for what changes with time alone.</summary>
    protected virtual void OnSecond() { }

    protected override void OnOpened()
    {
        base.OnOpened();
        Offer.OnShown();
        ShowTimeLeft();
        Refresh();
    }

    protected override void SubscribeEvents()
    {
        WhileOpen(Offer.Changed.Subscribe(_ => RefreshSoon().Detach()));
        WhileOpen(_goods.Sold.Where(purchase => Celebrates && purchase.Deal.Seller == Offer.Name).Subscribe(_ => Celebrate()));
        WhileOpen(_clocks.Seconds.Subscribe(_ =>
        {
            ShowTimeLeft();
            OnSecond();
            if (IsOver && !IsBusy)
                CloseByFade();
        }));
    }

    /// <summary>Waits for a frame, so that what the player has just got flies off before the window changes.</summary>
    async Task RefreshSoon()
    {
        await Wait.NextFrame(OpenToken);
        Refresh();
    }

    void ShowTimeLeft() => Timer.Text = Closes.Localized(Offer.Left > TimeSpan.FromDays(1) ? Offer.Left.FormatTimeEV4Max2() : Offer.Left.TotalSeconds.FormatTimeHHMMSS());
}
