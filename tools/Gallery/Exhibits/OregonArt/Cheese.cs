using System.Numerics;
using Engine;
using Game;
using SkiaSharp;
using static Engine.Finish;

namespace Gallery;

partial class OregonArt
{
    /// <summary>Pump-action. It fires lavender. Held in both hands, it looks to -Z.</summary>
    static Node SoapGun() => Film.Thing("soap gun", mesh =>
    {
        Finish teal = Paint(0x18B4A8), deep = Paint(0x0E7C78), yellow = Paint(0xFFC62E), soap = Glass(0xFF7AC0), white = Satin(0xFFFFFF);
        using (mesh.At(pitch: -90))
            mesh.Lathe(default, [(.05f, -.3f), (.062f, -.26f), (.062f, .3f), (.05f, .34f), (.05f, .4f), (.095f, .47f), (.1f, .49f), (.06f, .49f)],
                [teal, teal, yellow, yellow, yellow, yellow, deep], 22, cap: deep);
        using (mesh.At(0, -.05f, -.14f, pitch: -90))
            mesh.Lathe(default, [(.066f, -.09f), (.078f, -.07f), (.066f, -.035f), (.078f, 0), (.066f, .035f), (.078f, .07f), (.066f, .09f)], [yellow], 18);
        mesh.Box(new(0, -.16f, .2f), new(.06f, .18f, .1f), deep, .025f).Box(new(0, -.1f, .4f), new(.075f, .16f, .26f), teal, .035f).Box(new(0, -.09f, .54f), new(.085f, .15f, .05f), Satin(0xFFD23F), .02f);
        // The bottle, as it stands beside every sink.
        mesh.Lathe(new(0, .055f, .04f), [(.05f, 0), (.1f, .035f), (.115f, .1f), (.11f, .22f), (.05f, .28f)], [soap], 22, depthScale: .85f)
            .Cylinder(new(0, .33f, .04f), .04f, .06f, white, sides: 14).Box(new(0, .39f, .02f), new(.05f, .035f, .13f), white, .015f)
            .Ball(new(0, .17f, -.055f), new(.055f, .055f, .01f), white, 2).Ball(new(0, .17f, .135f), new(.055f, .055f, .01f), white, 2);
    });

    /// <summary>With a bellows, and a flash as large as a plate.</summary>
    static Node OldCamera() => Film.Thing("old camera", mesh =>
    {
        Finish leather = Satin(0x2E3244), steel = Paint(0xD5DCE8), gold = Paint(0xFFC93A);
        mesh.Box(new(0, -.1f, 0), new(.3f, .21f, .11f), leather, .025f).Box(new(0, .085f, 0), new(.3f, .035f, .11f), steel, .012f).Box(new(0, .11f, 0), new(.09f, .05f, .07f), leather, .012f);
        using (mesh.At(0, 0, -.05f, pitch: 90))
            mesh.Lathe(default, [(.085f, 0), (.07f, .02f), (.085f, .04f), (.07f, .06f), (.08f, .08f), (.055f, .085f)], [leather, leather, leather, steel], 22, cap: Paint(0x58C8FF));
        mesh.Tube([new(.15f, .05f, 0), new(.2f, .1f, 0), new(.2f, .2f, 0)], .016f, steel, sides: 8);
        using (mesh.At(.2f, .27f, -.02f, pitch: 90))
            mesh.Lathe(default, [(.03f, -.03f), (.11f, .03f), (.125f, .04f), (.1f, .035f), (.03f, .0f)], [steel, gold, steel], 24, cap: Lamp(0xFFFBE0));
        mesh.Ball(new(.2f, .27f, -.03f), new(.045f, .045f, .045f), Neon(0xFFFBE0), 2);
    });

    /// <summary>Bather, Oregon.</summary>
    static Node SpareHat() => Film.Thing("spare hat", mesh =>
    {
        using (mesh.At(0, -.27f * .65f, 0, scale: .65f))
            Hat.Cowboy(new(mesh, Cast.June.Head, new TorsoShape(1, 1), fine: true), Cast.June with { HatColor = 0xF4E4C0 });
        using (mesh.At(.36f, .2f, .36f, turn: 22))
            Timber.Hang(mesh, "$9.99", .105f);
    });

    /// <summary>It is a lovely hat.</summary>
    static Node Bouquet() => Film.Thing("bouquet", mesh =>
    {
        Finish leaf = 0x3FA85A;
        foreach (var (i, (x, y, paint)) in new[] { (-.2f, .13f, 0xFF4F86), (.2f, .12f, 0xFFFFFF), (-.1f, .27f, 0xFFFFFF), (.1f, .27f, 0xFFB62A), (0, .11f, 0xFF7A2E) }.Index())
        {
            var middle = new Vector3(x, y, -.05f - i % 2 * .02f);
            mesh.Tube([new(x * .12f, -.24f, 0), new(x * .3f, -.06f, 0), middle], .014f, leaf, sides: 6);
            for (var petal = 0; petal < 6; petal++)
            {
                var (sin, cos) = MathF.SinCos(petal * MathF.Tau / 6 + i);
                mesh.Ball(middle + new Vector3(cos * .065f, sin * .065f, -.01f), new(.046f, .046f, .02f), paint, 2);
            }
            mesh.Ball(middle - new Vector3(0, 0, .025f), new(.036f, .036f, .024f), paint == 0xFFB62A ? 0x8A4A1E : 0xFFCF3A, 2);
        }
        foreach (var side in new[] { -1, 1 })
            mesh.Ball(new(side * .1f, -.02f, .0f), new(.1f, .035f, .03f), leaf, 2).Ball(new(side * .055f, -.13f, -.03f), new(.055f, .035f, .02f), Satin(0xF02858), 2);
    });

    static Sprite Bubble() => Film.Sketch("soap bubble", 100, 100, canvas =>
    {
        using var paint = new SKPaint { IsAntialias = true };
        paint.Shader = SKShader.CreateRadialGradient(new(50, 50), 46, [new(255, 255, 255, 20), new(190, 240, 255, 50), new(255, 190, 240, 150), new(255, 255, 255, 235)], [0, .62f, .88f, 1], SKShaderTileMode.Clamp);
        canvas.DrawCircle(50, 50, 46, paint);
        paint.Shader = null;
        paint.Color = SKColors.White;
        canvas.Save();
        canvas.RotateDegrees(-38, 32, 30);
        canvas.DrawOval(32, 30, 12, 6.5f, paint);
        canvas.Restore();
        canvas.DrawCircle(68, 72, 3.4f, paint);
    });

    /// <summary>The bay, as it runs up the sand: foam, and three blues that get colder.</summary>
    static Node Surf() => Film.Thing("surf", mesh =>
    {
        (float Z, float Wild, int Paint)[] bands = [(-11.5f, 0, 0x3E444C), (-2.55f, .13f, 0x343A44), (-2.2f, .13f, 0xFFFFFF), (-1.95f, .13f, 0xB4F0F6), (.15f, .1f, 0xF4FEFF), (.3f, .1f, 0x84E2EE), (2.1f, .12f, 0xE4FAFF), (2.2f, .12f, 0x52CCE4), (9, 0, 0)];
        const int steps = 60;
        for (var band = 0; band < bands.Length - 1; band++)
            for (var i = 0; i < steps; i++)
            {
                Vector3 At(int n, int of) => new(n * 16f / steps - 8, .03f, bands[of].Z + bands[of].Wild * (MathF.Sin(n * .55f + of / 2 * 2) + .5f * MathF.Sin(n * 1.2f + of / 2)));
                mesh.Quad(At(i, band + 1), At(i + 1, band + 1), At(i + 1, band), At(i, band), band < 2 ? bands[band].Paint : Satin(bands[band].Paint));
            }
    });

    static Node Wavelet(float width)
    {
        var sprite = Film.Sketch("wavelet", 120, 40, canvas =>
        {
            using var paint = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 7, StrokeCap = SKStrokeCap.Round, Color = new(255, 255, 255, 210) };
            using var line = SKPath.ParseSvgPathData("M8 26 Q32 6 60 22 Q88 38 112 16");
            canvas.DrawPath(line, paint);
        });
        var node = new Node("wavelet") { new SpriteRenderer { Sprite = sprite, Size = new(width, width / 3) } };
        node.Transform.LocalRotation = Rotations.Euler(90, 0);
        return node;
    }

    static Sprite Heart() => Film.Sketch("heart", 100, 100, canvas =>
        canvas.Part(Shape.Path("M50 88 C22 66 8 48 12 30 C16 10 42 8 50 30 C58 8 84 10 88 30 C92 48 78 66 50 88 Z"), 0xFF7A9C, 0xF02858, 5, 4));

    /// <summary>A ring on the water.</summary>
    static Node Ripple(float width, float alpha = .85f)
    {
        var sprite = Film.Sketch($"ripple {alpha}", 200, 200, canvas =>
        {
            using var paint = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, Color = new(255, 255, 255, (byte)(alpha * 255)) };
            foreach (var (radius, stroke) in new[] { (60f, 9f), (82, 5), (96, 2.5f) })
            {
                paint.StrokeWidth = stroke;
                canvas.DrawCircle(100, 100, radius - 2, paint);
            }
        });
        var node = new Node("ripple") { new SpriteRenderer { Sprite = sprite, Size = new(width, width) } };
        node.Transform.LocalRotation = Rotations.Euler(90, 0);
        return node;
    }

    static void Cheese(Runtime game)
    {
        var plan = Campaign.Level(8);
        const float yaw = 42;
        var light = plan.Light with { HazeFits = null, HazeStart = 70, HazeEnd = 220, Rim = .6f, ToSun = new(-.9f, .75f, .1f), Sun = new Vector3(1, .93f, .84f) * 3 };
        var middle = new Vector3(-12.6f, 0, -23.9f);
        var (_, camera) = Film.Place(game, plan, light, middle + new Vector3(0, -.05f, 0), 15.2f, 17, yaw, 30);
        foreach (var near in game.Scenes.Active.All<MeshRenderer>().Where(part => part.Node.Name is "ice floe" or "private" or "bather" or "rubber ring").ToArray())
            near.Enabled = false;
        var set = Film.Set(game, middle, yaw);

        set.Add(Surf());
        var random = new Random(3);
        for (var i = 0; i < 26; i++)
        {
            var (x, z) = (random.NextSingle() * 5 - 2.5f, random.NextSingle() * 5.6f + 1);
            set.Add(Wavelet(.34f + random.NextSingle() * .4f).At(x, .05f, z));
        }

        var lily = Film.Posed(Cast.LilyAtTheBeach, Mood.Happy, Film.Stand with
        {
            Chest = new(-2, 6, 3), Head = new(-4, 8, 6), LeftHand = new(.16f, .42f, .22f), LeftFist = (0, 0), LeftWrist = new(0, 40, 0), RightHand = new(.16f, .5f, .16f), RightFist = (1, 1), Elbows = (.5f, .4f),
        }).On(-.78f, 2.5f, 172, Physique.Scale, -.98f);
        lily.HoldUp(1, Film.Thing("five dollars", mesh =>
        {
            mesh.Tube([new(0, -.1f, 0), new(0, .3f, 0)], .018f, Satin(0xE0A058), sides: 8);
            Film.Card(mesh, "$5", 0, .22f, .012f, .4f, .3f, SignColors.Pink);
        }), new(0, 0, -.05f), 172, 1);
        set.Add(lily, Ripple(2.3f).At(-.78f, .06f, 2.5f), Ripple(2.4f).At(.82f, .06f, 2.5f));
        set.Add(SpareHat().On(.82f, 2.5f, -10, 1.3f, .03f));

        var first = Film.Posed(Cast.Jack(), Mood.InLove, Film.Stand with
        {
            Chest = new(12, -8, 4), Head = new(6, -10, 8), LeftHand = new(-.16f, .2f, .34f), RightHand = new(-.16f, .2f, .34f), LeftFist = (.6f, .6f), RightFist = (.6f, .6f), Elbows = (.5f, .5f),
        }).On(.18f, -.5f, 168, Physique.Scale, -.2f);
        var second = Film.Posed(Cast.Jack(1), Mood.InLove, Film.Stand with
        {
            Chest = new(12, 6, -3), Head = new(4, 4, -8), LeftHand = new(-.06f, .34f, .3f), RightHand = new(-.06f, .34f, .3f), LeftFist = (.8f, .8f), RightFist = (.8f, .5f), Elbows = (.7f, .7f),
        }).On(1.52f, -.2f, 196, Physique.Scale, -.2f);
        first.HoldBetween(Bouquet(), new(0, .1f, -.07f), 1.1f, level: true);
        second.HoldBetween(OldCamera(), new(0, .03f, -.03f), 1.25f, level: true);
        set.Add(first, second, Ripple(1.9f, .6f).At(.18f, .06f, -.5f), Ripple(1.9f, .6f).At(1.52f, .06f, -.2f));

        var june = Film.Posed(Cast.June, Mood.Grumpy, Film.Stand with
        {
            BodyTilt = new(0, 14, 0), Chest = new(4, 12, 0), Head = new(4, -20, 3), RightHand = new(.02f, .14f, .16f), LeftHand = new(.02f, .2f, .34f), LeftFist = (.9f, .9f), RightFist = (1, .6f), Elbows = (.5f, .9f),
        }).On(-.95f, -3.7f, 172, Physique.Scale);
        june.HoldBetween(SoapGun(), new(0, .05f, -.03f), 1.45f);
        set.Add(june);
        foreach (var (x, y, z, size) in new[] { (-1.9f, 1.9f, -3f, .34f), (-2.05f, 2.5f, -3f, .22f), (-1.75f, 2.9f, -3f, .42f), (-.2f, 3.2f, -3f, .24f), (.35f, 2.9f, -3, .34f), (.9f, 3.3f, -3, .2f), (1.5f, 3f, -3f, .28f) })
            set.Add(Film.Floating(Bubble(), new(x, y, z), size));

        foreach (var (x, y, size, roll) in new[] { (.5f, .86f, .18f, 14f), (.76f, .98f, .26f, -8), (1.02f, .84f, .16f, -18) })
            set.Add(Film.Floating(Heart(), new(x, y, 2.2f), size, roll));

        var screen = Film.Screen(game);
        Film.Talk(screen, "LILY", Look.Blue, "That's five dollars a picture! The hat gets HALF.", -1, 2, 12);
        Film.Skip(screen);
    }
}
