namespace Offers;

/// <summary>The sheriff's cage, with the loot behind bars. Each key that is taken drops a lock; without locks it can be opened.</summary>
public sealed partial class BoxOfferWindow : LimitedOfferWindow<BoxOffer>
{
    SkeletonKey[] _missing;
    MIAPManager _store;
    TipController _tips;

    public override string WindowType => "BoxOfferScreen";
    protected override string Closes => "offer_left";

    /// <summary>There as soon as the player has all keys.</summary>
    public KitButton OpenCage { get; private set; }

    void Construct(MIAPManager store, TipController tips) => (_store, _tips) = (store, tips);

    protected override void OnAwakeInner()
    {
        OpenCage.Clicked += () => LetOut().Detach();
        _bars.Clicked += () =>
        {
            if (_missing is [])
                OpenCage.Click();
            else
                _tips.ShowTip("jailbreak_joke", _bars.Rect);
        };
    }

    /// <summary>Shows the loot for a moment without its bars. A player who leaves before he has it can open the cage again.</summary>
    async Task LetOut()
    {
        _cage.FallOpen();
        await Wait.UnscaledSeconds(.7, OpenToken);
        await Offer.TakeGift(_loot);
    }

    protected override void Refresh()
    {
        SkeletonKey[] missing = [.. KeyLook.All.Keys.Where(key => !Offer.Has(key))];
        _cage.Show(Offer.Has);
        foreach (var taken in _missing?.Except(missing) ?? [])
        {
            _cage.Drop(taken);
            // A price comes to where the free key was.
            Runtime.Current.Pointers.LetRest();
        }
        _missing = missing;
        Lay(missing);
    }

    /// <summary>What stands below a key: that it is free, its price, or a price that is locked until the free key is taken.</summary>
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
