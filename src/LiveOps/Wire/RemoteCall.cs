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

/// <summary>What a caller asks of a call beyond its result. Some are made until they succeed, for the game cannot go on without.</summary>
/// <param name="CanWait">It comes after all that the player may be waiting for.</param>
public readonly record struct CallMode(bool RetriesForever = false, CancellationToken Cancellation = default, bool CanWait = false);

/// <summary>What came back: a value, or a status that tells why there is none.</summary>
public sealed record RemoteReply(StatusCode Status, object? Value, Metadata Trailers);

/// <summary>A step that every call passes on its way out and back.</summary>
public interface ICallFilter
{
    Task<RemoteReply> SendAsync(RemoteCall call, Func<Task<RemoteReply>> next);
}
