using Engine;
using Grpc.Core;

namespace LiveOps;

/// <summary>Repeats a failed call, then gives up with an empty reply whose status tells why.</summary>
public sealed class RetryFilter(
    BackendConnectionSettings settings, TimeProvider time, Random random) : ICallFilter
{
    static readonly Logger Log = Logger.For<RetryFilter>();

    /// <summary>Since when nobody has answered. All calls share their patience, for they wait for each other, and the player may wait for the last.</summary>
    DateTimeOffset? _awaySince;

    public async Task<RemoteReply> SendAsync(RemoteCall call, Func<Task<RemoteReply>> next)
    {
        for (var attempt = 1; ; attempt++)
        {
            try
            {
                var reply = await next();
                _awaySince = null;
                return reply;
            }
            catch (Exception error) when (!call.Mode.Cancellation.IsCancellationRequested)
            {
                _awaySince = error is RpcException { StatusCode: StatusCode.Unavailable } ? _awaySince ?? time.GetUtcNow() : null;
                var hasPatience = _awaySince is { } since ? time.GetUtcNow() < since + settings.RequestTimeout * settings.Retries : attempt < settings.Retries;
                if (BackendErrors.IsFinal(error) || !call.Mode.RetriesForever && !hasPatience)
                    return GiveUp(call, error);
            }
            call.Headers.Set(HeaderName.IsRetry, "True");
            await Task.Delay(GetPause(call, attempt), time, call.Mode.Cancellation);
        }
    }

    TimeSpan GetPause(RemoteCall call, int attempt)
    {
        var pause = random.Next(settings.RetryDelay);
        if (!call.Mode.RetriesForever || attempt < settings.Retries)
            return pause;
        var step = Math.Clamp(attempt - 1 - settings.Retries, 0, settings.InfiniteRetryDelays.Count - 1);
        return pause + settings.InfiniteRetryDelays[step];
    }

    RemoteReply GiveUp(RemoteCall call, Exception error)
    {
        // Being offline is nobody's fault, and neither is a client that was stopped on the way.
        if (error is RpcException { StatusCode: StatusCode.Unavailable })
            Log.Warning($"{call.Method}: The backend doesn't answer");
        else if (error is RpcException { StatusCode: ExtendedStatusCode.AuthTokenRejected })
            Log.Info($"{call.Method}: The login has run out");
        else if (error is not ObjectDisposedException)
            Log.Error(error, $"{call.Method}: All tries failed");
        return new(BackendErrors.IsAuthentication(error) ? StatusCode.Unauthenticated : StatusCode.Aborted, null, []);
    }
}
