using System.Numerics;

namespace Events;

/// <summary>Now and then the sign goes up, all engines wait, and the ducks cross.</summary>
sealed class DuckWalk(Node[] ducks, Node board) : Component
{
    /// <summary>Metres from the middle of the road to where they wait, and between two of them.</summary>
    const float Kerb = 4.9f, Apart = .85f;

    /// <summary>Metres before the crossing at which a tank still comes to a halt in time, and from which it has to.</summary>
    const float Near = 8, Far = 12;

    const float Speed = 2.8f;

    static readonly (float Shortest, float Longest) Pause = (35, 70);

    readonly List<TrafficCar> _waiting = [];
    Infos _infos;
    float _pause = 5, _way;
    int _to = 1;
    bool _isClosed;

    public void Construct(Infos infos) => _infos = infos;

    protected override void OnEnable() => Show();

    protected override void OnUpdate()
    {
        if (_pause > 0)
        {
            if ((_pause -= Delta) <= 0)
                Close();
            return;
        }
        var isClear = Hold();
        if (_way == 0 && !isClear)
            return;
        _way += Speed * Delta;
        Show();
        if (_way > 2 * Kerb + Apart * (ducks.Length - 1))
            Open();
    }

    protected override void OnDisable() => Release();

    void Close()
    {
        _isClosed = true;
        _ = board.PunchRotation(new(0, 0, 25), .7f, 5).Link(Node);
    }

    void Open()
    {
        (_isClosed, _way, _to, _pause) = (false, 0, -_to, Runtime.Current.Random.Range(Pause.Shortest, Pause.Longest));
        Release();
        Show();
    }

    /// <summary>Halts who comes, and tells whether nobody is on the crossing any more.</summary>
    bool Hold()
    {
        var (cars, isClear) = (_infos.All<TrafficCar>(), true);
        for (var i = 0; i < cars.Count; i++)
        {
            var (place, ahead) = (cars[i].MovableTransform.Position, cars[i].MovableTransform.Forward.Z);
            if (place.Y < -1 || MathF.Abs(place.X - Transform.Position.X) > RoadCourse.HalfWidth + .5f)
                continue;
            var before = (Transform.Position.Z - place.Z) * MathF.Sign(ahead);
            if (_isClosed && before is > Near and < Far && !cars[i].ForceStopped)
            {
                cars[i].ForceStop();
                _waiting.Add(cars[i]);
            }
            isClear &= before is < -4 or > Near || cars[i].ForceStopped;
        }
        return isClear;
    }

    void Release()
    {
        foreach (var car in _waiting)
            car.ReturnMotion();
        _waiting.Clear();
    }

    /// <summary>One behind the other, waddling. On the way back, the last is the first.</summary>
    void Show()
    {
        for (var i = 0; i < ducks.Length; i++)
        {
            var (place, step) = (_to > 0 ? i : ducks.Length - 1 - i, _way > 0 ? MathF.Sin(_way * 7 + i) : 0);
            ducks[i].Transform.LocalPosition = new(_to * (_way - Kerb - place * Apart), MathF.Abs(step) * .12f, i % 2 * .3f);
            ducks[i].Transform.LocalRotation = Rotations.Euler(0, _to * -90, step * 12);
        }
    }
}
