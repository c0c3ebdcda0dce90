using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>Mrs. Vung counts in sandwiches, and so does everybody else by now.</summary>
static class Payday
{
    static readonly Finish Teal = 0x2FA89A, Crust = Satin(0xD9A05A), Bread = Satin(0xF6D8A0);

    static readonly Prop Sandwich = new("sandwich", mesh =>
    {
        Layer(0, .34f, 0, Bread, Crust);
        mesh.Loft([Leaf(.34f), Leaf(.44f)], [Satin(0x7BC943)], cap: Satin(0x8FDB50));
        Layer(.44f, .12f, .06f, Satin(0xFFC81E), Satin(0xFFC81E));
        Layer(.56f, .2f, 0, Satin(0xF08A8A), Satin(0xF08A8A));
        Layer(.76f, .1f, .05f, Satin(0xE6402C), Satin(0xE6402C));
        Layer(.86f, .42f, 0, Bread, Crust);
        mesh.Cylinder(new(0, 1.2f, 0), .05f, 1.1f, 0xFFFFFF, sides: 6);
        using (mesh.At(0, 2.2f, 0))
            mesh.Jewel(.42f, Jewels.Colors[1], 8);

        void Layer(float y, float height, float grow, Finish top, Finish side) =>
            mesh.Slab(-1.7f - grow, 1.7f + grow, -1.1f - grow, 1.1f + grow, y, height, .35f, top, .06f, side);

        static Vector3[] Leaf(float y) => Ring.Shape(y, 26, i => 1.95f + i % 2 * .16f, .68f);
    });

    public static readonly Prop Counter = new("payday", mesh =>
    {
        Forecourt.Pave(mesh, 10, 10.4f, 0x5CC83C);
        using (mesh.At(0, .16f, -2.4f))
        {
            mesh.House(7.8f, 3.6f, 2.9f, 0xFFF0D0, Teal, 0xC8B89A);
            using (mesh.At(z: 1.8f))
                mesh.Hatch(0, 4, Teal, 0xFFFFFF).Awning(-3, 3, 2.85f, 1.1f, .4f, 0x2FC9A8, 0xFFF6E4, .75f)
                    .Board(SignPainter.Word("PAYDAY", 3.8f, 1, SignColors.Green), 0, 2.7f, 1.3f, 0xFFF4DF, .16f, legs: false);
        }
        for (var i = 0; i < 4; i++)
            mesh.Person(Miners.Hungry(i), new[] { Move.Wait, Move.Stretch, Move.HandsOnHips, Move.HandsUp }[i], i * 1.8f - 2.7f, 3 + i % 2 * .4f, i * 14 - 20, .16f);
    })
    {
        Life = () =>
        [
            Sandwich.Moving().At(0, 3.5f, -2.2f).Turned(0, 10).Scaled(1.3f).Swaying(Vector3.UnitZ, 4, 3.4f),
            Habit.Of(Miners.MrsVung, "Serve").At(0, .16f, .6f).Turned(180),
        ],
    };
}
