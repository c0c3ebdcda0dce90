namespace Game;

/// <summary>A reward as balance documents have it.</summary>
public sealed class RewardData
{
    /// <summary>The <see cref="RewardTypes"/> of ingredients for fuel orders, which are written in short: <see cref="Par0"/> is the name, <see cref="Value"/> the amount.</summary>
    const int OrderItem = 42;

    public int RewardTypes { get; init; } = -1;
    public double Value { get; init; }

    /// <summary>The name of the <see cref="RewardId"/>.</summary>
    public string Par0 { get; init; } = "";

    /// <summary>The name of the <see cref="RewardType"/>.</summary>
    public string Par1 { get; init; } = "";

    /// <summary>The amount.</summary>
    public string Par2 { get; init; } = "";

    /// <summary>Why the game would grant nothing, as the end of a sentence about the reward; null when it grants something.</summary>
    public string? Problem => this switch
    {
        { IsEmpty: true } => "is empty",
        _ when !Enum.IsDefined(Id) => $"has the unknown id '{Par0}'",
        _ when !Enum.IsDefined(Type) => $"has the unknown type '{Par1}'",
        _ when Id == RewardId.None || Type == RewardType.None => $"resolves to '{Par0}/{Par1}', the game grants nothing",
        _ when !ToReward(RewardSource.None).HasAmount => $"has the amount '{Par2}', which can't be read",
        _ => null,
    };

    public bool IsEmpty => Par0.Length == 0 && Par1.Length == 0;

    bool IsOrderItem => RewardTypes == OrderItem;

    RewardId Id => Enum.TryParse(IsOrderItem ? $"Order{Par0.Replace("_", "")}" : Par0, ignoreCase: IsOrderItem, out RewardId id) ? id : (RewardId)(-1);
    RewardType Type => IsOrderItem ? RewardType.Order : Enum.TryParse(Par1, out RewardType type) ? type : (RewardType)(-1);

    /// <summary>Only for rewards without a <see cref="Problem"/>.</summary>
    public Reward ToReward(RewardSource source) => IsOrderItem ? new(Id, Type, (int)Value, source) : new(Id, Type, Par2, source);

    /// <summary>The same with another amount.</summary>
    public RewardData Of(int amount) => new() { RewardTypes = RewardTypes, Value = amount, Par0 = Par0, Par1 = Par1, Par2 = $"{amount}" };
}

/// <summary>Turns the rewards of documents into those of the game.</summary>
public static class RewardDataExt
{
    public static IReadOnlyList<Reward> ToRewards(this IEnumerable<RewardData> rewards, RewardSource source) =>
        [.. rewards.Select(reward => reward.ToReward(source))];

    /// <summary>
    /// The row of a pass. In place of a reward that the game doesn't know, the nearest one before it counts, or else the first after it. Empty when it knows
    /// none.
    /// </summary>
    public static IReadOnlyList<RewardData> Known(this IReadOnlyList<RewardData> row) =>
        [.. row.Select((_, step) => row.Take(step + 1).LastOrDefault(IsKnown) ?? row.FirstOrDefault(IsKnown)).OfType<RewardData>()];

    static bool IsKnown(RewardData reward) => reward.Problem is null;
}
