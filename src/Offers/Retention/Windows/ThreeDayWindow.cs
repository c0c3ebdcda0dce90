namespace Offers;

/// <summary>Packs that pay on three days, as a traffic light with three greens. It sells them, and hands out what they still owe.</summary>
public abstract partial class ThreeDayWindow<TOffer> : LimitedOfferWindow<TOffer> where TOffer : ThreeDayOffer
{
    MIAPManager _store;
    RetentionOfferState _shown;
    int _open = -1, _today;

    public PurchaseButton Price { get; private set; }

    /// <summary>Takes the next share, or says when there is one.</summary>
    public KitButton Next { get; private set; }

    /// <summary>Lead to the smaller pack, and to the bigger one.</summary>
    public IReadOnlyList<KitButton> Lanes { get; private set; }

    protected override string Closes => "offer_left";
    protected override bool Celebrates => true;

    /// <summary>The pack under the light.</summary>
    protected RetentionOfferType Type => Offer.Packs[_open].Type;

    ThreeDayPack Pack => Offer.Packs[_open].Pack;

    void Construct(MIAPManager store) => _store = store;

    protected override void OnAwakeInner()
    {
        Next.Clicked += () => Offer.Claim(Pack, _rows[Math.Min(Pack.Taken, _rows.Length - 1)].Goods).Detach();
        Next.Refusing(() => _shown == RetentionOfferState.WaitingForTimer ? Scene.Heading.Joke : "");
        foreach (var (lane, step) in Lanes.Zip([-1, 1]))
            lane.Clicked += () =>
            {
                Show(Find(step));
                SendOpenedEvent();
            };
    }

    protected override void OnOpened()
    {
        Show(FindFirst());
        base.OnOpened();
        SwingIn();
    }

    protected override void OnSecond()
    {
        if (Offer.StateOf(Pack) != _shown || Offer.TodayOf(Pack) != _today)
            Show(_open);
        ShowNext();
    }

    /// <summary>A share that can be taken comes first, then whatever isn't over. Of those, it is the pack that the player saw last, or else the middle one.</summary>
    int FindFirst() => Offer.Packs.Index().MinBy(pack => (Offer.StateOf(pack.Item.Pack) switch
    {
        RetentionOfferState.WaitingForClaim => 0,
        < RetentionOfferState.Expired => 1,
        _ => 2,
    }, pack.Item.Type != Offer.LastSeen, pack.Item.Type != RetentionOfferType.Mid)).Index;

    /// <summary>The next pack in a direction, leaving out those that nobody bought in time. A number outside the list: there is none.</summary>
    int Find(int step)
    {
        var pack = _open + step;
        while (pack >= 0 && pack < Offer.Packs.Count && Offer.StateOf(Offer.Packs[pack].Pack) == RetentionOfferState.Expired)
            pack += step;
        return pack;
    }
}
