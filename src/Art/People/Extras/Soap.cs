/*
 * Floats three glass bubbles about the head, each with a glowing highlight whose offset and size
 * grow with the bubble, so all look lit alike.
 */
using System.Numerics;

namespace Art;

partial class Extra
{
    /// <summary>Fresh from the wash.</summary>
    public static void SoapBubbles(Sculptor on, PersonLook look)
    {
        foreach (var (x, y, z, size) in new[] { (.36f, .6f, .12f, .12f), (.5f, .78f, .05f, .07f), (-.6f, .3f, .2f, .06f) })
        {
            on.Ball(Finish.Glass(0xC4F0FF), new(x, y, z), size);
            on.Ball(Finish.Lamp(0xFFFFFF), new Vector3(x - size * .4f, y + size * .4f, z + size * .75f), size * .22f);
        }
    }
}
