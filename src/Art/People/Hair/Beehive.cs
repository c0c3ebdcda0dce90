using System.Numerics;
using static System.MathF;

namespace Art;

partial class Hair
{
    /// <summary>Piled up high and held by a ribbon in the accent colour. Nothing lives in it, but the rent would be considerable.</summary>
    public static void Beehive(Sculptor on, PersonLook look)
    {
        var color = Strands(look);
        on.Shell(color, azimuth => Around(azimuth, .33f - .08f * HeadShape.Smooth(-.5f, .9f, azimuth)), .085f, (.02f, 12));
        on.Ball(color, new(0, .6f, -.08f), new Vector3(.475f, .5f, .45f));
        if (on.IsFine)
            for (var strand = 0; strand < 5; strand++)
            {
                // Combed up and round to the back, one lock over the other.
                var path = new Vector3[9];
                for (var i = 0; i < path.Length; i++)
                {
                    var up = i / 8f;
                    var (sin, cos) = SinCos(-1.3f + strand * .42f + up * 1.5f);
                    var height = .36f + strand * .05f + up * .52f;
                    var reach = Sqrt(Max(.02f, 1 - (height - .6f) * (height - .6f) / .25f));
                    path[i] = new(sin * .47f * reach, height, cos * .445f * reach - .08f);
                }
                on.Mesh.Tube(path, .05f, color.Shade(strand % 2 == 0 ? 1.12f : .94f), .03f, 10);
            }
        // The wave over the forehead, and one lock that was let go on purpose.
        on.Strand(color, [new(-.42f, .3f, .24f), new(-.24f, .47f, .37f), new(.08f, .47f, .4f), new(.35f, .3f, .34f), new(.5f, .08f, .2f)],
            [.07f, .13f, .14f, .11f, .045f], sides: 12);
        on.Strand(color, [new(-.47f, .26f, .24f), new(-.565f, .02f, .22f), new(-.53f, -.18f, .22f), new(-.6f, -.33f, .22f)], [.05f, .062f, .05f, .015f], sides: 10);
        on.Mesh.Tube([.. Enumerable.Range(0, 21).Select(i => new Vector3(Cos(i * PI / 20) * .52f, .4f + Sin(i * PI / 20) * .2f, .32f * Sin(i * PI / 20) + .06f))],
            .048f, look.HatBand ?? look.Accent, sides: on.IsFine ? 10 : 4);
    }
}
