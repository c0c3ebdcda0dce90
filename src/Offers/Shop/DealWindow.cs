namespace Offers;

/// <summary>The store's lit window, in which running offers take turns. Without any, the page begins below it.</summary>
sealed class DealWindow
{
    readonly IReadOnlyList<IShopSection> _offers;
    readonly Dictionary<IShopSection, Node> _banners = [];
    readonly Node _strip;
    readonly Carousel _carousel;
    int _opening;

    public DealWindow(Kit kit, IReadOnlyList<IShopSection> offers)
    {
        _offers = offers;
        var pages = kit.Row(0);
        pages.Node.Add(new SizeFitter());
        _strip = pages;
        (_carousel, var dots) = kit.Turning(pages, IShopSection.OfferWidth, IShopSection.OfferHeight, new(0, 110, 0, 0));
        Node = kit.LampFrame().With(_carousel.At(Corner.Center), dots.Sized(IShopSection.Width, ShopParts.FrameWidth).At(Corner.Bottom));
    }

    public Node Node { get; }

    /// <summary>Each opening begins with the next offer.</summary>
    public void Refresh()
    {
        foreach (var offer in _offers)
        {
            if (offer.IsAvailable && !_banners.ContainsKey(offer))
                _strip.Add(_banners[offer] = Node.Ui("banner").Sized(IShopSection.OfferWidth, IShopSection.OfferHeight).With(offer.Build(new()).Fill()));
            if (!_banners.TryGetValue(offer, out var banner))
                continue;
            banner.ActiveSelf = offer.IsAvailable;
            if (banner.ActiveSelf)
                offer.Refresh();
        }
        Node.ActiveSelf = _banners.Values.Any(banner => banner.ActiveSelf);
        if (Node.ActiveSelf)
            _carousel.Begin(_opening++);
    }
}
