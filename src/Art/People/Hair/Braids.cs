/*
 * Lays a shell parted in the middle and hangs a string of balls, a tie and a tip from it on either
 * side.
 */
using System.Numerics;
using static System.MathF;

namespace Art;

partial class Hair
{
    public static void Braids(Sculptor on, PersonLook look)
    {
        var color = Strands(look);
        on.Shell(color, azimuth => Around(azimuth, .33f - .16f * HeadShape.Smooth(.05f, .9f, Abs(azimuth))), .075f, (.02f, 14));
        foreach (var side in Physique.Sides)
        {
            // Each ball sits .135 lower than the last and a little further in and forward, so the
            // fifth ends at -.81, just above the tie at -.92.
            for (var i = 0; i < 5; i++)
                on.Ball(color.Shade(i % 2 == 0 ? 1 : .92f), new(side * (.53f - i * .012f), -.27f - i * .135f, .12f + i * .03f),
                    new Vector3(.105f - i * .006f, .1f, .1f));
            on.Ball(look.Accent, new(side * .475f, -.92f, .27f), new Vector3(.06f, .05f, .06f));
            on.Ball(color, new(side * .47f, -1, .28f), new Vector3(.07f, .09f, .07f));
        }
    }
}
