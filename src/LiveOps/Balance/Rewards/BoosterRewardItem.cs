using MessagePack;

namespace LiveOps;

/// <summary>Boosters of one kind.</summary>
[MessagePackObject]
public sealed record BoosterRewardItem : IRewardItem
{
    [Key(0)] public BoosterType BoosterType { get; init; }
    [Key(1)] public int Count { get; init; }

    [IgnoreMember] public ItemType Type => ItemType.Booster;

    public override string ToString() => $"{Type}-{BoosterType}: {Count}";
}
