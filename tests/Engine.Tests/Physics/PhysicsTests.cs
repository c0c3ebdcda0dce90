using System.Numerics;

namespace Engine.Tests;

public sealed class PhysicsTests : IDisposable
{
    static readonly Ray Down = new(new(0, 100, 0), -Vector3.UnitY);

    readonly Runtime _game = new();
    readonly RayHit[] _hits = new RayHit[10];

    public void Dispose() => _game.Dispose();

    T Place<T>(T collider, Vector3 position, int layer = 0) where T : Collider
    {
        var node = new Node(collider.GetType().Name) { collider };
        node.Layer = layer;
        node.Transform.Position = position;
        _game.Scenes.Active.Add(node);
        return collider;
    }

    Collider[] Cast(uint layers = ~0u) =>
        [.. _hits[.._game.Physics.Cast(Down, _hits, layers)].Select(hit => hit.Collider)];

    [Fact]
    public void A_ray_meets_what_is_there_the_nearest_first()
    {
        var box = Place(new BoxCollider { Size = new(2, 4, 2) }, new(.9f, 0, 0));
        var ball = Place(new SphereCollider { Center = Vector3.UnitX, Radius = 2 }, new(0, 10, 0), layer: 3);
        Place(new BoxCollider(), new(2, 20, 0));
        var roof = Place(new BoxCollider { Size = new(2) }, new(0, 40, 0));

        Assert.Equal([roof, ball, box], Cast());
        Assert.Equal(100 - 10 - MathF.Sqrt(3), _hits[1].Distance, .001f);
        Assert.Equal(new(0, 2, 0), _hits[2].Point);
        Assert.Equal([ball], Cast(layers: 1 << 3));

        ball.Enabled = false;
        roof.Node.ActiveSelf = false;
        box.Transform.Position = new(1.1f, 0, 0);
        Assert.Empty(Cast());

        // Turned by 45 degrees and twice as large, it reaches the ray again.
        box.Transform.Rotation = Rotations.Yaw(45);
        box.Transform.LocalScale = new(2);
        Assert.Equal([box], Cast());
        Assert.Equal(96, _hits[0].Distance, .001f);
    }

    [Fact]
    public void Of_too_many_the_nearest_are_kept()
    {
        for (var i = 0; i < 25; i++)
            Place(new BoxCollider(), new(0, i * 7 % 25 * 2, 0));

        Assert.Equal(Enumerable.Range(15, 10).Reverse().Select(i => i * 2f), Cast().Select(hit => hit.Transform.Position.Y));
    }
}
