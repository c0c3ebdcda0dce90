using R3;

namespace Offers;

/// <summary>Three limousines, and what their passengers get. Each is bought once; with a longer one, the shorter ones drive off.</summary>
public sealed partial class VipWindow : Window
{
    BigBossController _vip;
    CollectionChoice _collection;
    TipController _tips;

    public override string WindowType => "BigBossOfferPopup";
    public override QueuedEventType Queue { get; } = new(Urgency.Offer);
    public override bool Temporary => true;

    void Construct(BigBossController vip, CollectionChoice collection, TipController tips) => (_vip, _collection, _tips) = (vip, collection, tips);

    public PurchaseButton ButtonOf(int tier) => _cars[tier - 1].Price;

    protected override void OnAwakeInner()
    {
        foreach (var (i, car) in _cars.Index())
            car.Price.Offer(new($"vip_{i + 1}", "vip"));
    }

    protected override void OnOpened()
    {
        base.OnOpened();
        foreach (var (i, car) in _cars.Index())
        {
            car.Node.ActiveSelf = i + 1 >= _vip.PurchasedTier.CurrentValue;
            car.Arrive(.15f * i);
        }
    }

    protected override void SubscribeEvents() => WhileOpen(_vip.PurchasedTier.Subscribe(tier =>
    {
        foreach (var (i, car) in _cars.Index())
        {
            car.Owned.ActiveSelf = i + 1 == tier;
            car.Price.Node.ActiveSelf = i + 1 > tier;
            if (i + 1 < tier && car.Node.ActiveSelf)
                car.DriveOff();
        }
    }));
}
