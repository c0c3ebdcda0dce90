using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>Mrs. Vung pays her miners in sandwiches, and everybody counts in them.</summary>
static class Payday
{
    static readonly Finish Teal = 0x2FA89A, Crust = Satin(0xD9A05A), Bread = Satin(0xF6D8A0);

    public static readonly Prop Sandwich = new("sandwich", mesh =>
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
    }) { IsLively = true };

    /// <summary>The small sandwich that a miner gets.</summary>
    static readonly Prop Ration = new("ration", mesh =>
    {
        using (mesh.At(0, -.1f, 0, scale: .17f))
            Sandwich.AddTo(mesh, 0, 0);
    }) { IsLively = true };

    static readonly (float X, float Z)[] Tables = [(-3.3f, 2.6f), (3.3f, 2.6f), (0, 3.9f)];

    public static readonly Prop Counter = new("payday", mesh =>
    {
        PavedLot.Pave(mesh, 10, 10.4f, 0x5CC83C);
        using (mesh.At(0, .16f, -2.4f))
        {
            mesh.House(7.8f, 3.6f, 2.9f, 0xFFF0D0, Teal, 0xC8B89A);
            using (mesh.At(z: 1.8f))
                mesh.Hatch(0, 4, Teal, 0xFFFFFF).Awning(-3, 3, 2.85f, 1.1f, .4f, 0x2FC9A8, 0xFFF6E4, .75f)
                    .Board(SignPainter.Word("PAYDAY", 3.8f, 1, SignColors.Green), 0, 2.7f, 1.3f, 0xFFF4DF, .16f, legs: false);
        }
        foreach (var (x, z) in Tables)
            mesh.Cylinder(new(x, .16f, z), .1f, 1, 0xC8B89A, sides: 6).Cylinder(new(x, 1.12f, z), .55f, .1f, Teal, sides: 14, cap: 0xFFF6E4);
    })
    {
        Life = () =>
        [
            Sandwich.Moving().At(0, 3.5f, -2.2f).Turned(0, 10).Scaled(1.3f).Swaying(Vector3.UnitZ, 4, 3.4f),
            Habit.Of(Miners.MrsVung, "Serve").At(0, .16f, .6f).Turned(180),
            new Node("lunch")
            {
                new FoodIdleActivity(StationType.GemExtractionGas, Ration, [.. Enumerable.Range(0, 4).Select(Miners.Hungry)],
                    [Standing(-.9f, 1.8f, 0, 0), Standing(.9f, 1.8f, 0, 0)],
                    [.. from table in Tables from side in new[] { -1, 1 } select Standing(table.X + side * .85f, table.Z + .25f, table.X, table.Z)]),
            },
        ],
    };

    static Pose Standing(float x, float z, float lookX, float lookZ) => Pose.Facing(new(x, .16f, z), new(lookX, .16f, lookZ));
}
