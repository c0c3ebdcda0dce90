namespace Game;

/// <summary>An investor's offer: a gift for a moment of the player's time.</summary>
public abstract class InvestorOfferPopup<TModel> : ModeledWindow<TModel>
{
    readonly Signal _earned = new();

    public override string WindowType => "InvestorPopup";
    public override QueuedEventType Queue { get; } = new(Urgency.Page);
    public override bool KeepsScreen => true;
    public override bool Temporary => true;

    public UIRewardedButton Offer { get; protected set; }

    /// <summary>True as soon as the player has earned the gift, so that it is paid before the window is gone. False when he closes the window.</summary>
    public async Task<bool> WaitForAnswer(CancellationToken token) => await Flow.Race(token, _earned.Wait, WaitClosed) == 0;

    protected override void OnAwakeInner() => Offer.Earned += () =>
    {
        _earned.Fire();
        ShowPayment();
        CloseByFade();
    };

    protected abstract void ShowPayment();
}
