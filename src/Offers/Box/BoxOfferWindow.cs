namespace Offers;

/// <summary>The sheriff's cage, with the loot behind bars. Each key that is taken drops a lock; without locks it can be opened.</summary>
public sealed partial class BoxOfferWindow : LimitedOfferWindow<BoxOffer>
{
    SkeletonKey[] _missing;
    MIAPManager _store;

    public override string WindowType => "BoxOfferScreen";
    protected override string Closes => "offer_left";

    /// <summary>There as soon as the player has all keys.</summary>
    public KitButton OpenCage { get; private set; }

    void Construct(MIAPManager store) => _store = store;

    protected override void OnAwakeInner() => OpenCage.Clicked += () =>
    {
        _cage.FallOpen();
        Offer.TakeGift(_loot).Detach();
    };

    protected override void Refresh()
    {
        SkeletonKey[] missing = [.. KeyLook.All.Keys.Where(key => !Offer.Has(key))];
        _cage.Show(Offer.Has);
        foreach (var taken in _missing?.Except(missing) ?? [])
            _cage.Drop(taken);
        _missing = missing;
        Lay(missing);
    }

    /// <summary>The free key, a price, or a price behind the free key.</summary>
    Node Price(SkeletonKey key, Node[] from)
    {
        if (key != SkeletonKey.Free && Offer.Has(SkeletonKey.Free))
            return _kit.Sell(Offer.GetDeal(key), from);
        var button = _kit.Button(Look.Green, key == SkeletonKey.Free ? "free" : _store.Find(Offer.GetDeal(key).ProductId)?.Price ?? "");
        if (key == SkeletonKey.Free)
            button.Clicked += () => Offer.TakeGift(from).Detach();
        else
            button.Refusing(() => "jailbreak_free_first").Interactable = false;
        return button.Node;
    }
}
