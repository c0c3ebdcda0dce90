using System.Numerics;

namespace Game;

/// <summary>A straight road that flies past, and whatever flies with it.</summary>
static class WayInRoad
{
    const float Half = 4.6f, Near = 16, Far = -240, Step = 9;
    const int Blown = 7;

    public static Node Of(EventWay way, float speed)
    {
        var road = Part("way in", mesh =>
        {
            if (way.Land is { } land)
                mesh.Flat(Side.Lying(new(0, -.08f, (Near + Far) / 2), 500, Near - Far), land);
            mesh.Flat(Side.Lying(new(0, 0, (Near + Far) / 2), Half * 2, Near - Far), way.Road);
            foreach (var side in new[] { -1, 1 })
                mesh.Box(new(side * (Half + .2f), -.1f, (Near + Far) / 2), new(.4f, .36f, Near - Far), way.Marks, 0);
        });
        var marks = Part("marks", mesh =>
        {
            for (var z = Near; z > -70; z -= Step)
                foreach (var side in new[] { -1, 1 })
                    mesh.Flat(Side.Lying(new(side * Half * .5f, .03f, z), .34f, Step * .5f), way.Marks);
        }).Doing(time => new(new(0, 0, -time * speed % Step), Quaternion.Identity));
        var whole = new Node("road") { road, marks };
        if (way.Litter is { } litter)
            whole.Add([.. Enumerable.Range(0, Blown).Select(i => Flying(litter, i, speed * .3f))]);
        return whole;
    }

    /// <summary>Litter that comes from behind the player, and is gone at the landmark.</summary>
    static Node Flying(Prop litter, int number, float speed)
    {
        const float from = 3, way = 25;
        var (side, height, behind) = (number % 2 * 2 - 1, 1.6f + number * 31 % 8, number * way / Blown);
        return litter.Moving().At(side * (4.4f + number * 13 % 5 * .7f), height, from).Doing(time => new(
            new(MathF.Sin(time * 1.3f + number), .5f * MathF.Sin(time * 1.9f + number * 2), -(time * speed + behind) % way),
            Rotations.Euler(50 + 30 * MathF.Sin(time * 1.7f + number), time * 40 + number * 70, 20 * MathF.Sin(time + number))));
    }

    static Node Part(string name, Action<MeshBuilder> build)
    {
        var mesh = new MeshBuilder();
        build(mesh);
        return new(name) { new MeshRenderer { Mesh = mesh.Build(name), Material = SignPainter.Material, Moves = true } };
    }
}
