using MessagePack;

namespace LiveOps;

/// <summary>One thing that a reward gives.</summary>
[Union(0, typeof(RewardItem))]
[Union(1, typeof(ChestRewardItem))]
[Union(2, typeof(ManagerCardRewardItem))]
[Union(3, typeof(VaultCardRewardItem))]
[Union(4, typeof(BoosterRewardItem))]
[Union(5, typeof(ConstMoneyRewardItem))]
[Union(6, typeof(RandomRewardItem))]
[Union(7, typeof(FrameRewardItem))]
[Union(8, typeof(CarRewardItem))]
public interface IRewardItem
{
    ItemType Type { get; }
    int Count { get; }
}
