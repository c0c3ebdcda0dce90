/*
 * Sets rows of balls on a shell over the front and top, then adds a row at the neck and one ball
 * at each side.
 */
using System.Numerics;
using static System.MathF;

namespace Art;

partial class Hair
{
    /// <summary>Freshly set, in rows.</summary>
    public static void Curls(Sculptor on, PersonLook look)
    {
        var color = Strands(look);
        on.Shell(color, azimuth => Around(azimuth, Forehead(look)), .09f);
        var size = on.IsFine ? .143f : .24f;
        for (var row = 0; row < 3; row++)
        {
            var count = on.IsFine ? 11 - row * 3 : 6 - row * 2;
            for (var i = 0; i < count; i++)
            {
                // Dividing by count - 1 puts the first ball at -1.75 and the last at 1.75; the
                // middle row is shifted by .1.
                var azimuth = -1.75f + i * 3.5f / Max(1, count - 1) + row % 2 * .1f;
                // The first row runs over the forehead at .58 and drops to .1 beyond 1.2 radians,
                // beside the face.
                var latitude = row > 0 ? .62f + row * .32f : Abs(azimuth) > 1.2f ? .1f : .58f;
                on.Ball(color.Shade((i + row) % 2 == 0 ? 1 : .96f), on.Head.At(azimuth, latitude, 1.1f), size);
            }
        }
        // Centred on PI, the back of the head.
        for (var i = 0; i < 6; i += on.IsFine ? 1 : 2)
            on.Ball(color, on.Head.At(PI - 1.2f + i * .48f, .15f, 1.1f), .17f);
        foreach (var side in Physique.Sides)
            on.Ball(color, new(side * .54f, -.12f, -.05f), new Vector3(.12f, .14f, .14f));
    }
}
