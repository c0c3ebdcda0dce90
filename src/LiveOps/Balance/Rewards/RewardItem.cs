using MessagePack;

namespace LiveOps;

/// <summary>An amount of a currency.</summary>
[MessagePackObject]
public sealed record RewardItem : IRewardItem
{
    [Key(0)] public ItemType Type { get; init; }
    [Key(1)] public int Count { get; init; }

    public override string ToString() => $"{Type}: {Count}";
}
