using System.Numerics;
using static System.MathF;

namespace Art;

partial class Hat
{
    /// <summary>It has seen forty summers; the daisy is from this one.</summary>
    public static void Straw(Sculptor on, PersonLook look)
    {
        var (light, dark) = (look.HatColor.Shade(1.08f), look.HatColor.Shade(.9f));
        using (on.Mesh.At(y: .02f, roll: 4, pitch: 9))
        {
            // Woven round and round.
            var rows = on.IsFine ? 9 : 2;
            var below = Enumerable.Range(0, rows + 1).Select(i => Woven(on, i / (float)rows, .275f));
            var above = Enumerable.Range(0, rows + 1).Select(i => Woven(on, 1 - i / (float)rows, .315f));
            Finish[] weave = [.. Enumerable.Range(0, rows * 2 + 1).Select(i => i <= rows ? dark.Shade(.86f) : i % 2 == 0 ? light : dark)];
            on.Mesh.Loft([.. below, .. above], weave, Caps.None, smoothing: 50);
            on.Mesh.Loft([Round(on, .3f, .575f), Round(on, .46f, .57f)], [look.HatBand ?? look.Accent], Caps.None);
            Vector3[][] crown = on.IsFine
                ? [Round(on, .45f, .558f), Round(on, .53f, .55f), Round(on, .61f, .535f), Round(on, .68f, .5f), Round(on, .735f, .44f), Round(on, .77f, .35f), Round(on, .79f, .2f)]
                : [Round(on, .45f, .558f), Round(on, .65f, .5f), Round(on, .78f, .25f)];
            on.Mesh.Loft(crown, [light, dark, light, dark, light, dark], Caps.Top, light, 60);
        }
        if (!on.IsFine)
            return;
        var flower = new Vector3(-.34f, .44f, .47f);
        for (var i = 0; i < 8; i++)
            on.Ball(0xFFFFFF, flower + new Vector3(Cos(i * Tau / 8) * .085f, Sin(i * Tau / 8) * .085f, .01f), new Vector3(.055f, .055f, .025f));
        on.Ball(0xFFB41E, flower + new Vector3(0, 0, .025f), new Vector3(.05f, .05f, .035f));
    }

    /// <summary>A little wavy, and frayed where it ends.</summary>
    static Vector3[] Woven(Sculptor on, float share, float y)
    {
        var sides = on.Corners(56, 12);
        var points = new Vector3[sides];
        for (var i = 0; i < sides; i++)
        {
            var (sin, cos) = SinCos(i * Tau / sides);
            var reach = .45f + share * (.45f + (share == 1 ? .022f * (i % 2) : 0));
            points[i] = new(cos * reach, y - .07f * share * share + .035f * share * Sin(i * Tau / sides * 3 + .6f), sin * reach * .96f);
        }
        return points;
    }

    static Vector3[] Round(Sculptor on, float y, float radius) => Ring.Circle(y, radius, on.Corners(36, 12), .95f);
}
