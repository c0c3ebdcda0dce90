/*
 * A flat, tilted loft with a small stalk on top.
 */
using System.Numerics;

namespace Art;

partial class Hat
{
    /// <summary>Slipped over one ear on purpose.</summary>
    public static void Beret(Sculptor on, PersonLook look)
    {
        // Heights inside this block count from the moved and tilted origin: the lowest ring at
        // -.15 sits near .29 on the head. The stalk has to stay inside to tilt along.
        using (on.Mesh.At(.06f, .44f, roll: -13))
        {
            on.Mesh.Loft([Oval(on, -.15f, .5f, .48f), Oval(on, -.06f, .62f, .57f), Oval(on, .04f, .63f, .58f),
                Oval(on, .15f, .47f, .44f), Oval(on, .2f, .15f, .15f)],
                [look.HatColor], Caps.Top, smoothing: 70);
            on.Ball(look.HatColor, new(0, .23f, 0), new Vector3(.035f, .07f, .035f));
        }
    }
}
