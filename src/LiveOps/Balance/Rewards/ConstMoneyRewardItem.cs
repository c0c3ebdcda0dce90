using MessagePack;

namespace LiveOps;

/// <summary>A fixed sum of money, too large for a whole number.</summary>
[MessagePackObject]
public sealed record ConstMoneyRewardItem : IRewardItem
{
    [Key(0)] public double DoubleCount { get; init; }

    [IgnoreMember] public ItemType Type => ItemType.ConstMoney;
    [IgnoreMember] public int Count => throw new NotSupportedException("Use DoubleCount instead");

    public override string ToString() => $"{Type}: {LargeNumberUtility.ToShortFormat(DoubleCount)}";
}
