using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>The gate that all traffic comes out of. The geode took itself for a mountain all its life.</summary>
static class Geode
{
    /// <summary>Metres from the gate to behind its light, where cars can't be seen any more.</summary>
    public const float Depth = 12;

    const int Arcs = 26, Crystals = 14;

    static readonly Finish Rock = 0x9E7EC0;
    static readonly Finish[] Rim = [0xF0489C, 0x8A5BF0, 0x2FD6E8, 0xF0489C, 0xFF8AD8];

    static readonly Prop[] Teeth = [.. Enumerable.Range(1, Crystals).Select(number => new Prop("crystal", mesh =>
        mesh.Crystal(.62f + number % 3 * .13f, 1.9f + number * 7 % 4 * .5f, Rim[number % Rim.Length], number * 31)))];

    static readonly Prop Name = new(EventPoster.NameBoard, mesh =>
        mesh.Board(SignPainter.Word("MIND THE GEMS", 6.4f, 1.3f, SignColors.Pink), 0, 0, 0, 0xFFF4DC, .3f, legs: false));

    /// <summary>The rock that closed the geode. It rolls aside when the player first arrives.</summary>
    static readonly Prop Plug = new("plug", mesh => mesh.Rock(new(0, 3, 0), new(5.4f, 4.6f, 2.6f), Rock.Shade(1.05f), 12, .2f));

    /// <summary>Open to the south, around the road.</summary>
    public static readonly Prop Gate = new("geode", mesh =>
    {
        var random = new Random(6);
        var rough = Enumerable.Range(0, Arcs).Select(_ => .86f + random.NextSingle() * .3f).ToArray();
        // From the back over the broken edge into the hollow.
        Skin(Arch(5.2f, -12), Arch(9.2f, -9, rough), i => Rock.Shade(.8f + i % 3 * .07f));
        Skin(Arch(9.2f, -9, rough), Arch(9.4f, -3, rough), i => Rock.Shade(.92f + i % 4 * .06f));
        Skin(Arch(9.4f, -3, rough), Arch(8.1f, .3f, rough), i => Rock.Shade(1 + i % 3 * .08f));
        Skin(Arch(8.1f, .3f, rough), Arch(7.5f, .6f), _ => Satin(0xF7D8F4));
        foreach (var (from, to, layer) in new[] { (7.5f, 7.15f, 0xFFC2E6), (7.15f, 6.8f, 0xFFF2FC), (6.8f, 6.4f, 0xF06AB8), (6.4f, 6, 0xB44AD0) })
            Skin(Arch(from, .6f), Arch(to, .6f), _ => Satin(layer));
        Skin(Arch(6, .6f), Arch(5, -8), i => Neon(i % 2 == 0 ? 0xD86AF0 : 0xB04AD0));
        Glow(mesh);
        for (var i = 0; i < 5; i++)
            foreach (var side in new[] { -1, 1 })
                mesh.Rock(new(side * (8 + i * 1.5f), 0, -.4f - i * 1.5f), new(2.3f, 2.6f + i * .6f, 2.2f), Rock.Shade(.95f + i * .03f), i * 3 + side, .25f);

        void Skin(Vector3[] a, Vector3[] b, Func<int, Finish> finish)
        {
            for (var i = 0; i < Arcs; i++)
                mesh.Quad(a[i], a[i + 1], b[i + 1], b[i], finish(i)).Quad(b[i], b[i + 1], a[i + 1], a[i], finish(i));
        }
    })
    {
        Life = () =>
        [
            Plug.Standing().At(13.4f, -1.2f, -2.4f).Arriving(Debut.Slides(new(-13.4f, .6f, 4)) with { Next = .5f }),
            .. Enumerable.Range(0, Crystals).Select(Tooth), Name.Standing().At(0, 8.5f, 1.1f).Arriving(Debut.Drops),
        ],
    };

    /// <summary>The light from deep inside. It lies on the road as far as the rim.</summary>
    static void Glow(MeshBuilder mesh)
    {
        const int steps = 22;
        for (var i = 0; i < steps; i++)
        {
            var depth = i / (steps - 1f);
            mesh.Flat(Side.Lying(new(0, GroundMarks.OnRoad + .004f, .4f - i * .35f), 7.5f, .35f),
                new(Color.Lerp(Color.Hex(0xD07C5C), Color.Hex(0xFF8AE8), depth), (Surface)(int)(126 - depth * 110)));
        }
        mesh.Panel(Side.Upright(new(0, -.4f, -7.2f), 10, 6.4f), Neon(0xFFA0F0), 3.2f);
    }

    /// <summary>One of the crystals that grow out of the rim. They pop out one after the other.</summary>
    static Node Tooth(int number)
    {
        var turn = MathF.PI * (1.03f - 1.06f * (number + 1) / (Crystals + 1));
        var tooth = Teeth[number].Standing().At(MathF.Cos(turn) * 6.5f, .6f + MathF.Sin(turn) * 6.4f, .2f);
        tooth.Transform.LocalRotation = Rotations.Euler(-24, 0, float.RadiansToDegrees(turn) + 90);
        return tooth.Arriving(Debut.PopsOut with { Next = .07f });
    }

    /// <summary>From one foot over the top to the other.</summary>
    static Vector3[] Arch(float radius, float z, float[]? rough = null) => [.. Enumerable.Range(0, Arcs + 1).Select(i =>
    {
        var (sin, cos) = MathF.SinCos(MathF.PI * (1.06f - 1.12f * i / Arcs));
        var reach = radius * (rough?[i % Arcs] ?? 1);
        return new Vector3(cos * reach, .6f + sin * reach * .98f, z);
    })];
}
