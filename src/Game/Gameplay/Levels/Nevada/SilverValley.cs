using System.Numerics;
using Engine;
using static Engine.Finish;

namespace Game;

/// <summary>An old mining valley in bloom. The silver is gone, the wind has stayed, and it pays better.</summary>
static class SilverValley
{
    static readonly Finish Wood = 0x7A5A48, DarkWood = 0x5E463C, Steel = 0x8A93A6, Rust = 0xA8583A;

    static readonly Prop Poppies = Plants.Flowers(0xF86420), Lupines = Plants.Flowers(0x8050E0);

    static readonly Land Valley = Land.Nevada with
    {
        Ground = Color.Hex(0x78944C), DarkGround = Color.Hex(0x547C4C), LightGround = Color.Hex(0xA0A450), Shoulder = Color.Hex(0xA08868),
        RockBands = Land.Colors(0x686C8C, 0x9498B0, 0x7C809C, 0x585C7C, 0xB0B4C4, 0x747894),
        RockTop = Color.Hex(0x78944C), RockFoot = Color.Hex(0x60804C),
        Trees = [Plants.Pine(0), Plants.Pine(1), Plants.JoshuaTree],
        Bushes = [Poppies, Lupines, Plants.Bush(1, 0x7C9C7C, 0x648C6C, 0x94AC84), Plants.Flowers(0xFFD030)],
        Stones = [Rocks.Stones(4, 0x8C8496), Rocks.Stones(7, 0xA096A4)],
    };

    /// <summary>Lifted silver for sixty years, and tourists for two.</summary>
    static readonly Prop Headframe = new("headframe", mesh =>
    {
        foreach (var side in new[] { -1, 1 })
        {
            mesh.Tube([new(side * 1.5f, 0, -1), new(side * .7f, 8, 0)], .2f, Wood, sides: 4)
                .Tube([new(side * 1.5f, 0, 5.2f), new(side * .7f, 7.6f, .2f)], .18f, Wood, sides: 4);
            mesh.Tube([new(side * 1.5f, 0, 1.2f), new(side * .7f, 8, .3f)], .2f, Wood, sides: 4);
        }
        for (var i = 1; i < 5; i++)
            mesh.Box(new(0, i * 1.7f, .05f), new(3.1f - i * .32f, .2f, .2f), DarkWood);
        foreach (var side in new[] { -1, 1 })
            using (mesh.At(side * .45f, 8.2f, .2f))
                mesh.Axle(default, 1.15f, .16f, Rust, 18).Axle(new(side * .02f, 0, 0), .85f, .2f, 0xD9C0A0, 18)
                    .Axle(new(side * .03f, 0, 0), .3f, .26f, Rust, 10);
        mesh.Box(new(0, 0, -2.6f), new(4, 2.5f, 2.6f), 0x9A7058).Box(new(0, 2.5f, -2.6f), new(4.6f, .9f, 3.1f), Rust, .06f, new(1, .15f));
        mesh.Flat(Side.Upright(new(0, .02f, -1.28f), 1.5f, 1.7f), 0x2E2A34);
    });

    static readonly Prop Turbine = new("wind turbine", mesh =>
    {
        mesh.Cylinder(default, .9f, .3f, 0xC9C6CC, sides: 12).Cylinder(new(0, .3f, 0), .5f, 13, 0xFFFFFF, .26f, 12);
        mesh.Box(new(0, 13, .1f), new(.8f, .75f, 1.9f), 0xF4F6FA, .2f);
        using (mesh.At(0, 13.4f, 1.25f, roll: 22))
        {
            mesh.Ball(default, new(.42f, .42f, .5f), 0xE8392F, 1);
            for (var i = 0; i < 3; i++)
                using (mesh.At(roll: i * 120))
                    mesh.Extrude([new(-.16f, .2f), new(.3f, .5f), new(.42f, 1.5f), new(.1f, 5.4f), new(-.06f, 5.4f)], -.05f, .07f, 0xFFFFFF, .02f);
        }
    });

    static readonly Prop Panels = new("solar panels", mesh =>
    {
        for (var row = 0; row < 3; row++)
            using (mesh.At(0, .35f, row * -2.6f, pitch: 28))
            {
                mesh.Box(default, new(6.4f, .12f, 2), 0xE6EAF0);
                for (var i = 0; i < 8; i++)
                    mesh.Flat(Side.Lying(new(-2.75f + i * .785f, .13f, 0), .72f, 1.84f), Paint(i % 2 == 0 ? 0x2C5BC8 : 0x3468D8));
            }
    });

    /// <summary>Ore for a smelter that has closed.</summary>
    static readonly Prop Train = new("mine train", mesh =>
    {
        for (var i = 0; i < 17; i++)
            mesh.Box(new(-5.6f + i * .7f, 0, 0), new(.24f, .08f, 1.5f), DarkWood);
        foreach (var z in new[] { -.48f, .48f })
            mesh.Box(new(0, .08f, z), new(11.8f, .1f, .09f), Steel);
        for (var i = 0; i < 3; i++)
            using (mesh.At(-3 + i * 2.3f))
            {
                mesh.Box(new(0, .42f, 0), new(1.5f, .95f, 1.05f), i == 1 ? Steel : Rust, .06f, new(1.2f, 1.25f));
                mesh.Rock(new(0, 1.35f, 0), new(.75f, .32f, .55f), i == 2 ? Satin(0xD9DEEA) : 0x8C8496, i + 3, .3f);
                foreach (var (x, z) in new[] { (-.45f, -.48f), (.45f, -.48f), (-.45f, .48f), (.45f, .48f) })
                    using (mesh.At(x, .36f, z, turn: 90))
                        mesh.Axle(default, .2f, .1f, 0x39404F, 10);
            }
    });

    public static readonly LevelPlan Plan = new("nevada_silver_valley", Valley,
    [
        new(StationType.GasStation, RoadSide.East, 0),
        new(StationType.Burgers, RoadSide.West, 1),
        new(StationType.ChargingStation, RoadSide.East, 1),
        new(StationType.CarService, RoadSide.West, 0),
        new(StationType.Motel, RoadSide.West, 2),
        new(StationType.PawnShop, RoadSide.East, 2),
    ])
    {
        Light = Lighting.Desert with
        {
            ToSun = new(-.7f, .95f, .6f), Sun = new Vector3(1, .90f, .72f) * 3, Sky = new Vector3(.50f, .68f, 1) * .85f,
            Bounce = new Vector3(.62f, .62f, .42f) * .5f,
            Haze = new Vector3(.56f, .76f, 1), HazeAmount = .35f, Heaven = [Color.Hex(0xB8C8DE)],
        },
        Course = [new(-5, -70), new(-5, -50), new(-1.5f, -28), new(2.5f, -6), new(0, 16), new(-2, 38)],
        Sections = 2,
        Wilds = new() { Trees = .9f, Bushes = 1.7f, Stones = .5f, Mesas = 1.05f, Hills = 1.3f, Seed = 15 },
        Sights =
        [
            new(Headframe, 9.5f, -31.5f, 62, .8f) { Room = 5 }, new(Train, -11.5f, 24.5f, 4) { Room = 3 }, new(Train, 12, -41, -8) { Room = 6 },
            new(Landmarks.Pond(0xC8BC94, 0x58C0D0, 0x2C98CC), -11.5f, -36, 0, 1.2f) { Room = 6 },
            new(Turbine, -20.5f, -12, -14, .8f) { Room = 2 }, new(Turbine, 21, -30, 10, .85f) { Room = 2 },
            new(Turbine, -20, -32, -10, .85f) { Room = 2 }, new(Turbine, -12, -48, 18) { Room = 2 },
            new(Panels, 22.5f, 5) { Room = 6 }, new(Panels, 22.5f, -6) { Room = 6 },
            .. Sight.Several(Poppies, 1.3f, (-7, 28), (-9, 29.5f), (-14, 28.5f), (15, 28), (13, 30), (-19, -20)),
            .. Sight.Several(Lupines, 1.3f, (-11.5f, 28), (-12.5f, 31), (8, 29), (10, 28), (-20.5f, -23), (15.5f, -30)),
        ],
    };
}
