using MessagePack;

namespace LiveOps;

/// <summary>Chests of one kind.</summary>
[MessagePackObject]
public sealed record ChestRewardItem : IRewardItem
{
    [Key(0)] public ChestType ChestType { get; init; }
    [Key(1)] public int Count { get; init; }

    [IgnoreMember] public ItemType Type => ItemType.Chest;

    /// <summary>The game's own id for it; null for a kind that it lacks.</summary>
    [IgnoreMember] public string? ExternalChestType => ChestMap.Data.GetValueOrDefault(ChestType);

    public override string ToString() => $"{Type}-{ChestType}: {Count}";
}
