namespace Events;

/// <summary>The playground's shop: a shelf for what was found, above a pit of balls. Ducks wait there, and Romano.</summary>
static class PlaygroundShop
{
    static readonly Finish[] Paints = [Toy.Blue, Toy.Yellow, Toy.Mint, Toy.Orange, Toy.Violet, Toy.Pink, Toy.Red];

    static readonly Prop Pit = new("balls", mesh =>
    {
        mesh.Flat(Side.Lying(new(0, -.4f, 5), 44, 15), Toy.Violet.Shade(.5f));
        using (mesh.At(0, 0, 4.9f))
            mesh.Balls(new(3), 13, 6.5f, -.1f, .42f, Toy.All);
    });

    /// <summary>The wall behind the pit, with letters for those who can't swim yet.</summary>
    static readonly Prop Wall = new("toy wall", mesh =>
    {
        const float top = ShopGround.Ledge, front = ShopGround.Front;
        mesh.Box(new(0, -1, front - 5), new(44, top + 1, 10), Toy.Cream, .1f).Box(new(0, top - .3f, front - .1f), new(44, .34f, .5f), Toy.Red, .12f);
        foreach (var x in new[] { -4.6f, 5.8f })
            foreach (var (i, letter) in "WAIT".Index())
                mesh.Block(new(x + i * .92f, .62f, front + .3f), .84f, i * 5 % 11 - 5, Paints[i % 7], $"{letter}", SignColors.Blue);
    });

    public static readonly ShopPlace Place = new(Lighting.Portrait with { Surfaces = new(.9f), Rim = .5f }, Cubby, () =>
    {
        var ground = new Node("ball pit") { Wall.Standing(), Pit.Standing() };
        foreach (var (i, x) in new[] { -4.1f, -3.25f, -2.4f }.Index())
            ground.Add(Animals.Duck.Moving().At(x, .56f, 2.6f - i * .12f).Turned(-74).Scaled(1.5f).Floating(.07f, 2.1f + i * .4f));
        return ground;
    })
    {
        Sunk = .52f, Catch = mesh => Animals.Duck.AddTo(mesh, .2f, .3f, 205, 2.2f, 2.95f),
    };

    static void Cubby(MeshBuilder mesh, ShopBox box)
    {
        var paint = Paints[box.Number];
        mesh.Hollow(box, paint.Shade(1.16f), 0xE8B878).Frame(box, paint, .2f, .09f);
        // Holes for hooks, as in every nursery.
        for (var x = box.Left + .35f; x < box.Right; x += .45f)
            for (var y = box.Bottom + .4f; y < box.Top; y += .45f)
                mesh.Ball(new(x, y, -3.18f), new(.06f, .06f, .03f), paint.Shade(.6f), 1);
        foreach (var x in new[] { box.Left - .1f, box.Right + .1f })
            mesh.Ball(new(x, box.Top + .1f, .16f), new(.09f, .09f, .05f), Toy.Cream, 2).Ball(new(x, box.Bottom - .1f, .16f), new(.09f, .09f, .05f), Toy.Cream, 2);
    }
}
