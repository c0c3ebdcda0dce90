using System.Numerics;
using Engine;

namespace Game;

/// <summary>The sea beside a road along the coast: foam on the sand, then ever deeper water.</summary>
static class SeaView
{
    const float Surface = -.06f, Step = 2;

    /// <summary>Bands of water from the beach outwards, each by where it ends.</summary>
    static readonly (float End, Finish Finish)[] Bands =
    [
        (.7f, 0xF4FFFC), (2, 0x8FEBE0), (2.4f, 0xE4FFF9), (4.5f, 0x72DCD8), (7.5f, 0x55CBD6), (11, 0x3CB8D2), (16, 0x2AA9CE), (60, 0x1C9FCB),
    ];

    public static void Add(LevelMap map, Node level)
    {
        var mesh = new MeshBuilder();
        for (var z = map.North - 34; z < map.South + 34; z += Step)
        {
            var start = 0f;
            foreach (var (end, finish) in Bands)
            {
                Vector3 a = At(start, z), b = At(end, z), c = At(end, z + Step), d = At(start, z + Step);
                var water = start < 3 ? finish : Finish.Satin(finish);
                if (map.Plan.Coast == RoadSide.West)
                    mesh.Quad(b, c, d, a, water);
                else
                    mesh.Quad(a, d, c, b, water);
                start = end;
            }
        }
        level.Add(new Node("sea") { new MeshRenderer { Mesh = mesh.Build("sea"), Material = SignPainter.Material, CastsShadow = false } });

        Vector3 At(float away, float z) => new(map.ShoreX(z) + away * (int)map.Plan.Coast!, Surface - away * .0005f, z);
    }
}
