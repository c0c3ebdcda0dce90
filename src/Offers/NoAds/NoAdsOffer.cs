using R3;

namespace Offers;

/// <summary>
/// Peace from all commercials but those that the player asks for. The offer comes with the first unasked commercial of a day, and stays for ten
/// minutes.
/// </summary>
public sealed class NoAdsOffer(OfferDesk desk, MAds ads, Visits visits, MUI ui, Linker level)
    : LimitedOffer<NoAdsRecord>("no_ads_offer", NoAdsKeys.Record, desk)
{
    const string Product = "no_ads";

    public override GameStartEventType Order => GameStartEventType.NoAdsOffer;

    /// <summary>A commercial begins this offer; it never waits for a turn among the others.</summary>
    public override bool IsDue => false;

    /// <summary>It takes none of the days that belong to offers which come once.</summary>
    public override bool ComesBack => true;

    public override bool WantsAttention => false;
    public override bool IsOnSale => base.IsOnSale && !ads.AreAdsDisabled;
    public override IReadOnlyList<Deal> Deals => [Deal];

    public Deal Deal => Sell(Product, "", Pack(StoreProduct.All[Product].Rewards));

    protected override TimeSpan Length => TimeSpan.FromMinutes(10);

    public void OnAwake() => level.Own(ads.AdWatched
        .Where(type => type == AdWatchType.InterstitialViewed && Record.Day != visits.Day && Desk.Store.IsInitialized).Subscribe(_ => Show().Detach()));

    protected override NoAdsRecord Renew(NoAdsRecord last) => new() { Day = visits.Day };

    protected override void OnBought(NoAdsRecord record, Deal deal) => record.Seconds = 0;

    /// <summary>Lets the player see the road for a moment before the window opens. Once he has closed it, he has all of the ten minutes to come back.</summary>
    async Task Show()
    {
        Begin();
        await Wait.Seconds(1, level.Token);
        if (!IsOnSale)
            return;
        await ui.ShowWindowByFade<NoAdsScreen>(WindowOpenSource.AutoTrigger).WaitClosed(level.Token);
        if (IsOnSale)
            Note(record => record.Seconds += (Length - Left).TotalSeconds);
    }
}

public sealed class NoAdsRecord : OfferRecord
{
    /// <summary>The day of the player's life on which the offer came.</summary>
    public int Day;
}
