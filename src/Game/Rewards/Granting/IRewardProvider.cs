namespace Game;

/// <summary>
/// Gives the player rewards of some kind. A feature registers its own with the level's services; what nobody gives is kept
/// until somebody does.
/// </summary>
public interface IRewardProvider
{
    bool Gives(Reward reward);

    /// <summary>
    /// Gives the reward and shows it; the task ends with the show. The reward must be the player's, or on record as on its
    /// way to him, before the first wait: from then on nobody else remembers it.
    /// </summary>
    Task ApplyReward(Reward reward, Node? startPoint, float multiplier, string? sourceType, RewardAnimationSpeed speed)
    {
        ApplyImmediate(reward, multiplier, sourceType);
        return Task.CompletedTask;
    }

    /// <summary>Gives the reward without a show.</summary>
    /// <param name="sourceType">The quest, the offer or whatever it was in particular that gave the reward.</param>
    void ApplyImmediate(Reward reward, float multiplier, string? sourceType);

    /// <summary>Gives a reward that has waited until somebody gave it, or for its place. Its show, if it has one, waits for its turn.</summary>
    void ApplyKept(Reward reward, float multiplier, string? sourceType) => ApplyImmediate(reward, multiplier, sourceType);

    /// <summary>Where the reward can be given. Until the player is there, it is kept for him.</summary>
    RewardContext GetRewardContext(Reward reward) => RewardContext.Everywhere;

    /// <summary>The level wakes: what was still on its way when it ended has arrived.</summary>
    void FlushCache() { }

    /// <summary>The same, once events are awake too.</summary>
    void PostFlushCache() { }

    /// <summary>The level ends, and with it all that still flies.</summary>
    void Clear() { }
}
