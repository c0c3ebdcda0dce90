using MessagePack;

namespace LiveOps;

/// <summary>Cards or cars drawn by chance from one tier.</summary>
[MessagePackObject]
public sealed record RandomRewardItem : IRewardItem
{
    [Key(0)] public ItemType Type { get; init; }
    [Key(1)] public Tier Tier { get; init; }
    [Key(2)] public int Count { get; init; }

    public override string ToString() => $"{Type}-{Tier}: {Count}";
}

/// <summary>How rare a thing is.</summary>
public enum Tier
{
    None,
    Common = 10,
    Rare = 20,
    Epic = 30,
    Legendary = 40,
    Mythic = 50,
    Unique = 60,
    Ultimate = 70,
}
