namespace Engine;

/// <summary>What ends with a scope: a token for its flows and a bag for its subscriptions.</summary>
public class Linker : IDisposable
{
    static readonly Logger Log = Logger.For<Linker>();

    readonly CancellationTokenSource _ended = new();
    readonly List<IDisposable> _owned = [];
    bool _hasEnded;

    public Linker() => Token = _ended.Token;

    /// <summary>Cancelled when the scope ends. Can be read at any time, also afterwards.</summary>
    public CancellationToken Token { get; }

    /// <summary>Disposes it with the scope, or at once if the scope has ended.</summary>
    public T Own<T>(T disposable) where T : IDisposable
    {
        if (_hasEnded)
            disposable.Dispose();
        else
            _owned.Add(disposable);
        return disposable;
    }

    /// <summary>Ends the subscriptions first, so that no flow hears of the end through them, then the flows.</summary>
    public void Dispose()
    {
        if (_hasEnded)
            return;
        _hasEnded = true;
        foreach (var disposable in _owned)
            Guard(disposable.Dispose);
        _owned.Clear();
        Guard(_ended.Cancel);
        _ended.Dispose();
    }

    internal static void Guard(Action step)
    {
        try
        {
            step();
        }
        catch (Exception exception)
        {
            Log.Error(exception, "Dispose exception caught");
        }
    }
}
