namespace Engine;

/// <summary>Fills a component's <c>Construct</c> method from a scope of dependencies.</summary>
public interface IInjector
{
    void Inject(Component component);
}

/// <summary>A set of object trees that live and end together.</summary>
public sealed class Scene(string name, IInjector? injector = null)
{
    public string Name => name;

    /// <summary>What lives here goes on while the game's time stands still.</summary>
    public bool Unscaled { get; init; }

    /// <summary>Where the components of this scene get their dependencies from.</summary>
    public IInjector? Injector { get; set; } = injector;

    public IReadOnlyList<Node> Roots => Nodes;
    internal List<Node> Nodes { get; } = [];

    /// <summary>Brings a tree to life in this scene. From another scene it moves over and lives on.</summary>
    public Node Add(Node tree)
    {
        tree.Join(this);
        return tree;
    }

    public IEnumerable<T> All<T>(bool includeInactive = false) where T : class =>
        Nodes.ToArray().SelectMany(node => node.All<T>(includeInactive));

    public Node? Find(string name) =>
        Nodes.Find(node => node.Name == name) ?? Nodes.Select(node => node.Find(name)).FirstOrDefault(node => node is not null);
}
