using System.Threading.RateLimiting;
using Grpc.Core;
using LiveOps;
using Microsoft.AspNetCore.Http;

namespace Backend;

/// <summary>Takes calls from the network. However many come, however long or slow: they share a fixed room, each for a short time.</summary>
sealed class Gate(BackendService service)
{
    /// <summary>Most calls are this small. They need no room, so that large ones can't keep them out.</summary>
    const int SmallLength = 8 << 10;

    /// <summary>By then a game has given up.</summary>
    static readonly TimeSpan Patience = new BackendConnectionSettings().RequestTimeout;

    readonly ConcurrencyLimiter _room = new(new() { PermitLimit = 16 * BackendService.MaxCallLength });

    public async Task<PeerReply> PassAsync(HttpRequest request)
    {
        var headers = request.Headers.ToDictionary(header => header.Key.ToLowerInvariant(), header => header.Value.ToString());
        var call = new PeerRequest(request.Path.Value!.TrimStart('/'), headers, default);
        if (service.FindRefusal(call) is { } refusal) return PeerReply.Refuse(refusal);

        using var timeout = new CancellationTokenSource(Patience);
        try
        {
            var header = new byte[GrpcFrame.HeaderLength];
            await request.Body.ReadExactlyAsync(header, timeout.Token);
            var length = GrpcFrame.ReadLength(header);
            if (length > BackendService.MaxCallLength) return PeerReply.Refuse(StatusCode.InvalidArgument);

            using var seat = _room.AttemptAcquire(length > SmallLength ? length : 0);
            if (length > SmallLength && !seat.IsAcquired) return PeerReply.Refuse(StatusCode.Unavailable);
            var body = new byte[length];
            await request.Body.ReadExactlyAsync(body, timeout.Token);
            var isWhole = await request.Body.ReadAsync(header, timeout.Token) == 0;
            return isWhole ? await service.HandleAsync(call with { Body = body }) : PeerReply.Refuse(StatusCode.InvalidArgument);
        }
        catch (Exception error) when (error is InvalidDataException or IOException or OperationCanceledException)
        {
            return PeerReply.Refuse(error is InvalidDataException or EndOfStreamException ? StatusCode.InvalidArgument : StatusCode.DeadlineExceeded);
        }
    }
}
