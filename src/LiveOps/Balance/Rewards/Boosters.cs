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

/// <summary>The boosters that a reward can hold.</summary>
public enum BoosterType
{
    None,
    GemX2H1 = 10,
    AllProfitX2M10 = 30, AllProfitX2M20,
    AllProfitX3M20 = 50,
}

/// <summary>The boosters and the game's ids for them.</summary>
public static class BoosterMap
{
    public static readonly IReadOnlyDictionary<BoosterType, string?> Data = new OrderedDictionary<BoosterType, string?>
    {
        [BoosterType.None] = null,
        [BoosterType.GemX2H1] = "GemMultiplier",
        [BoosterType.AllProfitX2M10] = "AllProfitMultiplier x2_10",
        [BoosterType.AllProfitX2M20] = "AllProfitMultiplier x2_20",
        [BoosterType.AllProfitX3M20] = "AllProfitMultiplier x3_20",
    };
}
