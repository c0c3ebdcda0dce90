namespace Offers;

/// <summary>The store's lit window, in which running offers take turns. Without any offer, it isn't there.</summary>
sealed class DealWindow
{
    readonly IReadOnlyList<IShopSection> _offers;
    readonly Dictionary<IShopSection, Node> _banners = [];
    readonly Dictionary<IShopSection, Pill> _timers = [];
    readonly Node _strip;
    readonly Carousel _carousel;
    int _opening;

    public DealWindow(Kit kit, IReadOnlyList<IShopSection> offers)
    {
        _offers = offers;
        var pages = kit.Row(0);
        pages.Node.Add(new SizeFitter());
        _strip = pages;
        (_carousel, var dots, var arrows) = kit.Turning(pages, IShopSection.OfferWidth, IShopSection.OfferHeight, new(0, 110, 0, 0));
        const float frame = (IShopSection.Width - IShopSection.OfferWidth) / 2;
        Node = kit.LampFrame(IShopSection.Width, IShopSection.OfferHeight + 2 * frame, frame)
            .With(_carousel.At(Corner.Center), dots.Sized(IShopSection.Width, frame).At(Corner.Bottom), arrows.Fill());
    }

    public Node Node { get; }

    /// <summary>Begins with another offer each time that the shop is opened.</summary>
    public void Open()
    {
        Refresh();
        if (Node.ActiveSelf)
            _carousel.Begin(_opening++);
    }

    /// <summary>Some offers have no banner yet. Each call of <see cref="Refresh"/> builds one.</summary>
    public bool IsGrowing => Missing is not null;

    /// <summary>Shows what is on sale by now, and builds one of the missing banners.</summary>
    public void Refresh()
    {
        var shown = Shown;
        if (Missing is { } missing)
        {
            var timer = _timers[missing] = new Kit().Timer(isOffer: true, size: 34);
            _strip.Add(_banners[missing] = Node.Ui("banner").Sized(IShopSection.OfferWidth, IShopSection.OfferHeight)
                .With(missing.Build(new()).Fill(), timer.At(Corner.TopLeft, 20, -18)));
        }
        foreach (var offer in _offers)
        {
            if (!_banners.TryGetValue(offer, out var banner))
                continue;
            banner.ActiveSelf = offer.IsAvailable;
            if (banner.ActiveSelf)
                offer.Refresh();
        }
        ShowTimeLeft();
        Node.ActiveSelf = Shown > 0;
        if (Shown != shown)
            _carousel.Stay();
    }

    /// <summary>Shows on each banner how much longer the offer is there.</summary>
    public void ShowTimeLeft()
    {
        foreach (var (offer, timer) in _timers)
        {
            timer.Text = offer.TimeLeft is { Ticks: > 0 } left ? left.FormatTimeEV4Max2() : "";
            timer.Node.ActiveSelf = timer.Text.Length > 0;
        }
    }

    /// <summary>Takes down the banners of offers that have ended since.</summary>
    public void Tidy()
    {
        if (_banners.Any(static banner => banner.Value.ActiveSelf && !banner.Key.IsAvailable))
            Refresh();
    }

    IShopSection? Missing => _offers.FirstOrDefault(offer => offer.IsAvailable && !_banners.ContainsKey(offer));

    int Shown => _banners.Values.Count(banner => banner.ActiveSelf);
}
