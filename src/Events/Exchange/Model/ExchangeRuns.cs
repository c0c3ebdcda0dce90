namespace Events;

/// <summary>The runs in which the trade is switched off, by their event's external id. Decided when a run begins, and kept until its end.</summary>
sealed class ExchangeRuns
{
    public Dictionary<string, int> Away = [];

    static ExchangeRuns Saved => PrefsManager.GetRecord<ExchangeRuns>(ExchangeKeys.Runs);

    public static bool IsAway(LiveEvent live) => Saved.Away.TryGetValue(live.Definition.ExternalId, out var run) && run == live.LastRun;

    public static void Decide(LiveEvent live, bool comes)
    {
        var runs = Saved;
        runs.Away.Remove(live.Definition.ExternalId);
        if (!comes)
            runs.Away.Add(live.Definition.ExternalId, live.LastRun);
        PrefsManager.SetRecord(ExchangeKeys.Runs, runs);
    }
}

static class ExchangeKeys
{
    [StringPrefKey("ExRnAw")] public const string Runs = "ExchangeRunsAway";
}
