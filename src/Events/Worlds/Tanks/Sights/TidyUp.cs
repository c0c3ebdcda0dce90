namespace Events;

/// <summary>The playground's machine: a case of lost toys, and an elephant who tidies up through his nose.</summary>
static class TidyUp
{
    const float Size = 1.16f, Roof = 5.75f;

    public static readonly Prop Model = new("tidy up", mesh =>
    {
        using (mesh.At(scale: Size))
        {
            mesh.Slab(-4.9f, 4.9f, -4.4f, 5.2f, -.05f, .21f, 1.3f, Toy.Violet, .06f).Slab(-4.5f, 4.5f, -4, 4.8f, .1f, .08f, 1, 0xE8D8FF, .005f);
            Case(mesh);
            for (var i = 0; i < 5; i++)
                Lost(mesh, i);
        }
    })
    {
        Life = () =>
        [
            new Node("elephant") { Elephant.Head.Moving(), Ear(1), Ear(-1) }.At(0, (Roof + 1.35f) * Size, -.3f).Scaled(1.3f * Size)
                .Doing(time => new(default, Rotations.Euler(4 + MathF.Sin(time * 1.1f) * 5, MathF.Sin(time * .6f) * 14))),
            Elephant.Trunk.Moving().At(0, (Roof + 1.1f) * Size, 1.2f).Scaled(Size)
                .Doing(time => new(new(MathF.Sin(time * .6f) * .5f, MathF.Sin(time * 2.2f) * .25f, 0), Rotations.Euler(0, 0, MathF.Sin(time * .6f) * 5))),
            new Node("audience")
            {
                new SpectatorIdleActivity(StationType.TankShootingRange, [Crowd.Drivers[3], Crowd.Drivers[0], Crowd.Drivers[7], Crowd.Drivers[10]], Watching(4.6f, 5.2f),
                    [Watching(-3, 3.8f), Watching(-1.5f, 4.5f), Watching(0, 3.9f), Watching(1.5f, 4.5f), Watching(3, 3.8f)]),
            },
            ToyGlass.Panes(6 * Size, 3.1f * Size, 3.8f * Size).At(0, 2.4f * Size, -.5f * Size),
        ],
    };

    static Pose Watching(float x, float z) => Pose.Facing(new(x, .2f, z), default);

    static Node Ear(int side) => (side < 0 ? Elephant.LeftEar : Elephant.RightEar).Moving().At(side * 1.3f, .3f, -.3f)
        .Doing(time => new(default, Rotations.Yaw(side * 20 + MathF.Pow(MathF.Max(0, MathF.Sin(time * 1.7f)), 3) * 40 * side)));

    static void Case(MeshBuilder mesh)
    {
        using (mesh.At(y: .18f, z: -.5f))
        {
            mesh.Box(default, new(6.4f, 2.1f, 4.1f), Toy.Red, .22f).Box(new(0, 1.95f, 0), new(6.7f, .3f, 4.4f), Toy.Yellow, .1f)
                .Box(new(0, 2.2f, -1.8f), new(6, 3.2f, .1f), Toy.Violet, 0);
            foreach (var x in new[] { -2.95f, 2.95f })
                foreach (var z in new[] { -1.85f, 1.85f })
                    mesh.Box(new(x, 2.2f, z), new(.36f, 3.2f, .36f), Toy.Yellow, .06f);
            for (var (i, random) = (0, new Random(8)); i < 64; i++)
                Toys(mesh, i, (random.NextSingle() * 2 - 1) * 2.5f, (random.NextSingle() * 2 - 1) * 1.4f, random.NextSingle());
            mesh.Box(new(0, Roof - .5f, 0), new(6.7f, .5f, 4.4f), Toy.Yellow, .12f).Box(new(0, Roof - .05f, 0), new(6.1f, .2f, 3.8f), Toy.Red, .08f);
            mesh.Board(SignPainter.Word("TIDY UP!", 4.4f, 1.3f, SignColors.Yellow), 0, .42f, 2.12f, 0xFFF4DF, .1f, legs: false)
                .Bulbs(new(0, .34f, 2.2f), 4.75f, 1.48f, 9, 3);
        }
    }

    /// <summary>A toy in a heap that is highest in the middle.</summary>
    static void Toys(MeshBuilder mesh, int i, float x, float z, float up)
    {
        var (paint, y) = (Toy.All[i % Toy.All.Length], 2.5f + (1.25f - MathF.Abs(x) * .3f) * up);
        if (i % 3 == 0)
            using (mesh.At(x, y - .2f, z, i * 37, roll: i * 53 % 50 - 25))
                mesh.Box(default, new(.6f, .6f, .6f), paint, .05f);
        else
            mesh.Ball(new(x, y, z), new(.34f), paint, 1);
    }

    /// <summary>A ball that lies before the case.</summary>
    static void Lost(MeshBuilder mesh, int i) => mesh.Ball(new(i * 1.7f - 3.4f + i % 2 * .4f, .5f, 2.6f + i % 3 * .7f), new(.3f), Toy.All[i], 1);
}
