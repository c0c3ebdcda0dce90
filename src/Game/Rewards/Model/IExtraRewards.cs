namespace Game;

/// <summary>Adds rewards of a feature's own to those of an occasion.</summary>
public interface IExtraRewards
{
    /// <summary>Asked when they are shown and again when they are given, so that the answer has to be the same.</summary>
    /// <param name="occasion"><see cref="RewardSource.LevelUp"/> or <see cref="RewardSource.ZoneUnlocked"/>.</param>
    IEnumerable<Reward> GetRewards(RewardSource occasion);
}
