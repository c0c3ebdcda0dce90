using Grpc.Core;

namespace LiveOps;

/// <summary>One call on its way through the filters. The headers are its own.</summary>
public sealed class RemoteCall(string method, byte[] body, CallMode mode)
{
    /// <summary>"IUserApiService/OpenGameAsync".</summary>
    public string Method => method;

    public byte[] Body => body;
    public CallMode Mode => mode;
    public Metadata Headers { get; } = [];

    public string RequestId => Headers.GetValue(HeaderName.RequestId) ?? "";
}
