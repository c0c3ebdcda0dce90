using static Engine.Finish;

namespace Game;

/// <summary>What only <see cref="PrivateBeach"/> has.</summary>
static class PrivateBeachSights
{
    static readonly Finish Basalt = 0x4C5468, Ice = Satin(0xE4F8FF);

    public static readonly Prop Driftwood = new("driftwood", mesh => mesh
        .Tube([new(-1.5f, .15f, 0), new(-.2f, .3f, .2f), new(1.4f, .2f, 0)], .2f, 0xC8B8A8, .1f, 6)
            .Tube([new(-.2f, .3f, .2f), new(.4f, .7f, .7f)], .1f, 0xB8A898, .04f, 5));

    /// <summary>A rock in the surf, with a lawn that nobody mows.</summary>
    public static Prop Stack(int seed) => new("sea stack", mesh =>
    {
        Foam(mesh, 3.1f);
        mesh.Rock(new(0, 1.6f, 0), new(2.3f, 3.6f, 2), Basalt, seed, .2f).Rock(new(1.7f, .5f, .8f), new(1.1f, 1.2f, 1), 0x5C6880, seed + 2, .2f)
            .Rock(new(0, 4.7f, 0), new(1.4f, .55f, 1.2f), 0x78A884, seed + 4, .15f);
    });

    static void Foam(MeshBuilder mesh, float radius) =>
        mesh.Loft([Ring.Shape(.0f, 24, i => radius * (1.08f + .1f * MathF.Sin(i * 1.6f))),
            Ring.Shape(.03f, 24, i => radius * (1 + .1f * MathF.Sin(i * 1.6f)))], [0xFFFFFF], Caps.Top);

    public static readonly Prop Lighthouse = new("lighthouse", mesh =>
    {
        Foam(mesh, 4.8f);
        mesh.Rock(new(0, .4f, 0), new(4.2f, 2.3f, 3.6f), Basalt, 3, .16f).Rock(new(2.6f, .2f, 1.4f), new(1.8f, 1.4f, 1.5f), 0x5C6880, 6, .2f);
        mesh.Lathe(new(0, 2, 0), [(1.75f, 0), (1.6f, 1.5f), (1.45f, 3), (1.3f, 4.5f), (1.18f, 6)],
            [Satin(0xFFFFFF), Satin(0xE8392F), Satin(0xFFFFFF), Satin(0xE8392F)], 18, Caps.Top)
            .Cylinder(new(0, 8, 0), 1.65f, .22f, 0x39404F, sides: 18).Cylinder(new(0, 8.2f, 0), .9f, 1.3f, Neon(0xFFE890), sides: 12)
            .Lathe(new(0, 9.5f, 0), [(1.35f, 0), (1.3f, .12f), (.1f, 1.1f)], [Satin(0xE8392F)], 14).Ball(new(0, 10.7f, 0), new(.18f), 0xFFC62E, 0);
        using (mesh.At(0, 2, 1.68f))
            mesh.Door(0, 0x2E8BFF, .8f, 1.7f);
        mesh.Box(new(-2.3f, 1.8f, .6f), new(1.9f, 1.3f, 1.6f), 0xFFFFFF, .08f)
            .Extrude([new(-3.5f, 3.05f), new(-1.1f, 3.05f), new(-2.3f, 4)], -.4f, 1.6f, 0xE8392F, .04f);
        using (mesh.At(2.9f, 4.3f, 1.7f))
            Timber.Hang(mesh, "$99K", 1.15f);
        mesh.Box(new(2.9f, 1, 1.5f), new(.14f, 4.2f, .14f), 0xFFF4DF, 0);
    })
    {
        Life = () => [Fx.Glitter(new(1, .6f, 1)).Always().At(0, 8.9f)],
    };

    /// <summary>A floe of ice, some with a tenant.</summary>
    public static Prop Floe(bool taken) => new("ice floe", mesh =>
    {
        mesh.Loft([Ring.Shape(-.3f, 9, i => 1.9f + i * 5 % 3 * .35f, .8f), Ring.Shape(.32f, 9, i => 1.75f + i * 5 % 3 * .33f, .8f)],
            [Satin(0x98DCF0)], Caps.Top, Ice, 0);
        if (!taken)
        {
            mesh.Rock(new(.2f, .7f, -.2f), new(1, .9f, .8f), Ice, 4, .3f, 0);
            return;
        }
        Finish coat = Satin(0x39405C), belly = Satin(0xB8C4D8);
        using (mesh.At(0, .3f, 0, turn: 20, scale: 1.25f))
        {
            mesh.Ball(new(0, .38f, .1f), new(.5f, .4f, 1), coat, 1).Ball(new(0, .3f, .25f), new(.42f, .34f, .75f), belly, 1)
                .Ball(new(0, .85f, .85f), new(.34f, .36f, .36f), coat, 1)
                .Ball(new(0, .76f, 1.14f), new(.2f, .15f, .13f), 0xF4F1EA, 0).Ball(new(0, .82f, 1.26f), new(.07f), 0x1B2545, 0);
            foreach (var side in new[] { -1, 1 })
                mesh.Ball(new(side * .16f, .97f, 1.14f), new(.06f), 0x1B2545, 0).Ball(new(side * .6f, .2f, .45f), new(.36f, .07f, .2f), coat, 0);
            mesh.Ball(new(0, .2f, -1), new(.42f, .08f, .3f), coat, 0)
                .Lathe(new(0, .55f, .72f), [(.33f, 0), (.38f, .1f), (.33f, .2f)], [0xE8392F], 10);
        }
    })
    {
        Life = () => [],
    };

    /// <summary>A cabin for changing, clothes or one's mind.</summary>
    public static Prop Cabin(int number) => new("cabin", mesh =>
    {
        Finish paint = new[] { 0xE8392F, 0x2E8BFF, 0xFFB81E, 0x21B08A }[number % 4], white = 0xFFFFFF;
        for (var i = 0; i < 7; i++)
            mesh.Box(new(i * .32f - .96f, .25f, 0), new(.32f, 2.2f, 1.7f), i % 2 == 0 ? paint : white, 0);
        mesh.Extrude([new(-1.35f, 2.4f), new(1.35f, 2.4f), new(0, 3.4f)], -1.05f, 1.05f, white, .05f, paint)
            .Flat(Side.Upright(new(0, .3f, .87f), .85f, 1.7f), white)
            .Flat(Side.Upright(new(0, .36f, .88f), .7f, 1.56f), paint.Shade(.8f)).Box(new(0, 0, 0), new(2.5f, .26f, 2.1f), 0xB8A898, 0);
        foreach (var side in new[] { -1, 1 })
            mesh.Box(new(side * .6f, 2.42f, 0), new(1.1f, .12f, 2.2f), Ice, 0);
    });

    static readonly Prop Block = new("ice", mesh => mesh.Box(new(0, .3f, 0), new(4.2f, 4.2f, 3.3f), Glass(0xA8ECFF), .25f));

    /// <summary>Last summer, in a block of ice. It came on a Thursday, and stayed in one piece.</summary>
    public static readonly Prop Frozen = new("frozen summer", mesh =>
    {
        using (mesh.At(scale: 1.3f))
            Street.Table(0xF26D9B, 0xFFF4DF).AddTo(mesh, 0, 0);
        mesh.Box(new(0, 0, 0), new(4.6f, .35f, 3.6f), Ice, .12f);
        foreach (var x in new[] { -2.1f, 2.1f })
            foreach (var z in new[] { -1.65f, 1.65f })
                mesh.Box(new(x, .3f, z), new(.14f, 4.2f, .14f), 0xFFFFFF, 0);
        foreach (var z in new[] { -1.65f, 1.65f })
            mesh.Box(new(0, 4.4f, z), new(4.3f, .14f, .14f), 0xFFFFFF, 0);
        foreach (var x in new[] { -2.1f, 2.1f })
            mesh.Box(new(x, 4.4f, 0), new(.14f, .14f, 3.3f), 0xFFFFFF, 0);
    })
    {
        Life = () =>
        [
            Clear(Block.Moving()),
        ],
    };

    static Node Clear(Node ice)
    {
        var glass = ice.Require<MeshRenderer>().Material = new("world_fade") { Transparent = true, DepthWrite = false, CastsShadow = false };
        glass.Set("_Alpha", .5f);
        return ice;
    }

    static readonly Prop Ducky = new("rubber ring", mesh =>
    {
        mesh.Lathe(default, [(.75f, 0), (1.1f, .24f), (.9f, .5f), (.6f, .28f)], [Satin(0xFFD23F)], 14)
            .Ball(new(.95f, .85f, .5f), new(.42f), Satin(0xFFD23F), 1).Box(new(1.2f, .8f, .85f), new(.3f, .14f, .34f), 0xFF7A1E)
            .Person(Crowd.Drivers[0] with { Hat = Hat.Beanie, HatColor = 0xE8392F, Outfit = Outfit.Swimsuit }, Move.HandsUp, 0, 0, 170, -.75f);
    });

    /// <summary>A man in the icy water. He has been in for a minute, which is the record.</summary>
    public static readonly Prop Bather = new("bather", mesh => mesh
        .Loft([Ring.Circle(.02f, 1.9f, 22), Ring.Circle(.02f, 1.7f, 22)], [0xFFFFFF], Caps.None))
    {
        Life = () => [Ducky.Moving().Floating(.12f, 2.4f)],
    };

    public static readonly Prop Private = new("private", mesh =>
    {
        Floe(false).AddTo(mesh, 0, -.6f, 0, 1.1f);
        using (mesh.At(0, .3f, .6f))
            mesh.Totem(SignPainter.Word("PRIVATE", 3.6f, 1.1f, SignColors.Red), .9f, 0xFFF4DF);
    });
}
