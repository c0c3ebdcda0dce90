using Grpc.Core;

namespace LiveOps;

/// <summary>Answers that gRPC itself has no code for.</summary>
public static class ExtendedStatusCode
{
    /// <summary>The token of the player is no longer good; logging in again brings a new one.</summary>
    public const StatusCode AuthTokenRejected = (StatusCode)1000;
}
