using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>One road: asphalt as far as it is built, and pegs from there on.</summary>
sealed class RoadWorks : Component
{
    /// <summary>The road grows by whole pieces. The roller covers the end, so that this isn't seen.</summary>
    const int Pieces = 14;

    /// <summary>The share of a piece with a line in the middle. The rest is a gap.</summary>
    const float Dash = .66f;

    const float Half = .8f;

    static readonly MeshShelf<(Trail Trail, int Piece, string Part)> Meshes = new();

    readonly (Node Asphalt, Node Pegs)[] _pieces;

    public RoadWorks(Trail trail) => _pieces = [.. Enumerable.Range(0, Pieces).Select(piece => (
        Part((trail, piece, "asphalt"), mesh => Pave(mesh, trail, piece / (float)Pieces, (piece + 1f) / Pieces)),
        Part((trail, piece, "pegs"), mesh => PegOut(mesh, trail, (piece + 1f) / Pieces))))];

    /// <summary>How much of the road is built, from 0 to 1.</summary>
    public float Built
    {
        set
        {
            foreach (var (piece, (asphalt, pegs)) in _pieces.Index())
            {
                asphalt.ActiveSelf = piece < value * Pieces;
                pegs.ActiveSelf = !asphalt.ActiveSelf;
            }
        }
    }

    public static void Pave(MeshBuilder mesh, Trail trail, float from, float to)
    {
        trail.Strip(mesh, from, to, -Half, Half, .06f, 0x626675);
        trail.Strip(mesh, from, to, -Half + .05f, -Half + .14f, .08f, 0xFFF6E0);
        trail.Strip(mesh, from, to, Half - .14f, Half - .05f, .08f, 0xFFF6E0);
        trail.Strip(mesh, from, float.Lerp(from, to, Dash), -.05f, .05f, .08f, 0xFFD24A);
    }

    /// <summary>Builds the whole road as one mesh, for a poster.</summary>
    public static void Lay(MeshBuilder mesh, Trail trail, float built)
    {
        for (var piece = 0; piece < Pieces; piece++)
            if (piece < built * Pieces)
                Pave(mesh, trail, piece / (float)Pieces, (piece + 1f) / Pieces);
            else
                PegOut(mesh, trail, (piece + 1f) / Pieces);
    }

    protected override void OnCreate()
    {
        foreach (var (asphalt, pegs) in _pieces)
            Node.Add(asphalt, pegs);
    }

    static void PegOut(MeshBuilder mesh, Trail trail, float share)
    {
        foreach (var side in new[] { -1, 1 })
        {
            var foot = trail.At(share) + trail.Side(share) * side * (Half + .12f);
            mesh.Box(foot, new(.09f, .36f, .09f), 0xFFF0D0, .02f).Box(foot + new Vector3(0, .26f, 0), new(.11f, .12f, .11f), Satin(0xFF5A3C), .02f);
        }
    }

    static Node Part((Trail, int, string Name) key, Action<MeshBuilder> build) =>
        new(key.Name) { new MeshRenderer { Material = SignPainter.Material, Mesh = Meshes.Get(key, () => Toys.Build(key.Name, build)), Settles = true } };
}
