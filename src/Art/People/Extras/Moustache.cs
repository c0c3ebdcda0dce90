/*
 * Grows a moustache as two mirrored strands from under the nose; the public styles only choose
 * width, thickness and droop for the private overload.
 */
using System.Numerics;
using static System.MathF;

namespace Art;

partial class Extra
{
    public static void Moustache(Sculptor on, PersonLook look) => Moustache(on, look, .22f, .065f, .05f);

    /// <summary>As thin as a line, tips up.</summary>
    public static void PencilMoustache(Sculptor on, PersonLook look) => Moustache(on, look, .155f, .026f, -.05f);

    /// <summary>Hides the mouth and half the soup.</summary>
    public static void WalrusMoustache(Sculptor on, PersonLook look) => Moustache(on, look, .25f, .085f, .1f);

    static void Moustache(Sculptor on, PersonLook look, float width, float thickness, float droop)
    {
        foreach (var side in Physique.Sides)
        {
            var path = new Vector3[6];
            var radii = new float[path.Length];
            for (var i = 0; i < path.Length; i++)
            {
                var t = i / 5f;
                // Squaring t leaves the root in place and moves mainly the tip: a droop of .05
                // ends at -.235, one of -.05 at -.135.
                path[i] = on.Head.Face(side * (.015f + width * t), -.185f - droop * t * t + .03f * Sin(t * PI), .01f);
                // From .8 of the thickness at the root to .25 at the tip.
                radii[i] = thickness * (.8f + .5f * Sin(t * PI) - .55f * t * t);
            }
            on.Strand(Strands(look), path, radii, sides: 10);
        }
    }
}
