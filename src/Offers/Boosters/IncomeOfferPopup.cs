using R3;

namespace Offers;

/// <summary>Raises the income for a commercial, again and again, and shows how much more there is room for.</summary>
public sealed class IncomeOfferPopup : Window
{
    IncomeBoostOffer _boost;
    IncomeCooldownService _cooldown;
    MAudio _audio;
    Bar _bar;
    Label _about, _full;
    UIRewardedButton _offer;
    ParticleSystem _burst;

    public override QueuedEventType Queue => QueuedEventType.BoosterPopup;

    public KitButton OfferButton => _offer.Button;

    void Construct(IncomeBoostOffer boost, IncomeCooldownService cooldown, MAudio audio) => (_boost, _cooldown, _audio) = (boost, cooldown, audio);

    protected override Node Build(Kit kit) => kit.Popup("double_income_title", HeaderLook.Green,
        kit.Showcase(RarityLook.Legendary, 1010, 460).With(
            kit.Icon(Surfaces.Rays(0xFFFFFF, 440), 440).Stirring(new Spin(14)), kit.Effect(Ambience.Twinkles(new(900, 380))),
            kit.Effect(_burst = Glints.Burst()), kit.Icon(Icon.DoubleProfit, 380).Stirring(new Wobble())),
        _about = kit.Paragraph("", 980),
        kit.Row(20, kit.Icon(Icon.Clock, 92), _bar = kit.Bar(Tones.Green, height: 76).Grow()).Sized(1010, 92),
        _offer = kit.AdButton().Large(), _full = kit.Paragraph("double_income_full", 980));

    protected override void OnAwakeInner() => _offer.Earned += () =>
    {
        _cooldown.TryConsume();
        _boost.GetOffer();
        _audio.PlaySound(AudioEvent.GetMoney);
        _burst.Emit(40);
        Offer();
    };

    protected override void OnOpened()
    {
        base.OnOpened();
        _about.SetText("double_income_text", _boost.Strength.ToString("0.##", System.Globalization.CultureInfo.InvariantCulture));
        Offer();
        _offer.PingAdViewInteraction();
    }

    protected override void SubscribeEvents() => WhileOpen(_boost.Changed.Subscribe(_ =>
    {
        _bar.Value = (float)(_boost.Remaining / Gifts.LongestDoubledIncomeTime);
        _bar.Text = _boost.Remaining.TotalSeconds.FormatTimeMMSS();
        if (_offer.Node.ActiveSelf != HasRoom)
            Offer();
    }));

    /// <summary>Nobody watches a commercial for a few seconds.</summary>
    bool HasRoom => _boost.Room >= TimeSpan.FromMinutes(1);

    void Offer()
    {
        (_offer.Node.ActiveSelf, _full.Node.ActiveSelf) = (HasRoom, !HasRoom);
        _offer.Initialize(RewardedPlacement.IncomeOffer, "double_income_more".Localized(Math.Floor(_boost.Room.TotalMinutes)), isFree: _boost.IsFirst);
        if (_cooldown.IsBlocked)
            _offer.SetCooldown(_cooldown.TimeUntilNextAd.TotalSeconds);
    }
}
