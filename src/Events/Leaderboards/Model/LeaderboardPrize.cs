namespace Events;

/// <summary>The prize of one place, or of several in a row. It is saved with each run, so that the prizes of later runs don't change it.</summary>
public sealed class LeaderboardPrize
{
    /// <summary>The first and the last of its places.</summary>
    public int From, To;

    /// <summary>The chest in which the rewards come. None: they come without one.</summary>
    public LootBoxType Chest;

    public List<Reward> Rewards = [];
}

public static class LeaderboardPrizes
{
    /// <summary>The prize of a place; null when there is none. If several prizes name the place, the first counts.</summary>
    public static LeaderboardPrize? Of(this IEnumerable<LeaderboardPrize> prizes, int place) =>
        prizes.FirstOrDefault(prize => prize.From <= place && place <= prize.To);
}
