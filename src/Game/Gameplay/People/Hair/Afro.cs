using static System.MathF;

namespace Game;

partial class Hair
{
    public static void Afro(Sculptor on, PersonLook look)
    {
        var color = Strands(look);
        on.Shell(color, azimuth => Around(azimuth, .27f), .1f);
        for (var row = 0; row < 5; row++)
        {
            var count = 13 - row * 2;
            for (var i = 0; i < count; i++)
            {
                var azimuth = -PI + i * Tau / count + row * .2f;
                var latitude = Abs(azimuth) < 1 && row < 2 ? .72f + row * .1f : .12f + row * .34f;
                var place = on.Head.At(azimuth, latitude, 1.2f);
                on.Ball(color, new(place.X, place.Y + .02f, place.Z * .95f), .2f);
            }
        }
    }
}
