using System.Net;
using System.Threading.RateLimiting;
using Grpc.Core;
using LiveOps;
using Microsoft.AspNetCore.Http;

namespace Backend;

/// <summary>
/// Takes calls from the network and brings their answers back. However many and however large they are, all of them share a fixed
/// amount of memory, each for a short time.
/// </summary>
sealed class Gate(BackendService service)
{
    const int Room = 16 * BackendService.MaxCallLength;

    /// <summary>Most messages are this small. They don't count towards that amount, so that large ones can't keep them out.</summary>
    const int SmallLength = 16 << 10;

    /// <summary>By then a game has given up.</summary>
    static readonly TimeSpan Patience = new BackendConnectionSettings().RequestTimeout;

    readonly ConcurrencyLimiter _room = new(new() { PermitLimit = Room });

    /// <summary>The backend answers one call after the other. Of each address only one stands in line, lest a single caller keeps all others waiting.</summary>
    readonly PartitionedRateLimiter<IPAddress> _line = PartitionedRateLimiter.Create<IPAddress, IPAddress>(home =>
        RateLimitPartition.GetConcurrencyLimiter(home, _ => new() { PermitLimit = 1, QueueLimit = int.MaxValue }));

    public async Task ServeAsync(HttpContext context)
    {
        var reply = await AnswerAsync(context.Request);
        using var seat = FindSeat(reply.Body.Length);
        if (seat is { IsAcquired: false })
            reply = PeerReply.Refuse(StatusCode.Unavailable);

        using var timeout = new CancellationTokenSource(Patience);
        using var hangUp = timeout.Token.Register(context.Abort);
        var response = context.Response;
        response.ContentType = "application/grpc";
        if (reply.Status == StatusCode.OK)
            await response.Body.WriteAsync(GrpcFrame.Wrap(reply.Body));
        else
            await response.StartAsync();
        response.AppendTrailer("grpc-status", $"{(int)reply.Status}");
        foreach (var (name, value) in reply.Trailers)
            response.AppendTrailer(name, value);
    }

    async Task<PeerReply> AnswerAsync(HttpRequest request)
    {
        var headers = request.Headers.ToDictionary(header => header.Key.ToLowerInvariant(), header => header.Value.ToString());
        var call = new PeerRequest(request.Path.Value!.TrimStart('/'), headers, default) { Caller = request.HttpContext.Connection.RemoteIpAddress };
        if (service.FindRefusal(call) is { } refusal)
            return PeerReply.Refuse(refusal);

        using var timeout = new CancellationTokenSource(Patience);
        try
        {
            var header = new byte[GrpcFrame.HeaderLength];
            await request.Body.ReadExactlyAsync(header, timeout.Token);
            var length = GrpcFrame.ReadLength(header);
            if (length > BackendService.MaxCallLength)
                return PeerReply.Refuse(StatusCode.InvalidArgument);

            using var seat = FindSeat(length);
            if (seat is { IsAcquired: false })
                return PeerReply.Refuse(StatusCode.Unavailable);
            var body = new byte[length];
            await request.Body.ReadExactlyAsync(body, timeout.Token);
            if (await request.Body.ReadAsync(header, timeout.Token) > 0)
                return PeerReply.Refuse(StatusCode.InvalidArgument);
            using var turn = await _line.AcquireAsync(Callers.GetHome(call.Caller!), cancellationToken: request.HttpContext.RequestAborted);
            return await service.HandleAsync(call with { Body = body });
        }
        catch (Exception error) when (error is InvalidDataException or EndOfStreamException)
        {
            return PeerReply.Refuse(StatusCode.InvalidArgument);
        }
        catch (Exception error) when (error is IOException or OperationCanceledException)
        {
            return PeerReply.Refuse(StatusCode.DeadlineExceeded);
        }
    }

    RateLimitLease? FindSeat(int length) => length > SmallLength ? _room.AttemptAcquire(Math.Min(length, Room)) : null;
}
