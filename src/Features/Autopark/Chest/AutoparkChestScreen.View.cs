using System.Globalization;
using System.Numerics;

namespace Features;

partial class AutoparkChestScreen
{
    const float StageHeight = 1420, StageAt = 190, ShadeOfBox = -195, ShadeOfCar = -300;

    /// <summary>Measures of all cars on this stage, so that the largest fits.</summary>
    const float CarLength = 4.9f;

    static readonly Vector3 Parked = new(.1f, .3f, 1.9f);

    readonly FreightBox _box = new();
    readonly Node _car = new("car"), _leftSmoke = FreightBox.Smoke(-1), _rightSmoke = FreightBox.Smoke(1);
    readonly MeshRenderer _carLook = new() { Material = SignPainter.Material };
    readonly List<CarCard> _cards = [];
    RewardStage _stage;
    ModelView _view;
    Image _glow, _shade, _flash, _lock;
    Label _title, _name, _joke, _hint;
    Node _ribbon, _facts, _bolts;
    GridLayout _grid;
    KitButton _park;
    Button _skip;

    protected override Node Build(Kit kit)
    {
        _car.Add(_carLook);
        var scene = new Node("scene") { _box.Node, _car, _leftSmoke, _rightSmoke };
        _view = Make("box", new ModelView(scene)
        {
            Pitch = 11, FieldOfView = 34, Middle = new(0, 1.72f, 0), Width = 6.75f, LargestDetailed = 1500, IsLively = true,
            Lighting = Lighting.Display with
            {
                ToSun = new(-.5f, .8f, 1.1f), Sun = new Vector3(1, .87f, .7f) * 2.9f, Rim = 1, Surfaces = new(.84f), ContactShadows = false, IsStudio = true,
            },
        }, 1320, StageHeight).At(Corner.Center, 0, StageAt);
        _shade = kit.Icon(Surfaces.Halo(0x14082E), 100).Sized(1500, 420).At(Corner.Center);
        _lock = kit.Icon(Icon.Lock, 170).At(Corner.Center, 0, 40);
        _skip = kit.Button(Look.Blue, "autopark_skip").Sized(250, 104).At(Corner.BottomRight, -36, 82);
        return Node.Ui("chest").Fill().With(
            _stage = kit.RewardStage(),
            _glow = kit.Icon(Surfaces.Halo(0xFFF3A0), 1900).At(Corner.Center, 0, 330),
            _shade, _view, _lock, _bolts = Node.Ui("bolts").At(Corner.Center, 0, 300),
            _flash = kit.Icon(Surfaces.Halo(0xFFFFFF), 3600).At(Corner.Center, 0, 200),
            _grid = kit.Grid(3, CarCard.Width, CarCard.Height),
            _title = kit.Text("", Letters.Title(150, 0x3A1660)).Sized(1240, 190).At(Corner.Top, 0, -90),
            _ribbon = Node.Ui("ribbon").Sized(560, 92).At(Corner.Center, 0, -486),
            _name = kit.Value("", Letters.Title(128, 0x3A1660)).Sized(1260, 160).At(Corner.Center, 0, -612),
            _joke = kit.Text("", Letters.OnStage(46)).Sized(1240, 60).At(Corner.Center, 0, -716),
            _facts = Node.Ui("facts").Sized(1200, 100).At(Corner.Center, 0, -812),
            _hint = kit.TapHint().Sized(690, 90),
            TapArea, _skip,
            _park = kit.Button(Look.Green, "autopark_park").Sized(720, 190).At(Corner.Bottom, 0, 64));
    }

    /// <summary>In a wide window, the doors have room to swing.</summary>
    protected override void OnRectSizeChanged()
    {
        var width = Math.Max(1320, Rect.Width);
        (_view.Rect.Width, _view.Width) = (width, 6.75f * width / 1320);
    }

    string ChestTitle => Model.Chests == 1 ? "autopark_chest_title" : "autopark_chests_title";
    IEnumerable<Node> Words => [_ribbon, _name.Node, _joke.Node, _facts];

    /// <summary>Sets the stage as it is before the box comes.</summary>
    void Dress()
    {
        var (hasChest, best) = (Model.Chests > 0, Model.Cars[0].Car);
        OnRectSizeChanged();
        _stage.Look = hasChest ? RarityLook.Rare : best.Rarity.Look;
        (_box.Heat, _box.Opened) = (0, 0);
        _box.Node.ActiveSelf = hasChest;
        (_box.Node.Transform.LocalPosition, _box.Node.Transform.LocalScale) = (default, Vector3.One);
        _car.ActiveSelf = _leftSmoke.ActiveSelf = _rightSmoke.ActiveSelf = false;
        (_glow.Alpha, _flash.Alpha, _view.Alpha, _shade.Alpha) = (0, 0, 1, Model.Only is null && !hasChest ? 0 : .95f);
        _lock.Node.ActiveSelf = hasChest;
        _shade.Rect.AnchoredPosition = new(0, hasChest ? ShadeOfBox : ShadeOfCar);
        _hint.SetText("tap_to_open");
        (_lock.Rect.AnchoredPosition, _lock.Transform.LocalRotation, _lock.Transform.LocalScale, _lock.Alpha) = (new(0, 40), Quaternion.Identity, Vector3.One, 1);
        _title.SetText(hasChest ? ChestTitle : GetNews());
        foreach (var part in Words.Append(_park.Node).Append(_grid.Node).Append(_hint.Node))
            part.ActiveSelf = false;
        TapArea.Node.ActiveSelf = _skip.Node.ActiveSelf = true;
    }

    /// <summary>The headline: one new car, a copy of one, or several cars and where they come from.</summary>
    string GetNews() => Model.Only is { } only ? only.IsNew ? "autopark_new_car" : "autopark_car_copy"
        : Model.Chests > 0 ? ChestTitle : "autopark_new_cars";

    void Write(CarLootEntry loot)
    {
        var (kit, car, look) = (new Kit(), loot.Car, loot.Car.Rarity.Look);
        _ribbon.DestroyChildren();
        _ribbon.Add(kit.Ribbon($"{car.Rarity}".Localized().InCapitals(), look.Tones, look.Dark, 560, 92).At(Corner.Center).Node);
        _name.Text = car.Config.NameTerm.Localized().InCapitals();
        _joke.SetText(loot.IsNew ? car.Config.JokeTerm : car.IsMaxStars ? "autopark_all_stars" : "autopark_copy_use");
        _facts.DestroyChildren();
        var facts = kit.Row(40, kit.Counter(Icon.Profit, string.Create(CultureInfo.InvariantCulture, $"x{car.IncomeMultiplier:0.##}")).Node,
            kit.Counter(car.Config.Fuel == AutoparkCarFuel.Gas ? Icon.Pump : Icon.Plug, $"autopark_{car.Config.Fuel}".ToLowerInvariant().Localized()).Node).Fill();
        if (loot.Count > 1)
            facts.With(kit.Counter(AutoparkIcons.Copies, $"x{loot.Count}"));
        _facts.Add(facts.Node);
    }

    void Park(AutoparkCar car)
    {
        var bounds = (_carLook.Mesh = car.Config.Model.CloseUp()).Bounds;
        _carLook.Transform.LocalScale = new(CarLength / Math.Max(bounds.Size.Z, Math.Max(bounds.Size.X * 1.9f, bounds.Size.Y * 1.7f)));
    }

    protected override void Clear()
    {
        _cards.Clear();
        _grid.Node.DestroyChildren();
        _bolts.DestroyChildren();
    }
}
