namespace Engine;

/// <summary>A recipe for objects of one kind, known by their main component. Pools keep what it made under its name.</summary>
public sealed class Template<T>(string name, Func<T> build) where T : Component
{
    public string Name => name;

    /// <summary>A new object, alive under the parent. Its components get their dependencies from the parent's scene.</summary>
    public T Create(Node parent, bool inject = true)
    {
        var made = Build();
        if (!inject)
            Lifecycle.SkipConstruct(made.Node);
        parent.Add(made.Node);
        return made;
    }

    internal T Build()
    {
        var made = build();
        made.Node.Name = name;
        return made;
    }
}
