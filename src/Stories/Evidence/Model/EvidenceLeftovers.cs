namespace Stories;

/// <summary>Gems that the player leaves in the drawers of a state come with the rewards of its last level.</summary>
sealed class EvidenceLeftovers(Evidence evidence, GameStats stats) : IExtraRewards
{
    readonly int _level = stats.LevelNumber;

    public IEnumerable<Reward> GetRewards(RewardSource occasion)
    {
        var left = occasion == RewardSource.LevelUp && Campaign.State(_level + 1) != evidence.Case.State ? evidence.GetPlainGems(evidence.Ready) : 0;
        return left > 0 ? [new(RewardId.CurrencyGem, RewardType.Currency, left, RewardSource.EvidenceBattlePass)] : [];
    }

    /// <summary>Once the player is in the next state, those gems are paid, so the drawers are empty.</summary>
    public void OnLevelUpped()
    {
        if (Campaign.State(stats.LevelNumber) != evidence.Case.State)
            evidence.Note([.. evidence.Drawers.Where(drawer => !drawer.IsSecret || evidence.HasPass)]);
    }
}
