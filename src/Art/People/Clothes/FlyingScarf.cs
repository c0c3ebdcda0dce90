using System.Numerics;
using static System.MathF;

namespace Art;

partial class Neckwear
{
    /// <summary>Striped, and always in the wind.</summary>
    public static void FlyingScarf(Sculptor on, PersonLook look)
    {
        Finish red = 0xE8392F, white = 0xFFF6E8;
        var top = on.Torso.Height;
        on.Loop(red, .085f, 22, angle => new(Cos(angle) * .25f, top - .01f, Sin(angle) * .22f + .02f), 10);
        Vector3 At(float t, int tail) => new(.2f + t * .78f, top - .04f - tail * .1f + .1f * Sin(t * 5.2f + tail) + t * .16f * (1 - tail), .1f - t * .12f);
        foreach (var tail in new[] { 0, 1 })
            for (var i = 0; i < 6 - tail * 2; i++)
                on.Strand(i % 2 == 0 ? red : white, [At(i / 6f, tail), At((i + .5f) / 6, tail), At((i + 1) / 6f, tail)], [.085f, .088f, .085f], .35f, 8);
    }
}
