namespace Events;

/// <summary>Now and then the sign goes up, all engines wait, and the ducks cross.</summary>
sealed class DuckWalk : Component
{
    /// <summary>Metres from the middle of the road to where the ducks wait, and between two of them.</summary>
    const float Kerb = 4.9f, Apart = .85f;

    /// <summary>Metres before the crossing between which tanks are stopped: nearer ones couldn't brake in time, farther ones needn't yet.</summary>
    const float Near = 8, Far = 12;

    /// <summary>Metres before the crossing at which they stand.</summary>
    const float Line = 4.5f;

    const float Speed = 2.8f;

    static readonly (float Shortest, float Longest) Pause = (35, 70);

    readonly Node[] _ducks;
    readonly Node _board;
    readonly Action<TrafficCar> _hold;
    readonly Dictionary<TrafficCar, Tween> _waiting = [];
    TrafficService? _traffic;
    float _pause = 5, _way;
    int _to = 1;
    bool _isClosed, _isClear;

    public DuckWalk(Node[] ducks, Node board) => (_ducks, _board, _hold) = (ducks, board, Hold);

    public void Construct(TrafficService traffic) => _traffic = traffic;

    protected override void OnEnable() => Show();

    protected override void OnUpdate()
    {
        if (_pause > 0)
        {
            if ((_pause -= Delta) <= 0)
                Close();
            return;
        }
        _isClear = true;
        _traffic?.Paths.ForEach(_hold);
        if (_way == 0 && !_isClear)
            return;
        _way += Speed * Delta;
        Show();
        if (_way > 2 * Kerb + Apart * (_ducks.Length - 1))
            Open();
    }

    protected override void OnDisable() => Release();

    /// <summary>Lets the ducks cross now.</summary>
    public void Cross()
    {
        _pause = 0;
        Close();
    }

    void Close()
    {
        _isClosed = true;
        _ = _board.PunchRotation(new(0, 0, 25), .7f, 5).Link(Node);
    }

    void Open()
    {
        (_isClosed, _way, _to, _pause) = (false, 0, -_to, Runtime.Current.Random.Range(Pause.Shortest, Pause.Longest));
        Release();
        Show();
    }

    /// <summary>Stops a tank that comes near, and notes whether one is still on the crossing.</summary>
    void Hold(TrafficCar car)
    {
        var place = car.MovableTransform.Position;
        if (place.Y < -1 || MathF.Abs(place.X - Transform.Position.X) > RoadCourse.HalfWidth + .5f)
            return;
        var before = (Transform.Position.Z - place.Z) * MathF.Sign(car.MovableTransform.Forward.Z);
        if (_isClosed && before is > Near and < Far && !car.ForceStopped && !_waiting.ContainsKey(car))
            _waiting[car] = Tween.Between(1, .02f, 2 * (before - Line) / car.TopSpeed, speed => car.LocalMaxSpeedCoefficient = speed, car)
                .Link(car.Node).OnComplete(car.ForceStop);
        _isClear &= before is < -4 or > Near || car.ForceStopped;
    }

    void Release()
    {
        foreach (var (car, braking) in _waiting)
        {
            braking.Kill();
            car.LocalMaxSpeedCoefficient = 1;
            car.ReturnMotion();
        }
        _waiting.Clear();
    }

    /// <summary>Places the ducks, which waddle one behind the other. On the way back, the last is the first.</summary>
    void Show()
    {
        for (var i = 0; i < _ducks.Length; i++)
        {
            var (place, step) = (_to > 0 ? i : _ducks.Length - 1 - i, _way > 0 ? MathF.Sin(_way * 7 + i) : 0);
            var way = _way - Kerb - place * Apart;
            var aside = Math.Max(0, MathF.Abs(way) - Kerb);
            _ducks[i].Transform.LocalPosition = new(_to * Math.Clamp(way, -Kerb, Kerb), MathF.Abs(step) * .12f, i % 2 * .3f - aside);
            _ducks[i].Transform.LocalRotation = Rotations.Euler(0, aside == 0 ? _to * -90 : way < 0 ? 180 : 0, step * 12);
        }
    }
}
