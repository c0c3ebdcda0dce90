namespace Engine;

/// <summary>The scenes that are loaded. One is active; one lasts as long as the game and holds what survives a change.</summary>
public sealed class Scenes
{
    readonly List<Scene> _loaded = [];
    readonly Tweens _tweens;

    internal Scenes(GameLoop loop, Tweens tweens)
    {
        _tweens = tweens;
        Calls = new(loop);
        loop.On(Phase.Destruction, DestroyDoomed, nameof(Scenes));
        Lasting = Active = new("lasting");
        _loaded.Add(Lasting);
    }

    internal ComponentCalls Calls { get; }
    internal Queue<Action> Doomed { get; } = new();

    public IReadOnlyList<Scene> Loaded => _loaded;
    public Scene Active { get; private set; }

    /// <summary>What is added here survives every change of scene.</summary>
    public Scene Lasting { get; }

    /// <summary>Raised to ask for memory that can be given back.</summary>
    public event Action? FreeingUnused;

    /// <summary>Adds a scene beside the others.</summary>
    public Scene Add(Scene scene, bool activate = true)
    {
        _loaded.Add(scene);
        if (activate)
            Active = scene;
        return scene;
    }

    /// <summary>Ends a scene and all that lives in it, at once.</summary>
    public void Unload(Scene scene)
    {
        foreach (var node in scene.Roots.ToArray())
            Lifecycle.DestroyNow(node);
        _tweens.KillOrphans();
        if (scene == Lasting || !_loaded.Remove(scene))
            return;
        if (Active == scene)
            Active = _loaded[^1];
    }

    public IEnumerable<T> All<T>(bool includeInactive = false) where T : class =>
        _loaded.ToArray().SelectMany(scene => scene.All<T>(includeInactive));

    /// <summary>Asks for the memory of what is no longer used. That costs a frame or two: call it behind a loading screen.</summary>
    public void FreeUnused() => FreeingUnused?.Invoke();

    internal void UnloadAll()
    {
        foreach (var scene in _loaded.AsEnumerable().Reverse().ToArray())
            Unload(scene);
    }

    void DestroyDoomed()
    {
        if (Doomed.Count == 0)
            return;
        while (Doomed.TryDequeue(out var destroy))
            destroy();
        _tweens.KillOrphans();
    }
}
