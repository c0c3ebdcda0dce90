namespace Engine;

/// <summary>Runs the hooks of components in the order that everything relies on. One failing hook doesn't stop the others.</summary>
static class Lifecycle
{
    static readonly Logger Log = new("Scene");

    static ComponentCalls Calls => Runtime.Current.Scenes.Calls;

    /// <summary>Gives a whole new tree its dependencies, inactive children included, before any hook runs.</summary>
    public static void Construct(Node tree, Scene scene)
    {
        if (scene.Injector is { } injector)
            Construct(tree, injector);
    }

    public static void Construct(Node tree, IInjector injector)
    {
        foreach (var component in tree.All<Component>().ToArray())
            Construct(component, injector);
    }

    public static void SkipConstruct(Node tree)
    {
        foreach (var component in tree.All<Component>())
            component.Constructed = true;
    }

    static void Construct(Component component, IInjector injector)
    {
        if (component.Constructed)
            return;
        component.Constructed = true;
        Guard(component, injector.Inject);
    }

    /// <summary>A component that was added to a node already in a scene.</summary>
    public static void Join(Component component)
    {
        if (component.Node.Scene?.Injector is { } injector)
            Construct(component, injector);
        if (!component.Node.IsActive)
            return;
        Create(component);
        Refresh(component);
    }

    /// <summary>Creates and enables what has become active in the tree, and disables what no longer is.</summary>
    public static void Refresh(Node tree)
    {
        List<Node> changed = [];
        tree.UpdateActivity(changed);
        if (changed.Count == 0)
            return;
        var isActive = tree.IsActive;
        if (isActive)
            ForEach(changed, static component =>
            {
                if (component.Node.IsActive)
                    Create(component);
            });
        ForEach(changed, Refresh);
        if (!isActive)
            foreach (var node in changed)
                node.TellDeactivated();
    }

    static void ForEach(List<Node> nodes, Action<Component> call)
    {
        // By index: hooks may add components.
        foreach (var node in nodes)
            for (var i = 0; i < node.Components.Count; i++)
                call(node.Components[i]);
    }

    static void Create(Component component)
    {
        if (component.Created || component.Destroyed)
            return;
        component.Created = true;
        Guard(component, static component => component.OnCreate());
    }

    public static void Refresh(Component component)
    {
        if (component.Node is null)
            return;
        var runs = component is { Enabled: true, Created: true, Destroyed: false } && component.Node.IsActive;
        if (runs == component.IsRunning)
            return;
        component.State = runs ? ComponentState.Running : ComponentState.Idle;
        component.OnSwitched(runs);
        if (runs)
        {
            Calls.Add(component);
            Guard(component, static component => component.OnEnable());
        }
        else
        {
            Calls.Remove(component);
            Guard(component, static component => component.OnDisable());
        }
    }

    public static void Destroy(Node node)
    {
        if (node.Scene is null)
            DestroyNow(node);
        else
            Runtime.Current.Scenes.Doomed.Enqueue(() => DestroyNow(node));
    }

    public static void TakeApart(Node tree) =>
        Runtime.Current.Scenes.Doomed.Enqueue(() =>
        {
            DestroyNow(tree);
            foreach (var node in tree.SelfAndDescendants().ToArray())
                node.LetGo();
        });

    public static void Destroy(Component component) =>
        Runtime.Current.Scenes.Doomed.Enqueue(() =>
        {
            if (component.Destroyed)
                return;
            Remove(component);
            component.Node.Drop(component);
        });

    public static void DestroyNow(Node tree)
    {
        if (tree.IsDestroyed)
            return;
        tree.IsEnding = true;
        tree.ActiveSelf = false;
        var nodes = tree.SelfAndDescendants().ToArray();
        foreach (var node in nodes)
            foreach (var component in node.Components.ToArray())
                Remove(component);
        tree.Leave();
        foreach (var node in nodes)
            node.IsDestroyed = true;
    }

    static void Remove(Component component)
    {
        if (component.Destroyed)
            return;
        component.Destroyed = true;
        Refresh(component);
        if (component.Created)
            Guard(component, static component => component.OnDestroy());
        component.EndLife();
    }

    public static void Guard(Component component, Action<Component> hook)
    {
        try
        {
            hook(component);
        }
        catch (Exception exception)
        {
            Log.Error(exception, component.ToString());
        }
    }
}
