using System.Globalization;

namespace Game;

/// <summary>Offers the income that the level has earned while the player was away.</summary>
public sealed partial class OfflineIncomePopup : ModeledWindow<OfflineIncomePopupModel>
{
    OfflineEarning _earning;
    MoneyFlight _flight;
    LocalMoney _money;
    IEventLevel? _event;
    IOfflineStrip? _strip;
    MAudio _audio;
    int _times;

    public override string WindowType => _event is null ? nameof(OfflineIncomePopup) : "LevelEventOfflineIncomePopup";
    public override bool Temporary => true;
    public override bool IsFullScreen => true;

    public bool IsClaimed { get; private set; }

    void Construct(OfflineEarning earning, MoneyFlight flight, LevelPlan level, Whereabouts player, MAudio audio,
        IEnumerable<IPerks> perks, IEnumerable<IOfflineStrip> strips)
    {
        (_earning, _flight, _money, _event, _audio) = (earning, flight, level.Money, player.Event, audio);
        _strip = strips.FirstOrDefault(strip => strip.IsAvailable);
        _times = perks.GetTimes(BigBossPerkKind.OfflineRewardMultiplier, Gifts.OfflineIncomeFactor);
    }

    protected override void OnAwakeInner()
    {
        _claim.Clicked += () => Claim(1);
        _offer.Earned += () => Claim(_times);
    }

    protected override void OnOpened()
    {
        base.OnOpened();
        Fill();
        if (_strip is not null)
            Sell(_strip);
        _bar.Value = Model.PaidSeconds / Model.MaxTimeSeconds;
        _bar.Text = "offline_hours".Localized(Hours(Model.PaidSeconds), Hours(Model.MaxTimeSeconds));
        _offer.Initialize(RewardedPlacement.OfflineExtra, "times_reward".Localized(_times, _money.Write(Model.Money * _times.AsSafeDouble())));
        _offer.PingAdViewInteraction();
        _claim.Node.ActiveSelf = !_offer.IsFree;
    }

    /// <summary>Closing the popup claims the income, too. Players who needn't watch commercials get the multiplied one.</summary>
    protected override void CloseClicked() => Claim(_offer.IsFree ? _times : 1);

    void Claim(int multiplier)
    {
        if (IsClaimed)
            return;
        IsClaimed = true;
        _earning.Claim(Model, multiplier);
        _flight.Play(_flags.Node);
        SlamDrawer();
        CloseByFade();
    }

    static string Hours(float seconds) => (seconds / 3600).ToString("0.0", CultureInfo.InvariantCulture);
}
