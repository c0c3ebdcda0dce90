namespace Features;

/// <summary>What each day gives: the document "daily_rewards_config".</summary>
sealed class DailyRewardTable
{
    const string Document = "daily_rewards_config";
    const int Entries = 2 * DailyPage.Month;

    readonly List<RewardData> _r = [];
    readonly List<int> _s = [], _p = [];

    /// <summary>Two months.</summary>
    public IReadOnlyList<Reward> AllRewards { get; private set; } = [];

    /// <summary>Days from 1 to 60 that are worth looking forward to.</summary>
    public IReadOnlyList<int> Specials => _s;

    /// <summary>What each entry is worth.</summary>
    public IReadOnlyList<int> PriceInGems => _p;

    /// <summary>A server's table holds only if it is whole; otherwise that of the game does.</summary>
    public static DailyRewardTable Load(MRemoteConfig remote)
    {
        var sent = remote.GetDocument(Document);
        try
        {
            if (sent.Length > 0)
                return Read(sent);
        }
        catch (InvalidDataException error)
        {
            Logger.For<DailyRewardTable>().Error(error, Document);
        }
        return Read(BalanceDocument.Packaged(Document));
    }

    static DailyRewardTable Read(string text)
    {
        var table = BalanceDocument.Read<DailyRewardTable>(text, (table, report) =>
        {
            if (table._r.Count != Entries || table._p.Count != Entries)
                report.AddError($"there must be {Entries} rewards and as many prices, not {table._r.Count} and {table._p.Count}");
            foreach (var problem in table._r.Select(reward => reward.Problem).OfType<string>())
                report.AddError($"a reward {problem}");
        });
        table.AllRewards = table._r.ToRewards(RewardSource.DailyReward);
        return table;
    }
}
