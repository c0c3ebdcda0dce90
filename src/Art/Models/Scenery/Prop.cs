using System.Collections.Concurrent;

namespace Art;

/// <summary>A thing that stands in the landscape alone, or as part of a larger model.</summary>
public sealed class Prop(string name, Action<MeshBuilder> build)
{
    /// <summary>The models shown since the player came to this place, so that what comes and goes there isn't built anew each time.</summary>
    static readonly ConcurrentDictionary<Prop, Mesh> Shown = [];

    readonly Lock _building = new();
    readonly WeakReference<Mesh?> _mesh = new(null);

    public string Name => name;

    public Mesh Mesh
    {
        get
        {
            if (Shown.TryGetValue(this, out var shown))
                return shown;
            using var alone = _building.EnterScope();
            if (!_mesh.TryGetTarget(out var mesh))
            {
                var builder = new MeshBuilder { CloseUp = IsCloseUp };
                build(builder);
                _mesh.SetTarget(mesh = builder.Build(name, IsLively ? Plain() : null));
            }
            return Shown[this] = mesh;
        }
    }

    /// <summary>Whether the thing is seen from as near as things in a window are.</summary>
    public bool IsCloseUp { get; init; }

    /// <summary>Whether the thing moves in almost every frame, and so is worth a plainer mesh for when it is small on the screen.</summary>
    public bool IsLively { get; init; }

    /// <summary>From <see cref="MeshBuilder.TurnsOver"/>.</summary>
    public bool TurnsOver { get; init; }

    /// <summary>Makes what moves about it, wherever it stands alone: blades, smoke, a train.</summary>
    public Func<Node[]> Life { get; init; } = () => [];

    /// <summary>All of it in one piece that never moves, for a picture.</summary>
    public Prop Still => field ??= new(name, mesh => mesh.Copy(Standing()));

    /// <summary>Called when the player moves on, or a window is gone for good: of all models, only those that still stand somewhere are kept.</summary>
    public static void ReleaseUnused() => Shown.Clear();

    /// <summary>The thing on a node of its own, with what moves about it.</summary>
    public Node Standing()
    {
        var node = new Node(name) { new MeshRenderer { Mesh = Mesh, Material = SignPainter.Material } };
        node.Add(Life());
        return node;
    }

    /// <summary>The thing on a node of its own that may be moved.</summary>
    public Node Moving() => new(name) { new MeshRenderer { Mesh = Mesh, Material = SignPainter.Material, Moves = true } };

    public void AddTo(MeshBuilder mesh, float x, float z, float turn = 0, float scale = 1, float y = 0)
    {
        using (mesh.At(x, y, z, turn, scale))
            build(mesh);
    }

    Mesh Plain()
    {
        var builder = new MeshBuilder { FromAfar = true, TurnsOver = TurnsOver };
        build(builder);
        return builder.Build($"{name} from afar");
    }
}
