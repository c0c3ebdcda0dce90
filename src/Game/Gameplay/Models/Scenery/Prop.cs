using Engine;

namespace Game;

/// <summary>A thing that stands in the landscape alone, or as part of a larger model.</summary>
public sealed class Prop(string name, Action<MeshBuilder> build)
{
    readonly Lazy<Mesh> _mesh = new(() =>
    {
        var builder = new MeshBuilder();
        build(builder);
        return builder.Build(name);
    });

    public string Name => name;
    public Mesh Mesh => _mesh.Value;

    /// <summary>Makes what moves about it, wherever it stands alone: blades, smoke, a train.</summary>
    public Func<Node[]> Life { get; init; } = () => [];

    /// <summary>All of it in one piece that never moves, for a picture.</summary>
    public Prop Still => field ??= new(name, mesh => mesh.Copy(Standing()));

    /// <summary>On a node of its own, with its life.</summary>
    public Node Standing()
    {
        var node = new Node(name) { new MeshRenderer { Mesh = Mesh, Material = SignPainter.Material } };
        node.Add(Life());
        return node;
    }

    /// <summary>On a node of its own, for what doesn't stay where it is.</summary>
    public Node Moving() => new(name) { new MeshRenderer { Mesh = Mesh, Material = SignPainter.Material, Moves = true } };

    public void AddTo(MeshBuilder mesh, float x, float z, float turn = 0, float scale = 1, float y = 0)
    {
        using (mesh.At(x, y, z, turn, scale))
            build(mesh);
    }
}
