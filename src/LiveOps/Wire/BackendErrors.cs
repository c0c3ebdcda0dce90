using Grpc.Core;

namespace LiveOps;

/// <summary>Sorts failures by what can be done about them.</summary>
static class BackendErrors
{
    /// <summary>Logging in again may help.</summary>
    public static bool IsAuthentication(Exception error) => error is RpcException
    {
        StatusCode: StatusCode.Unauthenticated or StatusCode.PermissionDenied or ExtendedStatusCode.AuthTokenRejected
    };

    /// <summary>The same call would fail the same way.</summary>
    public static bool IsFinal(Exception error) =>
        IsAuthentication(error)
        || error is ResponseLoadException or ObjectDisposedException
        || error is RpcException
        {
            StatusCode: StatusCode.FailedPrecondition or StatusCode.InvalidArgument or StatusCode.Unimplemented
        };
}

/// <summary>Answers that gRPC itself has no code for.</summary>
public static class ExtendedStatusCode
{
    /// <summary>The token of the player is no longer good; logging in again brings a new one.</summary>
    public const StatusCode AuthTokenRejected = (StatusCode)1000;
}

/// <summary>A good answer could not be taken in; asking again would not help.</summary>
public sealed class ResponseLoadException(string message, Exception? cause = null) : Exception(message, cause);
