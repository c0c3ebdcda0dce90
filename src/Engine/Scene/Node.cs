using System.Collections;

namespace Engine;

/// <summary>
/// An object of a scene: a name, a pose, components and children. A new tree is put together first and comes alive when
/// it joins a scene: <c>new Node("lamp") { new MeshRenderer(), new Node("light") }</c>.
/// </summary>
public sealed partial class Node : IEnumerable, IPlaced
{
    readonly List<Node> _children = [];
    readonly List<Component> _components = [];
    bool _activeSelf = true;

    public Node(string name) : this(name, new Transform()) { }

    Node(string name, Transform transform)
    {
        Name = name;
        Transform = transform;
        transform.Node = this;
    }

    /// <summary>An object of the interface: its pose follows from anchors, pivot and size.</summary>
    public static Node Ui(string name) => new(name, new Rect());

    public string Name { get; set; }
    public int Layer { get; set; }
    public Transform Transform { get; }
    public Rect Rect => Transform as Rect ?? throw new InvalidOperationException($"{Name} isn't part of the interface.");
    public bool IsUi => Transform is Rect;

    public Node? Parent { get; private set; }
    public IReadOnlyList<Node> Children => _children;
    public IReadOnlyList<Component> Components => _components;

    /// <summary>The scene that this node's tree has joined, if any.</summary>
    public Scene? Scene { get; private set; }

    /// <summary>The node's own flag. It counts only while all parents are active too, see <see cref="IsActive"/>.</summary>
    public bool ActiveSelf
    {
        get => _activeSelf;
        set
        {
            if (_activeSelf == value || IsDestroyed)
                return;
            _activeSelf = value;
            Lifecycle.Refresh(this);
        }
    }

    /// <summary>Active itself and in all its parents, in a scene.</summary>
    public bool IsActive { get; private set; }

    internal bool IsDestroyed { get; set; }

    /// <summary>Being destroyed, itself or with a parent.</summary>
    internal bool IsEnding { get => field || Parent is { IsEnding: true }; set; }

    /// <summary>Raised when the node stops being active. What plays on it ends then.</summary>
    internal event Action? Deactivated;

    public T Add<T>() where T : Component, new()
    {
        var component = new T();
        Add(component);
        return component;
    }

    /// <summary>Adds a component. If it belongs to another node already, that node becomes a child.</summary>
    public void Add(Component component)
    {
        if (component.Node is { } child)
        {
            Add(child);
            return;
        }
        component.Node = this;
        _components.Add(component);
        if (Scene is not null)
            Lifecycle.Join(component);
    }

    /// <summary>Adds a child that keeps its local pose.</summary>
    public void Add(Node child) => child.SetParent(this, Keep.Local);

    public void Add(params ReadOnlySpan<Node> children)
    {
        foreach (var child in children)
            Add(child);
    }

    /// <summary>Updates <see cref="IsActive"/> in the tree, and adds all nodes for which it has changed.</summary>
    internal void UpdateActivity(List<Node> changed)
    {
        var isActive = Scene is not null && _activeSelf && (Parent?.IsActive ?? true);
        if (isActive == IsActive)
            return;
        IsActive = isActive;
        changed.Add(this);
        foreach (var child in _children)
            child.UpdateActivity(changed);
    }

    internal void TellDeactivated() => Deactivated?.Invoke();

    internal void Drop(Component component) => _components.Remove(component);

    /// <summary>Removes the tree after the frame's late updates. Until then it can be used, and children moved out.</summary>
    public void Destroy() => Lifecycle.Destroy(this);

    /// <summary>Destroys a tree and all links within it, so that a reference to one of its nodes doesn't keep the others in memory.</summary>
    public void TakeApart() => Lifecycle.TakeApart(this);

    /// <summary>Takes the children out at once, so that others can take their places in the same frame.</summary>
    public void DestroyChildren()
    {
        foreach (var child in _children.ToArray())
        {
            child.ActiveSelf = false;
            child.SetParent(null);
            child.Destroy();
        }
    }

    public override string ToString() => Name;

    IEnumerator IEnumerable.GetEnumerator() => _children.GetEnumerator();
}
