/*
 * Hair hanging to one length round the sides and back, with a zigzag fringe that a hat replaces by
 * a straight edge.
 */
using static System.MathF;

namespace Art;

partial class Hair
{
    public static void Bob(Sculptor on, PersonLook look)
    {
        on.Shell(Strands(look), azimuth =>
        {
            var front = look.Hat is null ? .19f + .07f * Sculptor.Zigzag(azimuth * 2.2f + .5f) : .27f;
            return float.Lerp(front, -.62f, HeadShape.Smooth(.86f, 1.12f, Abs(azimuth)));
        }, look.Hat is null ? .12f : .06f, (.025f, 13), hang: -.1f, flare: -.05f);
        // The length repeats the shell's lower edge of -.62, so change both together.
        Curtain(on, look, .62f);
    }
}
