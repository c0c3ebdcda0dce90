/*
 * Lays a flattened dark ball over each eye, with a small white light shifted the same way on both,
 * as if from one lamp.
 */
using System.Numerics;

namespace Art;

partial class Extra
{
    /// <summary>All pupil. They have seen Nevada from above.</summary>
    public static void BlackEyes(Sculptor on, PersonLook look)
    {
        foreach (var side in Physique.Sides)
        {
            var eye = on.Head.Face(side * .2f, -.01f, 0);
            on.Ball(Finish.Satin(0x161C34), eye, new Vector3(.155f, .2f, .06f));
            on.Ball(Finish.Lamp(0xFFFFFF), eye + new Vector3(-.05f, .09f, .055f), .034f);
        }
    }
}
