using static Engine.Finish;
using static Shared.WareParts;

namespace Shared;

/// <summary>One hammer, a bucketful, and a crate.</summary>
static class HammerWares
{
    public static readonly Trinket One = Ware("hammer", mesh =>
    {
        using (mesh.At(roll: -24))
            Hammer(mesh);
    }, yaw: 14);

    public static readonly Trinket Bucket = Ware("hammer bucket", mesh =>
    {
        Finish blue = Paint(0x3E8BE8);
        mesh.Lathe(default, [(.82f, 0), (.86f, .06f), (1.08f, 1.5f), (1.16f, 1.54f), (1.16f, 1.66f), (1.04f, 1.66f), (.98f, 1.3f)],
            [blue, blue, Chrome, Chrome, Chrome, 0x1E4A8E], 30, cap: 0x16386E);
        for (var i = 0; i < 5; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 5);
            using (mesh.At(cos * .42f, .6f + i % 2 * .22f, sin * .42f - .1f, i * 72, pitch: -8, roll: cos * -20))
                Hammer(mesh);
        }
    }, yaw: 20);

    public static readonly Trinket Crate = Ware("hammer crate", mesh =>
    {
        mesh.Crate(3.2f, 1.35f, 2);
        var random = new Random(3);
        for (var i = 0; i < 12; i++)
            using (mesh.At(i % 6 * .5f - 1.25f, .25f + random.NextSingle() * .3f, i / 6 * .8f - .45f,
                random.Next(-30, 30) + i % 2 * 180, pitch: random.Next(-12, 12), roll: (i % 6 - 2.5f) * -7))
                Hammer(mesh);
    }, yaw: 24);

    public static void Hammer(MeshBuilder mesh)
    {
        Finish grip = Satin(0xE8392F);
        mesh.Lathe(default, [(.17f, 0), (.2f, .08f), (.15f, .5f), (.17f, 1.1f), (.12f, 1.9f), (.13f, 2.6f)], [grip, grip, Satin(0xE08A3C)], 16);
        mesh.Box(new(0, 2.42f, 0), new(.44f, .5f, .42f), Paint(0xB9C6DA), .08f);
        mesh.Axle(new(.58f, 2.67f, 0), .24f, .42f, Paint(0xD6E0EE), 20, .05f).Axle(new(.86f, 2.67f, 0), .3f, .24f, Chrome, 20, .06f);
        mesh.Extrude([new(-.18f, 2.48f), new(-.18f, 2.88f), new(-.55f, 2.86f), new(-.95f, 2.62f), new(-1.05f, 2.4f), new(-.8f, 2.5f), new(-.5f, 2.55f)],
            -.14f, .14f, Paint(0xC8D4E6), .05f);
    }
}
