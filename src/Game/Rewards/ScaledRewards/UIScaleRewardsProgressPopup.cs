using System.Numerics;

namespace Game;

/// <summary>One offer for a commercial, and how it grows with each.</summary>
public sealed class UIScaleRewardsProgressPopup : ModeledWindow<ScaleRewardsConfig>
{
    ColumnLayout _content;
    MAudio _audio;
    MVibration _vibration;
    ScaleRewardService _service;

    public override string WindowType => "ScaleRewardsPopup_" + Model?.Currency switch
    {
        RewardId.CurrencyHammer => "hammers",
        RewardId.CurrencyBourbon => "bourbon",
        _ => "gems",
    };

    /// <summary>The player would rather pay.</summary>
    public event Action<CurrencyOfferAmountType>? Bought;

    void Construct(MAudio audio, MVibration vibration, ScaleRewardService service) => (_audio, _vibration, _service) = (audio, vibration, service);

    protected override Node Build(Kit kit) => kit.Popup("scale_reward_title", HeaderLook.Blue, _content = kit.Column(44)).ClosedByBackdrop();

    protected override void OnOpened()
    {
        base.OnOpened();
        var (kit, look) = (new Kit(), RewardLooks.Of(Model.Currency));
        var (picture, burst) = (kit.Icon(look.Icon, 300), kit.Effect(Glints.Burst()));
        var progress = kit.ScaleRewardsProgress(Model, 1000);
        // An amount that never grows has no way to show.
        progress.Node.ActiveSelf = _service.GetModel(Model) is { IsGrowing: true } or { CurrentLevel: > 0 };
        _content.With(kit.Showcase(look.Rarity, 1010, 420).With(kit.Effect(Ambience.Twinkles(new(900, 360))), burst, picture),
            progress, kit.ScaleRewardButton(Model, 700, 190));
        if (Model.ForGems.Count > 0)
            _content.With(kit.Row([.. Model.ForGems.Select(offer => Narrow(kit.CurrencyOfferButton(offer)))]));
        progress.LevelReached += () => picture.ScaleTo(1, 1.2f).FromAtStart(new Vector3(1.17f, 1.365f, 1.3f))
            .Ease(Ease.OutElastic).Delay(.25).Unscaled().OnStart(() =>
        {
            burst.Emit(50);
            _audio.PlaySound(AudioEvent.BuildingStarUpgrade);
            _vibration.PlayVibro(VibroEvent.NewStarLevel, force: true);
        });
    }

    protected override void OnClosed() => _content.Node.DestroyChildren();

    /// <summary>Three offers stand side by side in a popup, where there is less room than on a page.</summary>
    Node Narrow(CurrencyOfferButton offer)
    {
        offer.Bought += size => Bought?.Invoke(size);
        offer.Button.Rect.Width = 285;
        return offer;
    }
}
