namespace Offers;

/// <summary>Rusty sells what he finds while he is looking for something else. Players who buy a pack may have it again, with more in it.</summary>
public sealed partial class WorkshopOfferWindow : LimitedOfferWindow<WorkshopOffer>
{
    MAnalytics _analytics;
    string? _shown;

    /// <summary>In the log, each pack that is there once more has a name of its own.</summary>
    public override string WindowType => Offer.Bought is { } again ? $"workshop_workshop_upsale_{(int)again + 1}" : "workshop_offer_base";

    protected override string Closes => "offer_left";
    protected override bool Celebrates => true;

    void Construct(MAnalytics analytics) => _analytics = analytics;

    protected override void Refresh()
    {
        if (_shown is { } before && before != WindowType)
            _analytics.OnWindowOpened(WindowType, WindowOpenSource.AutoTrigger);
        _shown = WindowType;
        _deals.DestroyChildren();
        if (Offer.Bought is { } again)
            LayAgain(Offer.GetDeal(again));
        else
            Lay([.. Enum.GetValues<WorkshopPack>().Select(Offer.GetDeal)]);
    }
}
