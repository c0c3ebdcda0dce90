using System.Numerics;
using Engine;
using Game;
using SkiaSharp;
using static Engine.Finish;

namespace Gallery;

partial class OregonArt
{
    static Node Axe() => Film.Thing("axe", mesh =>
    {
        mesh.Tube([new(0, -.42f, 0), new(.012f, 0, 0), new(0, .5f, 0)], .026f, Satin(0xE0A058), .022f, 10);
        mesh.Extrude([new(-.05f, .36f), new(.06f, .36f), new(.24f, .27f), new(.265f, .4f), new(.24f, .54f), new(.06f, .46f), new(-.05f, .47f)], -.025f, .025f, Paint(0x8C98B4), .012f, 0x66718C)
            .Extrude([new(.2f, .275f), new(.26f, .25f), new(.29f, .4f), new(.26f, .56f), new(.2f, .53f)], -.012f, .012f, Paint(0xF0F4FA), .008f);
    });

    /// <summary>Three arrows that never get anywhere.</summary>
    static Node RoundaboutSign() => Film.Thing("roundabout sign", mesh =>
    {
        var face = SignPainter.Paint(2.4f, 2.4f, canvas =>
        {
            canvas.Clear(SignPainter.Ink(Color.Hex(0x1F6AE0)));
            using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White, Style = SKPaintStyle.Stroke, StrokeWidth = 26 };
            for (var i = 0; i < 3; i++)
            {
                canvas.Save();
                canvas.RotateDegrees(i * 120 + 10, 120, 120);
                using var arc = new SKPathBuilder();
                arc.AddArc(new(58, 58, 182, 182), 0, 78);
                using (var path = arc.Detach())
                    canvas.DrawPath(path, paint);
                paint.Style = SKPaintStyle.Fill;
                using var head = SKPath.ParseSvgPathData("M150 120 L214 120 L182 74 Z");
                canvas.DrawPath(head, paint);
                paint.Style = SKPaintStyle.Stroke;
                canvas.Restore();
            }
        }, fillsScreen: true);
        mesh.Cylinder(default, .05f, 1.5f, Paint(0xD5DCE8), sides: 10).Cylinder(new(0, -.02f, 0), .26f, .1f, 0x39404F, .2f, 16);
        using (mesh.At(0, 1.85f, 0, pitch: 90))
            mesh.Cylinder(new(0, -.035f, 0), .47f, .06f, Satin(0xFFFFFF), sides: 36);
        const int sides = 40;
        var middle = (face.UpperLeft + face.LowerRight) / 2;
        using (mesh.Project(point => middle + new Vector2(point.X, -(point.Y - 1.85f)) / .86f * (face.LowerRight - face.UpperLeft)))
            for (var i = 0; i < sides; i++)
            {
                Vector3 At(int n) => new(MathF.Cos(n * MathF.Tau / sides) * .42f, 1.85f + MathF.Sin(n * MathF.Tau / sides) * .42f, .045f);
                mesh.Triangle(new(0, 1.85f, .045f), At(i), At(i + 1), 0xFFFFFF);
            }
    });

    static Node WateringCan() => Film.Thing("watering can", mesh =>
    {
        Finish tin = Paint(0x3FA7FF), rim = Paint(0xFFC62E);
        mesh.Lathe(default, [(.15f, 0), (.17f, .02f), (.15f, .26f), (.13f, .27f)], [tin], 22, cap: 0x1D5FD0).Tube([new(0, .06f, -.14f), new(0, .14f, -.28f), new(0, .32f, -.42f)], .035f, tin, .025f, 10)
            .Tube([new(0, .24f, .13f), new(0, .34f, .2f), new(0, .2f, .27f), new(0, .05f, .16f)], .022f, rim, sides: 8).Tube([new(0, .26f, -.12f), new(0, .42f, -.02f), new(0, .4f, .08f), new(0, .26f, .12f)], .022f, rim, sides: 8);
        using (mesh.At(0, .33f, -.43f, pitch: 62))
            mesh.Lathe(new(0, -.03f, 0), [(.025f, 0), (.075f, .05f), (.07f, .06f)], [rim], 16);
    });

    /// <summary>One page for each kind of offense, and this one for pleasure.</summary>
    static Node RoundaboutBook() => Film.Thing("roundabout book", mesh =>
    {
        var page = SignPainter.Paint(2.6f, 2, canvas =>
        {
            canvas.Clear(new SKColor(0xFF, 0xFD, 0xF2));
            using var paint = new SKPaint { IsAntialias = true, Color = new(0x1F, 0x6A, 0xE0), Style = SKPaintStyle.Stroke, StrokeWidth = 11, StrokeCap = SKStrokeCap.Round };
            for (var i = 0; i < 7; i++)
            {
                var (x, y) = (42 + i % 4 * 59, i < 4 ? 58 : 140);
                paint.Color = i == 6 ? new(0xE8, 0x28, 0x3C) : new(0x1F, 0x6A, 0xE0);
                canvas.DrawCircle(x, y, 19, paint);
                canvas.DrawLine(x + 19, y - 4, x + 28, y - 13, paint);
                canvas.DrawLine(x + 19, y - 4, x + 10, y - 14, paint);
            }
        }, fillsScreen: true);
        mesh.Box(new(0, -.155f, -.012f), new(.42f, .33f, .02f), Satin(0xE8392F), .008f).Picture(Side.Upright(new(0, -.145f, .002f), .39f, .3f), page.UpperLeft, page.LowerRight, 0xFFFFFF);
        for (var i = 0; i < 7; i++)
            mesh.Tube([new(-.16f + i * .053f, .17f, .014f), new(-.16f + i * .053f, .2f, 0), new(-.16f + i * .053f, .17f, -.02f)], .009f, Paint(0x9AA4B8), sides: 6);
    });

    static Node Arrows(float width)
    {
        var sprite = Film.Sketch("chalk arrows", 400, 400, canvas =>
        {
            using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White, StrokeWidth = 25 };
            for (var i = 0; i < 3; i++)
            {
                paint.Style = SKPaintStyle.Stroke;
                using var arc = new SKPathBuilder();
                arc.AddArc(new(48, 48, 352, 352), i * 120 + 62, 64);
                using (var path = arc.Detach())
                    canvas.DrawPath(path, paint);
                paint.Style = SKPaintStyle.Fill;
                canvas.Save();
                canvas.RotateDegrees(i * 120 + 62, 200, 200);
                using var head = SKPath.ParseSvgPathData("M304 206 L400 206 L352 146 Z");
                canvas.DrawPath(head, paint);
                canvas.Restore();
            }
        });
        var node = new Node("arrows") { new SpriteRenderer { Sprite = sprite, Size = new(width, width) } };
        node.Transform.LocalRotation = Rotations.Euler(90, 0);
        return node;
    }

    /// <summary>It signals, too.</summary>
    static Node Guest(CarModel car, int paint, float x, float z, float turn, int blinker)
    {
        var node = Film.Thing($"{car.Name} {paint}", mesh =>
        {
            car.Build(mesh, Paint(paint), 0xFFFFFF);
            foreach (var end in new[] { -1.66f, 1.72f })
                mesh.Ball(new(blinker * .88f, .72f, end), new(.13f, .1f, .12f), Neon(0xFF9A1E), 2);
        }).On(x, z, turn, .98f, .16f);
        foreach (var end in new[] { -1.75f, 1.8f })
            node.Add(Film.Floating(Film.Puff(0xFFA21E, .85f), new(blinker * .95f, .74f, end), 1.1f));
        return node;
    }

    static void Tree(Runtime game)
    {
        var plan = Campaign.Level(9);
        const float yaw = -4, floor = .16f;
        var light = plan.Light with { HazeFits = null, HazeStart = 60, HazeEnd = 200, Rim = .5f };
        var middle = new LevelMap(plan).Sites[0].Center + new Vector3(0, 0, 5.6f);
        var (_, camera) = Film.Place(game, plan, light, middle + new Vector3(0, -.35f, .5f), 18.2f, 32, yaw, 30);
        var set = Film.Set(game, middle, yaw);
        set.Add(WhisperingPinesSights.PottedPine.Standing().On(0, -.3f, 0, .72f, floor), Arrows(5f).At(0, floor + .05f, .2f), RoundaboutSign().On(.1f, 3.35f, -4, .74f, floor));
        set.Add(Guest(Cars.Hatchback, 0xFFC62E, .1f, -3.5f, 268, -1), Guest(Cars.Sedan, 0x2E8BFF, -2.75f, -2.2f, 222, -1), Guest(Cars.Hatchback, 0xF26D9B, 2.7f, -2.1f, 322, -1));
        var cutter = Film.Posed(Cast.Jack(), Mood.Happy, Film.Stand with
        {
            Chest = new(2, -12, 0), Head = new(-6, 10, 6), LeftHand = new(0, .1f, .05f), RightHand = new(.12f, .34f, .2f), LeftFist = (1, 1), RightFist = (1, 1), Elbows = (1, .5f),
        }).On(-1.04f, 3.35f, 168, Physique.Scale, floor);
        cutter.HoldUp(1, Axe(), new(-.02f, .04f, -.05f), 0, 1.25f);
        var carer = Film.Posed(Cast.Jack(1), Mood.Smile, Film.Stand with
        {
            Chest = new(6, 18, 0), Head = new(4, 2, -8), RightHand = new(.12f, .36f, .28f), LeftHand = new(0, .1f, .05f), RightFist = (1, 1), Elbows = (1, .8f),
        }, ("lids", 30)).On(1.42f, .1f, 196, Physique.Scale, floor);
        carer.HoldUp(1, WateringCan(), new(.02f, -.26f, -.04f), -70, 1.15f);
        var june = Film.Posed(Cast.June, Mood.Worried, Film.Stand with
        {
            Chest = new(0, 6, 0), Head = new(-8, 12, 8), LeftHand = new(0, .1f, .05f), RightHand = new(.16f, .28f, .14f), LeftFist = (1, 1), RightFist = (1, 1), Elbows = (1.2f, .5f),
        }, ("brow raised", 60)).On(-1.38f, .15f, 166, Physique.Scale, floor);
        june.HoldUp(1, Film.Thing("broom", mesh =>
        {
            mesh.Tube([new(0, -.42f, 0), new(0, .5f, 0)], .024f, Satin(0xE0A058), sides: 10).Box(new(0, -.46f, 0), new(.3f, .07f, .1f), Paint(0xE8392F), .02f).Box(new(0, -.64f, 0), new(.4f, .19f, .13f), 0xFFD23F, .02f, new(.84f, .8f));
        }), new(.02f, .12f, -.03f), 0, 1);
        var turner = Film.Posed(Cast.Turner, Mood.Smile, Film.Stand with
        {
            Head = new(-6, -8, 6), LeftHand = new(.02f, .42f, .26f), RightHand = new(.06f, .6f, .2f), LeftFist = (.8f, .8f), RightFist = (1, 0), Elbows = (.5f, .3f),
        }, ("brows up", 80), ("wide", 60)).On(1.32f, 3.45f, 190, Physique.Scale, floor);
        turner.HoldUp(-1, RoundaboutBook(), new(.02f, .08f, -.08f), 184, 1.2f);
        set.Add(cutter, carer, june, turner);

        var screen = Film.Screen(game);
        Film.Talk(screen, "JACK", Look.Blue, "We've come to cut down the tree. There wasn't one, so we brought it.", -1, 3, 13);
        Film.Skip(screen);
    }
}
