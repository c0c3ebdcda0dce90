using System.Numerics;

namespace Game;

/// <summary>The ripples that the wind has combed into bare sand.</summary>
static class SandRipples
{
    const int Fields = 64;

    public static void Add(LevelMap map, Node level, Random random)
    {
        var mesh = new MeshBuilder();
        var shade = Color.Lerp(map.Plan.Land.Ground, map.Plan.Land.DarkGround, .9f);
        for (var field = 0; field < Fields; field++)
        {
            var (x, z) = (float.Lerp(-46, 46, random.NextSingle()), float.Lerp(map.NorthernLots - 20, map.South - 14, random.NextSingle()));
            x += map.Road.X(z);
            var lines = random.Next(3, 7);
            for (var line = 0; line < lines; line++)
                Ripple(x + random.NextSingle() * 1.2f, z + line * .9f, float.Lerp(3, 6.5f, random.NextSingle()) * (1 - MathF.Abs(line - lines / 2f) / lines));
        }
        if (mesh.Triangles > 0)
            level.Add(new Node("ripples") { new MeshRenderer { Mesh = mesh.Build("ripples"), Material = SignPainter.Material, CastsShadow = false } });

        void Ripple(float x, float z, float half)
        {
            const int steps = 7;
            if (!map.IsOpenLand(x, z, half))
                return;
            for (var i = 0; i < steps; i++)
                mesh.Quad(At(i, 1), At(i + 1, 1), At(i + 1, -1), At(i, -1), shade);

            Vector3 At(int step, int side)
            {
                var share = step * 2f / steps - 1;
                var (east, south) = (x + share * half, z + MathF.Sin((x + share * half) * 1.1f) * .22f + side * .15f * (1 - share * share));
                return new(east, GroundView.Height(map, east, south) + .03f, south);
            }
        }
    }
}
