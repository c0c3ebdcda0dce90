using System.Globalization;
using MessagePack;

namespace LiveOps;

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
