namespace Events;

/// <summary>
/// What the run before the last one had saved, for each event. A wrong clock can begin a run too early, or bring back an old one: when the clock is
/// right again, the right run goes on with all that was earned and bought in it.
/// </summary>
sealed class PastRuns
{
    /// <summary>By the event's external id, or by a name of the event's own for data that it keeps apart.</summary>
    public Dictionary<string, PastRun> Runs = [];

    static PastRuns Saved => PrefsManager.GetRecord<PastRuns>(CalendarKeys.PastRuns);

    public static PastRun? Find(string name, int run) => Saved.Runs.GetValueOrDefault(name) is { } past && past.Run == run ? past : null;

    /// <summary>Replaces the run that was kept before.</summary>
    public static void Keep(string name, PastRun run)
    {
        var past = Saved;
        past.Runs[name] = run;
        PrefsManager.SetRecord(CalendarKeys.PastRuns, past);
    }
}

/// <summary>All that a run has saved.</summary>
sealed class PastRun
{
    public int Run;
    public Dictionary<string, string> Texts = [];
    public Dictionary<string, int> Numbers = [];

    /// <summary>Without coins that were bought, since those outlive every run.</summary>
    public Dictionary<RewardId, int> Coins = [];

    public static PastRun Of(int run, params IEnumerable<string> texts) =>
        new() { Run = run, Texts = texts.Where(PrefsManager.HasKey).ToDictionary(key => key, key => PrefsManager.GetString(key)) };

    /// <summary>Copies the save keys and coins that bear an event's mark.</summary>
    public static PastRun Of(int run, FeaturePrefKeyAttribute data, GameStats stats)
    {
        var keys = PrefKeys.MarkedWith(data.GetType()).Where(PrefsManager.HasKey).ToLookup(key => PrefKeys.All.First(known => known.Name == key).Type);
        var past = Of(run, keys[PrefKeyType.String]);
        past.Numbers = keys[PrefKeyType.Int].ToDictionary(key => key, key => PrefsManager.GetInt(key));
        past.Coins = data.RewardIds.ToDictionary(coin => coin, coin => stats.Get(coin).CurrentAmount - BoughtOf(coin, stats));
        return past;
    }

    public void Restore(GameStats stats)
    {
        Restore();
        foreach (var (coin, amount) in Coins)
            stats.Get(coin).Add(amount + BoughtOf(coin, stats) - stats.Get(coin).CurrentAmount);
    }

    public void Restore()
    {
        foreach (var (key, text) in Texts)
            PrefsManager.SetString(key, text);
        foreach (var (key, number) in Numbers)
            PrefsManager.SetInt(key, number);
    }

    static int BoughtOf(RewardId coin, GameStats stats) => Math.Min(stats.Get(coin).CurrentAmount, stats.CurrencyStats.GetBought(coin));
}
