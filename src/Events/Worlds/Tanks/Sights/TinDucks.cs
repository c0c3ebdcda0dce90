namespace Events;

/// <summary>A shooting stall for those who are too small for a tank. There is one gun, so everybody learns to wait.</summary>
static class TinDucks
{
    const int Ducks = 5;
    const float Floor = .14f, Shelf = 1, Far = -2.2f;

    static readonly Prop Stall = new("duck stall", mesh =>
    {
        mesh.Box(new(0, 0, Far - .5f), new(6.4f, 2.7f, .3f), Toy.Blue, .08f).Box(new(0, 0, Far), new(6, Shelf, .8f), Toy.Yellow, .08f)
            .Box(new(1.3f, 0, .1f), new(1.5f, 1, .7f), Toy.Orange, .08f);
        for (var i = 0; i < 8; i++)
            mesh.Ball(new(i * .74f - 2.6f, Shelf - .1f, Far + .4f), new(.4f, .3f, .12f), Toy.Mint, 1);
        for (var i = 0; i < 7; i++)
            mesh.Ball(new(i * 1.05f - 3.15f, 2.7f, Far - .5f), new(.54f, .42f, .28f), i % 2 == 0 ? Toy.Red : Toy.Cream, 2);
    }), Gun = new("cork gun", mesh => mesh
        .Box(new(0, 0, .3f), new(.12f, .16f, .6f), Toy.Wood, .03f).Tube([new(0, .1f, 0), new(0, .1f, -.8f)], .05f, 0x4A4C5C, sides: 8)
        .Ball(new(0, .1f, -.84f), new(.08f), Toy.Cream, 1));

    public static readonly Prop Place = new("shooting mat", mesh => mesh
        .Slab(-4.2f, 4.2f, -3.4f, 3.4f, -.05f, .17f, .8f, Toy.Blue, .05f).Slab(-3.9f, 3.9f, -3.1f, 3.1f, 0, Floor, .6f, Toy.Cream, .005f))
    {
        Life = () => [Range()],
    };

    static Node Range()
    {
        var gun = Gun.Moving().At(1.3f, 1.02f, .1f).Turned(-70);
        Node[] ducks = [.. Enumerable.Range(0, Ducks).Select(i => new Node("tin duck") { Animals.Duck.Moving().Scaled(1.5f).Turned(180) }.At(i * 1.15f - 2.3f, Shelf, Far))];
        return new("duck shooting")
        {
            new ShootingIdleActivity(StationType.TankShootingRange, [.. Toy.All.Take(4).Select((toy, number) => PlaygroundHosts.Helpers(toy.Color)[number])], gun, ducks,
                [.. Enumerable.Range(0, 4).Select(place => Standing(place * 1.15f - .3f, 2.1f, -5, 2.1f))], Standing(-.4f, .4f, -.4f, -5), Standing(2.8f, .8f, 2.8f, 5)),
            Stall.Standing(), gun, ducks,
        };
    }

    static Pose Standing(float x, float z, float lookX, float lookZ) => Pose.Facing(new(x, Floor, z), new(lookX, Floor, lookZ));
}
