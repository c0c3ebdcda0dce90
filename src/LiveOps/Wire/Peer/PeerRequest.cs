using System.Net;

namespace LiveOps;

/// <summary>A call as the backend gets it. The body still carries its tag.</summary>
public sealed record PeerRequest(string Method, IReadOnlyDictionary<string, string> Headers, ReadOnlyMemory<byte> Body)
{
    /// <summary>None within the game itself.</summary>
    public IPAddress? Caller { get; init; }

    public string? GetHeader(string name) => Headers.GetValueOrDefault(name);
}
