namespace Stories;

/// <summary>What the player leaves in its drawers at the end of a state comes with the rewards of its last level.</summary>
sealed class EvidenceLeftovers(Evidence evidence, GameStats stats) : IExtraRewards
{
    readonly int _level = stats.LevelNumber;

    public IEnumerable<Reward> GetRewards(RewardSource occasion)
    {
        var left = occasion == RewardSource.LevelUp && Campaign.State(_level + 1) != evidence.Case.State ? evidence.GetGems(evidence.Ready) : 0;
        return left > 0 ? [new(RewardId.CurrencyGem, RewardType.Currency, left, RewardSource.EvidenceBattlePass)] : [];
    }

    /// <summary>The player has moved on, and has been paid.</summary>
    public void OnLevelUpped()
    {
        if (Campaign.State(stats.LevelNumber) != evidence.Case.State)
            evidence.Note([.. evidence.Drawers.Where(drawer => !drawer.IsSecret || evidence.HasPass)]);
    }
}
