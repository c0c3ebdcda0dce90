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
