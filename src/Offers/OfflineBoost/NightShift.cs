using System.Numerics;

namespace Offers;

/// <summary>The boss asleep beside her pumps, under a quilt of banknotes.</summary>
static class NightShift
{
    /// <summary>Under the moon, with a warm lamp from the left.</summary>
    static readonly Lighting Moonlight = Lighting.Portrait with
    {
        ToSun = new(-.5f, .75f, 1), Sun = new Vector3(1, .9f, .92f) * 2.7f, Sky = new Vector3(.45f, .5f, 1.1f) * .95f, Bounce = new Vector3(.6f, .4f, .9f) * .6f,
        Rim = 1.1f, Surfaces = new(.82f),
    };

    public static Scenery Sky { get; } = PosterParts.Panorama("night shift", canvas =>
    {
        const float ground = 1130, wide = Washes.East - Washes.West;
        canvas.Sky((0x12104E, 0), (0x2E2296, .2f), (0x7A4AD0, .36f), (0xE07AB8, .48f), (0x3A2690, .5f), (0x1E1660, 1));
        var random = new Random(12);
        for (var i = 0; i < 780; i++)
        {
            var (x, y) = (Washes.West + random.NextSingle() * wide, random.NextSingle() * (ground + Poster.Reach) - Poster.Reach);
            canvas.Fill(Shape.Circle(x, y, 2 + random.NextSingle() * 3), 0xFFFFFF, .35f + random.NextSingle() * .6f);
        }
        canvas.Lamp(1090, 470, 330, 0xFFF3B0, .6f);
        Moon(canvas);
        // Mesas, one behind the other.
        canvas.Fill(Shape.Path($"M{Washes.West} {ground} V980 L-760 1000 L-720 900 H-500 L-460 990 L60 972 L84 880 H250 L282 980 L430 1010 L700 1000 "
            + "L760 930 H900 L930 1000 L1700 960 L1740 850 H2010 L2060 980 "
            + $"L2620 1010 L2660 920 H2840 L2880 1000 L{Washes.East} 970 V{ground} Z", 10), 0x6A3FB8, 0x9A55C4);
        canvas.Fill(Shape.Path($"M{Washes.West} {ground} V1070 L-300 1060 L180 1040 L420 1080 L760 1060 L980 1010 L1380 1040 L1900 1080 L2400 1030 "
            + $"L2900 1070 L{Washes.East} 1050 V{ground} Z", 10), 0x4A2C9A, 0x5A34A8);
        canvas.Wash(ground - 30, Poster.Height + Poster.Reach, (0x3A2690, 0), (0x1E1660, 1));
        canvas.Lamp(180, 820, 420, 0xFFD25A, .5f);
    });

    static void Moon(SkiaSharp.SKCanvas canvas)
    {
        canvas.Save();
        using (var bite = Shape.Circle(1040, 442, 82))
            canvas.ClipPath(bite, SkiaSharp.SKClipOperation.Difference, true);
        canvas.Fill(Shape.Circle(1090, 470, 96), 0xFFF9D8, 0xFFD26A);
        canvas.Restore();
    }

    public static ModelView Sleep(Kit kit, float width, float height)
    {
        var emotions = new FaceEmotionController();
        var june = new Node("june") { emotions, new Figure(Cast.June with { Hat = null }, fine: true).Build() };
        var lying = new Node("lying") { june };
        june.Transform.LocalRotation = Rotations.Yaw(180);
        lying.Transform.SetPose(new(0, .26f, .3f), Rotations.Euler(46, 0));
        june.Find(Physique.Head)!.Transform.LocalRotation = Rotations.Euler(28, 0, 9);
        var hat = Stages.Model("hat", mesh =>
        {
            using (mesh.At(scale: Physique.HeadHeight))
                Hat.Cowboy(new(mesh, Cast.June.Head, new TorsoShape(1, 1), true), Cast.June);
        });
        var scene = new Node("bedroom")
        {
            Bedroom.Bed.Placed(), Bedroom.Quilt.Placed(), lying, hat.Placed(-1.1f, 1.66f, -1, .86f, 12, -6, 12), Bedroom.PumpLamp.Placed(-1.95f, 0, -.5f, 1, -8),
            Bedroom.Nightstand.Placed(1.78f, 0, -.35f, 1, 6),
        };
        foreach (var thing in scene.All<MeshRenderer>())
            if (thing.Mesh == Bedroom.Quilt)
                thing.Material = SignPainter.Material;
        var view = kit.Stage(scene, width, height, new(.02f, .86f, 0), 5.1f, 20, 14, 18, Moonlight);
        emotions.SetEmotionImmediate(Mood.Asleep.Id);
        return view;
    }
}
