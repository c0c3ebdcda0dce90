using System.Numerics;
using static Engine.Finish;

namespace Game;

/// <summary>What only <see cref="WhisperingPines"/> has.</summary>
static class WhisperingPinesSights
{
    static readonly Finish Bark = 0x9C5434, Dark = 0x6E3826, Wood = 0xF8D098, Lines = 0xDCA060;

    public static readonly Prop Chips = new("wood chips", mesh =>
    {
        mesh.Lathe(default, [(1.1f, 0), (.7f, .35f), (.1f, .8f)], [0xF4CC88, 0xFCDCA0], 9, smoothing: 0);
        for (var i = 0; i < 5; i++)
            mesh.Box(new(MathF.Cos(i * 1.4f) * 1.3f, 0, MathF.Sin(i * 1.4f) * 1.2f), new(.34f, .06f, .16f), 0xFFE4B0, 0);
    });

    /// <summary>A pine in a pot, for forests that have none left.</summary>
    public static readonly Prop PottedPine = new("potted pine", mesh =>
    {
        mesh.Lathe(default, [(.5f, 0), (.72f, .75f), (.8f, .78f), (.8f, .95f)], [0xC8683C], 12, cap: 0x5A3426);
        using (mesh.At(y: .5f, scale: .85f))
            Plants.Pine(1).AddTo(mesh, 0, 0);
    });

    /// <summary>A tree that grew for a thousand years, until a highway came through.</summary>
    public static readonly Prop HollowTree = new("hollow tree", mesh =>
    {
        const int sides = 44, levels = 7;
        const float radius = 7.1f, height = 7.6f, half = 4.35f, spring = 3.4f;
        Vector3 At(int i, float level)
        {
            var angle = i * MathF.Tau / sides;
            var flare = 1 + .24f * MathF.Pow(1 - level / levels, 3) * (i % 4 < 2 ? 1 : .45f);
            var reach = radius * flare * (i % 2 == 0 ? 1 : .955f);
            return new(MathF.Sin(angle) * reach, level / levels * height - .1f, MathF.Cos(angle) * reach);
        }
        bool IsOpen(int i, int level)
        {
            var middle = (At(i, level) + At(i + 1, level + 1)) / 2;
            var arch = spring + MathF.Sqrt(Math.Max(0, half * half - middle.X * middle.X)) * .62f;
            return MathF.Abs(middle.X) < half && middle.Y < arch;
        }
        using (mesh.Soft(24))
            for (var i = 0; i < sides; i++)
                for (var level = 0; level < levels; level++)
                    if (!IsOpen(i, level))
                        mesh.Quad(At(i, level), At(i + 1, level), At(i + 1, level + 1), At(i, level + 1), i % 4 == 0 ? Dark : i % 4 == 2
                            ? Bark.Shade(1.1f) : Bark);
        // The way through.
        Vector2[] gate = [new(half, 0), new(half, spring), .. Enumerable.Range(1, 11)
            .Select(i => new Vector2(MathF.Cos(i * MathF.PI / 12) * half, spring + MathF.Sin(i * MathF.PI / 12) * half * .62f)), new(-half, spring),
            new(-half, 0)];
        for (var i = 1; i < gate.Length; i++)
        {
            float Reach(Vector2 at) => MathF.Sqrt(Math.Max(4, radius * radius * 1.06f - at.X * at.X));
            var (a, b) = (gate[i - 1], gate[i]);
            mesh.Quad(new(a, Reach(a)), new(a, -Reach(a)), new(b, -Reach(b)), new(b, Reach(b)), 0xC88450);
            // A pale rim where the saw went.
            foreach (var side in new[] { 1 })
            {
                var (inner, outer) = (1f, 1.1f);
                Vector3 Rim(Vector2 at, float size) => new(at.X * size, at.Y * (size > 1 ? 1.05f : 1), (Reach(at) + .22f) * side);
                mesh.Quad(Rim(a, outer), Rim(b, outer), Rim(b, inner), Rim(a, inner), Wood);
            }
        }
        // The cut, with its rings.
        using (mesh.At(y: height - .1f))
        {
            mesh.Loft([Ring.Shape(0, sides, i => radius * (i % 2 == 0 ? 1 : .955f)), Ring.Circle(.16f, radius * .93f, sides)], [Bark], Caps.Top,
                Wood);
            for (var ring = 1; ring < 8; ring++)
                mesh.Loft([Ring.Shape(.175f, sides, i => ring * .83f + .12f + MathF.Sin(i * .43f + ring) * .08f),
                    Ring.Shape(.175f, sides, i => ring * .83f + MathF.Sin(i * .43f + ring) * .08f)], [Lines], Caps.None);
            mesh.Ball(new(0, .16f, 0), new(.4f, .06f, .4f), Lines, 0);
            using (mesh.At(-2.6f, .17f, .6f))
            {
                Street.Table(0xE8392F, 0xFFF4DF).AddTo(mesh, 0, 0);
                mesh.Person(Cast.Jack(), Move.Sit, -1.3f, .6f, 120, .1f).Person(Cast.Jack(1), Move.Sit, 1.3f, .4f, 240, .1f);
            }
            mesh.Person(Cast.Jack(), Move.Wave, 2.6f, 3, 180, .17f);
        }
        using (mesh.At(0, 7.1f, 8.6f))
            Timber.Hang(mesh, "$1,204", 1.5f);
    });

    public static readonly Prop Jacks = new("lumberjacks", mesh =>
    {
        Timber.Logs(3, 4).AddTo(mesh, 0, -1.6f, 0, 1.1f);
        PottedPine.AddTo(mesh, 2.8f, 2, scale: 1.3f);
        mesh.Person(Cast.Jack(), Move.Explain, -.4f, 2.2f, 160).Person(Cast.Jack(2), Move.Think, 1, 2.8f, 250);
    });

    static readonly Prop SawDisc = new("saw", mesh =>
    {
        using (mesh.At(pitch: 90))
            mesh.Loft([Ring.Star(-.05f, 1.3f, 1.1f, 24), Ring.Star(.05f, 1.3f, 1.1f, 24)], [Satin(0xE6EAF0)]);
    });

    public static readonly Prop Sawmill = new("sawmill", Mill)
    {
        Life = () =>
        [
            new Node("saw") { SawDisc.Moving().Turning(Vector3.UnitZ, 400) }.At(.5f, 1.2f, .3f), Fx.Smoke(Color.Hex(0xFCDCA0), .8f).Always()
                .At(.9f, 1.4f, .4f),
        ],
    };

    /// <summary>The sawmill once it has run out of forest.</summary>
    public static readonly Prop IdleMill = new("idle sawmill", mesh =>
    {
        Mill(mesh);
        mesh.Board(SignPainter.Word("OUT OF TREES", 3.6f, .9f, SignColors.Red), 0, 1.9f, 2, 0xFFF4DF, .14f, legs: false);
    });

    static void Mill(MeshBuilder mesh)
    {
        foreach (var x in new[] { -2.6f, 2.6f })
            foreach (var z in new[] { -1.8f, 1.8f })
                mesh.Box(new(x, 0, z), new(.3f, 3.4f, .3f), 0x8A5638, 0);
        using (mesh.At(0, 3.4f, 0))
            mesh.Extrude([new(-3.3f, 0), new(3.3f, 0), new(0, 1.6f)], -2.5f, 2.5f, 0x9C5434, .06f, 0xC8442E);
        mesh.Box(new(0, 0, 0), new(6.4f, .9f, 1.2f), 0xB97A44, .06f).Axle(new(-1.6f, 1.4f, 0), .55f, 3, 0x9C5434, 10, .03f, Wood);
        Chips.AddTo(mesh, 3.8f, 2.6f, scale: 1.8f);
    }
}
