using System.Numerics;

namespace Events;

/// <summary>Black water that never quite lies still.</summary>
static class Swell
{
    static readonly Finish Deep = 0x1C303C;

    /// <summary>The water by the quay. It lies there at once, while the sea of a coast comes in with a tide when the player first arrives.</summary>
    public static Node Of(LevelMap map)
    {
        var (mesh, crests) = (new MeshBuilder(), new Prop("crests", mesh => Crests(mesh, map)).Moving());
        mesh.Lay(map.Road, Quay.Edge - .5f, 140, -130, 95, -.1f, Deep);
        mesh.Lay(map.Road, -14.6f, Quay.Edge - .5f, -130, -51, -.1f, Deep);
        return new("swell")
        {
            new MeshRenderer { Mesh = mesh.Build("swell"), Material = SignPainter.Material },
            crests.Doing(time => new(new(MathF.Sin(time * .8f) * .7f, 0, 0), Quaternion.Identity)),
        };
    }

    static void Crests(MeshBuilder mesh, LevelMap map)
    {
        var random = new Random(5);
        for (var i = 0; i < 420; i++)
        {
            float z = random.NextSingle() * 150 - 100, wide = .4f + random.NextSingle() * 1.5f, x = map.ShoreX(z) + 2.4f + random.NextSingle() * 44;
            Finish foam = i % 4 == 0 ? 0x6A8C9C : 0x3A5866;
            Vector3 west = new(x - wide, -.03f, z), middle = new(x, -.03f, z - .2f), east = new(x + wide, -.03f, z + .06f), width = new(0, 0, .13f);
            mesh.Triangle(west, middle + width, middle, foam).Triangle(middle, middle + width, east, foam);
        }
    }
}
