namespace LiveOps;

/// <summary>Where the backend is, and how to get there.</summary>
public sealed record BackendAddress(Uri Uri, HttpMessageHandler Transport)
{
    public static BackendAddress OnNetwork(Uri uri) => new(uri, new SocketsHttpHandler
    {
        ConnectTimeout = TimeSpan.FromSeconds(7),
        PooledConnectionIdleTimeout = TimeSpan.FromMinutes(15),
    });
}
