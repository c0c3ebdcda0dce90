namespace Offers;

/// <summary>The desert in the evening, when one counts how far one has come.</summary>
static class MilestoneSunset
{
    public static Scenery Picture { get; } = PosterParts.Backdrop("milestone sunset", (canvas, hasSun) =>
    {
        canvas.Sky((0x7A2A8A, 0), (0xE8507A, .22f), (0xFFA05A, .46f), (0xE88A4A, .56f), (0x8A3A3A, 1));
        canvas.Lamp(660, 1000, 1100, 0xFFE08A, .9f);
        if (hasSun)
            canvas.Fill(Shape.Circle(660, 960, 210), 0xFFF6C0, 0xFFB84A);
        canvas.Fill(Shape.Path("M-60 1260 V940 L100 930 L150 820 H330 L380 960 L560 1000 H800 L880 960 L930 850 H1110 L1160 920 H1380 V1260 Z", 14), 0xB8407A, 0xE8706A);
        canvas.Fill(Shape.Path("M-60 1460 V1090 L240 1060 L520 1120 L860 1100 L1120 1050 L1380 1090 V1460 Z", 14), 0xE07A4A, 0xF0A05A);
        canvas.Wash(1280, Poster.Height + Poster.Reach, (0xE8944A, 0), (0xA8503A, .5f), (0x6A2A3A, 1));
    });
}
