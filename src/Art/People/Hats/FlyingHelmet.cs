/*
 * A leather shell that comes down over the ears, trimmed with seams and fur, with a strap and a
 * pair of goggles pushed up on the forehead. The parts are placed separately on the head, so a
 * change to the shell's edge or thickness has to be carried over to them.
 */
using System.Numerics;
using static System.MathF;

namespace Art;

partial class Hat
{
    /// <summary>Leather, with flaps for the ears and goggles for the weather.</summary>
    public static void FlyingHelmet(Sculptor on, PersonLook look)
    {
        var leather = Finish.Satin(look.HatColor);
        // The edge is at .24 over the forehead and falls to -.34 beyond 1.22 radians, which forms
        // the flaps.
        on.Shell(leather, azimuth => float.Lerp(.24f, -.34f, HeadShape.Smooth(.9f, 1.22f, Abs(azimuth))), .13f, smoothing: 60);
        // Seams, and fur where the wind comes in.
        foreach (var azimuth in new[] { -.42f, .42f })
            on.Strand(leather.Shade(.78f), [on.Head.At(azimuth, .62f, 1.13f), on.Head.At(azimuth * 1.1f, .95f, 1.14f), on.Head.At(azimuth * 1.4f, 1.3f, 1.14f)], [.014f, .014f, .014f], sides: 6);
        // Nine tufts from -.8 to .8 radians, at the latitude of height .235, to cover the shell's
        // edge at .24.
        for (var i = -4; i <= 4; i++)
            on.Ball(look.Accent, on.Head.At(i * .2f, HeadShape.LatitudeAt(.235f), 1.12f), new Vector3(.085f, .062f, .06f));
        // The strap of the goggles, from one side over the forehead to the other.
        on.Strand(leather.Shade(.8f), [on.Head.At(-1.3f, .2f, 1.15f), on.Head.At(-.7f, .62f, 1.17f), on.Head.At(0, .72f, 1.18f), on.Head.At(.7f, .62f, 1.17f), on.Head.At(1.3f, .2f, 1.15f)],
            [.04f, .04f, .04f, .04f, .04f], .5f, 8);
        // Place and turn both change sign with side, so the two glasses mirror each other.
        foreach (var side in Physique.Sides)
            using (on.Mesh.At(side * .2f, .43f, .5f, turn: -side * 17, pitch: -72))
            {
                var sides = on.IsFine ? 26 : 8;
                // The glass starts at radius .148, just inside the frame's inner .15, and bulges
                // out of it.
                on.Mesh.Lathe(new(0, -.07f, 0), [(.185f, 0), (.195f, .08f), (.15f, .11f)], [Finish.Paint(0xF0B02E)], sides)
                    .Lathe(new(0, .035f, 0), [(.148f, 0), (.11f, .035f)], [Finish.Paint(0x46C3E8)], sides, cap: Finish.Paint(0x8CE4FF));
            }
        // The bridge: frames of radius .195 at .2 from the middle almost touch here.
        on.Ball(Finish.Paint(0xF0B02E), new(0, .44f, .56f), new Vector3(.05f, .035f, .035f));
    }
}
