using System.Numerics;

namespace Game;

/// <summary>The sea beside a road along the coast: foam on the sand, then ever deeper water.</summary>
static class SeaView
{
    const float Surface = -.06f, Step = 1, Open = 60;

    /// <summary>As far as the widest window sees.</summary>
    const float Horizon = 125;

    public static void Add(LevelMap map, Node level)
    {
        var mesh = new MeshBuilder();
        var side = (int)map.Plan.Coast!;
        for (var z = map.North - 84; z < map.South + 34; z += Step)
        {
            var start = 0f;
            foreach (var (band, finish) in map.Plan.Land.Sea)
            {
                var end = band < Open ? band : Horizon;
                Vector3 a = At(start, z), b = At(end, z), c = At(end, z + Step), d = At(start, z + Step);
                var water = start < 3 ? finish : Finish.Satin(finish);
                if (side < 0)
                    mesh.Quad(b, c, d, a, water);
                else
                    mesh.Quad(a, d, c, b, water);
                start = end;
            }
        }
        level.Add(new Node("sea") { new MeshRenderer { Mesh = mesh.Build("sea"), Material = SignPainter.Material, CastsShadow = false } }
            .Arriving(Debut.Slides(new(side * 5, 0, 0)) with { Next = .6f }));

        // Near the beach the bands follow its bends; far out they lie side by side.
        Vector3 At(float away, float z)
        {
            const float reach = 2.5f;
            var slope = (map.ShoreX(z + reach) - map.ShoreX(z - reach)) / (2 * reach);
            var across = Vector2.Normalize(new(side, -slope * side));
            var near = Math.Min(away, 7);
            var wobble = MathF.Sin(z * .55f + away) * Math.Min(away, 4) * .07f;
            return new(map.ShoreX(z) + across.X * (near + wobble) + (away - near) * side, Surface - away * .0005f,
                z + across.Y * near * Math.Clamp((Open - away) / Open, 0, 1));
        }
    }
}
