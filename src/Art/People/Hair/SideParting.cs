/*
 * A shell whose front edge slants from one side to the other, since azimuth keeps its sign, with a
 * slightly larger sweep when no hat is worn.
 */
namespace Art;

partial class Hair
{
    public static void SideParting(Sculptor on, PersonLook look)
    {
        var color = Strands(look);
        on.Shell(color, azimuth => Around(azimuth, .3f - .13f * HeadShape.Smooth(-.5f, .9f, azimuth) - .02f * Sculptor.Zigzag(azimuth * 3)),
            .085f, (.02f, 9));
        if (look.Hat is null)
            Sweep(on, color, 1.1f);
    }
}
