using MessagePack;

namespace LiveOps;

/// <summary>What the player gets, item by item. An item of a kind that this version doesn't know is null.</summary>
[Union(0, typeof(Reward))]
public interface IReward
{
    IReadOnlyList<IRewardItem?>? Items { get; }
}

/// <summary>A reward written down as a list of items.</summary>
[MessagePackObject]
public sealed record Reward : IReward
{
    [Key(0)] public IReadOnlyList<IRewardItem?>? Items { get; init; }

    public static Reward Of(params IReadOnlyList<IRewardItem> items) => new() { Items = items };

    public override string ToString() => $"({string.Join("; ", Items ?? [])})";
}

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

/// <summary>The ids that the backend knows for rewards. The game reads its own maps.</summary>
[MessagePackObject]
public sealed record RewardSettings
{
    [Key(0)] public EmptySettings? Common { get; init; }
    [Key(1)] public IReadOnlyDictionary<ItemType, string>? CurrencyMap { get; init; }
    [Key(2)] public IReadOnlyDictionary<ChestType, string>? ChestMap { get; init; }
    [Key(3)] public IReadOnlyDictionary<ManagerCardType, string>? ManagerCardMap { get; init; }
    [Key(4)] public IReadOnlyDictionary<VaultCardType, string>? VaultCardMap { get; init; }
    [Key(5)] public IReadOnlyDictionary<BoosterType, string>? BoosterMap { get; init; }
    [Key(6)] public IReadOnlyDictionary<ItemType, string>? RandomRewardMap { get; init; }
    [Key(7)] public IReadOnlyDictionary<FrameType, string>? FrameMap { get; init; }
    [Key(8)] public IReadOnlyDictionary<CarType, string>? CarMap { get; init; }
}
