using System.Numerics;
using static System.MathF;

namespace Art;

partial class Hat
{
    /// <summary>A dotted scarf, knotted in front.</summary>
    public static void Headwrap(Sculptor on, PersonLook look)
    {
        var color = look.HatColor;
        on.Shell(color, azimuth => .24f - .04f * Sculptor.Zigzag(azimuth / PI), .13f, (.02f, 8), smoothing: 40);
        foreach (var side in Physique.Sides)
            on.Strand(side > 0 ? color : color.Shade(1.1f),
                [new(.05f, .5f, .44f), new(.05f + side * .12f, .575f, .42f), new(.05f + side * .2f, .55f, .4f)], [.05f, .085f, .03f], sides: 9);
        on.Ball(color.Shade(.92f), new(.05f, .5f, .47f), new Vector3(.085f, .08f, .07f));
        for (var i = 0; i < 9; i++)
            on.Ball(look.Accent, on.Head.At(-1.1f + i * .275f, HeadShape.LatitudeAt(.34f + .07f * (i % 2)), 1.13f), .028f);
    }
}
