using System.Numerics;
using static Engine.Finish;

namespace Game;

/// <summary>What only <see cref="AfterYou"/> has.</summary>
static class AfterYouSights
{
    public static Prop Orange(int seed) => new("orange tree", mesh => Tree(mesh, seed));

    static void Tree(MeshBuilder mesh, int seed)
    {
        mesh.Cylinder(default, .16f, .9f, 0x8A5F3E, .13f, 6).Rock(new(0, 1.75f, 0), new(1.15f, 1.1f, 1.15f), seed % 2 == 0 ? 0x3C9048 : 0x489C4C,
            seed, .12f);
        for (var i = 0; i < 9; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f + seed);
            var up = 1.2f + i * .16f;
            var reach = 1.12f * MathF.Sqrt(MathF.Max(.05f, 1 - MathF.Pow((up - 1.75f) / 1.1f, 2)));
            mesh.Ball(new(cos * reach, up, sin * reach), new(.19f), Satin(0xFF8A1E), 0);
        }
    }

    public static readonly Prop Crate = new("crate", mesh =>
    {
        mesh.Box(default, new(1.1f, .5f, .8f), 0xC98A4B, 0);
        for (var i = 0; i < 6; i++)
            mesh.Ball(new(i % 3 * .3f - .3f, .55f, i / 3 * .34f - .17f), new(.19f), Satin(0xFF8A1E), 0);
    });

    /// <summary>A place without trees, in metres east and south, from which the player always sees the attraction that is for sale.</summary>
    public static readonly Vector2 Glade = new(21.6f, 9);

    /// <summary>Orange trees that queue: in line, an arm's length apart.</summary>
    public static readonly Prop Rows = new("orange grove", mesh =>
    {
        const float row = 3.6f;
        foreach (var side in new[] { -1, 1 })
            for (var column = 0; column < 4; column++)
            {
                var x = side * (19.4f + column * 3.3f);
                mesh.Flat(Side.Lying(new(x, .005f, -10), 1.7f, 92), 0x7CA84C);
                for (var i = -15; i < 9; i++)
                {
                    var z = i * row + column % 2 * row / 2;
                    if (Math.Abs(x - Glade.X) < 3 && Math.Abs(z - Glade.Y - 1.5f) < 5)
                        continue;
                    using (mesh.At(x, 0, z))
                        Tree(mesh, i + 20 + column);
                }
            }
        for (var i = 0; i < 4; i++)
        {
            mesh.Flat(Side.Lying(new(6.6f + i * 3.3f, .005f, 27.2f), 1.7f, 9), 0x7CA84C)
                .Flat(Side.Lying(new(-6.6f - i * 3.3f, .005f, 27.2f), 1.7f, 9), 0xB8704C);
            for (var k = 0; k < 2; k++)
                using (mesh.At(6.6f + i * 3.3f, 0, 25.2f + k * row))
                    Tree(mesh, i + k * 4);
        }
    });

    /// <summary>A round part of a clipped hedge, leaf by leaf.</summary>
    static MeshBuilder Clipped(this MeshBuilder mesh, Vector3 center, Vector3 radii, int seed)
    {
        mesh.Ball(center, radii * .95f, 0x2C7C3C, 2);
        var count = (int)(radii.X * radii.Y * 34);
        for (var i = 0; i < count; i++)
        {
            var y = 1 - (i + .5f) * 2 / count;
            var (sin, cos) = MathF.SinCos(i * 2.39996f + seed);
            var across = MathF.Sqrt(1 - y * y);
            mesh.Rock(center + new Vector3(cos * across, y, sin * across) * radii * .96f, new(.27f),
                ((i + seed) % 3) switch { 0 => 0x5CB44C, 1 => 0x48A044, _ => 0x3C9040 }, i, .2f, 0);
        }
        return mesh;
    }

    static readonly Prop Pot = new("pot", mesh => mesh
        .Lathe(default, [(1.6f, 0), (2.05f, 1.3f), (2.25f, 1.32f), (2.25f, 1.7f), (1.9f, 1.7f)], [0xF8ECD8, 0xFFFFFF], 20, cap: 0x8A5F3E)
            .Clipped(new(0, 2.2f, 0), new(1.35f, 1.25f, 1.3f), 1));

    /// <summary>From the hips up, looking to -X: one hand on his heart, the other shows the way.</summary>
    /// <param name="hand">1 for his left one.</param>
    static Prop Torso(int hand) => new("torso", mesh =>
    {
        Finish straw = 0xF8DC94, orange = Satin(0xFF8A1E);
        mesh.Clipped(new(0, .8f, 0), new(1.45f, 1.4f, 1.4f), 2).Clipped(new(.05f, 2.2f, 0), new(1.22f, 1.1f, 1.3f), 3)
            .Clipped(new(-.05f, 4.05f, 0), new(1, 1.02f, 1), 4);
        foreach (var (y, x) in new[] { (.35f, -1.62f), (1.05f, -1.66f), (1.75f, -1.5f) })
            mesh.Ball(new(x, y, 0), new(.2f), orange, 1);
        mesh.Lathe(new(0, 2.85f, 0), [(.95f, 0), (1.26f, .25f), (.95f, .52f)], [0xFFD23F], 16)
            .Box(new(-1.15f, 1.95f, -hand * .35f), new(.22f, 1.15f, .55f), 0xFFD23F, .05f);
        foreach (var side in new[] { -1, 1 })
            mesh.Ball(new(-1.02f, 4.45f, side * .42f), new(.2f, .31f, .27f), 0xFFFFFF, 1)
                .Ball(new(-1.18f, 4.42f, side * .4f), new(.1f, .17f, .15f), 0x1B2545, 1)
                .Tube([new(-1.22f, 3.78f, 0), new(-1.25f, 3.68f, side * .5f), new(-1.05f, 3.95f, side * 1.08f)], .24f, 0xFFFFFF, .07f, 7);
        mesh.Ball(new(-1.28f, 4.08f, 0), new(.28f), orange, 1);
        using (mesh.At(.22f, 4.78f, 0, roll: -17))
            mesh.Lathe(default, [(1.5f, .02f), (1.53f, .14f), (1, .2f), (.98f, .55f), (.98f, 1.1f), (.82f, 1.2f)],
                [straw, straw, 0xE8392F, straw, straw], 22);
        Limb(new(0, 2.6f, hand * 1.1f), new(-.7f, 2.3f, hand * 2.1f), new(-1.75f, 2.65f, hand * 3.1f));
        Limb(new(0, 2.6f, -hand * 1.1f), new(-.95f, 1.8f, -hand * 1.5f), new(-1.55f, 2.3f, -hand * .75f));

        void Limb(Vector3 shoulder, Vector3 elbow, Vector3 palm)
        {
            for (var i = 0; i <= 10; i++)
                mesh.Rock(i < 5 ? Vector3.Lerp(shoulder, elbow, i / 5f) : Vector3.Lerp(elbow, palm, (i - 5) / 5f), new Vector3(.5f - i * .012f),
                    i % 2 == 0 ? 0x48A044 : 0x5CB44C, i, .2f, 1);
            mesh.Ball(palm, new(.52f, .4f, .5f), 0xFFFFFF, 1);
        }
    });

    static readonly Prop LeftHanded = Torso(1), RightHanded = Torso(-1);

    const float Size = 1.62f;

    /// <summary>"After you." "No, after you." They bow to whoever comes by, and never at the same time.</summary>
    public static Prop Gentleman(RoadSide side) => new("gentleman", mesh =>
    {
        mesh.Loft([Ring.Shape(.0f, 30, _ => 5.6f, .95f), Ring.Shape(.08f, 30, _ => 5.4f, .95f)], [0xF8E4C0], Caps.Top);
        Pot.AddTo(mesh, 0, 0, 0, Size);
        if (side == RoadSide.West)
            using (mesh.At(4.1f, 0, -5, scale: 1.35f))
                mesh.Totem(SignPainter.Word("AFTER YOU", 3.7f, 1.05f, SignColors.Green), 1.2f, 0xFFF4DF);
        else
            mesh.Board(SignPainter.Word("NO, AFTER YOU", 5.2f, 1.3f, SignColors.Green), -.3f, .7f, 3.95f, 0xFFF4DF, .15f, legs: false);
    })
    {
        Life = () =>
        [
            new Node("torso")
            {
                (side == RoadSide.West ? LeftHanded : RightHanded).Moving()
                    .Doing(time => new(default, Rotations.Euler(0, 0, 10 + MathF.Sin(time * .9f + (side == RoadSide.West ? 0 : MathF.PI)) * 11))),
            }.At(0, 2.9f * Size).Turned(side == RoadSide.West ? -125 : -55).Scaled(Size)
                .Arriving(Debut.Lifts(new(0, 0, 50)) with { Next = 0 }),
        ],
    };

    /// <summary>Dark drips on a clean road. Somebody drives up clean on Thursdays.</summary>
    public static readonly Prop Drips = new("drips", mesh =>
    {
        for (var i = 0; i < 16; i++)
            mesh.Panel(Side.Lying(new(MathF.Sin(i * 1.7f) * .4f, GroundMarks.OnRoad, i * 2.1f - 16), .5f + i % 3 * .25f, .42f + i % 4 * .2f),
                Satin(0x2E2A34), .2f);
    });
}
