using System.Numerics;
using static Engine.Finish;

namespace Art;

/// <summary>What stands about on lots and beside roads.</summary>
public static class Street
{
    static readonly Finish Steel = 0x6D7585, DarkSteel = 0x59606E, Wood = 0xC98A4B, Rubber = 0x33343C;

    public static readonly Prop Cone = new("cone", mesh => mesh
        .Box(default, new(.42f, .07f, .42f), 0x2B2C33)
        .Lathe(new(0, .06f, 0), [(.17f, 0), (.12f, .22f), (.09f, .38f), (.03f, .6f)], [0xFF6A1E, 0xFFFFFF, 0xFF6A1E], 10, Caps.Top));

    public static readonly Prop Bench = new("bench", mesh =>
    {
        foreach (var side in new[] { -1, 1 })
            mesh.Box(new(side * .7f, 0, 0), new(.1f, .42f, .5f), 0x3A3D47);
        foreach (var z in new[] { -.1f, .18f })
            mesh.Box(new(0, .42f, z), new(1.9f, .09f, .24f), Wood);
        mesh.Box(new(0, .66f, -.26f), new(1.9f, .32f, .08f), Wood);
    });

    /// <summary>A lamp post whose arm reaches to +X.</summary>
    public static readonly Prop Lamp = new("lamp", mesh => mesh
        .Cylinder(default, .2f, .3f, DarkSteel, .16f, 10)
        .Cylinder(new(0, .3f, 0), .09f, 5, Steel, .07f, 8)
        .Tube([new(0, 5.2f, 0), new(.12f, 5.5f, 0), new(.5f, 5.62f, 0), new(1.4f, 5.62f, 0)], .06f, Steel)
        .Box(new(1.5f, 5.5f, 0), new(.8f, .17f, .36f), DarkSteel, .05f, new(.8f, .7f))
        .Box(new(1.5f, 5.46f, 0), new(.56f, .06f, .24f), Lamp(0xFFF3C4)));

    public static readonly Prop GlobeLamp = new("globe lamp", mesh => mesh
        .Cylinder(default, .16f, .16f, DarkSteel, .1f, 8)
        .Cylinder(new(0, .14f, 0), .05f, 1.3f, DarkSteel, sides: 6)
        .Ball(new(0, 1.6f, 0), new(.22f, .22f, .22f), Lamp(0xFFF6D8), 1));

    /// <summary>A tall pole with a pennant in the wind from the west.</summary>
    public static Prop Pennant(Finish finish) => new("pennant", mesh =>
    {
        const float top = 6, length = 1.5f;
        const int waves = 5;
        mesh.Cylinder(default, .09f, top, 0xFFFFFF, .06f, 8).Ball(new(0, top + .08f, 0), new(.14f, .14f, .14f), Satin(0xFFC93A), 1);

        Vector3 Cloth(int i, float edge) =>
            new(.05f + i * length / waves, top - .75f + edge * .65f * (1 - (float)i / waves) - i * .06f, MathF.Sin(i * 1.5f) * .16f);

        for (var i = 0; i < waves; i++)
            foreach (var (low, high, stripe) in new (float, float, Finish)[] { (-1, -.3f, finish), (-.3f, .3f, 0xFFFFFF), (.3f, 1, finish) })
                mesh.Quad(Cloth(i, low), Cloth(i + 1, low), Cloth(i + 1, high), Cloth(i, high), stripe)
                    .Quad(Cloth(i + 1, low), Cloth(i, low), Cloth(i, high), Cloth(i + 1, high), stripe);
    });

    /// <summary>A table under a parasol, with two stools.</summary>
    public static Prop Table(Finish first, Finish second) => new("table", mesh =>
    {
        mesh.Cylinder(default, .07f, 2.35f, 0xFFFFFF, sides: 8);
        mesh.Cylinder(new(0, .65f, 0), .62f, .09f, 0xFFF4DF);
        foreach (var side in new[] { -1, 1 })
            mesh.Cylinder(new(side * .25f, 0, side * .95f), .22f, .42f, Wood, .25f, 10);
        Parasol(mesh, 2.15f, 1.4f, first, second);
    });

    public static readonly Prop TirePile = new("tire pile", mesh =>
    {
        for (var i = 0; i < 4; i++)
            Tire(mesh, i % 2 * .05f, i * .27f, 0);
        for (var i = 0; i < 2; i++)
            Tire(mesh, .3f, i * .27f, .92f);
    });

    public static Prop Bin(Finish finish) => new("bin", mesh => mesh
        .Box(default, new(.5f, .75f, .5f), finish, .06f, new(1.12f, 1.12f))
        .Box(new(0, .75f, 0), new(.64f, .12f, .64f), 0x3A3D47, .05f, new(.8f, .8f)));

    public static Prop Barrel(Finish finish) => new("barrel", mesh => mesh.Lathe(default,
        [(.3f, 0), (.33f, .04f), (.33f, .3f), (.355f, .33f), (.33f, .36f), (.33f, .62f), (.355f, .65f), (.33f, .68f), (.33f, .94f), (.28f, .96f)],
        [Satin(finish)], 12, Caps.Top, cap: Satin(finish.Shade(1.15f)), smoothing: 30));

    public static readonly Prop Crates = new("crates", mesh =>
    {
        Crate(mesh, default, .8f, 8);
        Crate(mesh, new(.95f, 0, .1f), .7f, -14);
        Crate(mesh, new(.4f, .8f, 0), .6f, 30);
    });

    /// <summary>A trough of bushes in bloom, two metres long.</summary>
    public static Prop Planter(Finish bloom, int seed) => new("planter", mesh =>
    {
        mesh.Box(default, new(2.2f, .4f, .62f), 0xC9744A, .06f, new(1.03f, 1.08f));
        mesh.Flat(Side.Lying(new(0, .41f, 0), 2, .46f), 0x5B3A2A);
        for (var i = 0; i < 5; i++)
        {
            var x = -.84f + i * .42f;
            mesh.Rock(new(x, .6f, 0), new(.3f, .32f, .28f), i % 2 == 0 ? 0x6FAE4A : 0x86C157, seed + i, .25f);
            if (i % 2 == 0)
                mesh.Rock(new(x + .06f, .86f, .1f), new(.12f, .12f, .12f), bloom, seed, .1f, 0)
                    .Rock(new(x - .12f, .76f, .2f), new(.09f, .09f, .09f), bloom, seed + 1, .1f, 0);
        }
    });

    public static void Parasol(MeshBuilder mesh, float y, float radius, Finish first, Finish second)
    {
        const int panels = 8;
        Vector3 Rim(int i, float share, float height)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / panels);
            return new(cos * radius * share, y + height, sin * radius * share);
        }
        Vector3 top = new(0, y + .6f, 0), drop = new(0, -.04f, 0);
        for (var i = 0; i < panels; i++)
        {
            var finish = i % 2 == 0 ? first : second;
            var under = finish.Shade(.7f);
            Vector3 a = Rim(i, .6f, .4f), b = Rim(i + 1, .6f, .4f), c = Rim(i, 1, 0), d = Rim(i + 1, 1, 0);
            mesh.Triangle(top, b, a, finish).Quad(a, b, d, c, finish);
            mesh.Triangle(top + drop, a + drop, b + drop, under).Quad(a + drop, c + drop, d + drop, b + drop, under);
            // The scalloped edge hangs down.
            var lip = new Vector3(0, -.16f, 0);
            mesh.Quad(c, d, d + lip * .6f, c + lip * .6f, second).Quad(d, c, c + lip * .6f, d + lip * .6f, under);
        }
    }

    public static void Tire(MeshBuilder mesh, float x, float y, float z, float radius = .44f, float height = .27f) =>
        mesh.Lathe(new(x, y, z),
            [(radius * .55f, height * .1f), (radius * .9f, 0), (radius, height * .25f), (radius, height * .75f),
                (radius * .9f, height), (radius * .55f, height), (radius * .5f, height * .4f)],
            [Rubber], 14, Caps.Top, cap: 0x1C1D22);

    static void Crate(MeshBuilder mesh, Vector3 foot, float size, float turn)
    {
        using (mesh.At(foot.X, foot.Y, foot.Z, turn))
        {
            mesh.Box(new(0, .02f, 0), new(size * .94f, size * .96f, size * .94f), 0xB97A40, 0);
            foreach (var y in new[] { 0, size * .84f })
                foreach (var side in new[] { -1, 1 })
                {
                    mesh.Box(new(0, y, side * size * .47f), new(size, size * .16f, size * .08f), 0xDDA25C);
                    mesh.Box(new(side * size * .47f, y, 0), new(size * .08f, size * .16f, size), 0xDDA25C);
                }
        }
    }
}
