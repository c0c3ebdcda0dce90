namespace Events;

/// <summary>
/// The acts of a show, which can be broken off at any moment. Whether an act plays to its end, is skipped or is cancelled: afterwards, all looks as
/// if it had been seen.
/// </summary>
sealed class Acts : IDisposable
{
    CancellationTokenSource _skipping = new();
    int _playing;

    /// <summary>Something is playing that can be skipped.</summary>
    public bool ArePlaying => _playing > 0;

    public void Skip()
    {
        var skipped = _skipping;
        _skipping = new();
        skipped.End();
    }

    /// <param name="motion">Moves everything to its place, even when it is completed early.</param>
    public Task Play(Tween motion, CancellationToken token) => Play(async left =>
    {
        using var finishing = left.Register(() => motion.Complete(withCallbacks: true));
        await motion.Unscaled();
    }, () => { }, token);

    /// <param name="act">What is seen.</param>
    /// <param name="end">Puts everything where it belongs afterwards.</param>
    public async Task Play(Func<CancellationToken, Task> act, Action end, CancellationToken token)
    {
        using var either = CancellationTokenSource.CreateLinkedTokenSource(token, _skipping.Token);
        _playing++;
        try
        {
            await act(either.Token);
        }
        catch (OperationCanceledException) when (!token.IsCancellationRequested)
        {
        }
        finally
        {
            _playing--;
            end();
        }
        token.ThrowIfCancellationRequested();
    }

    public void Dispose() => _skipping.End();
}
