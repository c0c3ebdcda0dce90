using System.Numerics;
using static System.MathF;
using static Engine.Finish;

namespace Events;

/// <summary>The room of the card game: a velvet curtain, and a round table of which the player sees his side.</summary>
static class CardRoom
{
    static readonly MeshShelf<string> Meshes = new();

    static readonly (float X, float Z, int Count, int Color)[] Stacks =
    [
        (-.68f, .16f, 9, 0xE8392F), (-.87f, .22f, 6, 0x2E6FE8), (-.72f, .36f, 3, 0x2A2440),
        (.78f, .2f, 7, 0x7A42D0), (.6f, .16f, 12, 0xF59A14), (.7f, .37f, 4, 0xE8392F),
        // Only wide windows see these.
        (-1.35f, .42f, 11, 0xF59A14), (-1.53f, .5f, 5, 0x2FB53A), (1.32f, .4f, 6, 0x2E6FE8), (1.5f, .52f, 14, 0xE8392F),
    ];

    public static readonly Lighting Light = Lighting.Portrait with
    {
        ToSun = new(-.35f, 1, .75f), Sun = new Vector3(1, .84f, .66f) * 2.6f, Sky = new Vector3(.74f, .56f, .84f) * .62f, Bounce = new Vector3(.5f, .6f, .42f) * .5f,
        Surfaces = new(.9f), Rim = 1,
    };

    /// <summary>The curtain, lit by two lamps outside the picture.</summary>
    public static Node Curtain() => Part("curtain", mesh =>
    {
        const int folds = 200;
        const float width = 11.5f;
        using (mesh.Soft(70))
            for (var fold = 0; fold < folds; fold++)
            {
                Vector3 left = At(fold), right = At(fold + 1), height = new(0, 6, 0);
                Finish velvet = fold % 16 < 8 ? 0x6A30B4 : 0x5A2A9E;
                mesh.Quad(left, right, right + height, left + height, velvet.Shade(.34f + .68f * Exp(-Pow(Abs(left.X) - 1, 2) * 1.6f)));
            }

        static Vector3 At(int fold)
        {
            var x = (fold / (float)folds - .5f) * width;
            return new(x, -1, -1.9f + .16f * Sin(x * 11) + .05f * Sin(x * 23));
        }
    });

    /// <summary>The table, with all that stands on it.</summary>
    /// <param name="isSeen">If not, it is invisible, and only hides what is behind it.</param>
    public static Node Table(bool isSeen = true)
    {
        var table = Part("card table", mesh =>
        {
            // The felt, a golden line, and the leather rim.
            using (mesh.At(0, .6f, 2.35f))
            {
                mesh.Lathe(default, [(2.5f, -.1f), (2.62f, -.04f), (2.64f, .03f), (2.56f, .085f), (2.46f, .09f), (2.4f, .05f)],
                    [Satin(0x5A1E1A), Satin(0x7A2A20), Satin(0x9A3A2A), Satin(0x8A3024), Satin(0x5A1E1A)], 96, Caps.None);
                mesh.Lathe(default, [(2.42f, 0), (2.41f, .045f)], [0x12804A], 96, Caps.Top, cap: 0x0F7E52);
                mesh.Lathe(default, [(2.22f, .05f), (2.19f, .05f)], [Finish.Sign(0xF0C04A)], 96, Caps.None);
            }
            foreach (var (x, z, count, color) in Stacks)
                Chips(mesh, x, z, count, color);
        });
        if (!isSeen)
            (table.Require<MeshRenderer>().Tint, table.Require<MeshRenderer>().CastsShadow) = (Color.Clear, false);
        return table;
    }

    static void Chips(MeshBuilder mesh, float x, float z, int count, int color)
    {
        var random = new Random(count);
        for (var chip = 0; chip < count; chip++)
            using (mesh.At(x + (random.NextSingle() - .5f) * .012f, .65f + chip * .027f, z + (random.NextSingle() - .5f) * .012f, random.Next(360)))
            {
                mesh.Cylinder(default, .085f, .025f, Satin(color), sides: 28, bevel: .005f).Cylinder(new(0, .022f, 0), .055f, .005f, 0xFFFFFF, sides: 24, bevel: .001f);
                for (var mark = 0; mark < 6; mark++)
                    using (mesh.At(turn: mark * 60))
                        mesh.Box(new(0, .002f, -.078f), new(.03f, .022f, .018f), 0xFFFFFF, .002f);
            }
    }

    static Node Part(string name, Action<MeshBuilder> build) => new(name)
    {
        new MeshRenderer
        {
            Mesh = Meshes.Get(name, () =>
            {
                var mesh = new MeshBuilder { CloseUp = true };
                build(mesh);
                return mesh.Build(name);
            }),
            Material = SignPainter.Material,
        },
    };
}
