namespace Features;

/// <summary>Gives whatever can be given here, as a quest or an offer would.</summary>
sealed class RewardsPage(RewardService rewards) : IDebugPage
{
    public string Name => "Rewards";

    public IEnumerable<DebugCommand> More =>
        from id in Enum.GetValues<RewardId>()
        where !rewards.IsRewardBlocked(Make(id, 1))
        select DebugCommand.Of<int>($"Give {id}", amount => rewards.ApplyReward(Make(id, amount)).Detach());

    static Reward Make(RewardId id, int amount) => new(id, TypeOf(id), amount, RewardSource.DebugMenu);

    /// <summary>The name of an id begins with its type. Only some currencies don't follow that rule.</summary>
    static RewardType TypeOf(RewardId id) => Enum.GetValues<RewardType>()
        .Where(type => id.ToString().StartsWith(type.ToString(), StringComparison.Ordinal))
        .OrderByDescending(type => type.ToString().Length)
        .FirstOrDefault(RewardType.Currency);
}
