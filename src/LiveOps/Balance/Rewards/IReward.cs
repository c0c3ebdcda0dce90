using MessagePack;

namespace LiveOps;

/// <summary>What the player gets, item by item. An item of a kind that this version doesn't know is null.</summary>
[Union(0, typeof(Reward))]
public interface IReward
{
    IReadOnlyList<IRewardItem?>? Items { get; }
}
