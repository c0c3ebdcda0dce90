using System.Collections.Concurrent;

namespace Engine;

/// <summary>
/// Keeps awaited flows on the game's thread. What completes there goes on inside the call that completes it; what
/// completes elsewhere is posted here and goes on after the running phase.
/// </summary>
public sealed class MainThread : SynchronizationContext
{
    readonly ConcurrentQueue<(SendOrPostCallback Callback, object? State)> _posted = new();
    readonly Thread _thread = Thread.CurrentThread;

    public override void Post(SendOrPostCallback callback, object? state) => _posted.Enqueue((callback, state));

    public override void Send(SendOrPostCallback callback, object? state)
    {
        if (Thread.CurrentThread == _thread)
            callback(state);
        else
            throw new NotSupportedException("Other threads post to the game; they don't wait for it.");
    }

    public override SynchronizationContext CreateCopy() => this;

    /// <summary>Runs what was posted, and what that posts, until nothing is left.</summary>
    internal void Drain()
    {
        while (_posted.TryDequeue(out var posted))
            try
            {
                posted.Callback(posted.State);
            }
            catch (Exception exception)
            {
                Logger.For<MainThread>().Error(exception);
            }
    }
}
