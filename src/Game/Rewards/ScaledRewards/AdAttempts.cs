namespace Game;

/// <summary>How often a commercial can be watched for something. Used attempts come back one by one, or all together.</summary>
public sealed record AdAttempts(string AttemptsKey, string TimeKey, int Total, TimeSpan Cooldown)
{
    /// <summary>After a cooldown all used attempts are back, and not just one.</summary>
    public bool ComeTogether { get; init; }

    /// <summary>A player who gets the reward without watching has one attempt at a time.</summary>
    public AdAttempts For(RewardedPlacement placement, MAds ads) => ads.IsFree(placement) ? this with { Total = 1 } : this;

    /// <returns>With the time until more come back; zero when all are there.</returns>
    public (int Left, TimeSpan UntilNext) At(FairClock time)
    {
        var passed = time.Now - time.GetBegin(TimeKey) ?? Cooldown * Total;
        var left = (int)Math.Min(Total, PrefsManager.GetInt(AttemptsKey, Total) + passed.Ticks / Cooldown.Ticks * (ComeTogether ? Total : 1));
        return (left, left == Total ? TimeSpan.Zero : Cooldown - TimeSpan.FromTicks(passed.Ticks % Cooldown.Ticks));
    }

    /// <summary>The wait for the next goes on where it was.</summary>
    public void Use(FairClock time)
    {
        var (left, untilNext) = At(time);
        PrefsManager.SetInt(AttemptsKey, Math.Max(0, left - 1));
        PrefsManager.SetTime(TimeKey, left == Total ? time.Now : time.Now + untilNext - Cooldown);
    }
}
