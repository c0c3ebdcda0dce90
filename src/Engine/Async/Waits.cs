namespace Engine;

/// <summary>Flows that wait for a moment of the game's frames. Callers use the short forms of <see cref="Wait"/>.</summary>
public sealed class Waits
{
    readonly Clock _clock;
    readonly WaitQueue _afterUpdate = new();
    readonly WaitQueue _atEndOfFrame = new();

    internal Waits(GameLoop loop, Clock clock)
    {
        _clock = clock;
        loop.On(Phase.Waits, _afterUpdate.Check, nameof(Waits));
        loop.On(Phase.EndOfFrame, _atEndOfFrame.Check, nameof(Waits));
    }

    /// <summary>Goes on after the updates of a coming frame in which the condition holds; never in the running frame.</summary>
    public Task Until(Func<bool> condition, CancellationToken token = default)
    {
        var since = _clock.Frame;
        return _afterUpdate.Add(() => _clock.Frame > since && condition(), token);
    }

    public Task EndOfFrame(CancellationToken token = default) => _atEndOfFrame.Add(static () => true, token);

    internal void CancelAll()
    {
        _afterUpdate.CancelAll();
        _atEndOfFrame.CancelAll();
    }
}
