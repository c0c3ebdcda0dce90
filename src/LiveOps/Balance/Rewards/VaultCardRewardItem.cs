using MessagePack;

namespace LiveOps;

/// <summary>Copies of one vault card.</summary>
[MessagePackObject]
public sealed record VaultCardRewardItem : IRewardItem
{
    [Key(0)] public VaultCardType CardType { get; init; }
    [Key(1)] public int Count { get; init; }

    [IgnoreMember] public ItemType Type => ItemType.VaultCard;

    /// <summary>The game's own id for it; null for a kind that it lacks.</summary>
    [IgnoreMember] public string? ExternalCardType => VaultCardMap.Data.GetValueOrDefault(CardType);

    public override string ToString() => $"{Type}-{CardType}: {Count}";
}
