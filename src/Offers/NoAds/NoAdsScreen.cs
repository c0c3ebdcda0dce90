namespace Offers;

/// <summary>A television that nobody can stand any longer, and the price of its silence.</summary>
public sealed partial class NoAdsScreen : LimitedOfferWindow<NoAdsOffer>
{
    public override string WindowType => nameof(NoAdsScreen);

    protected override void Refresh() => _price.Offer(Offer.Deal, _set);

    /// <summary>When it opens by itself, there is no clock: the player's time to come back begins when he closes it.</summary>
    protected override void OnOpened()
    {
        base.OnOpened();
        Timer.Node.ActiveSelf = OpenSource != WindowOpenSource.AutoTrigger;
    }
}
