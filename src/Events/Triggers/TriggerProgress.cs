namespace Events;

/// <summary>Which moments have come, and how near others are.</summary>
sealed class TriggerProgress
{
    public HashSet<string> CompletedTriggers = [];
    public Dictionary<string, int> AccumulatedValues = [];

    public void Save() => PrefsManager.SetRecord(TriggerKeys.TriggerSystemProgress, this);
}

static class TriggerKeys
{
    [StringPrefKey("TrgSysPrg")] public const string TriggerSystemProgress = "trigger_system_progress";
}
