using System.Globalization;
using MessagePack;

namespace LiveOps;

/// <summary>A price. The player may choose among its items.</summary>
[MessagePackObject]
public sealed record Cost
{
    [Key(0)] public IReadOnlyList<CostItem>? Items { get; init; }

    [IgnoreMember] public bool IsFree => Find(ItemType.Free) is not null;
    [IgnoreMember] public CostItem? Ad => Find(ItemType.Ad);
    [IgnoreMember] public CostItem? Gem => Find(ItemType.Gem);
    [IgnoreMember] public CostItem? RealCurrency => Find(ItemType.RealCurrency);

    public override string ToString() => Items is [var only] ? only.ToString() : $"({string.Join("; ", Items ?? [])})";

    CostItem? Find(ItemType type)
    {
        foreach (var item in Items ?? [])
            if (item.Type == type)
                return item;
        return null;
    }
}

/// <summary>One way to pay: gems, a watched ad, money in the store, or nothing.</summary>
[MessagePackObject]
public sealed record CostItem
{
    [Key(0)] public ItemType Type { get; init; }

    /// <summary>For money in hundredths: 499 stands for 4.99.</summary>
    [Key(1)] public int Count { get; init; }

    [Key(2)] public string? ProductId { get; init; }

    [IgnoreMember] public float BaseCost => Type is ItemType.RealCurrency ? Count / 100f : 0;

    /// <summary>A product of the store; a price that no whole number of hundredths can hold is refused.</summary>
    public static CostItem ForProduct(string productId, float baseCost) => new()
    {
        Type = ItemType.RealCurrency,
        Count = checked((int)Math.Round((double)(baseCost * 100), MidpointRounding.AwayFromZero)),
        ProductId = productId,
    };

    public override string ToString() =>
        BaseCost > 0 ? string.Create(CultureInfo.InvariantCulture, $"${BaseCost:F2}") : $"{Type}: {Count}";
}
