using System.Numerics;

namespace Events;

/// <summary>Tanks that come out of a tunnel, and go home up the belt.</summary>
static class WayHome
{
    /// <summary>Metres per second, and metres from one tank to the next.</summary>
    const float Speed = 2.6f, Apart = 9;

    const float Tunnel = 13.4f, Beside = .5f;

    static readonly ToyTank[] Tanks = [ToyTanks.Scout, ToyTanks.DuckCarrier, ToyTanks.Digger];

    static readonly BezierPath Way = new PathPen(new(Tunnel + 1, 0, Beside), -Vector3.UnitX).Straight(new(Slide.Belt + 3.2f, 0, Beside))
        .To(new(Slide.Belt, 0, -2.6f), -Vector3.UnitZ).Straight(new(Slide.Belt, 0, 1 - Slide.Curtain)).Done();

    /// <summary>The tunnel: a block with a hole, as every toy railway has one. It stands beside the foot of the slide.</summary>
    public static readonly Prop Block = new("toy tunnel", mesh =>
    {
        foreach (var side in new[] { -1, 1 })
            mesh.Box(new(0, 0, side * 1.9f), new(3.4f, 3, .7f), Toy.Orange, .1f);
        mesh.Box(new(0, 2.6f, 0), new(3.6f, .7f, 4.7f), Toy.Violet, .1f).Box(new(1.5f, 0, 0), new(.3f, 2.8f, 3.4f), 0x2B2C45, 0);
    });

    public static IEnumerable<Node> Riders() => Tanks.Select((tank, number) =>
    {
        var paint = CarPaint.All[number + 1];
        var rider = new Node(tank.Name) { new MeshRenderer { Mesh = tank.Mesh(paint), Material = SignPainter.Material, Tint = paint.Body, Moves = true } };
        return rider.Doing(time => Ride(time * Speed - number * Apart));
    }).Append(Block.Standing().At(Tunnel, 0, Beside));

    static Pose Ride(float distance)
    {
        var round = Math.Max(Way.Length, Tanks.Length * Apart);
        distance = Math.Min((distance % round + round) % round, Way.Length);
        var place = Way.PointAt(distance);
        var slope = float.RadiansToDegrees(MathF.Atan(Slide.Height(.5f - place.Z) - Slide.Height(-place.Z - .5f)));
        return new(place with { Y = Slide.Height(-place.Z) + .1f }, Way.RotationAt(distance) * Rotations.Euler(-slope, 0));
    }
}
