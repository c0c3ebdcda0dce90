using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>The stand by the road, the people in it, and the blocks for the first three.</summary>
static class StandModel
{
    const int Rows = 5;
    const float Seat = .74f;

    /// <summary>The width of the stand's middle, which every window shows, and of all of it, for wide windows.</summary>
    const float MiddleWidth = 9.4f, Width = 30;

    static readonly int[] Shirts = [0xE8392F, 0x2E8BFF, 0xFFC62E, 0x21B08A, 0xFF7A2E, 0xF26D9B, 0x7A5BE0, 0xFFFFFF];
    static readonly int[] Skins = [0xEF9E82, 0xFFB297, 0xD69270, 0xBC805F, 0x96684F, 0x7C5443];

    static readonly MeshShelf<string> Meshes = new();

    /// <summary>Where the winners stand, in the order of their places.</summary>
    public static readonly IReadOnlyList<(float X, float Height, int Color)> Blocks = [(0, 1.5f, 0xFFC22A), (-2.16f, 1.22f, 0x98AACE), (2.16f, 1, 0xD07A3C)];

    public static Node Seats() => new("stand") { new MeshRenderer { Mesh = Meshes.Get("stand", () => Build("stand", mesh =>
    {
        for (var row = 0; row < Rows; row++)
            mesh.Box(new(0, -1.6f + row * .72f, -6 - row * 1.1f), new(Width, .72f, 1.1f), row % 2 == 0 ? 0x5C86D8 : 0x4F78CC, .03f);
    })) } };

    /// <summary>A third of the crowd, so that not all jump at once.</summary>
    public static Node Crowd(int part) => new($"crowd {part}") { Fans(part, isMiddle: true), Fans(part, isMiddle: false) };

    /// <summary>A wave goes through all parts of the crowd.</summary>
    public static void Cheer(this IEnumerable<Node> crowd)
    {
        foreach (var (i, part) in crowd.Index())
        {
            Runtime.Current.Tweens.Complete(part.Transform);
            var jumps = new Sequence(part.Transform).Unscaled().Interval(i * .09);
            for (var jump = 0; jump < 3; jump++)
                jumps.Append(part.MoveLocalYTo(.34f, .16f).Ease(Ease.OutQuad)).Append(part.MoveLocalYTo(0, .16f).Ease(Ease.InQuad));
        }
    }

    /// <summary>A banner above the stand, for windows that are high enough.</summary>
    public static Node Banner()
    {
        var (mesh, decals) = (new MeshBuilder { CloseUp = true }, new Decals());
        foreach (var x in new[] { -3.2f, 3.2f })
            mesh.Cylinder(new(x, 0, -10.6f), .07f, 6.25f, 0xC9D2E2, sides: 10);
        mesh.Box(new(0, 5.4f, -10.6f), new(6.6f, .9f, .06f), 0xFFFFFF, .02f);
        decals.Paint(mesh, Side.Upright(new(0, 5.42f, -10.55f), 6.5f, .86f), canvas =>
        {
            canvas.Fill(Shape.Box(0, 0, 650, 86), 0xFFFFFF, 0xF0F4FF);
            canvas.Text("GO, WHOEVER WINS!", 325, 64, 60, 0xE0313E);
        }, 0xFFFFFF, fine: .7f);
        return new("banner") { new MeshRenderer { Mesh = mesh.Build("banner"), Material = decals.Material }, decals };
    }

    /// <summary>The carpet on which the winner stands.</summary>
    public static Node Carpet() => new("carpet") { new MeshRenderer { Mesh = Meshes.Get("carpet", () => Build("carpet", mesh =>
    {
        mesh.Box(new(0, -1.5f, -1), new(Width, 1.46f, 8), 0x6A6F86, .04f);
        mesh.Box(new(0, -1.46f, -.9f), new(5.6f, 1.46f, 8), Satin(0xA0101E), .03f).Box(new(0, -1.44f, -.85f), new(4.9f, 1.46f, 8), Satin(0xCC1E30), .03f);
        foreach (var side in new[] { -1, 1 })
            for (var z = -3f; z < 3; z += 2.4f)
                mesh.Cylinder(new(side * 3.3f, 0, z), .09f, 1.05f, Satin(0xFFC83A), sides: 10).Ball(new(side * 3.3f, 1.14f, z), new(.15f), Satin(0xFFE27A))
                    .Tube([.. Enumerable.Range(0, 9).Select(i => new Vector3(side * 3.3f, .95f - .3f * MathF.Sin(i * MathF.PI / 8), z + i * .3f))], .06f, Satin(0x8A1A3A));
    })) } };

    /// <summary>The way to the finish, behind the stand: two towers with their lamps, and a banner between them.</summary>
    public static Node Gate() => new("gate") { new MeshRenderer { Mesh = Meshes.Get("gate", () => Build("gate", mesh =>
    {
        const float tower = 4.3f, check = .42f, low = 4.8f, z = -13;
        foreach (var side in new[] { -1, 1 })
        {
            mesh.Box(new(side * tower, -1.6f, z), new(.46f, 7.7f, .46f), Satin(0xE8392F), .06f).Box(new(side * tower, low - .25f, z + .35f), new(1.3f, 1.8f, .3f), Satin(0x25304C), .08f);
            for (var lamp = 0; lamp < 6; lamp++)
                mesh.Ball(new(side * tower + (lamp % 2 - .5f) * .58f, low + .08f + lamp / 2 * .56f, z + .54f), new(.24f, .24f, .12f), Lamp(0xFFF3C0));
        }
        mesh.Box(new(0, low - .12f, z), new(2 * tower, 3 * check + .24f, .2f), Satin(0xFFFFFF), .04f);
        for (var i = 0; i < 60; i++)
            if ((i / 20 + i) % 2 == 0)
                mesh.Box(new((i % 20 - 9.5f) * check, low + i / 20 * check, z + .11f), new(check, check, .04f), Satin(0x1B2545), 0);
    })) } };

    public static Node Block(int place) => new($"block {place + 1}") { new MeshRenderer { Mesh = Meshes.Get($"block {place}", () => Build("block", mesh =>
    {
        var (x, height, color) = Blocks[place];
        mesh.Box(new(x, -1.4f, 0), new(2.12f, 1.4f + height, 2), Satin(color), .1f);
        mesh.Box(new(x, height - .14f, .05f), new(2.2f, .16f, 2.14f), Satin(0xFFFFFF), .05f);
        Rays(mesh, x, height - .14f, color);
    })) } };

    /// <summary>Rays that run down the front of a block, from the number on it.</summary>
    static void Rays(MeshBuilder mesh, float x, float top, Finish color)
    {
        const float z = 1.004f, half = 1.02f, low = 2.3f;
        Vector3 from = new(x, top, z);
        for (var i = 1; i < 12; i += 2)
            mesh.Triangle(from, At((i - .5f) * MathF.PI / 12), At((i + .5f) * MathF.PI / 12), Satin(color.Shade(1.22f)));

        Vector3 At(float turn)
        {
            var (sin, cos) = MathF.SinCos(turn);
            var reach = Math.Min(half / Math.Max(.001f, Math.Abs(cos)), low / sin);
            return new(x - cos * reach, top - sin * reach, z);
        }
    }

    static MeshRenderer Fans(int part, bool isMiddle) => new()
    {
        Moves = true,
        Mesh = Meshes.Get($"fans {part} {isMiddle}", () => Build("fans", mesh =>
        {
            var random = new Random(8 + part);
            var count = (int)(Width / Seat);
            for (var row = 0; row < Rows; row++)
                for (var i = 0; i < count; i++)
                {
                    var x = (i - count / 2f) * Seat + row % 2 * .3f;
                    var (look, lift) = (random.Next(int.MaxValue), random.NextSingle() * .14f);
                    if ((i + row) % 3 == part && Math.Abs(x) < MiddleWidth / 2 == isMiddle)
                        Fan(mesh, new(x, -.88f + row * .72f + lift, -6 - row * 1.1f), look, isMiddle ? 2 : 1);
                }
        })),
    };

    static void Fan(MeshBuilder mesh, Vector3 at, int look, int detail)
    {
        mesh.Ball(at + new Vector3(0, .2f, 0), new(.27f, .3f, .2f), Shirts[look % Shirts.Length], detail);
        mesh.Ball(at + new Vector3(0, .64f, 0), new(.21f, .22f, .21f), Skins[look / 8 % Skins.Length], detail);
        if (look / 64 % 3 == 0)
            mesh.Ball(at + new Vector3(0, .75f, .01f), new(.225f, .15f, .225f), Shirts[look / 256 % Shirts.Length], detail);
    }

    static Mesh Build(string name, Action<MeshBuilder> build)
    {
        var mesh = new MeshBuilder { CloseUp = true };
        build(mesh);
        return mesh.Build(name);
    }
}
