namespace Engine;

/// <summary>The updates of all running components, in the order in which they were enabled.</summary>
sealed class ComponentCalls
{
    readonly PassList<Component> _updates = new();
    readonly PassList<Component> _fixedUpdates = new();
    readonly PassList<Component> _lateUpdates = new();
    readonly Queue<Component> _starting = new();

    public ComponentCalls(GameLoop loop)
    {
        On(Phase.FixedUpdate, _fixedUpdates, static component => component.OnFixedUpdate());
        On(Phase.Update, _updates, static component => component.OnUpdate());
        On(Phase.LateUpdate, _lateUpdates, static component => component.OnLateUpdate());

        void On(Phase phase, PassList<Component> list, Action<Component> hook)
        {
            Action<Component> call = component => Lifecycle.Guard(component, hook);
            loop.On(phase, () =>
            {
                Start();
                list.Run(call);
            }, nameof(Scenes));
        }
    }

    public void Add(Component component)
    {
        if (component.Overridden.HasFlag(Component.Hooks.Start) && !component.Started)
            _starting.Enqueue(component);
        foreach (var list in ListsOf(component))
            list.Add(component);
    }

    public void Remove(Component component)
    {
        foreach (var list in ListsOf(component))
            list.Remove(component);
    }

    IEnumerable<PassList<Component>> ListsOf(Component component)
    {
        if (component.Overridden.HasFlag(Component.Hooks.Update))
            yield return _updates;
        if (component.Overridden.HasFlag(Component.Hooks.FixedUpdate))
            yield return _fixedUpdates;
        if (component.Overridden.HasFlag(Component.Hooks.LateUpdate))
            yield return _lateUpdates;
    }

    void Start()
    {
        while (_starting.TryDequeue(out var component))
        {
            if (component.Started || !component.IsRunning)
                continue;
            component.Started = true;
            Lifecycle.Guard(component, static component => component.OnStart());
        }
    }
}
