using System.Numerics;

namespace Game;

/// <summary>What only <see cref="RedCanyon"/> has.</summary>
static class RedCanyonSights
{
    /// <summary>Spans the road in the layers of the canyon.</summary>
    public static readonly Prop Arch = new("arch", mesh =>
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
                bands[i] = RedCanyon.Canyon.RockBands[(int)(middle.Y / layer + 1) % RedCanyon.Canyon.RockBands.Count];
        }
        mesh.Loft(rings, bands, smoothing: 20);
        foreach (var (x, z, size, seed) in new[] { (-13f, 3.5f, 2.2f, 3), (-8.5f, 2.6f, 1.1f, 4), (12.5f, 3.6f, 2, 5), (9, -3, 1.5f, 6), (15.5f, 1, 2.4f, 7) })
            mesh.Rock(new(x, .2f, z), new(size, size * .8f, size * .9f), RedCanyon.Canyon.RockBands[seed % 6], seed, .3f);
    });

    /// <summary>A boulder that has been about to fall for ten thousand years.</summary>
    public static readonly Prop Hoodoo = new("hoodoo", mesh => mesh
        .Lathe(default, [(1.5f, -.2f), (1.15f, .8f), (1.2f, 1.3f), (.8f, 1.8f), (.85f, 2.5f), (.5f, 3.1f), (.55f, 3.7f)],
            [0xB8442A, 0xD8683E, 0xE8845A, 0xC9512F, 0xDA6E44, 0xF09A6C], 9, smoothing: 20)
        .Rock(new(.12f, 4.4f, 0), new(1.35f, .95f, 1.2f), 0xC9512F, 6, .25f));

    /// <summary>A course runs to the south, so the creek is laid out that way and then turned to the east.</summary>
    static readonly RoadCourse Bed = new([new(11, -19), new(9, -14), new(4.2f, -7), new(-1.2f, 0), new(-5.2f, 5.5f), new(-5.4f, 10), new(-4, 16),
        new(-4.5f, 22), new(-7, 27)]);

    static readonly Prop Raft = new("raft", mesh => mesh
        .Lathe(default, [(.7f, 0), (1, .22f), (.8f, .45f), (.55f, .25f)], [0xFFC62E, 0xFF7A2E, 0xFFC62E], 10).Person(9, Move.Sit, 0, 0, y: -.15f));

    /// <summary>The creek that dug all this, and still finds the time to pass under the road.</summary>
    public static readonly Prop Creek = new("creek", mesh =>
    {
        using (mesh.At(turn: -90))
        {
            foreach (var (half, y, finish) in new (float, float, Finish)[]
                { (3.5f, -.02f, 0x6C9444), (2.7f, -.01f, 0xE8CCA0), (2.3f, 0, 0x48C4C0), (1.4f, .008f, 0x189CB8) })
                mesh.Lay(Bed, -half, half, -18, 26, y, finish);
            for (var i = 0; i < 34; i++)
                mesh.Panel(Side.Lying(Bed.At(MathF.Sin(i * 2.4f) * 1.8f, i * 1.15f - 17, .002f), .16f + i % 3 * .06f, .5f + i % 4 * .15f), 0xC8F4F8, .08f);
        }
        foreach (var side in new[] { -1, 1 })
            using (mesh.At(side * 4.2f, 0, -Bed.X(side * 4.2f)))
            {
                mesh.Box(new(0, .75f, 0), new(.34f, .2f, 3.6f), 0xFFF4DF);
                for (var i = -2; i <= 2; i++)
                    mesh.Box(new(0, 0, i * .8f), new(.28f, .8f, .28f), 0xFFF4DF, 0);
            }
        for (var i = 0; i < 12; i++)
            if (Bed.At(i % 2 * 5 - 2.5f, i * 3.3f - 16) is var bank && Math.Abs(bank.Z) > 6)
                mesh.Rock(new(bank.Z, .1f, -bank.X), new Vector3(.7f, .45f, .55f) * (1 + i % 3 * .3f), i % 3 == 0 ? 0xE8A47C : 0xB8A090, i, .2f, 0);
        mesh.Person(8, Move.Hold, 9, 2.2f, 190).Tube([new(9, 1, 2.7f), new(8.6f, 2.4f, 4.9f), new(8.6f, 0, 5.5f)], .05f, 0x5A3426, .015f, 3);
    })
    {
        Life = () => [Raft.Moving().At(-10.5f, 0, -6.6f)
            .Doing(time => new(new(MathF.Sin(time * .4f) * 1.8f, MathF.Sin(time * 2) * .05f, MathF.Sin(time * .4f) * 1.2f), Rotations.Yaw(time * 25)))],
    };

    /// <summary>Where the creek comes down the wall.</summary>
    public static readonly Prop Fall = new("waterfall", mesh =>
    {
        Rocks.Mesa(mesh, RedCanyon.Canyon, 4.2f, 4.2f, 7, 3);
        for (var i = -2; i <= 2; i++)
            mesh.Tube([new(i * .3f, 6.85f, -1), new(i * .4f, 6.95f, 3), new(i * .42f, 6.2f, 3.9f), new(i * .46f, 3, 4.7f), new(i * .55f, 0, 5.7f)],
                .34f, i % 2 == 0 ? 0x48C4D8 : 0xB8F0F8, .44f);
        for (var i = -3; i <= 3; i++)
            mesh.Rock(new(i * .55f, .2f, 6.3f - Math.Abs(i) * .15f + i % 2 * .3f), new(.6f, .5f, .55f), 0xFFFFFF, i + 5, .2f);
    })
    {
        Life = () => [Fx.Foam().Always().At(0, .3f, 6.2f)],
    };

    /// <summary>Prints of three toes, heading for the gas station.</summary>
    public static readonly Prop Footprints = new("footprints", mesh =>
    {
        for (var step = 0; step < 6; step++)
            using (mesh.At(step % 2 * 2.2f - step * .7f, .01f, step * 3.1f, turn: 14))
                for (var toe = -1; toe <= 1; toe++)
                    using (mesh.At(turn: toe * 34))
                        mesh.Panel(Side.Lying(new(0, 0, -.65f), .62f, 1.9f), 0xA8744A, .3f);
    });
}
