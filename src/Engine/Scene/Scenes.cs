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
    public Scene Lasting { get; }

    public event Action<Scene>? ActiveChanged;

    /// <summary>Adds a scene beside the others.</summary>
    public Scene Add(Scene scene, bool activate = true)
    {
        _loaded.Add(scene);
        if (activate)
            Activate(scene);
        return scene;
    }

    public void Activate(Scene scene)
    {
        if (Active == scene)
            return;
        Active = scene;
        ActiveChanged?.Invoke(scene);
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
            Activate(_loaded[^1]);
    }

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
