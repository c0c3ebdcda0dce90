namespace Events;

/// <summary>Camouflage on the ground, so that nobody finds the playground. Then somebody put a slide on it.</summary>
static class Camouflage
{
    static readonly Finish[] Paints = [0x64883E, 0x4A7038, 0xC8B47C, 0x64883E, 0xC8B47C];

    /// <summary>Patches as wide as a house, each with a smaller one at its side.</summary>
    public static Prop Around(LevelMap map) => new("camouflage", mesh =>
    {
        var random = new Random(7);
        for (var (z, i) = (map.NorthernLots - 46, 0); z < map.South; z += 1.7f, i++)
        {
            var (x, radius) = (map.Road.X(z) + (random.NextSingle() * 30 + 6) * (i % 2 * 2 - 1), 2 + random.NextSingle() * 2.4f);
            Patch(x, z, radius, i % 4 * .003f);
            Patch(x + radius * (random.NextSingle() - .5f) * 2, z + radius * .5f, radius * .6f, i % 4 * .003f);

            void Patch(float middle, float south, float reach, float y)
            {
                var (turn, rough) = (random.NextSingle() * 6, random.NextSingle() * .2f + .15f);
                const float step = MathF.Tau / 28;
                using (mesh.At(middle, y, south))
                    mesh.Loft([Ring.Shape(0, 28, i => reach * (1 + rough * (MathF.Sin(i * step * 2 + turn) + .6f * MathF.Sin(i * step * 5 + turn))), .62f)],
                        [Paints[i % Paints.Length]], Caps.Top);
            }
        }
    });
}
