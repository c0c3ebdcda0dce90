namespace Game;

partial class StaffRoom
{
    /// <summary>What stands in the room keeps to a width of its own, behind the bar at the left. The walls go on to both sides.</summary>
    const float Width = Lying.PlaceWidth, Bar = 235;

    /// <summary>From the floor up to the edge of the bench.</summary>
    const float BenchHeight = 340;

    const float CardWidth = 652, CardInside = 600;

    readonly Kit _kit = new();
    readonly List<Image> _photos = [];
    Node _things, _honours, _figure, _timeCard, _ribbon, _chests, _title;
    Pill _level;
    Label _name;
    ManagerStatsPanel _stats;
    KitButton _upgrade, _leadButton, _soleUpgrade;
    Amount _price, _solePrice;

    public static StaffRoom Make(Kit kit)
    {
        var room = new StaffRoom();
        var node = Node.Ui("staff room");
        room.Furnish(kit, node);
        node.Add(room);
        return room;
    }

    /// <summary>With enough room it also holds the page's title and chests; otherwise only the manager and his button.</summary>
    public void Arrange(bool isWhole)
    {
        _things.ActiveSelf = _honours.ActiveSelf = isWhole;
        _soleUpgrade.Transform.Node.Parent!.ActiveSelf = !isWhole;
        _figure.At(Corner.Bottom, isWhole ? 642 - Width / 2 : Bar / 2, BenchHeight - 16);
    }

    public void Take(Node title, Node? chests)
    {
        _title.Add(title.Fill());
        if (chests is not null)
            _chests.Add(chests.Fill());
    }

    void Furnish(Kit kit, Node node)
    {
        _things = Node.Ui("things").Sized(Width, Lying.Height).At(Corner.Center);
        _price = kit.Amount(Icon.Bourbon);
        _solePrice = kit.Amount(Icon.Bourbon);
        var sole = Node.Ui("button").Fill(new(Bar, 0, 0, 0)).With(_soleUpgrade = kit.Button(Look.Green, "manager_upgrade", _solePrice).Sized(560, 196).At(Corner.Bottom, 0, 60));
        node.With(
            kit.Surface(StaffRoomArt.Wall).Fill(), _honours = Honours(kit),
            _figure = Node.Ui("figure").Sized(1060, 1000),
            Bench(kit), sole, _things.With(_chests = Node.Ui("chests").Sized(1242, 590).At(Corner.Bottom, Bar / 2 - 14, 48), _timeCard = TimeCard(kit)),
            _title = Node.Ui("title").Sized(1150, 120).At(Corner.TopLeft, Bar + 40, -14));
        // Whoever comes to an event for the first time has no managers there.
        _timeCard.ActiveSelf = _soleUpgrade.Node.ActiveSelf = false;
    }

    static Image Bench(Kit kit)
    {
        var bench = kit.Surface(StaffRoomArt.Bench);
        (bench.Rect.AnchorMin, bench.Rect.AnchorMax, bench.Rect.Offsets) = (Corner.BottomLeft, Corner.BottomRight, new(0, -BenchHeight, 0, 0));
        return bench;
    }

    /// <summary>The employees of the last three months. All of them are the manager at the bench.</summary>
    Node Honours(Kit kit)
    {
        var honours = Node.Ui("honours").Sized(Width, Lying.Height).At(Corner.Center);
        honours.With(kit.Surface(Surfaces.Panel(Tones.Gold, 14, 0x6A3206, 6)).Sized(600, 66).At(Corner.TopLeft, 282, -170)
            .With(kit.Text("crew_honours", Letters.OnGold(40)).Fill(new(16, 0))));
        foreach (var (place, month) in new[] { "crew_april", "crew_may", "crew_june" }.Index())
            honours.With(Photo(kit, month).At(Corner.TopLeft, 286 + place * 204, -250 - place % 2 * 8));
        return honours;
    }

    Node Photo(Kit kit, string month)
    {
        var photo = kit.Icon(Icon.Manager, 172).At(Corner.Bottom, 0, -14);
        _photos.Add(photo);
        var window = kit.Surface(Surfaces.Plate(new(0xBFE4FF, 0x7FB4F4), 8)).Fill(new(13, 13, 13, 50));
        window.Node.Add(new Mask());
        return Node.Ui(month).Sized(183, 224).With(
            kit.Surface(Surfaces.Panel(new(0xFFD550, 0xC8741A), 12)).Fill(), window.With(photo), kit.Text(month, Letters.Outlined(34, 0x6A3206)).Fill(new(4, 178, 4, 4)));
    }

    /// <summary>Name, rarity, what grows, and two buttons.</summary>
    Node TimeCard(Kit kit)
    {
        var facts = kit.Column(12,
            _name = kit.Value("", Letters.Value(86)).Sized(CardInside, 92), _ribbon = Node.Ui("ribbon").Sized(CardInside, 80),
            _stats = kit.ManagerStatsPanel(isNarrow: true),
            _upgrade = kit.Button(Look.Green, "manager_upgrade", _price).Sized(CardInside, 156), _leadButton = kit.Button(Look.Blue, "").Sized(CardInside, 108));
        facts.Padding = new(26, 50, 26, 26);
        var card = kit.Surface(Surfaces.Card(Tones.Paper, Surfaces.CardLine, 40, shadow: true)).Sized(CardWidth, 0).At(Corner.TopLeft, 936, -166);
        card.Node.Add(new ColumnLayout());
        card.Node.Add(new SizeFitter { Width = false });
        return card.With(facts, kit.Surface(StaffRoomArt.Clip).Sized(150, 96).At(Corner.Top, Corner.Center, 0, -4).Free(),
            _level = kit.Tag("", TagLook.Brown, 46, 78).At(Corner.TopRight, -24, 34).Free()).Node;
    }

    void Introduce(ManagerCardConfig manager)
    {
        _timeCard.ActiveSelf = true;
        _name.Text = manager.Name.InCapitals();
        _ribbon.Holding(_kit.RarityRibbon(manager.Rarity, 500).At(Corner.Center));
        foreach (var photo in _photos)
            photo.Sprite = _portraits.Of(manager);
        _figure.Holding(_kit.Colleague(manager.Look, "Pose", Mood.Grin).Fill());
    }
}

partial class Kit
{
    /// <summary>Somebody behind a bench, from hat to hips, who takes a pose and keeps it.</summary>
    public ModelView Colleague(PersonLook look, string pose, Emotion mood)
    {
        var person = People.MakeCloseUp(look);
        person.Transform.LocalRotation = Rotations.Yaw(170);
        person.Require<FaceEmotionController>().SetEmotionImmediate(mood.Id);
        var view = Make(look.Name, new ModelView(person) { Lighting = Lighting.Portrait, Middle = new(0, 1.54f, 0), Width = 1.95f, Pitch = 2, FieldOfView = 20 }, 1060, 1000);
        view.Node.Add(new Posing(person.Require<Animator>(), pose));
        return view;
    }
}

/// <summary>Somebody takes a pose when he is first seen, and keeps it.</summary>
sealed class Posing(Animator person, string name) : Component
{
    protected override void OnEnable() => person.SetTrigger(name);
}
