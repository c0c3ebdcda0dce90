namespace Features;

/// <summary>Each finished level brings chests with cars.</summary>
sealed class LevelUpCarChest(AutoparkBalance balance, CollectionChoice choice, GameStats stats) : IExtraRewards
{
    public IEnumerable<Reward> GetRewards(RewardSource source)
    {
        if (choice.IsCars && source == RewardSource.LevelUp && AutoparkBalance.ByState(balance.LevelUpRewards, stats.LevelNumber).Chests is > 0 and var chests)
            yield return AutoparkRewards.Chest(chests, source);
    }
}
