using System.Numerics;

namespace Art;

/// <summary>Everything that grows beside the highway.</summary>
public static class Plants
{
    /// <summary>A dry ball of twigs around its own middle, ready to roll.</summary>
    public static readonly Prop Tumbleweed = new("tumbleweed", mesh =>
    {
        const int twigs = 17, bends = 9;
        var random = new Random(2);
        for (var i = 0; i < twigs; i++)
        {
            var turn = Quaternion.CreateFromYawPitchRoll(random.NextSingle() * 7, random.NextSingle() * 7, random.NextSingle() * 7);
            var points = new Vector3[bends];
            for (var bend = 0; bend < bends; bend++)
            {
                var (sin, cos) = MathF.SinCos(bend * 5f / bends);
                points[bend] = Vector3.Transform(new Vector3(cos, sin, (random.NextSingle() - .5f) * .5f) * (.42f + random.NextSingle() * .14f), turn);
            }
            mesh.Tube(points, .045f, i % 3 == 0 ? 0x96683A : 0xB98A4C);
        }
    });

    /// <summary>A saguaro with one arm, the other, or both.</summary>
    public static Prop Cactus(int variant) => new("cactus", mesh =>
    {
        Finish green = variant % 2 == 0 ? 0x5E9C57 : 0x6BAA5C, tip = 0x86C270;

        void Column(float radius, float height) => mesh.Loft(
            [Ribs(0, radius * .92f), Ribs(height - radius * .8f, radius), Ribs(height - radius * .25f, radius * .72f), Ribs(height, radius * .2f)],
            [green], Caps.Top, tip, 20);

        void Arm(int side, float y, float reach, float radius, float height)
        {
            using (mesh.At(side * .25f, y, roll: -90 * side))
                Column(radius, reach);
            using (mesh.At(side * (.16f + reach), y - radius * .5f))
                Column(radius + .01f, height);
        }

        Column(.34f, 3.1f);
        if (variant != 2)
            Arm(1, 1.35f, .62f, .2f, 1.3f);
        if (variant != 1)
            Arm(-1, .95f, .6f, .19f, 1.1f);
        if (variant != 1)
            mesh.Rock(new(0, 3.12f, 0), new(.16f, .12f, .16f), 0xFF6FA0, 3, .1f, 0);
    });

    /// <summary>A forked trunk with spiky heads.</summary>
    public static readonly Prop JoshuaTree = new("joshua tree", mesh =>
    {
        Finish bark = 0x9A7350;
        Vector3 fork = new(0, 1.3f, 0);
        mesh.Tube([default, fork], .2f, bark, .17f, 7);
        foreach (var (end, size) in new[] { (new Vector3(-.9f, 2.5f, .1f), .85f), (new Vector3(.8f, 2.3f, .35f), .8f), (new Vector3(.15f, 3, -.5f), .95f) })
        {
            var knee = new Vector3(end.X * .8f, float.Lerp(fork.Y, end.Y, .45f), end.Z * .8f);
            mesh.Tube([fork - new Vector3(0, .1f, 0), knee, end], .15f, bark, .11f, 6);
            using (mesh.At(end.X, end.Y, end.Z))
                Spikes(mesh, size, 13, 0x7FA050, 0x96B45E);
        }
    });

    public static readonly Prop PricklyPear = new("prickly pear", mesh =>
    {
        foreach (var (x, y, z, size, roll, turn) in new[]
        {
            (0f, .3f, 0f, .38f, 0f, 10f), (-.3f, .72f, .02f, .3f, 28, 30), (.28f, .78f, 0, .32f, -24, -20),
            (.5f, 1.2f, .05f, .22f, -30, 15), (-.05f, 1.05f, -.04f, .24f, 4, -35),
        })
            using (mesh.At(x, y, z, turn, roll: roll))
            {
                mesh.Ball(default, new(size, size * 1.25f, size * .32f), size > .3f ? 0x6BAA5C : 0x7DB968, 1);
                mesh.Rock(new(0, size * 1.25f, 0), new(.08f, .1f, .08f), 0xF26D9B, 1, .1f, 0);
            }
    });

    public static Prop Pine(int variant) => new("pine", mesh =>
    {
        mesh.Cylinder(default, .24f, 1.1f, 0x7A5236, .18f, 7);
        Finish green = variant % 2 == 0 ? 0x2F7F55 : 0x3D9461;
        var layers = 4 + variant % 2;
        for (var i = 0; i < layers; i++)
        {
            float radius = 1.42f - i * 1.2f / layers, y = .75f + i * .86f;
            var skirt = Ring.Shape(y, 12, point => point % 2 == 0 ? radius : radius * .8f);
            for (var point = 0; point < skirt.Length; point += 2)
                skirt[point].Y -= .16f;
            using (mesh.At(turn: i * 17 + variant * 40))
                mesh.Loft([skirt, Ring.Circle(y + 1.3f, .05f, 12)], [green.Shade(1 + i * .1f)], smoothing: 30);
        }
    });

    public static readonly Prop Maple = new("maple", mesh =>
    {
        mesh.Tube([default, new(.05f, 1, 0), new(0, 2, 0)], .2f, 0x7A5236, .13f, 7);
        foreach (var (x, y, z, size, finish) in new (float, float, float, float, Finish)[]
        {
            (0, 2.9f, 0, 1.25f, 0x6FAE3C), (-.75f, 2.4f, .3f, .8f, 0x5B9A38), (.7f, 2.5f, .35f, .85f, 0x86C146), (.15f, 3.6f, -.1f, .85f, 0x9CCB50),
        })
            mesh.Rock(new(x, y, z), new(size, size * .85f, size), finish, (int)(size * 100), .22f);
    });

    public static readonly Prop Log = new("log", mesh => mesh
        .Axle(new(0, .24f, 0), .26f, 1.7f, 0x7A5236, 9, .03f, 0xD9B27A)
        .Rock(new(.35f, .5f, .05f), new(.28f, .1f, .2f), 0x6FAE4A, 3)
        .Rock(new(-.9f, .15f, .35f), new(.24f, .24f, .24f), 0x5B9A48, 5));

    public static Prop Palm(int variant) => new("palm", mesh =>
    {
        var height = 5 + variant * .7f;
        const int rings = 6;
        var top = Vector3.Zero;
        for (var i = 0; i < rings; i++)
        {
            mesh.Lathe(top, [(.2f - i * .012f, 0), (.25f - i * .014f, height / rings)], [i % 2 == 0 ? 0xA9764C : 0x96663F], 9, Caps.Top);
            top += new Vector3(.05f * i, height / rings, 0);
        }
        for (var i = 0; i < 9; i++)
            using (mesh.At(top.X, top.Y, top.Z, i * 40 + i % 2 * 10 + variant * 13))
                Frond(mesh, i % 2 == 0 ? 0x5FA548 : 0x77BC52, i % 3 * .12f);
        foreach (var (x, z) in new[] { (.2f, .12f), (-.16f, .16f), (.02f, -.2f) })
            mesh.Ball(top + new Vector3(x, -.14f, z), new(.15f, .17f, .15f), 0x8A5A34, 1);
    });

    public static readonly Prop Agave = new("agave", mesh =>
    {
        using (mesh.At(y: .1f))
            Spikes(mesh, .8f, 11, 0x6FA88A, 0x86BE9C);
    });

    /// <summary>Three tufts in the given greens.</summary>
    public static Prop Bush(int seed, params Finish[] greens) => new("bush", mesh =>
    {
        for (var i = 0; i < 3; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.1f + seed);
            mesh.Rock(new(cos * .32f, .18f, sin * .32f), new(.45f, .4f, .45f), greens[i], seed * 7 + i, .35f);
        }
    });

    /// <summary>A cushion of wild flowers.</summary>
    public static Prop Flowers(Finish bloom) => new("flowers", mesh =>
    {
        mesh.Rock(default, new(.8f, .26f, .7f), 0x4E8A3C, 2, .2f, 0);
        for (var i = 0; i < 10; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var reach = .27f * MathF.Sqrt(i);
            mesh.Rock(new(cos * reach, .4f - reach * .25f, sin * reach), new(.2f, .16f, .2f), bloom.Shade(1 - i % 3 * .07f), i, .1f, 0);
        }
    });

    static Vector3[] Ribs(float height, float radius) => Ring.Star(height, radius, radius * .84f, 16);

    /// <summary>Narrow leaves in all directions, as four-sided spikes.</summary>
    static void Spikes(MeshBuilder mesh, float length, int count, Finish dark, Finish light)
    {
        for (var i = 0; i < count; i++)
            using (mesh.At(turn: i * 360f / count * 2, pitch: -10 - i % 3 * 30))
            {
                float half = length * .13f;
                Vector3 tip = new(0, 0, -length), left = new(-half, 0, -length * .3f), right = new(half, 0, -length * .3f),
                    back = new(0, half, -length * .25f), under = new(0, -half, -length * .25f);
                mesh.Triangle(left, back, tip, light).Triangle(back, right, tip, dark).Triangle(right, under, tip, dark).Triangle(under, left, tip, dark)
                    .Triangle(default, back, left, light).Triangle(default, right, back, dark);
            }
    }

    /// <summary>A folded leaf that reaches out to +X and bends down.</summary>
    static void Frond(MeshBuilder mesh, Finish green, float droop)
    {
        ReadOnlySpan<(Vector3 Rib, float Half)> leaf =
        [
            (new(0, .05f, 0), .12f), (new(.85f, .42f - droop, 0), .36f), (new(1.7f, .2f - droop * 1.6f, 0), .32f), (new(2.3f, -.5f - droop * 1.8f, 0), .02f),
        ];
        for (var i = 1; i < leaf.Length; i++)
        {
            var ((a, wide), (b, narrow)) = (leaf[i - 1], leaf[i]);
            Vector3 aLeft = a + new Vector3(0, -.5f, -1) * wide, bLeft = b + new Vector3(0, -.5f, -1) * narrow;
            Vector3 aRight = a + new Vector3(0, -.5f, 1) * wide, bRight = b + new Vector3(0, -.5f, 1) * narrow;
            mesh.Quad(aRight, bRight, b, a, green).Quad(a, b, bLeft, aLeft, green.Shade(1.12f));
            mesh.Quad(a, b, bRight, aRight, green.Shade(.7f)).Quad(aLeft, bLeft, b, a, green.Shade(.7f));
        }
    }
}
