using Engine;
using Grpc.Core;

namespace LiveOps;

/// <summary>Repeats a failed call, then gives up with an empty reply whose status tells why.</summary>
public sealed class RetryFilter(
    BackendConnectionSettings settings, TimeProvider time, Random random) : ICallFilter
{
    static readonly Logger Log = Logger.For<RetryFilter>();

    /// <summary>If nobody has called for so long, the next failure begins another outage.</summary>
    static readonly TimeSpan Memory = TimeSpan.FromMinutes(5);

    /// <summary>While nobody answers. All calls share their patience, for they wait for each other, and the player may wait for the last.</summary>
    (DateTimeOffset Since, DateTimeOffset Latest)? _outage;

    public async Task<RemoteReply> SendAsync(RemoteCall call, Func<Task<RemoteReply>> next)
    {
        for (var attempt = 1; ; attempt++)
        {
            var sent = time.GetUtcNow();
            try
            {
                var reply = await next();
                _outage = null;
                return reply;
            }
            catch (Exception error) when (!call.Mode.Cancellation.IsCancellationRequested)
            {
                _outage = error is RpcException { StatusCode: StatusCode.Unavailable } ? FollowOutage(sent) : null;
                var hasPatience = _outage is var (since, now) ? now - since < settings.RequestTimeout * settings.Retries : attempt < settings.Retries;
                if (BackendErrors.IsFinal(error) || !call.Mode.RetriesForever && !hasPatience)
                    return GiveUp(call, error);
            }
            call.Headers.Set(HeaderName.IsRetry, "True");
            await Task.Delay(GetPause(call, attempt), time, call.Mode.Cancellation);
        }
    }

    (DateTimeOffset, DateTimeOffset) FollowOutage(DateTimeOffset sent)
    {
        var now = time.GetUtcNow();
        // Somebody may also have set the machine's clock back.
        if (_outage is var (since, latest) && now >= latest && now - latest < Memory)
            return (since, now);
        // The player has waited since the call was sent, unless the machine slept meanwhile.
        return (now - sent is var wait && wait > TimeSpan.Zero && wait < 2 * settings.RequestTimeout ? sent : now, now);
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
