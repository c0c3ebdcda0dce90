using System.Numerics;
using static System.MathF;
using static Engine.Finish;

namespace Stories;

/// <summary>The great pump has had 400 gallons of syrup. What goes down comes up.</summary>
static class GreatMeal
{
    static readonly Finish Syrup = Paint(0xF08C0A), Black = Paint(0x1C1626);

    static readonly SignColors Brown = new(Color.Hex(0xFFD24A), Color.Hex(0xFFB41E), Color.Hex(0x7A3E08), Color.Hex(0xFFD24A));

    static readonly Sign Invitation = SignPainter.Paint(3.14f, 1.1f, canvas =>
    {
        SignPainter.Ground(canvas, 110, Brown);
        SignPainter.Text(canvas, "ALL FRIENDS WELCOME", 157, 36, 290, 28, Brown);
        SignPainter.Text(canvas, "HATS ESPECIALLY", 157, 76, 280, 36, Brown with { Letters = Color.Hex(0xD0203A) });
    });

    static readonly Mesh SyrupDrop = Make(Syrup), OilDrop = Make(Black);

    /// <summary>The face of the pump while it swallows: round cheeks, and eyes that meet.</summary>
    public static readonly Prop Swallowed = new("swallowed", mesh =>
    {
        foreach (var side in (int[])[-1, 1])
        {
            mesh.Ball(new(side * 1.55f, -2.55f, 1.95f), new(1.2f, 1.05f, .95f), Satin(0x44D0A4), 4).Ball(new(side * 1.85f, -2.5f, 2.78f), new(.42f, .3f, .12f), 0xFF9AA0, 3);
            using (mesh.At(side * 1.1f, .8f, 1.95f))
                mesh.Ball(default, new(1.08f, 1.2f, .55f), 0xFFFFFF, 3).Ball(new(-side * .42f, .16f, .46f), new(.3f, .34f, .16f), 0x1B2545, 2)
                    .Ball(new(-side * .42f - .1f, .3f, .6f), new(.09f), Lamp(0xFFFFFF), 1);
        }
        // The mouth doesn't quite close.
        mesh.Ball(new(0, -2.9f, 2.75f), new(.5f, .34f, .22f), 0x5A1830, 2);
        foreach (var (x, length, color) in new[] { (-.28f, .7f, Syrup), (.06f, 1.25f, Syrup), (.36f, .5f, Black) })
            mesh.Tube([new(x, -2.95f, 2.9f), new(x * 1.2f, -3.2f, 3.05f), new(x * 1.25f, -3.1f - length, 3.05f)], .13f, color, .17f, 10)
                .Ball(new(x * 1.25f, -3.15f - length, 3.05f), new(.2f, .26f, .2f), color, 2);
    });

    /// <summary>The fountain that comes out of the pump's ears.</summary>
    public static readonly Prop Spout = new("spout", mesh =>
    {
        foreach (var (side, far, high, color, z) in new[] { (-1, 5.6f, 2.6f, Black, 0f), (-1, 3.6f, 3.6f, Syrup, .5f), (1, 3.4f, 3.4f, Black, .4f), (1, 5.4f, 2.5f, Syrup, .7f) })
        {
            Vector3 At(float t) => new(side * (2.1f + far * t), high * 4 * t * (.9f - t), z);
            // The fountain is in one piece up to its top, and falls in drops.
            mesh.Tube([.. Enumerable.Range(0, 14).Select(i => At(i / 13f * .5f))], .14f, color, .36f, 14).Ball(At(.51f), new(.4f, .38f, .38f), color, 3);
            for (var i = 0; i < 7; i++)
            {
                var (t, size) = (.6f + i * .075f, .33f - i * .025f);
                if (i < 3)
                    mesh.Ball(At(t), new(size * 1.1f, size, size), color, 3).Ball(At(t) + new Vector3(-.1f, .1f, size * .8f), new(size * .22f), Lamp(0xFFFFFF), 1);
                else
                    Drop(mesh, At(t) + new Vector3(Sin(i * 2.4f) * .25f, 0, .2f), size * 1.35f, color);
            }
        }
    });

    public static readonly Prop Welcome = new("welcome sign", mesh =>
    {
        foreach (var side in (int[])[-1, 1])
            mesh.Cylinder(new(side * 1.2f, 0, -.08f), .09f, 2.2f, 0x8A5428, sides: 10);
        mesh.Box(new(0, .95f, 0), new(3.3f, 1.25f, .12f), Satin(0xFFF4DF), .05f);
        mesh.Picture(Side.Upright(new(0, 1.02f, .068f), 3.14f, 1.1f), Invitation.UpperLeft, Invitation.LowerRight, 0xFFFFFF);
    });

    static void Drop(MeshBuilder mesh, Vector3 at, float size, Finish color)
    {
        using (mesh.At(at.X, at.Y, at.Z, scale: size))
            mesh.Lathe(default, [(.02f, -.66f), (.42f, -.5f), (.6f, -.12f), (.52f, .26f), (.3f, .68f), (.1f, 1.1f), (0, 1.4f)], [color], 14, smoothing: 80)
                .Ball(new(-.2f, .02f, .48f), new(.12f, .2f, .08f), Lamp(0xFFFFFF), 1);
    }

    /// <summary>Drops of oil and of syrup, each in its own colour.</summary>
    public static ParticleSystem Rain(bool isSyrup) => new()
    {
        Mesh = isSyrup ? SyrupDrop : OilDrop, Rate = 80, Lifetime = (.9f, 1.1f), StartSpeed = (-11, -8), StartSize = (.16f, .34f), PlaysWhenEnabled = true,
        Shape = new(EmitterKind.Box) { Scale = new(15, 1, 16), Position = new(0, 9.5f, 0) }, Loop = true,
    };

    static Mesh Make(Finish color)
    {
        var mesh = new MeshBuilder();
        Drop(mesh, default, 1, color);
        return mesh.Build("drop");
    }
}
