/*
 * Stacks three lofts, brim, band and crown, whose heights and widths depend on one another, and
 * sets a stud on the front.
 */
using System.Numerics;

namespace Art;

partial class Hat
{
    /// <summary>Wide brim, high crown with a crease, a golden stud on the band.</summary>
    public static void Cowboy(Sculptor on, PersonLook look)
    {
        var color = look.HatColor;
        // The rings go outward along the underside and come back over the top, which gives the
        // brim its thickness.
        on.Mesh.Loft(
            [
                Oval(on, .28f, .52f, .48f), Oval(on, .265f, .72f, .7f, .03f), Oval(on, .275f, .81f, .79f, .07f),
                Oval(on, .32f, .81f, .79f, .07f), Oval(on, .33f, .72f, .69f, .035f), Oval(on, .34f, .55f, .52f),
            ],
            [color.Shade(.8f), color.Shade(.8f), color.Shade(1.08f), color], Caps.None, smoothing: 45);
        // Slightly wider than the crown, and begun below the brim's upper edge at .34, so no gap
        // shows.
        on.Mesh.Loft([Oval(on, .32f, .57f, .53f), Oval(on, .43f, .565f, .525f)], [look.HatBand ?? look.Accent], Caps.None);
        // The last ring drops from .86 back to .8, which sinks the crease into the top.
        on.Mesh.Loft(
            [
                Oval(on, .43f, .55f, .51f), Oval(on, .6f, .53f, .48f), Oval(on, .8f, .44f, .4f, .03f),
                Oval(on, .86f, .34f, .33f, .05f), Oval(on, .8f, .14f, .24f, .03f),
            ],
            [color, color, color, color.Shade(.92f)], Caps.Top, color.Shade(.85f), 60);
        on.Ball(Gold, new(0, .375f, .545f), new Vector3(.06f, .05f, .03f));
    }
}
