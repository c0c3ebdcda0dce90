namespace LiveOps;

/// <summary>What the time of a load went into.</summary>
public sealed class InitialLoadStats
{
    public TimeSpan BalanceLoad { get; internal set; }
    public TimeSpan BalanceDownload { get; internal set; }
    public int BalanceDownloadBytes { get; internal set; }
    public TimeSpan OpenGame { get; internal set; }
    public TimeSpan OpenGameRepeat { get; internal set; }
    public int OpenGameCount { get; internal set; }
}
