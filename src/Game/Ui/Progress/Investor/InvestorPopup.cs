using Engine;

namespace Game;

/// <summary>The investor's offer: about a minute's income for a moment of the player's time.</summary>
public sealed partial class InvestorPopup : ModeledWindow<InvestorPopupModel>
{
    MoneyFlight _flight;
    MAudio _audio;

    public override WindowType WindowType => WindowType.InvestorPopup;
    public override QueuedEventType Queue => QueuedEventType.InvestorScreen;
    public override bool Temporary => true;

    /// <summary>The player has done his part.</summary>
    public bool IsEarned { get; private set; }

    void Construct(MoneyFlight flight, MAudio audio) => (_flight, _audio) = (flight, audio);

    protected override void OnAwakeInner() => _offer.Earned += () =>
    {
        IsEarned = true;
        _flight.Play(_money.Picture.Node);
        CloseByFade();
    };

    protected override void OnOpened()
    {
        base.OnOpened();
        _audio.PlaySound(AudioEvent.InvestorShow);
        _text.SetText(Model.IsFree ? "investor_text_free" : "investor_text");
        _money.Text = "$" + Model.Reward.ToPrettyString();
        _advice.SetText(Model.AllAutomated ? "investor_all_automated" : "investor_not_automated", "$" + Model.MaxReward.ToPrettyString());
        _offer.Initialize(RewardedPlacement.InvestorMoney, "claim", Model.IsFree);
        _offer.PingAdViewInteraction();
        // Nobody should turn down a present by mistake.
        _popup.CloseButton.Node.ActiveSelf = !Model.IsFree;
    }
}
