/*
 * Brim, band and crown as three lofts, tilted together.
 */
namespace Art;

partial class Hat
{
    /// <summary>Pinched in front, and worn a little askew.</summary>
    public static void Fedora(Sculptor on, PersonLook look)
    {
        // What is built outside this block would not lean with the hat.
        using (on.Mesh.At(roll: -5))
        {
            Brim(on, look.HatColor, .72f, .03f);
            on.Mesh.Loft([Oval(on, .32f, .56f, .53f), Oval(on, .44f, .54f, .51f)], [look.HatBand ?? look.Accent], Caps.None);
            // The crown rises to .66 and its last, narrow ring falls back to .61, which makes the
            // pinch along the top.
            on.Mesh.Loft([Oval(on, .44f, .53f, .5f), Oval(on, .6f, .46f, .45f), Oval(on, .66f, .36f, .39f, .06f), Oval(on, .61f, .1f, .26f)],
                [look.HatColor], Caps.Top, look.HatColor.Shade(.85f), 60);
        }
    }

    /// <summary>
    /// Goes out along the underside and back over the top. The brim is .03 less deep than wide, and
    /// lift applies only to the two outer rings.
    /// </summary>
    static void Brim(Sculptor on, Finish color, float reach, float lift) => on.Mesh.Loft(
        [Oval(on, .29f, .5f, .47f), Oval(on, .28f, reach, reach - .03f, lift), Oval(on, .32f, reach, reach - .03f, lift), Oval(on, .335f, .52f, .49f)],
        [color.Shade(.8f), color.Shade(1.08f), color], Caps.None, smoothing: 45);
}
