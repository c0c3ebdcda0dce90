using System.Numerics;

namespace Art;

partial class Hat
{
    /// <summary>A head over the head, with a smile that never ends and a third eye. In close-up the eyes are <see cref="FoamEyes"/>.</summary>
    public static void FoamHead(Sculptor on, PersonLook look)
    {
        if (on.IsFine)
        {
            Foam.Shape(on, look);
            return;
        }
        Finish ink = 0x2E3244;
        on.Ball(look.HatColor, new(0, .08f, 0), new Vector3(.74f, .72f, .72f));
        foreach (var eye in (Vector3[])[new(-.25f, .08f, .64f), new(.25f, .08f, .64f), new(0, .38f, .61f)])
        {
            on.Ball(0xFFFFFF, eye, new Vector3(.15f, .15f, .09f));
            on.Ball(ink, eye + new Vector3(0, 0, .07f), new Vector3(.065f, .065f, .04f));
        }
        on.Strand(ink, [new(-.3f, -.17f, .61f), new(0, -.3f, .62f), new(.3f, -.17f, .61f)], [.03f, .045f, .03f]);
    }
}
