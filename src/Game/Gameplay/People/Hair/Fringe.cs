namespace Game;

partial class Hair
{
    public static void Fringe(Sculptor on, PersonLook look) =>
        on.Shell(Strands(look), azimuth => Around(azimuth, .17f + .05f * Sculptor.Zigzag(azimuth * 2.4f + .5f)), .1f, (.025f, 14));
}
