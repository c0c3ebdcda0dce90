/*
 * Builds the ordinary beard and hangs five strands from it, alternately shaded to stay distinct;
 * the middle one ends lowest, at -.86, and the outer ones at -.68.
 */
namespace Art;

partial class Extra
{
    /// <summary>Down to the second button. Birds have asked about it.</summary>
    public static void GreatBeard(Sculptor on, PersonLook look)
    {
        Beard(on, look);
        var color = Strands(look);
        for (var i = -2; i <= 2; i++)
        {
            var away = Math.Abs(i);
            on.Strand(color.Shade(i % 2 == 0 ? 1 : .93f),
                [new(i * .155f, -.36f + away * .05f, .36f - away * .035f), new(i * .15f, -.6f + away * .04f, .47f - away * .03f), new(i * .09f, -.86f + away * .09f, .45f - away * .015f)],
                [.12f, .135f, .035f], sides: 10);
        }
    }
}
