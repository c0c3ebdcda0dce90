using System.Numerics;

namespace Events;

/// <summary>What a hundred years of good manners have left of the mountains: steps, with stones that weren't ready yet.</summary>
static class Terraces
{
    const int Steps = 4, Corners = 12;

    public static void Build(MeshBuilder mesh, Land land, float radiusX, float radiusZ, float height, int seed)
    {
        var random = new Random(seed * 31);
        var outline = Enumerable.Range(0, Corners).Select(_ => .84f + random.NextSingle() * .3f).ToArray();
        for (var step = 0; step < Steps; step++)
        {
            var (reach, foot, top) = (1.2f - step * .24f, (step - .1f) * height / Steps, (step + 1) * height / Steps);
            mesh.Loft([Edge(foot, reach, .1f), Edge((foot + top) / 2, reach, .3f), Edge(top, reach * .88f, .04f)],
                [land.RockBands[(step * 2 + seed) % land.RockBands.Count], land.RockBands[(step * 2 + seed + 1) % land.RockBands.Count]], Caps.Top,
                land.RockTop, 0);
            var (sin, cos) = MathF.SinCos(seed + step * 1.9f);
            using (mesh.At(cos * reach * radiusX * .72f, top, Math.Abs(sin) * reach * radiusZ * .72f, scale: 1.3f))
                mesh.Crystal(.5f, 2.2f, Jewels.Colors[(seed + step) % Jewels.Colors.Count], seed * 30, cos * -14)
                    .Crystal(.36f, 1.5f, Jewels.Colors[(seed + step) % Jewels.Colors.Count], seed * 50, cos * -14 + 30);
        }

        // Stone breaks, it doesn't fold: between foot and ledge, every corner goes its own way.
        Vector3[] Edge(float y, float reach, float stray)
        {
            var ring = Ring.Shape(0, Corners, i => outline[i] * reach * (1 + stray * (random.NextSingle() - .5f)));
            for (var i = 0; i < Corners; i++)
                ring[i] = new(ring[i].X * radiusX, y + stray * (random.NextSingle() - .5f) * height / Steps, ring[i].Z * radiusZ);
            return ring;
        }
    }
}
