namespace Events;

/// <summary>Crayons to drive around. Whoever touches one wears its colour.</summary>
sealed class CrayonSlalom() : ToyHouse("crayon slalom", "SLALOM", Toy.Mint, 0x9CDCB4, SignColors.Green)
{
    protected override void Furnish(Lot lot)
    {
        using (lot.At(0, -5.4f))
        {
            for (var i = 0; i < 9; i++)
                lot.Mesh.Crayon(i * 1.24f - 4.96f, i % 2 * -.5f, Toy.All[i % Toy.All.Length], 2.9f + i * 5 % 4 * .35f, .5f, i * 7 % 5 - 2);
            lot.Mesh.Board(Title, -1, 1, 1.1f, 0xFFF4DF, .25f)
                .Box(new(-3, 0, .9f), new(.3f, 1.2f, .3f), Toy.Wood, .03f).Box(new(1, 0, .9f), new(.3f, 1.2f, .3f), Toy.Wood, .03f);
            using (lot.Mesh.At(3.9f, .1f, 1))
                lot.Emblem(mesh => mesh.Crayon(0, 0, Toy.Red, 5.4f, .85f));
        }
    }

    protected override void Improvise(MeshBuilder mesh)
    {
        foreach (var (i, x) in new[] { -3.2f, -1.4f, .4f }.Index())
            mesh.Crayon(x, i % 2 * 1.2f - .8f, Toy.All[i], 1.6f, .26f, i * 8 - 8);
        mesh.Person(5, Move.Cheer, 2.2f, 1.4f, 200);
    }
}
