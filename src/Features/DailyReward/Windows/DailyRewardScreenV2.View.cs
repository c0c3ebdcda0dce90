namespace Features;

partial class DailyRewardScreenV2
{
    /// <summary>The pool's far edge, in a window that lies.</summary>
    const float PoolTop = 1000;

    const float DeckHeight = 556, RoofHeight = DeckHeight + (MotelPlan.SeenHeight + MotelView.Sunk) * MotelPlan.Scale;

    readonly Kit _kit = new();
    Group _whole;
    Node _house;
    MotelView _motel;
    DailyPage _shownPage;
    RoofSign _sign;
    RowLayout _purse;
    KitButton _close, _claim, _done;
    UIRewardedButton _multiplied;
    Pill _timer;
    bool _isClaiming, _isOffered;

    protected override Node Build(Kit kit)
    {
        var whole = Node.Ui("daily reward").Fill();
        whole.Add(_whole = new());
        return whole.With(Lying.Framed(Node.Ui("motel").With(
            Sky(kit),
            _house = House(kit.Surface(Surfaces.Plate(new(0xF2C9A0, 0xF2C9A0), 1)).Node, DeckHeight, RoofHeight),
            House(kit.Surface(MotelSurfaces.Cornice).Node, RoofHeight - 16, RoofHeight + 40),
            Across(kit.Surface(MotelSurfaces.Pool).Node, 0, DeckHeight).Lies(pool => pool.AtRight(PoolWidth, Lying.Height - PoolTop)).With(
                kit.Icon(MotelSurfaces.Ripples).Sized(1320, 480).At(Corner.Bottom).Lies(ripples => ripples.Sized(PoolWidth, 480)),
                kit.Icon(MotelSurfaces.Ripples).Sized(1320, 480).At(Corner.Bottom, -1320).Lies(ripples => ripples.Sized(PoolWidth, 400).At(Corner.Bottom, 0, 450)),
                kit.Icon(MotelSurfaces.Ripples).Sized(1320, 480).At(Corner.Bottom, 1320).Lies(ripples => ripples.Sized(0, 0))),
            Node.Ui("deck").Fill().Lies(deck => deck.Sized(1320, Lying.Height * 1320 / PoolWidth).At(Corner.BottomRight).Rect.LocalScale = new(PoolWidth / 1320)).With(
                _sign = kit.RoofSign().At(Corner.Bottom, 0, RoofHeight + 50).Lies(sign => sign.At(Corner.Bottom, 0, PoolTop * 1320 / PoolWidth)),
                _purse = kit.Row(48).Sized(900, 92).At(Corner.Top, 0, 200),
                _claim = kit.Button(Look.Green, "claim").Sized(590, 200).At(Corner.Bottom, -310, 220),
                _multiplied = kit.AdButton().Sized(590, 200).At(Corner.Bottom, 310, 220),
                _done = kit.Button(Look.Blue, "daily_done").Sized(720, 200).At(Corner.Bottom, 0, 220),
                _timer = kit.Timer(size: 44).At(Corner.Bottom, -40, 92),
                kit.Icon(_pictures.Of(MotelThings.Duck), 176).At(Corner.BottomRight, -62, 40).Stirring(new Bob(10, 4, 3))),
            kit.Balance(RewardId.CurrencyGem, canBuy: false, width: 315).At(Corner.TopLeft, 40, -29),
            _close = kit.CloseButton().At(Corner.TopRight, -29, -18))));
    }

    /// <summary>In a window that lies, the pool is beside the house.</summary>
    static float PoolWidth => Lying.Folds ? 1320 : 880;

    Node Sky(Kit kit)
    {
        var sky = kit.Surface(MotelSurfaces.Sky).Fill(new(0, 0, 0, RoofHeight)).Lies(sky => sky.Fill(new(0, 0, 0, PoolTop - 40))).Node;
        foreach (var (x, size) in new[] { (-510f, 1f), (530, .9f), (-1500, 1.1f), (1300, .8f) })
            sky.With(kit.Icon(MotelSurfaces.Cloud).Sized(260 * size, 120 * size).At(Corner.Bottom, Corner.Center, x, 240).Stirring(new Drift(Phase: x)));
        foreach (var (x, size) in new[] { (-570f, 560f), (590, 620), (-1400, 640), (1450, 580) })
            sky.With(kit.Icon(_pictures.Of(MotelThings.Palm), size).At(Corner.Bottom, x, -size * .42f));
        return sky;
    }

    /// <summary>Behind the pool, or on the ground beside it.</summary>
    static Node House(Node band, float bottom, float top) =>
        Across(band, bottom, top).Lies(band => Across(band, bottom - DeckHeight, top - DeckHeight, PoolWidth));

    /// <summary>As wide as the window, between two heights above its lower edge.</summary>
    static Node Across(Node band, float bottom, float top, float right = 0)
    {
        (band.Rect.AnchorMin, band.Rect.AnchorMax) = (Corner.BottomLeft, Corner.BottomRight);
        band.Rect.Offsets = new(0, -top, right, bottom);
        return band;
    }

    void Show(int day, bool isClaimed)
    {
        // The old page stays until the player has seen what he got.
        if (_motel is null || !_isClaiming && _shownPage != _daily.Page)
            ShowPage();
        _motel!.Show(day, isClaimed);
        if (!isClaimed)
            _motel.DoorOf(day).Open();
        var canMultiply = _daily.CanMultiply;
        _claim.Node.ActiveSelf = !isClaimed && !_daily.IsLargerFree;
        _claim.Rect.AnchoredPosition = new(canMultiply ? -310 : 0, 220);
        _multiplied.Button.Rect.AnchoredPosition = new(_daily.IsLargerFree ? 0 : 310, 220);
        var wasOffered = _isOffered;
        _multiplied.Button.Node.ActiveSelf = _isOffered = !isClaimed && canMultiply;
        _done.Node.ActiveSelf = isClaimed;
        _multiplied.Initialize(RewardedPlacement.DailyRewardV2, "daily_claim_times".Localized(_daily.Multiplier), _daily.IsLargerFree);
        if (_isOffered && !wasOffered)
            _multiplied.PingAdViewInteraction();
    }

    void ShowPage()
    {
        _shownPage = _daily.Page;
        _house.DestroyChildren();
        _house.Add(_motel = _kit.Motel(_daily, _pictures).Fill());
        _sign.Show(_shownPage, _daily.WorthOf(_shownPage));
        _motel.Show(_daily.Today.CurrentValue.Day, _daily.Today.CurrentValue.IsClaimed);
        _motel.Focus(_daily.Today.CurrentValue.Day);
    }

    /// <summary>The next page rises behind the old one's roof.</summary>
    void TurnPage()
    {
        ShowPage();
        _motel.SlideYTo(0, .6f).From(-1400).Ease(Ease.OutBackBy(.8)).Unscaled();
        _sign.LightUp();
    }

    void ShowPurse(IReadOnlyList<Reward> given)
    {
        _purse.Node.DestroyChildren();
        // The page always shows the player's gems.
        _purse.With(_kit.Purse(given.Where(reward => reward.ID != RewardId.CurrencyGem)));
        _purse.SlideYTo(-29, .3f).From(200).Ease(Ease.OutBack).Unscaled();
    }

    /// <summary>The roof sign lights up letter by letter, then today's door swings open.</summary>
    protected override Tween FadeIn()
    {
        _sign.LightUp();
        return _whole.FadeTo(1, CoverDelay).From(0).Unscaled();
    }

    protected override Tween FadeOut() => _whole.FadeTo(0, .2f).Unscaled();
}
