using Grpc.Core;

namespace LiveOps;

/// <summary>What came back: a value, or a status that tells why there is none.</summary>
public sealed record RemoteReply(StatusCode Status, object? Value, Metadata Trailers);
