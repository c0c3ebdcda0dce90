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

    public static DailyRewardTable Load(MRemoteConfig remote, CollectionChoice collection)
    {
        var own = Read("", (_, _) => { });
        var sent = Read(remote.GetDocument(Document), (table, report) =>
        {
            BalanceReport.Insist(table._r.Count >= Entries && table._p.Count >= Entries, $"there must be {Entries} rewards and as many prices, not {table._r.Count} and {table._p.Count}");
            for (var day = 0; day < Entries; day++)
                if (table._r[day].Problem is { } problem)
                {
                    report.AddWarning($"the game's own reward takes the place of one that {problem}");
                    (table._r[day], table._p[day]) = (own._r[day], own._p[day]);
                }
        });
        // A table with cars or their parts is only for those who collect them.
        return collection.IsCars || !sent.AllRewards.Any(reward => reward is { Type: RewardType.AutoparkCar } or { ID: RewardId.CurrencyAutoparkParts }) ? sent : own;
    }

    static DailyRewardTable Read(string sent, Action<DailyRewardTable, BalanceReport> check) => BalanceDocument.Read(Document, sent, check);
}
