/*
 * A close shell with four thick locks that rise from the forehead and bend back over the head.
 */
namespace Art;

partial class Hair
{
    /// <summary>Combed up and over, with pride.</summary>
    public static void Quiff(Sculptor on, PersonLook look)
    {
        var color = Strands(look);
        on.Shell(color, azimuth => Around(azimuth, Forehead(look)), .06f, (.015f, 10));
        // Under a hat only the shell remains.
        if (look.Hat is not null)
            return;
        for (var i = 0; i < 4; i++)
        {
            // The locks start at -.24, -.08, .08 and .24, closer together than they are thick.
            var x = -.24f + i * .16f;
            on.Strand(color,
                [new(x - .05f, .36f, .28f), new(x, .5f, .4f), new(x + .09f, .63f, .3f), new(x + .14f, .62f, .12f)],
                [.1f, .13f, .12f, .07f], sides: 9);
        }
    }
}
