using System.Net;
using Grpc.Core;
using LiveOps;

namespace Backend;

/// <summary>A call being answered: who asks, and what he gets.</summary>
sealed class Call(DateTime now, RequestHashUtility hash, string requestId)
{
    readonly Dictionary<string, string> _trailers = new() { [HeaderName.RequestId] = requestId };

    public DateTime Now => now;
    public string? Token { get; init; }

    /// <summary>None within the game itself.</summary>
    public IPAddress? Caller { get; init; }

    /// <summary>Null in the calls that need none.</summary>
    public Player? Player { get; set; }

    public Device Device { get => field ?? throw new RpcException(new(ExtendedStatusCode.AuthTokenRejected, "")); set; }

    public int UsrId => Device.UsrId;

    public ResponseDto Response { get; } = new() { Timestamp = now };

    public void Refuse(ResponseError error) => Response.Errors = [error];

    public void Announce(string trailer, string value) => _trailers[trailer] = value;

    public PeerReply Reply(byte[] body) => new(StatusCode.OK, hash.AppendHash(body, requestId), _trailers);
}
