using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>How a wait ended that doesn't throw.</summary>
public enum Outcome { Done, Cancelled, TimedOut }

/// <summary>What can be done with running flows.</summary>
public static class Flow
{
    static readonly Logger Log = new(nameof(Flow));

    /// <summary>Lets the flow run on its own. Its failure is logged; its cancellation is nothing special.</summary>
    public static async void Detach(this Task flow, [CallerArgumentExpression(nameof(flow))] string name = "")
    {
        try
        {
            await flow;
        }
        catch (OperationCanceledException)
        {
        }
        catch (Exception exception)
        {
            Log.Error(exception, name);
        }
    }

    /// <summary>Tells of a cancellation instead of throwing it. Other failures are thrown.</summary>
    public static async Task<Outcome> Settle(this Task flow)
    {
        try
        {
            await flow;
            return Outcome.Done;
        }
        catch (OperationCanceledException)
        {
            return Outcome.Cancelled;
        }
    }

    /// <summary>Waits no longer than some real seconds. The flow itself goes on, and its result can be read once done.</summary>
    public static async Task<Outcome> Within(this Task flow, double seconds, CancellationToken token = default)
    {
        using var over = CancellationTokenSource.CreateLinkedTokenSource(token);
        var timeout = Wait.RealSeconds(seconds, over.Token);
        if (await Task.WhenAny(flow, timeout) == flow)
        {
            over.Cancel();
            return await flow.Settle();
        }
        return timeout.IsCanceled ? Outcome.Cancelled : Outcome.TimedOut;
    }

    /// <summary>Starts all, and cancels the others when the first has ended.</summary>
    /// <returns>The place of the first.</returns>
    public static async Task<int> Race(CancellationToken token, params Func<CancellationToken, Task>[] flows)
    {
        using var over = CancellationTokenSource.CreateLinkedTokenSource(token);
        var running = flows.Select(flow => flow(over.Token)).ToArray();
        var first = await Task.WhenAny(running);
        over.Cancel();
        foreach (var loser in running)
            if (loser != first)
                loser.Detach(nameof(Race));
        await first;
        return Array.IndexOf(running, first);
    }

    /// <summary>Cancels and disposes. Works even if the source has ended already, or if a listener fails.</summary>
    public static void End(this CancellationTokenSource? source)
    {
        if (source is null)
            return;
        try
        {
            source.Cancel();
        }
        catch (ObjectDisposedException)
        {
        }
        catch (Exception exception)
        {
            Log.Error(exception);
        }
        source.Dispose();
    }
}
