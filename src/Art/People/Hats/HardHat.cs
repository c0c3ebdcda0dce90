/*
 * A thick, glossy shell with a flat brim all round and three ridges from front to back.
 */
using System.Numerics;
using static System.MathF;

namespace Art;

partial class Hat
{
    public static void HardHat(Sculptor on, PersonLook look)
    {
        var color = Finish.Satin(look.HatColor);
        on.Shell(color, _ => .2f, .16f, smoothing: 60);
        on.Mesh.Loft([Band(on, .18f, 1.14f), Band(on, .185f, 1.34f), Band(on, .215f, 1.34f), Band(on, .24f, 1.14f)], [color.Shade(.9f), color], Caps.None);
        for (var ridge = -1; ridge <= 1; ridge++)
        {
            var path = new Vector3[9];
            // The ridges begin and end at height .3.
            var start = HeadShape.LatitudeAt(.3f);
            for (var i = 0; i < path.Length; i++)
            {
                // Nine points go from the front over the top to the back; the fifth is at PI / 2,
                // the top.
                var angle = start + i * (PI - 2 * start) / 8;
                // Past the top the angle is folded back: 2 becomes latitude 1.14 at azimuth PI.
                var place = on.Head.At(angle > PI / 2 ? PI : 0, Min(angle, PI - angle), 1.17f);
                // The outer ridges lie a little lower and shorter, as the shell curves away.
                path[i] = new(ridge * .17f, place.Y - Abs(ridge) * .03f, place.Z * (1 - .05f * Abs(ridge)));
            }
            // One thickness for each of the nine points.
            on.Strand(color.Shade(1.06f), path, [.045f, .045f, .045f, .045f, .045f, .045f, .045f, .045f, .045f], sides: 8);
        }
    }
}
