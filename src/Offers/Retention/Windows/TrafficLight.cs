using System.Numerics;
using SkiaSharp;
using static Engine.Finish;

namespace Offers;

/// <summary>A light on its mast, with three lamps. All of them are green.</summary>
static class TrafficLight
{
    const float Step = 2.78f, Middle = 4.62f, Mast = 3 * Step + .75f, Lane = 5.4f;

    /// <summary>The middle of a lamp's glass. In a window that lies, each lane has a lamp of its own.</summary>
    public static Vector3 LampAt(int lamp, bool lies) => lies ? new((lamp - 1) * Lane - .78f, 2.5f * Step, .6f) : new(0, (2.5f - lamp) * Step, .6f);

    /// <param name="scale">Canvas units for a metre.</param>
    public static ModelView Hang(Kit kit, float width, float height, float scale) =>
        kit.Stage(new("light"), width, height, new(0, Middle, .5f), width / scale, -9, 0, 9, Morning);

    /// <summary>Three greens.</summary>
    public static DayLamps Green { get; } =
        new(lies => Box("traffic light", Paint(0xF0A01C), Satin(0xE08A10), Satin(0x0F5A3A), hasHoods: true, lies), MakeGlass(true), MakeGlass(false), 0x6CFF6A);

    public static Mesh Box(string name, Finish box, Finish rim, Finish well, bool hasHoods, bool lies) => Stages.Model(lies ? $"{name} over three lanes" : name, mesh =>
    {
        Finish dark = Satin(0x232A44);
        mesh.Axle(new(0, Mast, 0), .26f, 60, Paint(0x8A96B4), 18, .05f);
        var lamps = Enumerable.Range(0, 3).Select(lamp => LampAt(lamp, lies)).ToArray();
        foreach (var hanging in lies ? lamps : lamps[..1])
        {
            mesh.Cylinder(new(hanging.X, 3 * Step, 0), .26f, .7f, dark, sides: 16).Axle(new(hanging.X, Mast, 0), .38f, .8f, box, 18, .08f);
            var height = lies ? Step : 3 * Step;
            using (mesh.At(hanging.X, 3 * Step - height / 2, -.5f))
                mesh.Extrude(Board(3.7f, height + .5f, .7f), -.1f, .06f, Satin(0xFFF3DC), .04f).Extrude(Board(3.5f, height + .3f, .62f), .04f, .1f, dark, .02f);
        }
        foreach (var lamp in lamps)
        {
            using (mesh.At(lamp.X, lamp.Y, 0))
                mesh.Extrude(Board(2.95f, Step - .06f, .5f), -.4f, .5f, box, .12f);
            using (mesh.At(lamp.X, lamp.Y, .5f))
            {
                mesh.Extrude(WareParts.Disc(1.27f, 40), -.05f, .08f, rim, .04f).Extrude(WareParts.Disc(1.14f, 40), -.05f, .12f, well, .03f);
                if (hasHoods)
                    using (mesh.Soft(60))
                        Hood(mesh, box);
            }
        }
    });

    static void Hood(MeshBuilder mesh, Finish yellow)
    {
        const int steps = 28;
        for (var i = 0; i < steps; i++)
            mesh.Quad(At(i, 1.3f, 0), At(i, 1.34f, 1.25f), At(i + 1, 1.34f, 1.25f), At(i + 1, 1.3f, 0), yellow)
                .Quad(At(i + 1, 1.2f, 0), At(i + 1, 1.24f, 1.25f), At(i, 1.24f, 1.25f), At(i, 1.2f, 0), 0x8A5208)
                .Quad(At(i, 1.34f, 1.25f), At(i, 1.24f, 1.25f), At(i + 1, 1.24f, 1.25f), At(i + 1, 1.34f, 1.25f), Satin(0xFFE27A));

        static Vector3 At(int step, float radius, float z)
        {
            var turn = (step / (float)steps - .5f) * 4;
            return new(MathF.Sin(turn) * radius, MathF.Cos(turn) * radius, z * (.35f + .65f * MathF.Cos(turn * .42f)));
        }
    }

    /// <summary>A board with round corners, around its middle.</summary>
    static Vector2[] Board(float width, float height, float radius)
    {
        const int steps = 6;
        var board = new List<Vector2>();
        for (var corner = 0; corner < 4; corner++)
            for (var i = 0; i <= steps; i++)
            {
                var (sin, cos) = MathF.SinCos((corner + i / (float)steps) * MathF.PI / 2);
                var (x, y) = (corner is 0 or 3 ? 1 : -1, corner < 2 ? 1 : -1);
                board.Add(new(x * (width / 2 - radius) + cos * radius, y * (height / 2 - radius) + sin * radius));
            }
        return [.. board];
    }

    /// <summary>The glass of a lamp, with its facets.</summary>
    static Sprite MakeGlass(bool isLit) => new($"lamp {isLit}", new(396, 396, canvas =>
    {
        using var glass = Shape.Circle(198, 198, 194);
        canvas.Fill(glass, isLit ? 0x3CE070u : 0x1C8A54u, isLit ? 0x14A048u : 0x0C5A3Au);
        canvas.Save();
        canvas.ClipPath(glass, SKClipOperation.Intersect, true);
        for (var i = 0; i < 14; i++)
            for (var k = 0; k < 14; k++)
                canvas.Fill(Shape.Circle(i * 30 + 3 + k % 2 * 15, k * 30 + 3, 11), 0xFFFFFF, isLit ? .2f : .07f);
        canvas.Lamp(198, 198, 230, isLit ? 0xB4FF5Au : 0x5CE08Au, isLit ? .9f : .3f);
        canvas.Fill(Shape.Path("M40 150 A165 165 0 0 1 230 34 A190 190 0 0 0 62 190 Z", 10), 0xFFFFFF, isLit ? .55f : .2f);
        canvas.Restore();
    }) { Detail = 2 });

    static Lighting Morning => Lighting.Display with
    {
        ToSun = new(-.5f, .6f, 1), Sun = new Vector3(1, .9f, .74f) * 2.8f, Sky = new Vector3(.6f, .86f, 1) * .9f, Bounce = new Vector3(1, .8f, .6f) * .55f,
        Surfaces = new(.92f), Rim = .7f,
    };
}
