namespace Events;

/// <summary>What has just been decided and saved in a game, and is acted out now.</summary>
/// <param name="Show">Called off when the player leaves, or the event ends.</param>
/// <param name="Prizes">His from the start. They come to him after the show, however it ends.</param>
public sealed record Turn(Func<CancellationToken, Task> Show, params IReadOnlyList<Reward> Prizes)
{
    /// <summary>Where the icons of a prize fly from, if he has seen the show.</summary>
    public Func<int, Node?> From { get; init; } = static _ => null;

    /// <summary>What in particular gives them, for the log of events. None: the game.</summary>
    public string? Source { get; init; }

    /// <summary>Acts it out, and gives what was promised, however the show ends.</summary>
    internal async Task PlayAsync(RewardService rewards, Linker level, CancellationToken token)
    {
        var isSeen = false;
        try
        {
            await Show(token);
            isSeen = true;
        }
        finally
        {
            // What is promised when a level ends is given in the next one.
            if (!level.Token.IsCancellationRequested)
                await rewards.ApplyRewardsSimultaneously(Prizes, prize => isSeen ? From(prize) : null, addToCache: false, sourceType: Source);
        }
    }
}
