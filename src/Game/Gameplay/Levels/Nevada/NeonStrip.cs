/*
 * Lays out a casino street as data: a dusk-coloured land, a set of props drawn in code, and the
 * plan that places them beside the stations. Each prop gives Prop a name and a function that
 * writes its shape into a mesh builder. Bow and Hotel are factories, called anew for each pair of
 * colours or each height, while the other props are single shared fields. Plan reads those fields
 * while it is being built, and static fields are set in the order of the text, so it has to stay
 * below them.
 */
using System.Numerics;
using Engine;
using static Engine.Finish;

namespace Game;

/// <summary>A street of casinos that sleeps all day and shines all night.</summary>
static class NeonStrip
{
    /// <summary>
    /// Plan passes these by value to Bow and Hotel, so they must be set before it; placed below
    /// Plan they would still hold their defaults.
    /// </summary>
    static readonly Finish Pink = 0xF028A0, Cyan = 0x18C0F0, Gold = 0xF0A020, Violet = 0x9040F0;

    static readonly Land Strip = Land.Nevada with
    {
        Ground = Color.Hex(0x6C608C), DarkGround = Color.Hex(0x545078), LightGround = Color.Hex(0x886C94), Shoulder = Color.Hex(0xB88C80),
        RockBands = Land.Colors(0x54408C, 0x6C50A0, 0x604894, 0x48387C, 0x785CAC, 0x584490),
        RockTop = Color.Hex(0x6C50A0), RockFoot = Color.Hex(0x54448C), Stones = [Rocks.Stones(4, 0x7C68B0)],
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
                    // A segment covers half the gap between two cabins. At i = 23, Rim(24) is a
                    // full turn and meets Rim(0), which closes the ring.
                    Vector3 from = Rim(i, radius), to = Rim(i + 1, radius);
                    // The colour changes every two segments: 0 and 1 are pink, 2 and 3 cyan. The
                    // 24 segments divide evenly by four, so the pattern also fits where the ring
                    // closes.
                    mesh.Tube([from, to], .16f, Neon(i % 4 < 2 ? Pink : Cyan), sides: 5);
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
            // One step is a 24th of a turn, 15 degrees, counted from the right: i = 6 gives the
            // top, (0, 6.3, 0). Cabins take the even steps, which are also those with spokes.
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
        // The second outline starts at z .2, just where the first one ends, so the smaller arrow
        // lies on the front of the larger one instead of inside it.
        using (mesh.At(0, 6.6f, .1f))
            mesh.Extrude([new(-2.6f, .5f), new(.9f, .5f), new(.9f, -.3f), new(2.8f, 1), new(.9f, 2.3f), new(.9f, 1.5f), new(-2.6f, 1.5f)],
                -.2f, .2f, Neon(0xFF5A3C))
                .Extrude([new(-2.3f, .75f), new(1.2f, .75f), new(1.2f, .4f), new(2.2f, 1), new(1.2f, 1.6f), new(1.2f, 1.25f), new(-2.3f, 1.25f)],
                    .2f, .26f, Neon(0xFFE24A), .02f);
    });

    static readonly Prop Fountain = new("fountain", mesh =>
    {
        mesh.Lathe(default, [(3.2f, 0), (3.2f, .5f), (2.9f, .55f), (2.8f, .3f)], [0xE6DCEA, 0xFFFFFF, 0xC9BED2], 24, cap: Neon(0x1C68D0));
        for (var i = 0; i < 10; i++)
            using (mesh.At(turn: i * 36))
                mesh.Tube([new(0, .3f, -1.9f), new(0, 1.9f, -1.5f), new(0, 2.2f, -1.05f), new(0, 1.4f, -.55f), new(0, .3f, -.3f)], .08f, Neon(0xA8E8FF), .05f, 5);
        mesh.Cylinder(new(0, .3f, 0), .16f, 3, Neon(0xE0F8FF), .05f, 7);
    });

    /// <summary>A bow of light over the road.</summary>
    static Prop Bow(Finish outer, Finish inner) => new("neon bow", mesh =>
    {
        const int steps = 14;
        // The root of the sine makes the sides steep and the top flat: with half 4.5 and height
        // 6.7, one step moves x only from -4.5 to about -4.39, but y is already near 3.2. Max is
        // needed because the sine of MathF.PI comes out slightly below zero, and its root would be
        // NaN.
        Vector3[] Curve(float half, float height) =>
            [.. Enumerable.Range(0, steps + 1).Select(i =>
                new Vector3(-MathF.Cos(i * MathF.PI / steps) * half, MathF.Sqrt(Math.Max(0, MathF.Sin(i * MathF.PI / steps))) * height, 0))];
        mesh.Tube(Curve(4.5f, 6.7f), .15f, Neon(outer), sides: 5).Tube(Curve(4.2f, 6.1f), .1f, Neon(inner), sides: 5);
        foreach (var bulb in Curve(4.8f, 7.3f)[1..^1])
            mesh.Ball(bulb, new(.17f), Neon(0xFFD860), 0);
    });

    /// <summary>Nobody sleeps in it, so most lights are on.</summary>
    static Prop Hotel(int floors, Finish trim) => new("hotel", mesh =>
    {
        const float half = 2.7f, floor = 1.3f;
        // The floor count is also the seed, so a hotel looks the same on every run, and two hotels
        // of equal height share their pattern of lit windows.
        var (top, random) = (floors * floor + .8f, new Random(floors));
        mesh.Box(default, new(half * 2, top, half * 2), 0x40387C, .1f).Box(new(0, top, 0), new(half, .9f, half), 0x54489C, .1f);
        foreach (var turn in new[] { 0, 90, 180, 270 })
            using (mesh.At(turn: turn))
            {
                mesh.Box(new(0, top - .1f, half), new(half * 2 + .2f, .24f, .24f), Neon(trim), 0).Box(new(half, 0, half), new(.18f, top, .18f), Neon(trim), 0);
                // Four windows make a floor: i % 4 is the column and i / 4, an integer division,
                // the floor. For i = 6 that is column 2 on floor 1, at x .6 and y 2. The wall at
                // turn 180 gets no windows and draws no random numbers.
                for (var i = 0; i < floors * 4 && turn != 180; i++)
                    mesh.Flat(Side.Upright(new(i % 4 * 1.2f - 1.8f, .7f + i / 4 * floor, half + .02f), .7f, .75f),
                        random.Next(4) == 0 ? 0x282450 : Neon(0xF0B040));
            }
        mesh.Ball(new(0, top + 1.5f, 0), new(.7f), Neon(trim), 1);
    });

    /// <summary>Let into the ground, so that cars and people can stand on it.</summary>
    static readonly Prop Roulette = new("roulette floor", mesh =>
    {
        const int pockets = 20;
        Vector3[] inner = Ring.Circle(.04f, 1.9f, pockets), outer = Ring.Circle(.04f, 3.5f, pockets);
        mesh.Lathe(default, [(3.8f, 0), (3.8f, .02f)], [Neon(Gold)], pockets, cap: Neon(Gold))
            .Lathe(default, [(1.7f, 0), (1.7f, .04f)], [0x148858], pockets, cap: 0x148858)
            .Loft([Ring.Star(.04f, 1.4f, .4f, 8), Ring.Star(.06f, 1.4f, .4f, 8)], [Neon(Gold)], Caps.Top);
        for (var i = 0; i < pockets; i++)
            mesh.Quad(inner[i], inner[(i + 1) % pockets], outer[(i + 1) % pockets], outer[i], i % 2 == 0 ? Neon(0xD01830) : 0x202038);
    });

    /// <summary>A palm with a ring of light round its trunk.</summary>
    static readonly Prop LitPalm = new("lit palm", mesh =>
    {
        Plants.Palm(1).AddTo(mesh, 0, 0);
        mesh.Lathe(default, [(.8f, 0), (.8f, .3f), (.6f, .3f)], [0xFFFFFF, Neon(0xFFD27A)], 14, cap: Neon(0xFFC46A));
        // The rings climb evenly from .9 to 3.9, but shift sideways with the square of i, from 0
        // to .56, to keep to a trunk that bends more towards its top.
        for (var i = 0; i < 5; i++)
            mesh.Lathe(new(i * i * .035f, .9f + i * .75f, 0), [(.27f, 0), (.3f, .07f), (.27f, .14f)], [Neon(i % 2 == 0 ? 0xFFC46A : 0xFF8AD8)], 9);
    });

    /// <summary>
    /// The bows stand 17 apart along z. The query makes four pairs of palms, one on each side of
    /// the road; z * 40 turns each pair 80 degrees further than the last, so that neighbouring
    /// pairs don't look alike.
    /// </summary>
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
            ToSun = new(-.6f, 1, .75f), Sun = new Vector3(.66f, .68f, 1) * 1.05f, Sky = new Vector3(.36f, .36f, .95f) * .5f,
            Bounce = new Vector3(.95f, .36f, .72f) * .5f,
            Haze = new Vector3(.20f, .08f, .50f) * .5f, HazeAmount = .45f, Glow = 2.4f, Heaven = [Color.Hex(0x2A1A58)],
        },
        Sections = 3,
        Wilds = new() { Trees = .5f, Bushes = .7f, Stones = .2f, Mesas = .5f, Hills = .2f, Seed = 21 },
        Sights =
        [
            new(Wheel, 12, -31.5f, 0, .8f) { Room = 6 }, new(Arrow, 9, -52.5f, 8) { Room = 3 }, new(Fountain, 11, 27, 0, 1.1f) { Room = 5 },
            new(Roulette, -10.5f, 25.5f) { Room = 4 },
            new(Bow(Pink, Gold), 0, 4.7f, 8), new(Bow(Cyan, Pink), 0, -12.3f, 8), new(Bow(Gold, Violet), 0, -29.3f, 8), new(Bow(Pink, Cyan), 0, -46.3f, 8),
            new(Hotel(5, Cyan), -22, -9) { Room = 4 }, new(Hotel(7, Pink), -22, -26) { Room = 4 }, new(Hotel(9, Gold), -21.5f, -43) { Room = 4 },
            new(Hotel(6, Violet), 22.5f, -20) { Room = 4 }, new(Hotel(5, Pink), 22.5f, -2) { Room = 4 }, new(Hotel(9, Cyan), 17, -47) { Room = 4 },
            .. from z in new[] { -51f, -58, -65, -72 } from side in new[] { -1, 1 } select new Sight(LitPalm, side * 5.8f, z, z * 40) { Room = 1 },
            .. Sight.Several(LitPalm, 1, (-19.5f, 3.5f), (-17.5f, 23), (16, 25)),
        ],
    };
}
