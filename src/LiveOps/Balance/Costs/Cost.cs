using MessagePack;

namespace LiveOps;

/// <summary>A price. The player may choose among its items.</summary>
[MessagePackObject]
public sealed record Cost
{
    [Key(0)] public IReadOnlyList<CostItem>? Items { get; init; }

    [IgnoreMember] public bool IsFree => Find(ItemType.Free) != null;
    [IgnoreMember] public CostItem? Ad => Find(ItemType.Ad);
    [IgnoreMember] public CostItem? Gem => Find(ItemType.Gem);
    [IgnoreMember] public CostItem? RealCurrency => Find(ItemType.RealCurrency);

    public override string ToString() => Items is [var only] ? only.ToString() : $"({string.Join("; ", Items ?? [])})";

    CostItem? Find(ItemType type)
    {
        foreach (var item in Items ?? [])
            if (item.Type == type) return item;
        return null;
    }
}
