using System.Numerics;
using Engine;

namespace Game;

/// <summary>A car that plays in a scene. It is no part of the traffic, and goes where it is driven.</summary>
public sealed class SceneCar : Component
{
    readonly FakeCar _fakeCar;

    SceneCar(FakeCar fakeCar) => _fakeCar = fakeCar;

    /// <summary>What leans and bounces. Loads and lamps are put on it.</summary>
    public Node Body => _fakeCar.Body.Node;

    public static SceneCar Make(CarKind kind, CarPaint paint)
    {
        var look = new Node("body") { new MeshRenderer { Mesh = kind.Model.Mesh(paint), Tint = paint.Body, Material = SignPainter.Material, Moves = true } };
        var body = new FakeCar(kind.Model.Wheels) { Body = look.Transform };
        var car = new SceneCar(body);
        _ = new Node(kind.Model.Name) { car, body, new GroundShadow(), new HeadLights(kind), look };
        return car;
    }

    public void PlaceAt(BezierPath path, float distance) => Transform.SetPose(path.PointAt(distance), path.RotationAt(distance));

    /// <summary>Arrives in any case: what a path lacks in length, the time makes up for.</summary>
    /// <param name="pace">How the way is spread over the time: it brakes, or it pulls away.</param>
    public async Task Drive(BezierPath path, float seconds, Ease pace, CancellationToken token)
    {
        var (driven, speed) = (0f, 0f);
        await Tween.Between(0, path.Length, seconds, distance =>
        {
            _fakeCar.CacheCurrentState(speed);
            (driven, speed) = (distance, Clock.Delta > 0 ? (distance - driven) / Clock.Delta : speed);
            PlaceAt(path, distance);
            _fakeCar.ApplyNewState(speed, Clock.Delta);
        }, this).Ease(pace).Link(Node).Wait(token);
        token.ThrowIfCancellationRequested();
    }
}
