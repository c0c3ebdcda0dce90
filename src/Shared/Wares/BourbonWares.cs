using static Engine.Finish;
using static Shared.WareParts;

namespace Shared;

/// <summary>A bottle, a crate of six, and the keg.</summary>
static class BourbonWares
{
    public static readonly Trinket One = Ware("bottle", Bottle, yaw: 14);

    public static readonly Trinket Crate = Ware("bottle crate", mesh =>
    {
        mesh.Crate(2.9f, 1.1f, 1.7f);
        for (var i = 0; i < 6; i++)
            using (mesh.At(i % 3 * .92f - .92f, .42f, i / 3 * -.78f + .38f, i * 40))
                Bottle(mesh);
    }, yaw: 24);

    public static readonly Trinket Keg = Ware("keg", mesh =>
    {
        Finish wood = Satin(0xC9773C), dark = Satin(0xA85C28), red = Satin(0xD8343E);
        foreach (var z in new[] { -1.05f, 1.05f })
            mesh.Box(new(0, 0, z), new(2.5f, .62f, .34f), dark, .08f);
        using (mesh.At(0, 1.72f, -1.6f, pitch: -90))
        {
            mesh.Lathe(default, [(1.12f, 0), (1.18f, .06f), (1.34f, .6f), (1.42f, 1.6f), (1.34f, 2.6f), (1.18f, 3.14f), (1.1f, 3.2f), (1.02f, 3.2f), (1, 3.08f)],
                [wood, wood, wood, wood, wood, dark, dark, dark], 30, cap: 0xE0A060);
            foreach (var (y, radius) in new[] { (.2f, 1.25f), (.95f, 1.4f), (2.1f, 1.4f), (2.85f, 1.27f) })
                mesh.Lathe(new(0, y, 0), [(radius, 0), (radius + .05f, .03f), (radius + .05f, .2f), (radius, .23f)], [Brass], 30, Caps.None);
        }
        for (var i = -2; i <= 2; i++)
        {
            var half = MathF.Sqrt(1 - i * i * .16f);
            mesh.Flat(Side.Upright(new(i * .4f, 1.72f - half, 1.49f), .04f, 2 * half), 0xB5743C);
        }
        mesh.Star(0, 2.06f, 1.54f, .46f, .06f, red);
        using (mesh.At(0, 1.12f, 1.48f, pitch: -90))
            mesh.Cylinder(default, .13f, .6f, Brass, sides: 14);
        mesh.Tube([new(0, 1.12f, 1.95f), new(0, .82f, 2.05f)], .1f, Brass, sides: 10).Box(new(0, 1.2f, 1.86f), new(.12f, .32f, .12f), Brass, .03f)
            .Box(new(0, 1.48f, 1.86f), new(.5f, .14f, .16f), red, .05f);
    }, yaw: 28);

    static void Bottle(MeshBuilder mesh)
    {
        mesh.Lathe(default, [(.5f, 0), (.58f, .07f), (.58f, 1.25f), (.5f, 1.5f), (.24f, 1.78f), (.2f, 1.95f), (.2f, 2.3f), (.26f, 2.32f), (.26f, 2.42f)],
            [Satin(0xC8560E), Satin(0xD8681A), Satin(0xF08A2A)], 26);
        mesh.Lathe(new(0, 2.4f, 0), [(.19f, 0), (.22f, .04f), (.22f, .28f), (.16f, .32f)], [Satin(0x8A4A22)], 16);
        mesh.Lathe(new(0, .32f, 0), [(.592f, 0), (.592f, .72f)], [0xFFF6DC], 26, Caps.None);
        mesh.Star(0, .68f, .6f, .24f, .03f, 0xD8343E);
    }
}
