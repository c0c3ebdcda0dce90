using static System.MathF;

namespace Art;

partial class Neckwear
{
    /// <summary>Up to the shoulders in it.</summary>
    public static void FoamCollar(Sculptor on, PersonLook look)
    {
        for (var i = 0; i < 16; i++)
        {
            var (sin, cos) = SinCos(i * Tau / 16);
            var (wide, low) = (i % 2 == 0 ? .4f : .32f, i % 3 * .09f);
            on.Ball(Extra.FoamWhite, new(sin * wide, on.Torso.Height - .1f - low, cos * wide * .84f), i % 2 == 0 ? .19f : .15f);
        }
    }
}
