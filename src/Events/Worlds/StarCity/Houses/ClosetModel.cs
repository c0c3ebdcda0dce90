using static Engine.Finish;

namespace Events;

/// <summary>Toilets with a door for each number of legs.</summary>
sealed class ClosetModel() : DishModel("closet", SignPainter.Word("W.C.", 3.4f, 1.35f, SignColors.Teal))
{
    /// <summary>How far to the east of the house's middle each door is, and how wide and high.</summary>
    public static readonly IReadOnlyList<(float X, float Width, float Height, int Paint)> Doors =
        [(-3.05f, 1.1f, 2.7f, 0xFF5E62), (-1.05f, 1.9f, 2, 0x4AB8F0), (.85f, .9f, 1.3f, 0xFFC83A), (2.8f, .6f, 2.5f, 0xFF7A36)];

    static readonly Finish Mint = Satin(0x35D0B0), Water = Neon(0x6FD8FF);

    public override Color Accent => Color.Hex(0x35D0B0);

    protected override void Furnish(Lot lot)
    {
        using (lot.At(0, -4.7f))
        {
            var mesh = lot.Mesh;
            mesh.Box(default, new(8, 3.2f, 2.8f), White, .5f).Box(new(0, 3, 0), new(8.3f, .5f, 3.1f), Mint, .2f);
            foreach (var (x, width, height, paint) in Doors)
                mesh.Panel(Side.Upright(new(x, .05f, 1.42f), width, height), Satin(paint), width * .45f, .03f)
                    .Panel(Side.Upright(new(x, height * .6f, 1.46f), width * .4f, width * .4f), Lamp(0xFFF3C0), width * .2f, .03f);
            mesh.Board(Promise, -1.9f, 3.9f, 1, Cream, .3f);
            using (mesh.At(1.9f, 3.5f, .1f, turn: 12, scale: 1.35f))
                lot.Emblem(Bowl);
        }
    }

    /// <summary>There are no toilets yet. Behind the rock, please.</summary>
    protected override void Improvise(MeshBuilder mesh)
    {
        mesh.Rock(new(-1.6f, .8f, -.6f), new(1.5f, 1.7f, 1.2f), 0xA498B8, 5, .2f, 2);
        mesh.Person(Aliens.Of(2), Move.Stress, .4f, .8f, 215).Person(Aliens.Of(5), Move.Wait, 1.7f, 1.3f, 205);
    }

    /// <summary>The emblem: a toilet bowl. Without gravity, aim is everything.</summary>
    static void Bowl(MeshBuilder mesh)
    {
        mesh.Lathe(default, [(.42f, 0), (.5f, .1f), (.34f, .5f), (.74f, 1), (.86f, 1.25f), (.66f, 1.3f)], [White], 22, Caps.Top, 1.15f, Water)
            .Box(new(0, 1, -1.05f), new(1.5f, 1.3f, .55f), White, .14f);
        using (mesh.At(0, 1.3f, -.74f, pitch: 72))
            mesh.Lathe(default, [(.82f, 0), (.82f, .1f)], [Mint], 22, Caps.Both, 1.1f);
        mesh.Ball(new(.9f, 2.3f, .4f), new(.2f), Water, 1).Ball(new(-.6f, 2.7f, .5f), new(.15f), Water, 1).Ball(new(.2f, 3.1f, .2f), new(.24f), Water, 1);
    }
}
