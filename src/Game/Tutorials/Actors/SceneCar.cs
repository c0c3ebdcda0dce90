namespace Game;

/// <summary>A car that plays in a scene. It is no part of the traffic, and hidden until it is parked or arrives.</summary>
public sealed class SceneCar : Component
{
    /// <summary>Metres per second, on average: it brakes before it stands, and pulls away.</summary>
    const float Cruising = 13;

    readonly SceneRoad _road;
    readonly FakeCar _fakeCar;
    bool _isDriving;

    SceneCar(SceneRoad road, FakeCar fakeCar) => (_road, _fakeCar) = (road, fakeCar);

    /// <summary>The part that leans and bounces. Loads and lamps are put on it.</summary>
    public Node Body => _fakeCar.Body.Node;

    public static SceneCar Make(SceneRoad road, CarKind kind, CarPaint paint)
    {
        var look = new Node("body") { new MeshRenderer { Mesh = kind.Model.Mesh(paint), Tint = paint.Body, Material = SignPainter.Material, Moves = true } };
        var body = new FakeCar(kind.Model.Wheels) { Body = look.Transform };
        var car = new SceneCar(road, body);
        _ = new Node(kind.Model.Name) { car, body, new GroundShadow(), new HeadLights(kind), look };
        car.Node.ActiveSelf = false;
        return car;
    }

    public SceneCar Park(Pose place)
    {
        Node.ActiveSelf = true;
        Transform.SetPose(place.Position, place.Rotation);
        return this;
    }

    /// <summary>Comes down the road, and stops at a place.</summary>
    /// <inheritdoc cref="SceneRoad.WayTo"/>
    public Task ArriveAt(Pose stop, float from, CancellationToken token, float speed = Cruising, float? lane = null) =>
        Drive(_road.WayTo(stop, from, lane), speed, Ease.OutQuad, token);

    /// <summary>Drives into its lane and away. A car that stands the other way round turns back first.</summary>
    /// <inheritdoc cref="SceneRoad.WayFrom"/>
    public async Task DriveOff(float to, CancellationToken token, float speed = Cruising, params (float East, float South)[] by)
    {
        await Drive(_road.WayFrom(Pose.Of(Transform), to, by), speed, Ease.InQuad, token);
        Node.ActiveSelf = false;
    }

    /// <summary>Drives along a path in a time that follows from its length, so the car always arrives.</summary>
    /// <param name="speed">Metres per second, on average.</param>
    /// <param name="pace">How the way is spread over the time: it brakes, or it pulls away.</param>
    public async Task Drive(BezierPath path, float speed, Ease pace, CancellationToken token)
    {
        (Node.ActiveSelf, _isDriving) = (true, true);
        var (driven, current) = (0f, 0f);
        await Tween.Between(0, path.Length, path.Length / speed, distance =>
        {
            _fakeCar.CacheCurrentState(current);
            (driven, current) = (distance, Clock.Delta > 0 ? (distance - driven) / Clock.Delta : current);
            Transform.SetPose(path.PointAt(distance), path.RotationAt(distance));
            _fakeCar.SetIsNonRoad(!_road.Covers(Transform.Position), allowDust: true);
            _fakeCar.ApplyNewState(current, Clock.Delta);
        }, this).Ease(pace).Link(Node).OnComplete(() =>
        {
            _fakeCar.SetIsNonRoad(false, allowDust: false);
            _isDriving = false;
        }).Wait(token);
        token.ThrowIfCancellationRequested();
    }

    protected override void OnUpdate()
    {
        if (!_isDriving)
            _fakeCar.Idle(Clock.Delta);
    }
}
