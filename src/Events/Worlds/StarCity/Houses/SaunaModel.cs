using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>A barrel with a small sun for a stove. It has two settings: day and night.</summary>
sealed class SaunaModel() : DishModel("sauna", SignPainter.Word("SAUNA", 4, 1.25f, SignColors.Orange))
{
    const int Staves = 18;

    static readonly Finish Steel = Satin(0x8E9BB4), Orange = Satin(0xFF7A36);

    public override Color Accent => Color.Hex(0xFF7A36);

    protected override void Furnish(Lot lot)
    {
        using (lot.At(0, -4.7f, scale: .86f))
        {
            using (lot.Mesh.At(y: 1.95f))
                Barrel(lot.Mesh);
            lot.Mesh.Board(Promise, -.2f, 2.6f, 2.3f, Cream, .2f, legs: false).Lathe(new(0, 3.9f, -.2f), [(.9f, 0), (1.2f, .4f)], [Steel], 18);
            using (lot.Mesh.At(0, 5.3f, -.2f))
                lot.Emblem(Sun);
        }
        using (lot.At(4.2f, -2.9f))
            lot.Mesh.Cylinder(default, .6f, .9f, 0xD9985A, .7f, 14, cap: Glass(0x6FD8FF));
    }

    /// <summary>A tub, and a sun that isn't warm yet.</summary>
    protected override void Improvise(MeshBuilder mesh)
    {
        mesh.Cylinder(new(-.7f, 0, 0), 1.3f, 1, 0xD9985A, 1.45f, 18, cap: Glass(0x6FD8FF)).Person(Aliens.Of(0), Move.Sit, -.7f, 0, 190, .1f);
        using (mesh.At(1.9f, .9f, -.6f, scale: .45f))
            Sun(mesh);
    }

    static void Barrel(MeshBuilder mesh)
    {
        for (var i = 0; i < Staves; i++)
            mesh.Quad(At(i, -1.9f, 1.9f), At(i, 1.9f, 1.95f), At(i + 1, 1.9f, 1.95f), At(i + 1, -1.9f, 1.9f), i % 2 == 0 ? 0xD9985A : 0xB87440)
                .Quad(At(i + 1, -1.9f, 1.9f), At(i + 1, 1.9f, 1.95f), At(i, 1.9f, 1.95f), At(i, -1.9f, 1.9f), i % 2 == 0 ? 0xD9985A : 0xB87440);
        mesh.Extrude([.. Enumerable.Range(0, 24).Select(i => new Vector2(MathF.Cos(i * MathF.Tau / 24) * 2.4f, MathF.Sin(i * MathF.Tau / 24) * 1.92f))],
            1.7f, 1.95f, 0xC98A4B, .08f, Orange);
        mesh.Panel(Side.Upright(new(0, -1.75f, 1.96f), 1.4f, 2.7f), Satin(0x8A4E2A), .5f).Panel(Side.Upright(new(0, -.3f, 2), .7f, .7f), Lamp(0xFFC24A), .35f);
        foreach (var end in new[] { -1.3f, 1.1f })
            mesh.Tube([.. Enumerable.Range(0, Staves + 1).Select(i => At(i, end, 2))], .1f, Steel, sides: 6);

        static Vector3 At(int stave, float z, float radius)
        {
            var (sin, cos) = MathF.SinCos(stave * MathF.Tau / Staves);
            return new(cos * radius * 1.25f, sin * radius, z);
        }
    }

    static void Sun(MeshBuilder mesh)
    {
        mesh.Ball(default, new(1.25f), Neon(0xFFB42E), 3);
        for (var i = 0; i < 10; i++)
            using (mesh.At(roll: i * 36))
                mesh.Extrude([new(-.35f, 1.35f), new(.35f, 1.35f), new(0, 2.1f)], -.12f, .12f, Neon(0xFFE24A), .02f);
    }
}
