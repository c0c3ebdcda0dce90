using System.Numerics;

namespace Events;

/// <summary>Grass over the road where nobody shall see one: behind the slide.</summary>
sealed class Lawn : Component
{
    const float Height = .1f, West = -8, East = 56, Post = 4;

    protected override void OnCreate()
    {
        var map = Node.GetInParents<Level>()!.Map;
        var (north, south) = (map.North - 6, Transform.Position.Z - Slide.Curtain);
        List<(Vector3, Vector3)> posts = [];
        for (var x = West; x <= East; x += Post)
            posts.Add((new(x, Height, north), new(x, Height, south)));
        var lawn = new Node("lawn") { new MeshRenderer { Mesh = GroundView.Strip(map, posts), Material = GroundView.Material } };
        Node.GetInParents<Level>()!.Node.Add(lawn);
    }
}
