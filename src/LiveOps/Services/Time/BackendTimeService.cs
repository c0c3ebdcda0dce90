namespace LiveOps;

/// <summary>The time of the backend for the game.</summary>
public sealed class BackendTimeService(TimeApiService api, BackendTimeRepository repository)
{
    public DateTime UtcNow => repository.UtcNow;

    /// <inheritdoc cref="BackendTimeRepository.Offset"/>
    public TimeSpan Offset => repository.Offset;

    /// <inheritdoc cref="BackendTimeRepository.LastServerUtcStamp"/>
    public DateTime LastServerUtcStamp => repository.LastServerUtcStamp;

    /// <summary>Asks the backend; null when it doesn't answer.</summary>
    public async Task<DateTime?> GetServerUtcStampAsync() => (await api.GetTimeAsync())?.Timestamp;
}
