using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>Pieces of gold.</summary>
static class Lump
{
    static readonly MeshShelf<int> Meshes = new();

    public static void AddTo(MeshBuilder mesh, Vector3 at, float size, int seed) =>
        mesh.Rock(at, new(size, size * .85f, size * .8f), Paint((seed % 3) switch { 0 => 0xFFD04A, 1 => 0xFFB21E, _ => 0xF79A12 }), seed, .3f);

    /// <summary>A heap of gold that fills a box of the given half size.</summary>
    public static void Heap(MeshBuilder mesh, Vector3 top, Vector2 reach, float size, int count)
    {
        for (var i = 0; i < count; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var away = MathF.Sqrt(i / (float)count);
            AddTo(mesh, top + new Vector3(sin * reach.X * away, -.22f * away * away, cos * reach.Y * away), size, i);
        }
    }

    /// <summary>A piece of gold that flies.</summary>
    public static Node Loose(int seed) => new("lump")
    {
        new MeshRenderer { Mesh = Meshes.Get(seed % 3, () => Scrap(mesh => AddTo(mesh, default, .2f, seed % 3))), Moves = true, CastsShadow = false },
    };

    /// <summary>A broken piece of a block.</summary>
    public static Node Debris(BlockKind kind, int seed) => new("debris")
    {
        new MeshRenderer
        {
            Mesh = Meshes.Get(10 + (int)kind * 3 + seed % 3, () => Scrap(mesh => mesh.Rock(default, new(.3f, .24f, .22f), MineColors.Of(kind).Shade(1.1f), seed, .4f))),
            Moves = true, CastsShadow = false,
        },
    };

    static Mesh Scrap(Action<MeshBuilder> build)
    {
        var mesh = new MeshBuilder { CloseUp = true };
        build(mesh);
        return mesh.Build("scrap");
    }
}
