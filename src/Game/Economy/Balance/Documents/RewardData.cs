namespace Game;

/// <summary>A reward as balance documents have it.</summary>
public sealed class RewardData
{
    /// <summary>The name of the <see cref="RewardId"/>.</summary>
    public string Par0 { get; init; } = "";

    /// <summary>The name of the <see cref="RewardType"/>.</summary>
    public string Par1 { get; init; } = "";

    /// <summary>The amount.</summary>
    public string Par2 { get; init; } = "";

    /// <summary>Why the game would grant nothing, as the end of a sentence about the reward; null when it grants something.</summary>
    public string? Problem => this switch
    {
        { Par0: "", Par1: "" } => "is empty",
        _ when !(Enum.TryParse(Par0, out RewardId id) && Enum.IsDefined(id)) => $"has the unknown id '{Par0}'",
        _ when !(Enum.TryParse(Par1, out RewardType type) && Enum.IsDefined(type)) => $"has the unknown type '{Par1}'",
        { Par0: nameof(RewardId.None) } or { Par1: nameof(RewardType.None) } => $"resolves to '{Par0}/{Par1}', the game grants nothing",
        _ => null,
    };

    /// <summary>Only of one without a <see cref="Problem"/>.</summary>
    public Reward ToReward(RewardSource source) => new(Enum.Parse<RewardId>(Par0), Enum.Parse<RewardType>(Par1), Par2, source);
}

/// <summary>Turns the rewards of documents into those of the game.</summary>
public static class RewardDataExt
{
    public static IReadOnlyList<Reward> ToRewards(this IEnumerable<RewardData> rewards, RewardSource source) =>
        [.. rewards.Select(reward => reward.ToReward(source))];
}
