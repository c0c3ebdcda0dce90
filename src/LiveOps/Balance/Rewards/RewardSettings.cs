using MessagePack;

namespace LiveOps;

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
