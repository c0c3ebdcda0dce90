namespace Engine;

/// <summary>A flow that runs once at a time: whoever asks for it while it runs gets the same end.</summary>
public sealed class SharedFlow<T>(Func<Task<T>> start)
{
    readonly Signal<Task<T>> _ended = new();

    public bool IsRunning { get; private set; }

    /// <summary>Starts the flow or joins it. The token ends only the caller's wait.</summary>
    public async Task<T> Run(CancellationToken token = default)
    {
        if (IsRunning)
            return await await _ended.Wait(token);
        IsRunning = true;
        var end = _ended.Wait(token);
        Follow();
        return await await end;
    }

    async void Follow()
    {
        var flow = Start();
        await Task.WhenAny(flow);
        IsRunning = false;
        _ended.Fire(flow);
    }

    async Task<T> Start() => await start();
}
