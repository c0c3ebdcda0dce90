using System.Numerics;
using static System.MathF;

namespace Art;

partial class Hat
{
    /// <summary>A cook's hat, well risen.</summary>
    public static void Toque(Sculptor on, PersonLook look)
    {
        const int puffs = 8;
        on.Mesh.Loft([Oval(on, .26f, .5f, .47f), Oval(on, .27f, .54f, .51f), Oval(on, .52f, .5f, .47f)], [look.HatColor.Shade(.94f)], Caps.None);
        for (var i = 0; i < puffs; i++)
        {
            var (sin, cos) = SinCos(i * Tau / puffs);
            on.Ball(look.HatColor, new(sin * .37f, .64f, cos * .34f), new Vector3(.24f, .2f, .24f));
        }
        on.Ball(look.HatColor, new(0, .7f, 0), new Vector3(.4f, .2f, .38f));
    }
}
