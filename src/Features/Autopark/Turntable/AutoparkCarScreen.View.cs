using System.Globalization;
using System.Numerics;

namespace Features;

partial class AutoparkCarScreen
{
    /// <summary>What the sheet takes of the screen, and its width.</summary>
    internal const float SheetHeight = 800, SheetWidth = 1344;

    /// <summary>Where the rows of the sheet hang, from its upper edge.</summary>
    const float StarsRow = -104, IncomeRowAt = -324, ActionsRow = -491, RowWidth = 1232;

    static readonly TextStyle LevelLetters = Letters.Outlined(80), IncomeLetters = Letters.Value(62);

    CarViewport _viewport;
    NeonSign _name;
    Node _rarity, _head;
    Pill _position, _hint;
    KitButton _back, _forth, _upgrade, _addStar, _toStars, _toShop, _close;
    Image _sheet, _disc, _starsCard, _incomeCard, _silverCard;
    Node _actions;
    Group _sheetTaps;
    Bar _levels;
    Label _level, _mostLevel, _now, _next, _gain, _most, _income, _whence;
    Image _arrow, _hand;
    RowLayout _starRow;
    Amount _copies, _cost;
    UpgradeModes _modes;
    StarSheet _stars;

    public KitButton UpgradeButton => _upgrade;
    public KitButton AddStarButton => _addStar;
    public StarSheet StarSheet => _stars;

    /// <summary>What the car brings, before and after.</summary>
    public Rect IncomeRow => _incomeCard.Rect;

    protected override Node Build(Kit kit)
    {
        _close = kit.CloseButton().At(Corner.TopRight, -29, -18);
        _head = Node.Ui("head").Fill().With(
            _name = kit.NeonSign(1180, 140).At(Corner.Top, 0, -168).Lies(name => Beside(name, Corner.TopLeft, 0, -40)),
            _rarity = Node.Ui("rarity").Sized(460, 90).At(Corner.Top, 0, -346).Lies(rarity => Beside(rarity, Corner.TopLeft, 0, -206)));
        var content = Node.Ui("content").With(
            _head,
            kit.Balance(RewardId.CurrencyAutoparkParts, width: 340, isSold: () => _onboarding.AreOffersOpened).At(Corner.TopLeft, 56, -29),
            _position = kit.Counter(Icon.Car).At(Corner.Top, 0, -33),
            _back = Arrow(-1), _forth = Arrow(1),
            _hint = kit.Tag("autopark_spin".Localized(), new(new(0x2A1C60, 0x1C1248), Inking.Ink, 0xFFE9A0), 38, 66).At(Corner.Bottom, 0, SheetHeight + 150)
                .Lies(hint => Beside(hint, Corner.BottomLeft, 0, 110)).With(_hand = kit.Icon(Icon.Hand, 110).At(Corner.Top, Corner.Bottom, 0, 4).Free()),
            _sheet = Sheet(kit),
            _stars = kit.StarSheet(),
            _close);
        (content.Rect.AnchorMin, content.Rect.AnchorMax) = (Corner.Bottom, Corner.Top);
        content.Rect.Offsets = new(-660, 0, -660, 0);
        content.Lies(content => content.AtRight());
        return kit.Room(_close).With(Lying.Framed(Node.Ui("garage").With(_viewport = kit.CarViewport(SheetHeight - 50, SheetWidth).Fill(), content)));

        KitButton Arrow(int side)
        {
            var arrow = kit.IconButton(Look.Blue, Icon.Next, 118).At(side < 0 ? Corner.BottomLeft : Corner.BottomRight, side * -30, SheetHeight + 122)
                .Lies(arrow => Beside(arrow, Corner.BottomLeft, side * Math.Min(560, (Lying.Width - SheetWidth) / 2 - 90), 82));
            if (side < 0)
                arrow.Node.Find("face")!.Children[0].Transform.LocalRotation = Rotations.Euler(0, 0, 180);
            return arrow;
        }
    }

    /// <summary>In a window that lies, puts a part below the car, which stands beside the sheet.</summary>
    /// <param name="x">From the middle of that place.</param>
    static void Beside(IPlaced part, Vector2 corner, float x, float y) => part.At(corner, corner with { X = .5f }, x - (Lying.Width - Kit.PageWidth) / 2, y);

    Image Sheet(Kit kit)
    {
        _copies = kit.Amount(AutoparkIcons.Copies);
        _cost = kit.Amount(AutoparkIcons.Parts);
        _starsCard = kit.Card(196, kit.Space(2), (_starRow = kit.Row(-4)).Grow(), _addStar = kit.Button(Look.Green, "autopark_add_star", _copies).Sized(380, 154));
        _incomeCard = kit.Card(143, kit.Icon(Icon.Profit, 114), _income = kit.Text("autopark_income", Letters.Caption(46, Letters.LightBrown)), kit.Space(),
            _now = kit.Value("", IncomeLetters), _arrow = kit.Icon(Icon.Better, 66), _next = kit.Value("", Letters.Value(70, Letters.Green)));
        _silverCard = kit.Card(196, kit.Column(6, kit.Text("autopark_not_found", Letters.Value(58)), _whence = kit.Text("", Letters.Caption(42))).Grow());
        _gain = kit.Value("", Letters.Outlined(76, 0x14602A) with { Color = Color.Hex(0xB8FF7A) }).Sized(400, 96).At(Corner.Right, -20, 0).Free();
        _gain.Node.ActiveSelf = false;
        _incomeCard.With(_gain);
        _actions = Node.Ui("actions").With(
            _modes = kit.UpgradeModes().At(Corner.Left),
            _upgrade = kit.Button(Look.Green, "upgrade", _cost).Sized(812, 214).At(Corner.Right),
            _toStars = kit.Button(Look.Green, "autopark_raise_cap").Sized(RowWidth, 190).At(Corner.Center),
            _toShop = kit.Button(Look.Orange, "autopark_to_chests").Sized(RowWidth, 190).At(Corner.Center),
            _most = kit.Text("autopark_max_level", Letters.Value(70, Letters.LightBrown)).Sized(RowWidth, 120).At(Corner.Center));
        _levels = kit.Bar(Tones.Gold, width: 1040, height: 92).At(Corner.Top, Corner.Center, 50, -4).With(
            _disc = kit.Surface().Sized(176, 176).At(Corner.Left, Corner.Center, -10, 4).With(
                _level = kit.Value("", LevelLetters).Sized(150, 90).At(Corner.Center, 0, 14), kit.Text("autopark_level", Letters.Outlined(34)).Sized(150, 40).At(Corner.Center, 0, -40)),
            _mostLevel = kit.Value("", Letters.Outlined(56) with { Color = Color.Hex(0xB8C6F0) }).Sized(120, 70).At(Corner.Right, -28, 0));
        var sheet = kit.Surface(Surfaces.PopupFrame()).Sized(SheetWidth, SheetHeight + 120).At(Corner.Bottom, 0, -120).With(
            _starsCard.Sized(RowWidth, 196).At(Corner.Top, 0, StarsRow), _silverCard.Sized(RowWidth, 196).At(Corner.Top, 0, StarsRow),
            _incomeCard.Sized(RowWidth, 143).At(Corner.Top, 0, IncomeRowAt), _actions.Sized(RowWidth, 214).At(Corner.Top, 0, ActionsRow), _levels);
        // A drag between the buttons mustn't spin the car.
        sheet.TakesTaps = true;
        sheet.Node.Add(_sheetTaps = new Group());
        return sheet;
    }

    /// <summary>Shows everything about the car as it is now.</summary>
    void Show()
    {
        var (look, cars) = (_car.Rarity.Look, _inventory.SortedCars);
        _name.Write(_car.Config.NameTerm.Localized().InCapitals(), look.Tones.Top, look.Dark, Lying.IsNow ? Lying.Width - Kit.PageWidth - 40 : null);
        _rarity.Holding(new Kit().Ribbon($"{_car.Rarity}".Localized().InCapitals(), look.Tones, look.Dark, 420, 78).At(Corner.Center));
        _position.Text = $"{cars.Index().First(other => other.Item == _car).Index + 1}/{cars.Count}";
        (_starsCard.Node.ActiveSelf, _silverCard.Node.ActiveSelf, _levels.Node.ActiveSelf) = (_car.IsUnlocked, !_car.IsUnlocked, _car.IsUnlocked);
        var comesLater = _car.Rarity == AutoparkCarRarity.Legendary && !_chests.IsAvailable(_car.Rarity);
        _whence.SetText(comesLater ? "autopark_chest_later" : "autopark_from_chests", _chests.GetFirstStop(_car.Rarity));
        _disc.Sprite = Surfaces.Disc(look.Tones, 176);
        _levels.Value = (float)_car.Level / _car.MaxLevel;
        (_level.Text, _mostLevel.Text) = ($"{_car.Level}", $"{_car.MaxLevel}");
        ShowStars();
        ShowUpgrade();
    }

    void ShowStars()
    {
        _starRow.Holding(CarStars.Row(_car, 122));
        _addStar.Node.ActiveSelf = !_car.IsMaxStars;
        _addStar.Look = _inventory.GetStarState(_car) == AutoparkCarStarState.Available ? Look.Green : Look.Quiet;
        CallForStar(_addStar.Look == Look.Green && _car.IsMaxLevel);
        _copies.Text = $"{_inventory.GetStarFodderDuplicates(_car)}/{_inventory.GetStarCost(_car)}";
    }

    void ShowUpgrade()
    {
        var (canGrow, levels) = (_car.IsUnlocked && !_car.IsMaxLevel, _inventory.GetUpgradeLevels(_car, Mode));
        _now.Text = Format(_car.Balance.GetProfit(Math.Max(1, _car.Level)));
        _income.SetText(_car.IsUnlocked ? "autopark_income" : "autopark_first_income");
        _arrow.Node.ActiveSelf = _next.Node.ActiveSelf = canGrow;
        _modes.Node.ActiveSelf = _upgrade.Node.ActiveSelf = canGrow;
        _toStars.Node.ActiveSelf = _car is { IsUnlocked: true, IsMaxLevel: true, IsMaxStars: false };
        _most.Node.ActiveSelf = _car is { IsUnlocked: true, IsMaxLevel: true, IsMaxStars: true };
        _toShop.Node.ActiveSelf = !_car.IsUnlocked && CanBuy;
        _modes.Show(Mode);
        if (!canGrow)
            return;
        var cost = _inventory.GetUpgradesCost(_car, levels);
        _next.Text = Format(_car.Balance.GetProfit(_car.Level + levels));
        _cost.Text = $"{cost:N0}";
        var canPay = cost <= _parts.CurrentAmount;
        _upgrade.Look = canPay ? Look.Green : Look.Quiet;
        _upgrade.Interactable = _inventory.GetUpgradeState(_car) is AutoparkCarUpgradeState.Available or AutoparkCarUpgradeState.NotEnoughCurrency && (canPay || CanBuy);
    }

    static string Format(float multiplier) => string.Create(CultureInfo.InvariantCulture, $"x{multiplier:0.##}");
}
