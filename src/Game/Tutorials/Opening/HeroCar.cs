using Engine;

namespace Game;

/// <summary>The pickup that gives the hero a lift. It is no part of the traffic.</summary>
sealed class HeroCar(FakeCar body) : Component
{
    static readonly CarKind Kind = new(Cars.Pickup);
    static readonly CarPaint Paint = CarPaint.All[0];

    public static HeroCar Make()
    {
        var look = new Node("body") { new MeshRenderer { Mesh = Kind.Model.Mesh(Paint), Tint = Paint.Body, Material = SignPainter.Material, Moves = true } };
        var body = new FakeCar(Kind.Model.Wheels) { Body = look.Transform };
        var car = new HeroCar(body);
        _ = new Node("hero car") { car, body, new GroundShadow(), new HeadLights(Kind), look };
        return car;
    }

    public void PlaceAt(BezierPath path, float distance) => Transform.SetPose(path.PointAt(distance), path.RotationAt(distance));

    /// <param name="pace">How the way is spread over the time: it brakes, or it pulls away.</param>
    public async Task Drive(BezierPath path, float seconds, Ease pace, CancellationToken token)
    {
        var (driven, speed) = (0f, 0f);
        await Tween.Between(0, path.Length, seconds, distance =>
        {
            body.CacheCurrentState(speed);
            (driven, speed) = (distance, Clock.Delta > 0 ? (distance - driven) / Clock.Delta : speed);
            PlaceAt(path, distance);
            body.ApplyNewState(speed, Clock.Delta);
        }, this).Ease(pace).Link(Node).Wait(token);
        token.ThrowIfCancellationRequested();
    }
}
