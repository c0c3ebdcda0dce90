using R3;

namespace Offers;

/// <summary>Sells a pack of which there is one in a life. When its time is over or it is sold, it closes.</summary>
public abstract class StarterPackWindow : Window
{
    static readonly QueuedEventType Turn = new(10);

    ClocksService _clocks;

    public override QueuedEventType Queue => Turn;
    public override bool Temporary => true;

    public PurchaseButton Price { get; protected set; }

    /// <summary>What is in the pack, in its order. From there it flies to the player.</summary>
    protected Node[] Goods { get; set; } = [];

    protected abstract StarterPack Pack { get; }

    void Construct(ClocksService clocks) => _clocks = clocks;

    protected abstract void ShowTimeLeft(TimeSpan left);

    protected override void OnAwakeInner()
    {
        Price.Offer(Pack.Deal, Goods);
        Price.Purchased += _ => CloseByFade();
    }

    protected override void OnOpened()
    {
        base.OnOpened();
        ShowTimeLeft(Pack.Left);
    }

    protected override void SubscribeEvents() => WhileOpen(_clocks.Seconds.Subscribe(_ =>
    {
        ShowTimeLeft(Pack.Left);
        if (!Pack.IsOnSale)
            CloseByFade();
    }));
}
