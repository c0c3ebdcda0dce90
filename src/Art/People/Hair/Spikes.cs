/*
 * A ragged shell with three rows of pointed strands, seven, six and five, each growing outward
 * from its place on the head.
 */
using System.Numerics;

namespace Art;

partial class Hair
{
    /// <summary>More gel than hair, every second row in another colour.</summary>
    public static void Spikes(Sculptor on, PersonLook look)
    {
        var color = Strands(look);
        on.Shell(color, azimuth => Around(azimuth, Forehead(look) + .05f * Sculptor.Zigzag(azimuth * 2.8f)), .06f, (.02f, 12));
        for (var row = 0; row < 3; row++)
            for (var i = 0; i < 7 - row; i++)
            {
                // A row of 7 - row spikes has 6 - row gaps, so each row spans 2.4 radians; the
                // middle one is shifted by .15.
                var foot = on.Head.At(-1.2f + i * 2.4f / (6 - row) + .15f * (row % 2), .62f + row * .3f);
                // Away from the middle of the head, leaning a little up and to one side.
                var up = Vector3.Normalize(foot + new Vector3(.18f, .25f, .05f));
                on.Strand(row == 1 ? look.Accent : color, [foot, foot + up * .14f, foot + up * .3f], [.13f, .095f, .012f], sides: 7);
            }
    }
}
