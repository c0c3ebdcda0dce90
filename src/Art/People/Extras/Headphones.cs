/*
 * Bends a band over the head and puts an accent-capped cushion at each end; both spread with the
 * head's width, while the band's height stays fixed.
 */
using System.Numerics;
using static System.MathF;

namespace Art;

partial class Extra
{
    public static void Headphones(Sculptor on, PersonLook look)
    {
        var color = Finish.Satin(look.HatColor);
        var path = new Vector3[13];
        var radii = new float[path.Length];
        var width = look.Head.Width;
        for (var i = 0; i < path.Length; i++)
        {
            // Dividing by 12 for 13 points includes both 0 and PI, so the band reaches both ears.
            var (sin, cos) = SinCos(i * PI / (path.Length - 1));
            (path[i], radii[i]) = (new(cos * .63f * width, .02f + sin * .66f, 0), .045f);
        }
        on.Strand(color, path, radii, sides: 9);
        foreach (var side in Physique.Sides)
            on.Mesh.Axle(new(side * .62f * width, -.03f, 0), .17f, .15f, color, on.IsFine ? 20 : 8, cap: look.Accent);
    }
}
