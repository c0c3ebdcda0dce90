namespace LiveOps;

/// <summary>A call as the backend gets it. The body still carries its tag.</summary>
public sealed record PeerRequest(string Method, IReadOnlyDictionary<string, string> Headers, ReadOnlyMemory<byte> Body)
{
    public string? GetHeader(string name) => Headers.GetValueOrDefault(name);
}
