namespace Events;

/// <summary>Which triggers have fired for good, and how many steps the others have.</summary>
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
