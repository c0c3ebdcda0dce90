namespace LiveOps;

/// <summary>An event that the player has: announced, running, or joined.</summary>
public sealed class EventState(EventStateDto dto, IEventSettings settings, BackendTimeRepository time)
{
    public EventStateDto Dto { get; internal set; } = dto;
    public IEventSettings Settings { get; internal set; } = settings;

    public int EvtId => Dto.EvtId;
    public string SettingsId => Settings.Id;
    public string ExternalId => Settings.ExternalId;
    public bool HasLeaderboard => Settings.HasLeaderboard;
    public IReadOnlyList<string> BalanceKeys => Settings.BalanceKeys ?? [];

    public DateTime StartDate => Dto.StartDate;

    /// <summary>Joining may set an end of the player's own.</summary>
    public DateTime EndDate => Dto.EndDate;
    public DateTime OriginalEndDate => Dto.OriginalEndDate;

    public bool IsAnnounced => time.UtcNow < StartDate;
    public bool IsActive => !IsAnnounced && time.UtcNow < EndDate;
    public bool IsJoined => Dto.IsJoined;
    public DateTime? JoinTime => Dto.JoinTime;
    public double Score => Dto.Score;

    public TimeSpan StartTimeRemaining => IsAnnounced ? StartDate - time.UtcNow : TimeSpan.Zero;
    public TimeSpan EndTimeRemaining => IsActive ? EndDate - time.UtcNow : TimeSpan.Zero;

    public bool Overlaps(DateTime start, DateTime end) => start < EndDate && StartDate < end;
}
