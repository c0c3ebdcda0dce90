/*
 * A close shell with a ragged edge and, without a hat, five flat tufts in a row above the
 * forehead.
 */
using System.Numerics;

namespace Art;

partial class Hair
{
    public static void Short(Sculptor on, PersonLook look)
    {
        var color = Strands(look);
        on.Shell(color, azimuth => Around(azimuth, Forehead(look) + .05f * Sculptor.Zigzag(azimuth * 2.3f)), .07f, (.02f, 11));
        if (look.Hat is not null)
            return;
        // The tufts run from -.75 to .77 radians, nearly even about the middle.
        for (var i = 0; i < 5; i++)
            on.Ball(color, on.Head.At(-.75f + i * .38f, .75f, 1.05f) + new Vector3(0, .02f, .02f), new Vector3(.17f, .1f, .12f));
    }
}
