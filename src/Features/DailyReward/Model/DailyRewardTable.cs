namespace Features;

/// <summary>What each day gives: the document "daily_rewards_config".</summary>
public sealed class DailyRewardTable
{
    const string Document = "daily_rewards_config";
    const int Entries = 2 * DailyPage.Month;

    readonly List<RewardData> _r = [];
    readonly List<int> _s = [], _p = [];

    /// <summary>Two months.</summary>
    [field: NotSaved]
    public IReadOnlyList<Reward> AllRewards => field ??= _r.ToRewards(RewardSource.DailyReward);

    /// <summary>Days from 1 to 60 that are worth looking forward to.</summary>
    public IReadOnlyList<int> Specials => _s;

    /// <summary>What each entry is worth.</summary>
    public IReadOnlyList<int> PriceInGems => _p;

    public static DailyRewardTable Load(MRemoteConfig remote) => BalanceDocument.Read<DailyRewardTable>(Document, remote.GetDocument(Document), (table, report) =>
    {
        report.Require(table._r.Count >= Entries && table._p.Count >= Entries, $"there must be {Entries} rewards and as many prices, not {table._r.Count} and {table._p.Count}");
        report.CheckRewards(table._r, "a day");
    });
}
