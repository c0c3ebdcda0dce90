using System.Numerics;
using static Engine.Finish;

namespace Art;

/// <summary>Money that lies about, as large as one sees it across a counter.</summary>
public static class Cash
{
    static readonly Sign Bill = SignPainter.Paint(1.2f, .6f, canvas =>
    {
        canvas.Fill(Shape.Box(0, 0, 120, 60), 0x8FE07A, 0x4FB85A);
        canvas.Line(Shape.Box(5, 5, 110, 50, 4), 3, 0x2E8A42);
        canvas.Fill(Shape.Oval(60, 30, 20, 20), 0xE4FFD8);
        canvas.Text("$", 60, 43, 36, 0x2E8A42);
        canvas.Fill(Shape.Circle(20, 30, 6), 0x2E8A42);
        canvas.Fill(Shape.Circle(100, 30, 6), 0x2E8A42);
    }, fillsScreen: true);

    /// <summary>Notes in a paper band, long side across.</summary>
    public static void Bundle(this MeshBuilder mesh, float x, float y, float z, float turn = 0)
    {
        const float high = .16f;
        using (mesh.At(x, y, z, turn, 1.05f))
            mesh.Box(default, new(.9f, high, .45f), Satin(0x5FBF66), .02f)
                .Picture(Side.Lying(new(0, high + .004f, 0), .88f, .43f), Bill.UpperLeft, Bill.LowerRight, Satin(0xFFFFFF))
                .Box(new(0, -.004f, 0), new(.2f, high + .014f, .462f), Satin(0xFFE9A8), .01f);
    }

    public static void Note(this MeshBuilder mesh, Vector3 at, float turn, float pitch, float roll, float scale)
    {
        using (mesh.At(at.X, at.Y, at.Z, turn, scale, pitch, roll))
            mesh.Box(new(0, -.012f, 0), new(.9f, .02f, .45f), Satin(0x6CCB6E), 0)
                .Picture(Side.Lying(new(0, .012f, 0), .9f, .45f), Bill.UpperLeft, Bill.LowerRight, Satin(0xFFFFFF));
    }

    /// <summary>A crooked pile.</summary>
    public static void Coins(this MeshBuilder mesh, float x, float z, int count)
    {
        for (var i = 0; i < count; i++)
            mesh.Cylinder(new(x + MathF.Sin(i * 2.4f) * .015f, i * .05f, z + MathF.Cos(i * 1.7f) * .015f), .2f, .045f, Paint(0xFFC22E), sides: 20, bevel: .012f);
    }
}
