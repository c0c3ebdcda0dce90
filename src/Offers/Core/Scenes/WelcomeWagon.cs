namespace Offers;

/// <summary>A road at noon, and what the neighbours have put together.</summary>
static class WelcomeWagon
{
    static readonly Lighting Noon = Lighting.Display with { ToSun = new(-.5f, .9f, 1), Surfaces = new(.9f), Rim = .5f };

    public static Scenery Road { get; } = PosterParts.Panorama("welcome road", canvas =>
    {
        canvas.Sky((0x1E9CF0, 0), (0x7CD4FA, .36f), (0xFFF0C8, .62f), (0xE8A868, 1));
        canvas.Lamp(660, 1180, 1000, 0xFFF6C0, .9f);
        foreach (var (x, y, size) in new[]
        {
            (170f, 520f, 1.2f), (1150, 470, 1.1f), (980, 760, .8f), (260, 840, .7f), (330, -160, 1.2f), (1010, -290, .9f),
            (-480, 640, 1), (-1100, 480, 1.2f), (1560, 420, .8f), (2080, 330, 1.1f), (2560, 760, .9f), (3090, 500, 1.2f),
        })
            canvas.Cloud(x, y, size);
        canvas.Fill(Shape.Path($"M{Washes.West} 1330 V1110 L-1240 1090 L-1200 980 H-930 L-890 1090 L90 1080 L130 960 H330 L370 1090 L520 1130 H820 "
            + "L900 1100 L940 990 H1120 L1160 1060 L1620 1110 L1660 1000 H1950 L2000 1120 "
            + $"L2460 1090 L2500 930 H2780 L2830 1080 L{Washes.East} 1120 V1330 Z", 14), 0xE88A5A, 0xF8B884);
        canvas.Fill(Shape.Path($"M{Washes.West} 1400 V1220 L-420 1250 L200 1200 L460 1260 L860 1250 L1100 1190 L1500 1240 L1980 1200 L2500 1260 L{Washes.East} 1210 V1400 Z", 14), 0xF0A868, 0xF8C488);
        canvas.Wash(1340, Poster.Height + Poster.Reach, (0xF8C080, 0), (0xD88848, .6f), (0xB86830, 1));
        var (from, to) = (Washes.West, Washes.East);
        canvas.Fill(Shape.Path($"M{from} {Uphill(1470, from)} L{to} {Uphill(1470, to)} V{Uphill(1740, to)} L{from} {Uphill(1740, from)} Z"), 0x6A7088, 0x4A5068);
        for (var x = from; x < to; x += 260)
            canvas.Fill(Shape.Path($"M{x} {Uphill(1604, x)} L{x + 130} {Uphill(1604, x + 130)} v16 L{x} {Uphill(1620, x)} Z"), 0xFFC62E);

        // The road climbs a little to the right.
        static float Uphill(float y, float x) => y - (x - 660) * .02f;
    });

    public static ModelView Arrive(Kit kit, float width, float height)
    {
        var (chest, bottle) = (ChestModel.Blue.Closed, Stages.Model(BourbonWares.One));
        var scene = new Node("welcome")
        {
            Stages.Model(GemWares.Pickup).Placed(-.2f, 0, 0, 1.3f, -32), chest.Placed(2.6f, 0, 1.7f, .42f, 14), chest.Placed(2.5f, .95f, 1.6f, .42f, -8),
            chest.Placed(1.5f, 0, 2.5f, .42f, 24), Stages.Model(BourbonWares.Crate).Placed(-2.7f, 0, 1.9f, .62f, 16), bottle.Placed(-1.4f, 0, 2.7f, .62f, 8),
        };
        return kit.Stage(scene, width, height, new(0, 2, 0), 8.4f, 9, 0, 14, Noon);
    }
}
