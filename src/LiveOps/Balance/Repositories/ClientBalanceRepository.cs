namespace LiveOps;

/// <summary>The balance in force. A new one changes these repositories, never replaces them.</summary>
public sealed class ClientBalanceRepository
{
    public ClientBalanceRepository() => CommonFilter = new(Offer, Event);

    public AppVersionDetailRepository VersionDetail { get; } = new();
    public CommonBalanceRepository CommonBalance { get; } = new();
    public EventSettingsRepository Event { get; } = new();
    public AdSegmentationSettingsRepository AdSegmentation { get; } = new();
    public UserSegmentationSettingsRepository UserSegmentation { get; } = new();
    public OfferSettingsRepository Offer { get; } = new();
    public CommonFilterRepository CommonFilter { get; }

    public void SetData(ClientBalanceRaw balance)
    {
        CommonBalance.Data = balance.CommonBalance ?? new();
        AdSegmentation.Data = balance.AdSegmentation;
        UserSegmentation.Data = balance.UserSegmentation;
        Event.SetData(balance.UnifiedBalance?.Event);
        Offer.SetData(balance.GetOfferSettings());

        // Last, for it says that the balance is loaded.
        VersionDetail.Data = balance.VersionDetail;
    }
}
