using System.Numerics;
using static Engine.Finish;
using static System.MathF;

namespace Events;

/// <summary>What stands around the grill.</summary>
static class FairModel
{
    static readonly int[] Colors = [0xE8392F, 0x2E8BFF, 0xFFC62E, 0x21B08A];

    public static void Ground(MeshBuilder mesh)
    {
        mesh.Box(new(0, -1.5f, -40), new(160, 1.5f, 86), 0xD08A50, 0);
        for (var i = 0; i < 38; i++)
            mesh.Box(new(-8.4f + i * .453f, 0, .2f), new(.44f, .12f, 2.6f), i % 2 == 0 ? 0xC98A4B : 0xBB7A3E, .015f);
        foreach (var (x, z, wide, high, seed) in new[] { (-14f, -60f, 9f, 8f, 1), (14, -64, 11, 7, 4), (0, -70, 8, 5, 7), (-34, -66, 12, 9, 3), (34, -62, 10, 8, 6) })
            using (mesh.At(x, 0, z))
                Rocks.Mesa(mesh, Land.Nevada, wide, 5, high, seed);
    }

    public static void Poles(MeshBuilder mesh)
    {
        foreach (var x in new[] { -3.15f, 3.15f })
            mesh.Cylinder(new(x, 0, -.6f), .06f, 3.3f, 0xFFF0D8, .05f, 12).Ball(new(x, 3.34f, -.6f), new(.11f), Paint(0xFFB820));
        mesh.Lights(new(-3.15f, 3.2f, -.6f), new(3.15f, 3.2f, -.6f), .42f, 17, size: 1);
    }

    /// <param name="side">-1 at the left.</param>
    public static void MoreLights(MeshBuilder mesh, int side) =>
        mesh.Lights(new(side * 3.15f, 3.2f, -.6f), new(side * 5.6f, 3.9f, -3), .3f, 6, side + 1, size: 1).Lights(new(side * 5.6f, 3.9f, -3), new(side * 9.6f, 3.6f, -3), .4f, 9, side + 2, size: 1);

    public static void Tent(MeshBuilder mesh, int color)
    {
        const int sides = 10;
        for (var i = 0; i < sides; i++)
        {
            var cloth = i % 2 == 0 ? (Finish)Colors[color] : 0xFFF4E4;
            mesh.Quad(At(i, 1, 0), At(i + 1, 1, 0), At(i + 1, 1, 1.1f), At(i, 1, 1.1f), cloth).Triangle(At(i, 1.2f, 1.05f), At(i + 1, 1.2f, 1.05f), new(0, 2.1f, 0), cloth);
        }

        static Vector3 At(int corner, float radius, float y) => new(Sin(corner * Tau / sides) * radius, y, Cos(corner * Tau / sides) * radius);
    }

    public static void Wheel(MeshBuilder mesh)
    {
        for (var i = 0; i < 16; i++)
        {
            var (sin, cos) = SinCos(i * Tau / 16);
            mesh.Tube([default, new(sin * 2.4f, cos * 2.4f, 0)], .035f, 0xFFE0C8, sides: 5).Ball(new(sin * 2.4f, cos * 2.4f, .05f), new(.11f), Neon(i % 2 == 0 ? 0xFFE08A : 0xFF7AA8), 1);
        }
        mesh.Tube([.. Enumerable.Range(0, 41).Select(i => new Vector3(Sin(i * Tau / 40) * 2.4f, Cos(i * Tau / 40) * 2.4f, 0))], .06f, Satin(0xE8392F));
    }

    public static void Cabin(MeshBuilder mesh, int number) => mesh.Box(new(0, -.55f, .1f), new(.52f, .4f, .4f), Satin(Colors[number % 4]), .1f);

    public static void WheelStand(MeshBuilder mesh)
    {
        foreach (var side in new[] { -1, 1 })
            mesh.Tube([default, new(side * 1.5f, -2.9f, .3f)], .1f, 0xFFE0C8);
    }
}
