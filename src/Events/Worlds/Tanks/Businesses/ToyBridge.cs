using System.Numerics;

namespace Events;

/// <summary>A bridge that two want to cross. They take turns.</summary>
sealed class ToyBridge() : ToyHouse("toy bridge", "BRIDGE", Toy.Blue, 0x98C8F0, SignColors.Blue)
{
    const float Deck = 3.1f;

    protected override void Furnish(Lot lot)
    {
        using (lot.At(0, -5.1f))
        {
            var mesh = lot.Mesh;
            Vector2[] gate = [.. Enumerable.Range(0, 13).Select(i => i * MathF.PI / 12).Select(turn => new Vector2(MathF.Cos(turn), MathF.Sin(turn)) * 2.1f)];
            mesh.Extrude([new(-3.2f, 0), new(-3.2f, Deck), new(3.2f, Deck), new(3.2f, 0), .. gate], -1.6f, 1.6f, Toy.Red, .1f);
            foreach (var side in new[] { -1, 1 })
                mesh.Extrude([new(side * 3.2f, 0), new(side * 3.2f, Deck), new(side * 5.5f, 0)], -1.6f, 1.6f, Toy.Yellow, .08f)
                    .Box(new(side * 2.9f, Deck, 1.45f), new(.7f, .9f, .5f), Toy.Mint, .08f)
                    .Box(new(side * 2.9f, Deck, -1.45f), new(.7f, .9f, .5f), Toy.Mint, .08f)
                    .Ball(new(side * 2.9f, Deck + 1.1f, 1.45f), new(.32f), Toy.Yellow, 2);
            mesh.Box(new(0, Deck - .02f, 0), new(6.2f, .18f, 3), Toy.Cream, .05f).Board(Title, -.7f, Deck - 1.1f, 1.72f, 0xFFF4DF, .1f, legs: false);
            using (mesh.At(0, Deck + .16f, 0, turn: 90))
                lot.Emblem(tank => ToyTanks.Scout.Build(tank, Toy.Orange.Color, Color.White));
        }
    }

    protected override void Improvise(MeshBuilder mesh)
    {
        Landmarks.Pond(0x8FD8F0, 0x58BCE8).AddTo(mesh, -1, .4f, 10, .85f);
        mesh.Box(new(-1, .1f, .4f), new(5.6f, .16f, 1.5f), Toy.Wood, .03f);
        Animals.Duck.AddTo(mesh, -1, .4f, 90, 1.8f, .26f);
        mesh.Person(12, Move.Think, 2.9f, 1.4f, 250);
    }
}
