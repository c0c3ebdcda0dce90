using System.Numerics;
using static Engine.Finish;

namespace Offers;

/// <summary>All that is in the first pack, served on a tray: gems for fries, boosters with straws, hammers for cutlery.</summary>
static class ComboMeal
{
    static Mesh Tray => Stages.Model("tray", mesh =>
    {
        mesh.Slab(-4.1f, 4.1f, -2.2f, 3.3f, 0, .24f, .7f, Satin(0x8E1A22), .1f).Slab(-3.8f, 3.8f, -1.95f, 3, .23f, .03f, .5f, Satin(0xFFF3DC), .01f);
        for (var i = 0; i < 16; i += 2)
            foreach (var z in new[] { -1.78f, 2.78f })
                mesh.Box(new(-3.4f + i * .453f, .25f, z), new(.45f, .02f, .2f), Satin(0xD8343E), 0);
    });

    static Mesh BunBelow => Stages.Model("bun below", mesh =>
    {
        Finish crust = Satin(0x9A4E1C), crumb = Satin(0xFFE2A8), leaf = Satin(0x5DB82E), tomato = Satin(0xF0412E);
        mesh.Lathe(default, [(1.55f, 0), (1.86f, .1f), (1.95f, .32f), (1.86f, .5f), (1.7f, .54f)], [crust, crust, crust, crumb], 36, cap: crumb);
        using (mesh.Soft(70))
            for (var i = 0; i < 72; i++)
            {
                mesh.Quad(Leaf(i, 2.18f, .56f), Leaf(i + 1, 2.18f, .56f), Leaf(i + 1, 1.2f, .68f), Leaf(i, 1.2f, .68f), leaf);
                mesh.Quad(Leaf(i + 1, 2.18f, .55f), Leaf(i, 2.18f, .55f), Leaf(i, 1.5f, .5f), Leaf(i + 1, 1.5f, .5f), leaf.Shade(.8f));
            }
        mesh.Lathe(new(0, .62f, 0), [(1.78f, 0), (1.84f, .06f), (1.78f, .14f)], [tomato], 36, cap: tomato);
        using (mesh.At(0, .76f, 0, turn: 45))
            mesh.Slab(-1.5f, 1.5f, -1.5f, 1.5f, 0, .07f, .1f, Satin(0xFFC21E), .03f);

        static Vector3 Leaf(int i, float radius, float y)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 72);
            return new(sin * radius, y + (radius > 1.8f ? MathF.Sin(i * MathF.Tau / 6) * .1f : 0), cos * radius);
        }
    });

    static Mesh BunAbove => Stages.Model("bun above", mesh =>
    {
        Finish crust = Satin(0x9A4C1A), light = Satin(0xB0602A), crumb = Satin(0xFFE2A8);
        using (mesh.Soft(70))
            mesh.Lathe(default, [(1.5f, 0), (1.84f, .05f), (1.98f, .26f), (1.92f, .58f), (1.66f, .94f), (1.2f, 1.2f), (.6f, 1.35f), (.05f, 1.38f)],
                [crumb, crust, crust, crust, light, light, light], 40, cap: crumb);
        for (var i = 0; i < 40; i++)
        {
            var (turn, up) = (i * 2.39996f, MathF.Sqrt((i + .5f) / 40) * 1.05f);
            var (radius, y) = (MathF.Sin(up) * 1.82f, .12f + MathF.Cos(up) * 1.27f);
            using (mesh.At(MathF.Cos(turn) * radius, y, MathF.Sin(turn) * radius, turn: i * 47))
                mesh.Ball(default, new(.12f, .05f, .07f), 0xFFF3D0, 1);
        }
        mesh.Cylinder(new(0, 1.3f, 0), .035f, 1.4f, Satin(0xE8C08A), sides: 8)
            .Extrude([new(.02f, 2), new(1.25f, 2.14f), new(1.02f, 2.36f), new(1.25f, 2.62f), new(.02f, 2.7f)], -.03f, .03f, Satin(0xE8392F), .01f)
            .Star(.5f, 2.35f, .03f, .24f, .02f, 0xFFF3D0);
    });

    static Mesh Fries => Stages.Model("gems for fries", mesh =>
    {
        mesh.Loft([Ring.Rectangle(0, -.74f, .74f, -.42f, .42f, .1f, 3), Ring.Rectangle(1.75f, -1.02f, 1.02f, -.6f, .6f, .14f, 3)], [Satin(0xE8392F)], Caps.Both, 0x8A1420);
        for (var i = -2; i <= 2; i++)
            mesh.Quad(new(i * .3f - .07f, .02f, .44f), new(i * .3f + .07f, .02f, .44f), new(i * .4f + .1f, 1.75f, .615f), new(i * .4f - .1f, 1.75f, .615f), Satin(0xFFF3DC));
        mesh.Heap(new(0, 1.72f, 0), 1.02f, .5f, 8, .62f, .62f);
    });

    static Mesh Straw => Stages.Model("straw", mesh =>
    {
        for (var i = 0; i < 8; i++)
            mesh.Cylinder(new(0, i * .2f, 0), .1f, .2f, Stripe(i), sides: 12, bevel: 0);
        using (mesh.At(0, 1.6f, 0, roll: -62))
            for (var i = 0; i < 3; i++)
                mesh.Cylinder(new(0, i * .2f - .04f, 0), .1f, .22f, Stripe(i), sides: 12, bevel: 0);

        static Finish Stripe(int i) => Satin(i % 2 == 0 ? 0xFFFFFF : 0xE8392F);
    });

    static Mesh Napkin => Stages.Model("napkin", mesh => mesh.Slab(-2.9f, 2.9f, -.55f, .42f, 0, .03f, .06f, Satin(0x12807A), .01f));
    static Mesh Cutlery => Stages.Model("cutlery", HammerWares.Hammer);

    static Lighting Lunch => Lighting.Display with
    {
        ToSun = new(-.5f, 1, .8f), Sun = new Vector3(1, .9f, .72f) * 3, Sky = new Vector3(.8f, .74f, .9f) * .9f, Bounce = new Vector3(1, .7f, .4f) * .6f,
        Surfaces = new(.88f), Rim = .7f,
    };

    /// <param name="lid">The upper half of the bun, so that the caller can lift it.</param>
    public static ModelView Serve(Kit kit, float width, float height, out Node lid)
    {
        var bottle = Stages.Model(NitroWares.All[OfferMultiplierType.x2_20]);
        lid = BunAbove.Placed(.05f, 3.3f, -.62f, .92f, 12, -24, 5, shadow: false);
        var scene = new Node("meal")
        {
            Tray.Placed(), BunBelow.Placed(0, .2f, 0, 1.02f), ChestModel.Violet.Open.Placed(0, .98f, 0, .74f), lid,
            Fries.Placed(-2.75f, .2f, -.25f, .92f, 14), bottle.Placed(2.45f, .2f, -.75f, .74f, -10), bottle.Placed(3.2f, .2f, .35f, .74f, -14),
            Straw.Placed(2.45f, 2.6f, -.75f, .74f, roll: -8), Straw.Placed(3.2f, 2.6f, .35f, .74f, roll: -8),
            Napkin.Placed(0, .27f, 2.3f), Cutlery.Placed(-.35f, .5f, 2.34f, .74f, 0, 90, 90), Cutlery.Placed(.35f, .5f, 2.34f, .74f, 0, 90, -90),
        };
        return kit.Stage(scene, width, height, new(0, 2.2f, 0), 8.95f, 19, 0, 17, Lunch);
    }
}
