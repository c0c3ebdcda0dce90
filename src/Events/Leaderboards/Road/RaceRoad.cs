namespace Events;

/// <summary>
/// The ranking as a highway: drivers from the first to the last, and signs that promise prizes. The player's card stays in sight wherever the road is
/// scrolled to. If he has overtaken others since he last looked, he is seen doing it.
/// </summary>
sealed class RaceRoad : Component
{
    /// <summary>How many seconds it takes to pass one driver, and to pass all of them at most.</summary>
    const float PassTime = .32f, LongestRace = 3.2f;

    readonly ScrollView _scroll;
    readonly RecycledList<RoadRow> _list;
    readonly OwnRow _me;
    IReadOnlyList<RoadStop> _stops = [];
    Standings _standings;
    RoadStop _own;

    /// <summary>Where the player's card is on the road; it moves while he overtakes.</summary>
    float _position;

    RaceRoad(ScrollView scroll, RecycledList<RoadRow> list, OwnRow me)
    {
        (_scroll, _list, _me) = (scroll, list, me);
        list.Shown += Fill;
        scroll.Changed += Place;
        me.Clicked += AskForMe;
        me.PrizeClicked += AskForPrize;
    }

    public Node Me => _me.Node;

    public event Action<Driver>? DriverClicked;
    public event Action<LeaderboardPrize>? PrizeClicked;

    /// <summary>The player passes the sign of a prize, and has won it with that.</summary>
    public event Action? SignPassed;

    public static RaceRoad Make(Kit kit, Portraits portraits, RaceLook look)
    {
        var content = Node.Ui("road").Sized(Kit.PageWidth, 0).At(Corner.Top);
        var scroll = Kit.Make("drivers", new ScrollView { Content = content.Rect });
        RaceRoad? road = null;
        var list = new RecycledList<RoadRow>(() =>
        {
            var row = RoadRow.Make(portraits, look);
            row.DriverClicked += driver => road!.DriverClicked?.Invoke(driver);
            row.PrizeClicked += prize => road!.PrizeClicked?.Invoke(prize);
            return row;
        });
        var me = OwnRow.Make(portraits, look).At(Corner.Top);
        road = new(scroll, list, me);
        scroll.Node.Add(new Image { Color = Color.Clear });
        scroll.Node.Add(list);
        // With few drivers, the road is longer than the list.
        const float length = 30 * RoadSurfaces.Piece;
        var lane = kit.Surface(RoadSurfaces.Lane(look.Road, length)).Sized(RoadSurfaces.LaneWidth, length).At(Corner.TopLeft);
        var whole = Node.Ui("race").Fill().With(lane, scroll.Fill().With(content), me);
        whole.Add(new Mask());
        whole.Add(road);
        me.Node.ActiveSelf = false;
        return road;
    }

    /// <param name="place">The player's place when he last looked; 0 if he never did.</param>
    public void Show(Standings standings, IReadOnlyList<LeaderboardPrize> prizes, int place)
    {
        this.KillTweens();
        (_standings, _stops) = (standings, RoadStop.Line(standings, prizes));
        _own = _stops.First(stop => stop.Driver is { IsMe: true });
        var gained = Math.Max(0, place - standings.Me.Place);
        _me.Node.ActiveSelf = true;
        _me.Show(standings.Me, standings.Me.Score > 0 ? _own.Prize : null, gained);
        _position = _own.Top;
        _list.Fill(_stops.Select(stop => stop.Length));
        if (gained > 0 && _stops.LastOrDefault(stop => stop.Driver?.Place <= place) is { } last)
            Overtake(last.Bottom - _own.Length, gained);
        else
            MoveTo(_own.Top);
    }

    protected override void OnRectSizeChanged() => Place();

    void AskForMe() => DriverClicked?.Invoke(_standings.Me);
    void AskForPrize() => PrizeClicked?.Invoke(_own.Prize!);

    void Fill(RoadRow row, int index)
    {
        row.Show(_stops[index], _standings);
        row.Shift = ShiftOf(row.Stop);
    }

    void Overtake(float from, int gained)
    {
        MoveTo(from);
        _me.IsFast = true;
        Tween.To(this, () => _position, MoveTo, _own.Top, Math.Min(LongestRace, gained * PassTime)).Ease(Ease.InOutSine).Delay(.6f).Unscaled()
            .OnComplete(() => _me.IsFast = false);
    }

    void MoveTo(float position)
    {
        var ahead = SignsAhead();
        _position = position;
        if (SignsAhead() < ahead)
            SignPassed?.Invoke();
        var room = _scroll.Rect.Height;
        _scroll.Stop();
        _scroll.Offset = new(0, Math.Clamp(_position - (room - _own.Length) * .4f, 0, _scroll.Range.Y));
        foreach (var (_, row) in _list.Visible)
            row.Shift = ShiftOf(row.Stop);
        _me.Place = _standings.Me.Place + _stops.Count(stop => stop.Driver is { IsMe: false } && stop.Top > _own.Top && ShiftOf(stop) < -_own.Length / 2);
        Place();
    }

    /// <summary>How many of the signs that the player has won are still ahead of him while he overtakes.</summary>
    int SignsAhead() => _stops.Count(stop => stop.Driver is null && stop.Top > _own.Top && ShiftOf(stop) < -_own.Length / 2);

    /// <summary>How far a driver or sign is moved: those that the player has yet to pass are still ahead of him, by the length of his card.</summary>
    float ShiftOf(RoadStop stop)
    {
        if (stop.Top <= _own.Top)
            return 0;
        var before = stop.Top - _own.Length;
        return -_own.Length * Math.Clamp((_position - before) / stop.Length, 0, 1);
    }

    /// <summary>Puts the player's card at its place, or at the edge of the list if its place is out of sight.</summary>
    void Place()
    {
        if (_stops is [])
            return;
        const float edge = 12;
        var lowest = _scroll.Rect.Height - _own.Length - edge;
        _me.Rect.AnchoredPosition = new(0, -Math.Clamp(_position - _scroll.Offset.Y, edge, Math.Max(edge, lowest)));
    }
}
