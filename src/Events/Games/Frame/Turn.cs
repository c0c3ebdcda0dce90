namespace Events;

/// <summary>The result of a move in a game: already decided and saved, and still to be acted out.</summary>
/// <param name="Show">Acts it out. Cancelled when the player leaves, or the event ends.</param>
/// <param name="Prizes">What the player has won. It is promised to him from the start, and given after the show.</param>
public sealed record Turn(Func<CancellationToken, Task> Show, params IReadOnlyList<Reward> Prizes)
{
    /// <summary>Where the icon of each prize flies from, if the player has seen the show.</summary>
    public Func<int, Node?> From { get; init; } = static _ => null;

    /// <summary>Gives the prizes in another way to a player who has seen the show. Null: they fly.</summary>
    public Func<Task>? Give { get; init; }

    /// <summary>Prizes with a show of their own come before those that only fly.</summary>
    public bool BeginsWithShows { get; init; }

    /// <summary>What gives the prizes, for the event log. Null: the game.</summary>
    public string? Source { get; init; }

    /// <summary>Acts the move out, and gives its prizes even if the show is cancelled.</summary>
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
            // If the level ends during the show, the next level gives what was promised.
            if (isSeen && Give is not null)
                await Give();
            else if (!level.Token.IsCancellationRequested)
                await rewards.ApplyRewardsSimultaneously(Prizes, prize => isSeen ? From(prize) : null, addToCache: false, sourceType: Source, simultaneousFirst: !BeginsWithShows);
        }
    }
}
