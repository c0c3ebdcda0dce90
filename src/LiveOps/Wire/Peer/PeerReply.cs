using Grpc.Core;

namespace LiveOps;

/// <summary>An answer as the backend gives it.</summary>
public sealed record PeerReply(StatusCode Status, byte[] Body, IReadOnlyDictionary<string, string> Trailers)
{
    public static PeerReply Refuse(StatusCode status) => new(status, [], new Dictionary<string, string>());
}
