using System.Numerics;
using static Engine.Finish;
using static System.MathF;

namespace Events;

/// <summary>A barrel cut in half, and enough coals for a locomotive.</summary>
static class GrillModel
{
    const float Length = 2.5f, Radius = .52f, Height = .92f;

    static readonly Finish Iron = Satin(0x3A3F55), Dark = 0x23273A, Red = Satin(0xE8392F);

    static readonly Sign Duty = SignPainter.Paint(1.5f, .34f, canvas =>
    {
        canvas.Fill(Shape.Box(0, 0, 150, 34), 0xFFF0C8, 0xFFD98A);
        canvas.Text("MANAGER ON DUTY", 75, 24, 16, 0x8A1E1E);
    }, fillsScreen: true);

    public static void Build(MeshBuilder mesh)
    {
        Barrel(mesh);
        Fire(mesh);
        mesh.Box(new(0, Height + .02f, Radius + .02f), new(Length + .14f, .09f, .08f), Red, .03f);
        for (var i = 0; i < 9; i++)
            Sausage(mesh, new(-.96f + i % 5 * .48f + i / 5 * .22f, Height + .2f, i < 5 ? .22f : -.16f), .44f, 12);
        foreach (var x in new[] { -.95f, .95f })
        {
            foreach (var side in new[] { -1, 1 })
                mesh.Tube([new(x, Height - .4f, side * .25f), new(x * 1.1f, 0, side * .42f)], .05f, Dark, sides: 8);
            using (mesh.At(x * 1.1f, .2f, .46f, turn: 90))
                mesh.Axle(default, .22f, .1f, Red, 22, .03f).Axle(default, .09f, .14f, Paint(0xFFB820), 14);
        }
        Chimney(mesh);
        mesh.Box(new(0, Height - .42f, Radius * .98f), new(1.6f, .42f, .05f), 0x8A4E26, .02f)
            .Picture(Side.Upright(new(0, Height - .38f, Radius * .98f + .035f), 1.5f, .34f), Duty.UpperLeft, Duty.LowerRight, Finish.Sign(0xF4E8E8));
    }

    public static void Sausage(MeshBuilder mesh, Vector3 at, float length, float turn)
    {
        var skin = Satin(0xC8482A);
        using (mesh.At(at.X, at.Y, at.Z, turn))
        {
            Vector3[] path = [.. Enumerable.Range(0, 9).Select(i => new Vector3((i / 8f - .5f) * length, .03f * Sin(i / 8f * PI), -.05f * Sin(i / 8f * PI)))];
            mesh.Tube(path, length * .13f, skin, sides: 12).Ball(path[0], new(length * .13f), skin).Ball(path[^1], new(length * .13f), skin);
            for (var i = 2; i < 8; i += 2)
                using (mesh.At(path[i].X, path[i].Y + length * .118f, path[i].Z + .01f, 24))
                    mesh.Box(default, new(length * .045f, .012f, length * .2f), 0x5A1E12, 0);
        }
    }

    static void Barrel(MeshBuilder mesh)
    {
        const int steps = 14;
        using (mesh.Soft(60))
            for (var i = 0; i < steps; i++)
            {
                float a = -PI * i / steps, b = -PI * (i + 1) / steps, c = PI * .42f - a, d = PI * .42f - b;
                mesh.Quad(Bowl(-1, b), Bowl(1, b), Bowl(1, a), Bowl(-1, a), Iron);
                mesh.Quad(Lid(1, d), Lid(-1, d), Lid(-1, c), Lid(1, c), Dark).Quad(Lid(-1, d), Lid(1, d), Lid(1, c), Lid(-1, c), Iron);
            }
        foreach (var side in new[] { -1, 1 })
            using (mesh.At(side * Length / 2, Height, 0, turn: 90))
                mesh.Extrude([.. Enumerable.Range(0, steps + 1).Select(i => new Vector2(Cos(PI * i / steps), -Sin(PI * i / steps)) * Radius)], -.03f, .03f, Iron, .02f);

        static Vector3 Bowl(int side, float turn) => new(side * Length / 2, Height + Sin(turn) * Radius, Cos(turn) * Radius);
        // A point of the open lid, behind the barrel.
        static Vector3 Lid(int side, float turn) => new(side * Length / 2, Height + .5f + Sin(turn) * Radius * .92f, -1.5f + Cos(turn) * Radius * .92f);
    }

    static void Fire(MeshBuilder mesh)
    {
        mesh.Box(new(0, Height - .08f, 0), new(Length - .1f, .06f, Radius * 1.7f), Neon(0xFF6A1E), .02f);
        for (var i = 0; i < 30; i++)
            mesh.Rock(new(-1.1f + i % 10 * .245f, Height - .02f, -.3f + i / 10 * .3f), new(.1f, .06f, .1f), i % 3 == 0 ? Neon(0xFFB43A) : 0x4A2420, i, .3f);
        for (var x = .07f - Length / 2; x < Length / 2; x += .112f)
            mesh.Tube([new(x, Height + .08f, .02f - Radius), new(x, Height + .08f, Radius - .02f)], .012f, Satin(0xC3CAD8), sides: 5);
    }

    static void Chimney(MeshBuilder mesh)
    {
        const float x = -Length / 2 - .34f;
        mesh.Tube([new(-Length / 2 - .05f, Height - .05f, -.1f), new(x + .02f, Height + .1f, -.1f), new(x, Height + 1.15f, -.1f)], .12f, Dark, sides: 14)
            .Cylinder(new(x, Height + 1.12f, -.1f), .19f, .1f, Red, .15f, 16);
        for (var i = 0; i < 6; i++)
            mesh.Ball(new(x - Sin(i * .9f) * .12f, Height + 1.42f + i * .2f, -.1f), new(.12f + i * .035f), Lamp(0xE8C8D8));
    }
}
