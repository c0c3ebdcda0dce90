using static Engine.Finish;

namespace Art;

/// <summary>Neon, a red carpet and dice the size of cars.</summary>
sealed class CasinoModel() : BuildingModel("casino")
{
    static readonly Sign Title = SignPainter.Word("CASINO", 5, 1.5f, new(Color.Hex(0xFF4FA0), Color.Hex(0xA81E7A), Color.Hex(0xFFF27A), Color.Hex(0x4A0E3E)));
    static readonly Finish Violet = 0x5B3AA8, Gold = Satin(0xFFC93A), Red = 0xE0343A, White = 0xFFFFFF;

    /// <summary>The pips of a die's sides, in thirds from its middle.</summary>
    static readonly (int X, int Y)[][] Pips =
    [
        [(0, 0)], [(-1, -1), (1, 1)], [(-1, -1), (0, 0), (1, 1)], [(-1, -1), (1, -1), (-1, 1), (1, 1)],
        [(-1, -1), (1, -1), (0, 0), (-1, 1), (1, 1)], [(-1, -1), (1, -1), (-1, 0), (1, 0), (-1, 1), (1, 1)],
    ];

    public override Color Accent => Color.Hex(0xD0338A);
    protected override Finish Pad => 0xA89FB8;
    protected override Sign Promise => Title;

    protected override void Furnish(Lot lot)
    {
        using (lot.At(0, -4.7f, scale: 1.04f))
            House(lot);
    }

    /// <summary>A card table. The house always wins, even before there is one.</summary>
    protected override void Improvise(MeshBuilder mesh)
    {
        mesh.Cylinder(new(0, 0, 1.2f), .4f, .8f, 0x5A3A2A, sides: 6)
            .Lathe(new(0, .8f, 1.2f), [(1.9f, 0), (1.9f, .2f), (1.65f, .2f)], [0x7A4A2A], 16, cap: Sign(0x148858));
        foreach (var (i, chips) in new[] { Red, White, Gold }.Index())
            mesh.Cylinder(new(i * .6f - .6f, 1, .6f), .24f, .3f + i * .25f, chips, sides: 8, bevel: 0)
                .Flat(Side.Lying(new(i * .6f - .6f, 1.02f, 1.9f), .42f, .6f), White);
        mesh.Person(4, Move.CoolPose, 0, -1.3f).Person(6, Move.Stress, -2.6f, 1.4f, 130).Person(7, Move.Cheer, 2.6f, 1.4f, 220);
    }

    static void House(Lot lot)
    {
        var mesh = lot.Mesh;
        const float height = 3.8f;
        mesh.House(9.8f, 4.4f, height, Violet, 0xFFC93A, 0x8A7AB8, 0x33206A);
        using (mesh.At(z: 2.2f))
        {
            mesh.Door(-.55f, 0xD0338A, 1, 2.2f).Door(.55f, 0xD0338A, 1, 2.2f);
            mesh.Flat(Side.Lying(new(0, .04f, 1), 1.8f, 1.5f), Red);
            foreach (var side in new[] { -1, 1 })
            {
                for (var i = 0; i < 3; i++)
                    Arch(mesh, side * (1.9f + i * 1.15f), i % 2 == 0 ? Neon(0x46E8FF) : Neon(0xFF5EC8));
                mesh.Cylinder(new(side * 1.15f, 0, .4f), .1f, .9f, Gold, sides: 8).Ball(new(side * 1.15f, .98f, .4f), new(.14f, .14f, .14f), Gold, 1);
            }
            mesh.Slab(-1.7f, 1.7f, -.1f, .9f, 2.7f, .3f, .3f, Gold);
        }
        mesh.Board(Title, -1.6f, height + .7f, 1.7f, 0x7A1658, .35f).Bulbs(new(-1.6f, height + .6f, 1.76f), 5.2f, 1.7f, 9, 3);
        using (mesh.At(2.6f, height + .02f, .6f, turn: 24))
            lot.Emblem(die => Die(die, 1.6f, 5, 3, 1));
        using (mesh.At(3.7f, height + .02f, -.9f, turn: -20))
            Die(mesh, 1.3f, 2, 0, 4);
    }

    /// <summary>A window with a round top, drawn in light.</summary>
    static void Arch(MeshBuilder mesh, float x, Finish neon)
    {
        mesh.Panel(Side.Upright(new(x, .85f, 0), .84f, 1.9f), neon, .42f, .02f);
        mesh.Panel(Side.Upright(new(x, .95f, 0), .66f, 1.7f), 0x2A1A58, .33f, .03f);
        mesh.Panel(Side.Upright(new(x, 1.05f, 0), .46f, 1.45f), Glass(0x7A5BE0), .23f, .04f);
    }

    static void Die(MeshBuilder mesh, float size, int top, int front, int right)
    {
        mesh.Box(default, new(size, size, size), Satin(White), size * .12f);
        foreach (var (x, y) in Pips[top])
            Pip(mesh, Side.Lying(new(x * size * .26f, size, y * size * .26f), size * .2f, size * .2f));
        foreach (var (x, y) in Pips[front])
            Pip(mesh, Side.Upright(new(x * size * .26f, size * (.4f + y * .26f), size / 2), size * .2f, size * .2f));
        foreach (var side in new[] { -1, 1 })
            using (mesh.At(turn: side * -90))
                foreach (var (x, y) in Pips[right])
                    Pip(mesh, Side.Upright(new(x * size * .26f, size * (.4f + y * .26f), size / 2), size * .2f, size * .2f));
    }

    static void Pip(MeshBuilder mesh, Side side) => mesh.Panel(side, Red, side.Width / 2);
}
