using R3;

namespace Stories;

/// <summary>Shows what was found in a state, and leads to the drawers with gems for it. The state's last plan is carried out from here.</summary>
public abstract class ClueBoard : Window
{
    static readonly QueuedEventType Turn = new(Urgency.Popup);

    PromoCodeController _promos;
    MUI _ui;

    public sealed override bool IsFullScreen => true;
    public sealed override QueuedEventType Queue => Turn;

    /// <summary>The first clue with gems for the player, as soon as it is on the board.</summary>
    public abstract Node? FirstPaying { get; }

    public KitButton RewardsButton { get; private set; }
    public KitButton ExecuteButton { get; private set; }

    private protected Evidence Evidence { get; private set; }
    private protected NextClue Next { get; private set; }

    void Construct(Evidence evidence, NextClue next, PromoCodeController promos, MUI ui) => (Evidence, Next, _promos, _ui) = (evidence, next, promos, ui);

    protected override void OnAwakeInner()
    {
        RewardsButton.Clicked += ShowRewards;
        ExecuteButton.Clicked += CloseByFade;
    }

    protected override void OnOpened()
    {
        base.OnOpened();
        ExecuteButton.Node.ActiveSelf = false;
        Refresh();
    }

    protected override void SubscribeEvents() => WhileOpen(Evidence.Changed.Subscribe(_ => Refresh()));

    /// <summary>While a plan waits, closing the board in any way carries it out.</summary>
    internal override void GoBack()
    {
        if (Evidence.IsPlanDue && !IsClosing)
            CloseByFade();
        else
            base.GoBack();
    }

    private protected (KitButton Rewards, KitButton Execute) BuildButtons(Kit kit)
    {
        RewardsButton = kit.MainButton(Icon.Gift, "evidence_rewards").Sized(346, 214).At(Corner.BottomRight, -26, 30);
        RewardsButton.With(kit.Badge(size: 62));
        ExecuteButton = kit.Button(Look.Green, "execute the plan").Sized(1200, 214).Inviting();
        return (RewardsButton, ExecuteButton);
    }

    private protected virtual void Refresh()
    {
        RewardsButton.Node.All<Badge>().Single().Count = Evidence.Ready.Count();
        Node.All<WindowFrame>().First().CloseButton.Node.ActiveSelf = !Evidence.IsPlanDue;
    }

    /// <summary>Shows the button for the plan, if there is one. It comes last, when the player has seen what the plan is made of.</summary>
    private protected void OfferPlan() => ExecuteButton.Node.ActiveSelf = Evidence.IsPlanDue;

    /// <summary>A clue with gems leads to its drawer. Any other gets a comment.</summary>
    private protected void Touch(int step, Action comment)
    {
        if (Evidence.GetGemsLeft(step) > 0)
        {
            ShowRewards();
            return;
        }
        comment();
        TryFindCode();
    }

    /// <summary>Players who tap on everything may find a promo code.</summary>
    private protected void TryFindCode() => _promos.TryReceivePromoCode("PLUMWAYTEKNOBVAX", 20);

    /// <summary>The number of a random line.</summary>
    private protected static int Any(int count) => Runtime.Current.Random.Range(0, count);

    void ShowRewards() => _ui.ShowWindowByFade<ClueCabinet>();
}
