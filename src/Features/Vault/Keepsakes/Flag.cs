using System.Numerics;
using static System.MathF;
using static Engine.Finish;

namespace Features;

partial class Keepsakes
{
    public static readonly Trinket Flag = new("finish-flag", mesh =>
    {
        mesh.Cylinder(new(-1, -1.5f, 0), .07f, 3, Satin(0xFFF0D2), sides: 12).Ball(new(-1, 1.54f, 0), new(.15f), Gold);
        const int columns = 7, rows = 5, fine = 3;
        Vector3 At(float x, float y) => new(-.95f + x * 2.05f, 1.32f - y * 1.45f - .12f * Sin(x * 5.2f) * x, .22f * Sin(x * 6.2f) * (x * .7f + .3f));
        for (var x = 0; x < columns * fine; x++)
            for (var y = 0; y < rows; y++)
            {
                float a = x / (float)(columns * fine), b = (x + 1f) / (columns * fine), c = y / (float)rows, d = (y + 1f) / rows;
                mesh.Quad(At(a, d), At(b, d), At(b, c), At(a, c), Satin((x / fine + y) % 2 == 0 ? 0x23283C : 0xFFFFFF));
            }
    }, 0, 6, -10);
}
