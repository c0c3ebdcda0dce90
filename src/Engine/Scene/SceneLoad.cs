namespace Engine;

/// <summary>A scene on its way into the game.</summary>
public sealed class SceneLoad : IProgress<float>
{
    readonly TaskCompletionSource _allowed = new();

    internal SceneLoad(string name, Func<Scene, IProgress<float>, Task> build, bool activates, Action<Scene> enter)
    {
        Scene = new(name);
        Scene.Sleep();
        if (activates)
            Activate();
        Completion = Run(build, enter);
    }

    public Scene Scene { get; }

    /// <summary>From 0 to 1, when the scene is complete. It may still sleep then.</summary>
    public float Progress { get; private set; }

    /// <summary>Ends when the scene is in the game, or fails with its builder.</summary>
    public Task Completion { get; }

    /// <summary>Lets the scene into the game, at once if it is complete.</summary>
    public void Activate() => _allowed.TrySetResult();

    void IProgress<float>.Report(float progress) => Progress = Math.Clamp(progress, 0, 1);

    async Task Run(Func<Scene, IProgress<float>, Task> build, Action<Scene> enter)
    {
        await build(Scene, this);
        Progress = 1;
        await _allowed.Task;
        enter(Scene);
    }
}
