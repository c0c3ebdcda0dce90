/*
 * Wraps a grid of quads around the lower head as the beard and lays a moustache over it; Point
 * gives each corner of the grid, and Edge the height of the upper rim at an azimuth.
 */
using System.Numerics;
using static System.MathF;

namespace Art;

partial class Extra
{
    /// <summary>Full, from ear to ear, with room for the mouth.</summary>
    public static void Beard(Sculptor on, PersonLook look)
    {
        const float reach = 1.95f, thickness = .12f;
        int across = on.IsFine ? 40 : 10, up = on.IsFine ? 7 : 3;
        using (on.Mesh.Soft())
            for (var i = 0; i < across; i++)
                for (var j = 0; j <= up; j++)
                    on.Mesh.Quad(Point(i, j), Point(i + 1, j), Point(i + 1, j + 1), Point(i, j + 1), Strands(look));
        Moustache(on, look, .2f, .058f, .05f);

        Vector3 Point(int i, int j)
        {
            var azimuth = -reach + i * 2 * reach / across;
            var edge = HeadShape.LatitudeAt(Edge(Abs(azimuth)));
            // The last row of quads asks for j = up + 1. That row tucks in to .97 of the head, so
            // the thick rim closes against the skin.
            if (j > up)
                return on.Head.At(azimuth, edge, .97f);
            // Runs from 0 at the bottom to 1 at the rim, so what is scaled by 1 - height fades out
            // there.
            var height = j / (float)up;
            var full = HeadShape.Smooth(reach, reach - 1, Abs(azimuth));
            var size = 1 + thickness * full * (j == up ? .75f : 1) + .02f * Sculptor.Zigzag(azimuth * 2.2f) * (1 - height);
            var point = on.Head.At(azimuth, float.Lerp(-PI / 2 + .02f, edge, height), size);
            return point + new Vector3(0, -.13f * full * (1 - height) * (1 - height) * Max(0, Cos(azimuth)), .03f * (1 - height));
        }

        static float Edge(float away) => away switch
        {
            < .62f => float.Lerp(-.335f, -.2f, HeadShape.Smooth(.22f, .6f, away)),
            < 1.05f => -.2f - .02f * Sin((away - .62f) * 7),
            _ => float.Lerp(-.2f, .1f, HeadShape.Smooth(1.05f, 1.55f, away)),
        };
    }
}
