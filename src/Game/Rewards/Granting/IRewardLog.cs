namespace Game;

/// <summary>Hears what the player is given, and from where.</summary>
public interface IRewardLog
{
    /// <param name="sourceId">The quest, the offer or whatever it was in particular; otherwise the same as the type.</param>
    void OnReward(string sourceType, string sourceId, string type, int amount, string itemName, float balanceAfter);
}
