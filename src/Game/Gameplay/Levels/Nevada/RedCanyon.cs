using System.Numerics;
using Engine;

namespace Game;

/// <summary>Where the road squeezes through red rock, below an arch that the wind has carved.</summary>
static class RedCanyon
{
    static readonly Land Canyon = Land.Nevada with
    {
        Ground = Color.Hex(0xE8925C), DarkGround = Color.Hex(0xCF6E42), LightGround = Color.Hex(0xF2AE7C), Shoulder = Color.Hex(0xC07A50),
        RockBands = Land.Colors(0xC9512F, 0xE8845A, 0xD8683E, 0xB8442A, 0xF09A6C, 0xDA6E44),
        RockTop = Color.Hex(0xE88C5C), RockFoot = Color.Hex(0xD87C50),
        Stones = [Rocks.Stones(4, 0xC25A36), Rocks.Stones(7, 0xD26C44)],
    };

    /// <summary>Spans the road in the layers of the canyon.</summary>
    static readonly Prop Arch = new("arch", mesh =>
    {
        const int steps = 22, sides = 10;
        const float layer = 1.7f;
        var random = new Random(4);
        var rings = new Vector3[steps + 1][];
        var bands = new Finish[steps];
        for (var i = 0; i <= steps; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.PI * i / steps);
            var middle = new Vector3(-cos * 11, MathF.Pow(MathF.Max(0, sin), .62f) * 9.6f - .5f, 0);
            var thickness = 1.7f + 3.6f * MathF.Pow(MathF.Abs(cos), 2);
            rings[i] = new Vector3[sides];
            for (var side = 0; side < sides; side++)
            {
                var (outward, across) = MathF.SinCos(side * MathF.Tau / sides);
                var reach = thickness * (.82f + random.NextSingle() * .36f);
                rings[i][side] = middle + new Vector3(-cos * outward, sin * outward * .8f, across) * reach;
            }
            if (i < steps)
                bands[i] = Canyon.RockBands[(int)(middle.Y / layer + 1) % Canyon.RockBands.Count];
        }
        mesh.Loft(rings, bands, smoothing: 20);
        foreach (var (x, z, size, seed) in new[] { (-13f, 3.5f, 2.2f, 3), (-8.5f, 2.6f, 1.1f, 4), (12.5f, 3.6f, 2, 5), (9, -3, 1.5f, 6), (15.5f, 1, 2.4f, 7) })
            mesh.Rock(new(x, .2f, z), new(size, size * .8f, size * .9f), Canyon.RockBands[seed % 6], seed, .3f);
    });

    /// <summary>A boulder that has been about to fall for ten thousand years.</summary>
    static readonly Prop Hoodoo = new("hoodoo", mesh => mesh
        .Lathe(default, [(1.5f, -.2f), (1.15f, .8f), (1.2f, 1.3f), (.8f, 1.8f), (.85f, 2.5f), (.5f, 3.1f), (.55f, 3.7f)],
            [0xB8442A, 0xD8683E, 0xE8845A, 0xC9512F, 0xDA6E44, 0xF09A6C], 9, smoothing: 20)
        .Rock(new(.12f, 4.4f, 0), new(1.35f, .95f, 1.2f), 0xC9512F, 6, .25f));

    public static readonly LevelPlan Plan = new("nevada_red_canyon", Canyon,
    [
        new(StationType.GasStation, RoadSide.West, 0),
        new(StationType.Toilet, RoadSide.East, 1),
        new(StationType.CarService, RoadSide.West, 2),
        new(StationType.PawnShop, RoadSide.East, 2),
    ])
    {
        Light = Lighting.Desert with
        {
            ToSun = new(-.5f, 1, .42f), Sun = new Vector3(1, .86f, .66f) * 3.5f, Bounce = new Vector3(1, .40f, .24f) * .62f,
            Haze = new Vector3(1, .56f, .38f) * 1.2f,
        },
        Course = [new(-2, -64), new(-4.5f, -42), new(-1, -20), new(3.5f, 2), new(1, 24), new(0, 44)],
        Sections = 2,
        Wilds = new() { Trees = .45f, Bushes = .6f, Stones = 1.7f, Mesas = 1.35f, Seed = 5 },
        Sights =
        [
            new(Arch, 0, -47, 4) { Room = 0 },
            new(Hoodoo, 13, 12, 0, 1.2f) { Room = 2.5f }, new(Hoodoo, 17, 7, 120, .8f) { Room = 2 }, new(Hoodoo, -12.5f, -5, 60, 1.1f) { Room = 2.5f },
            new(Hoodoo, -16, -9, 200, .7f) { Room = 2 }, new(Landmarks.Windpump, 11, 28, 0) { Room = 3 },
        ],
    };
}
