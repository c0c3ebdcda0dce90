using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>A road of glass and light. Below it one sees a planet, and had better not look.</summary>
static class GlassRoad
{
    const float Edge = RoadCourse.HalfWidth + .25f, Beyond = 24;

    static readonly Finish Light = Neon(0x8CF4FF), Arrow = Neon(0x58D4EE);

    static readonly Material Glass = new("world_pane") { Transparent = true, DepthWrite = false, CastsShadow = false };

    public static Node Of(LevelMap map)
    {
        var (road, from, to, pane, lights) = (map.Road, map.RoadNorth, map.South + Beyond, new MeshBuilder(), new MeshBuilder());
        pane.Lay(road, -Edge, Edge, from, to, 0, 0x00DAEF);
        foreach (var side in new[] { -1, 1 })
        {
            lights.Lay(road, side * (Edge - .13f) - .25f, side * (Edge - .13f) + .25f, from, to, .085f, Light);
            lights.Lay(road, side * (Edge + .3f) - .14f, side * (Edge + .3f) + .14f, from, to, .08f, Satin(0xFFF8EC));
            for (var z = from + 4; z < to; z += 4.4f)
                lights.Chevron(road, side, z, map.GetFlow((RoadSide)side));
        }
        for (var z = from + 2; z < to; z += 2.2f)
            lights.Lay(road, -.09f, .09f, z, z + 1.2f, .05f, Neon(0xFFFFFF));
        var glass = new Node("glass road")
        {
            new MeshRenderer { Mesh = pane.Build("glass"), Material = Glass, Tint = Color.White.WithAlpha(.42f), Order = -2 },
            new Node("lights") { new MeshRenderer { Mesh = lights.Build("lights"), Material = SignPainter.Material, CastsShadow = false } },
        }.Arriving(Debut.Unrolls(to, seconds: 1.6f) with { Next = .9f });
        // Investors wait on these.
        return new("road") { glass, map.Sites.Take(2).Select(site => SteppingStone.At(map.Anchors.Investor(site).Position)).ToArray() };
    }

    /// <summary>Shows the way that a lane goes.</summary>
    static void Chevron(this MeshBuilder mesh, RoadCourse road, int side, float z, int flow)
    {
        foreach (var half in new[] { -1, 1 })
            mesh.Quad(At(half * .8f, 0), At(0, .7f), At(0, 1.1f), At(half * .8f, .4f), Arrow)
                .Quad(At(half * .8f, .4f), At(0, 1.1f), At(0, .7f), At(half * .8f, 0), Arrow);

        Vector3 At(float east, float ahead) => road.At(side * RoadCourse.Lane + east, z + ahead * flow, .05f);
    }
}
