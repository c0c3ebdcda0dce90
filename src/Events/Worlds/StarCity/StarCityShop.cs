using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>The city's shop: lockers above a baggage belt. One suitcase has legs of its own, and Donny hasn't been claimed either.</summary>
static class StarCityShop
{
    static readonly Finish White = Satin(0xF4F0FF), Steel = Satin(0x8A9AC8);
    static readonly Finish[] Lights = [0x6FF0FF, 0xFFC24A, 0x7CFFB8, 0xFF9A5A, 0xB48AFF, 0xFF8AC8, 0x6FF0FF];

    static readonly Prop Hall = new("baggage hall", mesh =>
    {
        const float top = ShopGround.Ledge, front = ShopGround.Front;
        mesh.Box(new(0, -1, front - 5), new(44, top + 1, 10), White, .1f).Box(new(0, top - .42f, front + .02f), new(44, .12f, .1f), Neon(0x6FF0FF), 0);
        for (var x = -15f; x < 16; x += 3)
            mesh.Box(new(x, 0, front + .02f), new(.08f, top - .5f, .06f), Steel, 0);
        mesh.Box(new(0, -.5f, front + .35f), new(44, .62f, .5f), Steel, .1f).Box(new(0, -.5f, 5.6f), new(44, .66f, .6f), Steel, .1f).Box(new(0, .14f, 5.92f), new(44, .06f, .06f), Neon(0xFFB04A), 0)
            .Flat(Side.Lying(new(0, -.6f, 9), 44, 12), 0x3A4A8A);
        // Donny's own suitcase, in which he stands.
        using (mesh.At(ShopGround.Place.X, 0, ShopGround.Place.Z))
        {
            mesh.Box(new(0, 0, .85f), new(3, .7f, .24f), Satin(0xFF5E62), .1f).Box(new(0, 0, -.9f), new(3, 1, .2f), Satin(0xD8424E), .1f);
            foreach (var side in new[] { -1, 1 })
                mesh.Box(new(side * 1.42f, 0, 0), new(.2f, .97f, 1.7f), Satin(0xE84E58), .08f).Box(new(side * .85f, .18f, 1), new(.3f, .32f, .08f), Satin(0xFFE08A), .04f);
            mesh.Tube([new(-.45f, .4f, 1), new(-.4f, .6f, 1.12f), new(.4f, .6f, 1.12f), new(.45f, .4f, 1)], .06f, 0x3A2430, sides: 8);
        }
        Case(mesh, 3.4f, 2.2f, -12, 0x2FB8A8, 1.9f, 1.25f);
        Case(mesh, 5.7f, 1.4f, 16, 0xFFB629, 1.3f, 1.7f);
        Case(mesh, -6.4f, 1.4f, 8, 0x8A5BE0, 2, 1.3f);
    });

    static readonly Prop Belt = new("belt", mesh =>
    {
        for (var x = -16f; x < 15; x += 1.2f)
            mesh.Box(new(x, -.1f, 2), new(1.12f, .1f, 6.8f), 0x2E3358, .02f);
    });

    /// <summary>A suitcase that nobody came back for, so it goes by itself.</summary>
    static readonly Prop Walker = new("suitcase with legs", mesh =>
    {
        foreach (var x in new[] { -.5f, .5f })
            foreach (var z in new[] { -.2f, .2f })
                mesh.Tube([new(x, 0, z + .1f), new(x, .25f, z), new(x, .55f, z)], .09f, Satin(0x8FD06A), sides: 8).Ball(new(x, .05f, z + .18f), new(.15f, .08f, .22f), Satin(0x8FD06A), 2);
        using (mesh.At(0, .5f))
            Case(mesh, 0, 0, 0, 0xF07AB8, 1.7f, 1.1f);
    });

    public static readonly ShopPlace Place = new(Lighting.Portrait with { Sun = new Vector3(.8f, .86f, 1) * 2, Sky = new Vector3(.5f, .56f, 1) * .8f, Surfaces = new(.9f), Rim = 1 }, Locker, () =>
    {
        var hall = new Node("belt") { Hall.Standing(), Belt.Moving().Doing(time => new(new(time * .5f % 1.2f, 0, 0), Quaternion.Identity)) };
        hall.Add(Walker.Moving().At(-3.15f, 0, 2).Turned(20).Doing(time => new(new(0, .09f * MathF.Abs(MathF.Sin(time * 5)), 0), Rotations.Euler(0, 0, 5 * MathF.Sin(time * 5)))));
        return hall;
    })
    {
        Bulb = new(.7f, .9f, 1.5f), Sunk = .48f, Catch = mesh => mesh.Box(new(1.1f, 1.3f, 1.55f), new(1, .62f, .05f), 0xFFFFFF, 0).Box(new(1.1f, 1.72f, 1.58f), new(.8f, .09f, .04f), 0xF0453A, 0)
            .Box(new(1.1f, 1.5f, 1.58f), new(.8f, .06f, .04f), 0x9AB4D8, 0).Tube([new(1.1f, 1.9f, 1.56f), new(.8f, 2.3f, 1.5f)], .04f, 0xF0453A),
    };

    static void Case(MeshBuilder mesh, float x, float z, float turn, Finish paint, float wide, float high)
    {
        using (mesh.At(x, 0, z, turn))
        {
            mesh.Box(default, new(wide, high, .6f), Satin(paint), .1f)
                .Tube([new(-.25f, high, 0), new(-.22f, high + .22f, 0), new(.22f, high + .22f, 0), new(.25f, high, 0)], .05f, 0x3A2430, sides: 8);
            foreach (var side in new[] { -1, 1 })
                mesh.Box(new(side * wide * .3f, -.01f, 0), new(.14f, high + .03f, .64f), Satin(paint).Shade(.7f), .03f);
        }
    }

    static void Locker(MeshBuilder mesh, ShopBox box)
    {
        var light = Lights[box.Number];
        mesh.Hollow(box, light.Shade(.5f), Steel).Ribs(box, light.Shade(.62f), .62f, .5f).Frame(box, White, .2f, .08f)
            .Box(new(box.Middle, box.Top - .08f, -.2f), new(box.Width * .8f, .07f, .12f), Neon(light), .02f);
        mesh.Box(new(box.Right + .1f, box.Bottom + box.Height * .5f, .16f), new(.09f, .42f, .08f), Steel, .03f);
    }
}
