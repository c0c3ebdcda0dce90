using System.Numerics;

namespace Events;

/// <summary>The planet below the city. It has a ring, and knows that it looks good with it.</summary>
static class Planet
{
    const int Steps = 30, Sides = 56;

    static readonly Finish[] Bands =
        [0xF2B184, 0xFFD9A8, 0xF59A6A, 0xFFE8C4, 0xE9805C, 0xF7B98A, 0xFFE2B6, 0xF0926A, 0xFFD0A0, 0xE87858];

    public static readonly Prop Ringed = new("planet", mesh =>
    {
        var profile = new (float, float)[Steps + 1];
        for (var i = 0; i <= Steps; i++)
        {
            var (up, out_) = MathF.SinCos(MathF.PI * (i / (float)Steps - .5f));
            profile[i] = (MathF.Max(.02f, out_), up);
        }
        using (mesh.At(scale: 19, roll: -18, pitch: 24))
        {
            mesh.Lathe(default, profile, [.. Enumerable.Range(0, Steps).Select(i => Bands[(i * 7 / 9 + i / 7) % Bands.Length])], Sides, smoothing: 60);
            foreach (var (from, to, paint) in new[] { (1.35f, 1.52f, 0xFFE0B8), (1.55f, 1.78f, 0xF2A47C), (1.81f, 1.94f, 0xFFF0D8) })
            {
                Vector3[] inner = Ring.Circle(0, from, 80), outer = Ring.Circle(0, to, 80);
                mesh.Loft([outer, inner], [paint], Caps.None).Loft([inner, outer], [paint], Caps.None);
            }
        }
    });
}
