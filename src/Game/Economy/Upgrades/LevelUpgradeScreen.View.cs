using System.Numerics;

namespace Game;

// A vending machine beside the road at night. A coyote lives in its flap.
partial class LevelUpgradeScreen
{
    /// <summary>The distance from the machine's edges to its glass, that from its lower end to the last shelf, and the height of the road that is seen beside it.</summary>
    const float Side = 108, Foot = 520, LyingFoot = 300, RoadMetres = 8;

    static readonly Trinket Lodger = new("coyote in the flap", mesh =>
    {
        using (mesh.At(turn: 184))
            mesh.Copy(Coyote.Make());
    }, Yaw: 0, Pitch: 4);

    static readonly Lighting Night = Lighting.Display with
    {
        ToSun = new(-.6f, .7f, .5f), Sun = new Vector3(.5f, .62f, 1) * 1.1f, Sky = new Vector3(.3f, .3f, .9f) * .6f, Bounce = new Vector3(.5f, .3f, .8f) * .3f,
        Haze = new(.14f, .12f, .36f), HazeAmount = .8f, HazeStart = 20, HazeEnd = 110,
    };

    readonly Kit _kit = new();
    ModelView _road;
    Node _purse, _machine, _sign, _flap, _note;
    Image _lodger, _body, _glass;
    ColumnLayout _shelves, _nothingLeft;
    ScrollView _list;
    int _pleas;

    protected override Node Build(Kit kit)
    {
        _list = kit.List(0);
        _list.Node.Require<Mask>().Reach = default;
        _nothingLeft = kit.Empty(Icon.Wrench, "upgrades_all_bought", Letters.Pale);
        Node[] companion = _companion is null ? [] : [_companion.Build(kit)];
        _shelves = kit.Column(0, [.. companion, _nothingLeft, _list]);
        _sign = kit.LampFrame(1296, 218, 34).With(kit.Surface(Surfaces.Plate(new(0x7A1E9A, 0x4C1266), 18)).Fill(new(34)).With(
            kit.Text("upgrades_title", Letters.Title(100, 0xB01A50)).Fill(new(30, 6, 30, 46)),
            kit.Text("upgrades_subtitle", Letters.Outlined(38, 0x3A1450)).Fill(new(30, 100, 30, 4)))).Node;
        _lodger = kit.Photo(Lodger, 470).At(Corner.Bottom, 0, -190);
        var hollow = Node.Ui("hollow").Fill(new(24, 24, 24, 0)).With(_lodger);
        hollow.Add(new Mask());
        var flap = kit.TapArea().Fill();
        flap.Clicked += Beg;
        _flap = kit.Surface(Surfaces.Flap()).Sized(540, 250).With(hollow, flap).Node;
        _note = kit.Surface(Surfaces.Note()).Sized(260, 100).With(kit.Text("machine_note", Letters.Value(32, 0xD0303E) with { Wrap = true, LineHeight = .95f }).Fill(new(12, 8))).Node;
        _note.Transform.LocalRotation = Rotations.Euler(0, 0, 4);
        var close = kit.CloseButton().At(Corner.TopRight, -29, -22);
        _machine = Node.Ui("machine").With(_body = kit.Surface(Surfaces.MachineBody()), _glass = kit.Surface(Surfaces.MachineGlass()), _flap, _note, _shelves, _sign);
        _road = kit.Outlook(new("night road") { new Node("road") { new MeshRenderer { Mesh = Departure.Road(_land), Material = SignPainter.Material } } }, Night, pitch: 6, field: 30);
        foreach (var (x, z, turn) in new[] { (-5.4f, -6f, 0f), (5.4f, -18, 180), (-5.4f, -30, 0), (5.4f, -42, 180) })
            _road.Model.Add(Street.Lamp.Standing().Placed(x, -.1f, z, turn));
        _road.Model.Add(NightWatch.Dale.Standing().Placed(-4.9f, -.1f, -13, 20, 1.7f));
        var front = Node.Ui("front").With(kit.Surface(Surfaces.StarryNight()).Fill(), _road, _machine,
            _purse = Node.Ui("purse").Sized(1100, 100).With(
                kit.Balance(RewardId.Money, canBuy: false, width: 350).At(Corner.TopLeft), kit.Balance(RewardId.CurrencyGem, width: 350).At(Corner.TopLeft, 400).Lies(gems => Purse(gems, 1)),
                kit.Balance(RewardId.CurrencyAdTicket, width: 250).At(Corner.TopLeft, 810).Lies(tickets => Purse(tickets, 2))), close);
        var frame = kit.GameFrame("upgrades", close, front, Arrange, front);
        frame.HasBar = true;
        return frame.Node;
    }

    /// <summary>Beside the machine of a narrow window, the currencies stand one below the other.</summary>
    static void Purse(CurrencyPanel balance, int place) => balance.At(Corner.TopLeft, Lying.Folds ? place * 405 : 0, Lying.Folds ? 0 : place * -120);

    void Arrange(PageShape shape)
    {
        var (top, foot) = shape.Lies ? (24f, LyingFoot) : (150, Foot);
        _road.Node.ActiveSelf = shape.Lies;
        if (shape.Lies)
            _road.Fill().Look(new(600 * RoadMetres / shape.Size.Y, 2.9f, 0), RoadMetres);
        _purse.At(Corner.TopLeft, shape.Lies ? 280 : 40, -29);
        // In a window that is wider than high, the currencies have the upper left corner, and the machine stands on the right.
        _machine.Sized(1320, shape.Size.Y).At(shape.Lies ? Corner.Right : Corner.Center, shape.Lies ? -170 : 0);
        _sign.At(Corner.Top, 0, -top);
        _body.Fill(new(30, top + 190, 30, -80));
        _glass.Fill(new(Side, top + 180, Side, foot));
        _shelves.Fill(new(Side, top + 222, Side, foot));
        _flap.At(Corner.Bottom, -210, foot - 268);
        _note.At(Corner.Bottom, 330, foot - 180);
    }

    LevelUpgradeRecord Add(LevelUpgrade upgrade)
    {
        var price = upgrade.Info.CostsGems
            ? _kit.PriceButton(Look.Blue, Icon.Gem, $"{upgrade.Cost.AsInt()}")
            : _kit.PriceButton(Look.Green, _money.Purse, upgrade.Cost > SafeDouble.Zero ? _money.Write(upgrade.Cost) : "free".Localized());
        var shelf = _kit.Shelf(UpgradeLooks.LightOf(upgrade), WareOf(upgrade), upgrade.TitleKey, price, _kit.Text("", Letters.Outlined(36)));
        if (_companion?.BuildTag(_kit) is { } tag)
            shelf.Node.Add(tag.At(Corner.BottomLeft, Corner.Center, 52, 62));
        var record = new LevelUpgradeRecord(upgrade, shelf);
        Describe(record);
        price.Refusing(() => _records.Contains(record) ? WhyNot(upgrade) : "").Clicked += () => Buy(record);
        _list.Content!.Node.Add(shelf);
        return record;
    }

    /// <summary>Shows what the upgrade does, or why it isn't sold yet.</summary>
    void Describe(LevelUpgradeRecord record) =>
        record.Shelf.About.Text = _upgrades.WhyNot(record.Upgrade) ?? (record.Upgrade.TextKey + "_info").Localized(record.Upgrade.TextValues);

    /// <summary>Lets the thing fall into the flap. The coyote ducks.</summary>
    void TakeAway(Shelf shelf)
    {
        shelf.Sell(_machine, _flap.Transform.Position);
        new Sequence(_lodger.Node).Unscaled()
            .Insert(.2, _lodger.SlideYTo(-430, .12f).Ease(Ease.OutQuad)).Insert(.9, _lodger.SlideYTo(-190, .3f).Ease(Ease.OutBack));
    }

    /// <summary>A tap on the flap makes the coyote beg, each time with another reason.</summary>
    void Beg()
    {
        _audio.Play(Effects.Yap);
        _tips.ShowTip($"machine_lodger_{_pleas++ % 3 + 1}", _flap.Rect);
        new Sequence(_lodger.Node).Unscaled()
            .Append(_lodger.SlideYTo(-150, .12f).Ease(Ease.OutQuad)).Append(_lodger.SlideYTo(-190, .3f).Ease(Ease.OutBounce));
    }

    Node WareOf(LevelUpgrade upgrade) => upgrade.Info.Type == LevelUpgradeType.buy_station_employee
        ? _kit.Ware(upgrade, _portraits, Crowd.Workers, 206).At(Corner.Bottom).Node
        : _kit.Ware(upgrade, _portraits, Crowd.Workers, 186).At(Corner.Center).Node;
}
