namespace Game;

/// <summary>A reward as documents hold it, with names in place of numbers.</summary>
public sealed class RewardJson
{
    string _id, _tp, _am, _src;

    /// <summary>For reading.</summary>
    public RewardJson() => (_id, _tp, _am, _src) = ("", "", "", "");

    public RewardJson(Reward reward) => (_id, _tp, _am, _src) = (reward.ID.ToString(), reward.Type.ToString(), reward.Amount, reward.Source.Value);

    /// <summary>Unknown names give nothing.</summary>
    public Reward ToReward()
    {
        Enum.TryParse(_id, out RewardId id);
        Enum.TryParse(_tp, out RewardType type);
        return new(id, type, _am, new(_src));
    }
}
