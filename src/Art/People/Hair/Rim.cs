/*
 * Two rows of balls round the sides and back, without a shell, so the top stays bare.
 */
using System.Numerics;

namespace Art;

partial class Hair
{
    /// <summary>What is left above the ears.</summary>
    public static void Rim(Sculptor on, PersonLook look)
    {
        var color = Strands(look);
        foreach (var side in Physique.Sides)
            for (var i = 0; i < 6; i += on.IsFine ? 1 : 2)
            {
                // The upper row runs from 1.42 to 3.02 radians, almost PI, so both sides meet at
                // the back.
                on.Ball(color, on.Head.At(side * (1.42f + i * .32f), .2f - .02f * i, 1.03f), new Vector3(.125f, .15f, .125f));
                if (i > 0)
                    on.Ball(color, on.Head.At(side * (1.62f + i * .3f), -.05f - .03f * i, 1.03f), new Vector3(.12f, .13f, .12f));
            }
    }
}
