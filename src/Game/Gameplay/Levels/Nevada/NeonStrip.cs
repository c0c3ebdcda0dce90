using System.Numerics;
using Engine;
using static Engine.Finish;

namespace Game;

/// <summary>A street of casinos that sleeps all day and shines all night.</summary>
static class NeonStrip
{
    static readonly Land Strip = Land.Nevada with
    {
        Ground = Color.Hex(0xC08A78), DarkGround = Color.Hex(0xA06C6C), LightGround = Color.Hex(0xD4A48A), Shoulder = Color.Hex(0x9C8088),
        RockBands = Land.Colors(0x8A5878, 0xA87090, 0x966484, 0x7C4C70, 0xB47C98, 0x905C7E),
        RockTop = Color.Hex(0xA8748C), RockFoot = Color.Hex(0xA07480),
        Trees = [Plants.Palm(0), Plants.Palm(1), Plants.Palm(2)],
        Bushes = [Plants.Bush(1, 0x6FAE4A, 0x5B9A48, 0x8CC25A), Plants.Agave],
    };

    static readonly Prop Wheel = new("ferris wheel", mesh =>
    {
        const float hub = 7.6f, radius = 6.3f;
        const int cabins = 12;
        foreach (var z in new[] { -1f, 1f })
        {
            foreach (var side in new[] { -1, 1 })
                mesh.Tube([new(side * 3.4f, 0, z * 1.7f), new(0, hub, z * .8f)], .2f, 0xE6EAF0, sides: 6);
            using (mesh.At(0, hub, z * .55f))
            {
                for (var i = 0; i < cabins * 2; i++)
                {
                    Vector3 from = Rim(i, radius), to = Rim(i + 1, radius);
                    mesh.Tube([from, to], .11f, Neon(i % 4 < 2 ? 0xFF5EC8 : 0x46E8FF), sides: 5);
                    if (i % 2 == 0)
                        mesh.Tube([default, from], .05f, Neon(0xFFD84A), sides: 4);
                }
            }
        }
        mesh.Ball(new(0, hub, .8f), new(.8f, .8f, .3f), Neon(0xFFF27A), 1);
        for (var i = 0; i < cabins; i++)
        {
            var place = Rim(i * 2, radius) + new Vector3(0, hub - .75f, 0);
            mesh.Box(place - new Vector3(0, .45f, 0), new(1, .85f, .9f), Land.Colors(0xE8392F, 0xFFC62E, 0x2E8BFF, 0x21B08A)[i % 4], .15f)
                .Box(place + new Vector3(0, .4f, 0), new(1.15f, .16f, 1.05f), 0xFFFFFF, .05f);
        }
        mesh.Slab(-4.2f, 4.2f, -2.4f, 2.4f, 0, .35f, .5f, 0x5A4A80);

        static Vector3 Rim(int i, float radius)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / (cabins * 2));
            return new(cos * radius, sin * radius, 0);
        }
    });

    /// <summary>An arrow that nobody can miss, to a place where everybody loses.</summary>
    static readonly Prop Arrow = new("neon arrow", mesh =>
    {
        foreach (var side in new[] { -1, 1 })
            mesh.Cylinder(new(side * 1.1f, 0, 0), .18f, 5, 0x6D7585, sides: 8);
        mesh.Board(SignPainter.Word("LUCKY 18", 4.6f, 1.6f, SignColors.Purple), 0, 4.6f, .2f, Neon(0xFFD84A), .35f, legs: false)
            .Bulbs(new(0, 4.5f, .3f), 4.9f, 1.8f, 11, 4);
        using (mesh.At(0, 6.6f, .1f))
            mesh.Extrude([new(-2.6f, .5f), new(.9f, .5f), new(.9f, -.3f), new(2.8f, 1), new(.9f, 2.3f), new(.9f, 1.5f), new(-2.6f, 1.5f)],
                -.2f, .2f, Neon(0xFF5A3C))
                .Extrude([new(-2.3f, .75f), new(1.2f, .75f), new(1.2f, .4f), new(2.2f, 1), new(1.2f, 1.6f), new(1.2f, 1.25f), new(-2.3f, 1.25f)],
                    .2f, .26f, Neon(0xFFE24A), .02f);
    });

    static readonly Prop Fountain = new("fountain", mesh =>
    {
        mesh.Lathe(default, [(3.2f, 0), (3.2f, .5f), (2.9f, .55f), (2.8f, .3f)], [0xE6DCEA, 0xFFFFFF, 0xC9BED2], 24, cap: Neon(0x3BA8F0));
        for (var i = 0; i < 10; i++)
            using (mesh.At(turn: i * 36))
                mesh.Tube([new(0, .3f, -1.9f), new(0, 1.9f, -1.5f), new(0, 2.2f, -1.05f), new(0, 1.4f, -.55f), new(0, .3f, -.3f)], .08f, Neon(0xA8E8FF), .05f, 5);
        mesh.Cylinder(new(0, .3f, 0), .16f, 3, Neon(0xE0F8FF), .05f, 7);
    });

    /// <summary>A palm with a ring of light round its trunk.</summary>
    static readonly Prop LitPalm = new("lit palm", mesh =>
    {
        Plants.Palm(1).AddTo(mesh, 0, 0);
        mesh.Lathe(default, [(.8f, 0), (.8f, .3f), (.6f, .3f)], [0xFFFFFF, Neon(0xFFD27A)], 14, cap: Neon(0xFFC46A));
        for (var i = 0; i < 5; i++)
            mesh.Lathe(new(i * i * .035f, .9f + i * .75f, 0), [(.27f, 0), (.3f, .07f), (.27f, .14f)], [Neon(i % 2 == 0 ? 0xFFC46A : 0xFF8AD8)], 9);
    });

    public static readonly LevelPlan Plan = new("nevada_neon_strip", Strip,
    [
        new(StationType.GasStation, RoadSide.West, 0),
        new(StationType.Toilet, RoadSide.East, 0),
        new(StationType.CarWash, RoadSide.West, 1),
        new(StationType.Cinema, RoadSide.East, 1),
        new(StationType.Laundry, RoadSide.West, 2),
        new(StationType.TireService, RoadSide.East, 2),
        new(StationType.Casino, RoadSide.West, 3),
    ])
    {
        Light = Lighting.Desert with
        {
            ToSun = new(-.6f, 1, .5f), Sun = new Vector3(.52f, .60f, 1) * .8f, Sky = new Vector3(.36f, .32f, .95f) * .5f,
            Bounce = new Vector3(.95f, .36f, .72f) * .34f,
            Haze = new Vector3(.34f, .16f, .52f) * .6f, HazeAmount = .7f, Glow = 2.4f, Heaven = [Color.Hex(0x2A1A58)],
        },
        Sections = 3,
        Wilds = new() { Trees = .7f, Bushes = .9f, Stones = .3f, Mesas = .7f, Hills = .4f, Seed = 21 },
        Sights =
        [
            new(Wheel, 13.5f, -43, -10) { Room = 6 }, new(Arrow, 9, -52.5f, 8) { Room = 3 }, new(Fountain, -11, 27, 0, 1.1f) { Room = 5 },
            .. from z in new[] { -51f, -58, -65, -72 } from side in new[] { -1, 1 } select new Sight(LitPalm, side * 5.8f, z, z * 40) { Room = 1 },
            .. from row in Enumerable.Range(0, 3) select new Sight(LitPalm, -19, 3.5f - row * 17, row * 70) { Room = 1 },
        ],
    };
}
