namespace Features;

partial class StarSheet
{
    const float Height = 1120, Hidden = Height + 260, RowWidth = 1232, SlotSize = 180, PoolSize = 190, SpentSize = 150, StarSize = 136;
    const int SlotsInRow = 6;

    internal Image Frame { get; private init; }
    RowLayout _stars, _pool, _spent;
    GridLayout _slotGrid;
    Label _cap, _capNext, _missing, _poolTitle, _gain;
    KitButton _add, _done;
    Node _work, _below, _result, _flying;
    Image _nextStar;

    /// <summary>For lessons.</summary>
    public KitButton AddButton => _add;

    internal static StarSheet Make(Kit kit)
    {
        var sheet = new StarSheet { Frame = kit.Surface(Surfaces.PopupFrame()).Sized(AutoparkCarScreen.SheetWidth, Height + 120).At(Corner.Bottom, 0, -120) };
        sheet.Frame.TakesTaps = true;
        sheet.Frame.Node.Add(sheet);
        sheet.Build(kit);
        return sheet;
    }

    void Build(Kit kit)
    {
        _add = kit.Button(Look.Green, "autopark_add_star").Sized(640, 150);
        _add.Clicked += AddStar;
        _done = kit.Button(Look.Green, "autopark_great").Large();
        _done.Clicked += Close;
        _slotGrid = kit.Grid(SlotsInRow, SlotSize, SlotSize);
        _slotGrid.Gap = new(16);
        _slotGrid.Align = Corner.Center;
        _work = Node.Ui("work").Fill().With(
            _slotGrid.Sized(RowWidth, 380).At(Corner.Top, 0, -270),
            _below = Node.Ui("below").Fill().With(
                _add.At(Corner.Top, 0, -668), _missing = kit.Text("autopark_need_more", Letters.Caption(46, Letters.LightBrown)).Sized(RowWidth, 150).At(Corner.Top, 0, -668),
                _poolTitle = kit.Value("", Letters.Value(42, Letters.LightBrown)).Sized(RowWidth, 50).At(Corner.Top, 0, -826),
                _pool = kit.Row(22).Sized(RowWidth, PoolSize).At(Corner.Top, 0, -908)));
        _result = Node.Ui("result").Fill().With(
            kit.Text("autopark_new_star", Letters.Title(150, 0x8A3E04)).Sized(RowWidth, 180).At(Corner.Top, 0, -262),
            _gain = kit.Value("", Letters.Value(64, Letters.Green)).Sized(RowWidth, 84).At(Corner.Top, 0, -440),
            (_spent = kit.Row(26)).Sized(RowWidth, SpentSize).At(Corner.Top, 0, -532),
            _done.At(Corner.Top, 0, -690));
        var cap = kit.Card(112, kit.Text("autopark_level_cap", Letters.Caption(46, Letters.LightBrown)), kit.Space(),
            _cap = kit.Value("", Letters.Value(62)), kit.Icon(Icon.Better, 60), _capNext = kit.Value("", Letters.Value(70, Letters.Green)));
        Frame.With(
            (_stars = kit.Row(0).Sized(RowWidth, 140)).At(Corner.Top, Corner.Center, 0, -64), cap.Sized(RowWidth, 112).At(Corner.Top, 0, -140),
            _work, _result, _flying = Node.Ui("flying").At(Corner.Center));
    }

    int Rows => (_slots.Count + SlotsInRow - 1) / SlotsInRow;

    /// <summary>With a single row of slots, the sheet stands lower, and shows more of the car.</summary>
    float Saved => Rows > 1 ? 0 : SlotSize;
    float FrameRest => -120 - Saved;

    /// <summary>Sets the sheet as it is before any copy flies.</summary>
    void Rest()
    {
        _flying.DestroyChildren();
        _slotGrid.Rect.Size = new(RowWidth, SlotSize * Rows + 20);
        _below.Fill(new(0, -Saved, 0, Saved));
        (_work.ActiveSelf, _result.ActiveSelf) = (true, false);
        ShowStars();
        ShowNextStar();
        (_cap.Text, _capNext.Text) = ($"{_car.MaxLevel}", $"{_car.Balance.GetMaxLevel(_car.Stars + 1)}");
    }

    void ShowStars() => _stars.Holding(CarStars.Row(_car, StarSize));

    /// <summary>Where the new star will land, a pale one beats until then.</summary>
    void ShowNextStar()
    {
        var (kit, (picture, place)) = (new Kit(), CarStars.GetNext(_car));
        _nextStar = kit.Icon(picture, StarSize).At(Corner.Center);
        _nextStar.Alpha = .5f;
        _stars.Node.Children[place].Add(kit.Icon(Surfaces.Halo(0xFFE27A), StarSize * 1.6f).At(Corner.Center).Node, _nextStar.Node);
        _nextStar.ScaleTo(1.08f, .8f).From(new(.88f)).Ease(Ease.InOutSine).Forever(Loop.BackAndForth).Unscaled().Link(_nextStar.Node);
    }

    void Show()
    {
        var kit = new Kit();
        var (next, missing) = (_slots.IndexOf(null), _slots.Count(slot => slot is null));
        _slotGrid.Holding([.. _slots.Index().Select(slot => Slot(kit, slot.Index, slot.Index == next && Pool.Any(car => CopiesLeft(car) > 0)))]);
        _add.Node.ActiveSelf = missing == 0;
        _missing.Node.ActiveSelf = missing > 0;
        _missing.SetText("autopark_need_more", missing);
        _poolTitle.SetText(_inventory.IsOwnStarFodder(_car) ? "autopark_own_copies" : "autopark_any_copies",
            (_inventory.IsOwnStarFodder(_car) ? _car.Config.NameTerm : $"{_inventory.GetStarFodder(_car)}").Localized());
        _pool.Holding(Pool is [] ? [kit.Text("autopark_not_found", Letters.Caption(46, Letters.LightBrown)).Sized(RowWidth, 60).Node] : [.. Pool.Select(car => PoolCard(kit, car))]);
    }

    Node Slot(Kit kit, int number, bool isNext)
    {
        if (_slots[number] is { } car)
        {
            var filled = CarTile.Button(kit, car, SlotSize);
            filled.Clicked += () => TakeBack(number);
            return filled.Node;
        }
        var empty = kit.Surface(Surfaces.Plate(Tones.Sand, 30)).Sized(SlotSize, SlotSize).With(kit.Icon(Icon.Plus, 60).At(Corner.Center));
        empty.Alpha = isNext ? 1 : .55f;
        if (isNext)
            empty.ScaleTo(1.08f, .8f).Ease(Ease.InOutSine).Forever(Loop.BackAndForth).Unscaled().Link(empty.Node);
        return empty.Node;
    }

    Node PoolCard(Kit kit, AutoparkCar car)
    {
        var card = CarTile.Button(kit, car, PoolSize);
        card.Clicked += () => Put(car);
        card.With(kit.Badge($"{CopiesLeft(car)}", 64));
        if (CopiesLeft(car) < 1)
            card.Node.GetOrAdd<Group>().Alpha = .5f;
        return card.Node;
    }
}

/// <summary>A car in a small frame in the colour of its rarity.</summary>
static class CarTile
{
    public static Image Picture(Kit kit, AutoparkCar car, float size) =>
        kit.Surface(Surfaces.Window(car.Rarity.Look, new(size), size * .16f)).Sized(size, size).With(kit.Photo(car.Config.Photo, size * .94f).At(Corner.Center));

    public static Button Button(Kit kit, AutoparkCar car, float size)
    {
        var button = kit.TapArea().Sized(size, size);
        button.ShrinkWhilePressed(button, .94f);
        return button.With(Picture(kit, car, size).At(Corner.Center));
    }
}

static partial class TurntableParts
{
    public static StarSheet StarSheet(this Kit kit) => Features.StarSheet.Make(kit);
}
