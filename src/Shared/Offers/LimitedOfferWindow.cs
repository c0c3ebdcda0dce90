using R3;

namespace Shared;

/// <summary>
/// The window of a limited offer. It shows what the offer is like now: <see cref="Refresh"/> puts everything in place at each opening and
/// after each change. It closes when the offer is over, once the player has seen all that he got.
/// </summary>
public abstract class LimitedOfferWindow<TOffer> : Window where TOffer : LimitedOffer
{
    static readonly QueuedEventType Turn = new(Urgency.Offer);

    ClocksService _clocks;
    MIAPRewardProvider _goods;

    public override QueuedEventType Queue => Turn;
    public override bool Temporary => true;

    public TOffer Offer { get; private set; }

    protected PriceTags Prices { get; private set; }

    /// <summary>Says how long the offer is still there.</summary>
    protected Pill Timer { get; set; }

    /// <summary>The key of what it says.</summary>
    protected virtual string Closes => "offer_closes";

    /// <summary>Something is being shown that shouldn't lose its window.</summary>
    protected virtual bool IsBusy => _goods.IsBusy || Offer.IsGiving;

    void Construct(TOffer offer, PriceTags prices, ClocksService clocks, MIAPRewardProvider goods) =>
        (Offer, Prices, _clocks, _goods) = (offer, prices, clocks, goods);

    protected virtual void Refresh() { }

    /// <summary>For what changes with time alone.</summary>
    protected virtual void OnSecond() { }

    protected override void OnOpened()
    {
        base.OnOpened();
        ShowTimeLeft();
        Refresh();
    }

    protected override void SubscribeEvents()
    {
        WhileOpen(Offer.Changed.Subscribe(_ => RefreshSoon().Detach()));
        WhileOpen(_clocks.Seconds.Subscribe(_ =>
        {
            ShowTimeLeft();
            OnSecond();
            if (!Offer.IsThere && !IsBusy)
                CloseByFade();
        }));
    }

    /// <summary>What the player has just got first leaves its place.</summary>
    async Task RefreshSoon()
    {
        await Wait.NextFrame(OpenToken);
        Refresh();
    }

    void ShowTimeLeft() => Timer.Text = Closes.Localized(Offer.Left > TimeSpan.FromDays(1) ? Offer.Left.FormatTimeEV4Max2() : Offer.Left.TotalSeconds.FormatTimeHHMMSS());
}
