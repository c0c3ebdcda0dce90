using static System.MathF;

namespace Art;

partial class Hair
{
    /// <summary>Shining, close to the head, with a point on the forehead.</summary>
    public static void Slick(Sculptor on, PersonLook look) =>
        on.Shell(Strands(look), azimuth => Around(azimuth, .31f - .09f * Exp(-azimuth * azimuth / .03f) + .02f * Abs(azimuth)), .055f, (.012f, 16));
}
