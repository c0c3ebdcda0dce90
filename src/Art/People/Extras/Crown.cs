/*
 * Turns a flared gold band and sets seven tapering points with accent-coloured balls around it,
 * all within one tilted placement.
 */
using static System.MathF;

namespace Art;

partial class Extra
{
    /// <summary>Small, golden and entirely self-awarded.</summary>
    public static void Crown(Sculptor on, PersonLook look)
    {
        const int points = 7;
        const float radius = .27f;
        using (on.Mesh.At(0, .54f, .08f, roll: 8))
        {
            on.Mesh.Lathe(default, [(radius, 0), (radius + .02f, .14f)], [Gold], on.IsFine ? 24 : 7);
            for (var i = 0; i < points; i++)
            {
                var (sin, cos) = SinCos(i * Tau / points);
                // The points start at .1, below the band's rim at .14, so that no gap shows
                // between them.
                on.Strand(Gold, [new(sin * radius, .1f, cos * radius), new(sin * radius * 1.2f, .28f, cos * radius * 1.2f)], [.07f, .02f], sides: 8);
                on.Ball(look.Accent, new(sin * radius * 1.22f, .31f, cos * radius * 1.22f), .04f);
            }
        }
    }
}
