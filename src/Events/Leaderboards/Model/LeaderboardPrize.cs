namespace Events;

/// <summary>What each of some places gets. It is saved with a run, so that a later run's prizes change nothing about it.</summary>
public sealed class LeaderboardPrize
{
    /// <summary>The first of the places, and the last.</summary>
    public int From, To;

    /// <summary>Comes in this chest. None: as it is.</summary>
    public LootBoxType Chest;

    public List<Reward> Rewards = [];
}

public static class LeaderboardPrizes
{
    /// <summary>None when the place pays nothing. Where two cover a place, the first counts.</summary>
    public static LeaderboardPrize? Of(this IEnumerable<LeaderboardPrize> prizes, int place) =>
        prizes.FirstOrDefault(prize => prize.From <= place && place <= prize.To);
}
