namespace LiveOps;

/// <summary>Where the backend is, and how to get there. Every client has a transport of its own, which ends with it.</summary>
public sealed record BackendAddress(Uri Uri, Func<HttpMessageHandler> CreateTransport)
{
    /// <summary>Other machines are only called over an encrypted connection, for the calls hold the keys to the player's game.</summary>
    public static bool IsSafe(Uri uri) => uri.Scheme == Uri.UriSchemeHttps || (uri.Scheme == Uri.UriSchemeHttp && uri.IsLoopback);

    public static BackendAddress OnNetwork(Uri uri)
    {
        if (!IsSafe(uri)) throw new ArgumentException($"Not encrypted: {uri}", nameof(uri));
        return new(uri, () => new SocketsHttpHandler
        {
            // A redirection would take keys and saved game along, to whichever place it names.
            AllowAutoRedirect = false,
            ConnectTimeout = TimeSpan.FromSeconds(7),
            PooledConnectionIdleTimeout = TimeSpan.FromMinutes(15),
        });
    }
}
