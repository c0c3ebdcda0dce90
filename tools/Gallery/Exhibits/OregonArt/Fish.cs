using System.Numerics;
using Engine;
using Game;
using SkiaSharp;
using static Engine.Finish;

namespace Gallery;

partial class OregonArt
{
    /// <summary>Pump, and everything is worth more.</summary>
    static Node Atomizer() => Film.Thing("atomizer", mesh =>
    {
        Finish gold = Paint(0xFFC93A), glass = Paint(0xF25C9A);
        mesh.Lathe(default, [(.06f, 0), (.1f, .03f), (.105f, .1f), (.07f, .16f), (.035f, .175f)], [glass], 20).Cylinder(new(0, .17f, 0), .036f, .05f, gold, sides: 16)
            .Axle(new(.035f, .2f, 0), .018f, .08f, gold, 12).Tube([new(-.02f, .2f, 0), new(-.1f, .2f, .02f), new(-.14f, .16f, .04f)], .012f, gold, sides: 8)
            .Ball(new(-.17f, .12f, .05f), new(.055f, .065f, .055f), Satin(0xFFD0E0), 2);
    });

    /// <summary>A cloud that leaves a nozzle on the left, with all that was promised on the bottle.</summary>
    static Sprite Mist() => Film.Sketch("mist", 400, 260, canvas =>
    {
        using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 7);
        using var paint = new SKPaint { IsAntialias = true, MaskFilter = soft };
        foreach (var (x, y, radius, alpha) in new[] { (40f, 130f, 13f, 235), (80, 128, 22, 225), (130, 118, 34, 215), (140, 152, 28, 205), (196, 106, 42, 195), (200, 160, 40, 190), (262, 92, 44, 165), (276, 146, 50, 165), (258, 196, 36, 150), (330, 120, 42, 120), (334, 176, 36, 105) })
        {
            paint.Color = new(0xFF, 0xA4, 0xD4, (byte)alpha);
            canvas.DrawCircle(x, y, radius, paint);
        }
        foreach (var (x, y, radius) in new[] { (120f, 100f, 10f), (180, 88, 14), (250, 74, 15), (316, 104, 12) })
        {
            paint.Color = new(0xFF, 0xE4, 0xF2, 200);
            canvas.DrawCircle(x, y, radius, paint);
        }
        paint.MaskFilter = null;
        paint.Color = SKColors.White;
        foreach (var (x, y, size) in new[] { (150f, 60f, 17f), (232, 34, 22), (318, 62, 15), (366, 150, 18), (300, 222, 14), (190, 214, 13) })
            canvas.DrawPath(Shape.Star(x, y, size, size * .28f, 0, 4), paint);
    });

    static Node Peg() => Film.Thing("peg", mesh =>
    {
        Finish wood = Satin(0xF0B060);
        foreach (var side in new[] { -1, 1 })
            using (mesh.At(side * .03f, 0, 0, roll: side * 7))
                mesh.Box(new(0, -.06f, 0), new(.036f, .21f, .05f), wood, .012f);
        mesh.Axle(new(0, .045f, .0f), .028f, .1f, Paint(0x9AA4B8), 10);
    });

    static void Fish(Runtime game)
    {
        var plan = Campaign.Level(7);
        const float yaw = 8;
        var light = plan.Light with { HazeFits = null, HazeStart = 60, HazeEnd = 190, Rim = .5f, ToSun = new(-.5f, .8f, .9f) };
        var middle = new Vector3(-7.6f, 0, 16);
        var (map, camera) = Film.Place(game, plan, light, middle + new Vector3(0, 1.2f, 0), 9.8f, 6, yaw, 30, hides: _ => true);
        // The bathers have left. It wasn't the water.
        game.Scenes.Active.Find("ocean view")!.Require<MeshRenderer>().Enabled = false;
        game.Scenes.Active.Add(Film.Thing("view", mesh =>
        {
            mesh.Board(SignPainter.Word("OCEAN VIEW", 4, .95f, SignColors.Blue), -6.85f, 4.9f, .25f, 0xFFC62E, .2f, legs: false);
            foreach (var x in new[] { -18, -14.2f, -9.4f, -4.9f })
                mesh.Tube([new(x, 6.4f, -.4f), new(x, 0, -3.4f)], .15f, 0x8A5F3E, sides: 6);
            using (mesh.At(-11.3f, 0, 6.4f))
                mesh.Loft([Ring.Shape(.02f, 26, i => 6.6f + .3f * MathF.Sin(i * 1.3f), .78f), Ring.Shape(.05f, 26, i => 6.4f + .3f * MathF.Sin(i * 1.3f), .78f)], [0xF8E0A8], Caps.Top);
        }).On(0, -7.3f, 0));
        var set = Film.Set(game, middle, yaw);
        set.Add(Film.Thing("heap", mesh =>
        {
            OceanViewSights.Heap(mesh, OceanView.Dump, 6.5f, 4.5f, 12, 5);
            for (var i = 0; i < 4; i++)
                OceanViewSights.Cubes(3 + i % 3, i * 4 + 1).AddTo(mesh, -4.6f + i * 2.2f, 4.6f - i % 2 * .5f, i * 23, 1.05f);
        }).On(8.6f, -19, 0));

        set.Add(Film.Thing("litter", mesh =>
        {
            OceanViewSights.Junk(1).AddTo(mesh, -2.3f, -2.4f, 150, .8f);
            OceanViewSights.Junk(6).AddTo(mesh, -1.7f, -1.6f, 20, .75f);
            OceanViewSights.Junk(11).AddTo(mesh, 2.1f, -2.2f, 10, .8f);
            OceanViewSights.Junk(4).AddTo(mesh, -3, -5, 40, 1);
        }));

        var sabrina = Film.Posed(Cast.Sabrina, Mood.Smirk, Film.Stand with
        {
            Chest = new(-3, 8, -4), Head = new(-4, 2, 6), LeftHand = new(.12f, .2f, .27f), LeftFist = (.8f, .5f), RightHand = new(0, .1f, .05f), Elbows = (.3f, 1.2f),
        }, ("smile", 50)).On(-.78f, .3f, 172, Physique.Scale);
        sabrina.HoldUp(-1, Atomizer(), new(-.02f, -.02f, -.09f), 180, 1.05f);
        var jack = Film.Posed(Cast.Jack(), Mood.Smile, Film.Stand with
        {
            Chest = new(0, 8, -3), Head = new(-2, -12, -9), RightHand = new(.12f, .3f, -.06f), RightFist = (.2f, .2f), LeftHand = new(0, .1f, .05f), Elbows = (.6f, .5f),
        }, ("brows worried", 80)).On(.96f, -.7f, 184, Physique.Scale);
        jack.Hold(Physique.Head, Peg(), new(0, Physique.HeadHeight * .4f, -.36f), new(-16, 0, 0), 1.05f);
        set.Add(sabrina, jack, Wildlife.HeadlessFish().On(.2f, -.8f, -4, 1.08f));
        set.Add(Film.Thing("price of fish", mesh => Timber.Hang(mesh, "$850", .16f)).On(.3f, -.36f, -4, 1, .74f));
        jack.Add(Film.Thing("price of jack", mesh => Timber.Hang(mesh, "$15", .085f)).On(-.2f, -.36f, 180, 1, .74f));

        // The neighbor, ready for lunch.
        set.Add(Film.Thing("neighbor's house", mesh =>
        {
            mesh.Box(default, new(1.15f, 2.5f, .9f), Paint(0x58C8E0), .1f).Box(new(0, 1.5f, .46f), new(1.06f, .03f, .02f), 0x2E7A94, 0).Box(new(-.42f, 1.7f, .48f), new(.07f, .5f, .07f), Paint(0xE6EAF0), .02f);
            for (var i = 0; i < 6; i++)
                mesh.Box(new(-.5f + i * .2f, 2.5f, .4f), new(.1f, .3f, .04f), 0xFFFFFF, .015f);
            mesh.Box(new(0, 2.6f, .37f), new(1.12f, .06f, .03f), 0xFFFFFF, 0).Box(new(.66f, 2.1f, .3f), new(.07f, .6f, .07f), 0x8A5F3E, 0);
            mesh.Box(new(.66f, 2.7f, .3f), new(.26f, .2f, .4f), Paint(0xE8392F), .08f).Box(new(.81f, 2.8f, .3f), new(.03f, .22f, .05f), 0xFFC62E, 0);
        }).On(.62f, -3.6f, -8));
        set.Add(Wildlife.Gull().On(.5f, -3.6f, -8, 1, 2.5f));
        for (var i = 0; i < 4; i++)
            {
            var fly = Wildlife.Fly().On(-.16f + i * .25f, .1f, i * 70, 1.15f, 2.2f + i * 37 % 3 * .12f);
            fly.Require<MeshRenderer>().CastsShadow = false;
            set.Add(fly);
        }
        set.Add(Film.Floating(Mist(), new(.02f, 1.5f, .95f), .74f, 40));

        var screen = Film.Screen(game);
        Film.Talk(screen, "SABRINA", Look.Blue, "Ocean View, darling. The ocean is extra. The fish is INCLUDED.", -1, 1, 8);
        Film.Skip(screen);
    }
}
