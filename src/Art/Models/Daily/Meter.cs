using System.Numerics;
using static Engine.Finish;

namespace Art;

/// <summary>A parking meter in the desert, on a day that may be there twice: with everything that stands around it, down to the shadows.</summary>
public static class Meter
{
    const float Ground = -3.7f;

    /// <summary>The direction of the second sun.</summary>
    static readonly Vector3 ToOtherSun = new(.5f, .95f, .9f);

    static readonly Sign TimeIsMoney = SignPainter.Paint(1.42f, .6f, canvas =>
    {
        canvas.Fill(Shape.Box(0, 0, 142, 60), 0xFFE45C, 0xFFB52E);
        canvas.Text("TIME IS MONEY", 71, 26, 17, 0x1B2545);
        canvas.Text("(NO CHANGE GIVEN)", 71, 47, 12, 0xA8381E);
    }, fillsScreen: true);

    public static readonly Prop Itself = new("meter", mesh =>
    {
        Finish green = Satin(0x2FA84C), dark = Satin(0x1B7A3A), chrome = Polished(0xE6EDF8);
        mesh.Box(new(0, Ground - .3f, 0), new(160, .3f, 60), Land.Nevada.Ground, 0)
            .Cylinder(new(0, Ground, 0), .3f, 2.9f, Satin(0x8A93A6), sides: 24)
            .Cylinder(new(0, -1.06f, 0), .52f, .26f, chrome, .44f, 28)
            .Extrude(Head(1.92f, -.86f, 1.3f), -.7f, .42f, green, .16f, dark)
            .Extrude(Head(1.72f, -.66f, 1.3f), .3f, .5f, chrome, .06f)
            .Extrude(Head(1.62f, -.56f, 1.3f), .42f, .53f, Satin(0xFFF6DE), .02f);
        using (mesh.At(0, -2.98f, .34f, roll: -3))
            mesh.Box(default, new(1.5f, .66f, .06f), Satin(0xFFFFFF), .03f).Picture(Side.Upright(new(0, .03f, .034f), 1.42f, .6f), TimeIsMoney.UpperLeft, TimeIsMoney.LowerRight, Sign(0xFFFFFF));
        // The slot for coins, and a lock whose key nobody has.
        mesh.Box(new(1.98f, .1f, -.1f), new(.2f, .8f, .62f), chrome, .06f).Ball(new(-2, .5f, -.1f), new(.2f), chrome, 3);
    }) { IsCloseUp = true };

    /// <summary>What stands on the left of the meter, and who watches the clock there. Somebody has to.</summary>
    public static readonly Prop Left = new("one side", mesh => AddSide(mesh, -1));

    /// <summary>The same once more on the right, and the shadows that the second sun makes of both sides.</summary>
    public static readonly Prop Right = new("the other side", mesh =>
    {
        AddSide(mesh, 1);
        var all = new MeshBuilder();
        AddSide(all, -1);
        AddSide(all, 1);
        var solid = all.Build("all of it");
        for (var i = 0; i + 2 < solid.Indices.Length; i += 3)
        {
            Vector3 a = Down(i), b = Down(i + 1), c = Down(i + 2);
            if (Vector3.Cross(b - a, c - a).Y > 0)
                mesh.Triangle(a, b, c, 0xB98A58);
        }

        Vector3 Down(int i)
        {
            var point = solid.Positions[solid.Indices[i]];
            return (point - ToOtherSun * ((point.Y - Ground) / ToOtherSun.Y)) with { Y = Ground + .012f };
        }
    });

    static Vector2[] Head(float half, float low, float middle) =>
    [
        new(-half * .74f, low), new(half * .74f, low), new(half * .9f, low + .16f), new(half, middle * .5f),
        .. Enumerable.Range(0, 33).Select(i => new Vector2(MathF.Cos(i * MathF.PI / 32) * half, middle + MathF.Sin(i * MathF.PI / 32) * half)),
        new(-half, middle * .5f), new(-half * .9f, low + .16f),
    ];

    static void AddSide(MeshBuilder mesh, int side)
    {
        Land.Nevada.Trees[0].AddTo(mesh, side * 2.75f, -1.6f, 20, 1.05f, Ground);
        Land.Nevada.Stones[0].AddTo(mesh, side * 1.75f, -1.5f, 40, .7f, Ground);
        using (mesh.At(side * 1.74f, Ground, 1, 180 + side * 66, 1.55f))
            mesh.Copy(Sitting());
    }

    /// <summary>A coyote that looks up at the dial.</summary>
    static Node Sitting()
    {
        const float up = 30;
        var body = Coyote.Make().Find("body")!;
        body.Transform.LocalPosition = new(0, .4f, 0);
        body.Transform.LocalRotation = Rotations.Euler(-up, 0, 0);
        foreach (var leg in body.Children.Where(part => part.Name != "tail"))
            leg.Transform.LocalRotation = Rotations.Euler(leg.Name.StartsWith("front", StringComparison.Ordinal) ? up : -56, 0, 0);
        body.Find("tail")!.Transform.LocalRotation = Rotations.Euler(up + 6, 22, 0);
        var sitting = new Node("watching");
        sitting.Add(body);
        return sitting;
    }
}
