/*
 * Hangs a long middle strand and a shorter one on each side below the default moustache; their
 * roots are sunk .02 into the face to hide the joint.
 */
namespace Art;

partial class Extra
{
    /// <summary>Combed to a point. He points with everything.</summary>
    public static void Goatee(Sculptor on, PersonLook look)
    {
        var white = Strands(look);
        Moustache(on, look);
        on.Strand(white, [on.Head.Face(0, -.36f, -.02f), new(0, -.47f, .42f), new(0, -.6f, .42f), new(.02f, -.77f, .4f)], [.05f, .1f, .075f, .012f], .9f);
        foreach (var side in Physique.Sides)
            on.Strand(white, [on.Head.Face(side * .1f, -.38f, -.02f), new(side * .085f, -.5f, .39f), new(side * .045f, -.64f, .4f)], [.04f, .065f, .012f]);
    }
}
