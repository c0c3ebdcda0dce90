using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>The harbor's shop: containers at the quay, in the rain. They were on a ship a moment ago, and Leo still dives for the rest.</summary>
static class HarborShop
{
    static readonly (Finish Steel, Finish Inside)[] Paints =
        [(0x2E7FC8, 0x5A92B8), (0xE8A82E, 0xC8924A), (0x2FA284, 0x5AA48C), (0xE06A2E, 0xC07A4A), (0x6A5AC8, 0x7A6AC0), (0xC83A6A, 0xB8607A), (0xC23A3A, 0xC8704A)];

    static readonly Finish Weed = Satin(0x3FA05A);

    static readonly Prop Quay = new("quay", mesh =>
    {
        const float top = ShopGround.Ledge, front = ShopGround.Front;
        mesh.Box(new(0, top - .3f, front - 4.8f), new(40, .3f, 10), 0x8A92A8, .06f);
        for (var row = 0; row < 6; row++)
            for (var i = 0; i < 30; i++)
                mesh.Box(new(i * 1.1f - 16 + row % 2 * .55f, top - .74f - row * .44f, front - .45f), new(1.04f, .4f, .9f), (i * 3 + row) % 4 == 0 ? 0x5A6480 : 0x667090, .05f);
        foreach (var x in new[] { -11.5f, -3.9f, 3.9f, 11.5f })
        {
            mesh.Lathe(new(x + .9f, top, front - .3f), [(.26f, 0), (.2f, .1f), (.19f, .34f), (.3f, .4f), (.3f, .5f), (.2f, .56f)], [Satin(0x3A4058)], 22);
            using (mesh.At(x, top - 1.25f, front + .16f, pitch: 90))
                mesh.Lathe(default, [(.26f, -.14f), (.5f, -.14f), (.58f, 0), (.5f, .14f), (.3f, .14f), (.26f, 0)], [0x2A2C3C], 26, Caps.None);
        }
    });

    /// <summary>The water, with the glints of the shop's lamps, and rings around Leo.</summary>
    static readonly Prop Sea = new("sea", mesh =>
    {
        var random = new Random(4);
        mesh.Flat(Side.Lying(new(0, 0, 6), 44, 16), Satin(0x244A7A));
        for (var i = 0; i < 420; i++)
        {
            var (x, z) = (random.NextSingle() * 30 - 15, random.NextSingle() * 11 - 1.6f);
            mesh.Panel(Side.Lying(new(x, .01f, z), .4f + random.NextSingle() * .9f, .05f), i % 6 == 0 ? Lamp(0xE8A858) : i % 2 == 0 ? 0x4A7AB8 : 0x386098, .02f, 0);
        }
        foreach (var (ring, radius) in new[] { 1.25f, 1.95f, 2.75f }.Index())
            using (mesh.At(ShopGround.Place.X, .03f, ShopGround.Place.Z))
                mesh.Loft([Ring.Circle(0, radius + .07f - ring * .015f, 60, .62f), Ring.Circle(0, radius - .03f, 60, .6f)], [0xBFE4FF], Caps.None);
    });

    public static readonly ShopPlace Place = new(new()
    {
        ToSun = new(-.5f, .8f, 1), Sun = new Vector3(.62f, .76f, 1) * 1.25f, Sky = new Vector3(.34f, .42f, .74f) * .75f, Bounce = new Vector3(.5f, .42f, .5f) * .4f,
        Surfaces = new(.95f), Rim = .8f, ContactShadows = false, HazeAmount = 0,
    }, Container, () => new("quay") { Quay.Standing(), Sea.Standing() })
    {
        Bulb = new(2.1f, 1.25f, .5f), IsRaining = true, Sunk = .56f, Catch = mesh =>
        {
            foreach (var (x, length) in new[] { (-1.7f, 1.1f), (-.9f, .7f), (1.2f, .9f), (1.8f, 1.3f) })
                mesh.Tube([new(x, 2.3f, 1.45f), new(x + .06f, 1.9f, 1.62f), new(x - .05f, 1.9f - length * .5f, 1.66f), new(x + .08f, 1.9f - length, 1.62f)], .13f, Weed, .05f, 8);
            mesh.Tube([new(-2, 2.85f, .6f), new(-1, 3.02f, .9f), new(.2f, 2.98f, 1.05f), new(1.6f, 2.8f, 1.1f), new(2.1f, 2.2f, 1.3f)], .13f, Weed.Shade(.9f), .08f, 8);
            using (mesh.At(.98f, 2.72f, 1.3f, scale: 2.1f, pitch: 38, roll: -14))
                JoeyAndLeo.Starfish.AddTo(mesh, 0, 0);
        },
    };

    static void Container(MeshBuilder mesh, ShopBox box)
    {
        var (steel, inside) = Paints[box.Number];
        mesh.Hollow(box, inside, 0xA8734A).Ribs(box, inside.Shade(1.12f)).Bulb(box, 0xFFE9A0).Frame(box, Satin(steel));
        // The corners that a crane takes the container by.
        foreach (var x in new[] { box.Left - .1f, box.Right + .1f })
            foreach (var y in new[] { box.Bottom - .19f, box.Top })
                mesh.Box(new(x, y, .08f), new(.25f, .19f, .3f), Satin(steel).Shade(.62f), .04f).Box(new(x, y + .05f, .2f), new(.09f, .1f, .06f), 0x1A1826, 0);
    }
}
