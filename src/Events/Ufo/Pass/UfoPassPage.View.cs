using System.Numerics;

namespace Events;

partial class UfoPassPage
{
    /// <summary>The width of the list: that of a portrait window. In a narrow landscape window, it is drawn smaller.</summary>
    const float Column = 1320;

    const float HeadsHeight = 200;

    /// <summary>Levels after this one have a star.</summary>
    const int Far = 20;

    static readonly (string Name, Sprite Planet, Tones Tones, uint Dark)[] Journeys =
    [
        ("ufo_earth", UfoIcons.Earth, new(0x5AA4FF, 0x2A66D8), 0x123C8A),
        ("ufo_moon", UfoIcons.Moon, new(0xA58CF4, 0x7654D0), 0x3A1F8A),
        ("ufo_saturn", UfoIcons.Saturn, new(0xFFB23E, 0xEE7E1A), 0x8A3E04),
    ];

    GameFrame _frame;
    Node _place, _board, _shelves, _day;
    UfoScene? _scene;
    Label _ufoWord, _passWord, _whole, _level, _next;
    MoonShop _shop;
    Image _goal, _far;
    Button _gift;
    Badge _taken;
    Node _levels;
    Bar _bar;
    ScrollView _scroll, _tasks;
    QuestList _quests;
    RecycledList<UfoShelf> _list;
    KitButton _claim;
    BottomTab _passTab, _questsTab;
    RoundButton _rules;
    GameFoot _foot;
    Pill _newDay;
    readonly List<(Node Price, Node Bought)> _tickets = [];

    protected override Node Build(Kit kit)
    {
        var close = kit.CloseButton().At(Corner.TopRight, -29, -22);
        var title = Letters.Title(132, 0x1F6A3A) with { LowerColor = Color.Hex(0xC8F8A0) };
        // In a portrait window, the saucer flies between the two words of the title.
        (_ufoWord, _passWord, _whole) = (kit.Text("ufo_title", title).Sized(380, 170), kit.Text("ufo_pass", title).Sized(400, 170), kit.Text("ufo_poster", title).Sized(900, 170));
        (_passTab, _questsTab) = (kit.BottomTab(UfoIcons.Saucer, "ufo_pass"), kit.BottomTab(Icon.Quest, "backyard_quests"));
        _claim = kit.Button(Look.Green, "claim");
        _board = Node.Ui("board").With(Shelves(kit), Day(kit));
        var front = Node.Ui("front").With(_board, Levels(kit), _foot = Make("foot", new GameFoot(kit, _passTab, _claim, _questsTab)).Fill(), _ufoWord, _passWord, _whole, Time = kit.Timer(size: 44),
            _rules = kit.RoundButton(Icon.Info, 96), close);
        return (_frame = kit.GameFrame("ufo pass", close, front, shape => _foot.Arrange(shape, Stand, Lie), _place = Node.Ui("place").Fill(), front, kit.VisitingPurse())).Node;
    }

    /// <summary>The bar between the player's level and the next one.</summary>
    Node Levels(Kit kit)
    {
        Tones green = new(0x8CF08A, 0x2EA85A), violet = new(0x7A6CD8, 0x3E2E96);
        return _levels = Node.Ui("levels").Sized(1100, 126).With(
            _bar = kit.Bar(Tones.Green, width: 900, height: 72).At(Corner.Center),
            kit.Surface(Surfaces.Disc(green, 126)).Sized(126, 126).At(Corner.Left).With(_level = kit.Value("", Letters.Outlined(62, 0x1F6A3A)).Fill(new(10))),
            kit.Surface(Surfaces.Disc(violet, 126)).Sized(126, 126).At(Corner.Right)
                .With(_next = kit.Value("", Letters.Outlined(62)).Fill(new(10)), _far = kit.Icon(Icon.Star, 62).At(Corner.Top, Corner.Center, 0, -4),
                    _goal = kit.Icon(Icon.Gift, 92).With(_gift = kit.TapArea().Fill()), _taken = kit.Badge(size: 56, tones: Tones.Navy).At(Corner.Bottom, Corner.Center, 0, 12)));
    }

    Node Shelves(Kit kit)
    {
        var content = Node.Ui("steps").Sized(Column, 0).At(Corner.Top);
        _scroll = Make("pass", new ScrollView { Content = content.Rect });
        _scroll.Node.Add(new Image { Color = Color.Clear });
        _scroll.Node.Add(new Mask());
        _list = new(() =>
        {
            var shelf = UfoShelf.Make(_pass.Numbers.GemsForLevel);
            shelf.Clicked += Pick;
            shelf.Bought += BuyLevel;
            return shelf;
        }) { Foot = 66 };
        _shop = Make("gift shop", new MoonShop(kit, _pass), MoonShop.Width, MoonShop.Height).At(Corner.Top, 0, -HeadsHeight - 6);
        _scroll.Node.Add(_list);
        var heads = Node.Ui("journeys").Fill();
        foreach (var (row, (name, planet, tones, dark)) in Journeys.Index())
        {
            var head = kit.Surface(Surfaces.Block(tones, 30)).Sized(UfoShelf.CellWidth, HeadsHeight - 16).At(Corner.TopLeft, UfoShelf.CellStart + row * UfoShelf.CellStep, 0).With(
                kit.Icon(planet, 138).At(Corner.Left, Corner.Center, 62, 4), kit.Text(name, Letters.Outlined(48, dark)).Sized(226, 62).At(Corner.TopRight, -10, -9));
            if (row == 0)
                head.With(kit.Text("pass_free", Letters.Outlined(42, dark)).Sized(220, 60).At(Corner.BottomRight, -10, 24));
            else
            {
                var price = kit.PurchaseButton(Look.Green);
                price.Offer(UfoTickets.DealFor(row));
                var bought = kit.Icon(Icon.Done, 84).At(Corner.BottomRight, -74, 14);
                _tickets.Add((price.Button.Sized(216, 90).At(Corner.BottomRight, -10, 11).Node, bought.Node));
                head.With(price.Button, bought);
            }
            heads.With(head);
        }
        return _shelves = Node.Ui("shelves").Fill().With(_scroll.With(content), heads, _shop);
    }

    Node Day(Kit kit)
    {
        _tasks = kit.List();
        _tasks.Content.Node.Add(_quests = EventQuests.List(() => _pass.Quests, _ui));
        return _day = Node.Ui("day").Fill().With(
            kit.Surface(Surfaces.Card(new(0x6E5AD0, 0x4A38A4), 0x2A1C78, 40)).Fill(new(24, 0, 24, 0)),
            kit.Text("ufo_quests", Letters.Outlined(54, 0x2A1C78) with { Align = TextAlign.Left }).Sized(720, 80).At(Corner.TopLeft, 76, -28),
            _newDay = kit.Timer(size: 42).At(Corner.TopRight, -66, -32), _tasks);
    }

    void Stand(PageShape shape)
    {
        const float dock = 222;
        var sky = Math.Clamp(shape.Size.Y - 1510, 520, 850);
        _scene?.Fit(Math.Clamp(sky / 850, .7f, 1), new(shape.Size.X / 2, sky * .51f));
        Stretch(1100);
        _levels.At(Corner.Top, 0, -sky);
        var side = (shape.Size.X - Column) / 2;
        _board.Fill(new(side, sky + 146, side, 0)).Rect.LocalScale = new(1);
        _scroll.Fill(new(0, ListTop, 0, dock));
        _day.Fill(new(0, 0, 0, dock - 30));
        _tasks.Fill(new(60, 130, 60, 44));
        (_ufoWord.Node.ActiveSelf, _passWord.Node.ActiveSelf, _whole.Node.ActiveSelf) = (true, true, false);
        // The words on both sides of the saucer make up the title. In many languages, "pass" comes first.
        var beside = "ufo_poster".Localized().EndsWith("ufo_title".Localized()) ? 410 : -410;
        _ufoWord.At(Corner.Top, Corner.Top, beside, -146);
        _passWord.At(Corner.Top, Corner.Top, -beside, -146);
        Time.At(Corner.TopLeft, 60, -44);
        _rules.At(Corner.TopRight, -186, -30);
    }

    /// <summary>In a landscape window, the visitors are at the left, and the list beside them.</summary>
    void Lie(PageShape shape)
    {
        const float thick = SideBar.Thick, head = 150;
        var (sky, near) = (shape.Size.X - Lying.Words - thick, Lying.Words / Column);
        var center = thick + sky / 2;
        _scene?.Fit(shape.Near * Math.Clamp(sky / 1080, .7f, 1.3f), new Vector2(center, shape.Size.Y * .42f) * shape.Near);
        Stretch(Math.Min(1100, sky - 50));
        _levels.At(Corner.BottomLeft, Corner.Bottom, center, 60);
        _board.Sized(Column, (shape.Size.Y - head) / near).At(Corner.BottomRight).Rect.LocalScale = new(near);
        _scroll.Fill(new(0, ListTop, 0, 0));
        _day.Fill(new(0, 0, 0, 30));
        _tasks.Fill(new(60, 130, 60, 44));
        (_ufoWord.Node.ActiveSelf, _passWord.Node.ActiveSelf, _whole.Node.ActiveSelf) = (false, false, true);
        _whole.Sized(Math.Min(900, sky - 40), 170).At(Corner.TopLeft, Corner.Top, center, -30);
        Time.At(Corner.TopRight, -330, -44);
        _rules.At(Corner.TopRight, -186, -30);
    }

    /// <summary>The height at which the list begins. Above it is the shop, once all levels are reached.</summary>
    float ListTop => HeadsHeight + (_pass.IsComplete ? MoonShop.Height + 30 : 0);

    /// <summary>Fits the bar to a width, with a level at each end.</summary>
    void Stretch(float width) => (_levels.Rect.Width, _bar.Rect.Width) = (width, width - 200);
}
