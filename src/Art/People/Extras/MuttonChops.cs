/*
 * Draws one strand per side from the ear along the jaw to the upper lip. The ends stop .02 from
 * the middle with a radius of .035, so the two overlap there.
 */
using System.Numerics;

namespace Art;

partial class Extra
{
    /// <summary>They meet under the nose, and leave the chin alone.</summary>
    public static void MuttonChops(Sculptor on, PersonLook look)
    {
        var color = Strands(look);
        foreach (var side in Physique.Sides)
        {
            Vector3 At(float azimuth, float y, float size = 1.02f) => on.Head.At(side * azimuth, HeadShape.LatitudeAt(y), size);
            on.Strand(color, [At(1.5f, .12f), At(1.42f, -.05f), At(1.22f, -.2f), At(.92f, -.285f), At(.62f, -.262f), on.Head.Face(side * .17f, -.185f, .01f), on.Head.Face(side * .02f, -.165f, .015f)],
                [.05f, .1f, .135f, .125f, .08f, .05f, .035f], .8f);
        }
    }
}
