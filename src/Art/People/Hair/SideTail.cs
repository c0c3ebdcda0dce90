/*
 * A shell, a lock on each side of the face and a tail brought forward over one shoulder, which
 * Ruffled also uses as its base.
 */
namespace Art;

partial class Hair
{
    /// <summary>Two locks beside the face, the rest tied over one shoulder.</summary>
    public static void SideTail(Sculptor on, PersonLook look)
    {
        var color = Strands(look);
        on.Shell(color, azimuth => Around(azimuth, .27f), .075f, (.02f, 14));
        foreach (var side in Physique.Sides)
            on.Strand(color,
                [new(side * .475f, .26f, .22f), new(side * .555f, .05f, .22f), new(side * .555f, -.13f, .2f), new(side * .5f, -.3f, .23f)],
                [.05f, .078f, .072f, .03f], sides: 14);
        // From behind the neck to the tie. This piece, the tie and the tail below continue one
        // line, from (.44, -.34) over (.5, -.37) to (.52, -.4), so they have to move together.
        on.Strand(color, [new(.16f, -.26f, -.42f), new(.44f, -.34f, -.26f)], [.13f, .11f], sides: 10);
        on.Ball(0xE8392F, new(.5f, -.37f, -.18f), .095f);
        on.Strand(color,
            [new(.52f, -.4f, -.12f), new(.57f, -.5f, .06f), new(.52f, -.68f, .22f), new(.44f, -.86f, .3f), new(.42f, -1.02f, .3f), new(.47f, -1.14f, .29f)],
            [.08f, .135f, .15f, .13f, .085f, .03f], sides: 14);
    }
}
