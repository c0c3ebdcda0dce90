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
        Ground = Color.Hex(0xCCA064), DarkGround = Color.Hex(0xAC7C54), LightGround = Color.Hex(0xE0BC7C), Shoulder = Color.Hex(0xA08060),
        RockBands = Land.Colors(0x80584C, 0xB08058, 0x946850, 0x6C4848, 0xC49464, 0x8C6050),
        RockTop = Color.Hex(0xB88858), RockFoot = Color.Hex(0xA87848),
        Bushes = [Plants.Bush(1, 0x6C8C4C, 0x587C48, 0x84A054), Plants.Agave], Stones = [Rocks.Stones(4, 0x80584C), Rocks.Stones(7, 0x946850)],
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
            mesh.Rock(new(MathF.Cos(i * .9f) * 2.6f, 0, MathF.Sin(i * .9f) * 2.3f), new(1, .5f, .8f), 0x6C5048, i + 2, .3f);
        using (mesh.At(0, .5f, 0, pitch: -16, roll: 14))
        {
            mesh.Lathe(default, [(.6f, -.45f), (2.1f, .05f), (2.5f, .28f), (2.1f, .5f), (.95f, .85f)],
                [Satin(0x505878), Neon(0x50E040), Satin(0x6C78A0), Satin(0x98A4C4)], 24);
            mesh.Ball(new(0, .85f, 0), new(.95f, .75f, .95f), Neon(0x28C880));
            for (var i = 0; i < 9; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 9);
                mesh.Ball(new(cos * 2.15f, .5f, sin * 2.15f), new(.15f, .12f, .15f), Neon(i % 2 == 0 ? 0x8CFF5A : 0xFFE24A), 1);
            }
        }
    });

    /// <summary>A weather man, says the report.</summary>
    static readonly Prop Visitor = new("weather man", mesh =>
    {
        Finish skin = Satin(0x58D040);
        mesh.Cylinder(default, .32f, .95f, Satin(0x7A5BE0), .2f, 8).Ball(new(0, 1.35f, 0), new(.55f, .5f, .45f), skin, 1);
        foreach (var side in new[] { -1, 1 })
            mesh.Ball(new(side * .22f, 1.48f, .33f), new(.15f, .19f, .12f), 0x1B2545, 1)
                .Tube([new(side * .2f, 1.7f, 0), new(side * .42f, 2.2f, 0)], .04f, skin, sides: 4).Ball(new(side * .42f, 2.2f, 0), new(.11f), Neon(0xFFE24A), 0)
                .Tube([new(side * .2f, .8f, 0), new(side * .7f, .85f + side * .35f, .1f)], .08f, skin, sides: 4);
    });

    /// <summary>No radar has ever seen it. Everybody else has.</summary>
    static readonly Prop Jet = new("jet", mesh =>
    {
        mesh.Slab(-4.4f, 4.4f, -3.6f, 3.6f, 0, .08f, .8f, 0xFFC62E).Slab(-4.15f, 4.15f, -3.35f, 3.35f, 0, .1f, .6f, 0x9098A4);
        using (mesh.At(y: .8f, pitch: -90))
            mesh.Extrude([new(0, -3), new(3.7f, 1.6f), new(2.5f, 2.4f), new(1.3f, 1.6f), new(0, 2.6f), new(-1.3f, 1.6f), new(-2.5f, 2.4f), new(-3.7f, 1.6f)],
                -.15f, .15f, Satin(0x30364C), .1f);
        mesh.Ball(new(0, .95f, .2f), new(.75f, .45f, 2.1f), Satin(0x3C4460), 1).Ball(new(0, 1.25f, 1), new(.38f, .28f, .7f), Glass(0xFF9416), 1);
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
            ToSun = new(-.95f, .6f, .62f), Sun = new Vector3(1, .76f, .54f) * 3.8f, Sky = new Vector3(.46f, .56f, 1) * .85f,
            Bounce = new Vector3(.95f, .62f, .40f) * .55f,
            Haze = new Vector3(.62f, .36f, .62f) * .7f, HazeAmount = .6f, Glow = .8f,
        },
        Course = [new(4, -66), new(4, -46), new(2, -26), new(-1.5f, -4), new(-1.5f, 20), new(0, 42)],
        Sections = 2,
        Wilds = new() { Trees = .5f, Bushes = .9f, Stones = .6f, Mesas = .85f, Hills = .6f, Seed = 12 },
        Sights =
        [
            new(Landmarks.Pond(0x805840, 0x504040, 0x308848, 0x48C840), 11.5f, -21.5f, 0, 1.25f) { Room = 6 }, new(Saucer, 11.5f, -22, 0, 1.45f) { Room = 0 },
            new(Visitor, 6.3f, -17, 10, 1.3f), new(Visitor, 15.5f, -16.5f, 0, 1.1f),
            new(Warning, 8.6f, -29, -4, 1.15f) { Room = 3 }, new(Hangar, 14, -43, 14, 1.05f) { Room = 7 },
            new(Fence, 7.5f, -34) { Room = 0 }, new(Fence, 19.5f, -34) { Room = 0 },
            new(Dish, -22, -21, -30, 1) { Room = 4 }, new(Dish, -20, -37, -30, 1.15f) { Room = 4.5f }, new(Jet, -10.5f, -37.5f, -8, 1.1f) { Room = 6 },
            new(Jet, 10.5f, 26.5f, 0, 1.05f) { Room = 5.5f },
        ],
    };
}
