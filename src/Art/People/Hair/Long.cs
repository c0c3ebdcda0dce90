/*
 * Long hair as one hanging shell, open at the face, with a darker inside and a sweep when no hat
 * is worn.
 */
using static System.MathF;

namespace Art;

partial class Hair
{
    public static void Long(Sculptor on, PersonLook look)
    {
        var color = Strands(look);
        on.Shell(color, azimuth =>
        {
            var front = look.Hat is null ? .3f - .14f * HeadShape.Smooth(-.7f, .8f, azimuth) : .27f;
            // Up to .8 radians from the middle the front edge holds; past 1.1 the hair hangs to
            // -.85.
            return float.Lerp(front, -.85f, HeadShape.Smooth(.8f, 1.1f, Abs(azimuth)));
        }, look.Hat is null ? .12f : .06f, (.03f, 11), hang: -.1f, flare: -.02f);
        Curtain(on, look, 1);
        if (look.Hat is null)
            Sweep(on, color);
    }
}
