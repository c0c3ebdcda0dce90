namespace Events;

/// <summary>The document of an event's pass: a free row of rewards and two that are bought, with one reward a level in each.</summary>
public sealed class RemoteBattlePassTiersConfig : IVersionedConfig
{
    const int ProjectCodeVersion = 0, Rows = 3;

    readonly int _version = 0, _codeVersion = 0;
    readonly List<Tier> _tiers = [];

    public int Version => _version;

    /// <summary>What each level costs in the event's currency.</summary>
    public int LevelPrice => _tiers[0].TierPrice;

    /// <summary>What a level costs in gems.</summary>
    public int GemsForLevel => _tiers[0].GemCost;

    /// <summary>The rewards by row, then by level.</summary>
    [field: NotSaved]
    public IReadOnlyList<IReadOnlyList<Reward>> Rewards => field ??= [.. _tiers.Select(tier => tier.Rewards.Known().ToRewards(RewardSource.EventReward))];

    public void Check(BalanceReport report)
    {
        BalanceReport.Insist(_codeVersion == ProjectCodeVersion, $"the pass is for code version {_codeVersion}");
        if (!report.Require(_tiers.Count == Rows && _tiers.TrueForAll(tier => tier.Rewards.Count > 0 && tier.Rewards.Count == _tiers[0].Rewards.Count),
                "the pass lacks a row, or rewards in one"))
            return;
        report.Require(_tiers[0] is { TierPrice: > 0, GemCost: > 0 }, "the levels of the pass have no price");
        report.WarnOfRewards(_tiers.SelectMany(tier => tier.Rewards), "the pass");
        report.Require(_tiers.TrueForAll(tier => tier.Rewards.Known().Count > 0), "a row of the pass has no reward that the game knows");
    }

    sealed class Tier
    {
        public int TierPrice = 0, GemCost = 0;
        public List<RewardData> Rewards = [];
    }
}
