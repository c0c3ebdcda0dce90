/*
 * A shell with a level edge, a visor, a button on top and, only when the sculptor is fine, a round
 * badge in front. The visor is built by hand from quads, as two sheets with a closed front edge.
 * Its points come from one local function, so neighbouring quads share their corners exactly.
 */
using System.Numerics;
using static System.MathF;

namespace Art;

partial class Hat
{
    /// <summary>With a badge in the accent colour.</summary>
    public static void Cap(Sculptor on, PersonLook look)
    {
        var color = look.HatColor;
        on.Shell(color, _ => .225f, .13f, smoothing: 60);
        Visor(on, color.Shade(.8f));
        on.Ball(color.Shade(.8f), new(0, .575f, 0), new Vector3(.05f, .03f, .05f));
        if (!on.IsFine)
            return;
        // Tips the upright axis of the lathe forward, so that the badge lies on the slope of the
        // cap.
        using (on.Mesh.At(0, .385f, .478f, pitch: -58))
        {
            on.Mesh.Lathe(default, [(.125f, 0), (.125f, .03f), (.105f, .045f)], [0xFFFFFF], 22);
            on.Mesh.Lathe(new(0, .03f, 0), [(.085f, 0), (.075f, .025f)], [look.Accent], 20);
        }
    }

    /// <summary>A bent tongue that shades the eyes.</summary>
    static void Visor(Sculptor on, Finish color)
    {
        int across = on.IsFine ? 18 : 6, along = on.IsFine ? 5 : 2;
        const float thickness = .045f;
        using (on.Mesh.Soft(45))
            for (var i = 0; i < across; i++)
            {
                for (var j = 0; j < along; j++)
                {
                    // Upper and lower sheet list their corners in opposite order, so that they
                    // face away from each other.
                    on.Mesh.Quad(Point(i, j + 1, thickness), Point(i + 1, j + 1, thickness), Point(i + 1, j, thickness), Point(i, j, thickness), color);
                    on.Mesh.Quad(Point(i, j, 0), Point(i + 1, j, 0), Point(i + 1, j + 1, 0), Point(i, j + 1, 0), color.Shade(.75f));
                }
                // Closes the front edge between the sheets. The inner edge stays open, as it lies
                // against the forehead.
                on.Mesh.Quad(Point(i, along, 0), Point(i + 1, along, 0), Point(i + 1, along, thickness), Point(i, along, thickness), color);
            }

        Vector3 Point(int i, int j, float up)
        {
            // u runs from -1 to 1 across, v from 0 at the forehead to 1 at the front. rim is 1 in
            // the middle and 0 at both ends, where the visor narrows to nothing.
            float u = -1 + 2f * i / across, v = j / (float)along, rim = Max(0, 1 - u * u), x = u * .47f;
            var forehead = Sqrt(Max(0, 1 - x * x / .335f)) * .52f;
            // In the middle of the front edge, with u = 0 and v = 1, this gives a height of .15
            // and a depth of .52 + .36 = .88.
            return new(x * (1 + .02f * v), .275f - .105f * u * u - .125f * v * v * Pow(rim, .3f) + up, forehead + .36f * Pow(rim, .42f) * v);
        }
    }
}
