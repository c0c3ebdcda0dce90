namespace Offers;

partial class OfflineBoostWindow
{
    readonly Kit _kit = new();
    Node _packs, _nap, _weekend;

    protected override Node Build(Kit kit) => kit.Poster(new("night_shift_title", "night_shift_joke", 0x1A1258) { Style = Letters.Title(128, 0x1A1258) }, NightShift.Sky,
        kit.Shade(860, 130, .6f).At(Corner.Top, Corner.Center, 30, -1240), NightShift.Sleep(kit, 1300, 900).At(Corner.Top, 0, -430),
        Snore(kit, 62, 150, 640), Snore(kit, 88, 214, 580), Snore(kit, 118, 300, 512),
        _packs = Node.Ui("packs").Fill(), (Timer = kit.Timer(isOffer: true, size: 44)).At(Corner.TopLeft, 44, -270));

    void Lay(Deal nap, Deal night, Deal weekend)
    {
        _packs.DestroyChildren();
        _packs.Add(
            _nap = _kit.Small(nap.Rewards, Price(nap), 366, 740, "night_shift_small").At(Corner.BottomLeft, 28, 74),
            _weekend = _kit.Small(weekend.Rewards, Price(weekend), 366, 740, "night_shift_large").At(Corner.BottomRight, -28, 74),
            _kit.Best(night.Rewards, Price(night), 516, 1000).At(Corner.Bottom, 0, 48),
            _kit.Ribbon("night_shift_best", new(0xFF6A5C, 0xD92B3A), 0x8A1018, 516, 106).At(Corner.Bottom, Corner.Center, 0, 1052),
            _kit.Worth(Offer.Has(OfflineBoostPack.Mid) ? "" : Prices.More(night), "bundle_more", 180).At(Corner.Bottom, Corner.Center, 290, 912));
        if (Offer.Has(OfflineBoostPack.Mid))
            foreach (var goods in _packs.All<RewardPreview>())
                goods.SetTaken(animated: false);
    }

    Func<Node[], Node> Price(Deal deal) => from =>
    {
        var pack = Enum.Parse<OfflineBoostPack>(deal.Bundle);
        if (!Offer.Has(pack))
            return _kit.Sell(deal, from);
        if (pack == OfflineBoostPack.Mid)
            return _kit.Sold("night_shift_taken", 68);
        foreach (var goods in from)
            goods.Add(_kit.Icon(Icon.Done, goods.Rect.Width * .46f).At(Corner.TopLeft));
        return _kit.Sold("night_shift_taken", 46);
    };

    /// <summary>The small packs slide out from behind the large one.</summary>
    void DealOut() => new Sequence(this).Unscaled()
        .Join(_nap.Rect.SlideXTo(28, .45f).From(420).Ease(Ease.OutBackBy(.6)))
        .Join(_weekend.Rect.SlideXTo(-28, .45f).From(-420).Ease(Ease.OutBackBy(.6)));

    static Label Snore(Kit kit, float size, float x, float y) =>
        kit.Value("z", Letters.Outlined(size, 0x2A2478) with { Color = Color.Hex(0xC8E4FF) }).Sized(size, size * 1.2f).At(Corner.Top, x, -y);
}
