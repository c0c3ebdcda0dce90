namespace Events;

/// <summary>A slingshot for tanks. It needs a little more pull.</summary>
sealed class Slingshot() : ToyHouse("slingshot", "LONG SHOT", Toy.Violet, 0xBCA4E8, SignColors.Purple)
{
    protected override void Furnish(Lot lot)
    {
        using (lot.At(0, -5.2f))
        {
            foreach (var side in new[] { -1, 1 })
                lot.Mesh.Tube([new(side * 5, 0, -.2f), new(side * 4.9f, 3.4f, -.2f)], .4f, Toy.Wood, .3f, 10)
                    .Tube([new(side * 4.9f, 3.1f, -.2f), new(side * 4.9f, 3.5f, -.2f)], .36f, Toy.Pink, sides: 10)
                    .Ball(new(side * 4.9f, 3.6f, -.2f), new(.34f), Toy.Wood, 1);
            lot.Mesh.Tube([new(-4.9f, 3.3f, -.1f), new(0, 2.5f, .6f), new(4.9f, 3.3f, -.1f)], .12f, Toy.Pink, sides: 6)
                .Board(Title, -1, .3f, 1, 0xFFF4DF, .3f);
            using (lot.Mesh.At(3.1f, .1f, .6f))
                lot.Emblem(Fork);
        }
    }

    protected override void Improvise(MeshBuilder mesh)
    {
        using (mesh.At(-1.4f, 0, -1.6f, scale: .8f))
            Fork(mesh);
        using (mesh.At(-1.4f, .1f, 2))
            ToyTanks.Digger.Build(mesh, Toy.Mint.Color, Color.White);
    }

    static void Fork(MeshBuilder mesh)
    {
        mesh.Tube([default, new(0, 1.5f, 0)], .4f, Toy.Wood, .36f, 10);
        foreach (var side in new[] { -1, 1 })
            mesh.Tube([new(0, 1.3f, 0), new(side * 1.1f, 1.9f, 0), new(side * 1.6f, 3.2f, 0)], .34f, Toy.Wood, .28f, 10)
                .Tube([new(side * 1.6f, 2.9f, 0), new(0, 2.1f, 1.2f)], .12f, Toy.Pink, sides: 6);
        mesh.Box(new(0, 1.9f, 1.25f), new(.8f, .5f, .16f), Toy.Red, .04f);
    }
}
