using System.Numerics;

namespace Game;

/// <summary>The road leaves the level through a mountain, so that nobody sees where it ends and cars come from.</summary>
static class TunnelView
{
    /// <summary>Metres south of the road's end.</summary>
    const float Mouth = 11;

    static readonly Finish Dark = 0x1B1626;

    public static Node Make(LevelMap map) => new("tunnel") { new MeshRenderer { Mesh = Build(map), Material = SignPainter.Material } };

    static Mesh Build(LevelMap map)
    {
        var (mesh, land, z) = (new MeshBuilder(), map.Plan.Land, map.North + Mouth);
        Finish wall = land.RockBands[1], rim = 0xFBEFD8;
        using (mesh.At(map.Road.X(z), 0, z, -float.RadiansToDegrees(MathF.Atan(map.Road.Slope(z)))))
        {
            mesh.Box(new(0, 0, -5.2f), new(12.4f, 7.4f, 10), wall, .3f);
            mesh.Extrude(Arch(5.3f), -.4f, .2f, rim);
            mesh.Extrude(Arch(4.5f), -.4f, .26f, Dark);
            using (mesh.At(z: -12.5f))
            {
                Rocks.Mesa(mesh, land with { RockTop = land.RockFoot }, 13, 10, 7, 10);
                land.Mountain(mesh, land, 12, 9, 16, 10);
            }
        }
        return mesh.Build("tunnel");
    }

    static Vector2[] Arch(float radius) =>
    [
        new(radius, 0),
        .. Enumerable.Range(0, 13).Select(step => step * MathF.PI / 12).Select(angle => new Vector2(MathF.Cos(angle) * radius, 1.6f + MathF.Sin(angle) * radius)),
        new(-radius, 0),
    ];
}
