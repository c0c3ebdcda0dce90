using MessagePack;

namespace LiveOps;

/// <summary>A reward written down as a list of items.</summary>
[MessagePackObject]
public sealed record Reward : IReward
{
    [Key(0)] public IReadOnlyList<IRewardItem?>? Items { get; init; }

    public static Reward Of(params IReadOnlyList<IRewardItem> items) => new() { Items = items };

    public override string ToString() => $"({string.Join("; ", Items ?? [])})";
}
