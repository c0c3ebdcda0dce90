/*
 * Shapes a canyon level: a red land, four props that belong to it, and the plan that sets them
 * along a winding road. Canyon comes first because its rock colours go into the arch, the
 * waterfall and the buttes, and because Plan reads it while static fields are set from top to
 * bottom. The arch is computed ring by ring, while the creek is laid along a road course of its
 * own. Fixed seeds keep the rocks the same on every run.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>Where the road squeezes through red rock, below an arch that the wind has carved.</summary>
static class RedCanyon
{
    static readonly Land Canyon = Land.Nevada with
    {
        Ground = Color.Hex(0xBC6444), DarkGround = Color.Hex(0xA04C38), LightGround = Color.Hex(0xCE7C54), Shoulder = Color.Hex(0xC88C68),
        RockBands = Land.Colors(0xB0402C, 0xDC8460, 0xC45436, 0x983428, 0xE8A47C, 0xC8603E),
        RockTop = Color.Hex(0xCC7450), RockFoot = Color.Hex(0xAC543C),
        Bushes = [Plants.Bush(1, 0x5E9C48, 0x4C8844, 0x7CAC50), Plants.PricklyPear, Plants.Agave],
        Stones = [Rocks.Stones(4, 0x98402E), Rocks.Stones(7, 0xD08460)],
    };

    /// <summary>Spans the road in the layers of the canyon.</summary>
    static readonly Prop Arch = new("arch", mesh =>
    {
        const int steps = 22, sides = 10;
        const float layer = 1.7f;
        var random = new Random(4);
        // There is one ring more than there are bands, as a band fills the space between two
        // rings.
        var rings = new Vector3[steps + 1][];
        var bands = new Finish[steps];
        for (var i = 0; i <= steps; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.PI * i / steps);
            // The middle line starts at x -11, y -.5, and peaks at 9.1. Max keeps a sine just
            // below zero from giving NaN when raised to a fractional power.
            var middle = new Vector3(-cos * 11, MathF.Pow(MathF.Max(0, sin), .62f) * 9.6f - .5f, 0);
            // Ranges from 1.7 at the crown to 5.3 at the feet.
            var thickness = 1.7f + 3.6f * MathF.Pow(MathF.Abs(cos), 2);
            rings[i] = new Vector3[sides];
            for (var side = 0; side < sides; side++)
            {
                // SinCos returns the sine first, so outward is the sine and across the cosine.
                // Outward points away from the arch's centre and across runs along z.
                var (outward, across) = MathF.SinCos(side * MathF.Tau / sides);
                var reach = thickness * (.82f + random.NextSingle() * .36f);
                rings[i][side] = middle + new Vector3(-cos * outward, sin * outward * .8f, across) * reach;
            }
            // Colour goes by height, not by step, so both legs show the same layers. Adding 1
            // keeps the index from going negative at the feet: -.5 / 1.7 + 1 is about .7, band 0.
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

    /// <summary>It dug all this, and still finds the time to pass under the road.</summary>
    static readonly Prop Creek = new("creek", mesh =>
    {
        // A course runs to the south, so the creek is laid out that way and then turned to the east.
        var course = new RoadCourse([new(11, -19), new(9, -14), new(4.2f, -7), new(0, 0), new(-4.4f, 7), new(-7, 13), new(-8, 21)]);
        using (mesh.At(turn: -90))
        {
            // Each strip is narrower than the one before and lies slightly higher, so the wider
            // one shows only as a border.
            foreach (var (half, y, finish) in new (float, float, Finish)[]
                { (3.5f, -.02f, 0x6C9444), (2.7f, -.01f, 0xE8CCA0), (2.3f, 0, 0x48C4C0), (1.4f, .008f, 0x189CB8) })
                mesh.Lay(course, -half, half, -18, 22, y, finish);
            // Sine and remainders scatter the 34 glints without a generator. They stay within 1.8
            // of the middle and between -17 and about 21 along the course, inside the water.
            for (var i = 0; i < 34; i++)
                mesh.Panel(Side.Lying(course.At(MathF.Sin(i * 2.4f) * 1.8f, i * 1.15f - 17, .002f), .16f + i % 3 * .06f, .5f + i % 4 * .15f), 0xC8F4F8, .08f);
        }
        // The railings stand outside the turned scope, so they run along z, like the road above
        // the creek.
        foreach (var side in new[] { -1, 1 })
            using (mesh.At(side * 4.2f, 0, side * 3.1f))
            {
                mesh.Box(new(0, .75f, 0), new(.34f, .2f, 3.6f), 0xFFF4DF);
                for (var i = -2; i <= 2; i++)
                    mesh.Box(new(0, 0, i * .8f), new(.28f, .8f, .28f), 0xFFF4DF, 0);
            }
    });

    /// <summary>Where the creek comes down the wall.</summary>
    static readonly Prop Fall = new("waterfall", mesh =>
    {
        Rocks.Mesa(mesh, Canyon, 4.2f, 4.2f, 7, 3);
        // Five streams fan out as they fall: their spacing grows from .3 at the top to .55 at the
        // ground.
        for (var i = -2; i <= 2; i++)
            mesh.Tube([new(i * .3f, 6.85f, -1), new(i * .4f, 6.95f, 3), new(i * .42f, 6.2f, 3.9f), new(i * .46f, 3, 4.7f), new(i * .55f, 0, 5.7f)],
                .34f, i % 2 == 0 ? 0x48C4D8 : 0xB8F0F8, .44f);
        // For negative odd i the remainder is -1, so the foam is uneven on purpose of the sum: i =
        // -3 gives z 5.55, but i = 3 gives 6.15.
        for (var i = -3; i <= 3; i++)
            mesh.Rock(new(i * .55f, .2f, 6.3f - Math.Abs(i) * .15f + i % 2 * .3f), new(.6f, .5f, .55f), 0xFFFFFF, i + 5, .2f);
    });

    /// <summary>
    /// The buttes are built here from Canyon, each with its own size and seed.
    /// </summary>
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
            ToSun = new(-.5f, 1, .55f), Sun = new Vector3(1, .88f, .72f) * 3.1f,
            Bounce = new Vector3(1, .46f, .32f) * .6f, Haze = new Vector3(1, .48f, .36f), HazeAmount = .35f,
        },
        Course = [new(-2, -64), new(-4.5f, -42), new(-1, -20), new(3.5f, 2), new(1, 24), new(0, 44)],
        Sections = 2,
        Wilds = new() { Trees = .45f, Bushes = .8f, Stones = .9f, Mesas = 1.35f, Hills = .4f, Seed = 5 },
        Sights =
        [
            new(Arch, 0, -36.5f, 4, .85f) { Room = 0 },
            new(Creek, 0, 4.4f) { Room = 0 }, new(Fall, -20.5f, -8.5f, -52) { Room = 7 },
            .. Sight.Several(Plants.Maple, 1.15f, (-8, -7), (14.5f, 7.5f), (9, 15.5f), (-15.5f, 1.5f)),
            .. Sight.Several(Hoodoo, 1, (-11.5f, -10.5f), (8.5f, 24), (14.5f, 22), (-19.5f, -24)),
            new(Rocks.Butte(Canyon, 4, 5.5f, 6.5f, 2), 25.5f, 12.5f) { Room = 6 },
            new(Rocks.Butte(Canyon, 4, 9, 8, 5), -25, -27) { Room = 6 }, new(Rocks.Butte(Canyon, 4, 8, 9, 7), 26, -24) { Room = 6 },
        ],
    };
}
