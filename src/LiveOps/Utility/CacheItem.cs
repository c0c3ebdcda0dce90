namespace LiveOps;

/// <summary>Something that is good until a certain time.</summary>
public readonly record struct CacheItem<T>(T Data, DateTime Expiration)
{
    static readonly TimeSpan DefaultLifetime = TimeSpan.FromHours(1);

    /// <summary>Without a lifetime in the balance it is good for an hour.</summary>
    public static CacheItem<T> For(T data, DateTime now, TimeSpan? lifetime) =>
        new(data, now + (lifetime > TimeSpan.Zero ? lifetime.Value : DefaultLifetime));
}
