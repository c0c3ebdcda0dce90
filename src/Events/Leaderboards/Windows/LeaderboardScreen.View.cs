using R3;

namespace Events;

partial class LeaderboardScreen
{
    const float HeadHeight = 926, LowHeadHeight = 150;
    const uint Dark = 0x123C8A;

    /// <summary>The places of the first three's numbers, from the upper edge, and the colours of their metals.</summary>
    static readonly (float X, float Y, RarityLook Look)[] Plates =
    [
        (0, 682, new(Tones.Gold, 0x8A3E04, 0xFFF3B8)), (-350, 728, new(new(0xE4ECF8, 0x8FA2C4), 0x3D4F78, 0xFFFFFF)),
        (350, 766, new(new(0xF0A868, 0xB8602E), 0x6A2E10, 0xFFFFFF)),
    ];

    readonly Kit _kit = new();
    Group _whole;
    Podium _podium;
    RaceRoad _road;
    Node _winners, _board, _waiting, _alone, _smallField;
    ColumnLayout _trouble;
    Label _title;
    Pill _timer, _rivals;
    RoundButton _info;
    KitButton _close, _again;

    protected override Node Build(Kit kit)
    {
        var whole = Node.Ui("leaderboard").Fill();
        whole.Add(_whole = new());
        _again = kit.Button(Look.Green, "race_again").Sized(560, 165);
        _trouble = kit.Column(30, kit.Empty(Icon.Plug, "race_no_answer"), _again).At(Corner.Center);
        _trouble.Node.Add(new SizeFitter());
        // In a landscape window, the stand is as high as the window, and the road runs beside it.
        var stand = Node.Ui("stand").Fill().Lies(stand => stand.Fill(new(0, 0, Kit.PageWidth, 0)));
        stand.Add(new Mask());
        return Lying.Framed(whole.With(
            stand.With(
                Sky(kit).Lies(sky => sky.Fill()),
                _podium = Kit.Make("podium", new Podium()).Across(0, HeadHeight).Lies(podium => podium.Fill()),
                Node.Ui("near").Sized(Kit.PageWidth, HeadHeight).At(Corner.Top).Lies(near =>
                {
                    near.At(Corner.Bottom);
                    near.Rect.LocalScale = new(Events.Podium.NearnessLying, Events.Podium.NearnessLying, 1);
                }).With(
                    // The lesson lights as much as this, so that its arrow and its words have room above the heads.
                    _winners = Node.Ui("winners").Fill().Lies(winners => winners.Sized(1040, 700).At(Corner.Bottom)))),
            kit.Surface(Surfaces.Plate(new(0x1F7BE4, 0x3F9CF4), 1)).Sized(0, 0).Lies(head => head.Sized(Kit.PageWidth, LowHeadHeight).At(Corner.TopRight)),
            kit.Surface(Surfaces.Plate(Tones.Cream, 1)).Fill(new(0, HeadHeight, 0, 0)).Lies(road => road.AtRight(head: LowHeadHeight)).With(
                _board = Node.Ui("board").Fill(),
                _waiting = Node.Ui("waiting").Fill().With(kit.RadioWaves()),
                _trouble),
            Finish(kit).Lies(line => line.At(Corner.TopRight, Corner.Left, -Kit.PageWidth, -LowHeadHeight)),
            _title = kit.Text("", Letters.Title(104, Dark)).Sized(860, 130).At(Corner.Top, 0, -16)
                .Lies(title => title.Sized(Math.Min(860, Lying.Width - Kit.PageWidth - 20), 130).At(Corner.Top, -Kit.PageWidth / 2, -16)),
            kit.Row(14, _timer = kit.Timer(size: 38), _rivals = kit.Tag("", TagLook.Blue, 35, 65)).Sized(900, 66).At(Corner.Top, 0, -146)
                .Lies(row => row.At(Corner.TopRight, -400, -38)),
            _info = kit.RoundButton(Icon.Info, 104).At(Corner.TopLeft, 32, -25).Lies(info => info.At(Corner.TopRight, -180, -25)),
            _close = kit.CloseButton().At(Corner.TopRight, -29, -18)));
    }

    /// <summary>Shows the way to the event's pass: below the rules, or beside them in a landscape window.</summary>
    void ShowPass(RacePass? pass)
    {
        if (pass is null)
            return;
        var button = _kit.RoundButton(pass.Mark, 104).At(Corner.TopLeft, 32, -145).Lies(button => button.At(Corner.TopRight, -300, -25));
        // Money is earned behind this window, too.
        WhileOpen(_clocks.Seconds.AsUnitObservable().Prepend(Unit.Default).Subscribe(_ => button.Badge.Count = Model.Pass?.Ready ?? 0));
        button.Clicked += () =>
        {
            CloseByFade();
            pass.Show();
        };
        _info.Node.Parent!.Add(button.Node);
    }

    static Node Sky(Kit kit)
    {
        var sky = kit.Surface(RoadSurfaces.Sky).Across(0, HeadHeight);
        foreach (var (x, y, size) in new[] { (-590f, 130f, 1f), (130, 16, .8f), (560, 170, 1), (-1350, 90, 1.2f), (1400, 60, 1.1f) })
            sky.With(kit.Icon(RoadSurfaces.Cloud).Sized(260 * size, 120 * size).At(Corner.Top, Corner.Center, x, -y).Stirring(new Drift(Phase: x)));
        return sky.Node;
    }

    /// <summary>The chequered line between podium and road, as wide as the window.</summary>
    static Node Finish(Kit kit)
    {
        var line = Node.Ui("finish").Sized(3 * Kit.PageWidth, 30).At(Corner.Top, Corner.Center, 0, -HeadHeight);
        foreach (var x in new[] { -Kit.PageWidth, 0, Kit.PageWidth })
            line.With(kit.Icon(RoadSurfaces.Checkers).Sized(Kit.PageWidth, 30).At(Corner.Center, x, 0));
        return line;
    }

    void ShowRoad(RaceLook look)
    {
        _title.SetText(look.Title);
        var column = Bands.Column();
        _road = RaceRoad.Make(_kit, _portraits, look);
        var ground = Surfaces.Plate(look.Ground, 1);
        _alone = _kit.Empty(Icon.Trophy, "race_alone").Sized(860, 700).At(Corner.Center, 100, -60).Node;
        _smallField = _kit.Empty(Icon.Road, "race_small_field").Sized(860, 700).At(Corner.Bottom, 100, -60).Node;
        _board.With(_kit.Surface(ground).Fill(), _kit.Pattern(Icon.Trophy).Fill(), column.With(_kit.Surface(ground).Fill(), _alone, _smallField, _road));
        _road.DriverClicked += driver => ShowBadges(driver).Detach();
        _road.PrizeClicked += ShowPrize;
        _road.SignPassed += _podium.Cheer;
        _podium.Show([]);
    }

    void ShowWaiting() => Show(waiting: true, trouble: false);

    void ShowTrouble() => Show(waiting: false, trouble: true);

    void Show(Standings standings)
    {
        Show(waiting: false, trouble: false);
        var winners = standings.Drivers.Take(Plates.Length).ToArray();
        _podium.Show([.. winners.Select(driver => Avatars.Of(driver.Profile._avt).Look)]);
        _podium.Cheer();
        _winners.DestroyChildren();
        foreach (var (driver, plate) in winners.Zip(Plates))
            _winners.With(Plate(driver, plate.Look, plate.X, plate.Y));
        var rivals = standings.Drivers.Count(driver => driver.IsComputer);
        _rivals.Text = rivals == 0 ? "" : "race_rivals".Localized(rivals);
        _rivals.Node.ActiveSelf = rivals > 0;
        _alone.ActiveSelf = standings.Drivers.Count == 1;
        _smallField.ActiveSelf = standings.Drivers.Count is 2 or 3;
        _road.Show(standings, Model.Prizes, Model.SeenPlace);
        Model.SeenPlace = standings.Me.Place;
    }

    /// <summary>The number on a block, and the driver's name.</summary>
    Node Plate(Driver driver, RarityLook metal, float x, float y)
    {
        var number = HeadHeight - y;
        var plate = _kit.TapArea().Sized(340, 620).At(Corner.Bottom, x, 0).With(
            _kit.Icon(Surfaces.Disc(metal.Tones, 108, 7), 108).At(Corner.Bottom, Corner.Center, 0, number)
                .With(_kit.Value($"{driver.Place:N0}", Letters.Outlined(72, metal.Dark)).Fill(new(8, 6, 8, 0))),
            _kit.Value(driver.Name, Letters.Outlined(38, metal.Dark)).Sized(336, 48).At(Corner.Bottom, 0, number - 100),
            _kit.Value(RaceTexts.Points(driver.Score), Letters.Outlined(36, metal.Dark) with { Color = Color.Hex(0xFFF0B0) }).Sized(336, 44).At(Corner.Bottom, 0, number - 140));
        plate.Clicked += () => ShowBadges(driver).Detach();
        if (Model.Prizes.Of(driver.Place) is { } prize)
        {
            var chest = _kit.Icon(Icon.Chest, 150);
            chest.Show(prize, _portraits);
            plate.With(_kit.PrizeButton(chest, () => ShowPrize(prize)).At(Corner.Bottom, Corner.Center, 118, number + 94));
        }
        return plate.Node;
    }

    void Show(bool waiting, bool trouble) =>
        (_waiting.ActiveSelf, _trouble.Node.ActiveSelf, _road.Node.ActiveSelf, _rivals.Node.ActiveSelf, _alone.ActiveSelf, _smallField.ActiveSelf) =
        (waiting, trouble, !waiting && !trouble, false, false, false);

    protected override Tween FadeIn() => _whole.FadeTo(1, CoverDelay).From(0).Unscaled();
    protected override Tween FadeOut() => _whole.FadeTo(0, .2f).Unscaled();
}

static class Bands
{
    /// <summary>A column as high as the window, and as wide as a page.</summary>
    public static Node Column()
    {
        var column = Node.Ui("column").Sized(Kit.PageWidth, 0);
        (column.Rect.AnchorMin, column.Rect.AnchorMax) = (Corner.Bottom, Corner.Top);
        column.Rect.Offsets = new(-Kit.PageWidth / 2, 0, -Kit.PageWidth / 2, 0);
        return column;
    }

    /// <summary>Stretches a band over the window's width, between two heights below its upper edge.</summary>
    public static T Across<T>(this T band, float top, float bottom) where T : IPlaced
    {
        var rect = band.Transform.Node.Rect;
        (rect.AnchorMin, rect.AnchorMax) = (Corner.TopLeft, Corner.TopRight);
        rect.Offsets = new(0, top, 0, -bottom);
        return band;
    }
}
