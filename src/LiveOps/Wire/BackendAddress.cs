namespace LiveOps;

/// <summary>Where the backend is, and how to get there. Every client has a transport of its own, which ends with it.</summary>
public sealed record BackendAddress(Uri Uri, Func<HttpMessageHandler> CreateTransport)
{
    /// <summary>How long to wait for an answer, in real time, in place of what callers allow a network.</summary>
    public TimeSpan? Patience { get; init; }

    /// <summary>The backend is a part of the game.</summary>
    public bool IsInProcess { get; private init; }

    /// <summary>Ends the names of what a machine remembers of this backend only.</summary>
    public string Mark => IsInProcess ? "" : $"@{Uri.IdnHost}";

    /// <summary>Nothing gets lost within a process: a late answer only means a busy machine, and asking again would not help.</summary>
    public static BackendAddress InProcess(Func<PeerRequest, Task<PeerReply>> answer) =>
        new(new("http://backend"), () => new InProcessTransport(answer)) { Patience = TimeSpan.FromMinutes(3), IsInProcess = true };

    /// <summary>Other machines are only called over an encrypted connection, for the calls hold the keys to the player's game.</summary>
    public static bool IsSafe(Uri uri) => uri.Scheme == Uri.UriSchemeHttps || (uri.Scheme == Uri.UriSchemeHttp && uri.IsLoopback);

    public static BackendAddress OnNetwork(Uri uri)
    {
        if (!IsSafe(uri))
            throw new ArgumentException($"Not encrypted: {uri}", nameof(uri));
        return new(uri, () => new SocketsHttpHandler
        {
            // A redirection would take keys and saved game along, to whichever place it names.
            AllowAutoRedirect = false,
            // Calls within the machine may be unencrypted, so they must not leave it by way of a proxy.
            UseProxy = !uri.IsLoopback,
            ConnectTimeout = TimeSpan.FromSeconds(7),
            PooledConnectionIdleTimeout = TimeSpan.FromMinutes(15),
            // A machine that wakes up or changes its network isn't told that the old connection leads nowhere. Without these questions, all calls would go
            // that way until the system gives it up, after a quarter of an hour. An answer has as long as one to a call.
            KeepAlivePingPolicy = HttpKeepAlivePingPolicy.WithActiveRequests,
            KeepAlivePingDelay = TimeSpan.FromSeconds(1),
            KeepAlivePingTimeout = TimeSpan.FromSeconds(7),
        });
    }
}

/// <summary>A backend and the keys to it.</summary>
/// <param name="SecretKey">The key by which both sides prove their messages.</param>
public sealed record BackendAccess(BackendAddress Address, string ApiKey, string SecretKey)
{
    public override string ToString() => $"{Address.Uri}";
}

/// <summary>How patient the client is with the backend.</summary>
public sealed record BackendConnectionSettings
{
    public int Retries { get; init; } = 3;
    public Range<TimeSpan> RetryDelay { get; init; } = new(TimeSpan.FromSeconds(1.5), TimeSpan.FromSeconds(3));
    public TimeSpan RequestTimeout { get; init; } = TimeSpan.FromSeconds(7);

    /// <summary>What calls that never give up wait on top, longer each time.</summary>
    public IReadOnlyList<TimeSpan> InfiniteRetryDelays { get; init; } =
        [TimeSpan.FromSeconds(5), TimeSpan.FromSeconds(10), TimeSpan.FromSeconds(20), TimeSpan.FromSeconds(30)];

    /// <summary>A longer answer is cut off.</summary>
    public int MaxReplyLength { get; init; } = BalanceSerializer.MaxLength;
}
