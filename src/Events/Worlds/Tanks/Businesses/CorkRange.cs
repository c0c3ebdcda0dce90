namespace Events;

/// <summary>A shooting range for corks. Each place on it brings its own target.</summary>
sealed class CorkRange() : ToyHouse("cork range", "RANGE", Toy.Red, 0xF0B4A0, SignColors.Red)
{
    /// <summary>Where the targets stand: metres to the south of the lot's middle, and up.</summary>
    public const float Shelf = -4.6f, ShelfHeight = 1.1f;

    protected override void Furnish(Lot lot)
    {
        using (lot.At(0, -5.7f))
        {
            lot.Mesh.Box(default, new(10.8f, 3.4f, .9f), Toy.Cream, .12f).Box(new(0, 0, .8f), new(10.8f, ShelfHeight - .3f, .9f), Toy.Blue, .1f)
                .Box(new(0, ShelfHeight - .34f, .85f), new(11.1f, .22f, 1.1f), Toy.Yellow, .06f)
                .Awning(-5.5f, 5.5f, 3.75f, 1.1f, .35f, Toy.Red, 0xFFFFFF, .78f)
                .Board(Title, -1.5f, 3.6f, .3f, 0xFFF4DF, .35f);
            for (var i = -4; i <= 4; i++)
                lot.Mesh.Panel(Side.Upright(new(i * 1.15f, .2f, 1.26f), .5f, .5f), i % 2 == 0 ? Toy.Yellow : Toy.Cream, .25f);
            using (lot.Mesh.At(3.8f, 3.4f, .1f))
                lot.Emblem(Bullseye);
        }
    }

    protected override void Improvise(MeshBuilder mesh)
    {
        foreach (var (i, (x, y)) in new[] { (-.8f, 0f), (0, 0), (.8f, 0), (-.4f, .85f), (.4f, .85f), (0, 1.7f) }.Index())
            mesh.Cylinder(new(x - 1.6f, y + .05f, -1.4f), .36f, .82f, Toy.All[i], sides: 10);
        using (mesh.At(-1.6f, .1f, 2.2f))
            ToyTanks.Scout.Build(mesh, Toy.Yellow.Color, Color.White);
    }

    static void Bullseye(MeshBuilder mesh)
    {
        mesh.Cylinder(default, .16f, .8f, Toy.Wood, sides: 8);
        using (mesh.At(0, 2, 0, pitch: -80))
        {
            mesh.Cylinder(default, 1.5f, .24f, Toy.Red, sides: 24, bevel: .06f);
            foreach (var (radius, finish) in new (float, Finish)[] { (1.15f, 0xFFFFFF), (.82f, Toy.Red), (.5f, 0xFFFFFF), (.24f, Toy.Red) })
                mesh.Loft([Ring.Circle(.255f - radius * .01f, radius, 24)], [finish], Caps.Top);
            mesh.Tube([new(.4f, .2f, .3f), new(.5f, .85f, .35f)], .2f, 0xC98A4B, .24f, 10);
        }
    }
}
