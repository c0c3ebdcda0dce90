using static Engine.Finish;

namespace Events;

/// <summary>The models of the blocks. Their look tells what is in them.</summary>
static class BlockModel
{
    const float Size = 1.93f;
    const int Variants = 5;

    static readonly MeshShelf<(BlockKind, int)> Meshes = new();

    public static Mesh Of(BlockKind kind, int seed) => Meshes.Get((kind, seed % Variants), () =>
    {
        var mesh = new MeshBuilder { CloseUp = true };
        Build(mesh, kind, seed % Variants * 7 + 3);
        return mesh.Build($"{kind} block");
    });

    static void Build(MeshBuilder mesh, BlockKind kind, int seed)
    {
        var stone = MineColors.Of(kind);
        var random = new Random(seed);
        switch (kind)
        {
            case BlockKind.Dirt:
                new Chunk(stone, .14f, .12f).AddTo(mesh, default, Size, Size, seed);
                for (var i = 0; i < 4; i++)
                    mesh.Rock(new((random.NextSingle() - .5f) * 1.3f, (random.NextSingle() - .5f) * 1.3f, .06f), new(.13f + random.NextSingle() * .12f), 0xD9A06E, i + seed, .3f, 1);
                break;
            case BlockKind.Slate:
                new Chunk(stone, .3f, .22f).AddTo(mesh, default, Size, Size, seed);
                break;
            case BlockKind.Crystal:
                new Chunk(stone, .34f, .3f).AddTo(mesh, default, Size, Size, seed);
                Crystals(mesh);
                break;
            case BlockKind.Gold:
                new Chunk(stone, .22f).AddTo(mesh, default, Size, Size, seed);
                for (var i = 0; i < 9; i++)
                {
                    var along = i / 8f - .5f;
                    Lump.AddTo(mesh, new(along * 1.45f, MathF.Sin(along * 5 + seed) * .5f + (random.NextSingle() - .5f) * .3f, .08f), .16f + random.NextSingle() * .17f, i + seed);
                }
                break;
            case BlockKind.Pass:
                new Chunk(stone, .2f, .3f).AddTo(mesh, default, Size, Size, seed);
                foreach (var side in new[] { -1, 1 })
                    mesh.Box(new(side * .8f, -.9f, 0), new(.2f, 1.8f, .3f), Paint(0xFFD65A), .06f).Box(new(0, side * .8f - .1f, 0), new(1.8f, .2f, .3f), Paint(0xFFD65A), .06f);
                break;
            default:
                new Chunk(stone, .3f, .2f).AddTo(mesh, default, Size, Size, seed);
                if (kind == BlockKind.Shell)
                    Shell(mesh);
                else
                    Plant(mesh, kind == BlockKind.Tree ? Land.Nevada.Trees : Land.Nevada.Bushes, seed, kind == BlockKind.Tree ? .4f : .95f);
                break;
        }
    }

    static void Crystals(MeshBuilder mesh)
    {
        foreach (var (x, y, lean, tall) in new[] { (-.5f, -.5f, 34f, .85f), (-.12f, -.55f, 8, 1.25f), (.22f, -.55f, -16, .95f), (.5f, -.5f, -40, .7f) })
            using (mesh.At(x, y, .12f, roll: lean, pitch: -24))
                mesh.Lathe(default, [(.13f, 0), (.19f, tall * .62f), (.01f, tall)], [Sign(0x9A6BFF), Sign(0xD8B8FF)], 6, smoothing: 0);
    }

    /// <summary>Builds a fossil plant.</summary>
    static void Plant(MeshBuilder mesh, IReadOnlyList<Prop> kinds, int seed, float scale)
    {
        using (mesh.At(0, -.7f, .3f))
            kinds[seed % kinds.Count].AddTo(mesh, 0, 0, seed * 40, scale);
    }

    /// <summary>Builds a fossil shell: a tube that winds inwards, and gets thinner.</summary>
    static void Shell(MeshBuilder mesh)
    {
        const int parts = 34;
        for (var i = 0; i < parts; i++)
        {
            var share = 1 - i / (float)parts;
            var (sin, cos) = MathF.SinCos(i * .42f);
            mesh.Ball(new(cos * .56f * share, sin * .56f * share, .16f), new(.05f + .17f * share), i % 2 == 0 ? 0xE8CFA4 : 0xC9A87E, 1);
        }
    }
}
