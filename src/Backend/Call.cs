using Grpc.Core;
using LiveOps;

namespace Backend;

/// <summary>A call being answered: who asks, and what he gets.</summary>
sealed class Call(DateTime now, RequestHashUtility hash, string requestId)
{
    readonly Dictionary<string, string> _trailers = new() { [HeaderName.RequestId] = requestId };

    public DateTime Now => now;
    public string? Token { get; init; }

    /// <summary>Null only in the call that tells who plays.</summary>
    public Player? Player { get; set; }

    public int UsrId => Player?.UsrId ?? throw new RpcException(new(ExtendedStatusCode.AuthTokenRejected, ""));

    public ResponseDto Response { get; } = new() { Timestamp = now };

    public void Refuse(ResponseError error) => Response.Errors = [error];

    public void Announce(string trailer, string value) => _trailers[trailer] = value;

    public PeerReply Reply(byte[] body) => new(StatusCode.OK, hash.AppendHash(body, requestId), _trailers);
}
