using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>A short piece of the road, built or still pegged out.</summary>
sealed class RoadPiece
{
    /// <summary>So many pieces make a line and the gap behind it. The next pegs stand there, too.</summary>
    const int Dash = 3;

    static readonly MeshShelf<(int, bool)> Meshes = new();

    readonly Node _asphalt, _pegs = new("pegs");

    public RoadPiece(Node road, int number, float from, float to)
    {
        _asphalt = Part(number, true, mesh => Asphalt(mesh, from, to, HasLine(number)));
        if (number % Dash == 0)
            _pegs.Add(Part(number, false, mesh => Pegs(mesh, from)));
        road.Add(_asphalt, _pegs);
    }

    public bool IsBuilt { set => (_asphalt.ActiveSelf, _pegs.ActiveSelf) = (value, !value); }

    public static bool HasLine(int number) => (number % Dash + Dash) % Dash < 2;

    public static void Asphalt(MeshBuilder mesh, float from, float to, bool hasLine)
    {
        NewRoad.Strip(mesh, from, to, 1.12f, 1.12f, .06f, 0x626675);
        NewRoad.Strip(mesh, from, to, 1.05f, -.96f, .08f, 0xFFF6E0);
        NewRoad.Strip(mesh, from, to, -.96f, 1.05f, .08f, 0xFFF6E0);
        if (hasLine)
            NewRoad.Strip(mesh, from, to, .07f, .07f, .08f, 0xFFD24A);
    }

    public static void Pegs(MeshBuilder mesh, float x)
    {
        foreach (var side in new[] { -1, 1 })
        {
            var foot = NewRoad.At(x) + new Vector3(0, 0, side * 1.15f);
            mesh.Box(foot, new(.09f, .36f, .09f), 0xFFF0D0, .02f).Box(foot + new Vector3(0, .26f, 0), new(.11f, .12f, .11f), Satin(0xFF5A3C), .02f);
        }
    }

    static Node Part(int number, bool isBuilt, Action<MeshBuilder> build) => new(isBuilt ? "asphalt" : "pegs")
    {
        new MeshRenderer { Material = SignPainter.Material, Mesh = Meshes.Get((number, isBuilt), () => Toys.Build("road", build)), Settles = true },
    };
}
