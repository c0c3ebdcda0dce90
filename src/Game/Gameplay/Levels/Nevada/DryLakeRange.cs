using System.Numerics;
using Engine;
using SkiaSharp;
using static Engine.Finish;

namespace Game;

/// <summary>Behind the fence they test things that don't exist. In front of it, business is good.</summary>
static class DryLakeRange
{
    static readonly Finish Steel = 0xC9CFC8, Olive = 0x7E8A56;

    static readonly Land Range = Land.Nevada with
    {
        Ground = Color.Hex(0xDFBE86), DarkGround = Color.Hex(0xC49E68), LightGround = Color.Hex(0xEDD4A4), Shoulder = Color.Hex(0xB49A66),
        RockBands = Land.Colors(0xB0824E, 0xCFA46C, 0xBF925A, 0x9C7044, 0xDAB47E, 0xB88A54),
        RockTop = Color.Hex(0xCDA770), RockFoot = Color.Hex(0xC9A468),
        Trees = [Plants.JoshuaTree, Plants.Cactus(2)],
    };

    static readonly Prop Dish = new("radio dish", mesh =>
    {
        mesh.Cylinder(default, 1.5f, .5f, 0x9B9F94, sides: 12).Cylinder(new(0, .5f, 0), .7f, 3, Steel, .5f, 12).Box(new(0, 3.3f, 0), new(1.5f, .9f, 1), Olive);
        using (mesh.At(0, 4.7f, .2f, pitch: 38))
        {
            mesh.Lathe(default, [(.5f, -.5f), (1.9f, .1f), (3.1f, 1), (3.2f, 1.05f), (3, 1.05f), (1.8f, .28f), (.2f, -.1f)],
                [0xD9DED6, 0xC9CFC8, 0xFFFFFF, 0xFFFFFF, 0xF4F6F0, 0xE4E8E0], 24, Caps.Top);
            for (var i = 0; i < 3; i++)
                using (mesh.At(turn: i * 120))
                    mesh.Tube([new(0, .7f, -2.5f), new(0, 2.7f, 0)], .06f, Steel, sides: 4);
            mesh.Ball(new(0, 2.7f, 0), new(.28f, .28f, .28f), Lamp(0xFF5A3C), 1);
        }
    });

    static readonly Sign Number = SignPainter.Word("18", .9f, .6f, SignColors.Green);

    static readonly Prop Hangar = new("hangar", mesh =>
    {
        const float radius = 3.6f, back = -4.5f, front = 4.5f;
        Span<Vector2> half = stackalloc Vector2[13];
        for (var i = 0; i < half.Length; i++)
            half[i] = new(-MathF.Cos(MathF.PI * i / 12) * radius, MathF.Sin(MathF.PI * i / 12) * radius * .9f);
        mesh.Extrude(half, back, front, 0xB9C0B0, .1f, Olive);
        for (var i = 0; i < 4; i++)
            mesh.Slab(-.25f, .25f, back + 1 + i * 2.2f, back + 2.2f + i * 2.2f, radius * .9f - .05f, .16f, .1f, 0x98A270);
        using (mesh.At(z: front))
            mesh.Flat(Side.Upright(new(0, .02f, .02f), 4, 2.3f), 0x4C5442).Flat(Side.Upright(new(0, .02f, .03f), .08f, 2.3f), 0xB9C0B0);
        mesh.Board(Number, 0, 2.45f, front + .05f, 0xFFFFFF, .05f, legs: false);
    });

    /// <summary>A weather balloon, says the report.</summary>
    static readonly Prop Saucer = new("weather balloon", mesh =>
    {
        for (var i = 0; i < 7; i++)
            mesh.Rock(new(MathF.Cos(i * .9f) * 2.6f, 0, MathF.Sin(i * .9f) * 2.3f), new(1, .5f, .8f), 0xBF9C5C, i + 2, .3f);
        using (mesh.At(0, .5f, 0, pitch: -16, roll: 14))
        {
            mesh.Lathe(default, [(.6f, -.45f), (2.1f, .05f), (2.5f, .28f), (2.1f, .5f), (.95f, .85f)],
                [Satin(0x8E96A8), Satin(0xB9C0CC), Satin(0xE6EAF0), Satin(0xC9CFDA)], 24);
            mesh.Ball(new(0, .85f, 0), new(.95f, .75f, .95f), Glass(0x35D0B8));
            for (var i = 0; i < 9; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 9);
                mesh.Ball(new(cos * 2.15f, .5f, sin * 2.15f), new(.15f, .12f, .15f), Neon(i % 2 == 0 ? 0x8CFF5A : 0xFFE24A), 1);
            }
        }
    });

    static readonly Prop Warning = RoadSigns.Billboard(SignPainter.Paint(4.4f, 2.2f, canvas =>
    {
        canvas.Clear(SKColors.White);
        SignPainter.Text(canvas, "KEEP OUT", 220, 64, 390, 92, SignColors.Red);
        SignPainter.Text(canvas, "THERE IS NOTHING HERE", 220, 136, 390, 40, SignColors.Red);
        SignPainter.Text(canvas, "ESPECIALLY NO ALIENS", 220, 182, 390, 40, SignColors.Red);
    }));

    static readonly Prop Fence = new("fence", mesh =>
    {
        for (var i = 0; i < 6; i++)
        {
            mesh.Tube([new(i * 2.4f, 0, 0), new(i * 2.4f, 2, 0), new(i * 2.4f, 2.4f, .3f)], .06f, 0x9AA094, sides: 5);
            if (i < 5)
                foreach (var y in new[] { .3f, .8f, 1.3f, 1.8f })
                    mesh.Box(new(i * 2.4f + 1.2f, y, 0), new(2.4f, .05f, .04f), 0xC9CFC8);
        }
    });

    public static readonly LevelPlan Plan = new("nevada_dry_lake_range", Range,
    [
        new(StationType.GasStation, RoadSide.West, 0),
        new(StationType.Toilet, RoadSide.East, 0),
        new(StationType.TireService, RoadSide.West, 1),
        new(StationType.Laundry, RoadSide.East, 1),
        new(StationType.ShootingRange, RoadSide.West, 2),
    ])
    {
        Light = Lighting.Desert with
        {
            ToSun = new(-.95f, .72f, .5f), Sun = new Vector3(1, .78f, .44f) * 3.5f, Sky = new Vector3(.60f, .62f, .92f) * .8f,
            Bounce = new Vector3(.95f, .68f, .30f) * .55f,
            Haze = new Vector3(1, .70f, .48f) * 1.15f, HazeAmount = .5f,
        },
        Course = [new(4, -66), new(4, -46), new(2, -26), new(-1.5f, -4), new(-1.5f, 20), new(0, 42)],
        Sections = 2,
        Wilds = new() { Trees = .5f, Bushes = .9f, Stones = .7f, Mesas = .85f, Hills = .6f, Seed = 12 },
        Sights =
        [
            new(Hangar, 14, -27, -14, 1.05f) { Room = 7 }, new(Dish, 13, -44, -30, 1.15f) { Room = 4.5f }, new(Saucer, -12.5f, -41, 0, 1.05f) { Room = 5 },
            new(Warning, 9.2f, -17.5f, -8, .75f) { Room = 3 }, new(Fence, 7.5f, -36.5f) { Room = 0 }, new(Fence, 19.5f, -36.5f) { Room = 0 },
        ],
    };
}
