namespace Game;

/// <summary>Hears what the player is given, and from where.</summary>
public interface IRewardLog
{
    /// <param name="sourceId">The quest, the offer or whatever it was in particular; otherwise the same as the type.</param>
    void OnReward(string sourceType, string sourceId, string type, int amount, string itemName, float balanceAfter);
}

public static class RewardLogs
{
    /// <summary>Tells the logs what a reward has brought.</summary>
    /// <param name="sourceType">The quest, the offer or whatever it was in particular that gave the reward.</param>
    public static void Note(this IEnumerable<IRewardLog> logs, Reward reward, string? sourceType, string type, int amount, string itemName, float balanceAfter)
    {
        foreach (var log in logs)
            log.OnReward(reward.Source.Value, sourceType ?? reward.Source.Value, type, amount, itemName, balanceAfter);
    }
}
