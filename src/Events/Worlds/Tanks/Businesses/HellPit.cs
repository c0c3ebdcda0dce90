namespace Events;

/// <summary>A ball pit, the hottest place of the whole base: a thousand balls, and flames of foam.</summary>
sealed class HellPit() : ToyHouse("hell pit", "HELL PIT", Toy.Orange, Toy.Red, SignColors.Orange)
{
    /// <summary>The height up to which people on foot can wade through balls.</summary>
    const float KneeDeep = .34f;

    const float Ball = .45f;

    static readonly Finish[] Embers = [Toy.Red, Toy.Yellow, Toy.Orange, Toy.Pink, Toy.Red, Toy.Orange, Toy.Yellow, Toy.Cream];

    protected override Finish Lines => Toy.Red;

    protected override void Furnish(Lot lot)
    {
        using (lot.Mesh.At(0, 0, .75f))
            lot.Mesh.Balls(new(3), 5.1f, 6.9f, KneeDeep - Ball, Ball, Embers);
        using (lot.At(0, -5.9f))
        {
            foreach (var (finish, scale, front) in new[] { (Toy.Red, 1.2f, 0f), (Toy.Orange, .95f, .25f), (Toy.Yellow, .66f, .5f) })
                foreach (var side in new[] { -1, 1 })
                    using (lot.Mesh.At(side * 4.2f, .1f, front, scale: scale))
                        Flame(lot.Mesh, finish);
            lot.Mesh.Board(Title, -1, 1.6f, .8f, 0xFFF4DF, .35f);
            using (lot.Mesh.At(0, 3.3f, .2f))
                lot.Emblem(Devil);
        }
    }

    protected override void Improvise(MeshBuilder mesh)
    {
        using (mesh.At(-1.2f, .3f, .6f))
            mesh.Pool(5, 4.4f, .4f, 1.8f, Toy.Red, Toy.Yellow);
        for (var i = 0; i < 5; i++)
            mesh.Ball(new(i * .8f - 2.9f, .4f, 1.9f - i % 2 * .6f), new(.34f), Embers[i], 1);
        using (mesh.At(-1.3f, .05f, .1f, 200))
            ToyTanks.Scout.Build(mesh, Toy.Mint.Color, Color.White);
    }

    static void Flame(MeshBuilder mesh, Finish finish) => mesh.Extrude(
        [
            new(-1.1f, 0), new(-1.25f, 1.1f), new(-.8f, 1.9f), new(-.85f, 2.7f), new(-.3f, 2.1f), new(.05f, 3.6f), new(.5f, 2.2f), new(.95f, 2.6f),
            new(.9f, 1.7f), new(1.25f, .9f), new(1, 0),
        ], -.18f, .18f, finish, .07f);

    /// <summary>A ball with horns, who tries to look evil.</summary>
    static void Devil(MeshBuilder mesh)
    {
        mesh.Ball(new(0, 1.1f, 0), new(1.15f), Toy.Red, 3);
        foreach (var side in new[] { -1, 1 })
            mesh.Tube([new(side * .6f, 1.9f, 0), new(side * 1.1f, 2.3f, 0), new(side * 1.05f, 2.8f, 0)], .26f, Toy.Yellow, .04f, 8)
                .Ball(new(side * .4f, 1.3f, .98f), new(.25f, .3f, .16f), 0xFFFFFF, 1).Ball(new(side * .36f, 1.24f, 1.13f), new(.12f, .16f, .08f), 0x1B2545, 1)
                .Tube([new(side * .7f, 1.78f, .95f), new(side * .2f, 1.56f, 1.12f)], .07f, 0x8A1A1A, sides: 5);
        mesh.Tube([new(-.4f, .78f, 1.08f), new(0, .62f, 1.12f), new(.4f, .78f, 1.08f)], .06f, 0x8A1A1A, sides: 5);
    }
}
