/*
 * Covers the head with a shell and sets shrinking rows of balls over it, fewer and larger ones
 * when the sculptor is not fine.
 */
using static System.MathF;

namespace Art;

partial class Hair
{
    public static void Afro(Sculptor on, PersonLook look)
    {
        var color = Strands(look);
        on.Shell(color, azimuth => Around(azimuth, .27f), .1f);
        var (rows, size) = on.IsFine ? (5, .2f) : (3, .3f);
        for (var row = 0; row < rows; row++)
        {
            // Fine rows hold 13, 11, 9, 7 and 5 balls, coarse ones 7, 5 and 3.
            var count = on.IsFine ? 13 - row * 2 : 7 - row * 2;
            for (var i = 0; i < count; i++)
            {
                var azimuth = -PI + i * Tau / count + row * .2f;
                // Near the front the first two rows are lifted to .72 and .82, which keeps the
                // face free.
                var latitude = Abs(azimuth) < 1 && row < 2 ? .72f + row * .1f : (row + .35f) * 1.7f / rows;
                var place = on.Head.At(azimuth, latitude, 1.2f);
                on.Ball(color, new(place.X, place.Y + .02f, place.Z * .95f), size);
            }
        }
    }
}
