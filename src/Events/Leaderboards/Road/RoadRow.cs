namespace Events;

/// <summary>A row of the road: a driver's card, or a sign. The list reuses it for others while it is scrolled.</summary>
sealed class RoadRow : Component
{
    Kit _kit = new();
    Portraits _portraits;
    RaceLook _look;
    Image _lane;
    Node _shifted, _sign;
    DriverCard _driver;
    Button _won;
    Image _chest, _promised;
    Label _promise, _missing;

    public event Action<Driver>? DriverClicked;
    public event Action<LeaderboardPrize>? PrizeClicked;

    public RoadStop Stop { get; private set; }

    /// <summary>How far the card or sign is moved while the player overtakes.</summary>
    public float Shift { set => _shifted.Rect.AnchoredPosition = new(0, -value); }

    public static RoadRow Make(Portraits portraits, RaceLook look)
    {
        var row = Kit.Make("row", new RoadRow { _portraits = portraits, _look = look });
        row.Build();
        return row;
    }

    public void Show(RoadStop stop, Standings standings)
    {
        Stop = stop;
        _lane.Sprite = RoadSurfaces.Lane(_look.Road, stop.Length);
        _lane.Rect.Size = new(RoadSurfaces.LaneWidth, stop.Length);
        _driver.Node.ActiveSelf = stop.Driver is { IsMe: false };
        _sign.ActiveSelf = stop.Driver is null;
        if (stop.Driver is { IsMe: false } driver)
            Show(driver, stop.Prize);
        else if (stop is { Driver: null, Prize: { } prize })
            ShowSign(prize, standings);
    }

    void Show(Driver driver, LeaderboardPrize? prize)
    {
        _driver.Show(driver, RaceTexts.Points(driver.Score));
        _won.Node.ActiveSelf = prize is not null;
        if (prize is not null)
            _chest.Show(prize, _portraits);
    }

    void ShowSign(LeaderboardPrize prize, Standings standings)
    {
        _promise.Text = prize.To == 1 ? "race_first".Localized() : "race_top".Localized(prize.To);
        var missing = standings.PointsTo(prize);
        _missing.Text = missing > 0 ? "race_points_to_go".ForAmount(missing).Localized(RaceTexts.Points(missing)) : "race_passed".Localized();
        _promised.Show(prize, _portraits);
    }

    void Build()
    {
        _lane = _kit.Surface().At(Corner.TopLeft);
        _driver = _kit.DriverCard();
        _driver.Card.With(_won = _kit.PrizeButton(_chest = _kit.Icon(Icon.Chest, 138), AskForPrize).At(Corner.Right, -18, 2));
        Node.Add(_lane.Node, _shifted = Node.Ui("shifted").Fill().With(_driver, BuildSign()));
        _driver.Card.Clicked += () => DriverClicked?.Invoke(Stop.Driver!);
    }

    Node BuildSign()
    {
        _promise = _kit.Value("", Letters.Outlined(76, 0x0B4A26) with { Align = TextAlign.Left }).Sized(560, 96).At(Corner.Left, 186, 24);
        _missing = _kit.Value("", Letters.Caption(40, 0xD8FFE0) with { Align = TextAlign.Left }).Sized(560, 50).At(Corner.Left, 188, -42);
        return _sign = Node.Ui("sign").Fill().With(_kit.Surface(RoadSurfaces.Sign).Sized(1240, 168).At(Corner.Top, 0, -30).With(
            _kit.Icon(Icon.Up, 92).At(Corner.Left, 60, 0), _promise, _missing,
            _kit.PrizeButton(_promised = _kit.Icon(Icon.Chest, 270), AskForPrize).At(Corner.Right, -50, 10)));
    }

    void AskForPrize()
    {
        if (Stop.Prize is { } prize)
            PrizeClicked?.Invoke(prize);
    }
}
