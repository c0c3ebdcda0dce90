/*
 * Two cuts with a tail over the shoulder: one is only the tail, for a head that is otherwise
 * covered, the other adds tufts standing up in disorder to the whole of SideTail.
 */
using System.Numerics;

namespace Art;

partial class Hair
{
    /// <summary>What didn't fit under a head of foam.</summary>
    public static void LooseTail(Sculptor on, PersonLook look)
    {
        var color = Strands(look);
        // The hair comes from behind the neck to the tie, and the tail goes on from there; move
        // the three together or a gap shows.
        on.Strand(color, [new(.3f, -.48f, -.3f), new(.56f, -.56f, -.2f)], [.12f, .11f]);
        on.Ball(0xE8392F, new(.62f, -.58f, -.14f), .1f);
        on.Strand(color, [new(.64f, -.6f, -.08f), new(.7f, -.7f, .06f), new(.66f, -.86f, .2f), new(.58f, -1.04f, .28f), new(.56f, -1.18f, .28f), new(.62f, -1.3f, .27f)],
            [.08f, .135f, .15f, .13f, .085f, .03f], sides: 14);
    }

    /// <summary>What foam does to hair.</summary>
    public static void Ruffled(Sculptor on, PersonLook look)
    {
        // This lays the shell in which the tufts are rooted.
        SideTail(on, look);
        var color = Strands(look);
        foreach (var (x, lean, up, size) in new[]
        {
            (-.34f, -.3f, .26f, .07f), (-.2f, -.12f, .36f, .08f), (-.03f, .05f, .44f, .09f),
            (.13f, .14f, .34f, .08f), (.29f, .34f, .3f, .07f), (.05f, -.22f, .3f, .07f),
        })
        {
            // The root sinks with the square of x to follow the round of the head: .47 in the
            // middle, about .40 at x = -.34.
            var root = new Vector3(x, .47f - x * x * .6f, .08f);
            on.Strand(color, [root, root + new Vector3(lean * .5f, up * .6f, .02f), root + new Vector3(lean * 1.1f, up * .95f, .1f)], [size * 1.4f, size, .012f]);
        }
        on.Strand(color, [new(-.2f, .46f, .3f), new(-.05f, .44f, .44f), new(.1f, .3f, .5f)], [.08f, .08f, .02f]);
    }
}
