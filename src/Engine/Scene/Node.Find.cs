using System.Diagnostics.CodeAnalysis;

namespace Engine;

partial class Node
{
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
}
