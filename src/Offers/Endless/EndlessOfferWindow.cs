namespace Offers;

/// <summary>The endless road, with the next steps. A full suitcase is opened at the bottom.</summary>
public sealed class EndlessOfferWindow : LimitedOfferWindow<EndlessOffer>
{
    const int Ahead = FreewayView.MostSteps;

    readonly Kit _kit = new();
    MIAPManager _store;
    MAnalytics _analytics;
    FreewayView _freeway;
    int _shown = -1;

    /// <summary>Each toll has a name of its own: the log says which ones the player has seen.</summary>
    public override string WindowType => Offer.Toll > 0 ? $"EndlessOfferScreen_{Offer.Toll}" : "EndlessOfferFreeScreen";

    protected override string Closes => "offer_left";
    protected override bool Celebrates => true;

    /// <summary>There while a suitcase is full.</summary>
    public KitButton Claim { get; private set; }

    public Node? NextButton => _freeway.Next;

    /// <summary>The whole sign of the next step, with its name and its button.</summary>
    public Node? NextSign => _freeway.NextSign;

    void Construct(MIAPManager store, MAnalytics analytics) => (_store, _analytics) = (store, analytics);

    protected override Node Build(Kit kit)
    {
        _freeway = new(kit, (Timer = kit.Timer(isOffer: true, size: 44)).Node);
        _freeway.Dock.With((Claim = kit.Button(Look.Green, "freeway_open")).Sized(800, 104).At(Corner.TopLeft, 48, -78));
        return _freeway.Poster.Node;
    }

    protected override void OnAwakeInner() => Claim.Clicked += () => Offer.OpenSuitcase(Claim).Detach();

    protected override void Refresh()
    {
        var (step, isFull) = (Offer.Step, Offer.FullSuitcases > 0);
        _freeway.Show([.. Enumerable.Range(step, Ahead).Select(Sign)], step, isFull ? EndlessOffer.Stickers : Offer.StickersGot, Offer.InSuitcase, drives: _shown >= 0 && _shown == step - 1);
        Claim.Node.ActiveSelf = isFull;
        if (_shown >= 0 && _shown != step)
        {
            _analytics.OnWindowOpened(WindowType);
            // Whoever takes free exits quickly doesn't mean the toll that comes after them.
            if (Offer.Toll > 0)
                Runtime.Current.Pointers.LetRest();
        }
        _shown = step;
    }

    RoadStep Sign(int step) => Offer.GetDeal(step) is { } deal
        ? new(deal.Rewards, _store.Find(deal.ProductId)?.Price ?? "", from => _kit.Sell(deal, from))
        : new(Offer.GetGoods(step), null, from => Take(step, from));

    Node Take(int step, Node[] from)
    {
        var button = _kit.Button(Look.Green, "free");
        button.Clicked += () =>
        {
            Celebrate();
            Offer.TakeStep(step, from).Detach();
        };
        return button.Node;
    }
}
