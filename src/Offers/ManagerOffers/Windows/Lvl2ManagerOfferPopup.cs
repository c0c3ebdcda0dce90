namespace Offers;

/// <summary>Chests for a young crew, hung up where toys are sold.</summary>
public sealed class Lvl2ManagerOfferPopup : LimitedOfferWindow<Lvl2ManagerOffer>
{
    const uint Plum = 0x6A0E4E;
    const float Large = 2.7f, Small = 1.9f;

    Node[] _goods, _hooks;
    Image _worth;

    public PurchaseButton Price { get; private set; }

    protected override string Closes => "offer_left";

    protected override Node Build(Kit kit)
    {
        var pack = Offer.All[0];
        _goods = [.. pack.Rewards.Select(kit.Blister)];
        _hooks = [Hook(_goods[0], Large, 0), Hook(_goods[1], Small, -300), Hook(_goods[2], Small, 300)];
        var poster = kit.Poster(new("small_parts_title", "small_parts_joke", Plum, Aside: 50) { Style = Letters.Title(104, Plum) }, ToyStore.Wall,
            Node.Ui("hooks").Fill().With(_hooks), kit.Effect(Ambience.Twinkles(new(1000, 900), 0xFFFFFF)).At(Corner.Top, 0, -900).Free(),
            (Price = kit.PurchaseButton(Look.Green)).Sized(860, 230).At(Corner.Bottom, 0, 100),
            _worth = kit.Worth(Prices.Times(pack), "offer_value", 240).At(Corner.Bottom, Corner.Center, 470, 250),
            (Timer = kit.Timer(isOffer: true, size: 44)).At(Corner.TopLeft, 36, -44));
        poster.Arrange = Arrange;
        return poster.Node;
    }

    /// <summary>In a window that lies, the small ones hang at both sides of the large one.</summary>
    void Arrange(PageShape shape)
    {
        var spare = (shape.Size.Y - Lying.Height) / 2;
        var places = shape.Lies ? new[] { (0, -360 - spare), (-720, -475 - spare), (720, -475 - spare) } : [(0, -400), (-300, -1260), (300, -1260)];
        foreach (var (hook, (x, y)) in _hooks.Zip(places))
            hook.At(Corner.Top, x, y);
    }

    protected override void OnAwakeInner() => Price.Offer(Offer.All[0], _goods);

    protected override void Refresh() => ShowPrice(Price, _worth.Node);

    /// <summary>Hangs a toy on a hook, where it sways a little, as if somebody had just walked by.</summary>
    static Node Hook(Node blister, float scale, float phase)
    {
        blister.Transform.LocalScale = new(scale);
        return Node.Ui("hook").Sized(Blisters.Size * scale, Blisters.Size * scale).With(blister.At(Corner.Center).Stirring(new Drift(1.2f, 1.3f, 0, 0, Phase: phase)));
    }
}
