using MessagePack;

namespace LiveOps;

/// <summary>Copies of one manager card.</summary>
[MessagePackObject]
public sealed record ManagerCardRewardItem : IRewardItem
{
    [Key(0)] public ManagerCardType CardType { get; init; }
    [Key(1)] public int Count { get; init; }

    [IgnoreMember] public ItemType Type => ItemType.ManagerCard;

    /// <summary>The game's own id for it; null for a kind that it lacks.</summary>
    [IgnoreMember] public string? ExternalCardType => ManagerCardMap.Data.GetValueOrDefault(CardType);

    public override string ToString() => $"{Type}-{CardType}: {Count}";
}
