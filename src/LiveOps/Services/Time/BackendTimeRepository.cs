namespace LiveOps;

/// <summary>The time of the backend, by which events and offers run, whatever the clock of the machine says.</summary>
public sealed class BackendTimeRepository(TimeProvider time) : IBackendRepository
{
    TimeSpan _offset;

    /// <summary>The backend has answered.</summary>
    public event Action? Changed;

    public DateTime UtcNow => time.GetUtcNow().UtcDateTime + _offset;

    /// <summary>When the backend answered last, by its own clock.</summary>
    public DateTime LastServerUtcStamp { get; private set; }

    public void Update(ResponseDto response)
    {
        LastServerUtcStamp = response.Timestamp;
        _offset = response.Timestamp - time.GetUtcNow().UtcDateTime;
        Changed.RaiseSafely();
    }
}
