using System.Collections;
using System.Diagnostics.CodeAnalysis;

namespace Engine;

/// <summary>
/// An object of a scene: a name, a pose, components and children. A new tree is put together first and comes alive when
/// it joins a scene: <c>new Node("lamp") { new MeshRenderer(), new Node("light") }</c>.
/// </summary>
public sealed class Node : IEnumerable, IPlaced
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

    /// <summary>Raised whenever the node was active and no longer is; what plays on it ends here.</summary>
    internal event Action? Deactivated;

    public int SiblingIndex
    {
        get => Siblings?.IndexOf(this) ?? 0;
        set
        {
            if (Siblings is not { } siblings)
                return;
            siblings.Remove(this);
            siblings.Insert(Math.Clamp(value, 0, siblings.Count), this);
            OrderChanged?.Invoke(this);
        }
    }

    /// <summary>Raised for a node whose place among its siblings changed.</summary>
    internal static event Action<Node>? OrderChanged;

    List<Node>? Siblings => Parent?._children ?? Scene?.Nodes;

    public void MoveToFront() => SiblingIndex = int.MaxValue;
    public void MoveToBack() => SiblingIndex = 0;

    public T Add<T>() where T : Component, new()
    {
        var component = new T();
        Add(component);
        return component;
    }

    /// <summary>Adds a component; one that has a node already stands for it, and that becomes a child.</summary>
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

    public T? Get<T>() where T : class
    {
        foreach (var component in _components)
            if (component is T found)
                return found;
        return null;
    }

    public T Require<T>() where T : class =>
        Get<T>() ?? throw new InvalidOperationException($"{Name} has no {typeof(T).Name}.");

    public T GetOrAdd<T>() where T : Component, new() => Get<T>() ?? Add<T>();

    public bool TryGet<T>([NotNullWhen(true)] out T? component) where T : class => (component = Get<T>()) is not null;

    /// <summary>The first of its type here or in the parents, the nearest first.</summary>
    public T? GetInParents<T>() where T : class => Get<T>() ?? Parent?.GetInParents<T>();

    /// <summary>All of a type here and below, in the order of the hierarchy.</summary>
    public IEnumerable<T> All<T>(bool includeInactive = true) where T : class
    {
        foreach (var node in SelfAndDescendants(includeInactive))
            foreach (var component in node._components)
                if (component is T found)
                    yield return found;
    }

    /// <summary>Parents first, then the children in their order.</summary>
    public IEnumerable<Node> SelfAndDescendants(bool includeInactive = true)
    {
        if (!includeInactive && !_activeSelf)
            yield break;
        yield return this;
        foreach (var child in _children.ToArray())
            foreach (var node in child.SelfAndDescendants(includeInactive))
                yield return node;
    }

    public bool IsIn(Node tree) => this == tree || (Parent?.IsIn(tree) ?? false);

    /// <summary>A node below this one by its name, depth first.</summary>
    public Node? Find(string name)
    {
        foreach (var child in _children)
            if ((child.Name == name ? child : child.Find(name)) is { } found)
                return found;
        return null;
    }

    /// <summary>Moves the tree under another parent, or to the roots of its scene.</summary>
    public void SetParent(Node? parent, Keep keep = Keep.World) => Move(parent, parent is null ? Scene : parent.Scene, keep);

    /// <summary>Brings the tree to life as a root of the scene.</summary>
    internal void Join(Scene scene) => Move(null, scene, Keep.World);

    void Move(Node? parent, Scene? scene, Keep keep)
    {
        if (parent == Parent && scene == Scene)
            return;
        for (var ancestor = parent; ancestor is not null; ancestor = ancestor.Parent)
            if (ancestor == this)
                throw new InvalidOperationException($"{Name} can't become a child of itself.");

        var isNewParent = parent != Parent;
        var (position, rotation, scale) = (Transform.Position, Transform.Rotation, Transform.Scale);
        Siblings?.Remove(this);
        Parent = parent;
        (parent?._children ?? scene?.Nodes)?.Add(this);
        Transform.Invalidate();
        if (isNewParent && keep == Keep.World)
            Transform.SetPose(position, rotation, scale);
        else if (keep == Keep.Nothing)
            Transform.Reset();
        EnterScene(scene);
        Lifecycle.Refresh(this);
        if (isNewParent)
            Lifecycle.ParentChanged(this);
    }

    /// <summary>Takes over what the parents and the node's own flag say, and adds all nodes for which that is news.</summary>
    internal void UpdateActivity(List<Node> changed)
    {
        var isActive = Scene is { IsAwake: true } && _activeSelf && (Parent?.IsActive ?? true);
        if (isActive == IsActive)
            return;
        IsActive = isActive;
        changed.Add(this);
        foreach (var child in _children)
            child.UpdateActivity(changed);
    }

    internal void TellDeactivated() => Deactivated?.Invoke();

    internal void Drop(Component component) => _components.Remove(component);

    internal void Leave()
    {
        Siblings?.Remove(this);
        Parent = null;
        Scene = null;
    }

    void EnterScene(Scene? scene)
    {
        if (Scene == scene)
            return;
        foreach (var node in SelfAndDescendants())
            node.Scene = scene;
        if (scene is not null)
            Lifecycle.Construct(this, scene);
    }

    /// <summary>A tree of its own that looks the same, without any behaviour.</summary>
    public Node CopyLook()
    {
        var copy = IsUi ? Ui(Name) : new Node(Name);
        (copy.Layer, copy._activeSelf) = (Layer, _activeSelf);
        new OwnPose(Transform).Restore(copy.Transform);
        foreach (var component in _components)
            if (component is IDrawn)
                copy.Add(component.Copy());
        foreach (var child in _children)
            copy.Add(child.CopyLook());
        return copy;
    }

    /// <summary>Removes the tree after the frame's late updates. Until then it can be used, and children moved out.</summary>
    public void Destroy() => Lifecycle.Destroy(this);

    /// <summary>They are out of the way at once, so that others can take their places in the same frame.</summary>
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

/// <summary>What a node keeps when it changes its parent.</summary>
public enum Keep { World, Local, Nothing }

/// <summary>Tests held references: a destroyed object is as good as none.</summary>
public static class Existence
{
    public static bool Exists([NotNullWhen(true)] this Node? node) => node is { IsDestroyed: false };
    public static bool Exists([NotNullWhen(true)] this Component? component) =>
        component is { Destroyed: false } && component.Node.Exists();
}
