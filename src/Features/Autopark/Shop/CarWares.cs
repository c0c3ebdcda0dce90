using System.Numerics;
using static Engine.Finish;

namespace Features;

/// <summary>What the shelf of the collection holds: parts, and boxes that something is locked up in.</summary>
static class CarWares
{
    static readonly Finish Gold = Paint(0xFFB62A), Steel = Paint(0xC4D0E4), Red = Satin(0xE8392F);

    public static readonly Trinket Gears = Ware("gears", mesh =>
    {
        Gear(mesh, new(-.35f, .95f, 0), .95f, Gold, 9);
        Gear(mesh, new(.95f, .55f, .3f), .55f, Steel, 7);
    }, 14);

    public static readonly Trinket GearBucket = Ware("gear bucket", mesh =>
    {
        mesh.Lathe(default, [(.9f, 0), (.95f, .06f), (1.2f, 1.4f), (1.28f, 1.44f), (1.28f, 1.56f), (1.16f, 1.56f), (1.1f, 1.2f)], [Red, Red, Red, Steel, Steel, Steel, 0x6A1418], 30, cap: 0x4A1014);
        for (var i = 0; i < 5; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 5);
            using (mesh.At(cos * .5f, 1.35f + i % 2 * .3f, sin * .45f, i * 50, pitch: -18))
                Gear(mesh, default, .56f, i % 2 == 0 ? Gold : Steel, 7);
        }
        Gear(mesh, new(0, 2.05f, .1f), .62f, Gold, 8);
    }, 18);

    public static readonly Trinket GearCrate = Ware("gear crate", mesh =>
    {
        Finish wood = Satin(0xD08A4A), dark = Satin(0xA8642C);
        mesh.Box(default, new(3.1f, 1.2f, 1.9f), wood, .08f).Box(new(0, .45f, 0), new(3.2f, .3f, 2), dark, .05f).Box(new(0, 1.12f, 0), new(2.8f, .12f, 1.6f), 0x4A2A10);
        for (var i = 0; i < 10; i++)
            using (mesh.At(i % 5 * .6f - 1.2f, 1.3f + i % 3 * .22f, i / 5 * .7f - .35f, i * 37, pitch: -12 + i % 3 * 9))
                Gear(mesh, default, .58f, i % 3 == 1 ? Steel : Gold, 7);
        Gear(mesh, new(.1f, 1.95f, .2f), .7f, Gold, 9);
    }, 22);

    /// <summary>A freight box. Something inside would like to be driven.</summary>
    public static readonly Trinket Chest = Ware("car chest", mesh =>
    {
        Finish paint = Satin(0xF0503A), rail = Satin(0xB8302A);
        mesh.Box(default, new(3.4f, 2.1f, 2), paint, .06f);
        for (var i = 0; i < 9; i++)
            mesh.Box(new(i * .36f - 1.44f, .16f, 1.02f), new(.16f, 1.78f, .1f), rail, .03f);
        foreach (var y in new[] { 0f, 1.95f })
            mesh.Box(new(0, y, 0), new(3.56f, .2f, 2.16f), Gold, .05f);
        foreach (var x in new[] { -1.7f, 1.7f })
            foreach (var z in new[] { -1f, 1f })
                mesh.Box(new(x, 0, z), new(.24f, 2.15f, .24f), Gold, .05f);
        Gear(mesh, new(0, 1.05f, 1.16f), .62f, Steel, 8);
    }, 24);

    /// <summary>Any car of a rarity, under a sheet of paint in its colour.</summary>
    public static readonly IReadOnlyDictionary<AutoparkCarRarity, Trinket> Mystery = AutoparkCarRarities.All.ToDictionary(rarity => rarity, rarity =>
    {
        var (model, paint) = (rarity switch
        {
            AutoparkCarRarity.Legendary => Cars.Convertible,
            AutoparkCarRarity.Epic => Cars.MuscleCar,
            _ => Cars.Hatchback,
        }, Satin(Color.Hex(rarity.Look.Tones.Top)));
        return new Trinket($"some {rarity} car", mesh => model.Build(mesh, paint, paint), Yaw: 148, Pitch: 12);
    });

    static Trinket Ware(string name, Action<MeshBuilder> build, float yaw) => new(name, build, yaw) { Stands = true };

    static void Gear(MeshBuilder mesh, Vector3 middle, float radius, Finish finish, int teeth)
    {
        Span<Vector2> outline = new Vector2[teeth * 4];
        for (var i = 0; i < outline.Length; i++)
        {
            var (sin, cos) = MathF.SinCos((i - .5f + (i % 4 is 1 or 2 ? .12f : -.12f) * (i % 4 is 1 or 3 ? 1 : -1)) * MathF.Tau / outline.Length);
            outline[i] = new Vector2(-sin, cos) * radius * (i % 4 is 1 or 2 ? 1 : .76f);
        }
        using (mesh.At(middle.X, middle.Y, middle.Z))
        {
            mesh.Extrude(outline, -radius * .18f, radius * .18f, finish, .04f);
            using (mesh.At(pitch: 90))
                mesh.Cylinder(new(0, radius * .16f, 0), radius * .34f, radius * .08f, 0x3A2A50, sides: 20);
        }
    }
}
