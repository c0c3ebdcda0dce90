using static Engine.Finish;

namespace Game;

/// <summary>The canyon's oldest resident: found in the ground, and poured anew in concrete.</summary>
static class Rex
{
    static readonly Finish Bone = 0xFFF4DF, Green = Satin(0x38A850), Belly = Satin(0xE8E070), Spike = Satin(0xFF8A2E);

    public static readonly Prop Bones = new("dig", mesh =>
    {
        Landmarks.Pond(0xE0A878, 0x94482E, 0x7C3C2C).AddTo(mesh, 0, 0, 0, 1.15f);
        mesh.Tube([new(-2.4f, .4f, -.2f), new(-1, 1.2f, -.4f), new(1, 1.1f, -.4f), new(2.6f, .3f, 0), new(3.9f, .2f, .9f)], .24f, Bone, .08f, 5);
        for (var i = 0; i < 5; i++)
            foreach (var side in new[] { -1, 1 })
                mesh.Tube([new(i * .6f - 1.2f, 1.15f, -.4f), new(i * .6f - 1.15f, .95f, side * .9f - .4f), new(i * .6f - 1.1f, 0, side * 1.3f - .4f)], .12f,
                    Bone, sides: 4);
        using (mesh.At(-3.1f, .1f, .3f, turn: -20))
        {
            mesh.Box(new(0, .35f, 0), new(1.9f, .9f, 1), Bone, .25f).Panel(Side.Upright(new(.35f, .65f, .5f), .42f, .42f), 0x5A3426, .2f);
            for (var i = 0; i < 4; i++)
                mesh.Box(new(i * .32f - .7f, .05f, .4f), new(.13f, .35f, .13f), Bone);
        }
        mesh.Person(Crowd.Drivers[3] with { Hat = Hat.Fedora, HatColor = 0xD8B878 }, Move.Think, 1.6f, 2.4f, 220);
        Camp.Tent(0xF0DCB0).AddTo(mesh, 4.6f, -2.2f, 15, .8f);
    });

    /// <summary>Built around the end of the neck, looking west.</summary>
    static readonly Prop Head = new("head of rex", mesh =>
    {
        mesh.Box(new(-.9f, .1f, 0), new(3.2f, 1.5f, 1.9f), Green, .45f);
        using (mesh.At(.3f, -.1f, 0, roll: 20))
            mesh.Box(new(-1.2f, -.4f, 0), new(2.6f, .55f, 1.6f), Belly, .2f, top: 0xE0485A);
        foreach (var side in new[] { -1, 1 })
        {
            mesh.Ball(new(-.2f, 1.55f, side * .62f), new(.48f), 0xFFFFFF, 1).Ball(new(-.42f, 1.68f, side * .9f), new(.22f), 0x1B2545, 0)
                .Ball(new(-2.05f, 1.58f, side * .35f), new(.14f), 0x1E6A34, 0);
            for (var i = 0; i < 4; i++)
                mesh.Lathe(new(i * .48f - 2.1f, -.3f, side * .7f), [(0, 0), (.2f, .5f)], [0xFFFFFF], 4, Caps.None);
        }
    });

    public static readonly Prop Statue = new("rex", mesh =>
    {
        Landmarks.Pond(0xFBEFD8, 0x6C9C48).AddTo(mesh, 0, 0, 0, 1.15f);
        using (mesh.At(0, 3.3f, 0, roll: 28))
            mesh.Ball(default, new(1.6f, 2.3f, 1.5f), Green).Ball(new(-.42f, -.1f, .1f), new(1.35f, 1.95f, 1.25f), Belly, 1);
        mesh.Tube([new(-.6f, 4.5f, 0), new(-1.3f, 6.2f, 0)], 1.05f, Green, .8f, 10)
            .Tube([new(.7f, 2.3f, 0), new(2.4f, 1.3f, -.2f), new(3.8f, 1.1f, .2f), new(4.9f, 1.9f, .8f)], 1.2f, Green, .1f, 10);
        foreach (var side in new[] { -1, 1 })
            mesh.Ball(new(.4f, 1.9f, side * 1.2f), new(1, 1.2f, .65f), Green, 1).Cylinder(new(.4f, 0, side * 1.25f), .5f, 1.4f, Green, sides: 8)
                .Box(new(-.1f, 0, side * 1.25f), new(1.9f, .5f, 1.1f), Green, .2f)
                .Tube([new(-1.1f, 4.3f, side * 1.1f), new(-1.8f, 3.8f, side * 1.3f), new(-2.4f, 4.1f, side * .9f)], .27f, Green, .2f);
        foreach (var (x, y, z) in new[] { (-.1f, 5.6f, 0), (.7f, 4.7f, 0), (1.4f, 3.6f, 0), (2.2f, 2.4f, -.1f), (3.1f, 1.8f, 0), (4, 1.5f, .3f) })
            using (mesh.At(x, y, z, roll: -45))
                mesh.Lathe(default, [(.5f, -.2f), (0, .9f)], [Spike], 4, Caps.None, .5f, smoothing: 0);
        // A drink that his arms are too short for.
        mesh.Cylinder(new(-2.75f, 3.6f, .9f), .36f, 1.1f, 0xFFFFFF, .5f, 10, cap: 0x6A3A22).Cylinder(new(-2.75f, 3.95f, .9f), .44f, .4f, 0xE8392F, .49f, 10);
        mesh.Person(1, Move.Photo, -3.6f, 2.8f, 60).Person(14, Move.Cheer, 2.2f, 2.6f);
    })
    {
        Life = () => [Head.Moving().At(-1.2f, 6.3f).Turned(-22)
            .Doing(time => new(default, Rotations.Euler(0, MathF.Sin(time * .5f) * 22, MathF.Sin(time * 1.3f) * 7 - 5)))],
    };
}
