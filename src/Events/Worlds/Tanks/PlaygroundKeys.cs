namespace Events;

static class PlaygroundKeys
{
    [StringPrefKey("SltMchSvDt"), LevelEventPrefKey] public const string Machine = "SlotMachineSaveData";
}
