namespace Game;

/// <summary>How several rewards are put before the player.</summary>
public static class RewardLists
{
    /// <summary>The rewards as they stand on cards: as the player gets them, equal ones on one card, without those that have none.</summary>
    public static IReadOnlyList<Reward> AsCards(this IEnumerable<Reward> rewards)
    {
        var cards = new List<Reward>();
        foreach (var reward in rewards.Where(reward => reward.HasPreview).Select(FeatureLooks.Exchange))
            if (cards.FindIndex(card => card.SharesCardWith(reward)) is >= 0 and var index)
                cards[index] = cards[index].MergedWith(reward);
            else
                cards.Add(reward);
        return cards;
    }

    /// <summary>Adds up equal rewards, wherever they come from, and keeps the order in which they first come.</summary>
    public static IReadOnlyList<Reward> Summed(this IEnumerable<Reward> rewards)
    {
        var sums = new List<Reward>();
        foreach (var reward in rewards)
            if (sums.FindIndex(reward.CanMerge) is >= 0 and var known)
                sums[known] = sums[known].MergedWith(reward);
            else
                sums.Add(reward);
        return sums;
    }

    /// <summary>Only what is counted adds up, and only what is worth the same: where a reward comes from can make it larger.</summary>
    public static bool SharesCardWith(this Reward reward, Reward other) =>
        reward.Source == other.Source && FeatureLooks.Exchange(reward) is { Type: RewardType.Currency or RewardType.Chest or RewardType.Manager or RewardType.ManagerRandom } card
            && card.CanMerge(FeatureLooks.Exchange(other));

    /// <summary>The rarest first.</summary>
    public static IEnumerable<Reward> ByRarity(this IEnumerable<Reward> rewards) => rewards.OrderByDescending(reward => RewardLooks.Of(reward).Rarity.Rank);
}
