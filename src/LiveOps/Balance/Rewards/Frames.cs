using MessagePack;

namespace LiveOps;

/// <summary>A frame.</summary>
[MessagePackObject]
public sealed record FrameRewardItem : IRewardItem
{
    [Key(0)] public FrameType FrameType { get; init; }
    [Key(1)] public int Count { get; init; }

    [IgnoreMember] public ItemType Type => ItemType.Frame;

    public override string ToString() => $"{Type}-{FrameType}: {Count}";
}

/// <summary>The frames around the picture of a player.</summary>
public enum FrameType
{
    None, Standard, Blue, Gems, Military, Space, Mafia, Swamp, Milestone,
}
