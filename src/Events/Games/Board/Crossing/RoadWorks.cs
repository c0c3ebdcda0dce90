using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>One road out of the crossing: asphalt as far as it stands, and pegged out from there.</summary>
sealed class RoadWorks : Component
{
    const int Pieces = 28;

    /// <summary>So many pieces make a line and the gap behind it.</summary>
    const int Dash = 3;

    const float Half = .8f;

    readonly (Node Asphalt, Node? Pegs)[] _pieces;

    public RoadWorks(Trail trail) => _pieces = [.. Enumerable.Range(0, Pieces).Select(piece => (
        Part("asphalt", mesh => Pave(mesh, trail, piece / (float)Pieces, (piece + 1f) / Pieces, piece % Dash < Dash - 1)),
        piece % 2 == 1 ? Part("pegs", mesh => PegOut(mesh, trail, (piece + 1f) / Pieces)) : null))];

    /// <summary>The share that stands, from 0 to 1.</summary>
    public float Built
    {
        set
        {
            foreach (var (piece, (asphalt, pegs)) in _pieces.Index())
            {
                asphalt.ActiveSelf = piece < value * Pieces;
                pegs?.ActiveSelf = !asphalt.ActiveSelf;
            }
        }
    }

    public static void Pave(MeshBuilder mesh, Trail trail, float from, float to, bool hasLine)
    {
        trail.Strip(mesh, from, to, -Half, Half, .06f, 0x626675);
        trail.Strip(mesh, from, to, -Half + .05f, -Half + .14f, .08f, 0xFFF6E0);
        trail.Strip(mesh, from, to, Half - .14f, Half - .05f, .08f, 0xFFF6E0);
        if (hasLine)
            trail.Strip(mesh, from, to, -.05f, .05f, .08f, 0xFFD24A);
    }

    protected override void OnCreate()
    {
        foreach (var (asphalt, pegs) in _pieces)
        {
            Node.Add(asphalt);
            if (pegs is not null)
                Node.Add(pegs);
        }
    }

    static void PegOut(MeshBuilder mesh, Trail trail, float share)
    {
        foreach (var side in new[] { -1, 1 })
        {
            var foot = trail.At(share) + trail.Side(share) * side * (Half + .12f);
            mesh.Box(foot, new(.09f, .36f, .09f), 0xFFF0D0, .02f).Box(foot + new Vector3(0, .26f, 0), new(.11f, .12f, .11f), Satin(0xFF5A3C), .02f);
        }
    }

    static Node Part(string name, Action<MeshBuilder> build) => new(name) { new MeshRenderer { Material = SignPainter.Material, Mesh = Toys.Build(name, build), Settles = true } };
}
