using R3;

namespace Offers;

/// <summary>Raises the income for a commercial, again and again, and shows how much more there is room for.</summary>
public sealed partial class IncomeOfferPopup : Window
{
    /// <summary>The least that a commercial is offered for: nobody watches one for a few seconds.</summary>
    static readonly TimeSpan Least = TimeSpan.FromMinutes(1);

    IncomeBoostOffer _boost;
    IncomeCooldownService _cooldown;
    MAudio _audio;
    double _minutes;

    public override QueuedEventType Queue { get; } = new(Urgency.Popup);
    public override bool IsFullScreen => true;

    string Strength => _boost.Strength.ToString("0.##", System.Globalization.CultureInfo.InvariantCulture);

    void Construct(IncomeBoostOffer boost, IncomeCooldownService cooldown, MAudio audio) => (_boost, _cooldown, _audio) = (boost, cooldown, audio);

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
        Offer();
        _offer.PingAdViewInteraction();
    }

    protected override void SubscribeEvents() => WhileOpen(_boost.Changed.Subscribe(_ =>
    {
        ShowTime();
        if (_offer.Node.ActiveSelf != HasRoom || _minutes != Minutes)
            Offer();
    }));

    bool HasRoom => _boost.Room >= Least;

    /// <summary>What the next commercial brings.</summary>
    double Minutes => Math.Floor(_boost.Room.TotalMinutes * 2) / 2;

    void Offer()
    {
        (_offer.Node.ActiveSelf, _full.Node.ActiveSelf) = (HasRoom, !HasRoom);
        _about.SetText(HasRoom ? "double_income_text" : "double_income_full", Strength);
        _offer.Initialize(_boost.Placement, "double_income_more".Localized(_minutes = Minutes), isFree: _boost.IsFirst);
        if (_cooldown.IsBlocked)
            _offer.SetCooldown(_cooldown.TimeUntilNextAd.TotalSeconds);
    }
}
