namespace Game;

/// <summary>What the player gets for the evidence that he gathers.</summary>
public sealed partial class GameBalanceConfig
{
    readonly List<Evidence> _evidenceRewards = [];

    [field: NotSaved]
    public IReadOnlyDictionary<StateName, EvidenceRewards> EvidenceRewards => field ??= _evidenceRewards.ToDictionary(
        state => state._stateName,
        state => new EvidenceRewards(state._freeGemRewards.ToRewards(RewardSource.EvidenceBattlePass),
            state._eliteGemRewards.ToRewards(RewardSource.EvidenceBattlePass)));

    void CheckGifts(BalanceReport report)
    {
        report.CheckRewards(_evidenceRewards.SelectMany(state => state._freeGemRewards.Concat(state._eliteGemRewards)), "the evidence");
        foreach (var name in Enum.GetValues<StateName>().Where(name => name != StateName.None))
            report.Require(_evidenceRewards.Count(state => state._stateName == name) == 1, $"the evidence of {name} has no rewards, or has them twice");
        foreach (var own in Packaged._evidenceRewards)
            report.Require(_evidenceRewards.Where(state => state._stateName == own._stateName)
                .All(state => state._freeGemRewards.Count >= own._freeGemRewards.Count && state._eliteGemRewards.Count >= own._eliteGemRewards.Count),
                $"a clue in {own._stateName} has no reward");
    }

    sealed class Evidence
    {
        public StateName _stateName = StateName.None;
        public List<RewardData> _freeGemRewards = [], _eliteGemRewards = [];
    }
}

/// <summary>What each step of a state's evidence brings: to everybody, and to players with the evidence pass.</summary>
public sealed record EvidenceRewards(IReadOnlyList<Reward> FreeGemRewards, IReadOnlyList<Reward> EliteGemRewards);
