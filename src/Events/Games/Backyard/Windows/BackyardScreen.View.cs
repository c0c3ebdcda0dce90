namespace Events;

partial class BackyardScreen
{
    Backyard _garden;
    SavingsShelf _savings;
    GameFoot _foot;
    Node _presents, _shelf, _top;
    CurrencyPanel _purse;
    KitButton _dig, _skip;
    Group _hands;
    Button _anywhere;
    Image _veil;
    RoundButton _info;
    Amount _offer;
    ParticleSystem _confetti;
    BottomTab _quests, _shop;

    protected override Node Build(Kit kit)
    {
        var (hands, close) = (Node.Ui("hands"), kit.CloseButton().At(Corner.TopRight, -29, -18));
        hands.Add(_hands = new Group());
        _offer = kit.Amount(Icon.Video, "");
        _dig = kit.Button(Look.Green, "backyard_shovels", _offer);
        (_quests, _shop) = (kit.BottomTab(Icon.Quest, "backyard_quests"), kit.BottomTab(Icon.Shop, "backyard_shop"));
        hands.With(
            _shelf = Node.Ui("shelf").Fill().With(_savings = Make("savings", new SavingsShelf())),
            _foot = Make("foot", new GameFoot(kit, _quests, _dig, _shop)).Fill(),
            _top = Node.Ui("top").Fill().With(
                _purse = kit.Tokens(RewardId.CurrencyShovel),
                Time = kit.Timer(size: 44).At(Corner.TopRight, -190, -36),
                _info = kit.RoundButton(Icon.Info, 96),
                close),
            _presents = Node.Ui("presents").With(
                kit.Tag("backyard_presents".Localized(), TagLook.Navy).At(Corner.Top),
                _skip = kit.Button(Look.Orange, "backyard_skip").Sized(420, 130).At(Corner.Bottom)));
        HasPresents = false;
        _garden = Make("garden", new Backyard()).Fill();
        (_anywhere = kit.TapArea(isBackdrop: true).Fill()).Node.ActiveSelf = false;
        _anywhere.Clicked += _garden.Skip;
        _veil = Make("veil", new Image { Color = Color.Hex(0x120E30), Alpha = 0, TakesTaps = false }).Fill();
        _confetti = Ambience.Confetti(1200, playsAtOnce: false);
        return kit.GameFrame("backyard", close, hands, Arrange, _garden, _anywhere, hands, kit.VisitingPurse(), _veil, kit.Effect(_confetti).At(Corner.Bottom)).Node;
    }

    void Arrange(PageShape shape)
    {
        _foot.Arrange(shape, Stand, Lie);
        // In a wider window, the garden is larger, and the line still has to be above the heads.
        var raised = shape.Lies ? 0 : Math.Clamp(.7f * (shape.Size.X - Kit.PageWidth), 0, 224);
        _presents.Sized(520, (shape.Lies ? 560 : 460) + raised).At(Corner.Center, 0, (shape.Lies ? 405 : 465) + raised / 2);
        _garden.Frame = (shape.Lies ? 14 * shape.Near : 596, shape.Near);
    }

    void Stand(PageShape shape)
    {
        _dig.Sized(400, 210).At(Corner.Bottom, 0, 48);
        _purse.At(Corner.TopLeft, 48, -29);
        _info.At(Corner.TopRight, -40, -158);
        var shelf = _savings.Rect;
        (shelf.AnchorMin, shelf.AnchorMax, shelf.Pivot) = (Corner.BottomLeft, Corner.BottomRight, Corner.Bottom);
        (shelf.AnchoredPosition, shelf.SizeDelta) = (new(0, 198), new(0, 330));
    }

    /// <summary>
    /// In a landscape window, height is scarce: the bar stands at the left edge, the shelf at the right, and the garden has all that is between them.
    /// </summary>
    void Lie(PageShape shape)
    {
        _purse.At(Corner.TopRight, -500, -29);
        _info.At(Corner.TopRight, -856, -27);
        var shelf = _savings.Rect;
        (shelf.AnchorMin, shelf.AnchorMax, shelf.Pivot) = (Corner.BottomRight, Corner.TopRight, Corner.Right);
        shelf.Offsets = new(-SavingsShelf.Step - 40, 170, 0, 0);
    }
}
