namespace Events;

/// <summary>Lets a show be skipped at any moment. However it ends, all stands as if it had been seen to its end.</summary>
sealed class Curtain : IDisposable
{
    CancellationTokenSource _skipping = new();

    public void Skip()
    {
        var skipped = _skipping;
        _skipping = new();
        skipped.End();
    }

    /// <param name="act">What is seen.</param>
    /// <param name="end">Puts everything where it belongs.</param>
    public async Task Play(Func<CancellationToken, Task> act, Action end, CancellationToken token)
    {
        using var either = CancellationTokenSource.CreateLinkedTokenSource(token, _skipping.Token);
        try
        {
            await act(either.Token);
        }
        catch (OperationCanceledException) when (!token.IsCancellationRequested)
        {
        }
        finally
        {
            end();
        }
    }

    public void Dispose() => _skipping.End();
}
