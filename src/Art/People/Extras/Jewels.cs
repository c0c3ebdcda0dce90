/*
 * Places small balls as jewellery: a gold drop at each ear, or five accent-coloured petals around
 * a gold heart.
 */
using System.Numerics;
using static System.MathF;

namespace Art;

partial class Extra
{
    public static void Earrings(Sculptor on, PersonLook look)
    {
        foreach (var side in Physique.Sides)
            on.Ball(Gold, new(side * (on.Head.Side + .04f), -.2f, .02f), new Vector3(.05f, .06f, .05f));
    }

    /// <summary>A blossom above one ear.</summary>
    public static void Flower(Sculptor on, PersonLook look)
    {
        for (var i = 0; i < 5; i++)
        {
            var (sin, cos) = SinCos(i * Tau / 5);
            // Depth falls as the cosine grows, so petals further out lie further back, along the
            // curve of the head.
            on.Ball(look.Accent, new(.44f + cos * .075f, .24f + sin * .075f, .36f - cos * .04f), new Vector3(.058f, .058f, .04f));
        }
        on.Ball(Gold, new(.455f, .24f, .39f), new Vector3(.045f, .045f, .035f));
    }
}
