using MessagePack;

namespace LiveOps;

/// <summary>Parts of one car.</summary>
[MessagePackObject]
public sealed record CarRewardItem : IRewardItem
{
    [Key(0)] public CarType CarType { get; init; }
    [Key(1)] public int Count { get; init; }

    [IgnoreMember] public ItemType Type => ItemType.Car;

    /// <summary>The game's own id for it; null for a kind that it lacks.</summary>
    [IgnoreMember] public string? ExternalCarType => CarMap.Data.GetValueOrDefault(CarType);

    public override string ToString() => $"{Type}-{CarType}: {Count}";
}
